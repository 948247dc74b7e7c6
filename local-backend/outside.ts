/** Stand-ins for the outside services that the app uses: look-ups, share links, web pages. */
import type { Backend } from './backend';
import { malformed, ok, refuse, text, type Calls } from './call';
import { object } from './calls/input';
import { findLink, makeLink } from './links';

/**
 * Each handler reads the `world` that comes with its call. `POST _local/did` instead appends to
 * `backend.did` from the closure.
 */
export function outsideCalls(backend: Backend): Calls {
  return {
    'GET geo/v1/ip/country.json': ({ world }) => ({ country: world.settings.country ?? undefined }),
    'GET geo-keyed/v1/ipinfo': ({ world: { settings } }) =>
      settings.country === null ? {} : { country: { iso_code: settings.country } },
    'GET _local/remote-config': ({ world }) => world.settings.remote_config,
    'POST _local/links': ({ body, world }) => {
      // A body without any of the three objects still gives a link: an empty alias makes
      // `makeLink` choose eight random hex digits.
      const controls = object(body['controlParams'] ?? {}, 'controlParams');
      const browser = text(controls, '$desktop_url', '');
      // Empty means no web address, which `link` stores as null. Anything else must parse here,
      // because following the link later runs `new URL` on it, which throws on a malformed
      // address.
      if (browser !== '' && !URL.canParse(browser)) malformed('$desktop_url');
      const url = makeLink(world, {
        alias: text(object(body['linkProperties'] ?? {}, 'linkProperties'), 'alias', ''),
        path: text(controls, '$deeplink_path', ''),
        data: object(body['data'] ?? {}, 'data'),
        browser,
      });
      return { url };
    },
    'GET _local/links': ({ query, world }) =>
      findLink(world, text(query, 'url'))?.params ?? refuse(404),
    'POST _local/did': ({ body }) => {
      backend.did.push(body);
      return ok;
    },
  };
}
