import { Picture } from '@/components/controls/Picture';
import { Touchable } from '@/components/controls/Touchable';
import { OverlayImageContainer } from '@/components/overlay/OverlayImageContainer';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';

import { Example } from '../Example';
import { useSamples } from '../useSamples';

export function ImageViewer() {
  const { picture } = useSamples();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  const image = picture('rendang');
  return (
    <Example title="Tap the picture, then zoom with two fingers or a double tap">
      <Touchable aria-label="Open" onPress={onToggleVisibility}>
        <Picture source={image} style={{ height: 220, borderRadius: 12 }} />
      </Touchable>
      <OverlayImageContainer image={image} isVisible={isVisible} onClose={onToggleVisibility} />
    </Example>
  );
}
