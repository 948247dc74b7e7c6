import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Touchable } from '@/components/controls/Touchable';
import { colors } from '@/theme';

interface BannerImageProps {
  id: number;
  image: string;
  onPress?: (id: number) => void;
}

/** The space for a banner, grey until its picture is there. */
export const bannerSpace = {
  width: '92%',
  height: 150,
  borderRadius: 10,
  backgroundColor: colors.gray_16,
} as const;

/**
 * One banner, on a page as wide as the window. The whole picture shows, so it may be smaller than its
 * space.
 */
export function BannerImage({ id, image, onPress }: BannerImageProps) {
  const [shape, setShape] = useState<number>(); // width by height
  const widest = useWindowDimensions().width * 0.92;
  const width = Math.min(widest, bannerSpace.height * (shape ?? Infinity));
  return (
    <View style={styles.page}>
      <Touchable aria-label="Banner" onPress={() => onPress?.(id)}>
        <Picture
          onLoad={(size) => setShape(size.width / size.height)}
          source={image}
          style={[bannerSpace, { width }, shape !== undefined && { height: width / shape }]}
        />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
