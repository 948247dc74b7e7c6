/*
 * Leads through up to two steps in one popup: a name, then a picture. Which step is shown is not
 * stored but derived in each render from the known name and from whether a picture was missing at
 * the start. Saving the name either moves on to the picture or finishes; saving or postponing the
 * picture finishes. Finishing sets a flag in local storage and calls `onClose`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/controls/Button';
import { InputField } from '@/components/controls/InputField';
import { usePhotoCropping } from '@/components/cropper/usePhotoCropping';
import { localStorageKeys } from '@/config/storageKeys';
import { saveOwnProfile } from '@/hooks/api/ownProfile';
import { useProfileAvatar } from '@/hooks/api/profiles';
import { usePhotoSelect } from '@/hooks/usePhotoSelect';
import { useUserAction } from '@/hooks/useUserAction';
import { useTranslation } from '@/i18n';
import { retryUntilAnswered } from '@/services/retryUntilAnswered';
import { colors } from '@/theme';
import { setLocalStorage } from '@/utils/storage';

import { isProperName } from './isProperName';
import { StartupPopup } from './StartupPopup';

interface ProfileDataModalProps {
  isVisible: boolean;
  profileId: number;
  profileName?: string | undefined;
  profileAvatar?: string | null | undefined;
  onClose: () => void;
}

/** Asks a new user for a name, then for a picture. */
export function ProfileDataModal({
  isVisible,
  profileId,
  profileName = '',
  profileAvatar,
  onClose,
}: ProfileDataModalProps) {
  const { t } = useTranslation();
  const { selectPhotos, isSelecting } = usePhotoSelect(1);
  const { isLoading: isCropping, onPhotoCrop, cropper } = usePhotoCropping();

  const [typedName, setTypedName] = useState('');
  // Stays empty until the server has accepted the name, so typing alone doesn't bring up the
  // picture step.
  const [savedName, setSavedName] = useState('');
  // Only the first value counts: when the upload changes `profileAvatar`, the picture step stays
  // in place until the popup has gone.
  const [needsPicture] = useState(!profileAvatar); // or the card would change while it closes
  // A proper name in the profile skips the first step. Otherwise this is the name saved here, or
  // an empty string, which keeps the name step on screen.
  const name = isProperName(profileName, profileId) ? profileName : savedName;

  // Separate from `finish` because the flag is also set between the steps, while the popup stays
  // open.
  const remember = () => setLocalStorage(localStorageKeys.hasSeenProfileModal, true);
  const finish = () => {
    remember();
    onClose();
  };

  const { action: saveName, isLoading: isSavingName } = useUserAction({
    act: async () => {
      // If this throws, the lines below don't run: the name step stays with the typed text still
      // in the field.
      await retryUntilAnswered(() => saveOwnProfile({ name: typedName }));
      // Moves to the picture step at once, without waiting for the new name to come back through
      // `profileName`.
      setSavedName(typedName);
      // With a picture still to come, the flag is stored now, so it is set even if the app is
      // closed during the second step.
      if (needsPicture) remember();
      else finish();
    },
    failure: t('toast:TOAST_FAILED_UPDATE_PROFILE'),
  });
  const { onAvatarChange, isLoading: isSavingPicture } = useProfileAvatar();
  const savePicture = async (photo: string) => {
    // Without success the popup stays open, and the user can try again or choose to do it later.
    if (await onAvatarChange(photo)) finish();
  };

  // Spaces alone don't count: '   ' is trimmed to an empty string and keeps the button disabled.
  const canSubmit = typedName.trim() !== '';
  const submitName = () => {
    // The keyboard's done key comes here too and knows nothing of the disabled button, so the
    // check is repeated.
    if (canSubmit) void saveName();
  };
  const addPicture = () =>
    void selectPhotos(([photo]) => {
      // The list may come back empty, and then nothing is cropped. Otherwise the photo passes
      // through the cropper, and only the cropped result is uploaded.
      if (photo) onPhotoCrop(photo, (cropped) => void savePicture(cropped));
    });

  // A user with a proper name and no picture starts here; one who lacks both arrives after saving
  // the name. In the title the name is inserted by a function, because `replace` would give
  // characters such as `$&` in a plain string a special meaning.
  if (name && needsPicture) {
    return (
      <StartupPopup
        isVisible={isVisible}
        picture={require('@/assets/images/startup/profile-modal-thumbnail-2.png')}
        testID="profile_popup"
        title={t('profile:PROFILE_IMAGE_TITLE').replace('{name}', () => name)}
        width="75%">
        <Button
          isLoading={isSelecting || isCropping || isSavingPicture}
          onPress={addPicture}
          style={styles.button}
          title={t('profile:ADD_PROFILE_IMAGE_NOW')}
        />
        <Button
          onPress={finish}
          title={t('profile:ADD_IMAGE_LATER')}
          titleStyle={styles.later}
          variant="clear"
        />
        {cropper}
      </StartupPopup>
    );
  }
  // The name step, which has no button for later, unlike the picture step.
  return (
    <StartupPopup
      isVisible={isVisible}
      picture={require('@/assets/images/startup/profile-modal-thumbnail.png')}
      testID="profile_popup"
      title={t('profile:PROFILE_NAME_TITLE')}
      width="75%">
      <InputField
        aria-label={t('profile:PROFILE_FIELD_NAME')}
        autoComplete="name"
        containerStyle={styles.input}
        onChangeText={setTypedName}
        onSubmitEditing={submitName}
        returnKeyType="done"
        style={styles.name}
        value={typedName}
      />
      <Button
        disabled={!canSubmit}
        isLoading={isSavingName}
        onPress={submitName}
        style={styles.button}
        title={t('general:GENERAL_DONE')}
      />
    </StartupPopup>
  );
}

const styles = StyleSheet.create({
  input: { marginTop: 16 },
  name: { textAlign: 'center' },
  button: { marginTop: 16 },
  later: { color: colors.gray_11 },
});
