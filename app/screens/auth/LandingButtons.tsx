import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';

import { authStyles } from './authStyles';

interface LandingButtonsProps {
  onPress: (button: 'signup' | 'login') => void;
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
        titleStyle={authStyles.buttonTitle}
      />
      <Text style={[authStyles.text, isOverPicture && styles.white]}>
        {t('authentication:ALREADY_HAVE_ACCOUNT')}
        {'\u00a0'}
        <Text
          onPress={() => onPress('login')}
          role="link"
          style={[authStyles.link, isOverPicture && styles.white]}>
          {t('authentication:LOGIN')}
        </Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 16 },
  signUp: { width: '80%', maxWidth: 400 },
  white: { color: colors.white },
});
