/*
 * Offers a cover for a video, taken either from up to six of its frames or from the photo gallery.
 * An effect asks for the frames at evenly spread times and appends them one by one, so the strip
 * grows while the user already looks at it. The large picture shows the tapped frame, else the
 * saved cover, else the first frame that came. Both ways end in the cropper, which is handed
 * onChoose, so the parent hears of a cover through that call.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { usePhotoCropping } from '@/components/cropper/usePhotoCropping';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { OverlayScreen } from '@/components/overlay/OverlayScreen';
import { usePhotoSelect } from '@/hooks/usePhotoSelect';
import { useTranslation } from '@/i18n';
import { isPlayable, takeFrames } from '@/platform/videoFrames';
import { colors, coralWords, radii, styling, textStyles } from '@/theme';

import { PickerHeader } from './PickerHeader';

interface CoverChooserProps {
  video: string;
  duration: number; // ms, 0 while it isn't known
  cover: string | null;
  onChoose: (cover: string) => void;
  onClose: CloseOverlay;
}

interface VideoThumbnailProps extends CoverChooserProps {
  isVisible: boolean;
}

/**
 * With n frames the video is cut into n + 1 equal parts, and a frame is taken at each inner
 * border.
 */
const FRAMES = 6;

/** The whole screen for choosing what stands for the video: a picture from it, or a photo. */
export const VideoThumbnail = ({ isVisible, ...props }: VideoThumbnailProps) => (
  <OverlayScreen isVisible={isVisible} onClose={props.onClose}>
    <CoverChooser {...props} />
  </OverlayScreen>
);

function CoverChooser({ video, duration, cover, onChoose, onClose }: CoverChooserProps) {
  const { t } = useTranslation();
  // The gallery tile uses the first photo it is handed and does nothing if the list is empty. That
  // photo goes straight to the cropper and never becomes a tile in the strip.
  const { selectPhotos } = usePhotoSelect(1);
  const { onPhotoCrop, cropper } = usePhotoCropping();
  const [frames, setFrames] = useState<string[]>([]);
  // Starts with the cover passed at mounting. A later change of that prop doesn't move the
  // selection.
  const [tapped, setTapped] = useState(cover);
  // Derived instead of stored, so the first frame counts as selected as soon as it arrives and
  // Done works without a tap. While there is neither, Done does nothing.
  const selected = tapped || frames[0];
  // Ends the spinner when no frame came. The large area then holds a Picture without a source.
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    if (duration === 0) {
      // Without a duration no times can be computed, so this only finds out whether waiting makes
      // sense. The effect runs again once the duration is known.
      void isPlayable(video).then((isGood) => setOver(!isGood));
      return undefined;
    }
    // For 70000 ms the step is 10000 and the times run from 10000 to 60000, which leaves out the
    // very start and end.
    const step = Math.floor(duration / (FRAMES + 1));
    const times = Array.from({ length: FRAMES }, (_, index) => step * (index + 1));
    // The updater form is needed because this closure outlives renders and would otherwise append
    // to an old list.
    const addFrame = (frame: string) => setFrames((earlier) => [...earlier, frame]);
    // What takeFrames returns becomes the cleanup of the effect, run when the video or its
    // duration changes and on unmounting.
    return takeFrames(video, times, addFrame, () => setOver(true));
  }, [video, duration]);
  return (
    <>
      <PickerHeader
        onBack={onClose}
        onDone={() => selected && onPhotoCrop(selected, onChoose)}
        title={t('recipeUpload:VIDEO_COVER')}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.large}>
          {selected || isOver ? (
            <Picture source={selected} style={StyleSheet.absoluteFill} />
          ) : (
            <ActivityIndicator color={colors.red_1} size="large" />
          )}
        </View>
        <ScrollView
          contentContainerStyle={styles.strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.edgeToEdge}>
          <Touchable
            onPress={() => void selectPhotos(([photo]) => photo && onPhotoCrop(photo, onChoose))}
            style={[styles.tile, styles.gallery]}>
            <Icon set="material" name="add-a-photo" color={coralWords} size={24} />
            <Text style={styles.galleryText}>{t('recipeUpload:OPEN_GALLERY')}</Text>
          </Touchable>
          {frames.map((frame, index) => (
            <Touchable
              aria-label={`${t('recipeUpload:VIDEO_COVER')} ${index + 1}`}
              aria-selected={frame === selected}
              key={frame}
              onPress={() => setTapped(frame)}
              style={[styles.tile, frame === selected && styles.selected]}
              testID="video_frame">
              <Picture source={frame} style={StyleSheet.absoluteFill} />
            </Touchable>
          ))}
        </ScrollView>
        <Text style={styles.note}>{t('recipeUpload:VIDEO_THUMBNAIL_TEXT')}</Text>
      </ScrollView>
      {cropper}
    </>
  );
}

/**
 * Tiles have a transparent border of the same width as the selected one, so selecting changes a
 * colour and moves nothing. The negative margin lets the strip scroll to the screen's edges, and
 * its own padding lines the first tile up with the page again.
 */
const styles = StyleSheet.create({
  page: { gap: 16, padding: styling.margin },
  large: {
    alignItems: 'center',
    justifyContent: 'center',
    aspectRatio: 10 / 11,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: radii.panel,
    backgroundColor: colors.gray_16,
  },
  edgeToEdge: { flexGrow: 0, marginHorizontal: -styling.margin },
  strip: { gap: styling.gap, paddingHorizontal: styling.margin },
  tile: {
    width: 80,
    height: 88,
    overflow: 'hidden',
    borderWidth: 3,
    borderColor: colors.transparent,
    borderRadius: radii.card,
  },
  selected: { borderColor: colors.red_4 },
  gallery: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    backgroundColor: colors.white_4,
  },
  galleryText: { ...textStyles.small, color: coralWords, textAlign: 'center' },
  note: { ...textStyles.text, color: colors.gray_2, textAlign: 'center' },
});
