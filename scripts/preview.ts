/** `npm run preview`: the production web app and the back end from one address. */
import { part } from './run';
import { buildWebApp, webFolder } from './webApp';

void part('Web app', buildWebApp).then(async (built) => {
  if (!built) process.exit(1);
  process.env['WEB_DIR'] = webFolder;
  await import('../local-backend/main');
});
