import { buildOnce } from '../../scripts/buildOnce';
import { offline, run } from '../../scripts/run';
import type { Device } from './device';

export const bundleFolder = (os: Device['os']) => `.cache/phones/${os}`;

const entry = 'journeys/phones/entry.ts';
const settings = 'journeys/phones/metro.config.js';

/** Builds the app for phones of this system, not minified and with a source map. */
export const buildPhoneApp = (os: Device['os']) =>
  buildOnce(
    bundleFolder(os),
    (folder) => {
      const bundle = `${folder}/main.js`;
      const options = [
        `--platform ${os} --entry-file ${entry} --dev false --minify false`,
        `--bundle-output ${bundle} --sourcemap-output ${bundle}.map`,
        '--max-workers 2', // journeys in the browser run at the same time
      ];
      return run(`expo export:embed ${options.join(' ')}`, {
        env: { ...offline, EXPO_OVERRIDE_METRO_CONFIG: settings },
      });
    },
    [entry, settings]
  );
