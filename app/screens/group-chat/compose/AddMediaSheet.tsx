/*
 * Offers a sheet with up to two rows, one for photos and one for a video, depending on what the
 * message already holds. A pressed row hands its picker to choose, and the picker passes its
 * result on through add. The list of media belongs to the parent and is only read here.
 */
import { StyleSheet, View } from 'react-native';

import { BottomSheet } from '@/components/overlay/BottomSheet';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { useRunAfterClose } from '@/components/overlay/useRunAfterClose';
import { ChoiceRow } from '@/components/submission/UploadMediaSheet';
import { useTranslation } from '@/i18n';

import type { AddMedia, Medium } from '../composeForm';
import { isVideo, MOST_PHOTOS } from './media';
import { usePickMedia } from './usePickMedia';

interface AddMediaSheetProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  media: Medium[]; // chosen so far
  add: AddMedia;
}

/** Adds photos, or the one video, to those of a message. */
export function AddMediaSheet({ isVisible, onClose, media, add }: AddMediaSheetProps) {
  const { t } = useTranslation();
  // The two belong together: choose takes the picker, and onGone must reach the sheet so that the
  // picker can start after closing.
  const { choose, onGone } = useRunAfterClose(onClose);
  const hasVideo = media.some(isVideo);
  // Videos do not use up places for photos. With three photos and a video chosen, MOST_PHOTOS - 3
  // places are left, and at 0 the row for photos disappears.
  const left = MOST_PHOTOS - media.filter((medium) => !isVideo(medium)).length;
  const { pickPhotos, pickVideo } = usePickMedia(left, add);
  return (
    <BottomSheet isVisible={isVisible} onClose={onClose} onGone={onGone} onRequestClose={onClose}>
      <View style={styles.rows}>
        {left > 0 && (
          <ChoiceRow
            hint={t('groups:MEDIA_IMAGE_DESC')}
            icon={{ set: 'material', name: 'photo-library' }}
            onPress={() => choose(pickPhotos)}
            title={`${t('groups:MEDIA_IMAGE')}s`}
          />
        )}
        {!hasVideo && (
          <ChoiceRow
            hint={t('groups:MEDIA_VIDEO_DESC')}
            icon={{ set: 'material', name: 'videocam' }}
            onPress={() => choose(pickVideo)}
            title={t('groups:MEDIA_VIDEO')}
          />
        )}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ rows: { paddingVertical: 12 } });
