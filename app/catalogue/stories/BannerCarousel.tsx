/*
 * Shows the banners of two locations, the second without its pagination, and a pop-up that
 * explains shopping. The pop-up's visibility is the only state held here; the button and the
 * pop-up's onClose share one toggle.
 */
import { useWindowDimensions, View } from 'react-native';

import { Banners } from '@/components/banners/Banners';
import { EducationPopup } from '@/components/banners/EducationPopup';
import { Button } from '@/components/controls/Button';
import { BannerLocation } from '@/hooks/api/banners';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';

import { Example } from '../Example';

export function BannerCarousel() {
  // The banners are as wide as the window and are pulled 16 to the left, which makes them run from
  // edge to edge when the content around them is inset by 16. Both numbers have to fit together.
  const { width } = useWindowDimensions();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  return (
    <>
      <Example title="Shop: an explainer, a web page, a recipe">
        <View style={{ width, marginLeft: -16 }}>
          <Banners location={BannerLocation.shop} />
        </View>
      </Example>
      <Example title="Challenges, without dots">
        <View style={{ width, marginLeft: -16 }}>
          <Banners location={BannerLocation.challenges} showsPagination={false} />
        </View>
      </Example>
      <Example title="How shopping works">
        <Button onPress={() => onToggleVisibility()} title="Explain" />
        <EducationPopup isVisible={isVisible} onClose={onToggleVisibility} />
      </Example>
    </>
  );
}
