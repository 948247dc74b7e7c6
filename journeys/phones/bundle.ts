import { buildOnce } from '../../scripts/buildOnce';
import { offline, run } from '../../scripts/run';
import type { Device } from './device';

export const bundleFolder = (os: Device['os']) => `.cache/phones/${os}`;

const entry = 'journeys/phones/entry.ts';
const settings = 'journeys/phones/metro.config.js';

/** Builds what phones of this system run, readable, and with a map to its sources. */
export const buildPhoneApp = (os: Device['os']) =>
  buildOnce(
    bundleFolder(os),
    (folder) => {
      const bundle = `${folder}/main.js`;
      const options = [
        `--platform ${os} --entry-file ${entry} --dev false --minify false`,
        `--bundle-output ${bundle} --sourcemap-output ${bundle}.map`,
        '--max-workers 2', // the journeys through the browser go on meanwhile
      ];
      return run(`expo export:embed ${options.join(' ')}`, {
        env: { ...offline, EXPO_OVERRIDE_METRO_CONFIG: settings },
      });
    },
    [entry, settings]
  );
