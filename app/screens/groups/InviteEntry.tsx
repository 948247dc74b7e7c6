/*
 * Offers a room's invitation link for sharing, both as a chat message and as a plain address. The
 * row and its share sheet are mounted when the hook delivers an address.
 */
import { useState } from 'react';

import { ShareOverlay } from '@/components/share/ShareOverlay';
import { useInviteLink } from '@/hooks/api/chat/joining';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { makeLink, writeMark } from '@/models/messages';
import type { ChatRoomDetail } from '@/models/records';

import { GroupEntry } from './GroupEntry';

/** Shares a link to the room. Hidden until there is one. */
export function InviteEntry({ room }: { room: ChatRoomDetail }) {
  const url = useInviteLink(room);
  // The key ties the inner component to the address. It builds its link once per mount, so a new
  // address needs a new mount.
  return url === undefined ? null : <Invitation key={url} title={room.title} url={url} />;
}

/**
 * The default title keeps the word "undefined" out of the message for a room without one.
 */
function Invitation({ url, title = '' }: { url: string; title: string | undefined }) {
  const { t } = useTranslation();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  // Kept in state so that the mark in the caption and the entry in tags come from the same link on
  // each render.
  const [link] = useState(() => makeLink(url));
  return (
    <>
      <GroupEntry
        icon="link"
        onPress={() => onToggleVisibility(true)}
        title={t('groups:INVITE_GROUP_TITLE')}
      />
      <ShareOverlay
        chat={{
          contents: [{ type: 'text', meta: { caption: writeMark(link) }, tags: [link] }],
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
