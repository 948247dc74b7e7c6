import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { CloseButton } from '@/components/controls/CloseButton';
import { Text } from '@/components/controls/Text';
import { Wheel } from '@/components/controls/Wheel';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { useTranslation } from '@/i18n';
import { styling, textStyles } from '@/theme';

interface DurationWheelsProps {
  title: string;
  value: number; // minutes
  onChange: (minutes: number) => void;
  onClose: CloseOverlay;
}

interface DurationPickerProps extends DurationWheelsProps {
  isVisible: boolean;
}

/** Hours and minutes to turn to; they count once they are saved. */
export const DurationPicker = ({ isVisible, ...props }: DurationPickerProps) => (
  <BottomSheet isVisible={isVisible} onClose={props.onClose} onRequestClose={props.onClose}>
    <DurationWheels {...props} />
  </BottomSheet>
);

const twoDigits = (count: number) =>
  Array.from({ length: count }, (_, value) => String(value).padStart(2, '0'));
const minutes = twoDigits(60);

function DurationWheels({ title, value, onChange, onClose }: DurationWheelsProps) {
  const { t } = useTranslation();
  const [hour, setHour] = useState(Math.floor(value / 60));
  const [minute, setMinute] = useState(value % 60);
  // A day is enough, unless the recipe says otherwise already.
  const hours = twoDigits(Math.max(24, Math.floor(value / 60) + 1));
  return (
    <View style={styles.sheet}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <CloseButton onPress={() => onClose(false)} />
      </View>
      <View style={styles.wheels}>
        <Wheel index={hour} label={t('recipeUpload:HOURS')} onChange={setHour} values={hours} />
        <Text style={styles.title}>:</Text>
        <Wheel
          index={minute}
          label={t('recipeUpload:MINUTES')}
          onChange={setMinute}
          values={minutes}
        />
      </View>
      <Button
        onPress={() => {
          onChange(hour * 60 + minute);
          onClose(false);
        }}
        title={t('general:GENERAL_SAVE')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: styling.gap, padding: styling.margin },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...textStyles.title, flexShrink: 1 },
  wheels: { flexDirection: 'row', alignItems: 'center', gap: styling.gap },
});
