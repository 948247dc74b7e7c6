/*
 * Provides the frame that recipe and product tiles share, and the text lines that go into it.
 * `PictureTile` asks for a thumbnail of the address, shows it cropped or whole, and puts the
 * caller's children below. `TileName` and `Byline` are meant as such children, so that names and
 * publishers look alike across tiles. The whole tile is one touchable.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { colors, fonts, radii, textStyles } from '@/theme';
import { namedTransformation } from '@/utils/namedTransformation';

import { FramedPicture } from './FramedPicture';
import { PlayIcon } from './PlayIcon';

interface PictureTileProps {
  picture: string | null | undefined; // its whole address
  width: number; // in a row, one that `rowTileWidth` gives
  /**
   * The texts come on top of this, so the tile itself is taller.
   */
  height: number; // of the picture
  isWhole?: boolean; // shows the whole picture instead of cropping it
  hasVideo?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** A picture with a few lines below it, one of many that scroll sideways. */
export function PictureTile({
  picture,
  width,
  height,
  isWhole = false,
  hasVideo = false,
  onPress,
  children,
}: PictureTileProps) {
  // A missing address is passed on as it is, since there would be nothing to transform.
  const source = picture && namedTransformation(picture, 'n_image_list_thumbnail').uri;
  return (
    <Touchable onPress={onPress} style={{ width }}>
      <View style={styles.frame}>
        {isWhole ? (
          <FramedPicture source={source} style={{ width, height }} />
        ) : (
          <Picture source={source} style={{ width, height, borderRadius: radii.card }} />
        )}
        {hasVideo && <PlayIcon />}
      </View>
      <View style={styles.lines}>{children}</View>
    </Touchable>
  );
}

interface TileNameProps {
  children: string;
  lines?: number;
}

/**
 * Cuts the name off after `lines` lines, which keeps long names from stretching a row of tiles.
 */
export function TileName({ children, lines = 1 }: TileNameProps) {
  return (
    <Text numberOfLines={lines} style={styles.name}>
      {children}
    </Text>
  );
}

interface BylineProps {
  picture: string | null | undefined;
  name: string | undefined;
  /**
   * Left out, it hides the heart and the number; 0 is a count like others and is shown.
   */
  likes?: number;
}

/** Whom it is from, and how many people like it. */
export function Byline({ picture, name, likes }: BylineProps) {
  return (
    <View style={styles.byline}>
      <Avatar size={16} source={picture} />
      <Text numberOfLines={1} style={styles.author}>
        {name}
      </Text>
      {likes !== undefined && (
        <>
          <Icon set="material" name="favorite-border" color={colors.gray_2} size={13} />
          <Text style={styles.likes}>{likes}</Text>
        </>
      )}
    </View>
  );
}

/**
 * The frame clips whatever lies over the picture to the card's round corners. The byline has a
 * minimum height of 20, so it takes its space even without a name.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: radii.card, overflow: 'hidden' },
  lines: { gap: 4, paddingTop: 8 },
  name: { ...textStyles.text, fontFamily: fonts.lato.bold },
  byline: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 20 },
  author: { ...textStyles.small, flex: 1, color: colors.gray_2 },
  likes: { ...textStyles.small, color: colors.gray_2 },
});
