import { fill, useTranslation, type TextKey } from '@/i18n';
import type { Post } from '@/models/records';
import { getDeeplinkParamsCookingStory } from '@/routing/shareLinks';
import { photosOf } from '@/utils/postPhotos';

import { useShareSheet } from './useShareSheet';

/** The share sheet of a cooking story, a question or a tip; `text` has a place for its {title}. */
export function useReviewShare(post: Post, text: TextKey) {
  const { t } = useTranslation();
  const { id, title, comment, type } = post;
  const image = photosOf(post)[0] ?? post.video_thumbnail ?? '';
  return useShareSheet({
    id,
    link: getDeeplinkParamsCookingStory({ description: comment, image, reviewId: id, type }),
    chat: { contents: [{ type: 'cookingStory', meta: { id: String(id), caption: comment } }] },
    imageUri: image,
    message: fill(t(text), { title: title && `'${title}'` }),
    type: 'cooking story',
  });
}
