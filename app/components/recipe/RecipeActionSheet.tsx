import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { TextInput } from '@/components/controls/TextInput';
import { Touchable } from '@/components/controls/Touchable';
import { ActionSheet, type ActionSheetOption } from '@/components/overlay/ActionSheet';
import { BlockConfirmPopup } from '@/components/overlay/BlockConfirmPopup';
import { ConfirmationSheet } from '@/components/overlay/ConfirmationSheet';
import { useRecipeDeleteQuery, useRecipeReportQuery } from '@/hooks/api/recipes';
import { useTranslation, type TextKey } from '@/i18n';
import type { Recipe } from '@/models/records';
import { push } from '@/routing/navigate';
import { showToast } from '@/services/toast';
import { useAppSelector } from '@/store';
import { colors } from '@/theme';

interface RecipeActionSheetProps {
  recipe: Pick<Recipe, 'id' | 'is_favorite' | 'publisher'>;
  onShare: () => void;
  onSave: (id: number) => void;
  isSaving: boolean;
  onGone?: () => void; // deleted, or reported and out of this user's sight
}

type Sheet = 'options' | 'reasons' | 'text' | 'delete' | 'block' | 'none';

/** The three dots of a recipe: what its author, or anybody else, can do with it. */
export function RecipeActionSheet({
  recipe: { id, is_favorite, publisher },
  onShare,
  onSave,
  isSaving,
  onGone,
}: RecipeActionSheetProps) {
  const { t } = useTranslation();
  const { id: ownId, blocked } = useAppSelector(({ authentication }) => authentication.profileData);
  const { onReport, isLoading: isReporting } = useRecipeReportQuery();
  const { onDelete, isLoading: isDeleting } = useRecipeDeleteQuery();
  const isLoading = isSaving || isReporting || isDeleting;
  const publisherId = publisher?.user_id; // null when it is no user of the app
  const [sheet, setSheet] = useState<Sheet>(); // until the first press there are no sheets at all
  const [text, setText] = useState('');
  const on = (name: Sheet) => ({
    isVisible: sheet === name,
    onClose: () => setSheet((shown) => (shown === name ? 'none' : shown)),
  });

  const share = { label: t('general:GENERAL_SHARE'), onPress: onShare };
  const save = {
    label: t(is_favorite ? 'general:GENERAL_UNSAVE' : 'general:GENERAL_SAVE'),
    onPress: () => onSave(id),
  };
  const isBlocked = Boolean(publisherId && blocked?.includes(publisherId));
  const forAuthor: ActionSheetOption[] = [
    share,
    {
      label: t('recipeUpload:RECIPE_EDIT'),
      onPress: () => push('Recipe Submission', { recipeId: id }),
    },
    save,
    { label: t('general:GENERAL_DELETE'), onPress: () => setSheet('delete'), isWarning: true },
  ];
  const forOthers: ActionSheetOption[] = [
    share,
    save,
    { label: t('general:GENERAL_REPORT'), onPress: () => setSheet('reasons'), isWarning: true },
    ...(publisherId
      ? [
          {
            label: t(isBlocked ? 'profile:PROFILE_UNBLOCK' : 'profile:PROFILE_BLOCK'),
            onPress: () => setSheet('block'),
            isWarning: true,
          },
        ]
      : []),
  ];

  const report = async (comment: string) => {
    if (!(await onReport({ id, comment }))) return; // what the user wrote stays
    setText('');
    onGone?.();
  };
  const remove = async () => {
    if (await onDelete(id)) onGone?.();
  };
  const ready = (reason: TextKey) => ({
    label: t(reason),
    onPress: () => void report(t(reason)),
  });
  const toExplain = (reason: TextKey) => ({ label: t(reason), onPress: () => setSheet('text') });
  const reasons = [
    ready('settings:REPORT_DUPLICATE'),
    ready('settings:REPORT_NON_HOMEMADE'),
    toExplain('settings:REPORT_FRAUD'),
    toExplain('settings:REPORT_OTHERS'),
  ];
  const onPressInputReport = () => {
    if (text) return void report(text);
    const message = t('toast:TOAST_FAILED_INLUDE_REPORT_REASONS');
    showToast({ type: 'danger', message });
  };

  return (
    <>
      <Touchable
        aria-label={t('general:GENERAL_MORE')}
        disabled={isLoading}
        hitSlop={8}
        onPress={() => setSheet('options')}
        style={styles.button}
        testID="recipe_options_btn">
        {isLoading ? (
          <ActivityIndicator color={colors.red_1} size="small" />
        ) : (
          <Icon set="material" name="more-horiz" />
        )}
      </Touchable>
      {sheet && (
        <>
          <ActionSheet
            {...on('options')}
            options={publisherId && publisherId === ownId ? forAuthor : forOthers}
          />
          <ActionSheet {...on('reasons')} options={reasons} title={t('settings:REPORT_TITLE')} />
          <ActionSheet
            {...on('text')}
            options={[
              { label: t('general:GENERAL_SUBMIT'), onPress: onPressInputReport, isWarning: true },
            ]}>
            <View style={styles.entry}>
              <TextInput
                autoFocus
                multiline
                numberOfLines={4}
                onChangeText={setText}
                placeholder={t('settings:REPORT_INPUT_PLACEHOLDER')}
                style={styles.text}
                value={text}
              />
            </View>
          </ActionSheet>
          <ConfirmationSheet
            {...on('delete')}
            confirmTitle={t('general:GENERAL_DELETE')}
            onConfirm={() => void remove()}
            title={t('recipe:RECIPE_DELETE')}
          />
          {publisherId ? (
            <BlockConfirmPopup
              {...on('block')}
              blocked={isBlocked}
              id={publisherId}
              name={publisher?.name ?? ''}
            />
          ) : null}
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: colors.white,
  },
  entry: { margin: 16, padding: 12, borderRadius: 12, backgroundColor: colors.white_6 },
  text: { height: 88, fontSize: 16, lineHeight: 22, textAlignVertical: 'top' },
});
