/** Starts the back end by itself: `npx tsx local-backend/main.ts`. */
import { startBackend } from './server';

const origin = process.env.ORIGIN || undefined;
if (origin && !/^https?:\/\/[^/]+$/.test(origin)) {
  console.error(`ORIGIN=${origin} isn't an address such as http://192.168.1.20:4010`);
  process.exit(1);
}
const isThisMachine = !origin || /^(localhost|127\.|\[::1\])/.test(new URL(origin).hostname);

startBackend({
  port: Number(process.env.PORT ?? 4010),
  // Phones come from outside, so only a back end with an address for them listens there.
  host: isThisMachine ? undefined : '0.0.0.0',
  origin,
  web: process.env.WEB_DIR,
}).catch((error: Error) => {
  console.error(`The back end didn't start: ${error.message}`);
  process.exitCode = 1;
});
