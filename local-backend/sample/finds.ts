/** Filters, sections, featured cooks, searches and carousels. */
import { publisherIdOf } from '../blank';
import type { Kinds, Sample, StoredUser } from '../stored';
import type { Frame } from './frame';
import { idOf, portrait } from './people';

/**
 * These names are keys of Sample. Through Pick in the return type of finds, the compiler asks for
 * an entry under each of them, so a name added here needs its records there too.
 */
type Finds =
  | 'recipe-filter'
  | 'dynamic-section'
  | 'featured-chef'
  | 'search-log'
  | 'popular-search'
  | 'carousel-user';

/** Members who are featured. */
const cooks: [name: string, about: string][] = [
  ['Nara', 'Cooks live, three evenings a week, in a kitchen the size of a cupboard.'],
  ['Sari', 'Keeps the old recipes of Solo, and shares them over tea.'],
  ['Rina', 'Measures chillies by the handful.'],
  ['Daniel', 'Bakes bread for eleven neighbours, every Saturday.'],
  ['Fitri', 'Has stirred rendang for thirty years.'],
];

/**
 * The place in this list gives the id: Rendang is 1 and Breakfast 8. An entry put in the middle
 * renumbers those after it.
 */
const popular = [
  'Rendang',
  'Chicken curry',
  'Laksa',
  'Air fryer',
  'Banana cake',
  'Nasi lemak',
  'Sambal',
  'Breakfast',
];

/**
 * Expects users in id order without gaps, because both helpers go by position: one reads
 * `users[userId - 1]`, the other skips the first 15.
 */
export function finds(frame: Frame, users: StoredUser[]): Pick<Sample, Finds> {
  // A filter is stored as JSON text, or null where there is nothing to filter by. The searches lie
  // a day apart: soto now, banana cake yesterday, tempeh the day before.
  return {
    'recipe-filter': [
      { id: 5, name: 'Spicy', filter: JSON.stringify({ cuisines: [1] }) },
      { id: 6, name: 'Light', filter: JSON.stringify({ dietaries: [2] }) },
      { id: 7, name: 'Surprise Me', filter: null },
    ],
    'dynamic-section': [
      { id: 2, title: 'Coming Soon', recipe_ids: [] },
      { id: 3, title: '', recipe_ids: [12, 21, 23, 41, 57, 58, 97, 104] },
      { id: 4, title: 'Featured', recipe_ids: [1, 5, 9, 12, 23, 27, 42, 55, 104, 123] },
    ],
    'featured-chef': featuredCooks(users),
    'search-log': ['soto', 'banana cake', 'tempeh'].map((query, index) => ({
      id: index + 1,
      query,
      user_id: 1,
      at: frame.at(-index),
    })),
    'popular-search': popular.map((query, index) => ({ id: index + 1, query })),
    'carousel-user': carousel(frame, users),
  };
}

/**
 * Two cooks are written out by hand with ids 1 and 2; the five from `cooks` follow with 3 to 7.
 * Only those five are users, so only they get their picture and publisher id from a user id.
 */
function featuredCooks(users: StoredUser[]): Kinds['featured-chef'][] {
  const softlink = 'https://social.example.com/chef-raka';
  return [
    {
      id: 1,
      image: 'raka.jpg',
      description:
        'Raka grew up behind his parents’ food stall in Padang, cooked in hotels for fifteen years, and came home for the noise. He writes recipes for people with one stove and no patience.',
      recipe_publisher_id: 202,
      recipe_publisher: { name: 'Chef Raka', real_name: 'Raka Mahendra', softlink },
    },
    {
      id: 2,
      image: 'tini.jpg',
      description: 'Feeds half the market before sunrise.',
      recipe_publisher_id: null,
      recipe_publisher: { name: 'Bu Tini', real_name: null, softlink: null },
    },
    ...cooks.map(([cook, description], index) => {
      // Throws if nobody has that first name, so a new entry in `cooks` must match someone in
      // people.ts.
      const userId = idOf(cook);
      // Ids start at 1 and the array at 0: Nara is user 15 and stands at index 14. The name comes
      // from the user, so Sari appears as Sari Dewanti.
      const name = users[userId - 1]?.name ?? '';
      return {
        id: index + 3,
        image: `${portrait(userId)}.jpg`,
        description,
        recipe_publisher_id: publisherIdOf(userId),
        recipe_publisher: { name, real_name: name, softlink: null },
      };
    }),
  ];
}

/** Users 16 to 37 are cheerleaders, 38 to 60 creators. Three of them have unusual pictures. */
function carousel(frame: Frame, users: StoredUser[]): Kinds['carousel-user'][] {
  // Keyed by user id and spread last below, so these fields win over the user's own avatar and
  // over the null facebook_id. Ids without an entry spread undefined, which adds nothing.
  const pictures: Record<number, Partial<Kinds['carousel-user']>> = {
    35: { avatar: 'kuali-merah.png' },
    36: { facebook_id: '1002003036', avatar: frame.file('uploads/avatar-from-facebook.png') },
    37: { avatar: null },
  };
  // Skips users 1 to 15. Both counts fall as the id rises: user 16 has 304 reactions and 74 posts,
  // user 60 has 40 and 30. From id 67 on, reactions would drop below zero.
  return users.slice(15).map(({ id, name, avatar }) => ({
    id,
    name,
    avatar,
    facebook_id: null,
    reactions: 400 - id * 6,
    posts: 90 - id,
    type: id < 38 ? 1 : 2,
    ...pictures[id],
  }));
}
