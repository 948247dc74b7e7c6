import { connect } from 'node:net';

const isTaken = (port: number) =>
  new Promise<boolean>((done) => {
    const socket = connect(port, 'localhost', () => {
      socket.destroy();
      done(true);
    });
    socket.on('error', () => done(false));
  });

/**
 * Ends the script when another program uses one of its ports, which are given by their settings:
 * otherwise it would fail only after the app has been built.
 */
export async function needFreePorts(command: string, ports: Record<string, string>): Promise<void> {
  const taken: string[] = [];
  const free: number[] = [];
  const settings: string[] = [];
  for (const [setting, wanted] of Object.entries(ports)) {
    let port = Number(wanted);
    while (free.includes(port) || (await isTaken(port))) port += 1;
    free.push(port);
    if (port === Number(wanted)) continue;
    taken.push(wanted);
    settings.push(`${setting}=${port}`);
  }
  if (taken.length === 0) return;
  console.error(`Another program uses port ${taken.join(' and ')}. Start like this instead:\n`);
  console.error(`  ${settings.join(' ')} ${command}\n`);
  process.exit(1);
}
