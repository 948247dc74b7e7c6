/*
 * Shows a shared post with its picture, optional title, comment and a button that opens it.
 * ContentCard receives the query result and calls linkTo once the post is there. The card and the
 * link take their picture from the same helper, so they agree on it.
 */
import { cookingStoryType } from '@/config/constants';
import { useReviewDataQuery } from '@/hooks/api/posts';
import { useTranslation } from '@/i18n';
import type { Post } from '@/models/records';
import { push } from '@/routing/navigate';
import { getDeeplinkParamsCookingStory } from '@/routing/shareLinks';
import { namedTransformation, namedTransformationOptions } from '@/utils/namedTransformation';
import { photosOf } from '@/utils/postPhotos';

import { ContentCard, type CardProps } from './ContentCard';
import { CardButton, CardPicture, CardText, CardTitle, ChallengeChip } from './parts';

/**
 * An empty photo list gives undefined at index 0, and then the video's thumbnail is used. The
 * result can still be empty.
 */
const pictureOf = (post: Post) => photosOf(post)[0] ?? post.video_thumbnail;

/** Posts of every kind are shared as cooking stories. */
export function ChatCookingStoryCard({ id, onLink }: CardProps) {
  const { t } = useTranslation();
  // A post without a picture gets no link, and ContentCard passes that undefined on to onLink.
  const linkTo = (post: Post) => {
    const picture = pictureOf(post);
    if (!picture) return undefined;
    return getDeeplinkParamsCookingStory({
      description: post.comment,
      image: namedTransformation(picture, namedTransformationOptions.feedDisplayImage).uri,
      reviewId: id,
      type: cookingStoryType.cookingStory,
    });
  };
  return (
    <ContentCard
      {...useReviewDataQuery({ id })}
      lines={2}
      linkTo={linkTo}
      onLink={onLink}
      shape={1}>
      {(post) => {
        // Only the first challenge gets a chip. A missing or empty list leaves challenge
        // undefined.
        const [challenge] = post.challenges ?? [];
        return (
          <>
            <CardPicture path={pictureOf(post)} shape={1}>
              {challenge && <ChallengeChip hashtag={challenge.hashtag} />}
            </CardPicture>
            {post.title ? <CardTitle>{post.title}</CardTitle> : null}
            <CardText>{post.comment}</CardText>
            <CardButton
              onPress={() => push('Cooking Story', { id })}
              title={t('cookingStory:SAVE_STORY')}
            />
          </>
        );
      }}
    </ContentCard>
  );
}
