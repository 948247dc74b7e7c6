import { useGetRoomMembers } from '@/hooks/api/chat/roomMembers';

import { GroupDetailsPage, type GroupDetailsProps } from './GroupDetailsPage';
import { MembersHeading } from './GroupHeader';

/** What a member sees of the room. */
export const GroupChatDetailMember = (props: GroupDetailsProps) => (
  <GroupDetailsPage
    {...props}
    members={useGetRoomMembers(props.detail.id)}
    membersHeading={<MembersHeading count={props.detail.memberCount} />}
  />
);
