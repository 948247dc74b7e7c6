/*
 * Offers records as cards in two places: a short row inside the step and a searchable list on an
 * overlay screen. The caller owns the query, both lists and the chosen value; what is kept here is
 * whether the overlay is open. Text typed there goes up through `onSearch` and comes back as a new
 * `found`. A tap in either place runs the same `select`, and `chosen` decides whether the overlay
 * then stays open.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { OverlayScreen } from '@/components/overlay/OverlayScreen';
import { SearchField } from '@/components/search/SearchField';
import { PagedList } from '@/components/states/PagedList';
import { useStartAtTop } from '@/components/states/useStartAtTop';
import { TileRow } from '@/components/tiles/TileRow';
import type { usePagedList } from '@/hooks/api/cache/pagedList';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { colors, radii, styling, textStyles } from '@/theme';
import { uiTheme } from '@/theme/uiTheme';

import { PickerHeader } from './PickerHeader';

/**
 * What a card shows, made by `toCard`, so that brands and challenges can share one layout.
 */
interface CardProps {
  title: string;
  text: string;
  picture: string;
  fit: 'contain' | 'cover';
}

/**
 * The `id` in the type's bound is all that is asked of a record; the rest is read through
 * `toCard`.
 */
interface SuggestionsProps<T extends { id: number }> {
  title: string; // of the screen for finding one
  placeholder: string;
  suggested: ReturnType<typeof usePagedList<T>>;
  found: ReturnType<typeof usePagedList<T>>; // by the text below
  query: string;
  onSearch: (query: string) => void;
  toCard: (record: T) => CardProps;
  onSelect: (record: T) => void;
  /**
   * Being given at all is the switch to several values: an element counts as given even if it has
   * no chips to draw.
   */
  chosen?: ReactNode; // for fields with several values: the chosen ones, shown above the others
}

/** Things that a recipe can name: a few at once, all others by their name. */
export function Suggestions<T extends { id: number }>({
  title,
  placeholder,
  suggested,
  found,
  query,
  onSearch,
  toCard,
  onSelect,
  chosen,
}: SuggestionsProps<T>) {
  const { t } = useTranslation();
  // Tiles are the window's width less 68, so 322 in a window that is 390 wide, and they follow a
  // rotation.
  const { width } = useWindowDimensions();
  const screen = useVisibilityToggle();
  // Gets the same `found` that the list below draws, and its result must be that list's `ref`.
  const results = useStartAtTop<T>(found);
  const select = (record: T) => {
    // With a single value the choice is finished, so the overlay closes; with several it stays
    // until the user leaves it or presses done. From the row in the step the overlay is already
    // closed, and this changes nothing.
    if (!chosen) screen.onToggleVisibility(false);
    onSelect(record);
  };
  // The same strip appears in the step and again under the search field, so choices stay in view
  // while the overlay is open.
  const strip = chosen && <View style={styles.edgeToEdge}>{chosen}</View>;
  return (
    <View style={styles.part}>
      <Touchable
        onPress={() => screen.onToggleVisibility(true)}
        role="searchbox"
        style={styles.search}>
        <Icon set="material" name="search" color={colors.gray_11} />
        <Text style={styles.placeholder}>{placeholder}</Text>
      </Touchable>
      {strip}
      <View style={suggested.state === 'loading' && styles.waiting}>
        <TileRow
          data={suggested.data}
          renderTile={(record) => (
            <View style={{ width: width - 68 }}>
              <Card {...toCard(record)} onPress={() => select(record)} />
            </View>
          )}
          style={styles.edgeToEdge}
        />
      </View>
      <OverlayScreen isVisible={screen.isVisible} onClose={screen.onToggleVisibility}>
        <PickerHeader
          onBack={screen.onToggleVisibility}
          title={title}
          {...(chosen && { onDone: () => screen.onToggleVisibility(false) })}
        />
        <View style={styles.top}>
          <SearchField autoFocus onChangeText={onSearch} placeholder={placeholder} text={query} />
          {strip}
        </View>
        <PagedList
          contentContainerStyle={styles.list}
          empty={{ text: t('search:SEARCH_EMPTY'), showImage: false }}
          list={found}
          ref={results}
          renderItem={({ item }) => <Card {...toCard(item)} onPress={() => select(item)} />}
        />
      </OverlayScreen>
    </View>
  );
}

/**
 * Title and text are cut at one and three lines, because the card's height is fixed; the label for
 * screen readers has the whole title.
 */
function Card({ title, text, picture, fit, onPress }: CardProps & { onPress: () => void }) {
  return (
    <Touchable aria-label={title} onPress={onPress} style={styles.card} testID="suggestion">
      <Picture fit={fit} source={picture} style={styles.picture} />
      <View style={styles.words}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={3} style={styles.text}>
          {text}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * Some numbers belong together. `waiting` holds 90 free while suggestions load, the height of a
 * card, so their arrival moves nothing below. The picture's 88 plus the card's border of 1 above
 * and below makes the same 90. `edgeToEdge` undoes a padding of `styling.margin`, which its parent
 * has to have, as `top` does here.
 */
const styles = StyleSheet.create({
  part: { gap: styling.gap },
  search: {
    ...uiTheme.input.field,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 12,
  },
  placeholder: { ...textStyles.reading, flex: 1, color: colors.gray_11 },
  edgeToEdge: { marginHorizontal: -styling.margin },
  top: { gap: styling.gap, padding: styling.margin, paddingBottom: 8 },
  list: { gap: styling.gap, paddingHorizontal: styling.margin, paddingBottom: styling.margin },
  waiting: { height: 90 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    height: 90,
    paddingRight: styling.gap,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.gray_7,
    borderRadius: radii.card,
    backgroundColor: colors.white,
  },
  picture: { width: 88, height: 88 },
  words: { flex: 1, gap: 2 },
  title: textStyles.title,
  text: { ...textStyles.small, color: colors.gray_2 },
});
