/*
 * Dims the window around the Create button and points a bubble at it. The button's position comes
 * from the store, and nothing is drawn until it is there. The lit circle and the bubble share one
 * handler, which moves the tour to its next step and opens the create menu.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Anchored } from '@/components/overlay/Anchored';
import { TourHint } from '@/components/tour/TourHint';
import { useTranslation } from '@/i18n';
import { go } from '@/routing/navigate';
import { useAppDispatch, useAppSelector } from '@/store';
import { nextTourStep } from '@/store/indicators';
import { colors, hexAlpha } from '@/theme';

/** The mini tour's start: everything is dimmed but the Create button. */
export function InfoBox() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const button = useAppSelector(({ indicators }) => indicators.infobox.cookCoordinates);

  // Stands above the early return because hooks must run in every render, and because the button's
  // position may only become known once its page is shown.
  useEffect(() => go('home'), []); // where the button can be seen

  // No position yet: the next change in the store renders this again.
  if (!button) return null;
  // The stored point is taken as the button's centre. At x 200 and y 700 the square starts at 165
  // and 665 and ends at 235 and 735.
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
        <TourHint
          onPress={openCreateMenu}
          step={1}
          testID="mini_tour_bubble"
          text={t('infobox:INFOBOX_1')}
        />
      </Anchored>
    </View>
  );
}

/**
 * Both sizes have to stand above `styles`, which reads them while the module loads. The component
 * reads them only when it renders.
 */
const SIZE = 70;
const DARK = 1000; // reaches beyond every window

/**
 * The dimming is one huge border around a transparent hole. The box is 70 + 2 × 1000 = 2070 wide,
 * so a border of 1000 leaves 70 free. The radius is cut to half the box, 1035, which makes the
 * hole's own radius 35: a circle of the spotlight's size. Moving the box by `DARK` to the left and
 * up puts the hole exactly over the light; for a light at 165 the box starts at -835.
 */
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
});
