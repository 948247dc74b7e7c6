import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Touchable } from '@/components/controls/Touchable';
import { colors } from '@/theme';
import { windowWidth } from '@/utils/windowSize';

interface BannerImageProps {
  id: number;
  image: string;
  onPress?: (id: number) => void;
}

export const BANNER_SIZE = { width: windowWidth * 0.92, height: 150 };

/** One banner, on a page as wide as the window. */
export function BannerImage({ id, image, onPress }: BannerImageProps) {
  return (
    <View style={styles.page}>
      <Touchable aria-label="Banner" onPress={() => onPress?.(id)}>
        <Picture fit="contain" placeholder={null} source={image} style={styles.picture} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: windowWidth, alignItems: 'center' },
  picture: { ...BANNER_SIZE, backgroundColor: colors.transparent },
});
