import { createContext, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';

/** A text in one of the wizard's fields that the form doesn't have yet. */
export interface TypedText {
  isOpen: () => boolean; // it hasn't been taken over yet
  commit: () => unknown; // or waits for what is under way
  /** The field, if the page doesn't go on before the user is done with it. */
  holder?: RefObject<View | null> | undefined;
}

interface WizardPageValue {
  typedTexts: Set<TypedText>;
  page: ScrollView | null;
  isShown: boolean; // and not the last step
  /** Whether no field holds the page. One that does comes into view. */
  isFree: () => Promise<boolean>;
}

/** What the steps of the wizard know about the page that they are on. */
export const WizardPage = createContext<WizardPageValue>({
  typedTexts: new Set(),
  page: null,
  isShown: true,
  isFree: () => Promise.resolve(true),
});
