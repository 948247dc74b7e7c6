/*
 * Renders an options button and the sheets behind it. Pressing the button opens the list of
 * options; from there, reporting and deleting each open a second sheet, while sharing and editing
 * leave to the caller or to another screen. Comparing the viewer's id with the host's decides
 * which list is shown. The look of the button comes from the caller.
 */
import type { ComponentProps, ReactElement } from 'react';

import { IconButton } from '@/components/controls/IconButton';
import { ActionSheet, type ActionSheetOption } from '@/components/overlay/ActionSheet';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { useSheets } from '@/components/overlay/useSheets';
import { useTranslation } from '@/i18n';
import { push } from '@/routing/navigate';
import { useOwnId } from '@/store/ownId';

import { LivestreamReportSheet } from './LivestreamReportSheet';

interface StreamOptionsProps extends Pick<
  ComponentProps<typeof IconButton>,
  'icon' | 'color' | 'disc' | 'edge' | 'isLoading' | 'testID'
> {
  id: number;
  userId: number; // the host
  onShare: () => void;
  /**
   * Adds sharing for viewers who aren't the host; the host can share regardless.
   */
  othersShare?: boolean;
  /**
   * When false, the host is left with sharing alone, without editing or deleting.
   */
  hostChanges?: boolean;
  /**
   * The caller draws the question and does the deleting; this component only passes in whether it
   * is visible and how to close it.
   */
  renderDeletion: (question: { isVisible: boolean; onClose: CloseOverlay }) => ReactElement;
}

/** The options of a livestream: its host can share, edit and delete it, others can report it. */
export function StreamOptions({
  id,
  userId,
  onShare,
  othersShare = false,
  hostChanges = true,
  renderDeletion,
  ...button
}: StreamOptionsProps) {
  const { t } = useTranslation();
  const isHost = useOwnId() === userId;
  // One hook manages all three sheets by name. They aren't mounted until isUsed is true, which
  // spares a long list the cost of sheets nobody opens.
  const { isUsed, open, on } = useSheets<'options' | 'report' | 'delete'>();
  const share = { label: t('general:GENERAL_SHARE'), onPress: onShare };
  const edit = {
    label: t('general:GENERAL_EDIT'),
    onPress: () => push('Create Livestream', { livestreamId: id }),
  };
  const remove = {
    label: t('general:GENERAL_DELETE'),
    // Only asks the question; nothing is deleted by this press.
    onPress: () => open('delete'),
    isWarning: true,
  };
  const report = {
    label: t('general:GENERAL_REPORT'),
    onPress: () => open('report'),
    isWarning: true,
    testID: 'sheet_report_btn',
  };
  const forHost = hostChanges ? [share, edit, remove] : [share];
  const forOthers: ActionSheetOption[] = othersShare ? [share, report] : [report];
  return (
    <>
      <IconButton {...button} label={t('general:GENERAL_MORE')} onPress={() => open('options')} />
      {isUsed && (
        <>
          <ActionSheet {...on('options')} options={isHost ? forHost : forOthers} />
          <LivestreamReportSheet {...on('report')} id={id} />
          {renderDeletion(on('delete'))}
        </>
      )}
    </>
  );
}
