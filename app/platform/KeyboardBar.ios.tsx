import type { ReactNode } from 'react';
import { InputAccessoryView } from 'react-native';

/** Controls above the keyboard, for fields with this `inputAccessoryViewID`. */
export const KeyboardBar = ({ id, children }: { id: string; children: ReactNode }) => (
  <InputAccessoryView nativeID={id}>{children}</InputAccessoryView>
);
