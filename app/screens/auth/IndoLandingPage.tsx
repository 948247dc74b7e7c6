/*
 * Puts a remote picture at the top and lays a footer over its lower part, with the welcome, the
 * buttons and the terms. The footer's gradient fades the picture out into white, so no hard edge
 * shows. Button presses go to the handler from `useLanding`, which is told which landing page this
 * is.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Text } from '@/components/controls/Text';
import { EnvConfig } from '@/config/env';
import { IMAGES } from '@/config/images';
import { useTranslation } from '@/i18n';
import { colors, fonts, hexAlpha } from '@/theme';

import { LandingButtons } from './LandingButtons';
import { TermsAndConditions } from './TermsAndConditions';
import { useLanding } from './useLanding';

/**
 * Joined without a separator, so the configured base has to end with a slash.
 */
const picture = `${EnvConfig.PRODUCTION_ASSET_URL}welcome/indo_landing_image.png`;

/** The first page of a new installation in Indonesia. */
export function IndoLandingPage() {
  const { t } = useTranslation();
  // The insets are added to the page's own spacing, 12 above and 16 below, to keep content clear
  // of the status bar and the home indicator.
  const insets = useSafeAreaInsets();
  const press = useLanding('indo');
  return (
    <View style={[styles.page, { paddingTop: insets.top + 12 }]}>
      <Image contentFit="contain" source={picture} style={styles.picture} transition={300} />
      <LinearGradient
        colors={[colors.white + hexAlpha[0], colors.white]}
        locations={[0, 0.17]}
        style={[styles.footer, { paddingBottom: insets.bottom + 16 }]}>
        <Image source={IMAGES.LOGO.VEMORA.SQUARE} style={styles.logo} />
        <Text role="heading" style={styles.welcome}>
          {t('authentication:WELCOME')}
          {'\n'}
          <Text style={styles.bold}>{t('authentication:VEMORA_COMMUNITY')}</Text>
          {'\u00a0🎉'}
        </Text>
        <LandingButtons onPress={press} />
        <TermsAndConditions termsOnly />
      </LinearGradient>
    </View>
  );
}

/**
 * The picture takes 80% of the height available and the footer is positioned absolutely, so the
 * two overlap. The gradient is full white from 17% of the footer down: in a footer 400 high, that
 * is from 68, close under its top padding of 48.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: colors.white },
  picture: { alignSelf: 'stretch', height: '80%', marginHorizontal: 30 },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: 16,
    paddingTop: 48,
    paddingHorizontal: 24,
  },
  logo: { alignSelf: 'center', width: 60, height: 60, borderRadius: 14 },
  welcome: { fontSize: 24, lineHeight: 31, textAlign: 'center' },
  bold: { fontFamily: fonts.lato.bold },
});
