import { rootS3Bucket } from '@/config/addresses';
import type { Post } from '@/models/records';

import { parseTexts } from './parseTexts';
import { kindOf, type PostKind } from './postKind';

/** The addresses of a post's photos. */
export const photosOf = ({ photos }: Pick<Post, 'photos'>): string[] =>
  parseTexts(photos)?.filter(Boolean) ?? [];

const kindPictures: Record<PostKind, string> = {
  cookingStory: '',
  question: `${rootS3Bucket}assets/question_card_image.png`,
  recommendation: `${rootS3Bucket}assets/recommendation_card_image.png`,
};

/** The picture that stands for a post in lists; questions and recommendations may have none of their own. */
export const previewOf = (post: Pick<Post, 'photos' | 'video_thumbnail' | 'type'>) =>
  photosOf(post)[0] ?? (post.video_thumbnail || kindPictures[kindOf(post)]);
