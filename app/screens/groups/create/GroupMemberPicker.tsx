import { useState } from 'react';

import { useCreatorSearch } from '@/hooks/api/search';
import type { RoomMember, User } from '@/models/records';

import { PeoplePicker } from '../PeoplePicker';
import type { ChangeGroup } from './useGroupForm';

interface GroupMemberPickerProps {
  members: RoomMember[];
  change: ChangeGroup;
}

/** Chooses the first members of a new group. */
export function GroupMemberPicker({ members, change }: GroupMemberPickerProps) {
  const [text, setText] = useState('');
  const found = useCreatorSearch(text);
  return (
    <PeoplePicker
      chosen={members}
      found={{ ...found, data: found.data.map(asMember) }}
      onChangeText={setText}
      onChoose={(chosen) => change({ members: chosen })}
      text={text}
    />
  );
}

const asMember = ({ id, user_name, name, avatar }: User): RoomMember => ({
  id: String(id),
  username: user_name,
  displayName: name,
  picture: avatar ?? '',
});
