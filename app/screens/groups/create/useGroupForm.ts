import { useRef, useState } from 'react';

import type { NewGroup } from '@/hooks/api/chat/createGroup';
import type { RoomMember } from '@/models/records';

export interface CreateGroupFields {
  name: string;
  description: string[];
  picture: string; // where it is stored
  members: RoomMember[];
  purposes: string[]; // as they were worded, in the order chosen
  otherPurpose: { text: string; isSelected: boolean };
}

export type ChangeGroup = (fields: Partial<CreateGroupFields>) => void;

const empty: CreateGroupFields = {
  name: '',
  description: [],
  picture: '',
  members: [],
  purposes: [],
  otherPurpose: { text: '', isSelected: false },
};

export const FORM_PARTS = 5;
export const LEAST_MEMBERS = 2;

const isWritten = (text: string) => text.trim() !== '';

export function useGroupForm() {
  const [fields, setFields] = useState(empty);
  const latest = useRef(fields); // a press may take over a text and need it at once
  const change: ChangeGroup = (changed) => {
    latest.current = { ...latest.current, ...changed };
    setFields(latest.current);
  };
  const { name, picture, purposes, description, members } = fields;
  const filled = [
    isWritten(name),
    picture !== '',
    purposes.length > 0,
    description.some(isWritten),
    members.length >= LEAST_MEMBERS,
  ].filter(Boolean).length;
  return { fields, change, latest, filled };
}

/** Whether the first page says all that a group needs; a description may still be in its field. */
export const isDescribed = (
  { name, picture, description }: CreateGroupFields,
  isDescribing = false
) => isWritten(name) && picture !== '' && (isDescribing || description.some(isWritten));

export const hasPurpose = ({ purposes, otherPurpose }: CreateGroupFields) =>
  otherPurpose.isSelected ? isWritten(otherPurpose.text) : purposes.length > 0;

export const groupOf = ({ name, description, picture, members, ...more }: CreateGroupFields) =>
  ({
    name,
    description: description.filter(isWritten),
    picture,
    members: members.map(({ id, username, displayName, picture: face }) => ({
      id: Number(id),
      username,
      displayName,
      picture: face,
    })),
    purposes: [...more.purposes, ...(more.otherPurpose.isSelected ? [more.otherPurpose.text] : [])],
  }) satisfies NewGroup;
