import { useNavigation } from '@react-navigation/native';

/** Goes back one screen, once: a second tap during the transition would close another one. */
export function useGoBack() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
}
