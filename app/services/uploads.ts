/** Uploads files of this device to the storage. */
import { rootS3Bucket } from '@/config/addresses';
import { Eloquent } from '@/models/eloquent';
import type { SelectedVideo, StoredVideo } from '@/models/forms';
import type { UploadTicket } from '@/models/resources';
import { s3Upload } from '@/platform/files';
import { processVideo } from '@/platform/processVideo';
import { limitConcurrency } from '@/utils/limitConcurrency';
import { isWebAddress } from '@/utils/webAddress';

import { mixpanel } from './analytics';
import { retryUntilAnswered } from './retryUntilAnswered';
import { onSignOut } from './session';

const image = { extention: 'jpg', contentType: 'image/jpg' };

const USED_TICKET = 403; // status, also of one that is too old

type Kind = Pick<SelectedVideo, 'extention' | 'contentType'>;

/** Fetches an upload ticket, prepares the file and uploads it. Resolves to its public address. */
async function storeOne({ extention, contentType }: Kind, file: string, isVideo = false) {
  const askTicket = async () =>
    (await retryUntilAnswered(() => Eloquent.FileUpload.getUploadURL({ extention, contentType })))
      .data;
  const ticket = await askTicket();
  const ready = isVideo ? await processVideo(file) : file;
  const send = async ({ url, filename }: UploadTicket) => {
    const { status } = await s3Upload(url, ready, isVideo ? 'video/mp4' : 'image/jpeg');
    return { status, filename };
  };
  const first = await send(ticket).catch(() => undefined);
  // Retries once: the storage may have been busy, or the phone changed networks. A ticket works
  // once, so each try fetches a new one; the first may be used up although its reply got lost.
  const isFinal = first && first.status < 500 && first.status !== USED_TICKET;
  const { status, filename } = isFinal ? first : await send(await askTicket());
  if (status < 200 || status > 299) throw new Error(`The storage refused a file (${status})`);
  return rootS3Bucket + filename;
}

/** More uploads at once would share a slow line until the last ones time out. */
const inTurn = () => limitConcurrency(3, storeOne);
let store = inTurn();
onSignOut('uploads', () => {
  store = inTurn(); // the next user's uploads don't wait for this user's
});

export const uploadImage = (file: string) => store(image, file);

/** Files that are uploaded already keep their address. `onStored` is called after each upload. */
export const uploadImages = (
  files: readonly string[],
  onStored?: (file: string, address: string) => void
) =>
  Promise.all(
    files.map(async (file) => {
      if (isWebAddress(file)) return file;
      mixpanel.timeEvent('image_upload');
      const address = await uploadImage(file);
      mixpanel.track('image_upload');
      onStored?.(file, address);
      return address;
    })
  );

/** The same for a video. */
export async function uploadVideos(video: SelectedVideo | StoredVideo | '' | null | undefined) {
  if (!video) return null;
  if (!('extention' in video)) return video.uri;
  mixpanel.timeEvent('video_upload');
  const address = await store(video, video.uri, true);
  mixpanel.track('video_upload');
  return address;
}
