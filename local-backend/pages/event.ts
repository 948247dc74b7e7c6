/** The web pages of an event: its description, and its group. */
import type { World } from '../call';
import { marksOn, person } from '../calls/views';
import type { StoredEvent } from '../stored';
import { escape, html, paragraphs, picture } from './html';

/**
 * Limits only the pictures. The number beside them counts all guests.
 */
const FACES = 5;

/** "Sat, 5 June, 10:00 to 14:00 (Singapore time)" */
function when(start: string, end: string | null): string {
  // The stored time carries no zone. Reading it as UTC and also printing it in UTC keeps the day
  // as written, whatever the zone of the machine. Dropping just one of the two could shift the
  // date.
  const day = (time: string) =>
    new Date(`${time}Z`).toLocaleDateString('en-GB', {
      weekday: 'short',
      day: 'numeric',
      month: 'long',
      timeZone: 'UTC',
    });
  // Cuts hours and minutes out by position: `2027-06-05T10:00:00` gives `10:00`.
  const clock = (time: string) => time.slice(11, 16);
  const from = `${day(start)}, ${clock(start)}`;
  // An end on the same day shows only its time, while one on a later day repeats the day first.
  // Without an end, `to` is null and the sentence leaves it out.
  const to = end && ` to ${day(end) === day(start) ? '' : `${day(end)}, `}${clock(end)}`;
  return `${from}${to ?? ''} (Singapore time)`;
}

/**
 * Marks whose user `person` doesn't find are dropped by the empty array, so the count and the rows
 * cover the same people.
 */
const guestsOf = (world: World, { id }: StoredEvent) =>
  marksOn(world, 'interest', 'event', id).flatMap(({ user_id }) => person(world, user_id) ?? []);

/**
 * The picture has to stay a direct child of `main`, since the style sheet stretches only such
 * pictures to the edges.
 */
const head = ({ origin }: World, event: StoredEvent) => `
  ${picture(event.banner_image && `${origin}/files/events/${event.banner_image}`)}
  <p class="when">${when(event.start_date, event.end_date)}</p>
  <h1>${escape(event.name)}</h1>
  <p class="soft">${escape(event.place)}</p>`;

/** The app shows this page in the event's screen. */
export function eventPage(world: World, event: StoredEvent) {
  const { name, description, plan } = event;
  const guests = guestsOf(world, event);
  // Guests without an avatar are skipped before the cut. Seven guests with three avatars show
  // three faces and "7 cooks are interested".
  const faces = guests.flatMap(({ avatar }) => avatar ?? []).slice(0, FACES);
  return html(
    name,
    `${head(world, event)}
    ${
      guests.length > 0
        ? `<p class="faces">${faces.map((face) => `<img src="${escape(face)}" alt="">`).join('')}
          <span>${guests.length} ${guests.length === 1 ? 'cook is' : 'cooks are'} interested</span></p>`
        : ''
    }
    ${paragraphs(description)}
    ${
      plan.length > 0
        ? `<h2>What happens</h2><ol>${plan.map((step) => `<li>${escape(step)}</li>`).join('')}</ol>`
        : ''
    }`
  );
}

/** The page that the button below the event opens. */
export function eventGroupPage(world: World, event: StoredEvent) {
  // A guest without an avatar still gets a row, because `picture` returns an empty string for
  // null.
  const rows = guestsOf(world, event).map(
    ({ name, avatar }) => `<div class="row">${picture(avatar)}<b>${escape(name)}</b></div>`
  );
  return html(
    event.name,
    `${head(world, event)}
    <p>Welcome to the group! These cooks are coming, too:</p>
    ${rows.join('')}`
  );
}
