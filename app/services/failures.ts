import { onlineManager } from '@tanstack/react-query';

import { getTranslation } from '@/i18n';
import { failureOf } from '@/models/http';

import { submitSentry } from './crashReports';
import { showToast } from './toast';

/** Tells the user what failed, or that there is no connection when that is why. */
export function showFailure(message = getTranslation().t('general:GENERAL_API_ERROR')) {
  const text = onlineManager.isOnline()
    ? message
    : getTranslation().t('general:GENERAL_OFFLINE_TEXT');
  showToast({ type: 'danger', message: text });
}

/** A refusal or a lost connection is no fault of the app; anything else that went wrong is. */
export function reportUnexpectedError(tag: string, error: unknown) {
  if (failureOf(error)) return;
  submitSentry(tag, error);
  if (__DEV__) console.error(error);
}
