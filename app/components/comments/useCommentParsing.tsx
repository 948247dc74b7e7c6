import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { push } from '@/routing/navigate';
import { openProfile } from '@/routing/openProfile';
import { openRecipe } from '@/routing/openRecipe';
import { colors } from '@/theme';

import { cutAtTags, type CommentPiece } from './commentTags';

interface Page {
  pageName: string;
  pageSection: string;
}

function openTag(piece: CommentPiece, { pageName, pageSection }: Page) {
  if (piece.kind === 'user') openProfile(piece.id);
  if (piece.kind === 'challenge') push('Challenge', { challengeHashtag: piece.text });
  if (piece.kind === 'recipe') openRecipe(piece.id, pageName, pageSection);
}

/**
 * Renders a comment's text with its tags as links; use it inside a `Text`. The page's name is for
 * analytics.
 */
export function useCommentParsing(page: Page) {
  'use memo'; // the compiler passes over a hook without another one in it
  return (comment: string) =>
    cutAtTags(comment).map((piece, index) =>
      piece.kind === 'text' ? (
        piece.text
      ) : (
        <Text key={index} onPress={() => openTag(piece, page)} role="link" style={styles.link}>
          {piece.text}
        </Text>
      )
    );
}

const styles = StyleSheet.create({
  link: { color: colors.blue_3 },
});
