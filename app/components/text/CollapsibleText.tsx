import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { colors, fonts } from '@/theme';

const LINES = 3;

interface CollapsibleTextProps {
  message: string;
  fontSize?: number;
  lineHeight?: number;
}

/** A text of at most three lines until the reader asks for more. */
export function CollapsibleText({ message, fontSize = 14, lineHeight = 17 }: CollapsibleTextProps) {
  const { t } = useTranslation();
  const { isVisible: isExpanded, onToggleVisibility } = useVisibilityToggle();
  const text = message.trim();
  const [measured, setMeasured] = useState({ text: '', isLong: false });
  const isLong = measured.text === text && measured.isLong;
  const style = { fontSize, lineHeight };
  return (
    <View>
      <Text numberOfLines={isExpanded ? undefined : LINES} style={style}>
        {text}
      </Text>
      {measured.text !== text && (
        // A copy out of sight tells how many lines the whole text takes, so the visible one never jumps.
        <View aria-hidden style={styles.outOfSight}>
          <Text
            onLayout={({ nativeEvent: { layout } }) =>
              setMeasured({ text, isLong: layout.height > (LINES + 0.5) * lineHeight })
            }
            style={style}>
            {text}
          </Text>
        </View>
      )}
      {isLong && (
        <Touchable hitSlop={10} onPress={onToggleVisibility} style={styles.switch}>
          <Text style={styles.switchText}>
            {t(isExpanded ? 'general:GENERAL_SEE_LESS' : 'general:GENERAL_SEE_MORE')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  outOfSight: { height: 0, overflow: 'hidden' },
  switch: { alignSelf: 'flex-end' },
  switchText: { color: colors.green_4, fontFamily: fonts.lato.bold, fontSize: 13 },
});
