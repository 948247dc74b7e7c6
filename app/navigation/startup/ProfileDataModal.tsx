import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { setUserProfile } from '@/api/users';
import { Button } from '@/components/controls/Button';
import { InputField } from '@/components/controls/InputField';
import { usePhotoCropping } from '@/components/cropper/usePhotoCropping';
import { localStorageKeys } from '@/config/storageKeys';
import { queryClient } from '@/hooks/api/queryClient';
import { queryKeys } from '@/hooks/api/queryKeys';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { usePhotoSelect } from '@/hooks/usePhotoSelect';
import { useTranslation } from '@/i18n';
import { mixpanel } from '@/services/analytics';
import { showFailure } from '@/services/failures';
import { uploadImage } from '@/services/uploads';
import { useAppDispatch } from '@/store';
import { updateProfileData } from '@/store/authentication';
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
  const dispatch = useAppDispatch();
  const { isRunning: isBusy, run } = useOneAtATime();
  const selectPhoto = usePhotoSelect(1);
  const { isLoading: isCropping, onPhotoCrop, cropper } = usePhotoCropping();

  const [typedName, setTypedName] = useState('');
  const [savedName, setSavedName] = useState('');
  const [needsPicture] = useState(!profileAvatar); // fixed, or the card would change while it leaves
  const name = isProperName(profileName, profileId) ? profileName : savedName;

  const finish = () => {
    setLocalStorage(localStorageKeys.hasSeenProfileModal, true);
    onClose();
  };

  const save = async (fields: { name: string } | { avatar: string }) => {
    try {
      const { data } = await setUserProfile(profileId, fields);
      if (!('id' in data)) throw new Error(data.message);
      queryClient.setQueryData([queryKeys.profileData], data);
      dispatch(updateProfileData(data));
      setLocalStorage(localStorageKeys.hasSeenProfileModal, true);
      return data;
    } catch {
      showFailure(t('toast:TOAST_FAILED_UPDATE_PROFILE'));
      return undefined;
    }
  };

  const saveName = async () => {
    const user = await save({ name: typedName });
    if (!user) return;
    mixpanel.getPeople().set('$name', user.name);
    setSavedName(user.name);
    if (!needsPicture) finish();
  };

  const canSubmit = typedName.trim() !== '';
  const submitName = () => {
    if (canSubmit) void run(saveName);
  };

  const savePicture = async (photo: string) => {
    const avatar = await uploadImage(photo).catch(() => undefined);
    const user = avatar && (await save({ avatar }));
    if (!user) return;
    mixpanel.getPeople().set('$avatar', user.avatar);
    finish();
  };

  const addPicture = () =>
    selectPhoto(([photo]) => {
      if (photo) onPhotoCrop(photo, (cropped) => void run(() => savePicture(cropped)));
    });

  if (name && needsPicture) {
    return (
      <StartupPopup
        isVisible={isVisible}
        picture={require('@/assets/images/startup/profile-modal-thumbnail-2.png')}
        testID="profile_popup"
        title={t('profile:PROFILE_IMAGE_TITLE').replace('{name}', () => name)}
        width="75%">
        <Button
          isLoading={isBusy || isCropping}
          onPress={() => void run(addPicture)}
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
        isLoading={isBusy}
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
