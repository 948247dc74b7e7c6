/** `npm start`: the app's development server and the back end in one terminal. Ctrl+C ends both. */
import { spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import { setTimeout as wait } from 'node:timers/promises';

import { needFreePorts } from './freePorts';

const { PORT = '4010', ORIGIN = `http://127.0.0.1:${PORT}`, WEB_PORT = '8081' } = process.env;
const page = `http://localhost:${WEB_PORT}`;

function startPart(...script: string[]) {
  const part = spawn(process.execPath, script, {
    // Without a terminal Expo shows no menu. Most of its ways to open the app wouldn't work here.
    stdio: ['ignore', 'pipe', 'inherit'],
    env: { ...process.env, EXPO_PUBLIC_LOCAL_ORIGIN: ORIGIN },
  });
  part.on('exit', (code) => process.exit(code ?? 0));
  process.on('exit', () => part.kill());
  return part.stdout;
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
  await needFreePorts('npm start', { WEB_PORT, PORT });
  // First, because it fails at once if a setting is wrong.
  const backEnd = startPart('--import', 'tsx', 'local-backend/main.ts');
  const expo = require.resolve('expo/bin/cli');
  startPart(expo, 'start', '--offline', '--port', WEB_PORT).pipe(process.stdout);
  while (!(await fetch(page).catch(() => null))) await wait(200);
  console.log('Putting the app together …');
  await makeFirstBundle();

  const networks = Object.values(networkInterfaces()).flatMap((network) => network ?? []);
  const address = networks.find(({ family, internal }) => family === 'IPv4' && !internal)?.address;
  const port = PORT === '4010' ? '' : `PORT=${PORT} `;
  console.log(`
Open the app: ${page}

Or on a phone, with Android Studio or Xcode installed, from a second terminal:
  Android, emulator or on a cable   adb reverse tcp:${PORT} tcp:${PORT} && npx expo run:android
  iOS simulator                     npx expo run:ios
  any phone on the same Wi-Fi       the same, after starting here with
                                    ${port}ORIGIN=http://${address ?? 'this-machine'}:${PORT} npm start
`);
  // Last, because it says who can sign in, and then each code as it is "sent".
  backEnd.pipe(process.stdout);
}

void start();
