/*
 * Draws one chat message as a bubble and offers a menu for it on a long press. The first entry of
 * the message's contents decides what is drawn; a shared card reports its link upwards, where a
 * ref holds it until the menu opens and takes a copy. Touches on the bubble, touches on its
 * contents and the screen reader action on the time all end in the same opening function, so its
 * check for unsent messages covers them all. A failed message also gets a retry button and a dark
 * layer over the bubble, and a tap on either sends it again.
 */
import { useRef, useState } from 'react';
import {
  ActivityIndicator,
  Pressable,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type LayoutRectangle,
} from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { retryMessage } from '@/hooks/api/chat/messageSending';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { RoomMessage } from '@/models/messages';
import type { Role } from '@/models/records';
import type { ShareLinkParams } from '@/routing/shareLinks';
import { colors, coralWords, fonts, hexAlpha, radii, styling, textStyles } from '@/theme';

import { SharedContent } from '../cards/SharedContent';
import { bubblePadding, bubbleWidth } from './bubbleSize';
import { ChatImageCard } from './ChatImageCard';
import { mediaStyles } from './media';
import { MessageCaption } from './MessageCaption';
import { MessageMenu } from './MessageMenu';
import { VideoCard } from './VideoCard';

interface MessageRowProps {
  chat: RoomMessage;
  roomId: string;
  time: string;
  myMessage: boolean;
  isContinue: boolean; // the message above has the same sender: no name, no tail
  /**
   * "admin" and "owner" both count as admin for the menu; "member" and undefined don't.
   */
  memberRole?: Role | undefined; // the viewer's, in this room
}

/** One message, as a bubble. */
export function MessageRow({
  chat,
  roomId,
  time,
  myMessage,
  isContinue,
  memberRole,
}: MessageRowProps) {
  const { t } = useTranslation();
  // The fallback for tempId only satisfies the type of retryMessage: retry can be reached only
  // from elements that are drawn for a failed message.
  const { _id, tempId = '', sender, isFailed = false, isSending = false } = chat;
  // Having no _id is what makes a message pending, so one that failed before it got an _id is
  // pending too. That's why openMenuAt looks at both flags.
  const isPending = _id === undefined;
  const retry = () => retryMessage(tempId);

  const menu = useVisibilityToggle();
  // The menu isn't rendered before it first opens.
  const [anchor, setAnchor] = useState<LayoutRectangle>();
  // A copy of the ref, taken when the menu opens. A link that is reported while the menu is open
  // reaches it at the next opening.
  const [link, setLink] = useState<ShareLinkParams>();
  // A ref, because the row doesn't have to render again.
  const shared = useRef<ShareLinkParams>(undefined);
  // Takes a point in the window. measureInWindow passes width and height as well, which are
  // ignored here, so the screen reader action anchors the menu at the top left corner of the time
  // line.
  const openMenuAt = (x: number, y: number) => {
    // Still being sent (no _id, not failed): no menu. Once it has failed the menu opens, even
    // without an _id.
    if (isPending && !isFailed) return;
    setLink(shared.current);
    // An anchor without size stands for the point itself. It is never cleared, so the menu stays
    // mounted after closing and isVisible alone hides it.
    setAnchor({ x, y, width: 0, height: 0 });
    menu.onToggleVisibility(true);
  };
  // Page coordinates don't depend on which nested element was touched, so the bubble, its contents
  // and the dark layer can share this handler.
  const openMenu = ({ nativeEvent }: GestureResponderEvent) =>
    openMenuAt(nativeEvent.pageX, nativeEvent.pageY);
  // An accessibility action carries no touch position, so this view is measured to get one.
  const foot = useRef<View>(null);

  // Also a part of style names: "own" picks styles.own and styles.ownTail, "others" picks
  // styles.others and styles.othersTail. Renaming one of these styles means changing this too.
  const side = myMessage ? 'own' : 'others';
  return (
    <View style={[styles.row, isContinue && styles.continued]} testID="message">
      <View style={[styles.line, myMessage && styles.ownLine]}>
        {isFailed && (
          <Touchable
            aria-label={t('general:GENERAL_OFFLINE_RETRY')}
            onPress={retry}
            style={styles.retry}>
            <View style={styles.retryDisc}>
              {isSending ? (
                <ActivityIndicator color={colors.white} size={15} />
              ) : (
                <Icon set="material" name="refresh" color={colors.white} size={15} />
              )}
            </View>
          </Touchable>
        )}
        <Pressable
          accessible={false} // its parts have roles of their own
          onLongPress={openMenu}
          style={[styles.bubble, styles[side]]}
          tabIndex={-1}>
          {!isContinue && <View style={[styles.tail, styles[`${side}Tail`]]} />}
          {!isContinue && isFailed && (
            <View style={[styles.tail, styles.ownTail, styles.dimmedTail]} />
          )}
          {!isContinue && !myMessage && (
            <Text numberOfLines={1} style={styles.name}>
              {sender?.displayName}
            </Text>
          )}
          <Contents
            chat={chat}
            onLink={(next) => {
              // Undefined overwrites an earlier link, so the menu doesn't get one that no longer
              // applies.
              shared.current = next;
            }}
            onLongPress={openMenu}
          />
          <View
            accessibilityActions={[{ name: 'longpress', label: t('general:GENERAL_MORE') }]}
            accessible // opens the menu for screen readers
            onAccessibilityAction={() => foot.current?.measureInWindow(openMenuAt)}
            ref={foot}
            style={styles.foot}>
            <Text style={styles.time}>{myMessage && !isFailed ? `Sent ${time}` : time}</Text>
          </View>
          {isFailed && (
            <Pressable
              aria-label={t('groups:FAILED_MESSAGE')}
              onLongPress={openMenu}
              onPress={retry}
              role="button"
              style={styles.dimmed}
            />
          )}
        </Pressable>
      </View>
      {isFailed && <Text style={styles.failure}>{t('groups:FAILED_MESSAGE')}</Text>}
      {anchor && (
        <MessageMenu
          anchor={anchor}
          chat={chat}
          isAdmin={memberRole === 'admin' || memberRole === 'owner'}
          isOwn={myMessage}
          isVisible={menu.isVisible}
          link={link}
          onClose={menu.onToggleVisibility}
          roomId={roomId}
        />
      )}
    </View>
  );
}

interface ContentsProps {
  chat: RoomMessage;
  onLink: (link: ShareLinkParams | undefined) => void;
  onLongPress: (event: GestureResponderEvent) => void;
}

/**
 * Text is a caption alone, pictures and videos are a card with a caption below, and whatever else
 * there is goes to SharedContent, the one branch that can report a link.
 */
function Contents({ chat, onLink, onLongPress }: ContentsProps) {
  // Further entries aren't drawn. There must be at least one, because its type is read right away.
  const [content] = chat.contents;
  const isPending = chat._id === undefined;
  switch (content.type) {
    case 'text':
      return <MessageCaption content={content} onLongPress={onLongPress} />;
    case 'image':
    case 'video': {
      // The annotation adds null to the declared type, so that a missing url has to be handled
      // below.
      const { url }: { url: typeof content.meta.url | null } = content.meta;
      // The url may be a plain string or an object with a uri: "a.jpg" and { uri: "a.jpg" } both
      // give "a.jpg", null gives undefined.
      const address = typeof url === 'string' ? url : url?.uri;
      // Without an address the empty box takes the card's place, in the same size, and the caption
      // still follows. When only the address changes, the card stays mounted and keeps its state,
      // which VideoCard needs for its preview.
      const media = address ? { url: address, onLongPress } : null;
      return (
        <>
          {!media && <Picture source={null} style={mediaStyles.box} />}
          {media && content.type === 'image' && <ChatImageCard {...media} isPending={isPending} />}
          {media && content.type === 'video' && (
            <VideoCard {...media} isUploading={chat.isSending === true} />
          )}
          <MessageCaption content={content} onLongPress={onLongPress} />
        </>
      );
    }
    default:
      return <SharedContent content={content} onLink={onLink} />;
  }
}

/**
 * Width and height of the tail. The offset and the border widths must stay equal, or the tail
 * comes apart from the bubble.
 */
const TAIL = 8;
/**
 * Shared by the bubble and the dark layer on it, so that their round corners coincide.
 */
const CORNER = 12;

/**
 * A tail is a box without size: its coloured top border meets a transparent side border
 * diagonally, which leaves a triangle. The bubble's corner beside it is square, also in continued
 * messages that have no tail. In the dimmed tail, dimmedTail must come after ownTail in the style
 * array for its colour to win.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: styling.margin, paddingTop: 6, paddingBottom: 4 },
  continued: { paddingTop: 0 }, // messages of one sender stand closer together
  line: { flexDirection: 'row', alignItems: 'flex-end' },
  ownLine: { justifyContent: 'flex-end' },
  bubble: {
    gap: 4,
    maxWidth: bubbleWidth,
    padding: bubblePadding,
    borderRadius: CORNER,
  },
  own: { borderTopRightRadius: 0, backgroundColor: colors.red_14 },
  others: { borderTopLeftRadius: 0, backgroundColor: colors.white },
  tail: {
    position: 'absolute',
    top: 0,
    width: 0,
    height: 0,
    borderTopWidth: TAIL,
  },
  ownTail: {
    right: -TAIL,
    borderRightWidth: TAIL,
    borderTopColor: colors.red_14,
    borderRightColor: colors.transparent,
  },
  othersTail: {
    left: -TAIL,
    borderLeftWidth: TAIL,
    borderTopColor: colors.white,
    borderLeftColor: colors.transparent,
  },
  name: { ...textStyles.text, color: coralWords, fontFamily: fonts.lato.bold },
  foot: { alignSelf: 'flex-end' },
  time: { ...textStyles.small, color: colors.gray_2 },
  dimmed: {
    ...StyleSheet.absoluteFill,
    borderRadius: CORNER,
    borderTopRightRadius: 0,
    backgroundColor: colors.black + hexAlpha[25],
  },
  dimmedTail: { borderTopColor: colors.black + hexAlpha[25] },
  retry: { alignItems: 'center', justifyContent: 'flex-end' },
  retryDisc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: radii.round,
    backgroundColor: colors.gray_11,
  },
  failure: { ...textStyles.small, marginTop: 2, textAlign: 'right', color: colors.red_17 },
});
