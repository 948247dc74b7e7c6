import { type ReactElement, type RefObject } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { ListEnd } from '@/components/states/ListEnd';
import type { CommentType } from '@/config/constants';
import type { CommentRef, useRecipeCommentsQuery } from '@/hooks/api/comments';
import { useGoBack } from '@/hooks/useGoBack';
import { AboveKeyboard, dismissKeyboard } from '@/platform/keyboard';
import { colors, styling } from '@/theme';

import { Comment } from './Comment';
import { CommentInput, type CommentInputHandle } from './CommentInput';

interface CommentsPageProps {
  id: number; // of the recipe or post
  commentType: CommentType;
  title: string;
  card: ReactElement; // what the comments are about
  comments: ReturnType<typeof useRecipeCommentsQuery>;
  onDelete: (comment: CommentRef) => unknown;
  onReport: (comment: CommentRef) => unknown;
  input: RefObject<CommentInputHandle | null>;
  pageName: string; // for analytics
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
}: CommentsPageProps) {
  const goBack = useGoBack();
  // Made once, not with every row: a row whose props are the same is not drawn again.
  const edit = (commentId: number, text: string) => input.current?.editComment(commentId, text);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent
        isBack
        onBack={() => {
          if (!dismissKeyboard()) goBack();
        }}
        title={title}
      />
      <AboveKeyboard style={styles.page}>
        <FlatList
          ListFooterComponent={<ListEnd list={comments} />}
          ListHeaderComponent={card}
          data={comments.data}
          keyExtractor={(comment) => String(comment.id)}
          keyboardShouldPersistTaps="handled"
          maxToRenderPerBatch={4} // small steps, so that a slow phone drops no frame over them
          onEndReached={comments.onEndReached}
          onEndReachedThreshold={2}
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
          testID="comments"
          windowSize={7}
        />
        <CommentInput commentType={commentType} id={id} ref={input} />
      </AboveKeyboard>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  comment: { marginHorizontal: styling.globalSpacing },
});
