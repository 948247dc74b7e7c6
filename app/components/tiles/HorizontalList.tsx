/*
 * Chooses between nothing, placeholders and a `TileRow` of recipe tiles, with a `ListTitle` above.
 * Scroll callbacks go straight through to the row, while taps open a recipe under the page and
 * section names given here.
 */
import { StyleSheet, View } from 'react-native';

import { TilePlaceholders } from '@/components/states/Placeholders';
import type { Recipe } from '@/models/records';
import { openRecipe } from '@/routing/openRecipe';
import { styling } from '@/theme';

import { ListTitle } from './ListTitle';
import { RecipeTile } from './RecipeTile';
import { TileRow, type TileRowProps } from './TileRow';

/**
 * These two callbacks reach `TileRow` only once loading is over, as the placeholders don't take
 * them.
 */
interface HorizontalListProps extends Pick<
  TileRowProps<Recipe>,
  'onEndReached' | 'onScrollBeginDrag'
> {
  title: string;
  subtitle?: string | undefined;
  data: readonly Recipe[];
  isLoading?: boolean;
  onPressSeeAll?: (() => void) | undefined; // not set if there are no more
  pageName: string; // for analytics, like the next
  /**
   * Falls back to the title, so analytics can tell several lists on one page apart.
   */
  pageSection?: string;
}

const { width } = styling.horizontalRecipeCard;

/** Recipes side by side under a title. Without any, neither is there. */
export function HorizontalList({
  title,
  subtitle,
  data,
  isLoading = false,
  onPressSeeAll,
  pageName,
  pageSection = title,
  ...rowProps
}: HorizontalListProps) {
  // Loading comes first: an empty list that still loads keeps its heading and placeholders, and
  // data that is already there waits behind them.
  if (!isLoading && data.length === 0) return null;
  return (
    <View style={styles.list}>
      {(title !== '' || isLoading) && (
        <ListTitle onPressSeeAll={onPressSeeAll} subtitle={subtitle} title={title} />
      )}
      {isLoading ? (
        <TilePlaceholders isRow />
      ) : (
        <TileRow
          {...rowProps}
          data={data}
          renderTile={(recipe) => (
            <RecipeTile
              onPress={(id) => openRecipe(id, pageName, pageSection)}
              recipe={recipe}
              width={width}
            />
          )}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: 24 } });
