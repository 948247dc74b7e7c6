/*
 * Puts a button on a published record and leads from there through a chain of sheets. `useSheets`
 * provides `open`, which takes a sheet's name, and `on`, which gives that sheet its props. The
 * button opens the options, and an option either runs the caller's action or opens the next sheet.
 * Reporting and deleting end in the caller's callbacks, while blocking is left to
 * `BlockConfirmPopup`.
 */
import { IconButton } from '@/components/controls/IconButton';
import { useTranslation, type TextKey } from '@/i18n';
import { useAppSelector } from '@/store';
import { colors } from '@/theme';

import { ActionSheet, type ActionSheetOption } from './ActionSheet';
import { BlockConfirmPopup } from './BlockConfirmPopup';
import { ConfirmationSheet } from './ConfirmationSheet';
import { ReportSheet, type ReportReason } from './ReportSheet';
import { useSheets } from './useSheets';

interface RecordActionSheetProps {
  author: { id: number | null | undefined; name: string | undefined }; // no id: no user of the app
  /** Options before Delete (for the author), or before Report and Block (for others). */
  forAuthor: ActionSheetOption[];
  forOthers: ActionSheetOption[];
  isLoading: boolean;
  onReport: (reason: string) => Promise<boolean>;
  onDelete: () => unknown;
  testID: string;
}

/**
 * Each name has one sheet below that takes its props from `on` with the same name; a new name
 * needs a sheet there, too.
 */
type Sheet = 'options' | 'reasons' | 'delete' | 'block';

const reasons: ReportReason[] = [
  { label: 'settings:REPORT_DUPLICATE' },
  { label: 'settings:REPORT_NON_HOMEMADE' },
  { label: 'settings:REPORT_FRAUD', isExplained: true, isWarning: true },
  { label: 'settings:REPORT_OTHERS', isExplained: true },
];

/** The three dots of something that a person published: what its author, or anybody else, can do with it. */
export function RecordActionSheet({
  author,
  forAuthor,
  forOthers,
  isLoading,
  onReport,
  onDelete,
  testID,
}: RecordActionSheetProps) {
  const { t } = useTranslation();
  const { id: ownId, blocked } = useAppSelector(({ authentication }) => authentication.profileData);
  const { isUsed, open, on } = useSheets<Sheet>();
  // Makes an option that leads on to another sheet. These always look like warnings, while the
  // caller's options decide that for themselves.
  const opening = (label: TextKey, next: Sheet) => ({
    label: t(label),
    onPress: () => open(next),
    isWarning: true,
  });

  // False without an author id or a list of blocked users. An id of 0 counts as no id, here and in
  // the conditions below.
  const isBlocked = Boolean(author.id && blocked?.includes(author.id));
  // The author's id is tested before the comparison, because two undefined ids would be equal and
  // offer Delete. For author 7, user 7 gets `forAuthor` and Delete; user 9 gets `forOthers`,
  // Report and Block or Unblock. Without an author id there is nobody to block, so the list ends
  // with Report.
  const options =
    author.id && author.id === ownId
      ? [...forAuthor, opening('general:GENERAL_DELETE', 'delete')]
      : [
          ...forOthers,
          opening('general:GENERAL_REPORT', 'reasons'),
          ...(author.id
            ? [opening(isBlocked ? 'profile:PROFILE_UNBLOCK' : 'profile:PROFILE_BLOCK', 'block')]
            : []),
        ];

  // While `isUsed` is false, none of the sheets is rendered, so a list of many records carries
  // just their buttons.
  return (
    <>
      <IconButton
        disc={colors.white}
        icon={{ set: 'material', name: 'more-horiz' }}
        isLoading={isLoading}
        label={t('general:GENERAL_MORE')}
        onPress={() => open('options')}
        testID={testID}
      />
      {isUsed && (
        <>
          <ActionSheet {...on('options')} options={options} />
          <ReportSheet
            {...on('reasons')}
            onReport={onReport}
            reasons={reasons}
            title={t('settings:REPORT_TITLE')}
          />
          <ConfirmationSheet
            {...on('delete')}
            confirmTitle={t('general:GENERAL_DELETE')}
            onConfirm={onDelete}
            title={t('recipe:RECIPE_DELETE')}
          />
          {author.id ? (
            <BlockConfirmPopup
              {...on('block')}
              blocked={isBlocked}
              id={author.id}
              name={author.name ?? ''}
            />
          ) : null}
        </>
      )}
    </>
  );
}
