/*
 * Shows recipe collections as a row of picture tiles under a title, each with its name on a dark
 * veil. One size, derived from the window, serves both the placeholders and the tiles, so the row
 * does not jump when the data arrives. A press is reported to both analytics services and opens
 * the collection by its id.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { PicturePlaceholders } from '@/components/states/Placeholders';
import { ListTitle } from '@/components/tiles/ListTitle';
import { TileRow } from '@/components/tiles/TileRow';
import { logoUrl } from '@/config/addresses';
import { useTopCollectionFetch } from '@/hooks/api/cook';
import { useTranslation } from '@/i18n';
import type { Occasion } from '@/models/records';
import { push } from '@/routing/navigate';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { colors, fonts, hexAlpha, radii, textStyles } from '@/theme';
import { namedTransformation } from '@/utils/namedTransformation';

/**
 * Takes the place of the picture for a collection without an image.
 */
const logo = `${logoUrl}Vemora_logo2.png`;

/** Recipe collections by the app's editors. */
export function Collections() {
  const { t } = useTranslation();
  const { data, isLoading } = useTopCollectionFetch();
  // On a window 390 points wide a tile is 156 wide and 124.8 high, so two fit and a third is
  // partly visible. The hook renders again when the window changes, for instance on rotation.
  const width = useWindowDimensions().width * 0.4;
  const size = { width, height: width * 0.8, borderRadius: radii.card };
  // Waits for the end of loading, because an empty list before that says nothing about the result.
  if (!isLoading && data.length === 0) return null;
  return (
    <View style={styles.block}>
      <ListTitle title={t('cook:COOK_TOP_COLLECTIONS')} />
      {isLoading ? (
        <PicturePlaceholders style={size} />
      ) : (
        <TileRow
          data={data}
          keyExtractor={({ type, id }) => `${type}-${id}`}
          onEndReached={() => logAnalytics('vm_scroll_top_collections_end')}
          onScrollBeginDrag={() => logAnalytics('vm_scroll_recommended_top_collections')}
          renderTile={(collection) => <Collection collection={collection} size={size} />}
        />
      )}
    </View>
  );
}

interface CollectionProps {
  collection: Occasion;
  size: { width: number; height: number; borderRadius: number };
}

function Collection({ collection: { id, name, image }, size }: CollectionProps) {
  const open = () => {
    logAnalytics('vm_clicked_see_all', { page_name: 'Recommended', page_section: name });
    mixpanel.track('on_top_collection', { id });
    push('Occasion', { id });
  };
  // The picture is positioned absolutely and adds nothing to the layout, so the tile's size comes
  // from its style alone. The veil has to follow the picture to lie on top of it.
  return (
    <Touchable onPress={open} style={[styles.tile, size]}>
      <Picture
        source={image ? namedTransformation(image, 'n_image_list_thumbnail').uri : logo}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.veil}>
        <Text numberOfLines={3} style={styles.name}>
          {name}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * The hidden overflow makes the picture and the veil keep to the rounded corners that come with
 * the size.
 */
const styles = StyleSheet.create({
  block: { paddingTop: 16 },
  tile: { overflow: 'hidden' },
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 8,
    backgroundColor: colors.black + hexAlpha[60],
  },
  name: {
    ...textStyles.reading,
    fontFamily: fonts.lato.bold,
    lineHeight: 20,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: colors.white,
  },
});
