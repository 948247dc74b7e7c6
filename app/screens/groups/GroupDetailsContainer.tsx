import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { FailedPage } from '@/components/states/FailedPage';
import { LoadingPage } from '@/components/states/LoadingPage';
import { useGetGroupInfo } from '@/hooks/api/chat/rooms';
import { useGoBack } from '@/hooks/useGoBack';
import type { ScreenProps } from '@/routing/routes';

import { GroupChatDetailAdmin } from './GroupChatDetailAdmin';
import { GroupChatDetailMember } from './GroupChatDetailMember';

/** A room's description and members. Admins have a page of their own, as soon as they are one. */
export function GroupDetailsContainer({ route }: ScreenProps<'Group Chat'>) {
  const { data: detail, refetch, hasFailed } = useGetGroupInfo(route.params.id);
  const isRemoved = detail?.member.status === 'removed';
  const goBack = useGoBack();
  const leave = useEffectEvent(goBack);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isRemoved && isFocused) leave(); // to the chat, which shows a notice
  }, [isRemoved, isFocused]);

  if (!detail) return hasFailed ? <FailedPage onRetry={refetch} /> : <LoadingPage />;
  const View = detail.member.role === 'member' ? GroupChatDetailMember : GroupChatDetailAdmin;
  return <View detail={detail} refetchRoomDetail={refetch} />;
}
