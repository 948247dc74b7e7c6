import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors, fonts, radii, textStyles } from '@/theme';

import { Text } from './Text';
import { Touchable } from './Touchable';

interface WheelProps {
  values: readonly string[];
  index: number;
  onChange: (index: number) => void;
  label: string;
}

const ROW = 44;
const ABOVE = 2; // rows in sight above the chosen one, and below it

/** Values to turn through with the thumb, or to tap. */
export function Wheel({ values, index, onChange, label }: WheelProps) {
  const wheel = useRef<ScrollView>(null);
  const turnTo = (next: number, animated = true) =>
    wheel.current?.scrollTo({ y: next * ROW, animated });
  return (
    <View aria-label={label} role="radiogroup" style={styles.wheel}>
      <View style={styles.band} />
      <ScrollView
        decelerationRate="fast"
        nestedScrollEnabled
        onLayout={() => turnTo(index, false)}
        onScroll={({ nativeEvent }) => {
          const nearest = Math.round(nativeEvent.contentOffset.y / ROW);
          const next = Math.max(0, Math.min(values.length - 1, nearest));
          if (next !== index) onChange(next);
        }}
        pagingEnabled // for browsers, which know no interval
        ref={wheel}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW}>
        {blanks}
        {values.map((value, at) => (
          <Touchable
            aria-checked={at === index}
            key={value}
            onPress={() => turnTo(at)}
            role="radio"
            style={styles.row}>
            <Text style={[styles.value, at === index && styles.chosen]}>{value}</Text>
          </Touchable>
        ))}
        {blanks}
      </ScrollView>
    </View>
  );
}

// Rows, not a margin, so that browsers find a place to rest for every value.
const blanks = Array.from({ length: ABOVE }, (_, row) => (
  <View key={row} style={{ height: ROW }} />
));

const styles = StyleSheet.create({
  wheel: { flex: 1, height: ROW * (2 * ABOVE + 1) },
  band: {
    position: 'absolute',
    top: ROW * ABOVE,
    left: 0,
    right: 0,
    height: ROW,
    borderRadius: radii.card,
    backgroundColor: colors.white_4,
  },
  row: { alignItems: 'center', justifyContent: 'center', height: ROW },
  value: { ...textStyles.title, color: colors.gray_11, fontFamily: fonts.lato.regular },
  chosen: { color: colors.black, fontFamily: fonts.lato.bold },
});
