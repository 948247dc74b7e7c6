import { use, type ComponentType } from 'react';

import { loadCode } from './loadCode';

/**
 * A component whose code loads when it first renders, or earlier with `preload`. Inside a page it
 * has a `Suspense` with what users see until then: in a browser without connection that is long.
 * `loaded` returns it if other components have brought its code: React shows a spinner for 300 ms at
 * least, even if there is nothing to wait for.
 */
export function lazyWithPreload<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  loaded?: () => ComponentType<Props> | undefined
) {
  let loading: Promise<ComponentType<Props>> | undefined;
  let Component: ComponentType<Props> | undefined;
  const start = () => {
    loading ??= loadCode(load).then((component) => (Component = component));
    return loading;
  };
  const ready = () => (Component ??= loaded?.());

  function Opened(props: Props) {
    const Ready = ready() ?? use(start());
    return <Ready {...props} />;
  }
  Opened.preload = () => {
    start().catch(() => {}); // the error is reported when it renders
  };
  return Opened;
}
