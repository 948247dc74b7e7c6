import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Icon, type IconGlyph } from '@/components/controls/Icon';
import { Touchable } from '@/components/controls/Touchable';
import { ReactionButton } from '@/components/reactions/ReactionButton';
import {
  postReactions,
  recipeReactions,
  type ReactionType,
} from '@/components/reactions/reactionKinds';
import { useTranslation } from '@/i18n';
import type { Reaction } from '@/models/records';
import { colors } from '@/theme';

import { PostCounts } from './PostCounts';

interface PostActionsProps {
  id: number;
  isRecipe?: boolean;
  reactions: { type: Reaction }[];
  likes: number;
  comments: number;
  liked: Reaction; // the viewer's own
  isLiking: boolean;
  onLike: (reaction: { id: number; type: ReactionType }) => void;
  onComment: () => void;
  onShare: () => void;
  save?: { isSaved: boolean; isSaving: boolean; onSave: (id: number) => void }; // for what can be saved
}

/** The foot of a card: what others said about it, and what the viewer can do. */
export function PostActions({
  id,
  isRecipe = false,
  reactions,
  likes,
  comments,
  liked,
  isLiking,
  onLike,
  onComment,
  onShare,
  save,
}: PostActionsProps) {
  const { t } = useTranslation();
  const kinds = isRecipe ? recipeReactions : postReactions;
  const action = (label: string, icon: IconGlyph, onPress: () => void, isBusy = false) => (
    <Touchable aria-label={label} disabled={isBusy} onPress={onPress} style={styles.action}>
      {isBusy ? <ActivityIndicator color={colors.red_1} size="small" /> : <Icon {...icon} />}
    </Touchable>
  );
  return (
    <View>
      <PostCounts
        comments={comments}
        kinds={kinds}
        likes={likes}
        onComment={onComment}
        reactions={reactions}
      />
      <View style={styles.actions}>
        <ReactionButton
          isLiking={isLiking}
          kinds={kinds}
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
        {save &&
          action(
            t(save.isSaved ? 'general:GENERAL_UNSAVE' : 'general:GENERAL_SAVE'),
            { set: 'material', name: save.isSaved ? 'bookmark' : 'bookmark-border' },
            () => save.onSave(id),
            save.isSaving
          )}
        <View style={styles.gap} />
        {action(t('general:GENERAL_SHARE'), { set: 'material', name: 'share' }, onShare)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { bottom: 56, left: 0 },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: colors.gray_7,
  },
  action: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  gap: { flex: 1 },
});
