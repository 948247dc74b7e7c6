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
  // The people for an earlier text don't stay: a tap could choose the wrong one.
  const found = useCreatorSearch(text);
  return (
    <PeoplePicker
      chosen={members}
      found={{
        ...found,
        data: found.data.map(asMember),
        onVisibleRows(rows, isAtTop) {
          const people = found.data.filter(({ id }) => rows.some((row) => row.id === String(id)));
          found.onVisibleRows(people, isAtTop);
        },
      }}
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
