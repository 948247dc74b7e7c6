/*
 * Shows the first submissions of a challenge as a horizontal row of square pictures. The strip
 * loads them by challenge id and chooses between placeholders, a banner, a message, nothing at all
 * and the row itself. A tile opens its recipe or post and carries a badge if the submission has a
 * rank. The caller passes the date type, which decides what a challenge without submissions shows,
 * and the action of the last tile.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { FlatList, StyleSheet, View } from 'react-native';

import { BannerImage } from '@/components/banners/BannerImage';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { PicturePlaceholders } from '@/components/states/Placeholders';
import { Badge } from '@/components/tiles/Badge';
import { bannersUrl } from '@/config/addresses';
import { dateTypeChip } from '@/config/constants';
import { keyOfSubmission, useChallengeSubmissions } from '@/hooks/api/challenges';
import { useTranslation } from '@/i18n';
import type { Challenge, Submission } from '@/models/records';
import { openAppPage } from '@/routing/openAppPage';
import { openPost } from '@/routing/openPost';
import { openRecipe } from '@/routing/openRecipe';
import { logAnalytics } from '@/services/analytics';
import {
  colors,
  coralWords,
  fonts,
  hexAlpha,
  radii,
  rowTileWidth,
  styling,
  textStyles,
} from '@/theme';
import type { DateChip } from '@/utils/challengeTimeLeft';
import { namedTransformation } from '@/utils/namedTransformation';
import { previewOf } from '@/utils/postPhotos';
import { getRecipeThumbnail } from '@/utils/recipePictures';

interface SubmissionStripProps {
  challenge: Challenge;
  /**
   * Matters only while there are no submissions to show.
   */
  dateType: DateChip['type'];
  onSeeMore: () => void;
}

/**
 * Both the largest number of tiles and the number from which the tile for more appears.
 */
const SHOWN = 5;

/** The first submissions of a challenge, or the message of the empty list. */
export function SubmissionStrip({ challenge, dateType, onSeeMore }: SubmissionStripProps) {
  const { t } = useTranslation();
  const { data, state } = useChallengeSubmissions(challenge.id);
  const { banner, hashtag } = challenge;

  // Comes before the check for no data; otherwise the banner of a starting challenge could flash
  // up while its submissions are still loading.
  if (state === 'loading') return <SubmissionPlaceholders />;
  if (data.length === 0) {
    // A starting challenge without a banner falls through to null, since starting is not among the
    // types that can be joined.
    if (dateType === dateTypeChip.starting && banner) {
      const open = () => {
        logAnalytics('vm_banner_click', { id: banner.id });
        openAppPage(banner);
      };
      return <BannerImage id={banner.id} image={bannersUrl + banner.image} onPress={open} />;
    }
    // Having no data is not enough for the message: the state must also say that the list is
    // empty, so other outcomes without data draw nothing.
    const canJoin = dateType === dateTypeChip.active || dateType === dateTypeChip.ending;
    return canJoin && state === 'empty' ? (
      <View style={styles.nothing}>
        <Text style={styles.nothingText}>{t('challenges:CHALLENGES_NO_SUBMISSIONS')}</Text>
      </View>
    ) : null;
  }
  // Four submissions give four tiles and no footer; five or more give five tiles and the footer.
  // Exactly five count as a hint that there may be others.
  return (
    <FlatList
      ListFooterComponent={
        data.length >= SHOWN ? (
          <Touchable onPress={onSeeMore} style={[styles.tile, styles.more]}>
            <Text style={styles.moreText}>{t('challenge:CHALLENGE_SEE_MORE')}</Text>
          </Touchable>
        ) : null
      }
      contentContainerStyle={styles.strip}
      data={data.slice(0, SHOWN)}
      horizontal
      keyExtractor={keyOfSubmission}
      onScrollBeginDrag={() => logAnalytics('vm_challenge_horizontal_scroll', { name: hashtag })}
      renderItem={({ item }) => <Tile submission={item} />}
      showsHorizontalScrollIndicator={false}
    />
  );
}

/**
 * Uses the style of the real tiles, so the row keeps its height when they take over.
 */
export const SubmissionPlaceholders = () => <PicturePlaceholders style={styles.tile} />;

function Tile({ submission }: { submission: Submission }) {
  // Tested by type further down, so a rank of 0 would still get its badge.
  const { rank } = submission;
  // TypeScript narrows the submission through this constant, which works only as long as the
  // parameter is not reassigned.
  const isRecipe = submission.submissionType === 'recipe';
  const picture = isRecipe ? getRecipeThumbnail(submission) : previewOf(submission);
  // A story with no title, or an empty one, goes by its comment. The name is not drawn; it serves
  // as the label for screen readers.
  const name = isRecipe ? submission.recipename : submission.title || submission.comment;
  const open = () =>
    isRecipe ? openRecipe(submission.id, 'Challenges', 'Challenges') : openPost(submission);
  return (
    <Touchable aria-label={name} onPress={open}>
      <Picture
        source={picture && namedTransformation(picture, 'n_image_list_thumbnail').uri}
        style={styles.tile}
      />
      {typeof rank === 'number' && (
        <>
          <LinearGradient
            colors={[colors.transparent, colors.black + hexAlpha[40]]}
            end={{ x: 1, y: 0 }}
            start={{ x: 0, y: 0 }}
            style={[StyleSheet.absoluteFill, styles.shade]}
          />
          <View style={styles.badge}>
            <Badge rank={rank} />
          </View>
        </>
      )}
    </Touchable>
  );
}

/**
 * Worked out once when the module loads, so it does not follow later changes of the window.
 */
const SIZE = rowTileWidth(90);

/**
 * The shade repeats the tile's radius because it is a separate view on top of the picture and
 * would otherwise show square corners.
 */
const styles = StyleSheet.create({
  strip: { gap: styling.gap, paddingHorizontal: styling.margin },
  tile: { width: SIZE, height: SIZE, borderRadius: radii.card },
  shade: { borderRadius: radii.card },
  badge: { position: 'absolute', top: 5, right: 5 },
  more: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white_4 },
  moreText: { ...textStyles.text, fontFamily: fonts.lato.bold, color: coralWords },
  nothing: { height: SIZE, justifyContent: 'center', paddingHorizontal: styling.margin },
  nothingText: { ...textStyles.text, textAlign: 'center', color: colors.gray_11 },
});
