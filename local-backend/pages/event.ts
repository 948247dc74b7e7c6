/** An event's own page, which the app shows as the whole body of the event's screen. */
import type { World } from '../call';
import { marksOn, person } from '../calls/views';
import type { StoredEvent } from '../stored';
import { escape, html, paragraphs, picture } from './html';

const FACES = 5;

/** Both are times of a clock in Singapore: "Sat, 5 June, 10:00 to 14:00 (Singapore time)". */
function when(start: string, end: string | null): string {
  const day = (time: string) =>
    new Date(`${time}Z`).toLocaleDateString('en-GB', {
      weekday: 'short',
      day: 'numeric',
      month: 'long',
      timeZone: 'UTC',
    });
  const clock = (time: string) => time.slice(11, 16);
  const from = `${day(start)}, ${clock(start)}`;
  const to = end && ` to ${day(end) === day(start) ? '' : `${day(end)}, `}${clock(end)}`;
  return `${from}${to ?? ''} (Singapore time)`;
}

export function eventPage(world: World, event: StoredEvent) {
  const { id, name, description, banner_image, start_date, end_date, place, plan } = event;
  const guests = marksOn(world, 'interest', 'event', id);
  const faces = guests
    .map(({ user_id }) => person(world, user_id)?.avatar)
    .filter((avatar) => typeof avatar === 'string')
    .slice(0, FACES);
  return html(
    name,
    `${picture(banner_image && `${world.origin}/files/events/${banner_image}`)}
    <p class="when">${when(start_date, end_date)}</p>
    <h1>${escape(name)}</h1>
    <p class="soft">${escape(place)}</p>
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
