import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { colors, textStyles } from '@/theme';

/** Says below a disabled button what it waits for. Its room is kept when there is nothing to say. */
export function MissingLine({ text }: { text: string }) {
  return (
    <Text aria-live="polite" numberOfLines={1} style={styles.line} testID="missing_line">
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: {
    ...textStyles.small,
    minHeight: textStyles.small.lineHeight,
    color: colors.gray_2,
    textAlign: 'center',
  },
});
