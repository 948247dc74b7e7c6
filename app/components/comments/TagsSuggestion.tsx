/*
 * Looks up suggestions for a tag and lists them for picking. The query is debounced before it
 * reaches useTagSuggestions, whose results fill the list. Suggestion reduces each shape of record
 * to a picture, a title and perhaps a handle, which Line draws. A press hands the whole record to
 * the parent, which puts it into the text.
 */
import { ActivityIndicator, FlatList, StyleSheet } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useStartAtTop } from '@/components/states/useStartAtTop';
import { useVisibleRows } from '@/components/states/useVisibleRows';
import { challengeUrl } from '@/config/addresses';
import { useTagSuggestions, type TagKind, type TagSuggestion } from '@/hooks/api/tagging';
import { useDebouncedValue } from '@/hooks/useDebouncedValue';
import { colors, radii, styling, textStyles } from '@/theme';
import { namedTransformation } from '@/utils/namedTransformation';
import { getRecipeThumbnail } from '@/utils/recipePictures';
import { windowHeight } from '@/utils/windowSize';

/**
 * Letters typed 300 ms apart thus lead to one search, a second after the last.
 */
const SEARCH_PAUSE = 1000; // ms without a keystroke

interface TagsSuggestionProps {
  kind: TagKind;
  query: string;
  isVisible: boolean;
  onPress: (suggestion: TagSuggestion) => void;
}

/** Suggestions for the tag that is being typed. */
export function TagsSuggestion({ kind, query, isVisible, onPress }: TagsSuggestionProps) {
  const list = useTagSuggestions(kind, useDebouncedValue(query, SEARCH_PAUSE) ?? '');
  const { data, isRefetching, isFetchingNextPage, onEndReached } = list;
  const visibleRows = useVisibleRows(list);
  const ref = useStartAtTop<TagSuggestion>(list);
  // Stays below the hooks, which must run in the same order in each render. The query is therefore
  // still followed while the list is hidden.
  if (!isVisible || data.length === 0) return null;
  // Taps must persist, or the first one would close the keyboard instead of reaching a row.
  return (
    <FlatList
      {...visibleRows}
      ListFooterComponent={
        isRefetching || isFetchingNextPage ? <ActivityIndicator color={colors.red_1} /> : null
      }
      data={data}
      keyExtractor={({ id }) => String(id)}
      keyboardShouldPersistTaps="always"
      onEndReached={onEndReached}
      ref={ref}
      renderItem={({ item }) => (
        <Touchable onPress={() => onPress(item)} style={styles.row} testID="tag_suggestion">
          <Suggestion suggestion={item} />
        </Touchable>
      )}
      style={styles.list}
    />
  );
}

/**
 * The shapes are told apart by a field that the others lack: hashtag first, then recipename, and
 * what is left is drawn as a user. A new shape needs its own check before the last return.
 */
function Suggestion({ suggestion }: { suggestion: TagSuggestion }) {
  if ('hashtag' in suggestion) {
    return <Line picture={challengeUrl + suggestion.image} title={suggestion.hashtag} />;
  }
  if ('recipename' in suggestion) {
    const { uri } = namedTransformation(getRecipeThumbnail(suggestion), 'n_image_list_thumbnail');
    return <Line handle={suggestion.user_name} picture={uri} title={suggestion.recipename} />;
  }
  return <Line handle={suggestion.user_name} picture={suggestion.avatar} title={suggestion.name} />;
}

interface LineProps {
  picture: string | null;
  title: string;
  /**
   * Not given for hashtags. An empty one is left out too, so no lone @ appears.
   */
  handle?: string;
}

function Line({ picture, title, handle }: LineProps) {
  return (
    <>
      <Picture fades={false} source={picture} style={styles.picture} />
      <Text numberOfLines={1} style={styles.title}>
        {title}
        {handle ? <Text style={styles.handle}> @{handle}</Text> : null}
      </Text>
    </>
  );
}

/**
 * The list grows with its rows up to 30% of the window height, then scrolls: a window 800 high
 * allows 240, or five rows of the least height, 48.
 */
const styles = StyleSheet.create({
  list: {
    flexGrow: 0,
    flexShrink: 0,
    maxHeight: windowHeight * 0.3,
    backgroundColor: colors.white,
    boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.1)',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: styling.margin,
    paddingVertical: 8,
  },
  picture: { width: 32, height: 32, borderRadius: radii.round },
  title: { ...textStyles.reading, flex: 1 },
  handle: { color: colors.gray_11 },
});
