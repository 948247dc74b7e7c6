/** `npm test`: runs all checks in parallel, and says at the end how many tests passed. */
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';

import { part, run } from './run';

/**
 * Starts every check at once, each as a shell command, and turns its outcome into a tally of
 * passed and failed. Checks with a test report take their numbers from the JSON file the command
 * leaves here; the others add only failures. Once all have ended, the sums go to the console,
 * `result.txt` and the exit code.
 */
const reports = '.cache/reports';
// Old reports must go first, or a command that dies before writing one would be counted with the
// last run's numbers.
rmSync(reports, { recursive: true, force: true });
mkdirSync(reports, { recursive: true });

interface Tally {
  passed: number;
  failed: number;
}

interface Check {
  name: string;
  command: string;
  live?: boolean;
  /** Reads the numbers of tests from the command's report. */
  tally?: () => Tally;
}

const read = (file: string) => JSON.parse(readFileSync(file, 'utf8'));

const checks: Check[] = [
  {
    name: 'Journeys',
    command: 'playwright test --reporter=list,json',
    live: true,
    tally() {
      const { stats } = read(`${reports}/journeys.json`);
      // Flaky tests failed at first but passed on a retry, so they count as passed; skipped ones
      // count as neither.
      return { passed: stats.expected + stats.flaky, failed: stats.unexpected };
    },
  },
  {
    name: 'Unit tests',
    command: `jest --json --outputFile=${reports}/unit.json`,
    tally() {
      const { numPassedTests, numFailedTests } = read(`${reports}/unit.json`);
      return { passed: numPassedTests, failed: numFailedTests };
    },
  },
  {
    name: 'Types',
    command: 'tsc --noEmit --incremental --tsBuildInfoFile .cache/types.tsbuildinfo',
  },
  { name: 'Lint', command: 'eslint . --max-warnings 0 --cache --cache-location .cache/lint' },
  { name: 'Format', command: 'prettier --check . --cache --cache-location .cache/format' },
];

async function check({ name, command, live, tally }: Check): Promise<Tally> {
  const env = { PLAYWRIGHT_JSON_OUTPUT_FILE: `${reports}/journeys.json` };
  const ok = await part(name, () => run(command, { live, env }));
  let { passed, failed } = { passed: 0, failed: 0 };
  try {
    if (tally) ({ passed, failed } = tally());
  } catch {
    // It ended without a report, which counts as one failure below.
  }
  // A failed command counts at least once: failing lint gives max(0, 1) = 1, while three failed
  // unit tests stay 3.
  return { passed, failed: ok ? failed : Math.max(failed, 1) };
}

void Promise.all(checks.map(check)).then((tallies) => {
  const sum = (of: keyof Tally) => tallies.reduce((all, tally) => all + tally[of], 0);
  const result = `${sum('passed')} passed, ${sum('failed')} failed`;
  writeFileSync(`${reports}/result.txt`, `${result}\n`);
  console.log(`\n${result}`);
  process.exitCode = sum('failed') === 0 ? 0 : 1;
});
