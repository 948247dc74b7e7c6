import { useEffect, useId, useSyncExternalStore } from 'react';

import { addToastHost, toastState } from '@/services/toast';

import { ToastMessage } from './ToastMessage';

/** Where toasts appear. Every overlay has one; the app's root has the first. */
export function ToastHost() {
  const id = useId();
  useEffect(() => addToastHost(id), [id]);
  const { toast, topHost } = useSyncExternalStore(toastState.subscribe, toastState.get);
  return toast && topHost === id ? <ToastMessage key={toast.shownAt} toast={toast} /> : null;
}
