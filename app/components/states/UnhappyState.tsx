/*
 * Centres a title, with an optional picture, message and button around it, for places with nothing
 * else to show. The component holds no state: the caller passes finished texts and the button's
 * flags. Showing the picture also decides the room, as the column then takes at least 60% of the
 * window's height; without it there is just padding above and below.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { IMAGES } from '@/config/images';
import { colors, radii, styling, textStyles } from '@/theme';
import { windowHeight, windowWidth } from '@/utils/windowSize';

interface UnhappyStateProps {
  text: string;
  /**
   * An empty string counts as no message, so no blank line with its margin is left behind.
   */
  message?: string | undefined;
  showImage?: boolean;
  /**
   * Without this text no button is rendered, and `onButtonPress`, `isLoading` and `disabled` have
   * no effect.
   */
  buttonText?: string;
  onButtonPress?: () => void;
  isLoading?: boolean;
  disabled?: boolean;
  isDark?: boolean;
}

/** The message of an empty list, a failed request or a missing connection. */
export function UnhappyState({
  text,
  message,
  showImage = true,
  buttonText,
  onButtonPress,
  isLoading,
  disabled,
  isDark = false,
}: UnhappyStateProps) {
  return (
    <View style={[styles.column, showImage ? styles.page : styles.line]}>
      {showImage && <Image contentFit="contain" source={IMAGES.EMPTY} style={styles.picture} />}
      <Text style={[styles.text, isDark && styles.white]}>{text}</Text>
      {message ? <Text style={[styles.message, isDark && styles.white]}>{message}</Text> : null}
      {buttonText ? (
        <Button
          disabled={disabled}
          isLoading={isLoading}
          onPress={onButtonPress}
          style={styles.button}
          title={buttonText}
        />
      ) : null}
    </View>
  );
}

/**
 * In a window of 400 by 800 the picture is a square of 240 and the page at least 480 high.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: styling.margin },
  page: { minHeight: windowHeight * 0.6 },
  line: { paddingVertical: styling.margin }, // below what it is about, where it is in sight
  picture: { width: windowWidth * 0.6, height: windowWidth * 0.6 },
  text: { ...textStyles.title, textAlign: 'center' },
  message: { marginTop: 8, lineHeight: 20, textAlign: 'center' },
  white: { color: colors.white },
  button: { alignSelf: 'stretch', minHeight: 50, marginTop: 20, borderRadius: radii.round },
});
