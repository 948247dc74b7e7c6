import { createContext, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';

/** A text in a field of the wizard that isn't in the form yet. */
export interface TypedText {
  isOpen: () => boolean; // not in the form yet
  commit: () => unknown; // or waits for a commit that is running
  /** The field, if the page has to wait until the user has finished there. */
  holder?: RefObject<View | null> | undefined;
}

interface WizardPageValue {
  typedTexts: Set<TypedText>;
  page: ScrollView | null;
  isShown: boolean; // and not the last step
  /** Whether no field keeps the page waiting. If one does, it scrolls into view. */
  isFree: () => Promise<boolean>;
}

/** What the steps of the wizard know about the page that they are on. */
export const WizardPage = createContext<WizardPageValue>({
  typedTexts: new Set(),
  page: null,
  isShown: true,
  isFree: () => Promise.resolve(true),
});
