import { buildOnce } from './buildOnce';
import { offline, run } from './run';

export const webFolder = 'dist/web';

/** Builds the production web app, unless it is up to date. */
export const buildWebApp = () =>
  buildOnce(webFolder, (folder) =>
    run(`expo export --platform web --output-dir ${folder}`, { env: offline })
  );
