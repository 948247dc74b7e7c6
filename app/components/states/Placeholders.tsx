import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { radii, styling } from '@/theme';

import { PlaceholderLine } from './PlaceholderLine';
import { PlaceholderMedia } from './PlaceholderMedia';
import { Skeleton } from './Skeleton';

const times = (count: number) => Array.from({ length: count }, (_, index) => index);

interface RowPlaceholdersProps {
  count?: number;
  picture?: StyleProp<ViewStyle>;
  heading?: StyleProp<ViewStyle>; // of the title above the first row
}

/** Stands for rows with a picture, by itself a round one, and two lines: people, comments, rooms, messages. */
export function RowPlaceholders({
  count = 8,
  picture = styles.face,
  heading,
}: RowPlaceholdersProps) {
  return (
    <Skeleton>
      {heading && (
        <View style={heading}>
          <PlaceholderLine of="title" />
        </View>
      )}
      {times(count).map((index) => (
        <View key={index} style={styles.row}>
          <PlaceholderMedia style={picture} />
          <View style={styles.lines}>
            <PlaceholderLine style={styles.short} />
            <PlaceholderLine style={styles.long} />
          </View>
        </View>
      ))}
    </Skeleton>
  );
}

/** Stands for recipe cards: in two columns, or in a row that scrolls sideways. */
export function TilePlaceholders({ isRow = false }: { isRow?: boolean }) {
  const { width } = isRow ? styling.horizontalRecipeCard : styling.verticalRecipeCard;
  return (
    <Skeleton style={isRow ? styles.strip : styles.grid}>
      {times(isRow ? 3 : 8).map((index) => (
        <View key={index}>
          <PlaceholderMedia style={{ width, height: width, borderRadius: radii.card }} />
          <PlaceholderLine style={[styles.name, { width: width * 0.7 }]} />
        </View>
      ))}
    </Skeleton>
  );
}

/** Stands for pictures of this shape that scroll sideways. */
export function PicturePlaceholders({ style }: { style: StyleProp<ViewStyle> }) {
  return (
    <Skeleton style={styles.strip}>
      {times(5).map((index) => (
        <PlaceholderMedia key={index} style={style} />
      ))}
    </Skeleton>
  );
}

/** Stands for posts at full width: who wrote it, the picture, the first words. */
export function PostPlaceholders({ count = 2 }: { count?: number }) {
  return (
    <Skeleton>
      {times(count).map((index) => (
        <View key={index}>
          <View style={styles.row}>
            <PlaceholderMedia style={styles.face} />
            <View style={styles.lines}>
              <PlaceholderLine style={styles.short} />
            </View>
          </View>
          <PlaceholderMedia style={styles.photo} />
          <View style={styles.words}>
            <PlaceholderLine style={styles.long} />
            <PlaceholderLine style={styles.short} />
          </View>
        </View>
      ))}
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    paddingHorizontal: styling.margin,
    paddingVertical: 12,
  },
  face: { width: 40, height: 40, borderRadius: radii.round },
  lines: { flex: 1, gap: 8 },
  short: { width: '40%', height: 14 },
  long: { width: '85%', height: 14 },
  photo: { width: '100%', height: 'auto', aspectRatio: 1 },
  words: { gap: 8, padding: styling.margin },
  name: { height: 14, marginTop: 4, marginBottom: 17 }, // with the space of the minutes
  strip: {
    flexDirection: 'row',
    gap: styling.gap,
    paddingHorizontal: styling.margin,
    overflow: 'hidden',
  },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 15,
    paddingHorizontal: styling.gridMargin,
    paddingTop: 15,
  },
});
