/** The parts of the cards. */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { LazyImage } from '@/components/media/LazyImage';
import { colors, fonts, hexAlpha, textStyles } from '@/theme';
import { namedTransformation, namedTransformationOptions } from '@/utils/namedTransformation';

import { contentWidth } from '../messages/bubbleSize';

interface CardPictureProps {
  path: string | null | undefined; // without one its space stays empty
  shape: number; // width by height
  children?: ReactNode; // lies on it
}

/**
 * Gives the picture the full content width and derives the height from shape, so the space is
 * known before the image has loaded.
 */
export function CardPicture({ path, shape, children }: CardPictureProps) {
  const style = [styles.picture, { aspectRatio: shape }];
  // An empty string counts as no path too. The children are still drawn, so a chip or a title
  // remains visible on the grey area.
  if (!path) return <View style={style}>{children}</View>;
  const { uri } = namedTransformation(path, namedTransformationOptions.feedDisplayImage);
  // The address serves as key, so a different picture mounts a new LazyImage instead of reusing
  // one that holds the state of the old picture.
  return (
    <LazyImage image={uri} key={uri} style={style}>
      {children}
    </LazyImage>
  );
}

/** The challenge that something was entered in, on its picture. */
export const ChallengeChip = ({ hashtag }: { hashtag: string }) => (
  <View style={styles.chip}>
    <Icon set="material" name="emoji-events" color={colors.red_4} size={14} />
    <Text numberOfLines={1} style={styles.hashtag}>
      {hashtag}
    </Text>
  </View>
);

/**
 * Longer titles are cut after two lines, which limits the height of a card.
 */
export const CardTitle = ({ children }: { children: string }) => (
  <Text numberOfLines={2} style={styles.title}>
    {children}
  </Text>
);

/** Removes empty lines, because there is little space. The description may be missing. */
export const CardText = ({ children }: { children: string | null }) =>
  children ? (
    <Text numberOfLines={4} style={styles.text}>
      {children.replace(/\n\s*\n/g, '\n')}
    </Text>
  ) : null;

interface CardButtonProps {
  title: string;
  /**
   * Runs for the whole touch area, including the part around the visible button.
   */
  onPress: () => void;
  isOutlined?: boolean; // on a picture
}

/** Looks smaller than its touch area. */
export const CardButton = ({ title, onPress, isOutlined = false }: CardButtonProps) => (
  <Touchable onPress={onPress} style={styles.touch}>
    <View style={[styles.button, isOutlined && styles.outlined]}>
      <Text style={styles.buttonTitle}>{title}</Text>
    </View>
  </Touchable>
);

/**
 * Clipping in picture gives the image and whatever lies on it the rounded corners. The chip starts
 * 6 from the left and may be contentWidth - 12 wide, so a long hashtag shrinks and ends at least 6
 * before the right edge. The touch area's margin of -6 cancels the gap of 6 between the parts of a
 * card, so the area around the button adds less empty space. The outlined style must follow button
 * in the style array, because it replaces the red fill with a transparent one.
 */
const styles = StyleSheet.create({
  picture: {
    width: contentWidth,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: colors.gray_16,
  },
  chip: {
    position: 'absolute',
    top: 6,
    left: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    maxWidth: contentWidth - 12,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: colors.white + hexAlpha[85],
  },
  hashtag: { ...textStyles.small, flexShrink: 1, fontFamily: fonts.lato.bold },
  title: { ...textStyles.reading, lineHeight: 20, fontFamily: fonts.lato.semiBold },
  text: textStyles.text,
  touch: { justifyContent: 'center', marginVertical: -6 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 32,
    borderRadius: 4,
    backgroundColor: colors.red_1,
  },
  outlined: { borderWidth: 1, borderColor: colors.white, backgroundColor: colors.transparent },
  buttonTitle: { ...textStyles.text, color: colors.white, fontFamily: fonts.lato.semiBold },
});
