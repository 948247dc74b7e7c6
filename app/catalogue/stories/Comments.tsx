/*
 * Shows comment rows, the comment input and the card of a shared recipe. The rows are built from
 * sample texts, while the recipe comes from a query, so its example appears only once that query
 * has data.
 */
import { View } from 'react-native';

import { Comment } from '@/components/comments/Comment';
import { CommentInput } from '@/components/comments/CommentInput';
import { RecipeDetailsCard } from '@/components/feed/RecipeDetailsCard';
import { COMMENT_TYPE } from '@/config/constants';
import { useRecipeDataQuery } from '@/hooks/api/recipes';

import { Example } from '../Example';
import { useSamples } from '../useSamples';

/**
 * Stands in for the callbacks of the rows and the card, so deleting, editing or reporting from
 * here changes nothing.
 */
const nothing = () => {};

export function Comments() {
  const { avatar, person, text, title } = useSamples();
  const { data: recipe } = useRecipeDataQuery({ id: 1 });
  const page = { dataId: 1, pageName: 'Catalogue', pageSection: 'Catalogue' };
  // Shared by the first two rows; the third has null instead, to show a comment that has no
  // author. The second row's text holds an @, a + and a # tag.
  const user = { id: 1, name: person, avatar };
  return (
    <>
      <Example title="Rows, with tags and without an author">
        <View>
          {[
            { id: 1, user, comment: text },
            { id: 2, user, comment: `@Budi#2 made +${title}#55 for #Baking` },
            { id: 3, user: null, comment: title },
          ].map((comment) => (
            <Comment
              {...page}
              comment={comment}
              key={comment.id}
              onDelete={nothing}
              onEdit={nothing}
              onReport={nothing}
            />
          ))}
        </View>
      </Example>
      <Example title="Input; type @, + or # and a name">
        <CommentInput commentType={COMMENT_TYPE.RECIPE} id={1} />
      </Example>
      {recipe && (
        <Example title="A shared recipe">
          <View style={{ marginHorizontal: -16 }}>
            <RecipeDetailsCard onComment={nothing} pageName="Catalogue" recipe={recipe} />
          </View>
        </Example>
      )}
    </>
  );
}
