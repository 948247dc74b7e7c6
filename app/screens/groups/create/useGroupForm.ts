/*
 * Keeps the values of a new group while the user goes through the steps, and holds the rules for
 * them. The hook supplies the fields, the way to change them and a count of the filled parts;
 * `findMissing` judges a single step, and `groupOf` turns the fields into what is sent. `groupOf`
 * checks nothing itself, so the steps have to be judged before it.
 */
import type { NewGroup } from '@/hooks/api/chat/createGroup';
import { useFormValues, type ChangeForm } from '@/hooks/useFormValues';
import type { RoomMember } from '@/models/records';

export interface CreateGroupFields {
  name: string;
  description: string[];
  picture: string; // its address after the upload
  members: RoomMember[];
  purposes: string[]; // their texts, in the order chosen
  otherPurpose: { text: string; isSelected: boolean };
}

export type Step = 'details' | 'preview' | 'purpose' | 'members';

export type ChangeGroup = ChangeForm<CreateGroupFields>;

const empty: CreateGroupFields = {
  name: '',
  description: [],
  picture: '',
  members: [],
  purposes: [],
  otherPurpose: { text: '', isSelected: false },
};

/**
 * Must equal the number of conditions in `filled` below, which is counted up to this total.
 */
export const FORM_PARTS = 5;
const LEAST_MEMBERS = 2;

const isWritten = (text: string) => text.trim() !== '';

export function useGroupForm() {
  const { values: fields, latest, change } = useFormValues(empty);
  const { name, picture, purposes, description, members } = fields;
  // Each condition that holds counts as one. A name, a picture and a single member give 2, as one
  // member is below the minimum.
  const filled = [
    isWritten(name),
    picture !== '',
    purposes.length > 0,
    description.some(isWritten),
    members.length >= LEAST_MEMBERS,
  ].filter(Boolean).length;
  return { fields, change, latest, filled };
}

/** What is still missing in a step. `isDescribing`: a description was typed, but not added yet. */
export function findMissing(step: Step, fields: CreateGroupFields, isDescribing = false) {
  // Returns the key of the first thing missing, or undefined if the step is complete, so the order
  // of the checks decides which message comes first.
  const { name, picture, description, purposes, otherPurpose, members } = fields;
  switch (step) {
    case 'details':
      if (picture === '') return 'createGroup:LACKS_PICTURE';
      if (!isWritten(name)) return 'createGroup:LACKS_NAME';
      return isDescribing || description.some(isWritten)
        ? undefined
        : 'createGroup:LACKS_DESCRIPTION';
    case 'preview':
      return undefined;
    case 'purpose':
      // A ticked box needs a text even if given purposes are chosen as well. An unticked one is
      // ignored, whatever its text.
      if (otherPurpose.isSelected)
        return isWritten(otherPurpose.text) ? undefined : 'createGroup:LACKS_OTHER_PURPOSE';
      return purposes.length > 0 ? undefined : 'createGroup:LACKS_PURPOSE';
    case 'members':
      if (members.length >= LEAST_MEMBERS) return undefined;
      return members.length === 0 ? 'createGroup:LACKS_MEMBERS' : 'createGroup:LACKS_SECOND_MEMBER';
  }
}

/**
 * Blank description lines are dropped, ids go from text to number ('17' becomes 17), and the own
 * purpose comes last, only if ticked.
 */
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
