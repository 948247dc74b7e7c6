import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { fonts } from '@/theme';

/** A name within a sentence, in bold. */
export const Name = ({ children }: { children: string }) => (
  <Text style={styles.name}>{children}</Text>
);

const styles = StyleSheet.create({ name: { fontFamily: fonts.lato.bold } });
