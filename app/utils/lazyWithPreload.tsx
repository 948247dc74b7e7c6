import { use, type ComponentType } from 'react';

const failures = new Set<() => void>();

/** Code that failed to load is loaded again with the next render. Returns whether there was any. */
export function forgetFailedLoads() {
  const count = failures.size;
  failures.forEach((forget) => forget());
  failures.clear();
  return count > 0;
}

/** A component whose code loads when it first renders, or earlier with `preload`. */
export function lazyWithPreload<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loading: Promise<ComponentType<Props>> | undefined;
  let Component: ComponentType<Props> | undefined;
  const forget = () => {
    loading = undefined;
  };
  const start = () => {
    loading ??= load().then(
      (loaded) => (Component = loaded),
      (error: unknown) => {
        failures.add(forget);
        throw error;
      }
    );
    return loading;
  };

  function Opened(props: Props) {
    const Ready = Component ?? use(start());
    return <Ready {...props} />;
  }
  Opened.preload = () => {
    start().catch(forget);
  };
  return Opened;
}
