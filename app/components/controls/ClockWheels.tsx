/*
 * Splits a number of minutes over two wheels and joins it again when either turns. The caller
 * keeps the value and has to pass back what `onChange` reports.
 */
import { useTranslation } from '@/i18n';
import { colors, textStyles } from '@/theme';

import { Text } from './Text';
import { Wheel } from './Wheel';

interface ClockWheelsProps {
  value: number; // minutes
  onChange: (minutes: number) => void;
  hours?: number;
  isDark?: boolean;
}

/**
 * Labels count from "00" to one below `count`, so a label's position equals its number and can
 * serve as the wheel's index.
 */
const numbersBelow = (count: number) =>
  Array.from({ length: count }, (_, value) => String(value).padStart(2, '0'));

/** Wheels for hours and minutes, to choose a time of day or a duration. */
export function ClockWheels({ value, onChange, hours = 24, isDark = false }: ClockWheelsProps) {
  const { t } = useTranslation();
  // 135 minutes give hour 2 and minute 15; turning the hours to 3 reports 195. The value must stay
  // below `hours * 60`, or the hour has no row.
  const hour = Math.floor(value / 60);
  const minute = value % 60;
  return (
    <>
      <Wheel
        index={hour}
        isDark={isDark}
        label={t('recipeUpload:HOURS')}
        onChange={(next) => onChange(next * 60 + minute)}
        values={numbersBelow(hours)}
      />
      <Text style={[textStyles.title, isDark && { color: colors.white }]}>:</Text>
      <Wheel
        index={minute}
        isDark={isDark}
        label={t('recipeUpload:MINUTES')}
        onChange={(next) => onChange(hour * 60 + next)}
        values={numbersBelow(60)}
      />
    </>
  );
}
