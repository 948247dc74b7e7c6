import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Touchable } from '@/components/controls/Touchable';
import { radii, styling } from '@/theme';

interface ResultCardProps {
  picture: string;
  onPress: () => void;
  onPicture?: ReactNode;
  testID?: string;
  children: ReactNode;
}

/** Something that was found: its picture, and beside it a few lines. */
export const ResultCard = ({ picture, onPress, onPicture, testID, children }: ResultCardProps) => (
  <Touchable onPress={onPress} style={styles.card} testID={testID}>
    <View>
      <Picture source={picture} style={styles.picture} />
      {onPicture}
    </View>
    <View style={styles.lines}>{children}</View>
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 14,
    paddingHorizontal: styling.margin,
    paddingVertical: 8,
  },
  picture: { width: 100, height: 100, borderRadius: radii.card },
  lines: { flex: 1, justifyContent: 'center', gap: 4 },
});
