/*
 * Shows a challenge shared in a chat, with its banner, hashtag and description and a button that
 * opens it. The query result is spread into ContentCard, which handles loading and deletion and
 * calls the function below only with a loaded challenge.
 */
import { bannersUrl } from '@/config/addresses';
import { useChallenge } from '@/hooks/api/challenges';
import { useTranslation } from '@/i18n';
import { push } from '@/routing/navigate';
import { getDeeplinkParamsChallenge } from '@/routing/shareLinks';

import { ContentCard, type CardProps } from './ContentCard';
import { CardButton, CardPicture, CardText, CardTitle } from './parts';

/**
 * Given to both the frame and the picture, so the placeholder and the banner are equally high.
 */
const SHAPE = 81 / 31; // of its banner

export function ChatChallengeCard({ id, onLink }: CardProps) {
  const { t } = useTranslation();
  return (
    <ContentCard
      {...useChallenge({ id })}
      lines={2}
      linkTo={getDeeplinkParamsChallenge}
      onLink={onLink}
      shape={SHAPE}>
      {({ banner, hashtag, description }) => (
        <>
          {banner?.image && <CardPicture path={bannersUrl + banner.image} shape={SHAPE} />}
          <CardTitle>{hashtag}</CardTitle>
          <CardText>{description}</CardText>
          <CardButton
            onPress={() => push('Challenge', { id })}
            title={t('challenge:JOIN_CHALLENGE')}
          />
        </>
      )}
    </ContentCard>
  );
}
