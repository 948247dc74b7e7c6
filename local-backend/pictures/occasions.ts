/** Pictures of challenges and events: a dish, what goes with it, and the colour of the occasion. */
import { icon } from './icons';
import { serveAcross } from './setting';
import { chance, colourOf, dark, light, Sheet } from './sheet';
import { anyDish, linesByName } from './themes';

/**
 * The dish, two illustrations beside it, and the background colour. "@" marks an illustration in
 * place of a dish.
 */
const occasions = linesByName(`
challenge-sambalfriday: udang-balado; fire hot-pepper; #c9402c
challenge-breakfast: kaya-toast; alarm-clock hot-beverage; #f7b84a
challenge-roast: lemongrass-roast-chicken; fire 1st-place-medal; #b8623a
challenge-kuihkuih: kuih-seri-muka; cherry-blossom teapot; #e88fa8
challenge-noodle5: mie-goreng; stopwatch chopsticks; #2f8f8a
challenge-payday: bakwan-jagung; purse coin; #5f9f6a
challenge-cookedbydad: ikan-bakar; necktie trophy; #4f7fb0
challenge-baking: banana-cake; cupcake croissant; #f29a7a
challenge-grillnight: satay-ayam; fire crescent-moon; #2f3b5c
challenge-onepot: beef-stew; sparkles pot-of-food; #7a9a5b
challenge-kidscook: little-chicken-meatballs; girl-medium boy-medium-light; #7cc0d8
challenge-eggeveryday: boiled-eggs; hatching-chick spiral-calendar; #f2c14e
challenge-tempehtime: tempe-orek; beans herb; #8a9f4a
challenge-welcomedish: nasi-lemak; waving-hand house-with-garden; #fa7268
challenge-daily: nasi-goreng; cooking tear-off-calendar; #f08a5c
challenge-leftovers: nasi-goreng; takeout-box cooked-rice; #6f9fc0
challenge-soup: chicken-soup; umbrella-with-rain-drops cloud-with-rain; #5a7fa6
challenge-hawkerhome: hokkien-mee; red-paper-lantern house; #b8473a
challenge-cookiejar: chocolate-chip-cookies; jar glass-of-milk; #c98a5a
challenge-steamed: steamed-fish; dumpling dashing-away; #6fb0a8
challenge-picnic: popiah; watermelon deciduous-tree; #8cc06a
challenge-lunchbox: @bento-box; backpack red-apple; #f2a541
challenge-ramadan: bubur-ayam; crescent-moon alarm-clock; #3f4f7c
challenge-noodles: laksa; steaming-bowl chopsticks; #e8743a
challenge-mooncake: @moon-cake; full-moon red-paper-lantern; #3a3f6e
challenge-salad: gado-gado; leafy-green carrot; #7fb85a
event-rendang-from-scratch: rendang; coconut hot-pepper; #a5502f
event-the-big-cookie-swap: chocolate-chip-cookies; party-popper fortune-cookie; #e8a04a
event-sambal-tasting-night: ayam-pop; glass-of-milk hot-pepper; #a8322c
event-cook-for-a-neighbour: chicken-curry; bell houses; #5f9fa0
event-knife-skills-for-beginners: @kitchen-knife; onion carrot; #6a8fb5
event-kuih-afternoon-with-siti: klepon; teapot cherry-blossom; #8fb85a
event-fermentation-open-house: tempe-orek; jar beans; #b5924a
event-one-bowl-one-cake: banana-cake; bowl-with-spoon egg; #f0a0a0
event-hawker-walk-at-dawn: kaya-toast; sunrise running-shoe; #f0935c
event-malam-masak-bareng: nasi-tumpeng; crescent-moon cooking; #41527c
event-nastar-factory: nastar; pineapple factory; #e0a52f
event-sourdough-sunday: @bread; sun sheaf-of-rice; #d09a5c
event-chiffon-cake-upside-down: pandan-chiffon-cake; egg upside-down-face; #86bf78
event-neighbourhood-potluck: gado-gado; balloon houses; #e87a6a
event-cake-rescue-clinic: burnt-cheesecake; adhesive-bandage ring-buoy; #6fa8c4
`);

/** The icon of a challenge in lists. */
export const emblemOf = (challenge: string): string =>
  occasions.get(`challenge-${challenge}`)?.split('; ')[1]?.split(' ')[0] ?? 'trophy';

export async function occasion(name: string): Promise<Sheet> {
  // Written in the same form as a line of the table, so an unknown name goes through the same
  // steps below: some dish, two stock illustrations and a colour derived from the name.
  const plain = `${anyDish(name)}; herb sparkles; ${colourOf(name)}`;
  // The parts are split at a semicolon followed by one space, so a line in the table needs exactly
  // that between its parts.
  const [dish = '', beside = '', colour = ''] = (occasions.get(name) ?? plain).split('; ');
  const sheet = new Sheet(800, 600, chance(name));
  const shown = dish.startsWith('@') ? [dish.slice(1)] : [];
  // The pair is loaded first and an illustration marked "@" after it. "challenge-mooncake" loads
  // full-moon, red-paper-lantern and moon-cake, and the last becomes main; for a cooked dish main
  // stays empty. A line must therefore name exactly two things beside the dish, since a third
  // would be taken for main and replace the dish.
  const [left = '', right = '', main = ''] = await Promise.all(
    [...beside.split(' '), ...shown].map(icon)
  );
  sheet.box(0, 0, 800, 600, 0, sheet.slope(light(colour, 0.3), dark(colour, 0.12)));
  // Twelve wedges of 15 degrees with gaps of the same width. Ray 3, for instance, covers 90 to 105
  // degrees, which is downwards because y grows that way. The radius of 620 exceeds the distance
  // to the farthest corner, about 519, so the outer ends stay off the sheet.
  const rays = Array.from({ length: 12 }, (_, ray) => {
    const at = (turn: number) => {
      const angle = ((ray * 30 + turn) * Math.PI) / 180;
      return `${(400 + Math.cos(angle) * 620).toFixed()} ${(330 + Math.sin(angle) * 620).toFixed()}`;
    };
    return `M400 330L${at(0)}L${at(15)}Z`;
  });
  // All the rays form one path, so a single opacity applies to them together.
  sheet.path(rays.join(''), '#ffffff', 'fill-opacity=".09"');
  sheet.circle(400, 320, 270, '#ffffff', 'fill-opacity=".16"');
  // The two illustrations tilt in opposite directions and are drawn before the centrepiece, which
  // may overlap them.
  sheet.placed(206, 168, -10, 1, () => sheet.picture(left, 220));
  sheet.placed(596, 168, 10, 1, () => sheet.picture(right, 220));
  // An illustration gets a soft oval under it here, so that it does not float; a dish is left to
  // serveAcross. That call has to be awaited, or the sheet could be returned before the dish is on
  // it.
  if (main) {
    sheet.oval(400, 500, 210, 44, sheet.fade('#4a1f0c', '#4a1f0c', 0.4, 0));
    sheet.placed(400, 352, 0, 1, () => sheet.picture(main, 360));
  } else await serveAcross(sheet, dish, 400, 390, 1.02);
  return sheet;
}
