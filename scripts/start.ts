/** `npm start`: the app's development server and the back end in one terminal. Ctrl+C ends both. */
import { spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import { setTimeout as wait } from 'node:timers/promises';

const { PORT = '4010', ORIGIN = `http://127.0.0.1:${PORT}`, WEB_PORT = '8081' } = process.env;
const page = `http://localhost:${WEB_PORT}`;

function startPart(...script: string[]) {
  const part = spawn(process.execPath, script, {
    // Without a terminal Expo shows no menu. Most of its ways to open the app wouldn't work here.
    stdio: ['ignore', 'pipe', 'inherit'],
    env: { ...process.env, EXPO_PUBLIC_LOCAL_ORIGIN: ORIGIN },
  });
  part.stdout.pipe(process.stdout);
  part.on('exit', (code) => process.exit(code ?? 0));
  process.on('exit', () => part.kill());
}

/**
 * Requests the first bundle, which takes a while: otherwise the browser would show an empty page.
 */
async function makeFirstBundle() {
  const html = await fetch(page).then((reply) => reply.text());
  const script = /<script src="([^"]+)"/.exec(html)?.[1] ?? '';
  await fetch(new URL(script, page)).then((reply) => reply.arrayBuffer());
}

async function start() {
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit());
  if (await fetch(page).catch(() => null)) {
    console.error(`Another server uses port ${WEB_PORT}. Choose a free one: WEB_PORT=… npm start`);
    process.exit(1);
  }
  startPart(require.resolve('expo/bin/cli'), 'start', '--offline', '--port', WEB_PORT);
  while (!(await fetch(page).catch(() => null))) await wait(200);
  console.log('Putting the app together …');
  await makeFirstBundle();

  const networks = Object.values(networkInterfaces()).flatMap((network) => network ?? []);
  const address = networks.find(({ family, internal }) => family === 'IPv4' && !internal)?.address;
  console.log(`
Open the app: ${page}

Or on a phone, with Android Studio or Xcode installed, from a second terminal:
  Android, emulator or on a cable   adb reverse tcp:${PORT} tcp:${PORT} && npx expo run:android
  iOS simulator                     npx expo run:ios
  any phone on the same Wi-Fi       the same, after starting here with
                                    ORIGIN=http://${address ?? 'this-machine'}:${PORT} npm start
`);
  // Last, because it prints who can sign in, and then each code as it is "sent".
  startPart('--import', 'tsx', 'local-backend/main.ts');
}

void start();
