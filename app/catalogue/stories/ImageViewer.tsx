/*
 * Opens one sample picture in two full-screen viewers, the second of which also shows a title.
 * Each preview has a toggle of its own that opens its viewer and is handed to it as onClose, so
 * the two never depend on each other's state.
 */
import { Picture } from '@/components/controls/Picture';
import { Touchable } from '@/components/controls/Touchable';
import { FullscreenImage } from '@/components/overlay/FullscreenImage';
import { OverlayImageContainer } from '@/components/overlay/OverlayImageContainer';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';

import { Example } from '../Example';
import { useSamples } from '../useSamples';

export function ImageViewer() {
  const { picture, title } = useSamples();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  const titled = useVisibilityToggle();
  // Taken once and given to both previews and both viewers, so that what opens is the same picture
  // that was tapped.
  const image = picture('rendang');
  return (
    <Example title="Tap the picture, then zoom with two fingers or a double tap">
      <Touchable aria-label="Open" onPress={onToggleVisibility}>
        <Picture source={image} style={{ height: 220, borderRadius: 12 }} />
      </Touchable>
      <OverlayImageContainer image={image} isVisible={isVisible} onClose={onToggleVisibility} />
      <Touchable aria-label="Open with a title" onPress={titled.onToggleVisibility}>
        <Picture source={image} style={{ height: 110, borderRadius: 12 }} />
      </Touchable>
      <FullscreenImage
        image={image}
        isVisible={titled.isVisible}
        onClose={titled.onToggleVisibility}
        title={title}
      />
    </Example>
  );
}
