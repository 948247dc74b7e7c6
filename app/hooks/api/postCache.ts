/** How cached posts follow what the user does to them. */
import type { Post } from '@/models/records';

import { patchRecord, withFields } from './patchCache';
import { queryClient } from './queryClient';
import { queryKeys } from './queryKeys';

export function updateReviewCachesLiked({
  id,
  liked,
  likes,
  review_likes,
}: Pick<Post, 'id' | 'liked' | 'likes' | 'review_likes'>) {
  patchRecord('review', id, (post) => withFields(post, { liked, likes, review_likes }));
}

/** Saved becomes unsaved, and the other way round. */
export function updateReviewCachesSaved(postId: number) {
  patchRecord('review', postId, (post) => withFields(post, { is_saved: !post.is_saved }));
  void queryClient.invalidateQueries({ queryKey: [queryKeys.profileSavedStories] });
}

/** Also for a post that the user reported: the server leaves it out of the user's lists from now on. */
export function onDeleteReview(postId: number) {
  patchRecord('review', postId, () => null);
}
