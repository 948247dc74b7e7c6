/**
 * The back ends that the app's unit tests talk to: one for each worker, so that tests that run side by
 * side are alone with theirs.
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
