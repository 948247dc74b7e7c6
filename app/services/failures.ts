import { onlineManager } from '@tanstack/react-query';

import { getTranslation } from '@/i18n';

import { showToast } from './toast';

/** Tells the user what failed, or that there is no connection when that is why. */
export function showFailure(message = getTranslation().t('general:GENERAL_API_ERROR')) {
  const text = onlineManager.isOnline()
    ? message
    : getTranslation().t('general:GENERAL_OFFLINE_TEXT');
  showToast({ type: 'danger', message: text });
}
