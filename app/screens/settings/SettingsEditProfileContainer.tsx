/*
 * Edits the profile that the store holds. The hook useUpdateUserProfile gets the stored values as
 * a starting point and returns the form, its errors, the user name check and submit; each field
 * writes back through change. An image upload is tracked beside the form, because it blocks saving
 * and leaving while it runs. Two sheets may interrupt: one confirms a new user name and calls
 * submit again, the other asks before unsaved changes are dropped. Email and phone are shown only
 * if the account has them, and can't be edited.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { ProfileImage } from '@/components/cropper/ProfileImage';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { ConfirmationSheet } from '@/components/overlay/ConfirmationSheet';
import { PhoneCodePicker } from '@/components/overlay/PhoneCodePicker';
import { DoneBar } from '@/components/submission/DoneBar';
import { LONGEST_NAME, sanitizeUserName, useUpdateUserProfile } from '@/hooks/api/editProfile';
import { useConfirmLeaving } from '@/hooks/useConfirmLeaving';
import { useTranslation } from '@/i18n';
import { FormPage } from '@/platform/FormPage';
import { KeyboardFooter } from '@/platform/keyboard';
import { push } from '@/routing/navigate';
import { getCountryFromPhoneNumber } from '@/services/country';
import { useAppSelector } from '@/store';
import { colors, footerBar, styling } from '@/theme';

import { LocationField } from './LocationField';
import { LogOut } from './LogOut';
import { ProfileField } from './ProfileField';
import { SectionTitle } from './Section';
import { SettingsRow } from './SettingsRow';
import { RenamingNote, UserNameField } from './UserNameField';

export function SettingsEditProfileContainer() {
  const { t } = useTranslation();
  // This is the stored profile, not the form. It serves as the starting point and as the
  // comparison for the user name, while the fields show values.
  const profile = useAppSelector(({ authentication }) => authentication.profileData);
  // Missing texts become empty strings so that the inputs are controlled from the start; a missing
  // avatar becomes null instead.
  const {
    formControl: { values, errors, change, isDirty },
    loading,
    isEligibleUpdateUserName,
    checkedUserName,
    isShowConfirmationSetUsername,
    setIsShowConfirmationSetUsername,
    submit,
  } = useUpdateUserProfile({
    avatar: profile.avatar ?? null,
    name: profile.name ?? '',
    user_name: profile.user_name ?? '',
    address: profile.address ?? '',
    description: profile.description ?? '',
  });
  // Set by ProfileImage through changeLoading. The new avatar enters the form separately, through
  // onChange.
  const [isUploading, setUploading] = useState(false);
  // An upload counts as unsaved work even if no field has changed yet.
  const leaving = useConfirmLeaving(isDirty || isUploading);
  // The errors are translation keys, so they are translated here. Spread into a field, the result
  // gives both the message and the flag; without an error the message is undefined and the flag
  // false.
  const errorOf = (name: 'name' | 'user_name') => ({
    errorMessage: errors[name] ? t(errors[name]) : undefined,
    isWrong: errors[name] !== undefined,
  });
  // Saving needs a change, no running upload and no errors: one edited field with an empty errors
  // object enables the button, and one entry in errors disables it again. The user name is cleaned
  // on each keystroke, so the form never holds the raw input. It is shown as free only when a name
  // has been checked and differs from the stored one, which keeps the user's own name from being
  // reported as available. In the leaving sheet, confirming leaves and closing stays.
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent isBack title={t('settings:SETTINGS_EDIT_PROFILE')} />
      <FormPage bottomOffset={80} contentContainerStyle={styles.blocks} style={styles.ground}>
        <View style={[styles.block, styles.fields]}>
          <ProfileImage
            changeLoading={setUploading}
            label={t(values.avatar ? 'profile:CHANGE_PROFILE_IMAGE' : 'profile:ADD_PROFILE_IMAGE')}
            onChange={(avatar) => change({ avatar })}
            placeholder="person"
            url={values.avatar}
          />
          <SectionTitle>{t('settings:SETTINGS_PROFILE_DETAILS')}</SectionTitle>
          <ProfileField
            {...errorOf('name')}
            label={t('profile:PROFILE_FIELD_NAME')}
            longest={LONGEST_NAME}
            onChangeText={(name) => change({ name })}
            testID="profile_name"
            value={values.name}
          />
          <UserNameField
            {...errorOf('user_name')}
            isEligible={isEligibleUpdateUserName}
            isFree={checkedUserName !== undefined && checkedUserName !== profile.user_name}
            onChangeText={(typed) => change({ user_name: sanitizeUserName(typed) })}
            value={values.user_name}
          />
          <LocationField onChangeText={(address) => change({ address })} value={values.address} />
          <ProfileField
            label={t('profile:PROFILE_FIELD_DESCRIPTION')}
            multiline
            onChangeText={(description) => change({ description })}
            style={styles.bio}
            testID="profile_description"
            value={values.description}
          />
          {profile.email ? (
            <ProfileField editable={false} label="Email" value={profile.email} />
          ) : null}
          {profile.mobile ? <Phone number={profile.mobile} /> : null}
        </View>
        <View style={styles.block}>
          <SectionTitle>{t('settings:SETTINGS_OTHER')}</SectionTitle>
          <LogOut />
          <SettingsRow
            opensPage
            onPress={() => push('Settings Close Account')}
            title={t('settings:SETTINGS_CLOSE_ACCOUNT')}
          />
        </View>
      </FormPage>
      <KeyboardFooter style={styles.footer}>
        <Button
          disabled={!isDirty || isUploading || Object.keys(errors).length > 0}
          isLoading={loading}
          onPress={submit}
          style={styles.save}
          testID="save_profile_btn"
          title={t('general:GENERAL_SAVE')}
        />
      </KeyboardFooter>
      <ConfirmationSheet
        cancelTitle={t('profile:PROMPT_EDIT_USER_NAME_SECONDARY')}
        confirmTitle={t('profile:PROMPT_EDIT_USER_NAME_PRIMARY')}
        desc={<RenamingNote style={styles.message} />}
        display="modal"
        isVisible={isShowConfirmationSetUsername}
        onClose={() => setIsShowConfirmationSetUsername(false)}
        onConfirm={submit}
        title={t('profile:PROMT_EDIT_USER_NAME_TITLE')}
      />
      <ConfirmationSheet
        cancelTitle={t('profile:PROMPT_LEAVE_PRIMARY')}
        confirmTitle={t('profile:PROMPT_LEAVE_SECONDARY')}
        desc={t('profile:PROMPT_LEAVE_DESC')}
        display="modal"
        isVisible={leaving.isAsking}
        onClose={leaving.stay}
        onConfirm={() => leaving.leave()}
        title={t('profile:PROMPT_LEAVE_TITLE')}
      />
      <DoneBar />
    </SafeAreaView>
  );
}

/** The number that the account has, which can't be changed here. */
function Phone({ number }: { number: string }) {
  const { t } = useTranslation();
  // The number is split into a country, shown as a disabled code picker, and the rest, shown as
  // the value. If no country is found, the picker is left out.
  const { country, suffix } = getCountryFromPhoneNumber(number);
  return (
    <ProfileField
      editable={false}
      label={t('authentication:PHONE_NUMBER')}
      leftIcon={country && <PhoneCodePicker countryCode={country.value} disabled />}
      value={suffix}
    />
  );
}

/**
 * The fields style comes after block in the array, so its vertical padding of 20 replaces the 8.
 * The bio sets textAlignVertical because Android otherwise centres the text in a tall multiline
 * input.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  ground: { flex: 1, backgroundColor: colors.white_6 },
  blocks: { gap: 12, paddingBottom: 12 },
  block: { paddingVertical: 8, backgroundColor: colors.white },
  fields: { gap: 16, paddingVertical: 20 },
  message: { marginTop: 8, color: colors.gray_2, lineHeight: 20, textAlign: 'center' },
  bio: { minHeight: 96, textAlignVertical: 'top' },
  footer: footerBar,
  save: { marginHorizontal: styling.margin, marginVertical: 12 },
});
