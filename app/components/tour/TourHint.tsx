/*
 * Lays out one bubble of a tour as a single touch area: a picture beside the text, and below them
 * a row of dots that marks the current step.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { colors, fonts } from '@/theme';

/**
 * Steps count from 1. A `step` outside this list, such as 0, leaves all the dots dimmed.
 */
const STEPS = [1, 2, 3, 4];

interface TourHintProps {
  step: number;
  text: string;
  onPress: () => void;
  testID?: string;
}

/** The content of a bubble of the mini tour, with its progress. */
export function TourHint({ step, text, onPress, testID }: TourHintProps) {
  // At step 2, the dots 1, 3 and 4 get half the opacity and dot 2 keeps the full colour.
  return (
    <Touchable onPress={onPress} style={styles.hint} testID={testID}>
      <View style={styles.row}>
        <Image
          contentFit="contain"
          source={require('@/assets/images/startup/tour_create.webp')}
          style={styles.picture}
        />
        <Text style={styles.text}>{text}</Text>
      </View>
      <View style={styles.dots}>
        {STEPS.map((dot) => (
          <View key={dot} style={[styles.dot, dot !== step && styles.other]} />
        ))}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  hint: { gap: 8, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: 90, height: 90 },
  text: { flex: 1, fontFamily: fonts.lato.bold, fontSize: 15, lineHeight: 21 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: colors.red_1 },
  other: { opacity: 0.5 },
});
