/** `npm start`: the back end and the app's development server in one terminal. Ctrl+C ends both. */
import { spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import { setTimeout as wait } from 'node:timers/promises';

const { PORT = '4010', ORIGIN = `http://127.0.0.1:${PORT}`, WEB_PORT = '8081' } = process.env;
const page = `http://localhost:${WEB_PORT}`;

const backend = spawn('tsx local-backend/main.ts', { shell: true, stdio: 'inherit' });
const devServer = spawn(`expo start --offline --port ${WEB_PORT}`, {
  shell: true,
  // Through a pipe Expo leaves out its menu, whose ways to open the app need other things.
  stdio: ['ignore', 'pipe', 'inherit'],
  env: { ...process.env, EXPO_PUBLIC_LOCAL_ORIGIN: ORIGIN },
});
devServer.stdout.pipe(process.stdout);

for (const part of [backend, devServer]) {
  part.on('exit', (code) => process.exit(code ?? 0));
  process.on('exit', () => part.kill());
}
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit());

/** The first bundle takes a while: better here, with a word about it, than before an empty page. */
async function makeFirstBundle(): Promise<boolean> {
  const html = await fetch(page).then((reply) => reply.text());
  const script = /<script src="([^"]+)"/.exec(html)?.[1] ?? '';
  const bundle = await fetch(new URL(script, page));
  await bundle.arrayBuffer();
  return bundle.ok;
}

async function tellWhereToOpen() {
  while (!(await fetch(page).catch(() => null))) await wait(200);
  console.log('Putting the app together …');
  if (!(await makeFirstBundle())) return;

  const address = Object.values(networkInterfaces())
    .flatMap((network) => network ?? [])
    .find(({ family, internal }) => family === 'IPv4' && !internal)?.address;
  console.log(`
The app is ready: open ${page}

On a phone (with Android Studio or Xcode installed), in a second terminal:
  Android, emulator or on a cable   adb reverse tcp:${PORT} tcp:${PORT} && npx expo run:android
  iOS simulator                     npx expo run:ios
  any phone on the same Wi-Fi       the same, after starting here with
                                    ORIGIN=http://${address ?? 'ADDRESS-OF-THIS-MACHINE'}:${PORT} npm start
`);
}

void tellWhereToOpen();
