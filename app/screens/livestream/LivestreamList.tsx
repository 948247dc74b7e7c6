/*
 * Reports the visit once per mount and shows the grid of streams when the page is ready and
 * OnlinePage lets it through.
 */
import { useEffect } from 'react';

import { LivestreamGrid } from '@/components/livestreams/LivestreamGrid';
import { OnlinePage } from '@/components/states/OnlinePage';
import { useLivestreamSearch } from '@/hooks/api/livestreams';
import { usePageReady } from '@/hooks/usePageReady';
import { useTranslation } from '@/i18n';
import { mixpanel } from '@/services/analytics';

/** Live, upcoming and recorded streams. */
export function LivestreamList() {
  const isReady = usePageReady();
  useEffect(() => {
    mixpanel.track('experiences_live_page');
  }, []);
  return <OnlinePage>{isReady && <AllStreams />}</OnlinePage>;
}

/**
 * The search hook lives in this component, so it does not run before isReady mounts it. A card's
 * test id joins position, status and id: ls_card_0_1_42.
 */
function AllStreams() {
  const { t } = useTranslation();
  return (
    <LivestreamGrid
      empty={{ text: t('livestream:NO_LIVE_STREAM') }}
      list={useLivestreamSearch()}
      testIDOf={({ id, status }, index) => `ls_card_${index}_${status}_${id}`}
    />
  );
}
