import type { Banner } from '@/models/records';

import { openTarget } from './navigate';
import { editorsTarget } from './outsideTarget';

/** Opens the screen that a banner or campaign names. Returns false if there is no such screen. */
export function openAppPage({
  app_page: page,
  navigation_params: params,
}: Pick<Banner, 'app_page' | 'navigation_params'>) {
  const target = page && editorsTarget(page, readFields(params));
  if (!target) return false;
  openTarget(target);
  return true;
}

function readFields(json: string | null): Record<string, unknown> {
  try {
    return { ...JSON.parse(json || '{}') };
  } catch {
    return {};
  }
}
