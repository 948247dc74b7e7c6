/** What the screens around a broadcast share: the host's sheets, the start in words, hints and the tour. */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { endLivestreamTour, useLivestreamEdit } from '@/hooks/api/livestreams';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import type { Livestream } from '@/models/records';
import type { LivestreamChange } from '@/models/resources';
import { useNativeDriver } from '@/platform/animation';
import { logAnalytics } from '@/services/analytics';
import { useAppSelector } from '@/store';
import { calcRemainingTime } from '@/utils/dates';
import { describeStart, startOf } from '@/utils/livestreamStart';

/** A sheet in which the host changes one field of a stream, wherever that shows. */
function useFieldSheet<Field extends keyof LivestreamChange>(field: Field, streamId: number) {
  const { isVisible, onToggleVisibility: onToggle } = useVisibilityToggle();
  const { onSave, isLoading } = useLivestreamEdit(streamId);
  return {
    isVisible,
    onToggle,
    isLoading,
    onSave: (value: LivestreamChange[Field]) => onSave({ [field]: value }),
  };
}

export const useLivestreamAudience = (streamId: number) => useFieldSheet('type', streamId);
export const useLivestreamEditTitle = (streamId: number) => useFieldSheet('title', streamId);
export const useLivestreamSchedule = (streamId: number) => useFieldSheet('start_date', streamId);

export function useLivestreamDate(startDate: Livestream['start_date']) {
  const start = startOf(startDate);
  return {
    parsedDate: describeStart(start),
    remainingTime: start && start.getTime() > Date.now() ? calcRemainingTime(start) : '',
  };
}

const PRODUCT_STEP = 3;

/** Where a new host is on the tour through the preview; the step about products needs some. */
export function useTour(productCount: number) {
  const isTourVisible = useAppSelector(
    ({ authentication }) => !authentication.profileData.has_completed_livestream_tour
  );
  const [tourStep, setTourStep] = useState(0);
  useEffect(() => logAnalytics('vm_start_livestream_tour'), []);
  const after = (direction: 1 | -1) => {
    const next = tourStep + direction;
    return next === PRODUCT_STEP && productCount === 0 ? next + direction : next;
  };
  return {
    isTourVisible,
    tourStep,
    onPressNext() {
      setTourStep(after(1));
      logAnalytics(`vm_livestream_tour_${tourStep}`);
    },
    onPressPrevious: () => setTourStep(after(-1)),
    onEndTour() {
      logAnalytics('vm_end_livestream_tour');
      endLivestreamTour();
    },
  };
}

/** Whether the chat shows, and the opacity of the hint that a tap hides it. */
export function useLivestreamChatAnimation() {
  const [showChat, setShowChat] = useState(true);
  const [hint] = useState(makeHint);
  useEffect(() => hint.fadeInChat(), [hint]);
  return { ...hint, showChat, setShowChat };
}

function makeHint() {
  const chatAnim = new Animated.Value(0);
  const fadeTo = (toValue: number, duration: number) =>
    Animated.timing(chatAnim, { toValue, duration, useNativeDriver }).start();
  return {
    chatAnim,
    fadeInChat() {
      fadeTo(1, 200);
      setTimeout(() => fadeTo(0, 1000), 3000); // also when it is shown once more before that
    },
  };
}
