/*
 * Offers sign-up as a button and login as a text line, and reports either through one callback, so
 * that each landing page needs a single handler.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';

import { authStyles } from './authStyles';
import { LinkLine } from './LinkLine';

interface LandingButtonsProps {
  onPress: (button: 'signup' | 'login') => void;
  /**
   * Turns the login line white for a dark background. Left out, the line keeps its usual colours.
   */
  isOverPicture?: boolean;
}

export function LandingButtons({ onPress, isOverPicture = false }: LandingButtonsProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.column}>
      <Button
        onPress={() => onPress('signup')}
        style={[authStyles.button, styles.signUp]}
        testID="landing_signup_btn"
        title={t('authentication:SIGN_UP')}
      />
      <LinkLine
        link={t('authentication:LOGIN')}
        onPress={() => onPress('login')}
        text={t('authentication:ALREADY_HAVE_ACCOUNT')}
        textStyle={isOverPicture && styles.white}
      />
    </View>
  );
}

/**
 * The sign-up button takes 80% of the column up to a limit: a column 600 wide would give 480, and
 * the cap makes it 400.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 4 },
  signUp: { width: '80%', maxWidth: 400 },
  white: { color: colors.white },
});
