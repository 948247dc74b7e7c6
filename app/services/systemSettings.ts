import { getTranslation } from '@/i18n';

import { showToast } from './toast';

/** Leads to settings of the system. A browser has no way there, so the user is told where to look. */
export const openSystemSettings = (open: () => Promise<unknown>) =>
  open().catch(() =>
    showToast({ type: 'info', message: getTranslation().t('general:GENERAL_OWN_SETTINGS') })
  );
