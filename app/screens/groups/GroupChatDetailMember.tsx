import { useGetRoomMembers } from '@/hooks/api/chat/roomMembers';

import { GroupDetailsPage, type GroupDetailsProps } from './GroupDetailsPage';
import { MembersHeading } from './GroupHeader';

/** The room's page for members. */
export const GroupChatDetailMember = (props: GroupDetailsProps) => (
  <GroupDetailsPage
    {...props}
    members={useGetRoomMembers(props.detail.id)}
    membersHeading={<MembersHeading count={props.detail.memberCount} />}
  />
);
