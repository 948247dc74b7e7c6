/** The web pages that the app links to, for people without the app. */
import type { Backend } from './backend';
import { refuse, type Store } from './call';
import type { Reply } from './http';
import { findLink } from './links';
import { decode } from './routes';

/**
 * The first string is the title and each later one becomes a paragraph. `webPage` destructures
 * them in this order.
 */
const texts: Record<string, [title: string, ...paragraphs: string[]]> = {
  faq: [
    'Questions and answers',
    'How do I publish a recipe? Press the plus in the middle of the tab bar and choose "Recipe".',
    'How do I join a group? Open the groups, choose one and send a request. Its admins answer it.',
    'Who sees my grocery list? Everyone you send its link to.',
  ],
  'terms-conditions': [
    'Terms and conditions',
    'Share what you cook yourself, be kind to one another, and name your sources.',
  ],
  'privacy-policy': [
    'Privacy policy',
    'This back end keeps everything in the memory of your own machine and forgets it when it stops.',
  ],
  'delete-account-data': [
    'Delete your account',
    'Write to us from the e-mail address of your account, and it is deleted with all that you published.',
  ],
};

/** Null cuts the connection. */
export function webPage(backend: Backend, path: string): Reply | null {
  if (path.startsWith('l/')) {
    // `path` has no leading slash and keeps its `l/`, so this rebuilds the full address that
    // `findLink` compares with the origin.
    const link = findLink(backend, `${backend.origin}/${path}`) ?? refuse(404);
    // A web address wins over the app: no connection is told about such a link. `href` is the
    // percent-encoded form, which fits into a header.
    if (link.browser) return { status: 302, headers: { Location: new URL(link.browser).href } };
    // On this machine the app runs in another tab, if anywhere.
    for (const { channel, send } of backend.connections) {
      if (channel === 'device') send('link', link.params);
    }
    return html('Vemora', '<p>This link opens in the app: go back to the tab that shows it.</p>');
  }
  // The first segment is dropped. `web/grocer/7/cart/12` gives the kind `grocer`, the id `7` and
  // the rest `cart`, `12`.
  const [, kind = '', id = '', ...rest] = decode(path).split('/');
  if (kind === 'broken') return null;
  if (kind === 'grocer') return cart(id, rest);
  // A kind without fixed text yields an array of one, so its page has a title and no paragraphs. A
  // null from `thing` ends as a 404.
  const [title, ...paragraphs] = texts[kind] ?? [thing(backend.store, kind, id) ?? refuse(404)];
  return html(title, paragraphs.map((text) => `<p>${escape(text)}</p>`).join(''));
}

function thing(store: Store, kind: string, id: string): string | null {
  // A slug such as `apple-pie` becomes NaN, which equals no id, so the recipe can then only match
  // by its slug.
  const n = Number(id);
  // All the look-ups run on each call, whichever kind is asked for, so each must tolerate an id
  // that it doesn't have.
  const names: Record<string, string | undefined> = {
    recipe: store.recipe.find((recipe) => recipe.id === n || recipe.url_slug === id)?.recipename,
    review: store.review.get(n)?.title,
    challenge: store.challenge.find(({ hashtag }) => hashtag === `#${id}`)?.name,
    topcollections: store.occasion.get(n)?.name,
    livestream: store['live-streaming'].get(n)?.title,
    events: store.event.get(n)?.name,
    brand: store.seller.get(n)?.name,
  };
  // A listed kind whose record or name is missing still gets a page, titled for example `Vemora:
  // recipe 99`. A kind that isn't listed, such as `shop`, gives null.
  return kind in names ? names[kind] || `Vemora: ${kind} ${id}` : null;
}

/** A grocer's cart with all that such pages do to the app's web view. */
function cart(vendor: string, [page = '', recipe = '']: string[]): Reply {
  // Any page other than `cart` counts as the order's confirmation, including `ordered`, to which
  // the cart's last link leads.
  if (page !== 'cart') return html('Thank you', '<p>Your order is on its way.</p>');
  // The title is passed raw because `html` escapes it. The content is not escaped there, so the
  // parts of the address are escaped here before they enter attributes.
  return html(
    `Cart for recipe ${recipe}`,
    `<p><button onclick="history.pushState({}, '', '#delivery')">Choose a delivery time</button></p>
    <p><a href="intent://cart/${escape(recipe)}#Intent;scheme=grocer;end">Open in the grocer's app</a></p>
    <p><a href="/web/grocer/${escape(vendor)}/ordered">Order</a></p>`
  );
}

/**
 * `title` is plain text and `content` is markup that goes in unchanged, so callers escape what
 * they put into the latter.
 */
function html(title: string, content: string): Reply {
  const page = `<!doctype html><html lang="en"><meta charset="utf-8">
    <meta name="viewport" content="width=device-width">
    <title>${escape(title)}</title>
    <style>body { font: 17px/1.5 system-ui; max-width: 40em; margin: 2em auto; padding: 0 1em }</style>
    <h1>${escape(title)}</h1>${content}`;
  return { status: 200, file: { type: 'text/html; charset=utf-8', bytes: Buffer.from(page) } };
}

function escape(text: string): string {
  // With both kinds of quotes replaced, the result also fits into quoted attributes. One pass is
  // enough, and the ampersands it adds aren't replaced again: `<` becomes `&#60;`.
  return text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}

/** What stands at "/" when there is no web app to serve. */
export const welcome = html(
  'Vemora',
  '<p>This is the local back end. The app opens elsewhere.</p>'
);
