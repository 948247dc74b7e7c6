import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { useReviewLikeQuery } from '@/hooks/api/posts';
import type { Post } from '@/models/records';
import { openPost } from '@/routing/openPost';
import { styling, textStyles } from '@/theme';
import { previewOf } from '@/utils/postPhotos';

import { RecipeCard } from './RecipeCard';

interface ReviewCardProps {
  post: Post;
  rank?: number | null; // in a challenge
}

/** A cooking story, question or recommendation as a tile among others. */
export function ReviewCard({ post, rank = null }: ReviewCardProps) {
  const { id, title, comment, liked, likes } = post;
  const { onLike, isLoading } = useReviewLikeQuery();
  return (
    <View style={styles.card}>
      <RecipeCard
        id={id}
        image={previewOf(post)}
        isLiking={isLoading}
        liked={Boolean(liked)}
        likes={likes}
        name={title}
        onLike={() => void onLike({ id, liked })}
        onPress={() => openPost(post)}
        rank={rank}
        showDetails={title !== ''}
        showLike
      />
      {comment ? (
        <Text numberOfLines={1} style={styles.text}>
          {comment}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, width: styling.verticalRecipeCard.width },
  text: textStyles.small,
});
