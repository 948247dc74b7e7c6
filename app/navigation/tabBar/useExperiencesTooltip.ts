import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { localStorageKeys } from '@/config/storageKeys';
import { store, useAppSelector } from '@/store';
import { toggleExperiencesTooltip } from '@/store/indicators';
import { setLocalStorage } from '@/utils/storage';

function hide() {
  if (store.getState().indicators.showExperiencesTooltip) {
    store.dispatch(toggleExperiencesTooltip());
  }
}

/** The bubble above the Experiences button. It counts as seen only when the user closes it. */
export function useExperiencesTooltip() {
  const navigation = useNavigation(); // of the screen that holds the tabs
  const isFocused = useIsFocused(); // or it would lie over whatever covers the tabs
  const isOn = useAppSelector(
    ({ indicators }) => indicators.showExperiencesTooltip && !indicators.showMiniTour
  );
  useEffect(() => {
    const stopListening = navigation.addListener('blur', hide);
    return () => {
      stopListening();
      hide();
    };
  }, [navigation]);
  const onClose = () => {
    // A screen that opens above the tabs closes it too.
    if (navigation.isFocused()) setLocalStorage(localStorageKeys.hasSeenExperiencesTooltip, true);
    hide();
  };
  return { isVisible: isOn && isFocused, onClose };
}
