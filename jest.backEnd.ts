/**
 * Starts the back ends for the app's unit tests: one for each worker, so that tests that run in
 * parallel don't change each other's data.
 */
import { startBackend } from './local-backend/server';

export default async function start({ maxWorkers }: { maxWorkers: number }) {
  const backEnds = await Promise.all(
    Array.from({ length: maxWorkers }, () => startBackend({ port: 0, quiet: true }))
  );
  process.env.TEST_ORIGINS = backEnds.map(({ origin }) => origin).join(' ');
  const closeBackEnds = () => Promise.all(backEnds.map(({ close }) => close()));
  Object.assign(globalThis, { closeBackEnds });
}
