import { useEffect, useState, type ComponentType } from 'react';
import { AppState } from 'react-native';

/**
 * The root component for when somebody comes in. For a push iOS starts the app unseen, root component
 * and all, maybe on a locked phone that doesn't let it read who is signed in.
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
