import type { ReactNode } from 'react';
import { InputAccessoryView } from 'react-native';

/** Controls on top of the keyboard, for the field whose `inputAccessoryViewID` is this id. */
export const KeyboardBar = ({ id, children }: { id: string; children: ReactNode }) => (
  <InputAccessoryView nativeID={id}>{children}</InputAccessoryView>
);
