import type { IconGlyph } from '@/theme/iconSets';
import { makeListeners } from '@/utils/listeners';

export interface ToastOptions {
  type: 'success' | 'danger' | 'info' | 'warning';
  message: string;
  duration?: number; // ms; by default long enough to read the message
  icon?: IconGlyph; // in place of the type's own
  onPress?: () => void;
  testID?: string;
}

export interface Toast extends ToastOptions {
  duration: number;
  shownAt: number;
}

const READING_TIME = 50; // ms a character

interface ToastState {
  toast: Toast | undefined;
  topHost: string | undefined;
}

let toast: Toast | undefined;
let hosts: string[] = [];
let state: ToastState = { toast: undefined, topHost: undefined };
const { subscribe, notify } = makeListeners();
const publish = () => {
  state = { toast, topHost: hosts.at(-1) };
  notify();
};

/** Shows a toast above everything. It replaces the previous one. The result hides it. */
export function showToast(options: ToastOptions) {
  const duration = Math.max(750, options.message.length * READING_TIME);
  const shown = { duration, ...options, shownAt: Date.now() };
  toast = shown;
  publish();
  return () => removeToast(shown);
}

export function removeToast(shown: Toast) {
  if (toast !== shown) return;
  toast = undefined;
  publish();
}

/**
 * The last host lies on top, so it shows the toasts. When it is removed, the toast moves to the
 * next one.
 */
export function addToastHost(id: string) {
  hosts = [...hosts, id];
  publish();
  return () => {
    hosts = hosts.filter((host) => host !== id);
    publish();
  };
}

export const toastState = { get: () => state, subscribe };
