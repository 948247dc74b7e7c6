/*
 * Gives `Button` one fixed look, a rounded outline at 80% of the width and centred, so callers
 * supply just the title and the action; the ingredient page and the redirect page share it.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/controls/Button';
import { colors, radii } from '@/theme';

/** The main button of the pages about a seller's offer. */
export const PrimaryButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Button
    onPress={onPress}
    style={styles.button}
    title={title}
    titleStyle={styles.title}
    variant="outline"
  />
);

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    width: '80%',
    borderWidth: 1.5,
    borderRadius: radii.round,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)',
  },
  title: { color: colors.black_1, fontSize: 15, letterSpacing: 2 },
});
