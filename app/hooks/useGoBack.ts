import { useNavigation } from '@react-navigation/native';

/** Goes back one screen, once: a second tap that lands while the screen is leaving does nothing. */
export function useGoBack() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
}
