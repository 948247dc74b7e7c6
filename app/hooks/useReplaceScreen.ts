import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

import type { RouteName, RouteParams } from '@/routing/routes';

/** Replaces this screen by another one, also while others cover it. */
export function useReplaceScreen() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  return <Name extends RouteName>(name: Name, params: RouteParams[Name]) => {
    const target = navigation.getState()?.key;
    if (target) navigation.dispatch({ ...StackActions.replace(name, params), source, target });
  };
}
