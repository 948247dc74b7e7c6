/*
 * Shows the cropping stage in a full-screen overlay and loads its code only when it is needed.
 * Until that has arrived, a waiting screen with its own cancel button takes its place inside the
 * same overlay. Both ways of cancelling call `onClose(false)`, while the chosen area goes straight
 * from the stage to `onDone`.
 */
import { Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { FocusOverlay, type CloseOverlay } from '@/components/overlay/FocusOverlay';
import { PageLoader } from '@/components/states/PageLoader';
import { UnhappyState } from '@/components/states/UnhappyState';
import { useNetInfo } from '@/hooks/useNetInfo';
import { useTranslation } from '@/i18n';
import type { Area } from '@/platform/editPhoto';
import { colors, styling } from '@/theme';
import { lazyWithPreload } from '@/utils/lazyWithPreload';

import type { CropPhoto } from './CropStage';

/**
 * Has to stay at module level: created during a render, it would be a new component each time, and
 * the stage would lose its frame.
 */
const CropStage = lazyWithPreload(async () => (await import('../draggable')).CropStage);

interface PhotoCropperProps {
  photo: CropPhoto;
  isVisible: boolean;
  isSaving: boolean;
  onClose: CloseOverlay;
  onDone: (area: Area) => void;
}

/** The whole screen for choosing what stays of a photo. */
export function PhotoCropper({ isVisible, onClose, ...stage }: PhotoCropperProps) {
  // While saving there is no handler for close requests, in line with the stage's disabled cancel
  // button.
  return (
    <FocusOverlay
      backdropStyle={styles.black}
      fullScreen
      onClose={onClose}
      onRequestClose={stage.isSaving ? undefined : onClose}
      showOverlay={isVisible}>
      <Suspense fallback={<Waiting onCancel={() => onClose(false)} />}>
        <CropStage {...stage} onCancel={() => onClose(false)} />
      </Suspense>
    </FocusOverlay>
  );
}

/** Until the stage has loaded, with the same way back. */
function Waiting({ onCancel }: { onCancel: () => void }) {
  const { t } = useTranslation();
  // Without a connection the stage's code may not arrive, so a message replaces the endless
  // loader.
  const { isConnected } = useNetInfo();
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.waiting, { paddingBottom: insets.bottom + 12 }]}>
      <View style={styles.middle}>
        {isConnected ? (
          <PageLoader />
        ) : (
          <UnhappyState
            isDark
            message={t('general:GENERAL_OFFLINE_TEXT')}
            showImage={false}
            text={t('general:GENERAL_OFFLINE')}
          />
        )}
      </View>
      <Button
        onPress={onCancel}
        title={t('general:GENERAL_CANCEL')}
        titleStyle={styles.cancel}
        variant="clear"
      />
    </View>
  );
}

/**
 * `flex-start` and the margin put the cancel button at the left, where the stage has its own, so
 * it doesn't jump when the stage appears. `middle` has to stretch itself because of that
 * alignment.
 */
const styles = StyleSheet.create({
  black: { backgroundColor: colors.black },
  waiting: { flex: 1, alignItems: 'flex-start', paddingHorizontal: styling.margin },
  middle: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  cancel: { color: colors.white },
});
