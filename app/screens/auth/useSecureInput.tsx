import { useState } from 'react';

import { Icon } from '@/components/controls/Icon';
import { Touchable } from '@/components/controls/Touchable';
import { colors } from '@/theme';

/** Masks a password field; the icon for its right end shows the text and hides it again. */
export function useSecureInput() {
  const [isSecure, setSecure] = useState(true);
  const icon = (
    <Touchable
      aria-label="Show password"
      aria-pressed={!isSecure}
      hitSlop={12}
      onPress={() => setSecure(!isSecure)}
      style={{ paddingHorizontal: 15 }}>
      <Icon
        set="ionicons"
        name={isSecure ? 'eye-outline' : 'eye-off-outline'}
        color={colors.gray_11}
        size={22}
      />
    </Touchable>
  );
  return { isSecure, icon };
}
