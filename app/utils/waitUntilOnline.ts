import { onlineManager } from '@tanstack/react-query';

/** Resolves once there is a connection. */
export async function waitUntilOnline() {
  if (onlineManager.isOnline()) return;
  let stopListening = () => {};
  await new Promise<void>((goOn) => {
    // The first listener may be called before `subscribe` returns.
    stopListening = onlineManager.subscribe((isOnline) => isOnline && goOn());
  });
  stopListening();
}
