import { useSyncExternalStore } from 'react';

import { onSignOut } from '@/services/session';
import { makeListeners } from '@/utils/listeners';

import { type ChangeForm, type FormChange, withChange } from './useFormValues';

/**
 * Forms that are kept until the sign-out, each by a key. In the state of a page, a text would be
 * lost when the page closes before the server refuses it.
 */
export function lastingForms<Values extends object>(name: string, empty: Values) {
  const forms = new Map<string, Values>();
  const { subscribe, notify } = makeListeners();
  onSignOut(name, () => forms.clear());
  const latest = (key: string) => forms.get(key) ?? empty;
  return {
    subscribe,
    latest,
    change(key: string, fields: FormChange<Values>) {
      forms.set(key, withChange(latest(key), fields));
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
