/*
 * Joins a menu entry with the draft sheet of its kind: `useCreation` supplies both the press
 * handler and the sheet, and gets `leave` so that what follows can wait for the menu to close.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { CreateEntry } from '@/components/create/CreateEntry';
import type { CreationKind } from '@/components/create/creations';
import { useCreation } from '@/components/create/useCreation';

interface MenuEntryProps {
  kind: CreationKind;
  leave: (then: () => void) => void; // closes the menu first
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function MenuEntry({ kind, leave, ...entry }: MenuEntryProps) {
  const { onPress, draftSheet } = useCreation(kind, { leave });
  return (
    <>
      <CreateEntry {...entry} kind={kind} onPress={onPress} />
      {draftSheet}
    </>
  );
}
