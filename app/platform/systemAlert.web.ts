/*
 * Asks with the browser's own dialog, which blocks until answered.
 */
import type { showSystemAlert as onPhones } from './systemAlert';

export const showSystemAlert: typeof onPhones = ({ title, message, onConfirm }) => {
  if (window.confirm(`${title}\n\n${message}`)) onConfirm();
};
