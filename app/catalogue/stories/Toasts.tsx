/*
 * Fires toasts from two places, the page itself and an open bottom sheet, to compare how they
 * appear over each. Toasts go through a service call and need no state here; the one toggle
 * belongs to the sheet.
 */
import { View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { showToast } from '@/services/toast';

import { Example } from '../Example';
import { useSamples } from '../useSamples';

export function Toasts() {
  const { text } = useSamples();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  // Built once and rendered both on the page and in the sheet. The type doubles as key and button
  // title.
  const buttons = (['success', 'danger', 'warning', 'info'] as const).map((type) => (
    <Button
      key={type}
      onPress={() => showToast({ type, message: text })}
      title={type}
      variant="outline"
    />
  ));
  return (
    <>
      <Example title="Over the page">{buttons}</Example>
      <Example title="Over a sheet">
        <Button onPress={() => onToggleVisibility()} title="Open" />
        <BottomSheet isVisible={isVisible} onClose={onToggleVisibility}>
          <View style={{ gap: 10, padding: 20 }}>
            {buttons}
            <Button
              onPress={() => {
                // The toast is requested while the sheet is still open, and the closing follows in
                // the same press.
                showToast({ type: 'success', message: text });
                // An explicit false, so this press can only ask for closing.
                onToggleVisibility(false);
              }}
              title="Tell and close"
            />
          </View>
        </BottomSheet>
      </Example>
    </>
  );
}
