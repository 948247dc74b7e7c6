/*
 * Wraps ProfileField for the entry of a user name and adds what stands below it: a note while the
 * name can't be changed, and a green confirmation while isFree is true. Both flags come from the
 * caller; nothing is checked or stored here. RenamingNote takes its style from outside, so the
 * same text can be used in other surroundings.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { LONGEST_NAME } from '@/hooks/api/editProfile';
import { useTranslation } from '@/i18n';
import { platformName } from '@/platform/platformName';
import { colors, fonts, styling, textStyles } from '@/theme';

import { ProfileField } from './ProfileField';

/**
 * The label is left out because it is translated here. The remaining props are spread last, so an
 * editable, style or testID from the caller replaces the one set below.
 */
interface UserNameFieldProps extends Omit<ComponentProps<typeof ProfileField>, 'label'> {
  /**
   * False makes the field read-only, greys the @ and shows RenamingNote.
   */
  isEligible: boolean; // to change it now
  /**
   * Looked at apart from isEligible, so false there and true here shows both notes.
   */
  isFree: boolean; // the server says so
}

/** The name by which others mention the user. */
export function UserNameField({ isEligible, isFree, ...props }: UserNameFieldProps) {
  // The @ is an icon beside the input and no part of the value. The keyboard depends on the
  // platform because numbers-and-punctuation exists only on iOS and visible-password only on
  // Android.
  const { t } = useTranslation();
  return (
    <View>
      <ProfileField
        autoCapitalize="none"
        autoCorrect={false}
        editable={isEligible}
        keyboardType={platformName === 'ios' ? 'numbers-and-punctuation' : 'visible-password'}
        label={t('profile:PROFILE_USER_NAME')}
        leftIcon={<Text style={[styles.at, !isEligible && styles.faded]}>@</Text>}
        longest={LONGEST_NAME}
        style={styles.name}
        testID="profile_user_name"
        {...props}
      />
      {!isEligible && <RenamingNote style={[styles.below, styles.note]} />}
      {isFree && (
        <View style={[styles.below, styles.free]}>
          <Icon color={colors.green_12} name="check-circle" set="material" size={16} />
          <Text aria-live="polite" style={styles.freeText}>
            {t('profile:USER_NAME_VALID')}
          </Text>
        </View>
      )}
    </View>
  );
}

/** Says for how long a new name stays. */
export function RenamingNote({ style }: { style: StyleProp<TextStyle> }) {
  // No space is put between the two texts, so the translations have to bring it.
  const { t } = useTranslation();
  return (
    <Text style={style}>
      {t('profile:INFO_INELIGIBLE_UPDATE_USER_NAME')}
      <Text style={styles.bold}>{t('profile:INFO_INELIGIBLE_UPDATE_USER_NAME_BOLD')}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  at: { ...textStyles.reading, paddingLeft: 15 },
  faded: { color: colors.gray_11 },
  name: { paddingHorizontal: 4 },
  below: { marginTop: 6, marginHorizontal: styling.margin },
  note: { ...textStyles.small, color: colors.gray_11 },
  bold: { fontFamily: fonts.lato.bold },
  free: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  freeText: { ...textStyles.small, flexShrink: 1, color: colors.green_12 },
});
