/*
 * Fills the screen with an introduction: a photo in the user's content language, a dark gradient
 * that keeps white text readable, and scrolling words above a fixed button. It remembers nothing
 * itself. The button calls onClose, and the parent has to stop rendering it and recall that it was
 * seen.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { useContentLanguage } from '@/hooks/useContentLanguage';
import { useTranslation } from '@/i18n';
import { colors, fonts, hexAlpha, styling, textStyles } from '@/theme';
import { windowHeight } from '@/utils/windowSize';

/**
 * The titles double as React keys, so each must stay unique. With as const the icon names and
 * translation keys keep their literal types, which Icon and t can then check; without it they
 * would widen to plain strings.
 */
const news = [
  {
    icon: { set: 'material', name: 'lock-outline' },
    title: 'general:UPDATE_POPUP_SECTION_TITLE_1',
    text: 'general:UPDATE_POPUP_SECTION_DESCRIPTION_1',
  },
  {
    icon: { set: 'material', name: 'schedule' },
    title: 'general:UPDATE_POPUP_SECTION_TITLE_2',
    text: 'general:UPDATE_POPUP_SECTION_DESCRIPTION_2',
  },
  {
    icon: { set: 'material', name: 'favorite-border' },
    title: 'general:UPDATE_POPUP_SECTION_TITLE_3',
    text: 'general:UPDATE_POPUP_SECTION_DESCRIPTION_3',
  },
] as const;

/**
 * Metro resolves require while bundling, so each path must be written out and cannot be built from
 * the language code. The keys have to match what useContentLanguage returns; a new content
 * language needs an entry here.
 */
const kitchens = {
  en: require('@/assets/images/livestream/popup_en.webp') as number,
  id: require('@/assets/images/livestream/popup_id.webp') as number,
};

/** Introduces livestreams; shows until the user has closed it. */
export function LivestreamPopup({ onClose }: { onClose: () => void }) {
  // The texts follow the interface translation, while the background picture follows the content
  // language, so the two are looked up separately.
  const { t } = useTranslation();
  return (
    <View style={styles.page}>
      <Image
        contentFit="cover"
        source={kitchens[useContentLanguage()]}
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient
        colors={[colors.black + hexAlpha[55], colors.black + hexAlpha[90]]}
        style={StyleSheet.absoluteFill}
      />
      <SafeAreaView style={styles.content}>
        <ScrollView contentContainerStyle={styles.words}>
          <Image
            contentFit="contain"
            source={require('@/assets/images/livestream/popup_phone.webp')}
            style={styles.phone}
          />
          <Text role="heading" style={styles.title}>
            {t('general:UPDATE_POPUP_TITLE')}
          </Text>
          {news.map(({ icon, title, text }) => (
            <View key={title} style={styles.row}>
              <Icon {...icon} color={colors.white} size={28} />
              <View style={styles.lines}>
                <Text style={styles.name}>{t(title)}</Text>
                <Text style={styles.text}>{t(text)}</Text>
              </View>
            </View>
          ))}
        </ScrollView>
        <Button
          onPress={onClose}
          style={styles.button}
          testID="livestream_onboarding_continue_btn"
          title={t('general:GENERAL_CONTINUE')}
        />
      </SafeAreaView>
    </View>
  );
}

/**
 * The phone picture gives way on short screens so that the words keep 440 points: a window 640
 * high leaves it 200, and from 710 upwards it stays at 270. The words grow to fill the space and
 * centre themselves, and scroll when they do not fit.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.black },
  content: { flex: 1 },
  words: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: styling.margin,
    padding: styling.margin,
  },
  phone: { alignSelf: 'center', width: '100%', height: Math.min(270, windowHeight - 440) },
  title: { ...textStyles.display, color: colors.white, textAlign: 'center' },
  row: { flexDirection: 'row', gap: 16 },
  lines: { flex: 1, gap: 2 },
  name: { ...textStyles.reading, color: colors.white, fontFamily: fonts.lato.bold },
  text: { ...textStyles.text, color: colors.white },
  button: { margin: styling.margin },
});
