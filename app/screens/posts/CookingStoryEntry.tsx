/*
 * Shows the plain menu entry, or wraps it in a tour bubble while the store has the mini tour at
 * step 2. In the tour the entry is passed twice: as the tooltip's child and as its spotlight,
 * which is the copy that also moves the tour on when pressed.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Tooltip } from '@/components/overlay/Tooltip';
import { TourHint } from '@/components/tour/TourHint';
import { useTranslation } from '@/i18n';
import { logAnalytics } from '@/services/analytics';
import { useAppDispatch, useAppSelector } from '@/store';
import { nextTourStep } from '@/store/indicators';
import { colors, hexAlpha } from '@/theme';
import { windowWidth } from '@/utils/windowSize';

import { MenuEntry } from './MenuEntry';

const MENU_STEP = 2;

/** The menu's entry for a cooking story, which the mini tour points at. */
export function CookingStoryEntry({ leave }: { leave: (then: () => void) => void }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isTour = useAppSelector(
    ({ indicators }) => indicators.showMiniTour && indicators.step === MENU_STEP
  );
  const [isMenuReady, setMenuReady] = useState(false); // the bubble can't follow the sliding menu
  useEffect(() => {
    // Counts from mounting, not from the start of the tour step. The cleanup drops the timer if
    // the entry unmounts before the 400 ms are over.
    const timer = setTimeout(() => setMenuReady(true), 400);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    if (isTour) logAnalytics('vm_mini_tour_guide_2');
  }, [isTour]);
  // Stands below the hooks, since `isTour` can change between renders.
  if (!isTour) return <MenuEntry kind="cookingStory" leave={leave} />;

  const next = () => void dispatch(nextTourStep());
  return (
    <Tooltip
      backdropStyle={styles.backdrop}
      bubbleStyle={styles.bubble}
      content={<TourHint onPress={next} step={MENU_STEP} text={t('infobox:INFOBOX_2')} />}
      isVisible={isMenuReady}
      onClose={next}
      spotlight={
        <MenuEntry
          kind="cookingStory"
          leave={(then) => {
            // Pressing the entry itself also completes this step, so the tour moves on before
            // `leave` is called.
            next();
            leave(then);
          }}
          style={styles.entry}
        />
      }
      staysOpen>
      <MenuEntry kind="cookingStory" leave={leave} />
    </Tooltip>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: colors.black + hexAlpha[30] },
  bubble: { width: 270, padding: 0, backgroundColor: colors.white },
  entry: { width: windowWidth },
});
