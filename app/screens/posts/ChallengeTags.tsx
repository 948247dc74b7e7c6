import { FlatList, StyleSheet } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { ListState } from '@/components/states/ListState';
import { PageLoader } from '@/components/states/PageLoader';
import { challengeIconUrl } from '@/config/addresses';
import { useChallengeTagSearch } from '@/hooks/api/tagging';
import { useSettled } from '@/hooks/useSettled';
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
  const challenges = useChallengeTagSearch(useSettled(matchedHashtag, 500));
  return (
    <FlatList
      ListEmptyComponent={
        <ListState
          empty={{ text: t('submission:SUBMISSION_NO_CHALLENGES_FOUND'), showImage: false }}
          list={challenges}
          loading={<PageLoader />}
        />
      }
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

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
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
