/*
 * Keeps the current step in local state, starting at 0, while the store decides whether the tour
 * shows. The moves have no bounds here, so the caller has to stop at the first and last step.
 */
import { useEffect, useState } from 'react';

import { endLivestreamTour } from '@/hooks/api/livestreams';
import { logAnalytics } from '@/services/analytics';
import { useAppSelector } from '@/store';

const PRODUCT_STEP = 3;

/** The step of the tour for new hosts. The one about products is skipped if there are none. */
export function useTour(productCount: number) {
  const isTourVisible = useAppSelector(
    ({ authentication }) => !authentication.profileData.has_completed_livestream_tour
  );
  const [tourStep, setTourStep] = useState(0);
  useEffect(() => logAnalytics('vm_start_livestream_tour'), []);
  const after = (direction: 1 | -1) => {
    const next = tourStep + direction;
    // Going on from 2 without products gives 3, which becomes 4; going back from 4 gives 3, which
    // becomes 2.
    return next === PRODUCT_STEP && productCount === 0 ? next + direction : next;
  };
  return {
    isTourVisible,
    tourStep,
    onPressNext() {
      setTourStep(after(1));
      // `tourStep` is still the value of this render, so the log names the step being left: the
      // first press logs 0.
      logAnalytics(`vm_livestream_tour_${tourStep}`);
    },
    onPressPrevious: () => setTourStep(after(-1)),
    onEndTour() {
      logAnalytics('vm_end_livestream_tour');
      endLivestreamTour();
    },
  };
}
