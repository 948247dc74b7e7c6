/*
 * Stacks the page in layers, where each later child is drawn over the earlier ones: the gradient,
 * the still picture, the looping film, a dark shade and the buttons. The film covers the picture
 * once it has frames to show, so no loading state is needed here. Presses go from `LandingButtons`
 * to the handler that `useLanding` returns.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n';
import { Video } from '@/platform/Video';
import { colors, hexAlpha } from '@/theme';

import { LandingButtons } from './LandingButtons';
import { useLanding } from './useLanding';

/** The first page of a new installation: a film of what Vemora is, and a picture until it has loaded. */
export function EnglishLandingPage() {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const press = useLanding('en');
  return (
    <LinearGradient colors={[colors.red_14, colors.red_10]} style={styles.page}>
      <Image
        contentFit="contain"
        source={require('@/assets/images/sign_in.webp')}
        style={styles.picture}
      />
      <Video
        fit="cover"
        paused={false}
        repeat
        source={t('authentication:WELCOME_VIDEO')}
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient
        colors={[colors.black + hexAlpha[0], colors.black]}
        locations={[0, 0.5]}
        style={styles.shade}
      />
      <View style={{ paddingBottom: insets.bottom + 28 }}>
        <LandingButtons isOverPicture onPress={press} />
      </View>
    </LinearGradient>
  );
}

/**
 * The shade takes the lowest 30% and is fully black from its middle down: on a page 800 high it is
 * 240 high, and the last 120 are black behind the white text.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end' },
  picture: { position: 'absolute', left: 16, right: 16, top: '20%', height: '34%' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '30%' },
});
