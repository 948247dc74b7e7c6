/** Cooking challenges, as lists order them. 1 to 7 each have something special that tests need. */
import type {
  Sample,
  StoredChallenge,
  StoredPost,
  StoredRecipe,
  StoredSubmission,
} from '../stored';
import { DAY, type Frame } from './frame';

/**
 * Id where it is fixed, hashtag, name, status, days until start and end, how it is joined (1 with a
 * story, 2 with a recipe, 3 with either), what it is about, and the recipes that were entered; stories
 * enter through their hashtags.
 */
const list = `
#SambalFriday; Sambal Friday; Trending; -25; 10; 3; Your grandmother's sambal against everybody else's.; Udang Balado, Spaghetti with Sambal Prawns, Ayam Penyet
#Breakfast; Breakfast Club; Trending; -30; 5; 1; Post it before nine, or call it brunch.
5 #Roast; Roast of the Month; Trending; -27; 0; 2; Golden skin, proud cook. Ends tonight!; Lemongrass Roast Chicken, Honey Soy Wings, Roasted Chicken Rice, Lemongrass Chicken Thighs, Ayam Goreng Kuning
#KuihKuih; Kuih of the Week; Trending; -36; 2; 3; Sticky, layered, steamed, green. Mostly green.; Klepon, Dadar Gulung, Kuih Seri Muka
#Noodle5; Five-Minute Noodles; Trending; -34; 7; 3; Faster than the delivery rider.; Mie Goreng, Mee Pok Dry, Mie Goreng Jawa
#PayDay; Before Payday; Trending; -28; 4; 3; A dinner for four that costs less than a coffee.; Bakwan Jagung, Bubur Kacang Hijau, Black Chai Tow Kway
#CookedByDad; Cooked by Dad; Trending; -38; 13; 1; We know that it is good. Now prove it.
1 #Baking; The Great Home Bake; Active; -18; 3; 3; Cakes, pies, bread, cookies: if it comes out of an oven, it counts.
41 #GrillNight; Grill Night; Active; -30; 8; 3; Coals, tongs, smoke in your hair. Show us what came off the grill.; Satay Lilit, Ikan Bakar Jimbaran, Sambal Stingray
#OnePot; One Pot Wonder; Active; -32; 6; 3; One pot in, one pot out, nothing else to wash.; One-Pot Chicken Rice, Beef Stew
#KidsCook; Kids in the Kitchen; Active; -35; 12; 3; Small hands, big aprons. Let them cook, and take the picture.; Little Chicken Meatballs, Tuna Rice Balls, Fish Fingers from Scratch
#EggEveryDay; An Egg a Day; Active; -33; 4; 3; Fried, boiled, steamed, folded. Seven days, seven eggs.; Martabak Telur, Tahu Telur
#TempehTime; Tempeh Time; Active; -36; 15; 3; Crisp, sticky, stuffed: make tempeh the star.; Tempe Orek, Sayur Lodeh, Gado-Gado
7 #WelcomeDish; Welcome Dish; Active; -300; -; 1; New here? Say hello with the dish that you could cook asleep.
4 #Daily; What Did You Cook Today?; Daily Cooking; -200; -; ; No theme, no pressure. Just today.
#Leftovers; Rice, Day Two; Daily Cooking; -90; -; 1; What became of yesterday's rice?
3 #Soup; Soup for the Soul; Completed; -40; -10; 3; The bowl that makes everything better.; Chicken Soup
#HawkerHome; Hawker Food at Home; Completed; -75; -45; 2; Your favourite stall, in your own kitchen.; Hokkien Mee, Char Kway Teow, Chai Tow Kway, Mee Siam, Wanton Mee
#CookieJar; Fill the Cookie Jar; Completed; -90; -60; 2; Nastar, bahulu, and the ones that went wrong.; Nastar, Kuih Bahulu, Lapis Legit
#Steamed; Full Steam Ahead; Completed; -55; -35; 2; Everything that a bamboo basket can do.; Steamed Fish, Teochew Steamed Fish, Nasi Tumpeng
#Picnic; Picnic Basket; Completed; -80; -66; 2; Food that is happy on a blanket.; Popiah, Lumpia Semarang, Baked Lumpia, Kueh Pie Tee
#LunchBox; Lunch Box Week; Completed; -62; -48; 2; Five lunches that survive a school bag.; Salmon Teriyaki Bowl, Nasi Lemak with Fried Chicken, Mee Goreng Mamak
#Ramadan; Sahur in Ten Minutes; Completed; -120; -90; 2; Quick, filling and quiet enough not to wake the baby.; Nasi Goreng Kampung, Bubur Manado, Kaya Toast
2 #Noodles; Noodle Week; Upcoming; 2; 16; 3; Slurped, tossed, fried or in soup. Sharpen your chopsticks.
#Mooncake; Mooncake Makers; Upcoming; 9; 30; 3; Start saving egg yolks.
6 #Salad; Crunch Time; Active; -1; ; 3; Salads that nobody calls a side dish.
`;

/**
 * One row of the list after parsing, still in days relative to now; real dates are made only once
 * a frame is given.
 */
interface Line {
  id: number;
  hashtag: string;
  name: string;
  status: string;
  /**
   * Days from now, negative for the past.
   */
  start: number;
  /** Days from now; "-" for an open end, nothing for none. */
  end: string;
  type: StoredChallenge['type'];
  about: string;
  /**
   * Names that have to equal a recipe's name exactly; empty if the row ends before them.
   */
  recipes: string[];
}

/** The others are numbered from here. */
const FIRST_FREE = 8;

/**
 * A row without an id gets 8 plus its place among all rows, counting those with fixed ids: the
 * first row is 8, and "#KuihKuih", the fourth, is 11. A row added in the middle therefore moves
 * the later free numbers, while fixed ids stay.
 */
const lines = list
  .trim()
  .split('\n')
  .map((line, index): Line => {
    // Fields are told apart by a semicolon and a space, so no text may contain that pair. Missing
    // fields at the end of a row become empty.
    const [title = '', name = '', status = '', start, end = '', type, about = '', recipes = ''] =
      line.split('; ');
    // The number in front is optional: "5 #Roast" gives id 5 and "#Roast", while "#PayDay" gives
    // no id.
    const [, id, hashtag = ''] = /^(?:(\d+) )?(#\w+)$/.exec(title) ?? [];
    // An empty type becomes null instead of 0, and the filter turns an empty recipe field into an
    // empty list instead of one with an empty name.
    return {
      id: id ? Number(id) : FIRST_FREE + index,
      hashtag,
      name,
      status,
      start: Number(start),
      end,
      type: type ? (Number(type) as 1 | 2 | 3) : null,
      about,
      recipes: recipes.split(', ').filter(Boolean),
    };
  });

/** The challenges whose hashtag stands in a text. */
export function hashtags(text: string): StoredPost['challenges'] {
  // Tags are compared as whole words and with their case: "#Soup" counts, but "#soup" and "#Soup!"
  // don't. The result follows the order of the list, not of the text.
  const words = text.split(/\s+/);
  return lines
    .filter(({ hashtag }) => words.includes(hashtag))
    .map(({ id, hashtag }) => ({ id, challenge_id: id, hashtag }));
}

/**
 * An empty end gives null and "-" the date of zeros, so the two stay distinct; "10" gives the date
 * ten days from now.
 */
function lastDay(frame: Frame, end: string): string | null {
  if (end === '') return null;
  return end === '-' ? '0000-00-00' : frame.date(Number(end));
}

/**
 * The fields in `special` are spread last and win over the general ones, so challenge 1 has 1284
 * views and not the computed number. Computed views lie between 180 and 1079; id 8 gives 180 +
 * 1096 % 900 = 376. Both lookup tables stand further down, so this can be called only after the
 * module has loaded. The category "Empty" is given to no challenge, which leaves its tab without
 * entries.
 */
export function challenges(frame: Frame): Pick<Sample, 'challenge' | 'challenge-tab'> {
  return {
    challenge: lines.map(({ id, hashtag, name, status, start, end, type, about }) => ({
      id,
      name,
      short_description: about,
      description: `${about}\n\nCook it, take a picture and post it with ${hashtag}. Every entry counts, the crooked ones too.`,
      hashtag,
      image: `challenge-${hashtag.slice(1).toLowerCase()}.jpg`,
      icon: `${hashtag.slice(1).toLowerCase()}.png`,
      status_icon: statusIcons[status] ?? 'flame.png',
      banner: null,
      organizer: null,
      status: status as StoredChallenge['status'],
      type,
      start_date: frame.date(start),
      end_date: lastDay(frame, end),
      views: 180 + ((id * 137) % 900),
      rewards: null,
      promo_code: null,
      promo_website: null,
      promo_info: null,
      categories: /bake|cookie|kuih|kids|mooncake|picnic|breakfast/i.test(name) ? ['Baking'] : [],
      inspiration: [],
      ...special[id],
    })),
    'challenge-tab': [
      { id: 1, name: 'Trending', type: 'status' },
      { id: 4, name: 'Active', type: 'status' },
      { id: 2, name: 'Baking', type: 'category' },
      { id: 5, name: 'Completed', type: 'status' },
      { id: 3, name: 'Empty', type: 'category' },
    ],
  };
}

/**
 * Every other status falls back to the flame.
 */
const statusIcons: Record<string, string> = {
  Upcoming: 'clock.png',
  Completed: 'completed.png',
};

/** More fields of some challenges. */
const special: Record<number, Partial<StoredChallenge>> = {
  1: {
    description:
      'Three weeks, one oven, endless crumbs. Bake anything you like and share it with #Baking, as a recipe or as a cooking story.\n\nTips and inspiration: https://example.com/baking',
    views: 1284,
    organizer: { name: 'Morning Mill', image: 'morning-mill.png' },
    rewards: JSON.stringify([
      'First prize: a stand mixer in the colour of your choice',
      'Second and third prize: a year of flour',
      'Ten surprise boxes for the most honest failures',
    ]),
    promo_code: 'BAKE15',
    promo_website: 'https://shop.example.com/baking',
    promo_info: '15% off all baking tins until the end of the challenge.',
    inspiration: [12, 21, 25],
  },
  2: {
    banner: {
      id: 101,
      image: 'noodle-week.jpg',
      app_page: 'Recipe',
      navigation_params: JSON.stringify({ recipeId: 5 }),
    },
  },
  3: { rewards: JSON.stringify(['A soup pot for twelve', 'Three months of fresh herbs']) },
  6: {
    banner: { id: 102, image: 'crunch-time.jpg', app_page: 'Recipe', navigation_params: 'oops' },
  },
};

/**
 * Ranks for challenge 1, handed out from its sixth entry on: the sixth is first and the tenth is
 * number 100. Entries before and after these have null.
 */
const ranks = [1, 2, 3, 7, 100];

/** Nasi Goreng and all that is baked take part in the first one. */
const isEntered = ({ id, recipes }: Line, recipe: StoredRecipe) =>
  id === 1
    ? recipe.id === 1 || recipe.equipment.some(({ name }) => name === 'Oven')
    : recipes.includes(recipe.recipename);

/** The recipes and stories in all challenges. Each is dated while its challenge was running. */
export function submissions(
  frame: Frame,
  recipes: StoredRecipe[],
  posts: StoredPost[]
): StoredSubmission[] {
  // Recipes that another challenge names. They are kept out of challenge 1, so a roast made in the
  // oven that is listed under "#Roast" enters only there.
  const taken = new Set(lines.flatMap((line) => (line.id === 1 ? [] : line.recipes)));
  const all = lines.flatMap((line) => {
    // A story enters every challenge that it has a hashtag for, so one post can give several
    // entries.
    const stories = posts
      .filter((post) => post.challenges?.some((one) => one.id === line.id))
      .map(({ id, created_at }) => ({ kind: 'review' as const, record_id: id, created_at }));
    const cooked = recipes
      .filter((one) => isEntered(line, one) && (line.id !== 1 || !taken.has(one.recipename)))
      .map(({ id, created_at }) => ({ kind: 'recipe' as const, record_id: id, created_at }));
    // Stories come before recipes, and this order decides the ranks: in a completed challenge the
    // first three entries are ranked 1 to 3, the others null.
    const entries = [...stories, ...cooked];
    const first = frame.now + line.start * DAY;
    // The end for dating entries is at least two days ago. "-10" stays -10, while "10", an open
    // end and an empty one all become -2.
    const last = frame.now + Math.min(Number(line.end) || 0, -2) * DAY;
    return entries.map((entry, index): Omit<StoredSubmission, 'id'> => {
      const time = Date.parse(entry.created_at);
      // A time after the start is kept as it is; only completed challenges check the end as well,
      // so entries in others may be newer than `last`.
      const isInside = time > first && (time < last || line.status !== 'Completed');
      // Spreads entries evenly between the two limits without touching either. With limits of -40
      // and -10 days and two entries, they fall on -30 and -20. The index counts all entries,
      // including those that keep their own time.
      const moved = first + ((last - first) * (index + 1)) / (entries.length + 1);
      return {
        ...entry,
        created_at: isInside ? entry.created_at : new Date(moved).toISOString(),
        challenge_id: line.id,
        rank:
          line.id === 1
            ? (ranks[index - 5] ?? null)
            : line.status === 'Completed' && index < 3
              ? index + 1
              : null,
      };
    });
  });
  // Numbered across all challenges in list order, so an entry added to an early challenge shifts
  // the ids of all that follow.
  return all.map((entry, index) => ({ id: index + 1, ...entry }));
}
