import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { radii, styling } from '@/theme';

import { PlaceholderLine } from './PlaceholderLine';
import { PlaceholderMedia } from './PlaceholderMedia';
import { Skeleton } from './Skeleton';

const times = (count: number) => Array.from({ length: count }, (_, index) => index);

interface RowPlaceholdersProps {
  count?: number;
  picture?: StyleProp<ViewStyle> | false; // false: there are none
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
          {picture !== false && <PlaceholderMedia style={picture} />}
          <View style={styles.lines}>
            <PlaceholderLine style={styles.short} />
            <PlaceholderLine style={styles.long} />
          </View>
        </View>
      ))}
    </Skeleton>
  );
}

interface TilePlaceholdersProps {
  isRow?: boolean; // scrolls sideways, instead of two columns
  picture?: StyleProp<ViewStyle>;
  texts?: StyleProp<ViewStyle>; // the space below a picture
}

/** Stands for pictures with a name below, by itself for recipe cards. */
export function TilePlaceholders({ isRow = false, picture, texts }: TilePlaceholdersProps) {
  const { width } = isRow ? styling.horizontalRecipeCard : styling.verticalRecipeCard;
  return (
    <Skeleton style={isRow ? styles.strip : styles.grid}>
      {times(isRow ? 3 : 8).map((index) => (
        <View key={index}>
          <PlaceholderMedia style={[{ width, height: width, borderRadius: radii.card }, picture]} />
          <View style={[styles.texts, texts]}>
            <PlaceholderLine style={{ width: width * 0.7, height: 14 }} />
          </View>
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
          <View style={[styles.row, styles.author]}>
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
  author: { minHeight: 24 + styling.touch }, // with the button at its end
  face: { width: 40, height: 40, borderRadius: radii.round },
  lines: { flex: 1, gap: 8 },
  short: { width: '40%', height: 14 },
  long: { width: '85%', height: 14 },
  photo: { width: '100%', height: 'auto', aspectRatio: 1 },
  words: { gap: 8, padding: styling.margin },
  texts: { height: 35, paddingTop: 4 }, // a name and the minutes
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
