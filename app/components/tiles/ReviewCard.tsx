/*
 * Maps a post onto `RecipeCard`, with the comment as the note below the title, and connects the
 * heart to the review's like query.
 */
import { useReviewLikeQuery } from '@/hooks/api/posts';
import type { Post } from '@/models/records';
import { openPost } from '@/routing/openPost';
import { previewOf } from '@/utils/postPhotos';

import { RecipeCard, type RecipeCardProps } from './RecipeCard';

interface ReviewCardProps extends Pick<RecipeCardProps, 'rank' | 'width'> {
  post: Post;
  image?: string;
}

/** A cooking story, question or recommendation as a tile among others. */
export function ReviewCard({ post, image = previewOf(post), ...props }: ReviewCardProps) {
  const { id, title, comment, liked, likes } = post;
  const { onLike, isLoading } = useReviewLikeQuery();
  // `isLiking` blocks the heart until the request is done. The remaining props, rank and width,
  // are passed through unchanged.
  return (
    <RecipeCard
      id={id}
      image={image}
      isLiking={isLoading}
      liked={Boolean(liked)}
      likes={likes}
      name={title}
      note={comment}
      onLike={() => void onLike({ id, liked })}
      onPress={() => openPost(post)}
      showLike
      {...props}
    />
  );
}
