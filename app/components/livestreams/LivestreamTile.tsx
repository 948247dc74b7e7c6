/*
 * Draws a livestream as a picture with a gradient over it, the state and viewer count at the top
 * and the title and host at the bottom. It takes plain values rather than a record, so a form can
 * preview a stream that hasn't been saved yet. It handles no presses; LivestreamCard adds those.
 * The exported tile size also shapes the loading placeholders of LivestreamGrid.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { livestreamDefaultThumbnailUrl } from '@/config/addresses';
import type { Person } from '@/models/records';
import { colors, fonts, hexAlpha, radii, styling, textStyles } from '@/theme';
import { namedTransformation, namedTransformationOptions } from '@/utils/namedTransformation';
import { abbreviateNumber } from '@/utils/numbers';
import { isWebAddress } from '@/utils/webAddress';
import { windowWidth } from '@/utils/windowSize';

import {
  BADGE_HEIGHT,
  badgeStyles,
  LivestreamBadge,
  type LivestreamState,
} from './LivestreamBadge';

interface LivestreamTileProps {
  /**
   * An empty string counts as no cover, like undefined, and gives the default thumbnail. Web
   * addresses are then changed to a thumbnail version, while any other address is used as it is.
   */
  cover: string | undefined;
  title: string;
  /**
   * Undefined leaves out the badge; the viewer count keeps to the right through its automatic left
   * margin.
   */
  badge: LivestreamState | undefined;
  views: number;
  /**
   * Changes the width only. The height stays that of tileSize, so a wider tile has other
   * proportions.
   */
  width?: number;
  host?: Person | undefined;
  children?: ReactNode; // below the title
}

/** The tile of a livestream, in lists and as a preview in its form. */
export function LivestreamTile({
  cover,
  title,
  badge,
  views,
  width = tileSize.width,
  host,
  children,
}: LivestreamTileProps) {
  // The order of the children is the stacking order: the picture lies lowest, the gradient darkens
  // it, and the texts come on top. Both lower layers fill the tile absolutely, so only the top row
  // and the text block take part in its layout and are pushed to opposite ends.
  return (
    <View style={[styles.tile, { width }]}>
      <Picture
        source={pictureOf(cover || livestreamDefaultThumbnailUrl)}
        style={StyleSheet.absoluteFill}
        testID="ls_card_image"
      />
      <LinearGradient
        colors={[colors.black + hexAlpha[0], colors.black + hexAlpha[70]]}
        locations={[0.3, 0.7]} // dark from the title on
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.top}>
        {badge && <LivestreamBadge state={badge} />}
        <View style={[badgeStyles.badge, styles.dark]}>
          <Icon color={colors.white} name="visibility" set="material" size={12} />
          <Text style={badgeStyles.text} testID="ls_card_viewer_count">
            {abbreviateNumber(views)}
          </Text>
        </View>
      </View>
      <View>
        <Text numberOfLines={2} style={styles.title} testID="ls_card_title">
          {title}
        </Text>
        {host && (
          <View style={styles.host}>
            <Avatar size={16} source={host.avatar} />
            <Text numberOfLines={1} style={styles.name} testID="ls_card_host_name">
              {host.name}
            </Text>
          </View>
        )}
        {children}
      </View>
    </View>
  );
}

/** A cover that the host has just chosen is still a local file. */
const pictureOf = (cover: string) =>
  isWebAddress(cover)
    ? namedTransformation(cover, namedTransformationOptions.imageRowThumbnail).uri
    : cover;

/** Two stand side by side on a page. */
export const tileSize = {
  width: windowWidth / 2 - styling.margin - styling.gap / 2,
  height: windowWidth * 0.565,
};

/**
 * Reads tileSize while the module loads, so that constant has to stay above. With a window of 400,
 * a margin of 15 and a gap of 10, a tile would be 200 - 15 - 5 = 180 wide and 226 high; two tiles,
 * both margins and the gap then add up to 400 again.
 */
const styles = StyleSheet.create({
  tile: {
    height: tileSize.height,
    justifyContent: 'space-between',
    overflow: 'hidden',
    padding: 8,
    borderRadius: radii.card,
  },
  // Where both don't fit, the count goes below the edge rather than shorten the badge.
  top: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, height: BADGE_HEIGHT, overflow: 'hidden' },
  dark: { marginLeft: 'auto', backgroundColor: colors.black + hexAlpha[60] },
  title: { ...textStyles.text, fontFamily: fonts.lato.bold, color: colors.white },
  host: { flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 4 },
  name: { ...textStyles.small, flex: 1, color: colors.white },
});
