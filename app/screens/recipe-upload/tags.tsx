import { View } from 'react-native';

import { webAssetsUrl } from '@/config/addresses';
import { useRemoval } from '@/hooks/useOneAtATime';
import type { Tag } from '@/models/records';
import { tagKinds } from '@/utils/recipeForm';

import { chipRow, TagChip } from './TagChip';

export type TagKind = (typeof tagKinds)[number];

export type TagFields = Record<TagKind, { value: Tag[]; change: (tags: Tag[]) => void }>;

/** Only main ingredients and cuisines have a picture that fits into a chip. */
export function pictureOf(kind: TagKind, { image, flag }: Tag) {
  const file = kind === 'common_ingredients' ? image : kind === 'cuisines' && flag;
  return file ? webAssetsUrl + file : null;
}

export const without = (tags: readonly Tag[], id: number) => tags.filter((tag) => tag.id !== id);

/** All tags of the recipe, to take back with a tap. */
export function ChosenTags({ fields }: { fields: TagFields }) {
  const chosen = tagKinds.flatMap((kind) => fields[kind].value.map((tag) => ({ kind, tag })));
  const remove = useRemoval(({ kind, tag }: (typeof chosen)[number]) =>
    fields[kind].change(without(fields[kind].value, tag.id))
  );
  if (chosen.length === 0) return null;
  return (
    <View style={chipRow}>
      {chosen.map(({ kind, tag }) => (
        <TagChip
          key={`${kind} ${tag.id}`}
          label={tag.name}
          onPress={() => remove({ kind, tag })}
          picture={kind === 'common_ingredients' ? pictureOf(kind, tag) : null}
          state="chosen"
        />
      ))}
    </View>
  );
}
