/*
 * Lets hours and minutes be turned on wheels in a bottom sheet. The turned value stays in local
 * state and reaches the caller through onChange only on saving, while closing passes nothing on.
 */
import { useState } from 'react';

import { ClockWheels } from '@/components/controls/ClockWheels';
import { WheelPanel } from '@/components/controls/WheelPanel';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { useTranslation } from '@/i18n';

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

function DurationWheels({ title, value, onChange, onClose }: DurationWheelsProps) {
  const { t } = useTranslation();
  // Only the first value is taken over; a later change of the prop doesn't move the wheels while
  // they are mounted.
  const [duration, setDuration] = useState(value);
  // The range of hours comes from the value passed in, not from the turned one, so it stays put
  // during turning. 1500 minutes give 25 + 1 = 26, and 90 minutes stay at 24.
  return (
    <WheelPanel
      onClose={() => onClose(false)}
      onSave={() => onChange(duration)}
      saveTitle={t('general:GENERAL_SAVE')}
      title={title}>
      <ClockWheels
        hours={Math.max(24, Math.floor(value / 60) + 1)} // more if the recipe takes longer
        onChange={setDuration}
        value={duration}
      />
    </WheelPanel>
  );
}
