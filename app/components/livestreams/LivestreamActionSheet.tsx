/*
 * Connects the shared options button of a livestream to deletion from the feed. StreamOptions
 * decides which options appear and when the question is asked; this component supplies the
 * confirmation sheet, and only its confirmation starts the deletion.
 */
import { ConfirmationSheet } from '@/components/overlay/ConfirmationSheet';
import { useDeleteLivestream } from '@/hooks/api/livestreams';
import { useTranslation } from '@/i18n';
import type { Livestream } from '@/models/records';

import { StreamOptions } from './StreamOptions';

interface LivestreamActionSheetProps {
  stream: Livestream;
  onShare: () => void;
}

/** The three dots of a replay in the feed. */
export function LivestreamActionSheet({
  stream: { id, user_id },
  onShare,
}: LivestreamActionSheetProps) {
  const { t } = useTranslation();
  // The button shows this loading flag while the deletion runs. The promise isn't awaited on
  // confirming, so nothing here waits for the result.
  const { onDeleteLivestream, isLoading } = useDeleteLivestream();
  return (
    <StreamOptions
      icon={{ set: 'material', name: 'more-horiz' }}
      id={id}
      isLoading={isLoading}
      onShare={onShare}
      othersShare
      renderDeletion={(question) => (
        <ConfirmationSheet
          {...question}
          confirmTitle={t('general:GENERAL_YES')}
          onConfirm={() => void onDeleteLivestream(id)}
          title={t('livestream:LIVE_DELETE_CONFIRM')}
        />
      )}
      testID="ls_replay_options_btn"
      userId={user_id}
    />
  );
}
