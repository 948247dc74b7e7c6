import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { styling, textStyles } from '@/theme';

export const SectionTitle = ({ children }: { children: string }) => (
  <Text role="heading" style={styles.title}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  title: {
    ...textStyles.title,
    marginHorizontal: styling.margin,
    paddingTop: 24,
    paddingBottom: 8,
  },
});
