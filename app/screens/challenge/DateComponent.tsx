/*
 * Turns a type and a count into a small rounded label with an icon, or into nothing. The switch
 * picks icon, colours and translated text, and the local Chip draws them.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { dateTypeChip } from '@/config/constants';
import { fill, useTranslation } from '@/i18n';
import { colors, fonts, radii, textStyles } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';
import type { DateChip } from '@/utils/challengeTimeLeft';

/**
 * Says when a challenge starts or ends, or that it is over. Renders nothing if it won't end soon.
 */
export function DateComponent({ type, count }: DateChip) {
  const { t } = useTranslation();
  switch (type) {
    case dateTypeChip.active:
      return null;
    case dateTypeChip.starting:
      return (
        <Chip color={colors.green_3} icon={{ set: 'material', name: 'info' }}>
          {fill(t('challenge:CHALLENGE_STARTING_IN'), { value: count })}
        </Chip>
      );
    // A count of 0 has a text of its own, as a sentence about 0 would read oddly; a count of 3 is
    // filled into the general one.
    case dateTypeChip.ending:
      return (
        <Chip icon={{ set: 'material', name: 'schedule' }}>
          {count === 0
            ? t('challenge:CHALLENGE_ENDING_TODAY')
            : fill(t('challenge:CHALLENGE_ENDING_IN'), { value: count })}
        </Chip>
      );
    // Takes whatever type is not named above, so a new type would read as completed until it gets
    // its own case.
    default:
      return (
        <Chip iconColor={colors.green_3} icon={{ set: 'material', name: 'check-circle' }}>
          {t('challenge:CHALLENGE_COMPLETED')}
        </Chip>
      );
  }
}

interface ChipProps {
  icon: IconGlyph;
  color?: string; // of the whole chip
  /**
   * Has an effect only where color is not given.
   */
  iconColor?: string;
  children: string;
}

/**
 * A given color paints the icon and also turns the background green, whichever colour it is. With
 * iconColor alone the background stays grey.
 */
const Chip = ({ icon, color, iconColor = colors.gray_2, children }: ChipProps) => (
  <View style={[styles.chip, color !== undefined && styles.green]}>
    <Icon {...icon} color={color ?? iconColor} size={14} />
    <Text style={styles.text}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: radii.round,
    backgroundColor: colors.gray_12,
  },
  green: { backgroundColor: colors.green_6 },
  text: { ...textStyles.small, fontFamily: fonts.lato.bold, color: colors.gray_3 },
});
