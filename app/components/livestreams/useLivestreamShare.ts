/*
 * Builds the link, chat message and text for sharing a livestream and passes them to the general
 * share sheet. The kind of sharing decides the link's target screen, the wording and the picture.
 */
import type { ShareOverlayProps } from '@/components/share/ShareOverlay';
import { useShareSheet } from '@/components/share/useShareSheet';
import type { Livestream } from '@/models/records';
import { getDeeplinkParamsLivestream } from '@/routing/shareLinks';

/** The share sheet of a replay, or of a stream that its host invites to. */
export function useLivestreamShare(
  stream: Livestream,
  as: 'replay' | 'invitation',
  look: Pick<ShareOverlayProps, 'isDark' | 'staysHere' | 'imageUri'> = {}
) {
  // The look is spread first, so the fields set here win. An invitation replaces a given imageUri
  // with the stream's thumbnail, while a replay keeps the caller's.
  const { id, title, thumbnail, user } = stream;
  const isReplay = as === 'replay';
  return useShareSheet({
    ...look,
    id,
    link: getDeeplinkParamsLivestream(
      stream,
      isReplay ? 'Livestream Replay' : 'Livestream Audience'
    ),
    chat: { contents: [{ type: 'liveStream', meta: { id: String(id), caption: title } }] },
    message: isReplay
      ? `Watch ${user?.name ?? ''} livestream replay on Vemora!`
      : `${user?.name ?? ''} is LIVE about ${title} on Vemora NOW, don't miss it! `,
    ...(!isReplay && { imageUri: thumbnail }),
    type: 'livestream',
  });
}
