import { useFetchRoomChats } from '@/hooks/api/roomChats';
import { useGetGroupInfo } from '@/hooks/api/rooms';
import type { ScreenProps } from '@/routing/routes';

import { GroupChat } from './GroupChat';

/** A chat room of the user's. */
export function GroupChatContainer({ route }: ScreenProps<'Group Chat'>) {
  const { id } = route.params;
  const { data: room } = useGetGroupInfo(id);
  const { chats, onEndReached } = useFetchRoomChats(id);
  return <GroupChat fetchMore={onEndReached} messages={chats} room={room} roomId={id} />;
}
