/** The template of all web pages, and helpers for their content. */
import type { Reply } from '../http';
import { fontFaces } from './fonts';

/**
 * `--accent` isn't set here: `html` defines it for each page. The rule for `[hidden]` needs its
 * `!important`, as `.button` sets `display: block` and would otherwise keep hidden buttons
 * visible. The negative margins of `main > img` undo the padding of `main`, 20px on either side,
 * hence the extra 40px of width.
 */
const style = `
  ${fontFaces}
  * { box-sizing: border-box } [hidden] { display: none !important }
  body { margin: 0; background: #fff; color: #2b2422; font: 16px/1.5 Lato, sans-serif }
  main { max-width: 36rem; margin: auto; padding: 20px 20px 40px }
  main > img, main > video { display: block; width: calc(100% + 40px); margin: -20px -20px 20px;
    aspect-ratio: 16 / 9; object-fit: cover }
  main > img.square { aspect-ratio: 1 }
  h1 { margin: 0 0 8px; font-size: 24px; line-height: 1.25 }
  h2 { margin: 28px 0 8px; font-size: 18px }
  p, ol { margin: 0 0 12px } ol { padding-left: 1.4em } li { padding: 3px 0 }
  a { color: var(--accent) }
  .when { margin: 0; color: var(--accent); font-weight: 700 }
  .soft { color: #766b67 }
  .faces { display: flex; align-items: center; gap: 12px }
  .faces img { width: 36px; height: 36px; margin-right: -20px; border: 2px solid #fff;
    border-radius: 50% }
  .faces span { margin-left: 12px }
  .row { display: flex; align-items: center; gap: 12px; min-height: 60px; padding: 8px 0;
    border-bottom: 1px solid #eee; color: inherit; text-decoration: none }
  .row img { width: 48px; height: 48px; border-radius: 10px; object-fit: cover }
  .row > span { flex: 1; min-width: 0 } .row small { display: block; color: #766b67 }
  .row b { white-space: nowrap }
  .button { display: block; width: 100%; min-height: 48px; margin-top: 12px; padding: 11px 16px;
    border: 1px solid var(--accent); border-radius: 10px; background: none; color: var(--accent);
    font: 700 16px/24px Lato, sans-serif; text-align: center; text-decoration: none }
  .button.main { background: var(--accent); color: #fff }
`;

/**
 * The web app shows these pages in an iframe and can't read its address, so the pages report it. A
 * scroll bar would make them too narrow there.
 */
const inFrame = `
  if (parent !== window) document.documentElement.style.scrollbarWidth = 'none';
  const tell = () => parent.postMessage(location.href, '*');
  for (const name of ['pushState', 'replaceState']) {
    const change = history[name].bind(history);
    history[name] = (...values) => { change(...values); tell(); };
  }
  addEventListener('popstate', tell);
  tell();
`;

/** `content` is markup: what comes from records goes through `escape`. */
export function html(title: string, content: string, accent = '#d9372a'): Reply {
  // The braces around the script make its constants local to that block, so that a page's own
  // script can reuse the names. It stands before the content on purpose: `history.pushState` is
  // already wrapped when a script in the content calls it. `content` and `accent` go in unchanged,
  // and only the title is escaped.
  const page = `<!doctype html><html lang="en"><meta charset="utf-8">
    <meta name="viewport" content="width=device-width">
    <title>${escape(title)}</title><style>:root { --accent: ${accent} }${style}</style>
    <script>{${inFrame}}</script><main>${content}</main>`;
  // `Buffer.from` encodes as UTF-8, in line with the declared charset.
  return { status: 200, file: { type: 'text/html; charset=utf-8', bytes: Buffer.from(page) } };
}

export function escape(text: string): string {
  // Both quotes are covered, so the result fits into text and quoted attributes alike. `a<b`
  // becomes `a&#60;b`. Escaping a text twice would show the codes to the reader.
  return text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}

/**
 * A run of line breaks counts as one, so blank lines between paragraphs add nothing: `a\n\nb`
 * gives two paragraphs. An empty text still gives one empty paragraph.
 */
export const paragraphs = (text: string): string =>
  text
    .split(/\n+/)
    .map((line) => `<p>${escape(line)}</p>`)
    .join('');

/**
 * `shape` is a class name for images and has no effect on videos. It goes in unescaped, so pass
 * only fixed words.
 */
export function picture(address: string | null, shape = ''): string {
  if (!address) return '';
  // Only the ending decides, so an address with a query after `.mp4` is shown as an image.
  // Browsers commonly refuse to start a video by itself unless it is muted.
  return address.endsWith('.mp4')
    ? `<video src="${escape(address)}" autoplay muted loop playsinline></video>`
    : `<img src="${escape(address)}" alt="" class="${shape}">`;
}
