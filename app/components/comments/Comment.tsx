/*
 * Draws a comment as a row with the author's picture and name, a menu, and the text as rendered by
 * useCommentParsing. The row carries out no edit, deletion or report itself: the menu's choices go
 * to the callbacks, together with the ids that they need.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import type { CommentRef } from '@/hooks/api/comments';
import type { Comment as CommentRecord } from '@/models/records';
import { openProfile } from '@/routing/openProfile';
import { colors, fonts, textStyles } from '@/theme';

import { CommentOptions } from './CommentOptions';
import { useCommentParsing } from './useCommentParsing';

interface CommentProps {
  comment: Pick<CommentRecord, 'id' | 'comment' | 'user'>;
  dataId: number; // the recipe, post or livestream that it is about
  display?: boolean; // a preview, which can't be edited
  onPress?: () => void;
  /**
   * Without it, or with display set, the menu has no entry for editing.
   */
  onEdit?: (id: number, comment: string) => void;
  /**
   * Return the promise of the request, since CommentOptions hands it to run, which could not
   * otherwise tell when the work ends.
   */
  onDelete: (comment: CommentRef) => unknown;
  onReport: (comment: CommentRef) => unknown;
  pageName: string; // for analytics
  pageSection: string;
  style?: StyleProp<ViewStyle>;
}

/** One comment, wherever comments are shown. */
export function Comment({
  comment: { id, comment, user },
  dataId,
  display = false,
  onPress,
  onEdit,
  onDelete,
  onReport,
  pageName,
  pageSection,
  style,
}: CommentProps) {
  const renderComment = useCommentParsing({ pageName, pageSection });
  // A comment may lack its user. Then a press does nothing, the name stays empty, and the menu
  // offers just the report, as authorId is undefined.
  const openAuthor = () => user && openProfile(user.id);
  // The picture is kept from screen readers and the tab order, because the name beside it opens
  // the same profile.
  const row = (
    <>
      <Touchable aria-hidden onPress={openAuthor} tabIndex={-1}>
        <Avatar source={user?.avatar} />
      </Touchable>
      <View style={styles.column}>
        <View style={styles.header}>
          <Text numberOfLines={1} onPress={openAuthor} style={styles.name}>
            {user?.name}
          </Text>
          <CommentOptions
            authorId={user?.id}
            onDelete={() => onDelete({ id, dataId })}
            onEdit={onEdit && !display ? () => onEdit(id, comment) : undefined}
            onReport={() => onReport({ id, dataId })}
          />
        </View>
        <Text style={styles.text}>{renderComment(comment)}</Text>
      </View>
    </>
  );
  // The role keeps a pressable row from being announced as a button around other buttons.
  return onPress ? (
    <Touchable onPress={onPress} role="none" style={[styles.row, style]}>
      {row}
    </Touchable>
  ) : (
    <View style={[styles.row, style]}>{row}</View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray_7,
  },
  column: { flex: 1, gap: 2 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { ...textStyles.text, flex: 1, fontFamily: fonts.lato.bold },
  text: textStyles.reading,
});
