/*
 * Runs three recipe searches with the same query and shows their results in a low panel. At first
 * each source with results gets a heading and its first few rows. Pressing a heading sets view to
 * that source, which switches to one long list that loads further pages at its end, and the
 * heading there leads back. In both forms a pressed row hands its recipe to onPress, and the query
 * stays in the parent's hands.
 */
import { useState } from 'react';
import { ActivityIndicator, FlatList, ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useVisibleRows } from '@/components/states/useVisibleRows';
import { useSearchLastViewed, useSearchMyRecipes, useSearchSaved } from '@/hooks/api/search';
import { useTranslation, type TextKey } from '@/i18n';
import type { Recipe } from '@/models/records';
import { useOwnId } from '@/store/ownId';
import { colors, fonts, footerBar, styling, textStyles } from '@/theme';
import { namedTransformation } from '@/utils/namedTransformation';
import { getRecipeThumbnail } from '@/utils/recipePictures';
import { windowHeight } from '@/utils/windowSize';

interface SuggestedTagsProps {
  query: string;
  onPress: (recipe: Recipe) => void;
}

type Source = 'myRecipes' | 'saved' | 'lastViewed';
/**
 * The order here is the order on the screen. The field first limits the rows in the combined view,
 * which therefore shows at most 4 + 3 + 3 = 10 recipes.
 */
const sources: { name: Source; title: TextKey; first: number }[] = [
  { name: 'myRecipes', title: 'groups:MY_RECIPES', first: 4 },
  { name: 'saved', title: 'groups:LAST_SAVED', first: 3 },
  { name: 'lastViewed', title: 'profile:PROFILE_LAST_VIEWED', first: 3 },
];

/** Suggests recipes for a tag: the user's own, saved and last viewed ones. */
export function SuggestedTags({ query, onPress }: SuggestedTagsProps) {
  const { t } = useTranslation();
  // The searches below are hooks and must run on every render, even when no own id is known, so 0
  // fills the gap.
  const userId = useOwnId() ?? 0;
  // The keys must match the names in Source, because both views look up their results with
  // found[name]. All three searches keep running while one source is open, so going back needs no
  // new start.
  const found = {
    myRecipes: useSearchMyRecipes(query),
    saved: useSearchSaved(query, userId),
    lastViewed: useSearchLastViewed(query, userId),
  };
  // Stays as it is when the query changes, so typing on refines the opened list.
  const [view, setView] = useState<Source | 'all'>('all');
  // The height stays while other recipes load, or the list would jump with each letter.
  const [height, setHeight] = useState(0);
  // One unfinished search is enough to hold the height, since its section could still change the
  // panel.
  const isLoading = Object.values(found).some((search) => search.isLoading);

  const row = (recipe: Recipe) => (
    <RecipeRow key={recipe.id} onPress={() => onPress(recipe)} recipe={recipe} />
  );
  // Undefined for 'all', which has no entry in sources, and that selects the combined view.
  const open = sources.find(({ name }) => name === view);
  // Called before the branch because hooks must run in the same order on each render. The empty
  // object stands for no opened list.
  const visibleRows = useVisibleRows(open ? found[open.name] : {});
  if (open) {
    const list = found[open.name];
    return (
      <View style={[styles.panel, styles.full]} testID="suggested_recipes">
        <Touchable onPress={() => setView('all')} style={styles.header}>
          <Icon set="material" name="chevron-left" color={colors.gray_3} size={24} />
          <Text style={styles.title}>{t(open.title)}</Text>
        </Touchable>
        <FlatList
          {...visibleRows}
          ListFooterComponent={
            list.isLoading || list.isFetchingNextPage ? (
              <ActivityIndicator color={colors.red_1} size="large" />
            ) : null
          }
          data={list.data}
          keyExtractor={({ id }) => String(id)}
          keyboardShouldPersistTaps="always"
          onEndReached={list.onEndReached}
          renderItem={({ item }) => row(item)}
        />
      </View>
    );
  }
  // The height is measured only when nothing is loading. If the panel was 180 high, the next
  // letter sets minHeight to 180, and once all three searches are done it falls to 0 and the panel
  // may shrink. Taps persist so that a row reacts at once while the keyboard is open.
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="always"
      onLayout={({ nativeEvent }) => !isLoading && setHeight(nativeEvent.layout.height)}
      style={[styles.panel, { minHeight: isLoading ? height : 0 }]}
      testID="suggested_recipes">
      {sources.map(({ name, title, first }) =>
        found[name].data.length > 0 ? (
          <View key={name}>
            <Touchable onPress={() => setView(name)} style={styles.header}>
              <Text style={styles.title}>{t(title)}</Text>
              <Icon set="material" name="chevron-right" color={colors.gray_3} size={24} />
            </Touchable>
            {found[name].data.slice(0, first).map(row)}
          </View>
        ) : null
      )}
    </ScrollView>
  );
}

function RecipeRow({ recipe, onPress }: { recipe: Recipe; onPress: () => void }) {
  const { uri } = namedTransformation(getRecipeThumbnail(recipe), 'n_image_list_thumbnail');
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Picture fades={false} source={uri} style={styles.picture} />
      <Text numberOfLines={1} style={styles.name}>
        {recipe.recipename}
      </Text>
    </Touchable>
  );
}

/**
 * The panel grows up to this height in the combined view and has exactly this height with one
 * source open. In a window 800 high that is 240.
 */
const HEIGHT = windowHeight * 0.3;

const styles = StyleSheet.create({
  panel: {
    ...footerBar,
    flexGrow: 0,
    flexShrink: 0,
    maxHeight: HEIGHT,
    boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.1)',
  },
  content: { paddingBottom: 8 },
  full: { height: HEIGHT },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: styling.margin,
  },
  title: {
    ...textStyles.small,
    color: colors.gray_3,
    fontFamily: fonts.lato.bold,
    textTransform: 'uppercase',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: styling.margin,
  },
  picture: { width: 36, height: 36, borderRadius: 2 },
  name: { ...textStyles.reading, flex: 1 },
});
