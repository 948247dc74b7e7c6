/*
 * Lets the user pick a start time in a bottom sheet with a wheel for the day and wheels for the
 * clock. TimeSelector keeps the time last turned to, and Wheels derives its positions from it.
 * Turning a wheel changes just that state; the parent hears of the time through onChange when it
 * is saved. A time that is no longer far enough ahead is replaced by the earliest possible one.
 */
import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { format } from 'date-fns/format';
import { startOfDay } from 'date-fns/startOfDay';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ClockWheels } from '@/components/controls/ClockWheels';
import { Text } from '@/components/controls/Text';
import { Wheel } from '@/components/controls/Wheel';
import { WheelPanel } from '@/components/controls/WheelPanel';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { useNow } from '@/hooks/useNow';
import { useTranslation } from '@/i18n';
import { colors, textStyles } from '@/theme';
import { describeStart } from '@/utils/livestreamStart';

interface WheelsProps {
  value: Date | undefined;
  onChange: (start: Date) => void;
  onClose: () => void;
  isDark?: boolean;
}

interface TimeSelectorProps extends WheelsProps {
  isVisible: boolean;
}

const LEAD = 300_000; // ms from now to the earliest start
const DAYS = 365; // from today, to choose from

/** When a livestream shall begin. */
export function TimeSelector({ isVisible, value, ...props }: TimeSelectorProps) {
  // Takes precedence over the value from the parent as soon as a wheel has been turned. It lives
  // here and not in Wheels, because a new key there would drop it.
  const [turnedTo, turnTo] = useState<Date>(); // kept while the sheet is closed, saved or not
  // Serves as the key of Wheels: a changed offset mounts them anew, and the list of days is made
  // again for the new local time.
  const offset = useNow(() => new Date().getTimezoneOffset()); // the wheels are made for one
  return (
    <BottomSheet
      isDark={props.isDark ?? false}
      isVisible={isVisible}
      onClose={props.onClose}
      onRequestClose={props.onClose}
      testID="ls_schedule_modal">
      <Wheels {...props} key={offset} turnTo={turnTo} value={turnedTo ?? value} />
    </BottomSheet>
  );
}

interface TurningProps extends WheelsProps {
  turnTo: (start: Date) => void;
}

function Wheels({ value, turnTo, onChange, onClose, isDark = false }: TurningProps) {
  const { t } = useTranslation();
  // Computed once per mount, so the row numbers keep meaning the same days while the wheels are
  // turned.
  const [{ earliest, today, days }] = useState(daysToCome);
  // Turning back to a time before the earliest start makes the wheels return to the earliest.
  const start = value && value > earliest ? value : earliest;
  // A start beyond the list shows the last day, row 364, but stays unchanged until a wheel is
  // turned.
  const day = Math.min(DAYS - 1, differenceInCalendarDays(start, today));
  const minutes = start.getHours() * 60 + start.getMinutes();
  // Builds the time from a day's row and the minutes since midnight: row 2 and 870 give 14:30 two
  // days after today. Setting local hours, not adding milliseconds, keeps the clock time right on
  // days when the clocks change.
  const turn = (toDay: number, toMinutes: number) => {
    const next = addDays(today, toDay);
    next.setHours(0, toMinutes);
    turnTo(next);
  };
  const color = isDark && { color: colors.white };
  return (
    <WheelPanel
      about={
        <View style={styles.about}>
          <Text style={[styles.text, color]}>{t('livestream:SET_SCHEDULE_TEXT')}</Text>
          <Text style={[textStyles.title, color]} testID="ls_schedule_modal_date">
            {describeStart(start, '|')}
          </Text>
        </View>
      }
      isDark={isDark}
      onClose={onClose}
      onSave={() => onChange(start)}
      saveTitle={t('livestream:SET_SCHEDULE')}
      testName="ls_schedule"
      title={t('livestream:LIVE_SCHEDULE_TIME')}>
      <View style={styles.days}>
        <Wheel
          index={day}
          isDark={isDark}
          label={t('livestream:SCHEDULE_PLACEHOLDER')}
          onChange={(next) => turn(next, minutes)}
          values={days}
        />
      </View>
      <ClockWheels isDark={isDark} onChange={(next) => turn(day, next)} value={minutes} />
    </WheelPanel>
  );
}

/**
 * The list begins with the day of the earliest start. At 23:57 that is 00:02 tomorrow, so today
 * then means tomorrow, and row 0 still holds a time that can be chosen.
 */
function daysToCome() {
  const earliest = new Date(Date.now() + LEAD);
  const today = startOfDay(earliest);
  const days = Array.from({ length: DAYS }, (_, day) => format(addDays(today, day), 'E, MMM d'));
  return { earliest, today, days };
}

const styles = StyleSheet.create({
  about: { alignItems: 'center', gap: 4 },
  text: { ...textStyles.text, color: colors.gray_2, textAlign: 'center' },
  days: { flex: 2, flexDirection: 'row' },
});
