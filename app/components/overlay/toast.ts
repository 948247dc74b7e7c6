import type { IconGlyph } from '@/components/controls/Icon';

export interface ToastOptions {
  type: 'success' | 'danger' | 'info' | 'warning';
  message: string;
  duration?: number; // ms
  icon?: IconGlyph; // in place of the type's own
  onPress?: () => void;
}

export interface Toast extends ToastOptions {
  shownAt: number;
}

interface ToastState {
  toast: Toast | undefined;
  topHost: string | undefined;
}

let toast: Toast | undefined;
let hosts: string[] = [];
let state: ToastState = { toast: undefined, topHost: undefined };
const listeners = new Set<() => void>();
const publish = () => {
  state = { toast, topHost: hosts.at(-1) };
  listeners.forEach((listener) => listener());
};

/** Shows a short message above everything that is open; it replaces the one before. */
export function showToast(options: ToastOptions) {
  toast = { ...options, shownAt: Date.now() };
  publish();
}

export function removeToast(shown: Toast) {
  if (toast !== shown) return;
  toast = undefined;
  publish();
}

/** The host added last shows the toasts: it lies on top. A toast moves on when its host goes. */
export function addToastHost(id: string) {
  hosts = [...hosts, id];
  publish();
  return () => {
    hosts = hosts.filter((host) => host !== id);
    publish();
  };
}

export const toastState = {
  get: () => state,
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
