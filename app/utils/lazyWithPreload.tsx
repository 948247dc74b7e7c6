import { use, type ComponentType } from 'react';

import { loadCode } from './loadCode';

/**
 * A component whose code loads when it first renders, or earlier with `preload`. Inside a page it
 * has a `Suspense` with what users see until then: in a browser without connection that is long.
 */
export function lazyWithPreload<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loading: Promise<ComponentType<Props>> | undefined;
  let Component: ComponentType<Props> | undefined;
  const start = () => {
    loading ??= loadCode(load).then((loaded) => (Component = loaded));
    return loading;
  };

  function Opened(props: Props) {
    const Ready = Component ?? use(start());
    return <Ready {...props} />;
  }
  Opened.preload = () => {
    start().catch(() => {}); // the error is reported when it renders
  };
  return Opened;
}
