import type { ReactNode, RefCallback } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/controls/IconButton';
import { Text } from '@/components/controls/Text';
import { colors, fonts, radii, styling, textStyles } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';

import { StreamHint } from './StreamHint';
import { GROUND } from './StreamShade';

interface RoundSwitchProps {
  icon: (IconGlyph & { set: 'material' })['name'];
  label: string;
  labelOpacity: Animated.Value;
  onPress: () => void;
  disabled?: boolean;
  testID?: string;
  buttonRef?: RefCallback<View>;
}

/** A control at the left of the host's picture; what it is for can be read for a while. */
export const RoundSwitch = ({
  icon,
  label,
  labelOpacity,
  buttonRef,
  ...button
}: RoundSwitchProps) => (
  <View style={styles.row}>
    <View collapsable={false} ref={buttonRef}>
      <IconButton
        {...button}
        color={colors.white}
        disc={GROUND}
        icon={{ set: 'material', name: icon }}
        label={label}
      />
    </View>
    <Animated.View aria-hidden style={[styles.ground, { opacity: labelOpacity }]}>
      <Text style={styles.label}>{label}</Text>
    </Animated.View>
  </View>
);

interface SwitchColumnProps {
  children: ReactNode;
  hint: string;
  hintOpacity: Animated.Value;
}

/** The buttons below each other, in two columns on small phones. */
export const SwitchColumn = ({ children, hint, hintOpacity }: SwitchColumnProps) => (
  <>
    <View style={styles.column}>{children}</View>
    <StreamHint opacity={hintOpacity} style={styles.hint}>
      {hint}
    </StreamHint>
  </>
);

const styles = StyleSheet.create({
  column: {
    flex: 1,
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    gap: 8,
    marginTop: styling.gap,
    paddingHorizontal: styling.margin - 2, // the discs begin at the margin
  },
  hint: { position: 'absolute', right: 0, bottom: 0, left: 0 }, // leaves no gap after fading out
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  ground: {
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderRadius: radii.round,
    backgroundColor: GROUND,
  },
  label: { ...textStyles.text, color: colors.white, fontFamily: fonts.lato.bold },
});
