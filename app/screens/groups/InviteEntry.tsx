import { useState } from 'react';

import { ShareOverlay } from '@/components/share/ShareOverlay';
import { useInviteLink } from '@/hooks/api/joining';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { ChatRoomDetail } from '@/models/records';
import { genRanHex } from '@/utils/numbers';

import { GroupEntry } from './GroupEntry';

/** Shares a link to the room, for as long as one can be made. */
export function InviteEntry({ room }: { room: ChatRoomDetail }) {
  const url = useInviteLink(room);
  return url === undefined ? null : <Invitation key={url} title={room.title} url={url} />;
}

function Invitation({ url, title = '' }: { url: string; title: string | undefined }) {
  const { t } = useTranslation();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  const [id] = useState(() => genRanHex(12)); // of the tag that stands for the link
  return (
    <>
      <GroupEntry
        icon="link"
        onPress={() => onToggleVisibility(true)}
        title={t('groups:INVITE_GROUP_TITLE')}
      />
      <ShareOverlay
        chat={{
          contents: [
            {
              type: 'text',
              meta: { caption: `<##>${id}<##>` },
              tags: [{ id, type: 'link', meta: { caption: url, url } }],
            },
          ],
        }}
        isVisible={isVisible}
        message={`Join ${title} group on Vemora!`}
        onClose={onToggleVisibility}
        title={t('groups:INVITE_GROUP_TITLE')}
        type="group"
        url={url}
      />
    </>
  );
}
