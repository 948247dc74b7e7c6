import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Icon, type IconGlyph } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { ReactionButton } from '@/components/reactions/ReactionButton';
import { ReactionIcons } from '@/components/reactions/ReactionIcons';
import type { ReactionType } from '@/components/reactions/reactionKinds';
import { useTranslation } from '@/i18n';
import type { Reaction } from '@/models/records';
import { colors } from '@/theme';

interface PostActionsProps {
  id: number;
  reactions: { type: Reaction }[] | null | undefined;
  likes: number;
  comments: number;
  liked: Reaction; // the viewer's own
  saved: boolean;
  isLiking: boolean;
  isSaving: boolean;
  onLike: (reaction: { id: number; type: ReactionType }) => void;
  onComment: () => void;
  onSave: (id: number) => void;
  onShare: () => void;
}

/** The foot of a card: what others said about it, and what the viewer can do. */
export function PostActions({
  id,
  reactions,
  likes,
  comments,
  liked,
  saved,
  isLiking,
  isSaving,
  onLike,
  onComment,
  onSave,
  onShare,
}: PostActionsProps) {
  const { t } = useTranslation();
  const action = (label: string, icon: IconGlyph, onPress: () => void, isBusy = false) => (
    <Touchable aria-label={label} disabled={isBusy} onPress={onPress} style={styles.action}>
      {isBusy ? <ActivityIndicator color={colors.red_1} size="small" /> : <Icon {...icon} />}
    </Touchable>
  );
  return (
    <View>
      <View style={styles.counts}>
        {likes > 0 && (
          <>
            <ReactionIcons reactions={reactions ?? []} />
            <Text style={styles.count}>
              {likes} {t('general:GENERAL_PEOPLE_LIKED')}
            </Text>
          </>
        )}
        {comments > 0 && (
          <Text onPress={onComment} style={[styles.count, styles.comments]}>
            {comments} {t('general:GENERAL_COMMENT')}
          </Text>
        )}
      </View>
      <View style={styles.actions}>
        <ReactionButton
          isLiking={isLiking}
          liked={liked}
          onLike={(type) => onLike({ id, type })}
          pickerStyle={styles.picker}
          testID="post_like_btn"
        />
        {action(
          t('general:GENERAL_COMMENT'),
          { set: 'material', name: 'chat-bubble-outline' },
          onComment
        )}
        {action(
          t(saved ? 'general:GENERAL_UNSAVE' : 'general:GENERAL_SAVE'),
          { set: 'material', name: saved ? 'bookmark' : 'bookmark-border' },
          () => onSave(id),
          isSaving
        )}
        <View style={styles.gap} />
        {action(t('general:GENERAL_SHARE'), { set: 'material', name: 'share' }, onShare)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  counts: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 45 },
  count: { color: colors.gray_2 },
  comments: { marginLeft: 'auto' },
  picker: { bottom: 56, left: 0 },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: colors.gray_7,
  },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 44,
    height: 44,
  },
  gap: { flex: 1 },
});
