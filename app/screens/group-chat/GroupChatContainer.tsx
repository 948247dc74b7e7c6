import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { retryRoom } from '@/hooks/api/chat/messageSending';
import { ReadSince } from '@/hooks/api/readSince';
import { useFetchRoomChats } from '@/hooks/api/chat/roomChats';
import { useUpdateLastSeen } from '@/hooks/api/chat/roomReading';
import { findRoom, useGetGroupInfo } from '@/hooks/api/chat/rooms';
import { useGoBack } from '@/hooks/useGoBack';
import { useLeaveWhenMissing } from '@/hooks/useLeaveWhenMissing';
import { useReturnToApp } from '@/hooks/useReturnToApp';
import { useTimedEvent } from '@/hooks/useTimedEvent';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routing/routes';

import { GroupChat } from './GroupChat';
import type { Unseen } from './MessageList';
import { OnboardingPopup } from './OnboardingPopup';

/** A chat room of the user's. While it is in front, what is said there counts as read. */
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
  const { unread = 0, haveReadUntil } = room?.member ?? {};
  const isNew = status === 'active' && !onboard?.group && role !== 'owner';

  // What was unread when the room came in front stays marked until it is left.
  const [unseen, setUnseen] = useState<Unseen>();
  if (!isFocused && unseen) setUnseen(undefined);
  if (isFocused && room) {
    if (!unseen) setUnseen({ since: haveReadUntil, until: undefined });
    else if (!unseen.until && haveReadUntil && haveReadUntil !== unseen.since) {
      setUnseen({ ...unseen, until: haveReadUntil });
    }
  }

  const updateLastSeen = useUpdateLastSeen(id);
  const onSeen = useEffectEvent(() => void updateLastSeen());
  const onLeave = useEffectEvent(() => {
    if (!isNew) void updateLastSeen();
  });
  const isThere = isFocused && room !== undefined;
  useEffect(() => {
    if (!isThere) return undefined;
    onSeen();
    return () => onLeave();
  }, [isThere, isNew, role, status]);
  const openedAt = useRef(Infinity); // a room's screen stays when its tab is left
  useEffect(() => {
    if (!isFocused) return;
    openedAt.current = Date.now();
    retryRoom(id);
  }, [isFocused, id]);

  const [isAtEnd, setAtEnd] = useState(true);
  const newest = list.chats.find(({ _id }) => _id)?._id;
  const onNews = useEffectEvent(() => {
    if (isThere && isAtEnd && AppState.currentState !== 'background') void updateLastSeen();
  });
  useEffect(() => {
    if (unread > 0) onNews();
  }, [isAtEnd, unread]);
  useEffect(() => onNews(), [newest]); // what the socket has missed isn't counted here
  // Who comes back from another app enters the room anew: it may not know yet what was said meanwhile.
  useReturnToApp(() => {
    if (!isThere) return;
    setUnseen(undefined);
    void updateLastSeen();
  });

  // Where nothing tells yet how the user stands in the room, it may be closed to them.
  const isClosed = !known || (isNew && role === 'member');
  const state = !known && list.state === 'filled' ? 'loading' : list.state;
  return (
    <ReadSince value={openedAt}>
      <GroupChat
        known={known}
        list={isClosed ? { ...list, state, chats: [] } : list}
        onScroll={setAtEnd}
        room={room}
        roomId={id}
        unseen={unseen}
      />
      {room && <OnboardingPopup goBack={goBack} isVisible={isNew && isFocused} room={room} />}
    </ReadSince>
  );
}
