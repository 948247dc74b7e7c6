/** Share links: short addresses that open the app with parameters, or else a web page. */
import { randomBytes } from 'node:crypto';
import { refuse, type Link, type World } from './call';
import { decode } from './routes';

interface Target {
  alias?: string;
  /** Of the page in the app. */
  path?: string;
  data?: object;
  /** Where a browser goes instead. */
  browser?: string;
}

export function makeLink(world: World, { alias, ...target }: Target): string {
  const name = alias || randomBytes(4).toString('hex');
  const url = `${world.origin}/l/${name}`;
  if (findLink(world, url)) refuse(409, { code: 'ALIAS_EXISTS' });
  world.links.set(name, link(url, target));
  return url;
}

export function findLink({ origin, links }: World, url: string): Link | null {
  const start = `${origin}/l/`;
  if (!url.startsWith(start)) return null;
  const name = url.slice(start.length);
  // These always exist. With the last one, tests open any page of the app.
  if (name === 'invite-vemora') return link(url, {});
  if (/^publicshoppinglist\/\d+$/.test(name)) {
    return link(url, { path: name.replace('publicshoppinglist', 'PublicShoppingList') });
  }
  if (name.startsWith('to/')) return link(url, { path: decode(name.slice(3)) });
  return links.get(name) ?? null;
}

function link(url: string, { path, data, browser }: Target): Link {
  return {
    params: {
      ...data,
      '+clicked_branch_link': true,
      '~referring_link': url,
      ...(path && { $deeplink_path: path }),
    },
    browser: browser || null,
  };
}
