/*
 * Gathers the state of one room for GroupChat: the room, its messages, what was unread, and where
 * the list is scrolled to. From the user's membership it works out whether the messages have to be
 * withheld and whether the onboarding popup is due. Messages are marked as read only while they
 * can really be seen, which takes focus, a loaded room, a visible list and a position at its end.
 * Gaining focus also notes the time for FreshSince and calls retryRoom.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';

import { retryRoom } from '@/hooks/api/chat/messageSending';
import { useFetchRoomChats } from '@/hooks/api/chat/roomChats';
import { findRoom, useGetGroupInfo } from '@/hooks/api/chat/rooms';
import { FreshSince } from '@/hooks/api/cache/staleTime';
import { useGoBack } from '@/hooks/useGoBack';
import { useLeaveWhenMissing } from '@/hooks/useLeaveWhenMissing';
import { useTimedEvent } from '@/hooks/useTimedEvent';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routing/routes';

import { GroupChat } from './GroupChat';
import type { Line } from './MessageLine';
import { keyOf } from './MessageList';
import { OnboardingPopup } from './OnboardingPopup';
import { useMarkAsRead } from './useMarkAsRead';
import { useScrollToNews } from './useScrollToNews';
import { useUnseen } from './useUnseen';

/** One of the user's chat rooms. */
export function GroupChatContainer({ route }: ScreenProps<'Group Chat'>) {
  const { id } = route.params;
  const { t } = useTranslation();
  const goBack = useGoBack();
  const isFocused = useIsFocused();
  const { data: room, isMissing } = useGetGroupInfo(id);
  const list = useFetchRoomChats(id);
  useLeaveWhenMissing(isMissing, t('groups:CONTENT_UNAVAILABLE'));
  useTimedEvent('groupchat', room ? { gc_name: room.title, gc_id: id } : null);

  const known = room ?? findRoom(id);
  const { status, role, onboard } = known?.member ?? {};
  // An active admin without the onboarding is new too and gets the popup, but keeps the messages,
  // as isClosed asks for the role of a plain member.
  const isNew = status === 'active' && !onboard?.group && role !== 'owner';
  // Until the membership has loaded, the room may turn out to be closed to the user.
  const isClosed = !known || (isNew && role === 'member');
  // The chats are withheld below while the membership is unknown, so a filled list is reported as
  // loading instead of as filled without rows.
  const state = !known && list.state === 'filled' ? 'loading' : list.state;

  const messages = useRef<FlatList<Line>>(null);
  // Offset 0 is the newest message, because the list is inverted.
  const toNewest = () => messages.current?.scrollToOffset({ offset: 0, animated: false });
  const unseen = useUnseen(room, isFocused);
  // A key rather than the message, so that a new object for the same message compares as equal;
  // undefined while there are no messages.
  const newest = list.chats[0] && keyOf(list.chats[0]);
  const visit = { room, newest, isFocused, entry: route.params, toNewest };
  const { isAtEnd, setAtEnd } = useScrollToNews(id, visit);
  const isShown = !isNew && (state === 'filled' || state === 'empty');
  const isReading = isFocused && room !== undefined && isShown && isAtEnd;
  useMarkAsRead(id, { room, chats: list.chats, isReading });

  const openedAt = useRef(Infinity); // a room's screen stays mounted when its tab is left
  useEffect(() => {
    // Losing focus leaves the old time in place. Coming back, or a change of id while focused,
    // sets a new one and retries again.
    if (!isFocused) return;
    openedAt.current = Date.now();
    retryRoom(id);
  }, [isFocused, id]);

  return (
    <FreshSince value={openedAt}>
      <GroupChat
        known={known}
        list={isClosed ? { ...list, state, chats: [] } : list}
        messages={messages}
        onScroll={setAtEnd}
        onSent={toNewest}
        room={room}
        roomId={id}
        unseen={unseen}
      />
      {room && <OnboardingPopup goBack={goBack} isVisible={isNew && isFocused} room={room} />}
    </FreshSince>
  );
}
