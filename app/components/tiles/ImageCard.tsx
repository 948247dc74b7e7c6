/*
 * Shows a tappable picture with an optional name of up to two lines, and hands the id back to the
 * caller, who decides what a tap opens.
 */
import { StyleSheet } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { fonts, styling } from '@/theme';

interface ImageCardProps {
  id: number;
  image: string;
  name?: string;
  width?: number;
  onPress: (id: number) => void;
}

/**
 * The height and the corners are fixed by the theme. Another `width` makes the card narrower or
 * wider, but not taller.
 */
const { width: usualWidth, height, borderRadius } = styling.horizontalRecipeCard;

/** A picture with a name, for brands and cooks. */
export function ImageCard({ id, image, name, width = usualWidth, onPress }: ImageCardProps) {
  // The ternary keeps a blank name from being rendered as a bare string outside a `Text`, which
  // React Native doesn't allow.
  return (
    <Touchable aria-label={name} onPress={() => onPress(id)} style={{ width }}>
      <Picture source={image} style={styles.picture} />
      {name ? (
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  picture: { height, marginVertical: 15, borderRadius },
  name: { fontFamily: fonts.lato.bold, fontSize: 13 },
});
