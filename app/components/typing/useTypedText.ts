import { use, useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';
import type { View } from 'react-native';

import { KEYBOARD_BAR } from '@/components/submission/DoneBar';
import { useBlurEffect } from '@/hooks/useBlurEffect';
import { afterPress } from '@/platform/afterPress';
import { onKeyboardGone } from '@/platform/keyboard';

import { WizardPage } from './wizardPage';

/**
 * A text that is being typed. `takeOver` gets it once, whatever comes first: the field, the screen
 * or the app loses focus, the field is unmounted, the keyboard closes, or one of the buttons is
 * pressed.
 */
export function useTypedText(
  first: string,
  takeOver: (text: string) => unknown,
  holder?: RefObject<View | null>
) {
  const { typedTexts } = use(WizardPage);
  const typed = useRef<string | undefined>(first);
  const taking = useRef<unknown>(undefined);
  const [text, setText] = useState(first);
  const type = (next: string) => {
    typed.current = next;
    setText(next);
  };
  const commit = () => {
    const taken = typed.current;
    if (taken !== undefined) {
      typed.current = undefined; // cleared first, so that nothing is added twice
      setText('');
      taking.current = takeOver(taken);
    }
    return taking.current;
  };
  const commitNow = useEffectEvent(commit);
  const commitWritten = () => typed.current && commit();
  const commitWhenGone = useEffectEvent(commitWritten);
  useBlurEffect(commitWritten);
  useEffect(() => {
    const entry = {
      isOpen: () => typed.current !== undefined,
      commit: () => commitNow(),
      holder,
    };
    typedTexts.add(entry);
    const stop = onKeyboardGone(() => commitWhenGone());
    return () => {
      typedTexts.delete(entry);
      stop();
      commitNow(); // on phones, a button that removes the field doesn't blur it first
    };
  }, [typedTexts, holder]);

  return {
    text,
    type,
    commit,
    inputProps: {
      inputAccessoryViewID: KEYBOARD_BAR,
      onBlur: () => void afterPress().then(commit),
      onChangeText: type,
      value: text,
    },
  };
}
