/*
 * Puts sharing and deletion behind one options button. StreamOptions decides when the deletion
 * popup is visible; this component supplies the popup and what follows a confirmation. The
 * button's look and the host's id pass straight through to StreamOptions.
 */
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
  'icon' | 'color' | 'disc' | 'edge'
> {
  id: number;
  userId: number; // the host
  isUpcoming?: boolean; // then its host can still delete it
  onShare: () => void;
  /** Called after the deletion, for lists. The stream's own page closes by itself. */
  deleteCallback?: (id: number) => void;
}

/** The options of a stream that is planned, live or over. */
export function LivestreamOptionsSheet({
  id,
  isUpcoming = false,
  onShare,
  deleteCallback,
  ...options
}: LivestreamOptionsSheetProps) {
  const { t } = useTranslation();
  const goBack = useGoBack();
  const { onDeleteLivestream, isLoading } = useDeleteLivestream({ isUpcoming: true });
  // The caller's handler runs first, then the press is tracked under a name that tells planned
  // streams from the others.
  const share = () => {
    onShare();
    const event = isUpcoming ? 'scheduled_livestream_share_press' : 'livestream_share_press';
    mixpanel.track(event, { id });
  };
  return (
    <StreamOptions
      {...options}
      hostChanges={isUpcoming}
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
            // The popup stays open and busy until the server has answered.
            const isDeleted = await onDeleteLivestream(id);
            onClose(false);
            // Only a successful deletion leads on: a list's callback replaces going back, so the
            // list stays open. After a failure the popup is closed and the user remains where they
            // were.
            if (isDeleted) (deleteCallback ?? goBack)(id);
          }}
          title={t('livestream:DELETE_SESSION')}
        />
      )}
      testID="ls_options_btn"
    />
  );
}
