import { rootS3Bucket } from '@/config/addresses';
import { cookingStoryType } from '@/config/constants';
import type { Post } from '@/models/records';

import { parseTexts } from './parseTexts';

/** The addresses of a post's photos. */
export const photosOf = ({ photos }: Pick<Post, 'photos'>): string[] =>
  parseTexts(photos)?.filter(Boolean) ?? [];

const kindPictures = new Map<Post['type'], string>([
  [cookingStoryType.question, `${rootS3Bucket}assets/question_card_image.png`],
  [cookingStoryType.recommendation, `${rootS3Bucket}assets/recommendation_card_image.png`],
]);

/** The picture that stands for a post in lists; questions and recommendations may have none of their own. */
export const previewOf = (post: Pick<Post, 'photos' | 'video_thumbnail' | 'type'>) =>
  photosOf(post)[0] ?? (post.video_thumbnail || kindPictures.get(post.type) || '');
