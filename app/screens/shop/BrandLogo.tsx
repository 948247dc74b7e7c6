/*
 * Shows a brand's logo from its file name, which is joined to a base address and turned into the
 * address of a thumbnail. The picture is built first and then either returned bare or wrapped in a
 * Touchable.
 */
import { StyleSheet } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Touchable } from '@/components/controls/Touchable';
import { brandPortalSellerUrl } from '@/config/addresses';
import { colors, styling } from '@/theme';
import { namedTransformation } from '@/utils/namedTransformation';

interface BrandLogoProps {
  file: string;
  /**
   * Undefined while the brand is still being fetched, as in BrandRecipesContainer; the label is
   * then empty.
   */
  name?: string | undefined;
  onPress?: () => void;
}

/** In the middle of a header. */
export function BrandLogo({ file, name = '', onPress }: BrandLogoProps) {
  const logo = (
    <Picture
      fit="contain"
      label={name}
      source={namedTransformation(brandPortalSellerUrl + file, 'n_image_list_thumbnail').uri}
      style={styles.logo}
    />
  );
  // Without an action the logo takes no presses.
  if (!onPress) return logo;
  return (
    <Touchable aria-label={name} onPress={onPress} style={styles.touch}>
      {logo}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  touch: { alignSelf: 'center' },
  logo: {
    alignSelf: 'center',
    width: 2 * styling.touch,
    height: styling.touch,
    backgroundColor: colors.transparent,
  },
});
