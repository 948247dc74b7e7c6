/*
 * Searches challenges for the hashtag being typed and lists them in a low, scrolling box; a press
 * hands the challenge's hashtag to `onSelect`. The whole search result is spread into `NoTags`,
 * which `FlatList` shows while there are no rows, so loading, no match and failure are told apart
 * there. A tap reaches its row even while the keyboard is open, and dragging the list dismisses
 * the keyboard.
 */
import { ActivityIndicator, FlatList, StyleSheet } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { challengeIconUrl } from '@/config/addresses';
import { useChallengeTagSearch } from '@/hooks/api/tagging';
import { useDebouncedValue } from '@/hooks/useDebouncedValue';
import { useTranslation } from '@/i18n';
import { dismissKeyboard } from '@/platform/keyboard';
import { colors, fonts, styling, textStyles } from '@/theme';
import { abbreviateNumber } from '@/utils/numbers';

interface ChallengeTagsProps {
  matchedHashtag: string;
  onSelect: (hashtag: string) => void;
}

/** The running challenges that a typed hashtag may become. */
export function ChallengeTags({ matchedHashtag, onSelect }: ChallengeTagsProps) {
  const { t } = useTranslation();
  // Searches for the debounced text and not for `matchedHashtag` itself, to spare a search per
  // letter. The rows can therefore lag a moment behind what is typed.
  const challenges = useChallengeTagSearch(useDebouncedValue(matchedHashtag, 500));
  return (
    <FlatList
      ListEmptyComponent={<NoTags {...challenges} />}
      data={challenges.data}
      keyExtractor={({ id }) => String(id)}
      keyboardShouldPersistTaps="always"
      onScrollBeginDrag={() => dismissKeyboard()}
      renderItem={({ item: { hashtag, views, icon } }) => (
        <Touchable onPress={() => onSelect(hashtag)} style={styles.row} testID="challenge_tag">
          <Text numberOfLines={1} style={styles.hashtag}>
            {hashtag}
          </Text>
          {views > 0 && (
            <Text style={styles.views}>
              {abbreviateNumber(views)} {t('challenge:CHALLENGE_VIEWS')}
            </Text>
          )}
          <Picture
            fades={false}
            fit="contain"
            placeholder={null}
            source={challengeIconUrl + icon}
            style={styles.icon}
          />
        </Touchable>
      )}
      style={styles.list}
    />
  );
}

/** Lower than an empty page's message, because it has to fit above the keyboard. */
function NoTags({ state, refetch }: ReturnType<typeof useChallengeTagSearch>) {
  const { t } = useTranslation();
  if (state === 'loading') return <ActivityIndicator color={colors.red_1} style={styles.loading} />;
  if (state === 'empty')
    return <Text style={styles.none}>{t('submission:SUBMISSION_NO_CHALLENGES_FOUND')}</Text>;
  // What is left after loading and empty counts as a failure: offline has its own text, any other
  // state gets the general error, and both offer a retry.
  return (
    <>
      <Text style={styles.none}>
        {t(state === 'offline' ? 'general:GENERAL_OFFLINE' : 'general:GENERAL_API_ERROR')}
      </Text>
      <Button
        onPress={() => void refetch()}
        title={t('general:GENERAL_OFFLINE_RETRY')}
        variant="clear"
      />
    </>
  );
}

const ROWS = 2.5; // half a row shows that the list scrolls

/**
 * `flexGrow: 0` undoes the list's default growth, so a single row takes no more than its own
 * height, and `maxHeight` caps longer lists. If `styling.touch` were 40, that cap would be 100.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, maxHeight: ROWS * styling.touch },
  loading: { height: styling.touch },
  none: {
    paddingTop: 12,
    paddingHorizontal: styling.margin,
    fontFamily: fonts.lato.bold,
    textAlign: 'center',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: styling.margin,
  },
  hashtag: { ...textStyles.reading, flex: 1, fontFamily: fonts.lato.bold },
  views: { ...textStyles.small, color: colors.gray_11 },
  icon: { width: 18, height: 18, backgroundColor: colors.transparent },
});
