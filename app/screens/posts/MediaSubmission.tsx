/*
 * Draws the media of a post as one horizontal strip: stored photos, then chosen ones that are
 * still being prepared, then the video, then the button for more. It keeps no media of its own:
 * the values come in as props, and each edit goes out through `onChange`. Work that takes time
 * goes to `onWait`, so that the form knows of it. Edits that finish later pass a function to
 * `onChange`, as the list may have changed since they began.
 */
import { Suspense, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { usePhotoCropping } from '@/components/cropper/usePhotoCropping';
import { SortableRows } from '@/components/sorting/SortableRows';
import { UploadMediaSheet } from '@/components/submission/UploadMediaSheet';
import { useDraftPhotos } from '@/hooks/useDraftPhotos';
import { useRemoval } from '@/hooks/useOneAtATime';
import { usePhotoSelect } from '@/hooks/usePhotoSelect';
import { useVideoSelect } from '@/hooks/useVideoSelect';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { PostFormValues } from '@/models/forms';
import { dismissKeyboard } from '@/platform/keyboard';
import { colors, hexAlpha, radii, styling, textStyles } from '@/theme';

import { TileButton } from './TileButton';
import { VideoTile } from './VideoTile';

/**
 * Limits `photos` only; the video comes on top of it.
 */
const MAX_PHOTOS = 6;

/**
 * The names match those of the form values, so a form can hand its own `change` function straight
 * to `onChange`.
 */
type PostMedia = Pick<PostFormValues, 'photos' | 'pendingPhotos' | 'video' | 'video_thumbnail'>;

/** A post with a video can't be published without a picture for it. */
export const lacksCover = ({
  video,
  video_thumbnail,
}: Pick<PostMedia, 'video' | 'video_thumbnail'>) => video !== null && video_thumbnail === null;

interface MediaSubmissionProps extends PostMedia {
  /** Takes the changed fields, or a function of the latest ones. */
  onChange: (media: Partial<PostMedia> | ((now: PostMedia) => Partial<PostMedia>)) => void;
  /** Gets a promise for photos and videos that are still being prepared. */
  onWait: (work: Promise<boolean | undefined>) => void;
  form: string; // the form's name, with the id of an edited post
  /**
   * Side of the square tiles and height of the strip.
   */
  size?: number;
  label?: string;
}

/** The photos of a post in the order that the user drags them into, its video, and the way to add more. */
export function MediaSubmission({
  photos,
  pendingPhotos,
  video,
  video_thumbnail: cover,
  onChange,
  onWait,
  form,
  size = 120,
  label,
}: MediaSubmissionProps) {
  const { t } = useTranslation();
  // Kept as state and not in a ref, because `SortableRows` needs the scroll view as a prop: it is
  // null in the first render, and setting it renders the rows again with the real one.
  const [strip, setStrip] = useState<ScrollView | null>(null);
  const sheet = useVisibilityToggle();
  // With 4 photos this is 2. At 0 the upload sheet hides its photo choice, but the add button
  // stays as long as there is no video.
  const space = MAX_PHOTOS - photos.length; // for more
  const { addPhotos, chosen, isSelecting } = useDraftPhotos({
    form,
    space,
    pendingPhotos,
    // Replaces the whole list of waiting photos, while `onAdd` below appends to the latest stored
    // ones. The cut there holds the limit even if photos were added in the meantime: 5 stored and
    // 3 new ones give 6, and the last two are dropped.
    onPending: (waiting) => onChange({ pendingPhotos: waiting }),
    onAdd: (added) =>
      onChange((now) => ({ photos: [...now.photos, ...added].slice(0, MAX_PHOTOS) })),
    onWait,
  });
  // Limited to one picture. The callback takes the first of the list, and null if the list is
  // empty, which leaves the video without a cover.
  const { selectPhotos: selectCover } = usePhotoSelect(1);
  const selectVideo = useVideoSelect();
  const { onPhotoCrop, cropper } = usePhotoCropping();

  // The cropped photo goes to the position that the photo had when its button was pressed. Mapping
  // over the latest list keeps photos that were added while the cropper was open.
  const crop = (photo: string, index: number) =>
    onPhotoCrop(photo, (cropped) =>
      onChange((now) => ({
        photos: now.photos.map((other, position) => (position === index ? cropped : other)),
      }))
    );
  // Goes by position and not by value, so that of two equal photos only the tapped one disappears:
  // removing 0 from [a, b, a] leaves [b, a].
  const remove = useRemoval((index: number) =>
    onChange((now) => ({ photos: now.photos.filter((_, position) => position !== index) }))
  );
  const square = { width: size, height: size };
  // Used for the sortable rows and for their Suspense fallback alike, so the strip looks the same
  // while the sorting code isn't ready. The fallback leaves out `isHeld`, since nothing can be
  // dragged yet.
  const renderTile = (photo: string, index: number, isHeld = false) => (
    <View key={index} style={styles.slot}>
      <View style={[square, styles.tile]} testID="photo_tile">
        <Picture fit="contain" source={photo} style={StyleSheet.absoluteFill} />
        <TileButton
          corner="top"
          icon={{ set: 'material', name: 'close' }}
          label={t('submission:DELETE_PHOTO')}
          onPress={() => remove(index)}
        />
        <TileButton
          corner="bottom"
          icon={{ set: 'material', name: 'edit' }}
          label={t('submission:EDIT_PHOTO')}
          onPress={() => crop(photo, index)}
        />
        {isHeld && <View style={styles.held} />}
      </View>
    </View>
  );
  // The cover belongs to one video: choosing another video or removing it resets `video_thumbnail`
  // to null in the same change, so no old picture is left with a new video. The key on the video
  // tile gives each video a fresh tile. The add button goes away only when there are 6 photos and
  // a video.
  return (
    <>
      <ScrollView
        contentContainerStyle={styles.row}
        horizontal
        keyboardShouldPersistTaps="handled"
        onScrollBeginDrag={() => dismissKeyboard()}
        ref={setStrip}
        showsHorizontalScrollIndicator={false}
        style={[styles.strip, { height: size }]}>
        {photos.length > 0 && (
          <Suspense fallback={photos.map((photo, index) => renderTile(photo, index))}>
            <SortableRows
              items={photos}
              keyOf={(photo) => photo.slice(-64)} // some addresses hold the whole photo
              onSort={(sorted) => onChange({ photos: sorted })}
              page={strip}
              renderRow={(photo, { index, isHeld }) => renderTile(photo, index, isHeld)}
              tileHeight={size}
            />
          </Suspense>
        )}
        {chosen.map(({ uri }, index) => (
          <View key={index} style={styles.slot}>
            <View style={[square, styles.tile]}>
              <Picture fit="contain" source={uri} style={StyleSheet.absoluteFill} />
              <ActivityIndicator color={colors.white} style={styles.held} />
            </View>
          </View>
        ))}
        {video && (
          <View style={styles.slot}>
            <VideoTile
              cover={cover}
              key={video.uri}
              onEditCover={() =>
                onWait(selectCover(([picked = null]) => onChange({ video_thumbnail: picked })))
              }
              onRemove={() => onChange({ video: null, video_thumbnail: null })}
              size={size}
              uri={video.uri}
            />
          </View>
        )}
        {(space > 0 || !video) && (
          <Touchable
            aria-label={t('submission:ADD_MORE')}
            disabled={isSelecting}
            onPress={() => sheet.onToggleVisibility(true)}
            style={[square, styles.add, isSelecting && styles.busy]}
            testID="add_media_btn">
            <Icon set="material" name="add-a-photo" color={colors.red_4} size={32} />
            {label ? <Text style={styles.label}>{label}</Text> : null}
          </Touchable>
        )}
      </ScrollView>
      {lacksCover({ video, video_thumbnail: cover }) && (
        <Text style={styles.error}>{t('general:GENERAL_PHOTO_REQUIRED_ERROR')}</Text>
      )}
      <UploadMediaSheet
        hidePhoto={space === 0}
        hideVideo={video !== null}
        isVisible={sheet.isVisible}
        onClose={sheet.onToggleVisibility}
        onSelectPhoto={addPhotos}
        onSelectVideo={() =>
          onWait(selectVideo((picked) => onChange({ video: picked, video_thumbnail: null })))
        }
      />
      {cropper}
    </>
  );
}

/**
 * `flexGrow: 0` keeps the horizontal scroll view from taking the free height of the page. `held`
 * darkens a dragged tile and also lies behind the spinner of a photo in preparation.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { paddingHorizontal: styling.margin },
  slot: { paddingRight: styling.gap },
  tile: { overflow: 'hidden', borderRadius: radii.card, backgroundColor: colors.gray_16 },
  held: { ...StyleSheet.absoluteFill, backgroundColor: colors.black + hexAlpha[50] },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 8,
    borderWidth: 1,
    borderColor: colors.red_3,
    borderRadius: radii.card,
    borderStyle: 'dashed',
  },
  busy: { opacity: 0.4 },
  label: { ...textStyles.small, color: colors.gray_2, textAlign: 'center' },
  error: { marginTop: 8, paddingHorizontal: styling.margin, color: colors.red_17 },
});
