import { createContext, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';

/** A text in a field of the wizard that isn't in the form yet. */
export interface TypedText {
  isOpen: () => boolean; // not in the form yet
  commit: () => unknown; // if one is running already, waits for it
  /** Set if the page must not go on before the user has finished in this field. */
  holder?: RefObject<View | null> | undefined;
}

interface WizardPageValue {
  typedTexts: Set<TypedText>;
  page: ScrollView | null;
  isShown: boolean; // and not the last step
  /** Whether the page may go on. A field that has to be finished first scrolls into view. */
  isFree: () => Promise<boolean>;
}

/** What the steps of the wizard know about the page that they are on. */
export const WizardPage = createContext<WizardPageValue>({
  typedTexts: new Set(),
  page: null,
  isShown: true,
  isFree: () => Promise.resolve(true),
});
