/*
 * Draws the chosen files as a horizontal row of square thumbnails and outlines the current one.
 * The parent holds the current index: a tap only reports its position through onPress, and the
 * changed index comes back as a prop. An effect then scrolls the list to follow it, whether the
 * change came from a tap here or from a turned page.
 */
import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import { Video } from '@/platform/Video';
import { colors, hexAlpha } from '@/theme';

import type { Medium } from '../composeForm';
import { isVideo } from './media';

/**
 * The size and the gap are used for the styles, the item layout and the scroll offset alike. One
 * item therefore takes 64, and changing a number here keeps the three in step.
 */
const SIZE = 56;
const GAP = 8;

interface MediaStripProps {
  media: Medium[];
  current: number;
  onPress: (index: number) => void;
}

/** All that will be sent, small and in a row. */
export function MediaStrip({ media, current, onPress }: MediaStripProps) {
  const { t } = useTranslation();
  const list = useRef<FlatList<Medium>>(null);
  // Leaves room for two thumbnails before the current one. Index 5 scrolls to (5 - 2) * 64 = 192,
  // while indexes 0 to 2 stay at the start, because a negative offset is raised to 0.
  useEffect(() => {
    list.current?.scrollToOffset({ offset: Math.max(0, (current - 2) * (SIZE + GAP)) });
  }, [current]);
  return (
    <FlatList
      contentContainerStyle={styles.row}
      data={media}
      getItemLayout={(_, index) => ({ index, length: SIZE + GAP, offset: index * (SIZE + GAP) })}
      horizontal
      keyExtractor={(_, index) => String(index)} // the same photo may be there twice
      ref={list}
      renderItem={({ item, index }) => (
        <Touchable
          aria-label={`${t(isVideo(item) ? 'groups:MEDIA_VIDEO' : 'groups:MEDIA_IMAGE')} ${index + 1}`}
          aria-selected={index === current}
          onPress={() => onPress(index)}
          style={[styles.medium, index === current && styles.current]}>
          {isVideo(item) ? (
            <>
              <Video fit="cover" muted paused source={item.uri} style={StyleSheet.absoluteFill} />
              <Icon
                set="material"
                name="videocam"
                color={colors.white}
                size={14}
                style={styles.mark}
              />
            </>
          ) : (
            <Picture fades={false} source={item} style={StyleSheet.absoluteFill} />
          )}
        </Touchable>
      )}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
    />
  );
}

/**
 * Each thumbnail has a border, transparent unless it is the current one. Selecting changes only
 * the colour, so nothing moves or changes size.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { gap: GAP, paddingHorizontal: 12 },
  medium: {
    width: SIZE,
    height: SIZE,
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: colors.transparent,
    borderRadius: 6,
  },
  current: { borderColor: colors.red_1 },
  mark: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    padding: 2,
    borderTopRightRadius: 6,
    backgroundColor: colors.black + hexAlpha[50],
  },
});
