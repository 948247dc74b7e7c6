import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { fonts } from '@/theme';

/** Somebody's name, to be told from the words around it. */
export const Name = ({ children }: { children: string }) => (
  <Text style={styles.name}>{children}</Text>
);

const styles = StyleSheet.create({ name: { fontFamily: fonts.lato.bold } });
