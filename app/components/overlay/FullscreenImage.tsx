/*
 * Lays a row with a back button and an optional title over the zoomable picture of
 * `PictureWindow`. The caller owns the visibility: the back button only calls `onClose(false)`,
 * the same callback that serves the system's back action and a tap beside the picture. The picture
 * goes when `isVisible` turns false in return.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton } from '@/components/controls/IconButton';
import { Text } from '@/components/controls/Text';
import { useTranslation } from '@/i18n';
import { colors, hexAlpha, textStyles } from '@/theme';

import type { CloseOverlay } from './FocusOverlay';
import { PictureWindow } from './OverlayImageContainer';

interface FullscreenImageProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  image: string;
  title?: string;
}

/** A picture on the whole screen, with a way back and a title above it. */
export const FullscreenImage = ({ title, ...window }: FullscreenImageProps) => (
  <PictureWindow {...window}>
    <Header onBack={() => window.onClose(false)} title={title} />
  </PictureWindow>
);

function Header({ title, onBack }: { title: string | undefined; onBack: () => void }) {
  const { t } = useTranslation();
  // A full-screen overlay gets no padding at the top, so the header itself moves down by the inset
  // to stay clear of the status bar.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { top }]}>
      <IconButton
        color={colors.white}
        disc={colors.black + hexAlpha[35]} // it may lie on the picture
        icon={{ set: 'material', name: 'arrow-back-ios-new' }}
        label={t('general:GENERAL_BACK')}
        onPress={onBack}
      />
      {title !== undefined && (
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      )}
      <View style={styles.balance} />
    </View>
  );
}

/**
 * `box-none` lets touches between the header's children reach the picture beneath. Without it, the
 * whole strip would swallow them.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    left: 8,
    right: 8,
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    pointerEvents: 'box-none',
  },
  title: { ...textStyles.reading, flex: 1, textAlign: 'center', color: colors.white },
  balance: { width: 44, pointerEvents: 'none' }, // so that the title stands in the middle
});
