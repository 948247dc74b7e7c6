/*
 * Builds what stands above the products on a brand's page: a cover that is a video or a picture,
 * an optional description, a row of recipes and the title of the product list. The recipes are
 * requested in the outer component and not in BrandRecipes, because their state is also passed to
 * AfterLayout around that title. A press on a picture cover leads to the brand's site, whereas a
 * press on a video switches its sound.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { AfterLayout } from '@/components/states/AfterLayout';
import { PicturePlaceholders } from '@/components/states/Placeholders';
import { CollapsibleText } from '@/components/text/CollapsibleText';
import {
  CURATED_LINES,
  CuratedRecipeCard,
  curatedPicture,
} from '@/components/tiles/CuratedRecipeCard';
import { ListTitle } from '@/components/tiles/ListTitle';
import { TileRow } from '@/components/tiles/TileRow';
import { brandPortalCoverUrl } from '@/config/addresses';
import { useSellerRecipes } from '@/hooks/api/recipes';
import { useTranslation } from '@/i18n';
import type { Seller } from '@/models/records';
import { Video } from '@/platform/Video';
import { push } from '@/routing/navigate';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { colors, hexAlpha, radii, styling, textStyles } from '@/theme';
import { hasVideoCover } from '@/utils/brandImage';
import { namedTransformation } from '@/utils/namedTransformation';

interface BrandPortalListHeaderProps {
  brand: Seller;
  /**
   * Used by the picture cover alone.
   */
  openSite: () => void;
}

/** The top of a brand's page, above its products. */
export function BrandPortalListHeader({ brand, openSite }: BrandPortalListHeaderProps) {
  const { t } = useTranslation();
  const { id, description, brand_portal_image: cover } = brand;
  // Serves both kinds of cover: the video plays from it unchanged, while the picture goes through
  // namedTransformation first.
  const address = brandPortalCoverUrl + cover;
  const recipes = useSellerRecipes(id);
  return (
    <>
      <View style={styles.top}>
        {hasVideoCover(cover) ? (
          <CoverVideo source={address} />
        ) : (
          <Touchable
            aria-label={brand.name}
            onPress={() => {
              // Logged before openSite, so the press counts even if the brand has no link that can
              // be opened.
              logAnalytics('vm_portal_brand_image', { id });
              openSite();
            }}>
            <Picture
              source={namedTransformation(address, 'n_feed_display_no_crop').uri}
              style={styles.cover}
            />
          </Touchable>
        )}
        {description?.trim() ? (
          <CollapsibleText
            fontSize={16}
            lineHeight={24}
            linesWithSwitch={3}
            message={description}
          />
        ) : null}
      </View>
      <BrandRecipes brand={brand} list={recipes} />
      <AfterLayout isLaidOut={recipes.state !== 'loading'}>
        <Text role="heading" style={styles.title}>
          {t('brandPortal:BRAND_PORTAL_PRODUCTS')}
        </Text>
      </AfterLayout>
    </>
  );
}

/** Silent until it is tapped. */
function CoverVideo({ source }: { source: string }) {
  const { t } = useTranslation();
  // The label names what a press will do, the icon what is the case now: while muted, the label is
  // GENERAL_SOUND_ON and the icon volume-off.
  const [isMuted, setMuted] = useState(true);
  // A stack keeps a screen mounted when another is pushed on top. Without this the video would
  // play on beneath an opened product, with its sound if that was switched on.
  const isFocused = useIsFocused();
  return (
    <Touchable
      aria-label={t(isMuted ? 'general:GENERAL_SOUND_ON' : 'general:GENERAL_SOUND_OFF')}
      onPress={() => setMuted(!isMuted)}
      style={styles.cover}>
      <Video
        muted={isMuted}
        paused={!isFocused}
        repeat
        source={source}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.sound}>
        <Icon
          color={colors.white}
          name={isMuted ? 'volume-off' : 'volume-up'}
          set="material"
          size={22}
        />
      </View>
    </Touchable>
  );
}

interface BrandRecipesProps {
  brand: Seller;
  /**
   * The whole result of useSellerRecipes, so that this row and the title below it follow one and
   * the same state.
   */
  list: ReturnType<typeof useSellerRecipes>;
}

/** Recipes with the brand's products. */
function BrandRecipes({ brand, list }: BrandRecipesProps) {
  const { id, name, brand_portal_logo_image: sellerLogo } = brand;
  const { data, state, onEndReached, onVisibleRows } = list;
  const isLoading = state === 'loading';
  // No data counts as empty only once loading is over, as the placeholders have to show until
  // then. In any other state an empty list removes the whole section, its title included.
  if (!isLoading && data.length === 0) return null;
  const openAll = () => {
    mixpanel.track('brand_recipes_see_all', { id, brand_name: name });
    // The logo goes along so that the next screen can show it before it has fetched the brand.
    push('Brand Recipes', { id, sellerLogo });
  };
  return (
    <View style={styles.recipes}>
      <ListTitle onPressSeeAll={openAll} title="Recipes" />
      <View style={styles.row}>
        {isLoading ? (
          <PicturePlaceholders style={curatedPicture} />
        ) : (
          <TileRow
            data={data}
            onEndReached={onEndReached}
            onVisibleRows={onVisibleRows}
            renderTile={(recipe) => (
              <CuratedRecipeCard pageName="Brand Portal" pageSection="Recipes" recipe={recipe} />
            )}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The height of row is fixed as the card's picture plus CURATED_LINES, so placeholders and cards
 * take the same room and the products below don't jump when the recipes arrive. The cover clips
 * its content, which gives the absolutely filled video its rounded corners. In sound, hexAlpha is
 * appended to the colour as its alpha digits, so the ground of the icon lets the video through.
 */
const styles = StyleSheet.create({
  top: { gap: 16, padding: styling.margin },
  cover: {
    width: '100%',
    aspectRatio: 1,
    borderRadius: radii.card,
    overflow: 'hidden',
    backgroundColor: colors.gray_16,
  },
  sound: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    padding: 8,
    borderRadius: radii.round,
    backgroundColor: colors.black + hexAlpha[50],
  },
  recipes: { paddingBottom: 12 },
  row: { height: curatedPicture.height + CURATED_LINES },
  title: {
    ...textStyles.title,
    paddingTop: 12,
    paddingBottom: 16,
    paddingHorizontal: styling.margin,
  },
});
