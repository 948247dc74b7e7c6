/*
 * Shows a bottom sheet with up to two rows, one for photos and one for videos. A press doesn't
 * call the caller's handler directly: it goes through `choose`, and the sheet's `onGone` lets the
 * handler run after closing. `ChoiceRow` draws a single row and is exported for use elsewhere; it
 * knows nothing of the sheet.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { useRunAfterClose } from '@/components/overlay/useRunAfterClose';
import { useTranslation } from '@/i18n';
import { colors, radii, styling, textStyles } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';

interface UploadMediaSheetProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  /**
   * Runs after the sheet has gone, not at the moment of the press. The same holds for
   * `onSelectVideo`.
   */
  onSelectPhoto: () => void;
  onSelectVideo: () => void;
  /**
   * Leaves out the photo row, as `hideVideo` does the video row. Callers should set at most one of
   * them, since with both the sheet has no rows.
   */
  hidePhoto?: boolean;
  hideVideo?: boolean;
}

/**
 * Asks whether to add a photo or a video. The gallery opens once the sheet has closed: phones can't
 * show both.
 */
export function UploadMediaSheet({
  isVisible,
  onClose,
  onSelectPhoto,
  onSelectVideo,
  hidePhoto = false,
  hideVideo = false,
}: UploadMediaSheetProps) {
  const { t } = useTranslation();
  // The two belong together: `choose` takes the handler to run, and `onGone` must reach the sheet
  // so that the hook learns when closing has ended. Calling `onSelectPhoto` straight from
  // `onPress` would open the gallery while the sheet is still there.
  const { choose, onGone } = useRunAfterClose(onClose);
  return (
    <BottomSheet isVisible={isVisible} onClose={onClose} onGone={onGone} onRequestClose={onClose}>
      <View style={styles.rows}>
        {!hidePhoto && (
          <ChoiceRow
            hint={t('recipeUpload:RECIPE_PHOTOS_SUB')}
            icon={{ set: 'material', name: 'photo-library' }}
            onPress={() => choose(onSelectPhoto)}
            title={t('recipeUpload:RECIPE_PHOTOS')}
          />
        )}
        {!hideVideo && (
          <ChoiceRow
            hint={t('recipeUpload:RECIPE_VIDEOS_SUB')}
            icon={{ set: 'material', name: 'videocam' }}
            onPress={() => choose(onSelectVideo)}
            title={t('recipeUpload:RECIPE_VIDEOS')}
          />
        )}
      </View>
    </BottomSheet>
  );
}

interface ChoiceRowProps {
  icon: IconGlyph;
  title: string;
  hint: string;
  onPress: () => void;
}

/** One of several things to do, with a word about it. */
export function ChoiceRow({ icon, title, hint, onPress }: ChoiceRowProps) {
  // The label is the title alone; the hint is visible text and not part of the row's name.
  return (
    <Touchable aria-label={title} onPress={onPress} style={styles.row}>
      <View style={styles.drawing}>
        <Icon {...icon} color={colors.red_4} size={26} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.hint}>{hint}</Text>
      </View>
    </Touchable>
  );
}

/**
 * `texts` takes the width beside the 49 wide drawing, so long hints wrap instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  rows: { paddingVertical: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    paddingHorizontal: styling.margin,
    paddingVertical: 10,
  },
  drawing: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 49,
    height: 49,
    borderRadius: radii.round,
    backgroundColor: colors.white_4,
  },
  texts: { flex: 1 },
  title: textStyles.title,
  hint: { ...textStyles.text, color: colors.gray_2 },
});
