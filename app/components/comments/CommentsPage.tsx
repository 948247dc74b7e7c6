/*
 * Builds the page that recipes and posts share: a header, a paged list with the card on top, and
 * the input bar. The parent brings the query, the handlers and the ref to the bar. An edit crosses
 * the page through that ref, from a comment's menu to the CommentInput below. useListScroll
 * supplies the list's scroll props and the move to the end once a new comment is sent.
 */
import { type ReactElement, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { PagedList } from '@/components/states/PagedList';
import type { CommentType } from '@/config/constants';
import type { CommentRef, useRecipeCommentsQuery } from '@/hooks/api/comments';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslation } from '@/i18n';
import type { Comment as CommentRecord } from '@/models/records';
import { AboveKeyboard, dismissKeyboard } from '@/platform/keyboard';
import { lowRows } from '@/platform/longList';
import { colors, styling } from '@/theme';

import { Comment } from './Comment';
import { CommentInput, type CommentInputHandle } from './CommentInput';
import { useListScroll } from './useListScroll';

interface CommentsPageProps {
  id: number; // of the recipe or post
  commentType: CommentType;
  title: string;
  card: ReactElement; // what the comments are about
  /**
   * Typed after the recipe query, so a query for posts has to return the same shape.
   */
  comments: ReturnType<typeof useRecipeCommentsQuery>;
  onDelete: (comment: CommentRef) => unknown;
  onReport: (comment: CommentRef) => unknown;
  /**
   * Owned by the parent, which can therefore reach the bar as well; null until the bar is mounted.
   */
  input: RefObject<CommentInputHandle | null>;
  pageName: string; // for analytics
  opensAtCard?: boolean; // in place of its comments
}

/** The page of a recipe or a post with all its comments, and the bar to write one. */
export function CommentsPage({
  id,
  commentType,
  title,
  card,
  comments,
  onDelete,
  onReport,
  input,
  pageName,
  opensAtCard = false,
}: CommentsPageProps) {
  const { t } = useTranslation();
  const goBack = useGoBack();
  const scroll = useListScroll<CommentRecord>(opensAtCard ? 'free' : 'entries');
  // Created once, because a row with the same props doesn't render again.
  const edit = (commentId: number, text: string) => input.current?.editComment(commentId, text);
  // Only the top edge is inset here, because CommentInput pads the bottom itself. The list stays
  // at opacity 0 until isLaidOut: it has to be rendered to be measured, but should not be seen
  // before that is done.
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent
        isBack
        onBack={() => {
          // A true result uses up the press, so leaving the page then takes a second one.
          if (!dismissKeyboard()) goBack();
        }}
        title={title}
      />
      <AboveKeyboard style={styles.page}>
        <PagedList
          {...lowRows}
          {...scroll.listProps}
          ListHeaderComponent={<View onLayout={scroll.onHeaderLayout}>{card}</View>}
          empty={{ text: t('recipe:RECIPE_FIRST_COMMENT'), showImage: false }}
          list={comments}
          renderItem={({ item }) => (
            <Comment
              comment={item}
              dataId={id}
              onDelete={onDelete}
              onEdit={edit}
              onReport={onReport}
              pageName={pageName}
              pageSection={pageName}
              style={styles.comment}
            />
          )}
          style={{ opacity: scroll.isLaidOut ? 1 : 0 }}
          testID="comments"
        />
        <CommentInput commentType={commentType} id={id} onSent={scroll.goToEnd} ref={input} />
      </AboveKeyboard>
    </SafeAreaView>
  );
}

/**
 * The side margin is on the rows and not on the list, which leaves the card free to span the full
 * width.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  comment: { marginHorizontal: styling.margin },
});
