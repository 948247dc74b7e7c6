/*
 * Lets callers await the connection as TanStack Query's online manager sees it.
 */
import { onlineManager } from '@tanstack/react-query';

/** Resolves once there is a connection. */
export const waitUntilOnline = () =>
  new Promise<void>((goOn) => {
    if (onlineManager.isOnline()) return goOn();
    const stopListening = onlineManager.subscribe((isOnline) => {
      if (!isOnline) return;
      // Later changes no longer matter, so the listener goes with the first connection.
      stopListening();
      goOn();
    });
  });
