import { useState } from 'react';

import { Icon } from '@/components/controls/Icon';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';

/** Masks a password field; the icon for its right end shows the text and hides it again. */
export function useSecureInput() {
  const { t } = useTranslation();
  const [isSecure, setSecure] = useState(true);
  const icon = (
    <Touchable
      aria-label={t('general:GENERAL_SHOW_PASSWORD')}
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
