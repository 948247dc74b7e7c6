import { useEffect, useState, type ComponentType } from 'react';
import { AppState } from 'react-native';

/**
 * Renders the root component once the app is in the foreground. For a push message iOS starts the
 * app in the background, root component included, maybe on a locked phone where the login token
 * can't be read.
 */
export const onceInForeground = (open: () => ComponentType) => () => {
  if (AppState.currentState !== 'background') return open();
  const opened = new Promise<ComponentType>((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve(open());
    });
  });
  return function Unseen() {
    const [App, setApp] = useState<ComponentType>();
    useEffect(() => void opened.then((loaded) => setApp(() => loaded)), []);
    return App && <App />;
  };
};
