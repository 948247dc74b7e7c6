/** Cooking challenges: 1 to 7 each stand for a case, the rest are plain. */
import type { Post } from '../../app/models/records';
import type {
  Sample,
  StoredChallenge,
  StoredPost,
  StoredRecipe,
  StoredSubmission,
} from '../stored';
import type { Frame } from './frame';

/** Hashtag, name, status, days until start and end, and what it is about. */
const plain = `
#GrillNight; Grill Night; Active; -6; 8; Coals, tongs, smoke in your hair. Show us what came off the grill.
#KidsCook; Kids in the Kitchen; Active; -5; 12; Small hands, big aprons. Let them cook, and take the picture.
#LunchBox; Lunch Box Week; Active; -4; 3; Five lunches that survive a school bag.
#OnePot; One Pot Wonder; Active; -8; 6; One pot in, one pot out, nothing else to wash.
#NoWaste; Nothing Wasted; Active; -9; 20; Cook what would have gone into the bin.
#SambalFriday; Sambal Friday; Active; -11; 10; Your grandmother's sambal against everybody else's.
#EggEveryDay; An Egg a Day; Active; -3; 4; Fried, boiled, steamed, folded. Seven days, seven eggs.
#BlueFood; Something Blue; Active; -7; 9; Pea flower, and whatever else you dare.
#TempehTime; Tempeh Time; Active; -12; 15; Crisp, sticky, stuffed: make tempeh the star.
#Soto34; Soto of My Town; Active; -10; 11; Every town has its own soto. Which one is yours?
#Breakfast; Breakfast Club; Trending; -2; 5; Post it before nine, or call it brunch.
#Noodle5; Five-Minute Noodles; Trending; -4; 7; Faster than the delivery rider.
#KuihKuih; Kuih of the Week; Trending; -6; 2; Sticky, layered, steamed, green. Mostly green.
#CookedByDad; Cooked by Dad; Trending; -13; 13; We know that it is good. Now prove it.
#PayDay; Before Payday; Trending; -14; 1; A dinner for four that costs less than a coffee.
#Leftovers; Rice, Day Two; Daily Cooking; -30; 0; What became of yesterday's rice?
#MeatlessMonday; Meatless Monday; Daily Cooking; -45; 0; One day a week, the vegetables do the talking.
#SoupSunday; Soup Sunday; Daily Cooking; -60; 0; A pot on the stove, all afternoon.
#Ramadan; Sahur in Ten Minutes; Completed; -70; -40; Quick, filling and quiet enough not to wake the baby.
#CookieJar; Fill the Cookie Jar; Completed; -90; -60; Nastar, kastengel, and the ones that went wrong.
#Steamed; Full Steam Ahead; Completed; -55; -35; Everything that a bamboo basket can do.
#HawkerHome; Hawker Food at Home; Completed; -120; -95; Your favourite stall, in your own kitchen.
#Picnic; Picnic Basket; Completed; -80; -66; Food that is happy on a blanket.
#Mooncake; Mooncake Makers; Upcoming; 9; 30; Start saving egg yolks.
#YearEnd; One Last Feast; Upcoming; 20; 40; The dish that closes your year.
#SpiceBox; Spice Box Swap; Upcoming; 5; 19; Cook with one spice you have never used.
`;

const tags: [id: number, hashtag: string][] = [
  [1, '#Baking'],
  [2, '#Noodles'],
  [3, '#Soup'],
  [4, '#Daily'],
  [5, '#Roast'],
  [6, '#Salad'],
  [7, '#WelcomeDish'],
  ...plain
    .trim()
    .split('\n')
    .map((line, index): [number, string] => [index + 8, line.split(';')[0] ?? '']),
];

/** The challenges whose hashtag stands in a text. */
export function hashtags(text: string): Post['challenges'] {
  const words = text.split(/\s+/);
  return tags
    .filter(([, hashtag]) => words.includes(hashtag))
    .map(([id, hashtag]) => ({ id, challenge_id: id, hashtag }));
}

export function challenges(frame: Frame): Pick<Sample, 'challenge' | 'challenge-tab'> {
  const others = plain.trim().split('\n');
  return {
    challenge: tags.map(([id, hashtag]) => {
      const [, name = '', status = '', start = '0', end = '0', short_description = ''] =
        others[id - 8]?.split('; ') ?? [];
      return {
        id,
        name,
        short_description,
        description: `${short_description}\n\nCook it, take a picture and post it with ${hashtag}. Every entry counts, the crooked ones too.`,
        hashtag,
        image: `challenge-${hashtag.slice(1).toLowerCase()}.jpg`,
        icon: `${hashtag.slice(1).toLowerCase()}.png`,
        status_icon: statusIcons[status] ?? 'flame.png',
        banner: null,
        organizer: null,
        status: status as StoredChallenge['status'],
        type: ([null, 1, 2, 3] as const)[id % 4] ?? null,
        start_date: frame.date(Number(start)),
        end_date: end === '0' ? '0000-00-00' : frame.date(Number(end)),
        views: id * 37,
        rewards: null,
        promo_code: null,
        promo_website: null,
        promo_info: null,
        categories: [],
        inspiration: [],
        ...special(frame)[id],
      };
    }),
    'challenge-tab': [
      { id: 1, name: 'Trending', type: 'status' },
      { id: 2, name: 'Baking', type: 'category' },
      { id: 3, name: 'Empty', type: 'category' },
    ],
  };
}

const statusIcons: Record<string, string> = {
  Upcoming: 'clock.png',
  Completed: 'completed.png',
};

function special(frame: Frame): Record<number, Partial<StoredChallenge>> {
  return {
    1: {
      name: 'The Great Home Bake',
      short_description: 'Cakes, pies, bread, cookies: if it comes out of an oven, it counts.',
      description:
        'Three weeks, one oven, endless crumbs. Bake anything you like and share it with #Baking, as a recipe or as a cooking story.\n\nTips and inspiration: https://example.com/baking',
      status: 'Active',
      type: 3,
      start_date: frame.date(-18),
      end_date: frame.date(3),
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
      categories: ['Baking'],
      inspiration: [12, 21, 25],
    },
    2: {
      name: 'Noodle Week',
      short_description: 'Slurped, tossed, fried or in soup. Sharpen your chopsticks.',
      status: 'Upcoming',
      status_icon: 'clock.png',
      type: 3,
      start_date: frame.date(2),
      end_date: frame.date(16),
      banner: {
        id: 101,
        image: 'noodle-week.jpg',
        app_page: 'Recipe',
        navigation_params: JSON.stringify({ recipeId: 5 }),
      },
    },
    3: {
      name: 'Soup for the Soul',
      short_description: 'The bowl that makes everything better.',
      status: 'Completed',
      status_icon: 'completed.png',
      type: 3,
      start_date: frame.date(-40),
      end_date: frame.date(-10),
    },
    4: {
      name: 'What Did You Cook Today?',
      short_description: 'No theme, no pressure. Just today.',
      status: 'Daily Cooking',
      type: null,
      start_date: frame.date(-200),
      end_date: '0000-00-00',
    },
    5: {
      name: 'Roast of the Month',
      short_description: 'Golden skin, proud cook. Ends tonight!',
      status: 'Trending',
      type: 2,
      start_date: frame.date(-27),
      end_date: frame.date(0),
    },
    6: {
      name: 'Crunch Time',
      short_description: 'Salads that nobody calls a side dish.',
      status: 'Active',
      type: 3,
      start_date: frame.date(-1),
      end_date: null,
      banner: { id: 102, image: 'crunch-time.jpg', app_page: 'Recipe', navigation_params: 'oops' },
    },
    7: {
      name: 'Welcome Dish',
      short_description: 'New here? Say hello with the dish that you could cook asleep.',
      status: 'Active',
      type: 1,
      start_date: frame.date(-300),
      end_date: '0000-00-00',
    },
  };
}

/** Recipes entered by hand; stories enter through their hashtags. */
const entered: Record<number, (recipe: StoredRecipe) => boolean> = {
  1: ({ id, equipment }) => id === 1 || equipment.some((tag) => tag.name === 'Oven'),
  3: ({ id }) => id === 42,
  5: ({ recipename }) => /roast|wings|satay|ikan bakar$|stingray/i.test(recipename),
};
const counts: Record<number, number> = { 1: 25, 3: 4, 5: 5 };
const ranks = [1, 2, 3, 7, 100];

export function submissions(recipes: StoredRecipe[], posts: StoredPost[]): StoredSubmission[] {
  const all = tags.flatMap(([challenge_id]) => {
    const stories = posts
      .filter((post) => post.challenges?.some((one) => one.id === challenge_id))
      .map(({ id, created_at }) => ({ kind: 'review' as const, record_id: id, created_at }));
    const cooked = recipes
      .filter((recipe) => entered[challenge_id]?.(recipe))
      .map(({ id, created_at }) => ({ kind: 'recipe' as const, record_id: id, created_at }));
    return [...stories, ...cooked].slice(0, counts[challenge_id]).map((entry, index) => ({
      ...entry,
      challenge_id,
      rank: challenge_id === 1 ? (ranks[index - 5] ?? null) : null,
    }));
  });
  return all.map((entry, index) => ({ id: index + 1, ...entry }));
}
