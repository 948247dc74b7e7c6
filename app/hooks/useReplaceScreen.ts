import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

import type { RouteName, RouteParams } from '@/routing/routes';

/** Puts another screen in the place of the one that asks, also while others cover it. */
export function useReplaceScreen() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  return <Name extends RouteName>(name: Name, params: RouteParams[Name]) => {
    const target = navigation.getState()?.key;
    if (target) navigation.dispatch({ ...StackActions.replace(name, params), source, target });
  };
}
