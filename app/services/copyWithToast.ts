/*
 * Shows the success toast only once copyText has resolved; a rejected copy is swallowed and shows
 * nothing.
 */
import { getTranslation } from '@/i18n';
import { copyText } from '@/platform/clipboard';

import { showToast } from './toast';

/** Copies a text and shows a toast. */
export function copyWithToast(text: string) {
  copyText(text).then(
    () =>
      showToast({
        type: 'success',
        message: getTranslation().t('general:GENERAL_COPIED_TO_CLIPBOARD'),
      }),
    () => {}
  );
}
