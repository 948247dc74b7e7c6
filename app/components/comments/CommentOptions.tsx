import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { IconButton } from '@/components/controls/IconButton';
import { ActionSheet, type ActionSheetOption } from '@/components/overlay/ActionSheet';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useTranslation } from '@/i18n';
import { getOwnId } from '@/store/ownId';
import { colors } from '@/theme';

interface CommentOptionsProps {
  authorId: number | undefined;
  onEdit?: (() => void) | undefined;
  onDelete: () => unknown;
  onReport: () => unknown;
}

/** The menu of a comment. */
export function CommentOptions({ authorId, onEdit, onDelete, onReport }: CommentOptionsProps) {
  const { t } = useTranslation();
  const { isRunning, run } = useOneAtATime();
  // Lists have hundreds of these, so the sheet is rendered when it first opens.
  const [sheet, setSheet] = useState<'never opened' | 'open' | 'closed'>('never opened');
  const remove = (action: () => unknown) => () => void run(async () => action());
  const ownId = getOwnId(); // the same for as long as a list is shown
  const options: ActionSheetOption[] =
    authorId !== undefined && authorId === ownId
      ? [
          ...(onEdit ? [{ label: t('general:EDIT_COMMENT'), onPress: onEdit }] : []),
          { label: t('general:GENERAL_DELETE'), onPress: remove(onDelete), isWarning: true },
        ]
      : [{ label: t('general:GENERAL_REPORT'), onPress: remove(onReport), isWarning: true }];
  return (
    <>
      <IconButton
        color={colors.gray_11}
        edge="right"
        icon={{ set: 'material', name: 'more-horiz' }}
        isLoading={isRunning}
        label={t('general:GENERAL_MORE')}
        onPress={() => setSheet('open')}
        size={20}
        style={styles.button}
      />
      {sheet !== 'never opened' && (
        <ActionSheet
          isVisible={sheet === 'open'}
          onClose={() => setSheet('closed')}
          options={options}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: { marginVertical: -12 }, // as high as the name beside it, and still large enough to hit
});
