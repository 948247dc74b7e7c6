import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from 'expo-image';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { Anchored } from '@/components/overlay/Anchored';
import { useTranslation } from '@/i18n';
import { go } from '@/routing/navigate';
import { useAppDispatch, useAppSelector } from '@/store';
import { nextTourStep } from '@/store/indicators';
import { colors, fonts, hexAlpha } from '@/theme';

/** The mini tour's start: everything is dimmed but the Create button. */
export function InfoBox() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const button = useAppSelector(({ indicators }) => indicators.infobox.cookCoordinates);

  useEffect(() => go('home'), []); // where the button can be seen

  if (!button) return null;
  const light = { x: button.x - SIZE / 2, y: button.y - SIZE / 2, width: SIZE, height: SIZE };
  const openCreateMenu = () => {
    dispatch(nextTourStep());
    go('create');
  };
  return (
    <View aria-modal role="dialog" style={styles.screen}>
      <View style={[styles.dark, { left: light.x - DARK, top: light.y - DARK }]} />
      <Touchable
        aria-label={t('tab:TAB_CREATE')}
        onPress={openCreateMenu}
        style={[styles.light, { left: light.x, top: light.y }]}
        testID="mini_tour_spotlight"
      />
      <Anchored anchor={light} hasArrow side="top" style={styles.bubble}>
        <Touchable onPress={openCreateMenu} style={styles.content} testID="mini_tour_bubble">
          <View style={styles.row}>
            <Image
              contentFit="contain"
              source={require('@/assets/images/startup/tour_create.webp')}
              style={styles.picture}
            />
            <Text style={styles.text}>{t('infobox:INFOBOX_1')}</Text>
          </View>
          <View style={styles.dots}>
            {[1, 2, 3, 4].map((step) => (
              <View key={step} style={[styles.dot, step > 1 && styles.later]} />
            ))}
          </View>
        </Touchable>
      </Anchored>
    </View>
  );
}

const SIZE = 70;
const DARK = 1000; // reaches beyond every window

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  dark: {
    position: 'absolute',
    width: SIZE + 2 * DARK,
    height: SIZE + 2 * DARK,
    borderWidth: DARK,
    borderRadius: 2 * DARK,
    borderColor: colors.black + hexAlpha[50],
  },
  light: { position: 'absolute', width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  bubble: { width: 270 },
  content: { padding: 12, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: 90, height: 90 },
  text: { flex: 1, fontFamily: fonts.lato.bold, fontSize: 15, lineHeight: 21 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: colors.red_1 },
  later: { opacity: 0.5 },
});
