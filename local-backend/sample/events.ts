/** Events, in Singapore time. 1 to 4 each have something special that tests need. */
import type { Sample, StoredEvent } from '../stored';
import { slug } from './cookbook';
import type { Frame } from './frame';

/**
 * Name; day from now or "Sun" for the next Sunday, hour and length in hours; where; what it is about; what happens, parted by "/".
 * The first four are known by their numbers.
 */
const list = `
Rendang from Scratch; 2 10 4; Tiong Bahru Kitchen, Singapore; We grind, we stir, we wait, and then we eat. Fitri from Padang has cooked rendang every week for thirty years, and she brings her mortar. Ingredients and aprons are there, so bring an appetite and a container.; Pound the spice paste, in turns/Toast the coconut until it smells like rain on a hot road/Stir, and hear why nobody in Fitri's family may leave the pot/Eat together, and pack the rest
The Big Cookie Swap; 0 - 6; Live on Vemora; Bring a dozen, take a dozen. Open until the tins are empty, from nastar to the ones that went wrong.; Show your tin/Tell its story in a minute/Swap recipes with two strangers
Sambal Tasting Night; -5 19 3; Kedai Pedas, Kuala Lumpur; Eleven sambals, one glass of milk each.; Eleven spoons, from friendly to rude/Guess the chilli/Vote for the sambal of the year
Cook for a Neighbour; 25 18 -; Wherever you live; Cook one portion more and ring a bell. That is the whole event.; Cook what you would cook anyway, plus one/Ring a bell/Post the face that opens the door
Knife Skills for Beginners; 4 11 2; Tiong Bahru Kitchen, Singapore; Onions, herbs and one whole chicken. Plasters are provided.; Hold it like a handshake/Slice, dice and stop crying/Take a chicken apart, kindly
Kuih Afternoon with Siti; 6 14 3; Jalan Hang Kasturi, Melaka; Three kinds of kuih, all of them sticky. Bring a box to carry yours home.; Steam kuih seri muka/Roll and fill klepon/Tea, gossip, second helpings
Fermentation Open House; 9 10 5; Rumah Tempe, Solo; Tempeh, tapai and kombucha: smell first, ask later.; Wrap your own tempeh in banana leaf/Taste tapai at one, two and three days/Take a starter home
One Bowl, One Cake; 12 15 2; Online, from Petaling Jaya; Baking for people who hate washing up.; One bowl, one spoon, one tin/Ask Michelle anything while it bakes
Hawker Walk at Dawn; 16 6 3; Old Airport Road, Singapore; Six stalls before the queues. Come hungry and in good shoes.; Kopi and kaya toast/Five more stalls/A bench, a nap
Malam Masak Bareng; 18 18 3; Dapur Dian, Jakarta; Satu dapur kecil, dua belas orang, empat wajan. Bawa cerita, pulang kenyang.; Belanja bareng di pasar/Masak empat lauk/Makan lesehan
Nastar Factory; 8 13 4; Online, from Jakarta; Two hundred pineapple tarts before sunset, and Clara counts along.; Cook the jam/Roll, fill, glaze/Try not to eat them all
Sourdough Sunday; Sun 9 3; Rachel's kitchen, Singapore; Bake with a starter that is older than some marriages.; Feed it/Fold it/Bake it, and take a jar home
Chiffon Cake, Upside Down; 22 15 2; Online, from Petaling Jaya; It rises, it hangs, it lets go. Most of the time.; Beat the whites until you can turn the bowl/Turn the cake/Breathe
Neighbourhood Potluck; -12 12 4; Block 78 Void Deck, Singapore; Forty dishes, one very long table.; Bring a dish and a chair/Eat/Swap the leftovers
Cake Rescue Clinic; -30 14 2; Online, from Jakarta; Sunken, split or stuck: bring it, we fixed worse.; Show the damage/Cream covers everything
`;

/**
 * Turns each line of the list into one stored event and adds the two tabs. Days, hours and web
 * links come from the frame, so start dates move with it while names, texts and ids stay fixed. An
 * end date is worked out from the start by later.
 */
export function events(frame: Frame): Pick<Sample, 'event' | 'event-tab'> {
  // The template text begins and ends with a line break. Without the trim, an empty first line
  // would become event 1 and push every other id up by one.
  const event = list
    .trim()
    .split('\n')
    .map((line, index): StoredEvent => {
      // The id is the place in the list, counted from 1. A line put in the middle renumbers all
      // that follow, and with them their links, their views and the special cases for 1 and 4, so
      // new events belong at the end.
      const id = index + 1;
      // Fields part at a semicolon followed by a space, so a text may hold commas and colons but
      // not that pair: it would shift the fields after it, and a sixth is dropped.
      const [name = '', time = '', place = '', description = '', plan = ''] = line.split('; ');
      // A "-" becomes NaN in Number and so counts as not given. "0 - 6" starts at the current
      // frame time cut to the full hour and lasts six hours; "25 18 -" starts at 18:00 and has no
      // end. An hour of 0 would count as missing too.
      const [when = '', hour, hours] = time.split(' ');
      // Negative days give past events, such as -5 for the sambal tasting.
      const day = when === 'Sun' ? frame.toSunday : Number(when);
      // The one without an hour is running now.
      const begun = Number(hour)
        ? frame.hour(day, Number(hour))
        : `${frame.local(0, -60).slice(0, 13)}:00:00`;
      // Views are repeatable: event 5 gets 40 + 415 % 400 = 55. Only the name decides the
      // category. The spread for event 4 must stay last, as it replaces the banner and website
      // link set above it with null.
      return {
        id,
        name,
        description,
        place,
        plan: plan.split('/'),
        banner_image: `event-${slug(name)}.jpg`,
        start_date: begun,
        end_date: Number(hours) ? later(begun, Number(hours)) : null,
        website_link: frame.web(`events/${id}`),
        button_text: 'Join the group',
        group_link: frame.web(`events/${id}/group`),
        views: id === 1 ? 10 : 40 + ((id * 83) % 400),
        categories: /cookie|cake|kuih|nastar|sourdough/i.test(name) ? ['Baking'] : [],
        ...(id === 4 && { banner_image: null, website_link: null }),
      };
    });
  // The second tab has the same name as the category given to events above, so change both
  // together.
  return {
    event,
    'event-tab': [
      { id: 1, name: 'Upcoming', type: 'status' },
      { id: 2, name: 'Baking', type: 'category' },
    ],
  };
}

/**
 * The added Z makes both parsing and printing use UTC, so the machine's own time zone can't shift
 * the result. 22:00 plus 3 hours gives 01:00 on the next day, and the slice drops the milliseconds
 * and the Z again.
 */
const later = (time: string, hours: number) =>
  new Date(Date.parse(`${time}Z`) + hours * 3_600_000).toISOString().slice(0, 19);
