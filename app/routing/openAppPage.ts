import type { Banner } from '@/models/records';

import { go, push } from './navigate';
import { outsideTarget } from './outsideTarget';

/** Opens the screen that a banner leads to; one that names none, or not rightly, opens nothing. */
export function openAppPage({
  app_page: page,
  navigation_params: params,
}: Pick<Banner, 'app_page' | 'navigation_params'>) {
  const target = page && outsideTarget(page, readFields(params));
  if (!target) return;
  const { name, params: checked, way } = target;
  (way === 'push' ? push : go)(name, checked);
}

function readFields(json: string | null): Record<string, unknown> {
  try {
    return { ...JSON.parse(json || '{}') };
  } catch {
    return {};
  }
}
