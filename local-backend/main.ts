/** Starts the back end by itself: `npx tsx local-backend/main.ts`. */
import { startBackend } from './server';

const origin = process.env.ORIGIN;

startBackend({
  port: Number(process.env.PORT ?? 4010),
  // Phones come from outside, so only a back end with an address for them listens there.
  host: origin ? '0.0.0.0' : undefined,
  origin,
  web: process.env.WEB_DIR,
}).catch((error: Error) => {
  console.error(`The back end didn't start: ${error.message}`);
  process.exitCode = 1;
});
