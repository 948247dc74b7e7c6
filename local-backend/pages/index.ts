/** The web pages that the app links to, and what its links show people without the app. */
import type { Backend } from '../backend';
import { refuse, type World } from '../call';
import type { Reply } from '../http';
import { findLink } from '../links';
import { decode } from '../routes';
import { eventGroupPage, eventPage } from './event';
import { font } from './fonts';
import { escape, html, paragraphs, picture } from './html';
import { brandPage, cartPage } from './shop';

/**
 * Each line break in a text starts a new paragraph. The indentation after it doesn't show, as HTML
 * collapses spaces.
 */
const texts = new Map<string, [title: string, text: string]>([
  [
    'faq',
    [
      'Questions and answers',
      `How do I publish a recipe? Press the plus in the middle of the tab bar and choose "Recipe".
      How do I join a group? Open the groups, choose one and send a request. Its admins answer it.
      Who sees my grocery list? Everyone you send its link to.
      How does shopping work? Put a recipe on My List, press the grocer’s button, and the cart is full.`,
    ],
  ],
  [
    'terms-conditions',
    [
      'Terms and conditions',
      'Share what you cook yourself, be kind to one another, and name your sources.',
    ],
  ],
  [
    'privacy-policy',
    [
      'Privacy policy',
      'This back end keeps everything in the memory of your own machine and forgets it when it stops.',
    ],
  ],
  [
    'delete-account-data',
    [
      'Delete your account',
      'Write to us from the e-mail address of your account, and it is deleted with all that you published.',
    ],
  ],
]);

/** Null cuts the connection. */
export function webPage(backend: Backend, path: string): Reply | null {
  if (path.startsWith('l/')) return followLink(backend, `${backend.origin}/${path}`);
  // `part` has no default on purpose: `brandPage` tells a brand from a product by whether it is
  // undefined. `web/brand/4/9` gives the id `4` and the part `9`, and `web/grocer/2/cart/15` ends
  // with `15` as `last`.
  const [, kind = '', id = '', part, last = ''] = decode(path).split('/');
  const text = texts.get(kind);
  // The title goes into the heading unescaped, which holds only for fixed titles like those in
  // `texts`.
  if (text) return html(text[0], `<h1>${text[0]}</h1>${paragraphs(text[1])}`);
  switch (kind) {
    case 'broken':
      return null;
    case 'events': {
      const event = backend.store.event.need(Number(id));
      return part === 'group' ? eventGroupPage(backend, event) : eventPage(backend, event);
    }
    case 'fonts':
      return font(id);
    case 'brand':
      return brandPage(backend, id, part);
    case 'grocer':
      // Anything but `cart` is taken as a finished order, such as the `ordered` that the cart
      // links to.
      return part === 'cart'
        ? cartPage(backend, id, last)
        : html('Thank you', '<h1>Thank you!</h1><p>Your order is on its way.</p>');
    default:
      // Unknown kinds come here too, and `shared` refuses them.
      return invitation(backend, kind, id);
  }
}

function followLink(backend: Backend, url: string): Reply {
  const link = findLink(backend, url) ?? refuse(404);
  // Returning here keeps links with a web address from reaching the app.
  if (link.browser) return { status: 302, headers: { Location: new URL(link.browser).href } };
  // Here the app can only be open in another tab.
  const apps = [...backend.connections].filter(({ channel }) => channel === 'device');
  // Each open app gets the parameters, so two tabs would both follow the link. Reloading the page
  // comes through here again, which is why the advice below works once an app is open.
  for (const { send } of apps) send('link', link.params);
  const way = apps.length
    ? 'go back to the tab that shows it.'
    : 'open Vemora in another tab first, then reload this page.';
  return html('Vemora', `<h1>Vemora</h1><p>This link opens in the app: ${way}</p>`);
}

/** What was shared, and a button that opens it in the app. */
function invitation(world: World, kind: string, id: string): Reply {
  // A known kind without its record shows `gone` as a normal page with status 200. Only an unknown
  // kind is a 404.
  const { title, text, image, path } = shared(world, kind, id) ?? gone;
  // `findLink` answers `to/` addresses without a stored link, so nothing has to be created here.
  // `encodeURI` keeps slashes but encodes spaces: `Livestream Audience/5` becomes
  // `Livestream%20Audience/5`, and `findLink` decodes it again.
  const link = `${world.origin}/l/to/${encodeURI(path)}`;
  return html(
    title,
    `${picture(image)}<h1>${escape(title)}</h1>${paragraphs(text ?? '')}
    <a class="button main" href="${escape(link)}">Open Vemora</a>`
  );
}

/**
 * The strings are plain, not markup: `invitation` escapes them. `image` must be a complete
 * address, since it goes into the page as it is.
 */
interface Shared {
  title: string;
  text: string | null;
  image: string | null;
  path: string; // of its page in the app
}

const gone: Shared = { title: 'This isn’t here any more', text: '', image: null, path: '' };

/**
 * Undefined means that the record is missing.
 */
function shared({ origin, store }: World, kind: string, id: string): Shared | undefined {
  const n = Number(id);
  switch (kind) {
    case 'recipe': {
      // The address may hold the number or the slug. For a slug `n` is NaN and matches no id. The
      // app's path below uses the number in either case.
      const one = store.recipe.find((recipe) => recipe.id === n || recipe.url_slug === id);
      // The pattern matches the empty start of a name that has no `http:` or `https:`, so the
      // replacement only puts the folder in front: `pie.jpg` gets the prefix, and a full address
      // stays as it is.
      return (
        one && {
          title: one.recipename,
          text: one.description,
          // Older recipes only name their file.
          image: one.image_name?.replace(/^(?!https?:)/, `${origin}/files/recipe/`) ?? null,
          path: `Recipe/${one.id}`,
        }
      );
    }
    case 'review': {
      const one = store.review.get(n);
      // `photos` is a JSON array kept as text, and its first entry is the picture. Without a
      // review or photos it is read as an empty array, which leaves `image` null.
      const [image = null] = JSON.parse(one?.photos ?? '[]') as string[];
      // `type` is the index of the app's page, and that name also replaces a missing title. Type 1
      // with id 12 gives the path `Recommendation/12`. The fallback to 0 for a missing review has
      // no effect, as the next line then returns undefined.
      const page = ['Cooking Story', 'Recommendation', 'Question'][one?.type ?? 0] ?? '';
      return one && { title: one.title || page, text: one.comment, image, path: `${page}/${n}` };
    }
    case 'challenge': {
      // Stored hashtags start with `#`, which the address leaves out because there it would begin
      // the fragment.
      const one = store.challenge.find(({ hashtag }) => hashtag === `#${id}`);
      const image = one ? `${origin}/files/challenges/${one.image}` : null;
      return one && { title: one.name, text: one.description, image, path: `Challenge/${one.id}` };
    }
    case 'topcollections': {
      const one = store.occasion.get(n);
      return one && { title: one.name, text: '', image: one.image, path: `Occasion/${n}` };
    }
    case 'livestream': {
      // A deleted stream counts as missing, so its visitors see `gone`.
      const one = store['live-streaming'].find((stream) => stream.id === n && !stream.deleted);
      const path = `Livestream Audience/${n}`;
      return one && { title: one.title, text: one.caption, image: one.thumbnail ?? null, path };
    }
    default:
      return refuse(404);
  }
}

/** What stands at "/" when there is no web app to serve. */
export const welcome = html(
  'Vemora',
  '<h1>Vemora</h1><p>This is the local back end. The app opens elsewhere.</p>'
);
