import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useScrollEnd } from '@/hooks/useScrollEnd';
import { colors, fonts, radii, textStyles } from '@/theme';

import { Text } from './Text';
import { Touchable } from './Touchable';

interface WheelProps {
  values: readonly string[];
  index: number;
  onChange: (index: number) => void;
  label: string;
  isDark?: boolean;
}

const ROW = 44;
const ABOVE = 2; // visible rows above the chosen one, and below it
const NEAR = 20; // rows to render above the chosen one, and below it

/**
 * A wheel picker. If the value that it was scrolled to isn't allowed, `index` stays the same and
 * the wheel scrolls back.
 */
export function Wheel({ values, index, onChange, label, isDark = false }: WheelProps) {
  const wheel = useRef<ScrollView>(null);
  const nearest = useRef(index); // to the middle
  const chosen = useRef(index);
  const motion = useRef<'none' | 'turned' | 'turning'>('none');
  const turnTo = (row: number) => {
    if (nearest.current === row) return;
    motion.current = 'turning'; // scrolled by code: the rows on the way aren't chosen
    wheel.current?.scrollTo({ y: row * ROW });
  };
  const follow = useEffectEvent(() => {
    chosen.current = index;
    if (motion.current === 'none') turnTo(index);
  });
  useEffect(() => follow(), [index]);
  const rest = useScrollEnd(() => {
    motion.current = 'none';
    turnTo(chosen.current);
  });
  return (
    <View aria-label={label} role="radiogroup" style={styles.wheel}>
      <View style={[styles.band, isDark && styles.darkBand]} />
      <ScrollView
        decelerationRate="fast"
        nestedScrollEnabled
        onLayout={() => wheel.current?.scrollTo({ y: index * ROW, animated: false })}
        onScroll={({ nativeEvent }) => {
          const row = Math.round(nativeEvent.contentOffset.y / ROW);
          nearest.current = Math.max(0, Math.min(values.length - 1, row));
          rest();
          if (motion.current === 'turning') return;
          motion.current = 'turned';
          if (nearest.current !== index) onChange(nearest.current);
        }}
        onScrollBeginDrag={() => {
          motion.current = 'turned';
        }}
        pagingEnabled // for browsers, which know no interval
        ref={wheel}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW}>
        {blanks}
        {values.map((value, at) =>
          Math.abs(at - index) > NEAR ? (
            <View key={value} style={styles.row} />
          ) : (
            <Touchable
              aria-checked={at === index}
              key={value}
              onPress={() => {
                onChange(at);
                turnTo(at);
              }}
              role="radio"
              style={styles.row}>
              <Text
                style={[
                  styles.value,
                  at === index && styles.chosen,
                  isDark && { color: at === index ? colors.white : colors.gray_18 },
                ]}>
                {value}
              </Text>
            </Touchable>
          )
        )}
        {blanks}
      </ScrollView>
    </View>
  );
}

// Rows instead of padding: browsers couldn't snap to the first and last value.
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
  darkBand: { backgroundColor: colors.gray_20 },
  row: { alignItems: 'center', justifyContent: 'center', height: ROW },
  value: { ...textStyles.title, color: colors.gray_11, fontFamily: fonts.lato.regular },
  chosen: { color: colors.black, fontFamily: fonts.lato.bold },
});
