import { useState } from 'react';

import { useNewMemberSearch } from '@/hooks/api/search';
import type { RoomMember } from '@/models/records';

import { PeoplePicker } from '../PeoplePicker';
import type { ChangeGroup } from './useGroupForm';

interface GroupMemberPickerProps {
  members: RoomMember[];
  change: ChangeGroup;
}

/** Chooses the first members of a new group. */
export function GroupMemberPicker({ members, change }: GroupMemberPickerProps) {
  const [text, setText] = useState('');
  const found = useNewMemberSearch(text);
  return (
    <PeoplePicker
      chosen={members}
      found={found}
      onChangeText={setText}
      onChoose={(chosen) => change({ members: chosen })}
      text={text}
    />
  );
}
