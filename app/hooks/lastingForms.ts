import { useSyncExternalStore } from 'react';

import { onSignOut } from '@/services/session';
import { makeListeners } from '@/utils/listeners';

import type { ChangeForm } from './useFormValues';

/**
 * Forms that outlive their pages, until a sign-out. Each has a key: a room can be open twice, and a
 * comment may be refused when its page is closed already.
 */
export function lastingForms<Values extends object>(name: string, empty: Values) {
  const forms = new Map<string, Values>();
  const { subscribe, notify } = makeListeners();
  onSignOut(name, () => forms.clear());
  const latest = (key: string) => forms.get(key) ?? empty;
  return {
    subscribe,
    latest,
    change(key: string, ...[fields]: Parameters<ChangeForm<Values>>) {
      const now = latest(key);
      forms.set(key, { ...now, ...(typeof fields === 'function' ? fields(now) : fields) });
      notify();
    },
  };
}

/** One of them. `latest` returns its values before the next render, too. */
export function useLastingForm<Values extends object>(
  forms: ReturnType<typeof lastingForms<Values>>,
  key: string
) {
  const latest = () => forms.latest(key);
  const change: ChangeForm<Values> = (fields) => forms.change(key, fields);
  return { values: useSyncExternalStore(forms.subscribe, latest), latest, change };
}
