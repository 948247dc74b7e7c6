/*
 * Lays the offered kinds side by side as menu items, each an icon above its translated label. A
 * press hands the type of that kind to the parent. The panel keeps no state and does not hide
 * itself, so opening and closing it is left to the parent.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import { colors, floating, styling, textStyles } from '@/theme';
import { windowWidth } from '@/utils/windowSize';

import { ReactionIcon } from './ReactionIcon';
import type { ReactionKind, ReactionType } from './reactionKinds';

interface ReactionPickerProps {
  kinds: readonly ReactionKind[];
  onChoose: (type: ReactionType) => void;
  style?: StyleProp<ViewStyle>; // its position above the button that opens it
}

/** The reactions to choose from, on a small panel that floats above the page. */
export function ReactionPicker({ kinds, onChoose, style }: ReactionPickerProps) {
  // Whether an item may shrink depends on the translated label, so it can differ between
  // languages. A label with a space can wrap onto its second line, while a single word keeps its
  // width.
  const { t } = useTranslation();
  return (
    <View role="menu" style={[styles.panel, style]}>
      {kinds.map((kind) => (
        <Touchable
          key={kind.type}
          onPress={() => onChoose(kind.type)}
          role="menuitem"
          style={[styles.reaction, t(kind.label).includes(' ') && styles.narrowed]}
          testID={`reaction_${kind.type}`}>
          <ReactionIcon kind={kind} size={28} />
          <Text numberOfLines={2} style={styles.label}>
            {t(kind.label)}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The width is worked out once, when the module loads. It is the window less a margin on both
 * sides, but at most 350: with a margin of 16, a window of 320 would give 288 and one of 400 would
 * give 350.
 */
const styles = StyleSheet.create({
  panel: {
    ...floating,
    position: 'absolute',
    zIndex: 1,
    flexDirection: 'row',
    width: Math.min(windowWidth - 2 * styling.margin, 350),
    padding: 4,
    borderRadius: 20,
  },
  reaction: {
    alignItems: 'center',
    flexGrow: 1,
    gap: 5,
    paddingHorizontal: 3,
    paddingVertical: 8,
  },
  narrowed: { flexShrink: 1 }, // on narrow screens a label of two words wraps
  label: { ...textStyles.small, color: colors.gray_2, textAlign: 'center' },
});
