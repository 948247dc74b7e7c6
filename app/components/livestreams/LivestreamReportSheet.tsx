/*
 * Offers a fixed list of reasons for reporting a livestream and sends the chosen one with the
 * stream's id. ReportSheet runs the dialogue and hands back a comment; visibility and closing stay
 * with the parent.
 */
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { ReportSheet, type ReportReason } from '@/components/overlay/ReportSheet';
import { useReportLivestream } from '@/hooks/api/livestreams';

interface LivestreamReportSheetProps {
  id: number;
  isVisible: boolean;
  onClose: CloseOverlay;
}

/**
 * Defined outside the component, so the list stays the same array between renders. Two entries are
 * marked isExplained, and fraud alone is also marked as a warning.
 */
const reasons: ReportReason[] = [
  { label: 'livestream:REPORT_LIVESTREAM_FALSE', testID: 'sheet_ls_false_report_btn' },
  { label: 'livestream:REPORT_IRRELEVANT_CONTENT', testID: 'sheet_ls_irrelevant_report_btn' },
  { label: 'livestream:REPORT_LIVESTREAM_PRODUCT', testID: 'sheet_ls_product_report_btn' },
  {
    label: 'livestream:REPORT_LIVESTREAM_FRAUD',
    isExplained: true,
    isWarning: true,
    testID: 'sheet_ls_fraud_report_btn',
  },
  { label: 'settings:REPORT_OTHERS', isExplained: true, testID: 'sheet_ls_other_report_btn' },
];

/** Reports a livestream, which leaves the user's lists. */
export function LivestreamReportSheet({ id, ...sheet }: LivestreamReportSheetProps) {
  // The result of the call is returned to ReportSheet, not dropped, so the sheet can follow how
  // the report went.
  const { onReportLivestream } = useReportLivestream();
  return (
    <ReportSheet
      {...sheet}
      onReport={(comment) => onReportLivestream({ id, comment })}
      reasons={reasons}
    />
  );
}
