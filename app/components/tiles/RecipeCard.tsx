/*
 * Draws a recipe or a post from plain values, without fetching or storing anything: what is liked,
 * counted or loading comes from the caller, as `RecipeTile` and `ReviewCard` do it. Layers over
 * the picture hold the rank, the shop banner, the views and the play mark. The heart is a layer of
 * its own above the card's touchable. Below the picture is a row of fixed height, on which lists
 * rely to compute their layout.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import { colors, fonts, hexAlpha, styling } from '@/theme';
import { namedTransformation } from '@/utils/namedTransformation';
import { abbreviateNumber } from '@/utils/numbers';

import { Badge } from './Badge';
import { PlayIcon } from './PlayIcon';
import { ShoppableBanner } from './ShoppableBanner';

export interface RecipeCardProps {
  id: number;
  name: string;
  image: string;
  onPress?: (id: number) => void;
  showDetails?: boolean; // the row below the picture
  /**
   * Wins over `note`, even if the time is unknown.
   */
  showTotalTime?: boolean;
  totalTime?: number; // minutes
  note?: string; // in the place of the time
  showPlayIcon?: boolean;
  showLike?: boolean;
  liked?: boolean;
  likes?: number;
  /**
   * While set, a spinner replaces the heart and further taps on it are ignored.
   */
  isLiking?: boolean;
  onLike?: (id: number) => void;
  /**
   * `showLike` wins if both are set, and then the views are not drawn.
   */
  showViews?: boolean; // in the place of the likes
  views?: number;
  showShopBanner?: boolean;
  bannerColor?: string | null;
  /**
   * Any number shows the badge, 0 included; null and undefined show none.
   */
  rank?: number | null; // in a challenge
  width?: number;
}

/**
 * The picture is square, so this is its usual height, too.
 */
const usualWidth = styling.verticalRecipeCard.width;

/**
 * After the padding of 3 there are 32 left, two lines of 16. A name of one line leaves room for
 * the time or note, and one of two lines takes it all.
 */
const DETAILS_HEIGHT = 35;

/**
 * Holds only for cards of the usual width that show their details. At a width of 170 it would be
 * 205. `VerticalScrollList` places its rows by it, so a change to the card's height must show up
 * here.
 */
export const RECIPE_CARD_HEIGHT = usualWidth + DETAILS_HEIGHT;

/** A recipe as a square picture with its name, as it stands in lists everywhere. */
export function RecipeCard({
  id,
  name,
  image,
  onPress,
  showDetails = true,
  showTotalTime = false,
  totalTime = 0,
  note = '',
  showPlayIcon = false,
  showLike = false,
  liked = false,
  likes = 0,
  isLiking = false,
  onLike,
  showViews = false,
  views = 0,
  showShopBanner = false,
  bannerColor,
  rank,
  width = usualWidth,
}: RecipeCardProps) {
  const { t } = useTranslation();
  // Zero or a negative time counts as unknown and becomes a dash: 45 gives "45" and the translated
  // unit, 0 gives "-".
  const minutes = totalTime > 0 ? `${totalTime} ${t('recipe:RECIPE_MINS')}` : '-';
  const below = showTotalTime ? minutes : note;
  // The heart is a sibling of the card's touchable, not a child, so that a tap on it likes the
  // recipe without opening it. As it is 50 high, `width - 50` puts it on the lower edge of the
  // picture: at a width of 170 it reaches from 120 to 170. The dark gradient behind it is drawn
  // inside the picture's frame and has the same height.
  return (
    <View style={{ width }}>
      <Touchable aria-label={name} onPress={() => onPress?.(id)}>
        <View style={[styles.frame, { height: width }]}>
          <Picture
            source={namedTransformation(image, 'n_image_list_thumbnail').uri}
            style={styles.picture}
          />
          {typeof rank === 'number' && (
            <LinearGradient
              colors={[colors.black + hexAlpha[50], colors.black + hexAlpha[0]]}
              style={[styles.strip, styles.top]}>
              <Badge big rank={rank} />
            </LinearGradient>
          )}
          {showShopBanner && (
            <View style={styles.shop}>
              <ShoppableBanner color={bannerColor || colors.red_1} />
            </View>
          )}
          {(showLike || showViews) && (
            <LinearGradient
              colors={[colors.black + hexAlpha[0], colors.black + hexAlpha[70]]}
              locations={[0, 0.5]} // the number can be read on a pale picture, too
              style={[styles.strip, styles.bottom]}>
              {!showLike && (
                <>
                  <Icon set="material" name="visibility" color={colors.white} size={20} />
                  <Text style={styles.views}>{abbreviateNumber(views)}</Text>
                </>
              )}
            </LinearGradient>
          )}
          {showPlayIcon && <PlayIcon placeLeft />}
        </View>
        {showDetails && (
          <View style={styles.details}>
            {name !== '' && (
              <Text numberOfLines={2} style={styles.name}>
                {name}
              </Text>
            )}
            {below !== '' && (
              <Text numberOfLines={1} style={styles.below}>
                {below}
              </Text>
            )}
          </View>
        )}
      </Touchable>
      {showLike && (
        <Touchable
          aria-checked={liked}
          aria-label={t('general:GENERAL_LIKE')}
          disabled={isLiking}
          onPress={() => onLike?.(id)}
          role="switch"
          style={[styles.heart, { top: width - 50 }]}>
          {isLiking ? (
            <ActivityIndicator color={colors.white} size={30} />
          ) : (
            <Icon
              set="material"
              name={liked ? 'favorite' : 'favorite-border'}
              color={liked ? colors.red_1 : colors.white}
              size={30}
            />
          )}
          {likes > 0 && <Text style={styles.likes}>{likes}</Text>}
        </Touchable>
      )}
    </View>
  );
}

/**
 * The picture has no size of its own and fills the frame, whose height is set to the card's width
 * when it renders.
 */
const styles = StyleSheet.create({
  frame: {
    borderRadius: styling.verticalRecipeCard.borderRadius,
    overflow: 'hidden',
  },
  picture: { flex: 1 },
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    padding: 8,
  },
  top: { top: 0 },
  bottom: { bottom: 0, height: 50 },
  shop: { position: 'absolute', top: 5, left: 5, right: 5 },
  views: { marginLeft: 5, color: colors.white, fontSize: 16 },
  heart: {
    position: 'absolute',
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 50,
    minWidth: 50,
    paddingHorizontal: 10,
  },
  likes: { color: colors.white, fontFamily: fonts.lato.semiBold, fontSize: 18 },
  // The height is fixed: a name of several lines hides what is below it.
  details: { height: DETAILS_HEIGHT, paddingTop: 3, overflow: 'hidden' },
  name: { flexShrink: 0, fontFamily: fonts.lato.semiBold, fontSize: 14, lineHeight: 16 },
  below: { flexShrink: 0, color: colors.gray_2, fontSize: 12, lineHeight: 16 },
});
