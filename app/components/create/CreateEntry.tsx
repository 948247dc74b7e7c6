/*
 * Draws one row with an icon in a disc, a translated title and whatever the caller adds after it.
 * Icon, title and test ID are looked up by `kind` in `creations`, while what a press does is left
 * to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import { colors, radii, styling, textStyles } from '@/theme';

import { creations, type CreationKind } from './creations';

interface CreateEntryProps {
  kind: CreationKind;
  onPress: () => void;
  children?: ReactNode; // after the title
  style?: StyleProp<ViewStyle>;
}

/** The row of something that can be created. */
export function CreateEntry({ kind, onPress, children, style }: CreateEntryProps) {
  const { t } = useTranslation();
  // `title` is a translation key, not a text, so it has to go through `t` before it is shown.
  const { title, icon, testID } = creations[kind];
  return (
    <Touchable onPress={onPress} style={[styles.row, style]} testID={testID}>
      <View style={styles.disc}>
        <Icon {...icon} color={colors.white} size={22} />
      </View>
      <View style={styles.texts}>
        <Text style={textStyles.reading}>{t(title)}</Text>
        {children}
      </View>
    </Touchable>
  );
}

/**
 * `minHeight` in `row` overrides the one from `Touchable`, whose own style is applied first.
 * `texts` wraps, so children that don't fit beside the title move below it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    minHeight: 60,
    paddingHorizontal: styling.margin,
    backgroundColor: colors.white,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: radii.round,
    backgroundColor: colors.red_1,
  },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: styling.gap },
});
