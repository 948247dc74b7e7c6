import { webAssetsUrl } from '@/config/addresses';
import type { Tag } from '@/models/records';
import { tagKinds } from '@/utils/recipeForm';

export type TagKind = (typeof tagKinds)[number];

export type TagFields = Record<TagKind, { value: Tag[]; change: (tags: Tag[]) => void }>;

/** Only main ingredients and cuisines have a picture that fits into a chip. */
export function pictureOf(kind: TagKind, { image, flag }: Tag) {
  const file = kind === 'common_ingredients' ? image : kind === 'cuisines' && flag;
  return file ? webAssetsUrl + file : null;
}

export const without = (tags: readonly Tag[], id: number) => tags.filter((tag) => tag.id !== id);

/** All tags of the recipe, each with a function that removes it. */
export const chosenTags = (fields: TagFields) =>
  tagKinds.flatMap((kind) =>
    fields[kind].value.map((tag) => ({
      id: `${kind} ${tag.id}`,
      label: tag.name,
      picture: kind === 'common_ingredients' ? pictureOf(kind, tag) : null,
      remove: () => fields[kind].change(without(fields[kind].value, tag.id)),
    }))
  );
