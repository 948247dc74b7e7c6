/*
 * Puts the counts of a post or recipe above a row of buttons for reacting, commenting, saving and
 * sharing. It keeps no state: taps go up through the callbacks, and the new values have to come
 * back as props. `isRecipe` picks one set of reactions for both the counts and the button, so that
 * they agree.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/controls/IconButton';
import { namedWidth, ReactionButton } from '@/components/reactions/ReactionButton';
import { postReactions, recipeReactions } from '@/components/reactions/reactionKinds';
import type { Like } from '@/hooks/api/cache/marks';
import { useTranslation } from '@/i18n';
import type { Reaction } from '@/models/records';
import { colors } from '@/theme';

import { PostCounts } from './PostCounts';

interface PostActionsProps {
  id: number;
  isRecipe?: boolean;
  /**
   * These supply the icons; the number beside them is `likes`.
   */
  reactions: { type: Reaction }[];
  likes: number;
  comments: number;
  liked: Reaction; // the viewer's own
  isLiking: boolean;
  /**
   * Gets the id and the viewer's present reaction along with the tapped one, so the receiver can
   * compare old and new.
   */
  onLike: (tap: Like) => void;
  onComment: () => void;
  onShare: () => void;
  /**
   * Without this the button is left out and the others keep their order.
   */
  save?: { isSaved: boolean; isSaving: boolean; onSave: () => void }; // for what can be saved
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
  // The comment button and the count of comments run the same `onComment`. The empty `gap` view
  // takes the spare width and so pushes the share button to the right edge.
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
          onLike={(type) => onLike({ id, liked, type })}
          pickerStyle={styles.picker}
          style={styles.reaction}
          testID="post_like_btn"
        />
        <IconButton
          icon={{ set: 'material', name: 'chat-bubble-outline' }}
          label={t('general:GENERAL_COMMENT')}
          onPress={onComment}
        />
        {save && (
          <IconButton
            icon={{ set: 'material', name: save.isSaved ? 'bookmark' : 'bookmark-border' }}
            isLoading={save.isSaving}
            label={t(save.isSaved ? 'general:GENERAL_UNSAVE' : 'general:GENERAL_SAVE')}
            onPress={() => save.onSave()}
          />
        )}
        <View style={styles.gap} />
        <IconButton
          edge="right"
          icon={{ set: 'material', name: 'share' }}
          label={t('general:GENERAL_SHARE')}
          onPress={onShare}
        />
      </View>
    </View>
  );
}

/**
 * `bottom: 56` in `picker` is 8 more than the row's height of 48, so look at both when changing
 * either. The `minWidth` of `reaction` stops that button from becoming narrower than `namedWidth`,
 * which steadies the place of the buttons after it.
 */
const styles = StyleSheet.create({
  picker: { bottom: 56, left: 0 },
  reaction: { justifyContent: 'flex-start', minWidth: namedWidth },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: colors.gray_7,
  },
  gap: { flex: 1 },
});
