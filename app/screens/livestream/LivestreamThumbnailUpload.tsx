/*
 * Previews the stream's tile and lets the user choose another cover through a bar along its lower
 * edge. Picking, cropping and uploading belong to usePictureUpload; the parent owns the cover's
 * address and receives the new one through onChange. Until then the pending photo stands in for
 * the old cover.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { usePictureUpload } from '@/components/cropper/usePictureUpload';
import { LivestreamTile } from '@/components/livestreams/LivestreamTile';
import { useTranslation } from '@/i18n';
import { colors, fonts, hexAlpha, radii, styling, textStyles } from '@/theme';

interface LivestreamThumbnailUploadProps {
  /**
   * Also chooses the bar's words: add a cover when empty, change it otherwise.
   */
  image: string; // "" for the default cover
  title: string;
  badge: 'live' | 'upcoming' | 'replay';
  /**
   * Blocks the bar and fades its label; an upload under way blocks it as well.
   */
  disabled: boolean;
  onChange: (address: string) => void;
  /**
   * Lets the parent know that a cover is still on its way, for instance to hold back saving.
   */
  onUploading: (isUploading: boolean) => void;
}

/** The stream's tile as the lists will show it, with the way to another cover. */
export function LivestreamThumbnailUpload({
  image,
  title,
  badge,
  disabled,
  onChange,
  onUploading,
}: LivestreamThumbnailUploadProps) {
  const { t } = useTranslation();
  // The cropper is an element that has to be rendered below, or a picked photo could not be
  // cropped.
  const { pick, pendingPhoto, isLoading, cropper } = usePictureUpload({ onChange, onUploading });
  return (
    <View>
      <LivestreamTile badge={badge} cover={pendingPhoto || image} title={title} views={0}>
        <View style={styles.space} />
      </LivestreamTile>
      <Touchable
        aria-busy={isLoading}
        disabled={disabled || isLoading}
        onPress={pick}
        style={styles.bar}
        testID="ls_form_add_cover_btn">
        {isLoading ? (
          <ActivityIndicator color={colors.white} />
        ) : (
          <Text style={[styles.label, disabled && styles.faded]}>
            {t(image ? 'cookingStory:VIDEO_CHANGE_COVER' : 'cookingStory:VIDEO_ADD_COVER')}
          </Text>
        )}
      </Touchable>
      {cropper}
    </View>
  );
}

/**
 * The bar is positioned absolutely and takes no room in the layout, so space reserves height
 * inside the tile for it. Its lower corners repeat the card radius to follow the tile's outline.
 */
const styles = StyleSheet.create({
  space: { height: styling.touch - 4 },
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
  faded: { opacity: 0.4 },
  label: { ...textStyles.text, color: colors.white, fontFamily: fonts.lato.bold },
});
