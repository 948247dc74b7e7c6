import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Icon, type IconGlyph } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { ReactionIcon } from '@/components/reactions/ReactionIcon';
import { ReactionIcons } from '@/components/reactions/ReactionIcons';
import { recipeReactions, type ReactionType } from '@/components/reactions/reactionKinds';
import { ReactionPicker } from '@/components/reactions/ReactionPicker';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { Reaction } from '@/models/records';
import { HIDE_REACTIONS, useEvent } from '@/services/eventBus';
import { colors, fonts } from '@/theme';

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
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  useEvent(HIDE_REACTIONS, () => onToggleVisibility(false));
  const own = recipeReactions.find(({ type }) => type === liked);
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
      {isVisible && (
        <ReactionPicker
          onChoose={(type) => {
            onToggleVisibility(false);
            onLike({ id, type });
          }}
          style={styles.picker}
        />
      )}
      <View style={styles.actions}>
        <Touchable
          aria-expanded={isVisible}
          aria-label={own ? t(own.label) : 'React'}
          disabled={isLiking}
          onPress={onToggleVisibility}
          style={styles.action}
          testID="post_like_btn">
          {isLiking ? (
            <ActivityIndicator color={colors.red_1} size="small" />
          ) : own ? (
            <>
              <ReactionIcon size={24} type={own.type} />
              <Text style={styles.own}>{t(own.label)}</Text>
            </>
          ) : (
            <Icon set="material" name="favorite-border" />
          )}
        </Touchable>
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
  own: { color: colors.gray_4, fontFamily: fonts.lato.semiBold, fontSize: 13 },
  gap: { flex: 1 },
});
