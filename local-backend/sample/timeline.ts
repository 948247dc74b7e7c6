/** When recipes and posts were published, and the feed, which lists them newest first. */
import type { Sample } from '../stored';

type Kind = 'recipe' | 'review';

const ROWS = 90;

/** The first rows of the feed. Five have a video: recipes 55, 123, 1 and 12, and post 13. */
const top = [
  'recipe 55',
  'review 22',
  'recipe 123',
  'review 23',
  'review 24',
  'review 7',
  'recipe 1',
  'review 25',
  'review 13',
  'recipe 12',
  'review 26',
];

/** The positions of livestreams in the feed. */
const replays = new Map([
  [6, 5],
  [12, 27],
  [13, 48],
  [14, 71],
]);

/** Minutes since the n-th of its kind was published: some are fresh, the oldest are a year old. */
export function ageOf(kind: Kind, id: number, nth: number): number {
  const fixed = top.indexOf(`${kind} ${id}`);
  const place = fixed < 0 ? top.length + nth * (kind === 'recipe' ? 2 : 1.5) : fixed;
  return Math.round(12 + place * 35 + place * place * 6);
}

interface Dated {
  id: number;
  created_at: string;
}

export function feed(recipes: Dated[], posts: Dated[]): Sample['feed'] {
  const rows: ({ at: string } & Partial<Sample['feed'][number]>)[] = [
    ...recipes.map(({ id, created_at }) => ({ at: created_at, recipe_id: id })),
    ...posts.map(({ id, created_at }) => ({ at: created_at, review_id: id })),
  ].sort((a, b) => b.at.localeCompare(a.at));
  for (const [id, place] of replays) rows.splice(place, 0, { at: '', live_streaming_id: id });
  return rows.slice(0, ROWS).map(({ at, ...row }, index) => ({
    id: ROWS - index,
    review_id: null,
    recipe_id: null,
    live_streaming_id: null,
    ...row,
  }));
}
