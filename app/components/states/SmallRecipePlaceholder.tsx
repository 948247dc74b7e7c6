import { StyleSheet, View } from 'react-native';

import { styling } from '@/theme';
import { windowWidth } from '@/utils/windowSize';

import { PlaceholderLine } from './PlaceholderLine';
import { PlaceholderMedia } from './PlaceholderMedia';

interface SmallRecipePlaceholderProps {
  orientation?: 'horizontal' | 'vertical';
}

/** Stands for a recipe's tile: in a row of tiles, or in a grid of two columns. */
export function SmallRecipePlaceholder({
  orientation = 'horizontal',
}: SmallRecipePlaceholderProps) {
  const isHorizontal = orientation === 'horizontal';
  return (
    <View>
      <PlaceholderMedia
        style={isHorizontal ? styling.horizontalRecipeCard : styling.verticalRecipeCard}
      />
      <PlaceholderLine style={styles.name} />
    </View>
  );
}

const styles = StyleSheet.create({
  name: { width: windowWidth * 0.3, marginTop: styling.globalSpacing },
});
