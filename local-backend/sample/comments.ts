/** What people say under recipes and posts. */
import type { Sample, StoredComment, StoredPost, StoredRecipe } from '../stored';
import { pick, type Frame } from './frame';

const aboutRecipes = [
  'Made it tonight. Four plates, four clean plates.',
  'Doubled the chillies, cried a little, would do it again.',
  'Can I freeze the leftovers? Asking because there are none, but next time.',
  'My mother says hers is better. She also took seconds.',
  'Resep andalan! Anak-anak langsung minta tambah.',
  'Used half the sugar and it was still lovely.',
  'The timing is spot on. Thank you for writing it down properly.',
  'Enak banget, bumbunya meresap.',
  'What could I use instead of the fresh herbs? My market only has dried.',
  'This is the one I come back to every month.',
  'Step two took me longer, but the smell kept me going.',
  'Third time this week. We may have a problem.',
] as const;

const aboutPosts = [
  'That looks so good. I can smell it from here!',
  'Wah, mantap! Resepnya dong.',
  'Save me a plate, I am ten minutes away.',
  'This made my day.',
  'How long did it take you?',
  'Your kitchen light is as beautiful as the food.',
  'Same here last week. Next time will be even better!',
  'Sudah coba juga, berhasil!',
] as const;

const fixed: Record<'recipe' | 'review', Record<number, [user: number | null, text: string][]>> = {
  recipe: {
    1: [
      [2, 'Cold rice really is the secret. Mine never clumped.'],
      [11, 'Add a spoon of terasi at the end and thank me later.'],
      [20, 'Cooked it with my son. He is now in charge of the egg.'],
      [1, '@Kirana#11 tried it, you were right! Next up: +Rendang#55 for #Daily'],
      [33, 'On the table in eighteen minutes, and that includes finding the wok.'],
    ],
    24: [],
    42: [[2, 'Two bowls and the cold was gone.']],
  },
  review: {
    7: [
      [1, 'Your father has taste! More lime, always more lime.'],
      [11, '@Budi#2 next time try it with +Soto Ayam#5 and rice cakes. #Soup'],
      [null, 'I had this every morning as a student.'],
      [2, 'Thank you all! Second pot is on the stove.'],
    ],
    16: [[22, 'Freeze it whole and grate it frozen. Gloves on!']],
  },
};

export function comments(
  frame: Frame,
  recipes: StoredRecipe[],
  posts: StoredPost[]
): Pick<Sample, 'recipe-comment' | 'review-comment'> {
  const write = (kind: 'recipe' | 'review', records: { id: number; created_at: string }[]) => {
    const texts = kind === 'recipe' ? aboutRecipes : aboutPosts;
    const all = records.flatMap(({ id, created_at }) => {
      const some = Array.from({ length: (id * 5) % 4 }, (_, n): [number | null, string] => [
        15 + ((id * 11 + n * 17) % 45) + 1,
        pick(texts, id + n * 5),
      ]);
      const said = fixed[kind][id] ?? some;
      const age = (frame.now - Date.parse(created_at)) / 60_000;
      return said.map(([user_id, comment], n): Omit<StoredComment, 'id'> => ({
        [`${kind}_id`]: id,
        comment,
        user_id,
        // Spread between the record's time and now.
        created_at: frame.at(0, -age * (1 - (n + 1) / (said.length + 1))),
      }));
    });
    return all.map((comment, index) => ({ id: index + 1, ...comment }));
  };
  return { 'recipe-comment': write('recipe', recipes), 'review-comment': write('review', posts) };
}
