import { spawn } from 'node:child_process';

export interface Outcome {
  ok: boolean;
  /** The output of a failed command. */
  output?: string | undefined;
}

interface Options {
  cwd?: string | undefined;
  env?: Record<string, string> | undefined;
  /** Shows the output as it comes. */
  live?: boolean | undefined;
}

/** Keeps Expo's commands from asking questions and from using the network. */
export const offline = { CI: '1', EXPO_OFFLINE: '1' };

/** Runs a command; npm has put the tools of our packages on the PATH. */
export function run(command: string, { cwd, env, live }: Options = {}): Promise<Outcome> {
  return new Promise((done) => {
    const tool = spawn(command, {
      shell: true,
      cwd,
      env: { ...process.env, ...env },
      stdio: ['ignore', live ? 'inherit' : 'pipe', live ? 'inherit' : 'pipe'],
    });
    let output = '';
    tool.stdout?.on('data', (text) => (output += text));
    tool.stderr?.on('data', (text) => (output += text));
    tool.on('close', (code) => done(code === 0 ? { ok: true } : { ok: false, output }));
  });
}

/** Runs one part of a longer job, and prints its result and time. Parts may run in parallel. */
export async function part(name: string, work: () => Promise<Outcome>): Promise<boolean> {
  const start = Date.now();
  const { ok, output } = await work();
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  console.log(`${ok ? '✓' : '✗'} ${name} (${seconds} s)`);
  if (output) console.log(`\n${output.trim()}\n`);
  return ok;
}
