/*
 * Gathers the tags of several kinds into one flat list and shows them as pills that wrap over as
 * many rows as they need. Each tag carries its kind along, since that decides both its key and
 * whether it gets a picture.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { webAssetsUrl } from '@/config/addresses';
import { useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { colors, radii } from '@/theme';
import { tagKinds } from '@/utils/recipeForm';

import { Section } from './Section';

/** Everything that a recipe is filed under. */
export function RecipeTags({ recipe }: { recipe: Pick<Recipe, (typeof tagKinds)[number]> }) {
  const { t } = useTranslation();
  // The order is that of tagKinds, then that of the recipe within a kind. A missing or null field
  // counts as empty, so kinds with 2, 0 and 1 tags give three pills.
  const tags = tagKinds.flatMap((kind) => (recipe[kind] ?? []).map((tag) => ({ ...tag, kind })));
  // The key joins kind and id, so the same id under two kinds does not clash. An image is drawn
  // for common ingredients only; on other kinds it is ignored.
  return (
    <Section isEmpty={tags.length === 0} title={t('recipeUpload:RECIPE_CATEGORY')}>
      <View style={styles.tags}>
        {tags.map(({ kind, id, name, image }) => (
          <View key={`${kind} ${id}`} style={styles.tag}>
            {kind === 'common_ingredients' && image ? (
              <Image contentFit="contain" source={webAssetsUrl + image} style={styles.picture} />
            ) : null}
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: radii.round,
    backgroundColor: colors.white_6,
  },
  picture: { width: 17, height: 12 },
  name: { flexShrink: 1, color: colors.gray_4 },
});
