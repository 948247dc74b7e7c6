/*
 * Fills two carousels about challenges: one with what people entered, one with the challenges
 * themselves. An entry is either a recipe or a cooking story, and `describe` brings both to the
 * same fields, so that the card and the news line needn't know which it is. The page number from
 * the feed goes straight to the hooks that load the data.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { Byline, PictureTile, TileName } from '@/components/tiles/PictureTile';
import { challengeStatusIconUrl, challengeUrl } from '@/config/addresses';
import { useChallengeCarousel, useSubmissionCarousel } from '@/hooks/api/carousels';
import { useTranslation } from '@/i18n';
import type { Challenge, Submission } from '@/models/records';
import { go, push } from '@/routing/navigate';
import { openPost } from '@/routing/openPost';
import { openRecipe } from '@/routing/openRecipe';
import { colors, rowTileWidth, textStyles } from '@/theme';
import { formatDateWithStatus, getChallengeStatus } from '@/utils/challengeStatus';
import { previewOf } from '@/utils/postPhotos';
import { getRecipePublisherImage, getRecipeThumbnail } from '@/utils/recipePictures';

import { Carousel } from './Carousel';

/**
 * Worked out once, and shared by the cards of both carousels.
 */
const WIDTH = rowTileWidth(180);

/** What was lately entered in challenges. */
export function ChallengeSubmissionList({ page }: { page: number }) {
  const { t } = useTranslation();
  const entered = useSubmissionCarousel(page);
  // The news line reads fields of the result, so there has to be one before the carousel can be
  // put together.
  if (!entered) return null;
  // The list mixes two kinds of record whose ids may coincide. The key therefore joins kind and
  // id: recipe 7 becomes "recipe 7" and can't clash with a story that is also number 7.
  return (
    <Carousel
      news={{
        at: entered.created_at,
        names: entered.data.map((entry) => describe(entry).author),
        count: t('challenge:CHALLENGE_NEW'),
      }}
      onSeeAll={() => go('Feed Challenge')}
      keyOf={({ submissionType, id }) => `${submissionType} ${id}`}
      records={entered.data}
      renderTile={(entry) => <ChallengeSubmissionCard entry={entry} />}
      title={t('challenge:CHALLENGE_SUBMISSIONS_NEW')}
    />
  );
}

/** The same things about a recipe and about a cooking story. */
function describe(entry: Submission) {
  // This check also tells TypeScript which of the two shapes it has, so the recipe fields are
  // readable only inside the branch.
  if (entry.submissionType === 'recipe') {
    return {
      name: entry.recipename,
      picture: getRecipeThumbnail(entry),
      author: entry.publisher?.name,
      avatar: getRecipePublisherImage(entry),
      challenge: entry.challenge,
      open: () => openRecipe(entry.id, 'Feed', 'Challenge Submission List'),
    };
  }
  // A story carries a list of challenges where a recipe carries one. Only the first is used, and
  // it is undefined if the list is empty or missing.
  return {
    name: entry.title,
    picture: previewOf(entry),
    author: entry.user?.name,
    avatar: entry.user?.avatar,
    challenge: entry.challenges?.[0],
    open: () => openPost(entry),
  };
}

function ChallengeSubmissionCard({ entry }: { entry: Submission }) {
  // `challenge` can be undefined. The hashtag line is then empty and a press on it does nothing,
  // while the tile around it still opens the entry.
  const { name, picture, author, avatar, challenge, open } = describe(entry);
  return (
    <PictureTile height={200} onPress={open} picture={picture} width={WIDTH}>
      <Touchable
        onPress={() => challenge && push('Challenge', { id: challenge.id })}
        role="link"
        style={styles.line}>
        <Icon set="material" name="emoji-events" color={colors.gray_2} size={16} />
        <Text numberOfLines={1} style={styles.hashtag}>
          {challenge?.hashtag}
        </Text>
      </Touchable>
      <TileName>{name}</TileName>
      <Byline likes={entry.likes} name={author} picture={avatar} />
    </PictureTile>
  );
}

export function NewChallenges({ page }: { page: number }) {
  const { t } = useTranslation();
  // The hook is called inside the props, which is fine because it runs on every render. While it
  // gives undefined, Carousel draws nothing.
  return (
    <Carousel
      records={useChallengeCarousel(page)}
      renderTile={(challenge) => <NewChallengeCard challenge={challenge} />}
      title={t('challenge:CHALLENGE_CAROUSEL_TITLE')}
    />
  );
}

function NewChallengeCard({ challenge }: { challenge: Challenge }) {
  const { t } = useTranslation();
  // `image` and `status_icon` are only the last part of an address and are appended to their base
  // addresses below.
  const { id, name, image, organizer, status, status_icon } = challenge;
  // The dates are left out for the status 'Daily Cooking'. The organizer's line ends in null
  // instead of using &&, because an empty name would otherwise be left as a bare string, which
  // React Native doesn't accept outside a Text.
  return (
    <PictureTile
      height={120}
      onPress={() => push('Challenge', { id })}
      picture={challengeUrl + image}
      width={WIDTH}>
      <TileName>{name}</TileName>
      <View style={styles.line}>
        <Picture
          fades={false}
          fit="contain"
          placeholder={null}
          source={challengeStatusIconUrl + status_icon}
          style={styles.icon}
        />
        <Text numberOfLines={1} style={styles.small}>
          {getChallengeStatus(status, t)}{' '}
          {status !== 'Daily Cooking' && formatDateWithStatus(challenge)}
        </Text>
      </View>
      {organizer?.name ? (
        <Text numberOfLines={1} style={styles.small}>
          🤝 {organizer.name}
        </Text>
      ) : null}
    </PictureTile>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  hashtag: { ...textStyles.small, flex: 1, color: colors.gray_2 },
  icon: { width: 15, height: 15, backgroundColor: colors.transparent },
  small: { ...textStyles.small, flexShrink: 1, color: colors.gray_2 },
});
