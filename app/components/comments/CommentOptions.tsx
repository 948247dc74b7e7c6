import { useState } from 'react';
import { ActivityIndicator } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Touchable } from '@/components/controls/Touchable';
import { ActionSheet, type ActionSheetOption } from '@/components/overlay/ActionSheet';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useTranslation } from '@/i18n';
import { store } from '@/store';
import { colors } from '@/theme';

interface CommentOptionsProps {
  authorId: number | undefined;
  onEdit?: (() => void) | undefined;
  onDelete: () => unknown;
  onReport: () => unknown;
}

/** The three dots of a comment, and what its reader can do. */
export function CommentOptions({ authorId, onEdit, onDelete, onReport }: CommentOptionsProps) {
  const { t } = useTranslation();
  const { isRunning, run } = useOneAtATime();
  // Lists have hundreds of these: the sheet is made when it is first asked for.
  const [sheet, setSheet] = useState<'never opened' | 'open' | 'closed'>('never opened');
  const remove = (action: () => unknown) => () => void run(async () => action());
  const ownId = store.getState().authentication.profileData.id; // the same for as long as a list is shown
  const options: ActionSheetOption[] =
    authorId !== undefined && authorId === ownId
      ? [
          ...(onEdit ? [{ label: t('general:EDIT_COMMENT'), onPress: onEdit }] : []),
          { label: t('general:GENERAL_DELETE'), onPress: remove(onDelete), isWarning: true },
        ]
      : [{ label: t('general:GENERAL_REPORT'), onPress: remove(onReport), isWarning: true }];
  if (isRunning) return <ActivityIndicator color={colors.gray_5} size="small" />;
  return (
    <>
      <Touchable
        aria-label={t('general:GENERAL_MORE')}
        hitSlop={12}
        onPress={() => setSheet('open')}>
        <Icon set="material" name="more-horiz" color={colors.gray_5} size={20} />
      </Touchable>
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
