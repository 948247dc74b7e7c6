/*
 * Shows the chosen files over the whole screen, with a caption field, and lets the user page
 * through, crop, delete, add and send them. The form belongs to the parent: the files and the
 * caption come in through fields, and edits go back through change or add. Preview keeps its own
 * copy of the media for the closing animation, and derives the current file from that copy and the
 * page number. The pager reports turns to setPage, while the strip below moves the pager through
 * its ref. The overlay is shown as long as the form has media, so emptying the form is what closes
 * it.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CloseButton } from '@/components/controls/CloseButton';
import { Icon } from '@/components/controls/Icon';
import { IconButton } from '@/components/controls/IconButton';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { TextInput } from '@/components/controls/TextInput';
import { usePhotoCropping } from '@/components/cropper/usePhotoCropping';
import { FocusOverlay } from '@/components/overlay/FocusOverlay';
import { Pager, type PagerHandle } from '@/components/paging/Pager';
import { useRemoval } from '@/hooks/useOneAtATime';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { mixpanel } from '@/services/analytics';
import { colors, fonts, hexAlpha, radii, styling, textStyles } from '@/theme';
import { byteToMB, secondToDuration } from '@/utils/numbers';

import type { AddMedia, ChangeMessage, ComposeForm } from '../composeForm';
import { AddMediaSheet } from './AddMediaSheet';
import { isVideo, MOST_PHOTOS } from './media';
import { MediaStrip } from './MediaStrip';
import { VideoView } from './VideoView';

/**
 * The parent owns the form and decides what closing and sending do. Nothing in here changes fields
 * directly.
 */
interface MediaPreviewModalProps {
  fields: ComposeForm;
  change: ChangeMessage;
  add: AddMedia;
  isWaiting: boolean; // the chosen files are still being prepared
  /** Discards all files. */
  onClose: () => void;
  onSubmit: () => void;
}

/** The chosen photos and video, and the text for them. Open while there are any. */
export function MediaPreviewModal(props: MediaPreviewModalProps) {
  useEffect(() => {
    mixpanel.track('media_preview');
  }, []);
  return (
    <FocusOverlay
      animationType="slide"
      backdropStyle={styles.black}
      fullScreen
      onRequestClose={props.onClose}
      overlayStyle={styles.black}
      showOverlay={props.fields.media.length > 0}>
      <Preview {...props} />
    </FocusOverlay>
  );
}

/**
 * Kept apart from the modal so that the page number, the media copy and the cropper are state of
 * the overlay's content, not of the overlay itself.
 */
function Preview(props: MediaPreviewModalProps) {
  const { fields, change, add, isWaiting, onClose, onSubmit } = props;
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  // A tap in the strip only asks the pager to turn. The page number follows from the pager's
  // onTurn, so pager and strip can't disagree about who sets it.
  const pager = useRef<PagerHandle>(null);
  const [page, setPage] = useState(0);
  const adding = useVisibilityToggle();
  const { onPhotoCrop, cropper } = usePhotoCropping();

  // While this closes, the form is already empty: the last files stay visible.
  const [media, setMedia] = useState(fields.media);
  // Setting state while rendering makes React render again at once with the new list. The
  // condition is false by then, so this doesn't loop. The send button looks at fields.media
  // instead of this copy, and is therefore disabled while only the kept files are still on view.
  if (fields.media !== media && fields.media.length > 0) setMedia(fields.media);
  // The page number can point past the end after a deletion: with three files and page 2, deleting
  // the last leaves two, and the current index becomes 1. Without any files it is -1 and medium is
  // undefined, which both isVideo and the string check below turn down.
  const current = Math.min(page, media.length - 1);
  const medium = media[current];
  const isMany = media.length > 1;

  // Removes by position, not by value, because the same photo may be chosen twice. The delete
  // button is there only with two or more files, so a removal from the full list leaves at least
  // one and doesn't close the preview.
  const remove = useRemoval((removed: number) =>
    change({ media: media.filter((_, index) => index !== removed) })
  );
  const crop = (photo: string) => {
    // Counted from the end, because new files are added in front.
    const fromEnd = media.length - current;
    // The update function gets the form as it is when cropping ends. Example: of four files, index
    // 1 is cropped, so fromEnd is 3. If two more arrive in front meanwhile, there are six, and
    // index 3 matches because 6 - 3 = 3. The address must match as well, so if another file has
    // taken that place, nothing is replaced.
    onPhotoCrop(photo, (cropped) =>
      change((now) => ({
        media: now.media.map((other, index) =>
          other === photo && now.media.length - index === fromEnd ? cropped : other
        ),
      }))
    );
  };

  // The order is the stacking order: the pager fills the screen, and the header and footer lie
  // over it. The header is box-none and its spacer takes no touches, so swipes between the buttons
  // still reach the pager.
  return (
    <>
      <View style={StyleSheet.absoluteFill}>
        <Pager
          height={height}
          onTurn={setPage}
          pages={media}
          ref={pager}
          renderPage={(item, index) =>
            isVideo(item) ? (
              <VideoView isFocused={index === current} uri={item.uri} />
            ) : (
              <Picture fit="contain" placeholder={null} source={item} style={styles.photo} />
            )
          }
        />
      </View>
      <View style={[styles.header, { paddingTop: top + 4 }]}>
        <CloseButton color={colors.white} disc={DARK} onPress={onClose} />
        <View style={styles.space} />
        {isVideo(medium) && (
          <View style={styles.facts}>
            <Icon set="material" name="videocam" color={colors.white} size={18} />
            <Text style={styles.fact}>
              {secondToDuration(medium.duration)} • {byteToMB(medium.fileSize)} MB
            </Text>
          </View>
        )}
        {isMany && (
          <IconButton
            color={colors.white}
            disc={DARK}
            icon={{ set: 'material', name: 'delete' }}
            label={t('general:GENERAL_DELETE')}
            onPress={() => remove(current)}
          />
        )}
        {typeof medium === 'string' && (
          <IconButton
            color={colors.white}
            disc={DARK}
            icon={{ set: 'material', name: 'crop' }}
            label={t('general:GENERAL_CROP')}
            onPress={() => crop(medium)}
          />
        )}
      </View>
      <View style={[styles.footer, { paddingBottom: bottom + 8 }]}>
        {isMany && (
          <MediaStrip
            current={current}
            media={media}
            onPress={(index) => pager.current?.turnTo(index)}
          />
        )}
        <View style={styles.row}>
          {media.length <= MOST_PHOTOS && (
            <IconButton
              color={colors.white}
              icon={{ set: 'material', name: 'add-photo-alternate' }}
              label={t('general:GENERAL_ADD')}
              onPress={() => {
                // The button stays up to and including 25 files, since the limit is 25 photos plus
                // one video. With 25 photos the video can still be added, and with 24 photos and
                // the video one more photo. At 26 nothing more fits and the button goes.
                mixpanel.track('add_media');
                adding.onToggleVisibility(true);
              }}
            />
          )}
          <TextInput
            grows
            multiline
            onChangeText={(text) => change({ caption: text })}
            placeholder={t('general:GENERAL_SEND_YOUR_MESSAGE')}
            style={styles.input}
            testID="media_caption"
            value={fields.caption}
          />
          <IconButton
            color={colors.white}
            disabled={fields.media.length === 0}
            disc={isWaiting ? colors.white : colors.red_1}
            icon={{ set: 'material', name: 'send' }}
            isLoading={isWaiting}
            label={t('general:GENERAL_SEND')}
            onPress={onSubmit}
            size={20}
          />
        </View>
      </View>
      <AddMediaSheet
        add={add}
        isVisible={adding.isVisible}
        media={media}
        onClose={adding.onToggleVisibility}
      />
      {cropper}
    </>
  );
}

/**
 * The alpha digits are appended to the colour as text, so this relies on black being written as a
 * full hex colour.
 */
const DARK = colors.black + hexAlpha[50];

/**
 * The header and footer are positioned absolutely so that they take no height from the pager,
 * which is given the full window height.
 */
const styles = StyleSheet.create({
  black: { backgroundColor: colors.black },
  photo: { flex: 1, backgroundColor: colors.black },
  header: {
    position: 'absolute',
    top: 0,
    left: 8,
    right: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    pointerEvents: 'box-none',
  },
  space: { flex: 1, pointerEvents: 'none' },
  facts: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: radii.round,
    backgroundColor: DARK,
  },
  fact: { ...textStyles.text, fontFamily: fonts.lato.bold, color: colors.white },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: 8,
    paddingTop: 8,
    backgroundColor: DARK,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 4,
    paddingLeft: 8,
    paddingRight: styling.margin - 2, // the disc ends at the margin
  },
  input: {
    ...textStyles.reading,
    flex: 1,
    minHeight: 44,
    maxHeight: 110,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 22,
    backgroundColor: colors.white,
  },
});
