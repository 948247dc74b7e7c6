import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { usePhotoCropping } from '@/components/cropper/usePhotoCropping';
import { LivestreamTile } from '@/components/livestreams/LivestreamTile';
import { usePhotoSelect } from '@/hooks/usePhotoSelect';
import { useUserAction } from '@/hooks/useUserAction';
import { useTranslation } from '@/i18n';
import { uploadImages } from '@/services/uploads';
import { colors, fonts, hexAlpha, radii, styling, textStyles } from '@/theme';

interface LivestreamThumbnailUploadProps {
  image: string; // "" for the default cover
  title: string;
  badge: 'live' | 'upcoming' | 'replay';
  onChange: (address: string) => void;
  onUploading: (isUploading: boolean) => void;
}

/** The stream's tile as the lists will show it, with the way to another cover. */
export function LivestreamThumbnailUpload({
  image,
  title,
  badge,
  onChange,
  onUploading,
}: LivestreamThumbnailUploadProps) {
  const { t } = useTranslation();
  const selectPhoto = usePhotoSelect(1);
  const { onPhotoCrop, cropper } = usePhotoCropping();
  const [chosen, setChosen] = useState(''); // on its way to the storage
  const { action: upload, isLoading } = useUserAction({
    act: async (photo: string) => {
      setChosen(photo);
      onUploading(true);
      try {
        const [address = ''] = await uploadImages([photo]);
        onChange(address);
      } finally {
        setChosen('');
        onUploading(false);
      }
    },
    failure: t('createGroup:GROUP_FAIL_TOAST'),
  });
  const pick = () =>
    void selectPhoto(([photo]) => {
      if (photo) onPhotoCrop(photo, (cropped) => void upload(cropped));
    });
  return (
    <View>
      <LivestreamTile badge={badge} cover={chosen || image} title={title} views={0}>
        <View style={styles.room} />
      </LivestreamTile>
      <Touchable
        aria-busy={isLoading}
        disabled={isLoading}
        onPress={pick}
        style={styles.bar}
        testID="ls_form_add_cover_btn">
        {isLoading ? (
          <ActivityIndicator color={colors.white} />
        ) : (
          <Text style={styles.label}>
            {t(image ? 'cookingStory:VIDEO_CHANGE_COVER' : 'cookingStory:VIDEO_ADD_COVER')}
          </Text>
        )}
      </Touchable>
      {cropper}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { height: styling.touch - 4 },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: radii.card,
    borderBottomRightRadius: radii.card,
    backgroundColor: colors.black + hexAlpha[60],
  },
  label: { ...textStyles.text, color: colors.white, fontFamily: fonts.lato.bold },
});
