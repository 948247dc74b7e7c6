import { onlineManager } from '@tanstack/react-query';

/** Waits for a connection, however long. */
export const waitUntilOnline = () =>
  new Promise<void>((goOn) => {
    if (onlineManager.isOnline()) return goOn();
    const stopListening = onlineManager.subscribe((isOnline) => {
      if (!isOnline) return;
      stopListening();
      goOn();
    });
  });
