import type { ComponentProps } from 'react';

import type { IconButton } from '@/components/controls/IconButton';
import { StreamOptions } from '@/components/livestreams/StreamOptions';
import { ConfirmationPopup } from '@/components/overlay/ConfirmationPopup';
import { useDeleteLivestream } from '@/hooks/api/livestreams';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslation } from '@/i18n';
import { mixpanel } from '@/services/analytics';

interface LivestreamOptionsSheetProps extends Pick<
  ComponentProps<typeof IconButton>,
  'icon' | 'color' | 'edge'
> {
  id: number;
  userId: number; // the host
  isReplay?: boolean;
  isUpcoming?: boolean;
  onShare: () => void;
  /** Where a list shows it. A stream's own page is left when the stream is deleted. */
  deleteCallback?: (id: number) => void;
}

/** The options of a stream that is planned, live or over; while it is live nothing about it changes. */
export function LivestreamOptionsSheet({
  id,
  isReplay = false,
  isUpcoming = false,
  onShare,
  deleteCallback,
  ...options
}: LivestreamOptionsSheetProps) {
  const { t } = useTranslation();
  const goBack = useGoBack();
  const isPlan = isUpcoming && !isReplay;
  const { onDeleteLivestream, isLoading } = useDeleteLivestream({ isUpcoming: isPlan });
  const share = () => {
    onShare();
    mixpanel.track(isPlan ? 'scheduled_livestream_share_press' : shareEvent(isReplay), { id });
  };
  return (
    <StreamOptions
      {...options}
      hostChanges={isReplay || isUpcoming}
      id={id}
      onShare={share}
      renderDeletion={({ isVisible, onClose }) => (
        <ConfirmationPopup
          confirmTitle={t('general:GENERAL_YES')}
          isLoading={isLoading}
          isVisible={isVisible}
          message={t('livestream:DELETE_SESSION_WARNING')}
          onClose={onClose}
          onConfirm={async () => {
            const isDeleted = await onDeleteLivestream(id);
            onClose(false);
            if (isDeleted) (deleteCallback ?? goBack)(id);
          }}
          title={t(isPlan ? 'livestream:DELETE_SESSION' : 'livestream:LIVE_DELETE_CONFIRM')}
        />
      )}
      testID="ls_options_btn"
    />
  );
}

const shareEvent = (isReplay: boolean) =>
  isReplay ? 'livestream_replay_share_press' : 'livestream_share_press';
