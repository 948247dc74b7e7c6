/*
 * Supplies the handlers behind the share sheet's buttons. Work on a picture runs through
 * withPicture, which handles the lock and failures for both Instagram and saving; sharing to a
 * room has a lock of its own. The other actions start at once and keep no state.
 */
import { sendMessages } from '@/hooks/api/chat/messageSending';
import { secondTapOver, useOneAtATime } from '@/hooks/useOneAtATime';
import { getTranslation, type TextKey } from '@/i18n';
import { addWatermark } from '@/platform/addWatermark';
import { openAppSettings } from '@/platform/appSettings';
import { shareTo } from '@/platform/directShare';
import { requestSavePermission, savePhoto } from '@/platform/gallery';
import { platformName } from '@/platform/platformName';
import { openShareSheet } from '@/platform/systemShare';
import { openGroup } from '@/routing/openGroup';
import { mixpanel } from '@/services/analytics';
import { copyWithToast } from '@/services/copyWithToast';
import { submitSentry } from '@/services/crashReports';
import { showToast } from '@/services/toast';

import type { ChatSharePayload, ShareOverlayProps } from './ShareOverlay';
import type { ShareTarget } from './targets';

const savedText =
  platformName === 'ios'
    ? 'recipeUpload:RECIPE_SAVED_TO_CAMERA_ROLL'
    : 'recipeUpload:RECIPE_SAVED_TO_GALLERY';

const tell = (type: 'success' | 'danger', text: TextKey) =>
  showToast({ type, message: getTranslation().t(text) });

/**
 * Swallows rejections of the share calls, so that one of them failing causes no unhandled
 * rejection.
 */
const nothing = () => {};

/** What the buttons of the share sheet do; `isSaving` while a picture gets its watermark. */
export function useShareActions({
  url,
  imageUri,
  type,
  message,
  onClose,
  staysHere = false,
}: ShareOverlayProps) {
  const { isRunning: isSaving, run } = useOneAtATime();
  // Separate from the picture lock, so sending to a room doesn't show the saving panel.
  const sending = useOneAtATime();
  const text = `${message}\n\n`;

  // A press while earlier picture work is running is dropped by run. Anything the work throws ends
  // in the same place: a crash report under the given tag and one failure toast.
  const withPicture = (tag: string, work: (picture: string) => Promise<void>) =>
    void run(async () => {
      if (!imageUri) return;
      try {
        await work(imageUri);
      } catch (error) {
        submitSentry(tag, error);
        tell('danger', 'toast:TOAST_FAILED_IMAGE_SAVE');
      }
    });

  return {
    isSaving,

    shareToRoom: (roomId: string, { contents }: ChatSharePayload) =>
      void sending.run(async () => {
        // Not awaited, so the sheet closes without waiting for the message to be delivered.
        void sendMessages(roomId, contents);
        onClose(false);
        if (staysHere) tell('success', 'share:SHARE_SENT');
        else openGroup(roomId);
        // Keeps the lock a little longer, so the second tap of a double tap doesn't send the
        // message again.
        await secondTapOver();
      }),

    shareToApp({ app, via }: ShareTarget) {
      const track = () => mixpanel.track('share_content', { content_type: type, share_via: via });
      if (app === 'instagram') {
        withPicture('ShareOverlay.@onPressInstagram', async (picture) => {
          // Tracking comes after the watermark, so a picture that could not be prepared is not
          // counted as a share.
          const data = await addWatermark(picture, 'data');
          track();
          shareTo(app, { url: data, type: 'image/*' }).catch(nothing);
        });
      } else {
        track();
        // Facebook gets the link alone; the other apps also get the message.
        shareTo(app, app === 'facebook' ? { url } : { url, message: text }).catch(nothing);
      }
    },

    shareElsewhere() {
      openShareSheet(text, url).catch(nothing);
    },

    copyLink() {
      copyWithToast(url ?? '');
      mixpanel.track('copy_link');
    },

    save: () =>
      withPicture('ShareOverlay.@onSaveImage', async (picture) => {
        // Asked before the watermark is made, so a refusal costs no image work. A blocked
        // permission shows a toast and opens the settings a second later; any other refusal ends
        // silently.
        const permission = await requestSavePermission();
        if (permission === 'blocked') {
          tell('danger', 'share:SHARE_STORAGE_PERMISSION');
          setTimeout(() => openAppSettings().catch(nothing), 1000);
        }
        if (permission !== 'granted') return;
        await savePhoto(await addWatermark(picture, 'file'));
        // Reached only once savePhoto has resolved; a rejection jumps to the failure toast in
        // withPicture.
        tell('success', savedText);
      }),
  };
}
