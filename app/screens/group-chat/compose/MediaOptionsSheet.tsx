/*
 * Shows a bottom sheet with a row of round buttons, all drawn from one options array. The photo
 * and video buttons start the pickers from usePickMedia, which pass what was picked to add. The
 * recipe and cooking story buttons record an analytics event and push a submission screen, with
 * the room's id as its group. A tap doesn't run its option directly: it goes through choose from
 * useRunAfterClose, and the sheet reports back to that hook through onGone.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { useRunAfterClose } from '@/components/overlay/useRunAfterClose';
import { useTranslation, type TextKey } from '@/i18n';
import { push } from '@/routing/navigate';
import { mixpanel } from '@/services/analytics';
import { colors, radii, styling, textStyles } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';

import type { AddMedia } from '../composeForm';
import { MOST_PHOTOS } from './media';
import { usePickMedia } from './usePickMedia';

interface MediaOptionsSheetProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  roomId: string;
  add: AddMedia;
}

/**
 * The label doubles as the React key of its button, so two options may not share one.
 */
interface Option {
  label: TextKey;
  icon: IconGlyph;
  color: string;
  onPress: () => void;
}

/**
 * Offers photos, videos and content to share. Recipes and stories are sent once they are published.
 */
export function MediaOptionsSheet(props: MediaOptionsSheetProps) {
  const { isVisible, onClose, roomId, add } = props;
  const { t } = useTranslation();
  // These two belong together: choose takes the tapped option's action, and onGone has to reach
  // the sheet for that action to be run after closing. Calling onPress straight from the button
  // would skip this order.
  const { choose, onGone } = useRunAfterClose(onClose);
  // The whole limit is passed, because this sheet isn't told about files that are already in the
  // form.
  const { pickPhotos, pickVideo } = usePickMedia(MOST_PHOTOS, add);
  const options: Option[] = [
    {
      label: 'groups:MEDIA_IMAGE',
      icon: { set: 'material', name: 'photo-library' },
      color: colors.red_4,
      onPress: pickPhotos,
    },
    {
      label: 'groups:MEDIA_VIDEO',
      icon: { set: 'material', name: 'videocam' },
      color: colors.blue_6,
      onPress: pickVideo,
    },
    {
      label: 'groups:MEDIA_RECIPE',
      icon: { set: 'material', name: 'restaurant' },
      color: colors.green_12,
      // Recipe and story options track their own event here. The photo and video options don't,
      // because usePickMedia tracks those.
      onPress() {
        mixpanel.track('attachment', { media_type: 'recipe' });
        push('Recipe Submission', { group: roomId });
      },
    },
    {
      label: 'groups:MEDIA_COOKING_STORY',
      icon: { set: 'material', name: 'auto-stories' },
      color: ORANGE,
      onPress() {
        mixpanel.track('attachment', { media_type: 'cooking story' });
        push('Submission Form', { group: roomId });
      },
    },
  ];
  return (
    <BottomSheet isVisible={isVisible} onClose={onClose} onGone={onGone} onRequestClose={onClose}>
      <View style={styles.row}>
        {options.map(({ label, icon, color, onPress }) => (
          <Touchable key={label} onPress={() => choose(onPress)} style={styles.option}>
            <View style={[styles.drawing, { backgroundColor: color }]}>
              <Icon {...icon} color={colors.white} size={28} />
            </View>
            <Text numberOfLines={2} style={styles.label}>
              {t(label)}
            </Text>
          </Touchable>
        ))}
      </View>
    </BottomSheet>
  );
}

/**
 * Declared below the component that uses it, which works because it is read only while rendering,
 * after the module has been evaluated.
 */
const ORANGE = '#C25700';

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 4,
    paddingHorizontal: styling.margin,
    paddingVertical: 24,
  },
  option: { flex: 1, alignItems: 'center', gap: 8 },
  drawing: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 62,
    height: 62,
    borderRadius: radii.round,
  },
  label: { ...textStyles.text, textAlign: 'center' },
});
