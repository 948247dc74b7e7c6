/*
 * Fits a photo into the free space, lets a finger drag the crop frame on it and reports the chosen
 * area in the photo's own units. While dragging, everything is kept as fractions of the photo, so
 * the choice doesn't depend on the size it is shown at. A touch first decides which edges are
 * held, then each movement recomputes the frame from where it stood at that touch. Only `done`
 * turns the fractions into whole numbers.
 */
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { Picture } from '@/components/controls/Picture';
import { useLayout } from '@/hooks/useLayout';
import { useTranslation } from '@/i18n';
import type { Area } from '@/platform/editPhoto';
import { colors, styling } from '@/theme';

import { CropFrame } from './CropFrame';
import { dragSpan, gripsAt, wholePhoto, type Frame, type Grips } from './frame';

/**
 * `width` and `height` set the proportions on screen and the units of the area given to `onDone`.
 */
export interface CropPhoto {
  uri: string;
  width: number;
  height: number;
}

interface CropStageProps {
  photo: CropPhoto;
  isSaving: boolean;
  onCancel: () => void;
  onDone: (area: Area) => void;
}

const MARGIN = 28; // keeps the frame's edges clear of the system's own swipes
const REACH = 28; // how far beside an edge a finger still takes it
const LEAST = 56; // of the frame's sides

/** The photo with a frame on it, of which every edge and corner can be dragged. */
export function CropStage({ photo, isSaving, onCancel, onDone }: CropStageProps) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const { layout, onLayout } = useLayout();
  const space = { width: layout?.width ?? 0, height: layout?.height ?? 0 };
  // The smaller ratio lets the whole photo fit. In a space of 400 x 800, a photo of 4000 x 3000
  // gets min(344 / 4000, 744 / 3000) = 0.086 and is shown at 344 x 258. Before the layout is known
  // the result is meaningless, which is why the photo waits for `layout`.
  const scale = Math.min(
    (space.width - 2 * MARGIN) / photo.width,
    (space.height - 2 * MARGIN) / photo.height
  );
  const shown = { width: photo.width * scale, height: photo.height * scale };

  const frame = useSharedValue<Frame>(wholePhoto);
  // The frame as it was when the finger came down. Pan translations count from the start of the
  // gesture, so adding them to the current frame would count earlier movement again.
  const start = useSharedValue<Frame>(wholePhoto);
  const grips = useSharedValue<Grips>({ x: 'none', y: 'none' });
  const drag = Gesture.Pan()
    .enabled(!isSaving)
    .maxPointers(1)
    .minDistance(0)
    .onBegin(({ x, y }) => {
      // Touches are measured from the corner of the whole space, in which the photo is centred.
      // With 400 of space and 344 of photo, x = 200 becomes (200 - 28) / 344 = 0.5. Touches beside
      // the photo fall below 0 or above 1 and can still be within reach of an edge.
      const point = {
        x: (x - (space.width - shown.width) / 2) / shown.width,
        y: (y - (space.height - shown.height) / 2) / shown.height,
      };
      const reach = { x: REACH / shown.width, y: REACH / shown.height };
      start.set(frame.get());
      grips.set(gripsAt(frame.get(), point, reach));
    })
    .onUpdate(({ translationX, translationY }) => {
      const { x, y } = start.get();
      const held = grips.get();
      // The least size is capped at the whole photo: shown 40 wide, 56 / 40 = 1.4 would ask for
      // more than there is.
      frame.set({
        x: dragSpan(x, held.x, translationX / shown.width, Math.min(1, LEAST / shown.width)),
        y: dragSpan(y, held.y, translationY / shown.height, Math.min(1, LEAST / shown.height)),
      });
    });

  const done = () => {
    const { x, y } = frame.get();
    // The edges are rounded, and the size is their difference. Half of a photo 101 wide, from 0.5
    // to 1, gives origin 51 and width 50, ending at 101; rounding the width by itself would give
    // 51 and reach past the photo.
    const originX = Math.round(x.from * photo.width);
    const originY = Math.round(y.from * photo.height);
    onDone({
      originX,
      originY,
      width: Math.round(x.to * photo.width) - originX,
      height: Math.round(y.to * photo.height) - originY,
    });
  };

  return (
    <View style={[styles.stage, { paddingTop: insets.top, paddingBottom: insets.bottom + 12 }]}>
      <GestureDetector gesture={drag}>
        <View onLayout={onLayout} style={styles.space} testID="cropper">
          {layout && (
            <View style={[styles.photo, shown]}>
              <Picture fit="fill" placeholder={null} source={photo.uri} style={styles.fill} />
              <CropFrame frame={frame} photo={shown} />
            </View>
          )}
        </View>
      </GestureDetector>
      <View style={styles.buttons}>
        <Button
          disabled={isSaving}
          onPress={onCancel}
          title={t('general:GENERAL_CANCEL')}
          titleStyle={styles.cancel}
          variant="clear"
        />
        <Button
          isLoading={isSaving}
          onPress={done}
          testID="crop_done_btn"
          title={t('general:GENERAL_DONE')}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, backgroundColor: colors.black },
  space: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  photo: { overflow: 'hidden' },
  fill: { ...StyleSheet.absoluteFill, backgroundColor: colors.black },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: styling.margin,
  },
  cancel: { color: colors.white },
});
