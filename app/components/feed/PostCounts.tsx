/*
 * Shows the reactions on the left and the number of comments on the right, each only if there are
 * some. Pressing the comments runs `onComment`; the reactions take no press here.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { ReactionIcons } from '@/components/reactions/ReactionIcons';
import type { ReactionKind } from '@/components/reactions/reactionKinds';
import { useTranslation } from '@/i18n';
import type { Reaction } from '@/models/records';
import { colors } from '@/theme';

interface PostCountsProps {
  reactions: { type: Reaction }[];
  kinds: readonly ReactionKind[];
  /**
   * Decides alone about the left side: at 0 the icons are left out too, whatever `reactions`
   * holds.
   */
  likes: number;
  comments: number;
  onComment: () => void;
}

/** How many people reacted, and how, and how many comments there are. */
export function PostCounts({ reactions, kinds, likes, comments, onComment }: PostCountsProps) {
  const { t } = useTranslation();
  // The comparisons with 0 matter: `likes &&` would render a bare 0 outside a Text, which React
  // Native does not allow.
  return (
    <View style={styles.row}>
      {likes > 0 && (
        <>
          <ReactionIcons kinds={kinds} reactions={reactions} />
          <Text style={styles.count}>
            {likes} {t('general:GENERAL_PEOPLE_LIKED')}
          </Text>
        </>
      )}
      {comments > 0 && (
        <Touchable onPress={onComment} style={styles.comments}>
          <Text style={styles.count}>
            {comments} {t('general:GENERAL_COMMENT')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The fixed height keeps the row's room even with nothing to show.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 45 },
  count: { color: colors.gray_2 },
  comments: { justifyContent: 'center', height: 44, marginLeft: 'auto' },
});
