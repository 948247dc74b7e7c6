/*
 * Renders a text and an emphasised link as one pressable line, so a tap on either part calls
 * `onPress`.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';

import { authStyles } from './authStyles';

interface LinkLineProps {
  text: string;
  link: string;
  onPress: () => void;
  /**
   * Comes last for both parts, so its colour wins over theirs. A false value is allowed and
   * changes nothing.
   */
  textStyle?: StyleProp<TextStyle>;
}

/** A question and the way on behind it. The whole line can be pressed. */
export function LinkLine({ text, link, onPress, textStyle }: LinkLineProps) {
  // Trimming and then adding one space gives a single gap, whether or not the translation ends
  // with a blank.
  return (
    <Touchable onPress={onPress} role="link" style={styles.line}>
      <Text style={[authStyles.text, styles.text, textStyle]}>
        {text.trimEnd()} <Text style={[authStyles.link, textStyle]}>{link}</Text>
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  line: { alignSelf: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
});
