import { StyleSheet } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { Comment } from '@/components/comments/Comment';
import { Section } from '@/components/recipe/Section';
import {
  useRecipeCommentDeleteQuery,
  useRecipeCommentReportQuery,
  useRecipeCommentsQuery,
} from '@/hooks/api/comments';
import { useTranslation } from '@/i18n';
import { logAnalytics } from '@/services/analytics';
import { colors, fonts } from '@/theme';

interface CommentsProps {
  id: number; // the recipe's
  onNavigateComments: () => void;
}

/** The first two comments, and the way to all of them. */
export function Comments({ id, onNavigateComments }: CommentsProps) {
  const { t } = useTranslation();
  const { data: comments } = useRecipeCommentsQuery(id);
  const { onReport } = useRecipeCommentReportQuery();
  const { onDelete } = useRecipeCommentDeleteQuery();
  const openAll = () => {
    logAnalytics('vm_comment_view_recipe');
    onNavigateComments();
  };
  const seeAll = (
    <Touchable hitSlop={10} onPress={openAll} testID="recipe_comments_btn">
      <Text style={styles.all}>{t('recipe:RECIPE_SEE_ALL')}</Text>
    </Touchable>
  );
  return (
    <Section aside={comments.length > 0 && seeAll} title={t('recipe:RECIPE_COMMENTS')}>
      {comments.slice(0, 2).map((comment) => (
        <Comment
          comment={comment}
          dataId={id}
          display
          key={comment.id}
          onDelete={onDelete}
          onPress={onNavigateComments}
          onReport={onReport}
          pageName="Recipe"
          pageSection="Recipe"
        />
      ))}
      {comments.length === 0 && (
        <Button
          onPress={openAll}
          style={styles.first}
          testID="recipe_comments_btn"
          title={t('recipe:RECIPE_FIRST_COMMENT')}
          titleStyle={styles.firstTitle}
        />
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  all: { color: colors.red_1, fontFamily: fonts.lato.bold, fontSize: 15 },
  first: { borderRadius: 24, backgroundColor: colors.white_4 },
  firstTitle: { color: colors.red_4, fontFamily: fonts.lato.bold, fontSize: 16 },
});
