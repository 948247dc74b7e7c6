import { getTranslation } from '@/i18n';

import { showToast } from './toast';

/**
 * Opens the system's settings. In a browser that isn't possible, so a toast says where they are.
 */
export const openSystemSettings = (open: () => Promise<unknown>) =>
  open().catch(() =>
    showToast({ type: 'info', message: getTranslation().t('general:GENERAL_OWN_SETTINGS') })
  );
