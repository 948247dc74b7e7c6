import { Image } from 'expo-image';
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { useTranslation } from '@/i18n';
import { hideSplashScreen } from '@/platform/splashScreen';
import { colors, textStyles } from '@/theme';

/** Replaces the splash screen if the start takes long: the same picture with a retry button. */
export function SlowStart({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  // Effects run after the first render is committed, so this view is already in place when the
  // splash screen goes.
  useEffect(hideSplashScreen, []);
  return (
    <View style={styles.page}>
      <Image source={require('@/assets/images/splash.png')} style={styles.picture} />
      <View style={styles.footer}>
        <ActivityIndicator color={colors.red_1} />
        <Text style={styles.text}>{t('general:GENERAL_LOADING')}</Text>
        <Button onPress={onRetry} title={t('general:GENERAL_OFFLINE_RETRY')} variant="clear" />
      </View>
    </View>
  );
}

/**
 * The footer is positioned absolutely so that it takes no part in the centring, and the picture
 * stays in the exact middle.
 */
const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  picture: { width: 160, height: 160 },
  footer: { position: 'absolute', bottom: 48, alignItems: 'center', gap: 8 },
  text: { ...textStyles.text, color: colors.gray_2 },
});
