/*
 * Builds the menu of a message from what the user may do with it, and asks in a second sheet how a
 * sent message should be deleted. Copying works on the text or on a short link, which useShortLink
 * requests once the menu is visible. Pinning and deleting go to the message actions of the room,
 * while a message without an id is dropped locally by its temporary id.
 */
import { useEffect, useState } from 'react';
import type { LayoutRectangle } from 'react-native';

import { ActionSheet, type ActionSheetOption } from '@/components/overlay/ActionSheet';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { MenuAt, type MenuOption } from '@/components/overlay/Menu';
import { useMessageActions } from '@/hooks/api/chat/messageActions';
import { dropMessage } from '@/hooks/api/chat/messageSending';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { readableCaption, type RoomMessage } from '@/models/messages';
import { generateBranchUrl, type ShareLinkParams } from '@/routing/shareLinks';
import { copyWithToast } from '@/services/copyWithToast';

interface MessageMenuProps {
  chat: RoomMessage;
  roomId: string;
  isOwn: boolean;
  isAdmin: boolean;
  link: ShareLinkParams | undefined; // to the shared content
  anchor: LayoutRectangle;
  isVisible: boolean;
  onClose: CloseOverlay;
}

/** The menu of a message. One that was never sent can only be deleted here. */
export function MessageMenu(props: MessageMenuProps) {
  const { chat, roomId, isOwn, isAdmin, link, ...menu } = props;
  const { t } = useTranslation();
  // The id is empty for a message that was never sent. No option reaches act in that case: pinning
  // requires an id, and so does opening the delete sheet.
  const act = useMessageActions(roomId, chat._id ?? '');
  const sheet = useVisibilityToggle();
  const url = useShortLink(link, menu.isVisible);

  // Only the first content is read, because composeContents puts the text there and leaves the
  // others without.
  const text = readableCaption(chat.contents[0]);
  // Options that don't apply become false and are filtered out before the menu gets the list. The
  // link option is missing until its url has arrived.
  const options: (MenuOption | false | undefined)[] = [
    Boolean(text) && {
      label: t('share:SHARE_COPY_TEXT'),
      icon: { set: 'material', name: 'content-copy' },
      onPress: () => copyWithToast(text),
    },
    url !== undefined && {
      label: t('share:SHARE_COPY_LINK'),
      icon: { set: 'material', name: 'link' },
      onPress: () => copyWithToast(url),
    },
    isAdmin &&
      Boolean(chat._id) &&
      (chat.pinned?.at
        ? {
            label: t('groups:UNPIN_MESSAGE'),
            icon: { set: 'material', name: 'push-pin' },
            onPress: () => act('unpin'),
          }
        : {
            label: t('groups:PIN_MESSAGE'),
            icon: { set: 'material', name: 'push-pin' },
            onPress: () => act('pin'),
          }),
    {
      label: t('general:GENERAL_DELETE'),
      icon: { set: 'material', name: 'delete' },
      isWarning: true,
      // The id decides: a sent message opens the sheet with the choices, an unsent one is dropped
      // at once.
      onPress: () => (chat._id ? sheet.onToggleVisibility(true) : dropMessage(chat.tempId ?? '')),
    },
  ];
  // Offered to the message's owner and to admins. Others get only the deletion for themselves.
  const forEveryone: ActionSheetOption = {
    label: t('groups:DELETE_FOR_EVERYONE'),
    isWarning: true,
    onPress: () => act('deleteForEveryone'),
  };
  // The sheet is a sibling of the menu, not its child, so it can be open after the menu has
  // closed.
  return (
    <>
      <MenuAt {...menu} options={options.filter((option) => typeof option === 'object')} />
      <ActionSheet
        isVisible={sheet.isVisible}
        onClose={sheet.onToggleVisibility}
        options={[
          ...(isOwn || isAdmin ? [forEveryone] : []),
          { label: t('groups:DELETE_FOR_ME'), isWarning: true, onPress: () => act('deleteForMe') },
        ]}
      />
    </>
  );
}

/** Created when the menu opens, because most links are never copied. */
function useShortLink(link: ShareLinkParams | undefined, isWanted: boolean) {
  // The link is stored with its url, so an answer for an earlier link isn't shown for the current
  // one. They are compared by identity: a link object rebuilt on every render would never match.
  const [made, setMade] = useState<{ link: ShareLinkParams; url: string }>();
  const url = made && made.link === link ? made.url : undefined;
  // Does nothing without a link, while the menu is hidden or once a url is there. If no url comes
  // back, nothing is stored, and the next opening tries again.
  useEffect(() => {
    if (!link || !isWanted || url) return;
    void generateBranchUrl(link).then((short) => {
      if (short) setMade({ link, url: short });
    });
  }, [link, isWanted, url]);
  return url;
}
