import { useReviewLikeQuery } from '@/hooks/api/posts';
import type { Post } from '@/models/records';
import { openPost } from '@/routing/openPost';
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
    <RecipeCard
      id={id}
      image={previewOf(post)}
      isLiking={isLoading}
      liked={Boolean(liked)}
      likes={likes}
      name={title}
      note={comment}
      onLike={() => void onLike({ id, liked })}
      onPress={() => openPost(post)}
      rank={rank}
      showLike
    />
  );
}
