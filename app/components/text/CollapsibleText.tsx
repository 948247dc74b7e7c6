import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { measureOnce } from '@/platform/measureOnce';

import { LinkedText } from './LinkedText';

interface CollapsibleTextProps {
  message: string;
  fontSize?: number;
  lineHeight?: number;
  lines?: number;
  linesWithSwitch?: number; // shows "See More" from this number of lines on
  isPlain?: boolean; // without links, which would catch the swipes that scroll the page
  onExpand?: () => void;
}

/** A text of a few lines until the reader asks for more. Web addresses in it can be tapped. */
export function CollapsibleText({
  message,
  fontSize = 14,
  lineHeight = 20,
  lines = 3,
  linesWithSwitch = lines + 1,
  isPlain = false,
  onExpand,
}: CollapsibleTextProps) {
  const { t } = useTranslation();
  const { isVisible: isExpanded, onToggleVisibility } = useVisibilityToggle();
  const text = message.trim();
  const [measured, setMeasured] = useState({ text: '', isLong: false });
  const isLong = measured.text === text && measured.isLong;
  const style = { fontSize, lineHeight };
  const shown = (
    <Text numberOfLines={isExpanded ? undefined : lines} style={style}>
      {isPlain ? text : <LinkedText>{text}</LinkedText>}
    </Text>
  );
  return (
    <View style={isPlain && styles.plain}>
      {isPlain ? <View style={styles.untouched}>{shown}</View> : shown}
      {measured.text !== text && (
        // A copy out of sight tells how many lines the whole text takes, so the visible one never jumps.
        <View aria-hidden style={styles.outOfSight}>
          <Text
            {...measureOnce((height) =>
              setMeasured({ text, isLong: height > (linesWithSwitch - 0.5) * lineHeight })
            )}
            style={style}>
            {text}
          </Text>
        </View>
      )}
      {isLong && (
        <Button
          onPress={() => {
            if (!isExpanded) onExpand?.();
            onToggleVisibility();
          }}
          style={styles.switch}
          title={t(isExpanded ? 'general:GENERAL_SEE_LESS' : 'general:GENERAL_SEE_MORE')}
          variant="link"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  plain: { pointerEvents: 'box-none' },
  untouched: { pointerEvents: 'none' },
  outOfSight: { height: 0, overflow: 'hidden' },
  switch: { alignSelf: 'flex-end' },
});
