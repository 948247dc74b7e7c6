/*
 * Shows a preview of a recipe's comments inside its page. The recipe record may bring some
 * comments along, which fill the section until the query has its own list. Each comment has its
 * own ErrorBoundary, so one that fails to render doesn't take the other with it. Deleting and
 * reporting are passed on to the shared hooks.
 */
import { StyleSheet } from 'react-native';

import { Comment } from '@/components/comments/Comment';
import { Button } from '@/components/controls/Button';
import { Section } from '@/components/recipe/Section';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import {
  useRecipeCommentDeleteQuery,
  useRecipeCommentReportQuery,
  useRecipeCommentsQuery,
} from '@/hooks/api/comments';
import { useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { logAnalytics } from '@/services/analytics';
import { radii } from '@/theme';

interface CommentsProps {
  recipe: Pick<Recipe, 'id' | 'recipe_comments'>;
  onNavigateComments: () => void;
}

/** The first two comments, and a button that opens all. */
export function Comments({ recipe: { id, recipe_comments }, onNavigateComments }: CommentsProps) {
  const { t } = useTranslation();
  const list = useRecipeCommentsQuery(id);
  // An empty result counts as fetched too. Otherwise the comments of the recipe record would come
  // back after the query found none.
  const isFetched = list.state === 'filled' || list.state === 'empty';
  const comments = isFetched ? list.data : (recipe_comments ?? []);
  const { onReport } = useRecipeCommentReportQuery();
  const { onDelete } = useRecipeCommentDeleteQuery();
  // Both buttons log the event before they navigate. A press on a comment itself navigates without
  // logging.
  const openAll = () => {
    logAnalytics('vm_comment_view_recipe');
    onNavigateComments();
  };
  // Stands beside the title only if there are comments. Without any, the button for the first
  // comment takes its place, so the shared testID is on screen once.
  const seeAll = (
    <Button
      onPress={openAll}
      testID="recipe_comments_btn"
      title={t('recipe:RECIPE_SEE_ALL')}
      variant="link"
    />
  );
  return (
    <Section aside={comments.length > 0 && seeAll} title={t('recipe:RECIPE_COMMENTS')}>
      {comments.slice(0, 2).map((comment) => (
        <ErrorBoundary key={comment.id} record={comment}>
          <Comment
            comment={comment}
            dataId={id}
            display
            onDelete={onDelete}
            onPress={onNavigateComments}
            onReport={onReport}
            pageName="Recipe"
            pageSection="Recipe"
          />
        </ErrorBoundary>
      ))}
      {comments.length === 0 && (
        <Button
          onPress={openAll}
          style={styles.first}
          variant="soft"
          testID="recipe_comments_btn"
          title={t('recipe:RECIPE_FIRST_COMMENT')}
        />
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  first: { borderRadius: radii.round },
});
