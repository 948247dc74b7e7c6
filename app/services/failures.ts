import { onlineManager } from '@tanstack/react-query';

import { getTranslation } from '@/i18n';
import { failureOf } from '@/models/http';

import { submitSentry } from './crashReports';
import { showToast } from './toast';

/** Shows a toast about a failure, or about the lost connection if that is the reason. */
export function showFailure(message = getTranslation().t('general:GENERAL_API_ERROR')) {
  const text = onlineManager.isOnline()
    ? message
    : getTranslation().t('general:GENERAL_OFFLINE_TEXT');
  showToast({ type: 'danger', message: text });
}

/** Reports an error unless it is a refusal or a lost connection, which are expected. */
export function reportUnexpectedError(tag: string, error: unknown) {
  if (failureOf(error)) return;
  submitSentry(tag, error);
  if (__DEV__) console.error(error);
}
