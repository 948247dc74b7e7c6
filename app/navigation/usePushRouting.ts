import { useEffect } from 'react';

import { onPushPress, type PushPayload } from '@/platform/pushMessages';
import { openLink } from '@/platform/shareLinks';
import { navigate } from '@/routing/navigate';
import { outsideTarget } from '@/routing/outsideTarget';
import { logAnalytics } from '@/services/analytics';
import { store } from '@/store';
import { openMiniTour } from '@/store/indicators';
import { getOwnId } from '@/store/ownId';

const DELAY = 1000; // ms, for an app that has just come to the front

/** Leads the user from a pressed notification to what it is about. */
export function usePushRouting() {
  useEffect(() => {
    const timers = new Set<ReturnType<typeof setTimeout>>();
    const stopListening = onPushPress((data) => {
      timers.add(setTimeout(() => openPush(data), DELAY));
    });
    return () => {
      stopListening();
      timers.forEach(clearTimeout);
    };
  }, []);
}

function openPush(data: PushPayload) {
  const { goto = '', deeplink, userId } = data;
  if (goto === 'Mini Tour') {
    store.dispatch(openMiniTour());
    logAnalytics('vm_mini_tour_guide_1');
    return;
  }
  if (deeplink) return openLink(deeplink);

  const ownId = String(getOwnId());
  // Nobody watches their own stream.
  if (goto === 'Livestream Audience' && userId === ownId) return;
  const target = outsideTarget(goto, data);
  if (target) navigate(target);
}
