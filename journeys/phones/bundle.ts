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
      const output = `--bundle-output ${bundle} --sourcemap-output ${bundle}.map`;
      return run(
        `expo export:embed --platform ${os} --max-workers 2 --dev false --minify false --entry-file ${entry} ${output}`,
        { env: { ...offline, EXPO_OVERRIDE_METRO_CONFIG: settings } }
      );
    },
    [entry, settings]
  );
