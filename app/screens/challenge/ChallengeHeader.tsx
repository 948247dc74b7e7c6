/*
 * Lays out what stands above the submissions: banner, organizer, dates, rewards, promotion,
 * instructions, recipe ideas and the switch between all submissions and winners. Optional parts
 * disappear when their data is empty. The choice of the list is not kept here: the chips report to
 * ChallengePage, which passes the result back as showsWinners. Recipe ideas are loaded here and
 * handed to Inspiration, because their loading state also matters to the part below them.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { Chip } from '@/components/controls/Chip';
import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { AfterLayout } from '@/components/states/AfterLayout';
import { PicturePlaceholders } from '@/components/states/Placeholders';
import { CollapsibleText } from '@/components/text/CollapsibleText';
import { bannersUrl, organizerUrl } from '@/config/addresses';
import { IMAGES } from '@/config/images';
import { useChallengeRecipeInspiration } from '@/hooks/api/challenges';
import { useTranslation } from '@/i18n';
import type { Challenge } from '@/models/records';
import { logAnalytics } from '@/services/analytics';
import { colors, fonts, radii, rowTileWidth, styling, textStyles } from '@/theme';
import type { DateChip } from '@/utils/challengeTimeLeft';
import { abbreviateNumber } from '@/utils/numbers';
import { parseTexts } from '@/utils/parseTexts';
import { getRecipeThumbnail } from '@/utils/recipePictures';

import { DateComponent } from './DateComponent';
import { Participants } from './Participants';
import { Promo } from './Promo';

/**
 * ChallengePage works out the winner flags. It passes showsWinners as true only together with
 * hasWinners, so the winners' chip is never selected while the chips are hidden.
 */
interface ChallengeHeaderProps {
  challenge: Challenge;
  chip: DateChip;
  hasWinners: boolean;
  isLaidOut: boolean; // whether there are winners has loaded
  showsWinners: boolean;
  onShowWinners: (shown: boolean) => void;
}

/** The top of a challenge's page, above the submissions. */
export function ChallengeHeader({
  challenge,
  chip,
  hasWinners,
  isLaidOut,
  showsWinners,
  onShowWinners,
}: ChallengeHeaderProps) {
  const { t } = useTranslation();
  const { id, banner, organizer, views, short_description, description } = challenge;
  // Called here and not inside Inspiration, since AfterLayout at the end needs the state as well.
  const inspiration = useChallengeRecipeInspiration(id);
  // Empty entries are dropped and a missing result becomes an empty list. Parsed texts of
  // 'Voucher' and '' give one bullet, and with none left the whole section with its heading is
  // gone.
  const rewards = parseTexts(challenge.rewards)?.filter(Boolean) ?? [];
  // Without an organizer the app's own logo and name are shown; an organizer without an image
  // keeps its name and gets no logo from here. The views are compared with 0 because a bare 0
  // would be rendered as text, which React Native does not accept directly in a View. The
  // description uses a ternary for the same reason, as it may be an empty string. The chips wait
  // until both winners and recipe ideas have loaded, since either can change the layout around
  // them.
  return (
    <View style={styles.header}>
      {banner && <Picture fit="contain" source={bannersUrl + banner.image} style={styles.banner} />}
      <View style={styles.line}>
        <Picture
          source={
            organizer
              ? organizer.image && organizerUrl + organizer.image
              : IMAGES.LOGO.VEMORA.SQUARE
          }
          style={styles.logo}
        />
        <Text numberOfLines={1} style={styles.organizer}>
          {organizer?.name ?? 'Vemora'}
        </Text>
        {views > 0 && (
          <Text style={styles.faint}>
            {`${abbreviateNumber(views)} ${t('challenge:CHALLENGE_VIEWS')}`}
          </Text>
        )}
      </View>
      <DateComponent {...chip} />
      <Text style={styles.text}>{short_description}</Text>
      <Participants challengeId={id} />
      {rewards.length > 0 && (
        <View style={styles.rewards}>
          <View style={styles.line}>
            <Icon color={colors.red_4} name="card-giftcard" set="material" size={18} />
            <Text role="heading" style={styles.title}>
              {t('challenge:CHALLENGE_REWARD')}
            </Text>
          </View>
          {rewards.map((reward) => (
            <Text key={reward} style={styles.text}>
              {`• ${reward}`}
            </Text>
          ))}
        </View>
      )}
      <Promo {...challenge} />
      {description ? (
        <View>
          <Text role="heading" style={styles.title}>
            {t('challenge:CHALLENGE_HOW_TO_JOIN')}
          </Text>
          <CollapsibleText
            lines={5}
            linesWithSwitch={5}
            message={description}
            onExpand={() => logAnalytics('vm_challenge_learn_more', { id })}
          />
        </View>
      ) : null}
      <Inspiration {...inspiration} />
      <AfterLayout isLaidOut={isLaidOut && inspiration.state !== 'loading'} style={styles.below}>
        <Text role="heading" style={styles.title}>
          {t('challenge:CHALLENGE_SUBMISSIONS')}
        </Text>
        {hasWinners && (
          <View role="tablist" style={styles.line}>
            <Chip
              isSelected={!showsWinners}
              label={t('challenge:CHALLENGE_SUBMISSION_ALL').toUpperCase()}
              onPress={() => onShowWinners(false)}
            />
            <Chip
              isSelected={showsWinners}
              label={t('challenge:CHALLENGE_SUBMISSION_WINNERS').toUpperCase()}
              onPress={() => onShowWinners(true)}
            />
          </View>
        )}
      </AfterLayout>
    </View>
  );
}

/** Recipes that would fit. */
function Inspiration({ data: recipes, state }: ReturnType<typeof useChallengeRecipeInspiration>) {
  const { t } = useTranslation();
  const isLoading = state === 'loading';
  // The loading test comes first, so the length is read only after loading. A finished but empty
  // result removes the heading too.
  if (!isLoading && recipes.length === 0) return null;
  // Placeholders and list sit in the same fixed strip, so the parts below do not move when the
  // recipes arrive.
  return (
    <View>
      <Text role="heading" style={styles.title}>
        {t('challenge:CHALLENGE_RECIPE_INSPIRATION')}
      </Text>
      {isLoading ? (
        <View style={styles.strip}>
          <PicturePlaceholders style={styles.picture} />
        </View>
      ) : (
        <FlatList
          contentContainerStyle={styles.tiles}
          data={recipes}
          horizontal
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <View style={styles.tile}>
              <Picture source={getRecipeThumbnail(item)} style={styles.picture} />
              <Text numberOfLines={2} style={styles.name}>
                {item.recipename}
              </Text>
            </View>
          )}
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
        />
      )}
    </View>
  );
}

/**
 * Shared by the tile, its picture and the strip's height, so these stay in step when the size
 * changes.
 */
const SIZE = rowTileWidth(100);

/**
 * The negative margins undo the header's padding: the banner reaches the top and both sides, and
 * the strip scrolls from edge to edge while tiles puts the margin back inside it. The strip adds
 * 48 points to the picture: 6 are the gap in the tile and 42 remain for the name. A SIZE of 110
 * would give a strip of 158.
 */
const styles = StyleSheet.create({
  header: { gap: 14, paddingHorizontal: styling.margin, paddingVertical: 14 },
  banner: {
    height: 170,
    marginTop: -14,
    marginHorizontal: -styling.margin,
    backgroundColor: colors.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: { width: 32, height: 32, borderRadius: 8 },
  organizer: { ...textStyles.reading, flex: 1, fontFamily: fonts.lato.bold },
  faint: { ...textStyles.text, color: colors.gray_11 },
  text: textStyles.text,
  title: { ...textStyles.reading, fontFamily: fonts.lato.bold },
  rewards: { gap: 4 },
  below: { gap: 14 },
  strip: { height: SIZE + 48, marginTop: 10, marginHorizontal: -styling.margin }, // with two lines for a name
  tiles: { gap: styling.gap, paddingHorizontal: styling.margin },
  tile: { width: SIZE, gap: 6 },
  picture: { width: SIZE, height: SIZE, borderRadius: radii.card },
  name: textStyles.small,
});
