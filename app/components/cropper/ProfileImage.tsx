/*
 * Draws a round, pressable picture and leaves the choosing, cropping and uploading to
 * `usePictureUpload`. A press runs `pick`; the cropped photo comes back as `pendingPhoto` while it
 * uploads, and its stored address goes out through `onChange`. Nothing is kept here, so the form
 * has to pass the new address back as `url` for it to stay on screen.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Touchable } from '@/components/controls/Touchable';
import type { Address } from '@/models/records';
import { colors, hexAlpha, radii } from '@/theme';

import { usePictureUpload } from './usePictureUpload';

interface ProfileImageProps {
  url: Address | '' | null;
  onChange: (address: string) => void; // where the new one is stored
  /**
   * Gets true when the upload begins, not while the user chooses or crops, and false when it ends,
   * even if it failed.
   */
  changeLoading: (isUploading: boolean) => void;
  label: string;
  placeholder: 'person' | 'groups';
}

/** The round picture of a person or a group in a form, to press for another one. */
export function ProfileImage({
  url,
  onChange,
  changeLoading,
  label,
  placeholder,
}: ProfileImageProps) {
  const { pick, pendingPhoto, isLoading, cropper } = usePictureUpload({
    onChange,
    onUploading: changeLoading,
  });
  // `pendingPhoto` is an empty string when nothing uploads, so `||` is needed: `??` would keep the
  // empty string and hide `url`.
  const shown = pendingPhoto || url;
  // `cropper` has to be rendered for the crop step to appear. It stands beside the Touchable, not
  // in it.
  return (
    <>
      <Touchable
        aria-busy={isLoading}
        aria-label={label}
        disabled={isLoading}
        onPress={pick}
        style={styles.touch}>
        <Picture
          placeholder={{ set: 'material', name: placeholder }}
          source={shown}
          style={styles.picture}
        />
        {isLoading ? (
          <View style={[styles.picture, styles.pending]}>
            <ActivityIndicator color={colors.white} />
          </View>
        ) : (
          <View style={styles.badge}>
            <Icon
              color={colors.white}
              name={shown ? 'photo-camera' : 'add'}
              set="material"
              size={18}
            />
          </View>
        )}
      </Touchable>
      {cropper}
    </>
  );
}

const SIZE = 112;

const styles = StyleSheet.create({
  touch: { alignSelf: 'center', borderRadius: radii.round },
  picture: { width: SIZE, height: SIZE, borderRadius: radii.round },
  pending: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.black + hexAlpha[40],
  },
  badge: {
    position: 'absolute',
    right: 2,
    bottom: 2,
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: radii.round,
    backgroundColor: colors.red_4,
  },
});
