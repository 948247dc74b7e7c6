/** Cooking stories, recommendations and questions, with their comments. */
import type { Post } from '../../app/models/records';
import type { StoredPost, StoredRecipe } from '../stored';
import { hashtags } from './challenges';
import type { Frame } from './frame';
import { idOf } from './people';
import { stories } from './stories';
import { ageOf } from './timeline';

interface Written {
  id: number;
  user_id: number;
  /** The recipe that it was cooked from, or its kind. */
  about: string;
  pictures: string;
  title: string;
  text: string;
  replies: [user: number | null, text: string][];
}

const types = new Map<string, Post['type']>([
  ['story', null],
  ['recommendation', 1],
  ['question', 2],
]);

/**
 * A paragraph holds a head line "[id ]author; about; pictures; title", then a line of text, then a
 * line for each reply. Those without a number take the lowest free ids in the order of the text,
 * so putting one in the middle renumbers the ones after it. N paragraphs draw from 1 to N + 2,
 * which makes up for the two ids held back.
 */
function readStories(): Written[] {
  const paragraphs = stories.trim().split('\n\n');
  // A paragraph without a number gives NaN here, which matches no id.
  const fixed = new Set(paragraphs.map((one) => parseInt(one)));
  // 20 and 21 are the broken ones.
  const ids = Array.from({ length: paragraphs.length + 2 }, (_, index) => index + 1).filter(
    (id) => !fixed.has(id) && id !== 20 && id !== 21
  );
  return paragraphs.map((paragraph) => {
    const [head = '', text = '', ...replies] = paragraph.split('\n');
    const [, id, author = '', rest = ''] = /^(?:(\d+) )?(.+?); (.+)$/.exec(head) ?? [];
    // A title can't hold "; ", as whatever follows it would be dropped.
    const [about = '', pictures = '', title = ''] = rest.split('; ');
    return {
      id: id ? Number(id) : (ids.shift() ?? 0),
      user_id: idOf(author),
      about,
      pictures,
      title,
      text,
      replies: replies.map((reply) => {
        // The first two characters of a reply are its marker. "- Ana; Yes; no" becomes Ana's "Yes;
        // no", and "- ; Hello" has an empty name and so a null user.
        const [name = '', ...said] = reply.slice(2).split('; ');
        return [name ? idOf(name) : null, said.join('; ')];
      }),
    };
  });
}

export const written = readStories();

export function posts(frame: Frame, recipes: StoredRecipe[]): StoredPost[] {
  const all = written.map((post, nth): StoredPost => {
    const { id, user_id, about, pictures, title, text } = post;
    // "2 wok" means two pictures named after "wok"; a bare "2" takes the name from the recipe's
    // image, and an empty text means no pictures.
    const [count, shown] = pictures.split(' ');
    const type = types.get(about) ?? null;
    const recipe = recipes.find((one) => one.recipename === about) ?? null;
    // A misspelt recipe name stops the build here instead of passing as a story without a recipe.
    if (!recipe && !types.has(about)) throw new Error(`no recipe ${about}`);
    const picture = shown ?? /([\w-]+)\.jpg$/.exec(recipe?.image_name ?? '')?.[1];
    // A single picture has no suffix, and there are never more than two.
    const views = count === '1' ? [''] : ['-side', '-close'];
    const photos = views
      .slice(0, Number(count))
      .map((view) => frame.file(`uploads/${picture}-story-${id}${view}.jpg`));
    return {
      id,
      user_id,
      created_at: frame.at(0, -ageOf('review', id, nth)),
      type,
      title,
      comment: text,
      photos: JSON.stringify(photos),
      video: null,
      video_thumbnail: null,
      recipe_id: recipe?.id ?? (id === 14 || id === 15 ? 55 : null),
      challenges: type === null ? hashtags(text) : [],
      ...special(frame, id),
    };
  });
  return [...all, ...broken(frame, all)];
}

/**
 * Spread last in `posts`, so these fields replace the ones built there.
 */
function special(frame: Frame, id: number): Partial<StoredPost> {
  if (id === 18) return { photos: JSON.stringify([frame.file('uploads/welcome_image_1.png')]) };
  if (id !== 13) return {};
  return {
    video: frame.file('uploads/nasi-goreng-story.mp4'),
    video_thumbnail: frame.file('uploads/nasi-goreng-video.jpg'),
  };
}

/** The two oldest posts: one lacks fields that the API promises, the other has no text. */
function broken(frame: Frame, all: StoredPost[]): StoredPost[] {
  // The cast hides the nulls from the type check, which would refuse them for these fields.
  const missing = { photos: null, comment: null, challenges: null } as object;
  const fields = new Map<number, Partial<StoredPost>>([
    [7, { id: 20, title: 'Sent too early', ...missing }],
    [12, { id: 21, title: '', comment: '', challenges: [] }],
  ]);
  // Both are copies of finished posts, 7 and 12, so those two must stay in the stories for 20 and
  // 21 to exist.
  return all.flatMap((post) => {
    const changed = fields.get(post.id);
    return changed ? { ...post, created_at: frame.at(-400), ...changed } : [];
  });
}
