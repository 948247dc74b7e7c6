import { storedVideo, type PostFormValues } from '@/models/forms';
import type { Post } from '@/models/records';
import { photosOf } from '@/utils/postPhotos';

export interface PostFormParams {
  submissionData?: Post | undefined;
  draft?: PostFormValues | undefined;
}

/** What a post's form holds when it opens: a draft, the post that is to be changed, or nothing. */
export function openedPost({ submissionData: post, draft }: PostFormParams = {}): PostFormValues {
  const {
    id = null,
    title,
    comment,
    photos,
    video,
    video_thumbnail,
  } = draft ?? {
    ...post,
    photos: post && photosOf(post),
    video: post && storedVideo(post.video),
  };
  return {
    id,
    title: title ?? '',
    comment: comment ?? '',
    photos: Array.isArray(photos) ? photos : [],
    pendingPhotos: draft?.pendingPhotos,
    video: video ?? null,
    video_thumbnail: video_thumbnail ?? null,
  };
}
