import { useState } from 'react';

import { IconButton } from '@/components/controls/IconButton';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';

/** Masks a password field; the icon for its right end shows the text and hides it again. */
export function useSecureInput() {
  const { t } = useTranslation();
  const [isSecure, setSecure] = useState(true);
  const icon = (
    <IconButton
      aria-pressed={!isSecure}
      color={colors.gray_11}
      icon={{ set: 'material', name: isSecure ? 'visibility' : 'visibility-off' }}
      label={t('general:GENERAL_SHOW_PASSWORD')}
      onPress={() => setSecure(!isSecure)}
      size={22}
    />
  );
  return { isSecure, icon };
}
