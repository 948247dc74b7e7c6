/** The back end that the app's unit tests talk to: one for all of them, with the sample data. */
import { startBackend } from './local-backend/server';

export default async function start() {
  const { origin, close } = await startBackend({ port: 0, quiet: true });
  process.env.EXPO_PUBLIC_LOCAL_ORIGIN = origin;
  Object.assign(globalThis, { closeBackEnd: close });
}
