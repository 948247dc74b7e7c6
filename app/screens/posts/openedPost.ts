import { emptyPostForm, storedVideo, type PostFormValues } from '@/models/forms';
import type { Post } from '@/models/records';
import { photosOf } from '@/utils/postPhotos';

export interface PostFormParams {
  submissionData?: Post | undefined;
  draft?: PostFormValues | undefined;
}

/** What a post's form holds when it opens: a draft, the post that is to be changed, or nothing. */
export function openedPost({ submissionData: post, draft }: PostFormParams = {}): PostFormValues {
  if (draft || !post) return draft ?? emptyPostForm;
  return {
    id: post.id,
    title: post.title ?? '',
    comment: post.comment ?? '',
    photos: photosOf(post),
    video: storedVideo(post.video),
    video_thumbnail: post.video_thumbnail ?? null,
  };
}
