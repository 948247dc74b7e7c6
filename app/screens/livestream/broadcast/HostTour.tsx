/*
 * Leads a host through the controls of the preview, one speech bubble at a time. The controls
 * register their views in a map through the refs from `useTourStops`, and `HostTour` gets that map
 * from its caller. For the current step it measures the registered view in the window, then places
 * the bubble, and for some steps a highlight, around the measured rectangle. While the tour is at
 * none of the steps, a prompt offers to start or skip it. The current step itself belongs to the
 * `tour` object, which the buttons here only call.
 */
import { useEffect, useState, type RefCallback } from 'react';
import { StyleSheet, View, type LayoutRectangle } from 'react-native';

import { Button } from '@/components/controls/Button';
import { CloseButton } from '@/components/controls/CloseButton';
import { Icon } from '@/components/controls/Icon';
import { IconButton } from '@/components/controls/IconButton';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { Anchored, type Side } from '@/components/overlay/Anchored';
import { useTranslation } from '@/i18n';
import { colors, hexAlpha, radii, styling, textStyles } from '@/theme';
import { windowWidth } from '@/utils/windowSize';

import type { useTour } from './useTour';

/**
 * The numbers also select the text, `TOUR_MESSAGE_1` and so on, and the last one equals the
 * length, which `Bubble` relies on. A further step needs a translation and an entry in `stops`.
 */
const steps = [1, 2, 3, 4, 5, 6] as const;
type TourStep = (typeof steps)[number];

/**
 * `side` places the bubble. `dark` and `wash` are alpha suffixes appended to a colour: `dark` for
 * the surroundings, `wash` for a white tint over the control itself.
 */
interface Stop {
  side: Side;
  /** The step's control is highlighted, and the rest of the screen dimmed. */
  light?: { wash?: string; dark: string };
}

/**
 * Step 4 has a `wash`, so its control gets a tinted rectangle with square corners. Step 1 has none
 * and gets a white ring with rounded ends.
 */
const stops: Record<TourStep, Stop> = {
  1: { side: 'bottom', light: { dark: hexAlpha[80] } },
  2: { side: 'top' },
  3: { side: 'top' },
  4: { side: 'bottom', light: { wash: hexAlpha[30], dark: hexAlpha[50] } },
  5: { side: 'top' },
  6: { side: 'right' },
};

/** Refs for the controls that the steps point at: `ref={stopAt(2)}`. */
export function useTourStops() {
  // Kept in state so that the map is the same object on every render, and the effect that measures
  // doesn't run again because of it. Adding a view doesn't cause a render.
  const [views] = useState(() => new Map<TourStep, View>());
  const stopAt =
    (step: TourStep): RefCallback<View> =>
    (view) => {
      // A new callback on a later render makes React call the old one with null first. Ignoring
      // null keeps the entry.
      if (view) views.set(step, view);
    };
  return { views, stopAt };
}

interface HostTourProps {
  tour: ReturnType<typeof useTour>;
  views: ReadonlyMap<TourStep, View>;
}

/** Shows a new host around the preview. */
export function HostTour({ tour, views }: HostTourProps) {
  // A `tourStep` that isn't in the list gives undefined, which leads to the start prompt below.
  const step = steps.find((one) => one === tour.tourStep);
  // The step is stored with its rectangle, so that a rectangle can be told from that of an earlier
  // step.
  const [measured, setMeasured] = useState<{ step: TourStep; anchor: LayoutRectangle }>();
  useEffect(() => {
    if (!step) return;
    // The result arrives in a callback, after this render. A step's control must be mounted with
    // its ref by now: without a view nothing is measured, and the step stays invisible.
    views.get(step)?.measureInWindow((x, y, width, height) => {
      setMeasured({ step, anchor: { x, y, width, height } });
    });
  }, [step, views]);

  // Starting is the same call as going to the next step, and skipping the same as ending the tour.
  if (!step) return <StartTour onSkip={tour.onEndTour} onStart={tour.onPressNext} />;
  // Between a change of step and its measurement, `measured` still belongs to the step before.
  // Drawing nothing avoids a bubble at the wrong control.
  if (measured?.step !== step) return null;
  const { anchor } = measured;
  // The highlight is a box whose huge border is the dimmed area and whose inside is the control.
  // With x = 100 and a width of 40, it starts at -900 and is 2040 wide; less 1000 of border on
  // both sides, the opening runs from 100 to 140. The inner radius is the outer one less the
  // border, so a height of 24 gives 1012 outside and 12 inside.
  const { side, light } = stops[step];
  return (
    <View style={styles.layer}>
      {light && (
        <View
          style={[
            styles.light,
            {
              left: anchor.x - DARK,
              top: anchor.y - DARK,
              width: anchor.width + 2 * DARK,
              height: anchor.height + 2 * DARK,
              borderColor: colors.black + light.dark,
              borderRadius: light.wash ? 0 : DARK + anchor.height / 2, // within: that of the label
            },
          ]}>
          <View
            style={[
              styles.page,
              light.wash ? { backgroundColor: colors.white + light.wash } : styles.ring,
            ]}
          />
        </View>
      )}
      <Anchored
        anchor={anchor}
        hasArrow
        key={step}
        side={side}
        style={{ width: windowWidth * (side === 'right' ? 0.7 : 0.9) }}>
        <Bubble step={step} tour={tour} />
      </Anchored>
    </View>
  );
}

/**
 * The whole bubble acts as a next button, except on the last step, where only the finish and close
 * buttons respond. On the first step an empty view takes the place of the back button, so that
 * `space-between` keeps the next button on the right.
 */
function Bubble({ step, tour }: { step: TourStep; tour: HostTourProps['tour'] }) {
  const { t } = useTranslation();
  const { onPressNext, onPressPrevious, onEndTour } = tour;
  const isLast = step === steps.length;
  return (
    <Touchable
      accessible={false}
      onPress={isLast ? undefined : onPressNext}
      role="dialog"
      style={styles.bubble}
      testID="ls_tour_bubble">
      <View style={styles.line}>
        <Text style={styles.count}>{`${step} ${t('general:GENERAL_OF')} ${steps.length}`}</Text>
        <CloseButton edge="right" onPress={onEndTour} size={20} />
      </View>
      <Text style={textStyles.text}>{t(`livestream:TOUR_MESSAGE_${step}`)}</Text>
      <View style={styles.line}>
        {step > 1 ? (
          <IconButton
            edge="left"
            icon={{ set: 'material', name: 'chevron-left' }}
            label={t('general:GENERAL_BACK')}
            onPress={onPressPrevious}
          />
        ) : (
          <View />
        )}
        {isLast ? (
          <Button onPress={onEndTour} title={t('general:GENERAL_FINISH')} variant="link" />
        ) : (
          <IconButton
            edge="right"
            icon={{ set: 'material', name: 'chevron-right' }}
            label={t('general:GENERAL_NEXT')}
            onPress={onPressNext}
          />
        )}
      </View>
    </Touchable>
  );
}

/** Asks whether the host wants the tour at all. */
function StartTour({ onStart, onSkip }: { onStart: () => void; onSkip: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={[styles.layer, styles.prompt]} testID="ls_preview_onboarding">
      <View style={styles.box}>
        <Text role="heading" style={styles.title}>
          {t('livestream:TOUR_TITLE')}
        </Text>
        <Text style={styles.info}>{t('livestream:TOUR_INFO')}</Text>
        <Touchable onPress={onStart} style={styles.choice} testID="ls_preview_show_coachmark_btn">
          <Icon color={colors.green_5} name="check-circle" set="material" size={28} />
          <Text style={styles.choiceText}>{t('livestream:TOUR_START')}</Text>
        </Touchable>
        <Touchable onPress={onSkip} style={styles.choice} testID="ls_preview_skip_coachmark_btn">
          <Icon color={colors.red_1} name="cancel" set="material" size={28} />
          <Text style={styles.choiceText}>{t('livestream:TOUR_CANCEL')}</Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The width of the dimming border. If it were smaller than the distance from a control to the edge
 * of the window, a strip there would stay bright.
 */
const DARK = 1000; // larger than any window

/**
 * `layer` hides its overflow because the highlight reaches far beyond the screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  ring: { borderWidth: 2, borderColor: colors.white, borderRadius: radii.round },
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  light: { position: 'absolute', borderWidth: DARK },
  bubble: { gap: 4, paddingHorizontal: 16, paddingBottom: 4 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  count: { ...textStyles.small, color: colors.gray_2 },
  prompt: {
    justifyContent: 'center',
    padding: styling.margin,
    backgroundColor: colors.black + hexAlpha[70],
  },
  box: { padding: styling.margin, borderRadius: radii.panel, backgroundColor: colors.black_3 },
  title: { ...textStyles.heading, color: colors.white },
  info: { ...textStyles.reading, marginVertical: 8, color: colors.white },
  choice: { flexDirection: 'row', alignItems: 'center', gap: styling.gap },
  choiceText: { ...textStyles.title, flex: 1, color: colors.white },
});
