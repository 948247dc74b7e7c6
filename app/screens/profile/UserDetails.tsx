/*
 * Shows the user's own picture beside their lines and runs the menu behind it. With a picture the
 * menu offers to view, change or edit; without one, to add or edit. Adding and changing both go
 * through pick from useNewPicture, which also supplies the picture shown, the loading flag and the
 * cropper. While isLoading is true the picture can't be pressed and a spinner covers it.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { ActionSheet } from '@/components/overlay/ActionSheet';
import { OverlayImageContainer } from '@/components/overlay/OverlayImageContainer';
import { useSheets } from '@/components/overlay/useSheets';
import { useTranslation } from '@/i18n';
import { push } from '@/routing/navigate';
import { useAppSelector } from '@/store';
import { colors, hexAlpha, radii, styling } from '@/theme';

import { PersonLines } from './PersonLines';
import { ProfilePicture } from './ProfilePicture';
import { useNewPicture } from './useNewPicture';

/** The user's own picture, which a press offers to look at or to change, and who they are. */
export function UserDetails() {
  const { t } = useTranslation();
  const profile = useAppSelector(({ authentication }) => authentication.profileData);
  // The picture comes from this hook and not from profile, so both the image and the menu's
  // choices follow the hook. The cropper is a ready element, rendered below whether or not a sheet
  // has been used.
  const { picture, pick, isLoading, cropper } = useNewPicture();
  // The menu and the full-size picture share this state; the overlay needs a picture as well.
  const { isUsed, open, on } = useSheets<'options' | 'picture'>();
  // Kept apart because both versions of the menu end with it.
  const edit = {
    label: t('profile:EDIT_PROFILE'),
    onPress: () => push('Settings Edit Profile'),
  };
  return (
    <View style={styles.row}>
      <Touchable
        aria-busy={isLoading}
        aria-label={t('general:GENERAL_CHANGE')}
        disabled={isLoading}
        onPress={() => open('options')}
        testID="profile_picture">
        <ProfilePicture source={picture} />
        {isLoading && (
          <View style={styles.saving}>
            <ActivityIndicator color={colors.white} />
          </View>
        )}
      </Touchable>
      <PersonLines person={profile} />
      {isUsed && (
        <ActionSheet
          {...on('options')}
          options={
            picture
              ? [
                  { label: t('profile:VIEW_PROFILE_IMAGE'), onPress: () => open('picture') },
                  { label: t('profile:CHANGE_PROFILE_IMAGE'), onPress: pick },
                  edit,
                ]
              : [{ label: t('profile:ADD_PROFILE_IMAGE'), onPress: pick }, edit]
          }
        />
      )}
      {isUsed && picture ? <OverlayImageContainer {...on('picture')} image={picture} /> : null}
      {cropper}
    </View>
  );
}

/**
 * The veil fills the Touchable around the picture, and its round corners keep it from showing
 * outside the circle. Its colour is made by joining two strings, so colors.black has to be in a
 * form that takes an alpha suffix.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: styling.margin,
    paddingTop: 20,
  },
  saving: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
    backgroundColor: colors.black + hexAlpha[40],
  },
});
