/** `npm run preview`: the production web app and the back end from one address. */
import { needFreePorts } from './freePorts';
import { part } from './run';
import { buildWebApp, webFolder } from './webApp';

async function preview() {
  await needFreePorts('npm run preview', { PORT: process.env.PORT ?? '4010' });
  if (!(await part('Web app', buildWebApp))) process.exit(1);
  process.env['WEB_DIR'] = webFolder;
  await import('../local-backend/main');
}

void preview();
