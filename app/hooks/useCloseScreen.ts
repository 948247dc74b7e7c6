import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/** Closes the screen that asks, also while others cover it: those stay. */
export function useCloseScreen() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  return () => {
    const target = navigation.getState()?.key;
    if (target) navigation.dispatch({ ...StackActions.pop(), source, target });
  };
}
