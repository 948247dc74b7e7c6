import { StyleSheet, View } from 'react-native';

import { PicturePlaceholders } from '@/components/states/Placeholders';
import { TileRow, type TileRowProps } from '@/components/tiles/TileRow';
import { styling } from '@/theme';

interface CardRowProps<T> extends TileRowProps<T> {
  isLoading: boolean;
}

const { width, height, borderRadius } = styling.horizontalRecipeCard;

/** Cooks or brands side by side under a title. Until they are there their space is kept free. */
export const CardRow = <T extends { id: number }>({ isLoading, ...row }: CardRowProps<T>) => (
  <View style={styles.row}>
    {isLoading ? <PicturePlaceholders style={styles.card} /> : <TileRow {...row} />}
  </View>
);

const styles = StyleSheet.create({
  row: { marginTop: -9 }, // the cards have a margin of their own
  card: { width, height, marginTop: 15, marginBottom: 31, borderRadius },
});
