/**
 * Runs the phones' bundle of the app in a bare JavaScript engine, with React Native's own renderer
 * and the native side in memory. No native code runs: there is no layout, gestures, playback or
 * other apps.
 */
import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { join } from 'node:path';
import { createContext, runInContext, Script } from 'node:vm';

import { bundleFolder } from './bundle';
import type { Device } from './device';
import { expoGlobal } from './expoModules';
import { nativeModules, nitroModules, outsideEvents } from './nativeModules';
import { network, sockets } from './network';
import { viewTree } from './views';

/** The address of the back end in the bundle. */
const BUILT_ORIGIN = 'http://127.0.0.1:4010';

/** The prototype of all iterators, which can be reached even without the global `Iterator`. */
const iterator = '[].values().__proto__.__proto__';

/** Features of Node's engine, or of a newer one, that the phones' engine lacks. */
const unknownToPhones = [
  ...['drop', 'every', 'filter', 'find', 'flatMap', 'forEach', 'map', 'reduce', 'some', 'take'].map(
    (name) => `${iterator}.${name}`
  ),
  `${iterator}.toArray`,
  'Array.fromAsync',
  'Array.prototype.toSorted',
  'Map.groupBy',
  'Object.groupBy',
  'RegExp.escape',
  'WebAssembly',
  'SharedArrayBuffer',
  'Atomics',
  'FinalizationRegistry',
  'Iterator',
  'Intl.PluralRules',
  'Intl.RelativeTimeFormat',
  'Intl.ListFormat',
  'Intl.DisplayNames',
  'Intl.Segmenter',
  'Intl.Locale',
];

/** Starts the app. `errors` collects what would crash it; the back end gets what it reports. */
export function startApp(device: Device, origin: string, errors: string[]) {
  const { os } = device;
  const file = join(bundleFolder(os), 'main.js');
  const tellError = (error: unknown) => void errors.push(describe(error, file));

  // Runs everything that calls the app from outside, until the app is ended.
  let isOver = false;
  const enter = (run: () => void) => {
    if (isOver) return;
    try {
      run();
    } catch (error) {
      tellError(error);
    }
  };
  const timers = new Set<NodeJS.Timeout>();
  const later = (run: () => void, ms = 0) => {
    const timer = setTimeout(() => {
      timers.delete(timer);
      enter(run);
    }, ms);
    timers.add(timer);
    return timer;
  };
  const repeat = (run: () => void, ms = 0) => {
    const timer = setInterval(() => enter(run), ms);
    timers.add(timer);
    return timer;
  };
  // Android holds the app's timers back while the user is at another app.
  let isAway = device.startsUnseen;
  const overdue: (() => void)[] = [];
  const timer =
    (start: typeof later) =>
    (run: (...values: unknown[]) => void, ms: number, ...values: unknown[]) => {
      const pass = () => run(...values);
      return Number(start(() => (isAway && os === 'android' ? overdue.push(pass) : pass()), ms));
    };

  const callable: Record<string, () => { emit: (name: string, ...event: unknown[]) => void }> = {};
  const emit = (name: string, event: unknown) =>
    enter(() => callable['RCTDeviceEventEmitter']?.().emit(name, event));

  const views = viewTree(later);
  const { isBusy, module: networking } = network(os, emit);
  const { closeAll, module: webSocket } = sockets(emit);
  const modules: Record<string, unknown> = {
    ...nativeModules(device, later),
    ExceptionsManager: { reportException: tellError },
    Networking: networking,
    WebSocketModule: webSocket,
  };
  const used = new Set<string>();
  const find = (name: string) => {
    used.add(name);
    return modules[name] ?? null;
  };

  const context = createContext();
  const phone = runInContext('globalThis', context);
  runInContext(unknownToPhones.map((name) => `delete ${name};`).join(''), context);
  const quiet = () => {};
  Object.assign(phone, {
    global: phone,
    TextEncoder,
    btoa,
    atob,
    console: new Proxy({}, { get: () => quiet }),
    setTimeout: timer(later),
    setInterval: timer(repeat),
    clearTimeout: (id: number) => clearTimeout(id),
    clearInterval: (id: number) => clearInterval(id),
    requestAnimationFrame: (run: (now: number) => void) =>
      Number(later(() => run(performance.now()), 16)),
    cancelAnimationFrame: (id: number) => clearTimeout(id),
    nativePerformanceNow: () => performance.now(),
    nativeFabricUIManager: views.fabric,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => find(String(name)) ?? undefined }),
    __turboModuleProxy: find,
    __nativeComponentRegistry__hasComponent: () => true,
    HermesInternal: {
      hasPromise: () => true, // uses the engine's own, so that unhandled rejections fail the test
      enablePromiseRejectionTracker: quiet,
      getRuntimeProperties: () => ({}),
    },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, get: () => never) => void (callable[name] = get),
    RN$useAlwaysAvailableJSErrorHandling: true,
    RN$handleException(error: unknown) {
      tellError(error);
      return true;
    },
    RN$inExceptionHandler: () => false,
    expo: expoGlobal(device),
    NitroModulesProxy: nitroModules(device),
    hearReport(name: string, error: unknown) {
      const report = { kind: 'crash', name, data: describe(error, file) };
      fetch(`${origin}/_local/did`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(report),
      }).catch(() => {}); // the test may have cut all connections
    },
    jest: {}, // makes animations run without a second engine
  });

  const code = readFileSync(file, 'utf8').replaceAll(BUILT_ORIGIN, origin);
  enter(() => new Script(code, { filename: file }).runInContext(context));
  // On an iPhone the starting link is lost if the app hasn't loaded the library by then.
  if (os === 'ios' && !used.has('RNBranch')) device.startingLink = null;
  let isOpen = false;
  const open = () => {
    if (isOpen) return;
    isOpen = true;
    const root = { rootTag: 1, initialProps: {}, fabric: true };
    enter(() => phone.RN$AppRegistry.runApplication('Vemora', root, 0));
  };
  if (os === 'ios' || !isAway) open();

  return {
    ...outsideEvents(emit),
    isBusy,
    leave() {
      isAway = true;
      emit('appStateDidChange', { app_state: 'background' });
    },
    comeBack() {
      isAway = false;
      device.isLocked = false;
      open();
      overdue.splice(0).forEach(enter);
      emit('appStateDidChange', { app_state: 'active' });
    },
    visible: views.visible,
    touchable: views.touchable,
    send: (...event: Parameters<typeof views.send>) => enter(() => views.send(...event)),
    /** Returns whether the app was ready for it. */
    openPage(name: string, params: unknown) {
      let isOpen = false;
      enter(() => (isOpen = phone.openPage?.(name, params) === true));
      return isOpen;
    },
    closePage: () => enter(() => phone.closePage()),
    end() {
      isOver = true;
      timers.forEach((timer) => clearTimeout(timer));
      closeAll();
    },
  };
}

/** The error's stack with the lines of our source files, by the source map. */
function describe(error: unknown, file: string) {
  const { stack, message } = Object(error);
  const text = String(stack ?? message ?? error);
  if (!text.includes(file)) return text;
  const map = new SourceMap(JSON.parse(readFileSync(`${file}.map`, 'utf8')));
  return text.replace(/[^\s(]*main\.js:(\d+):(\d+)/g, (position, line, column) => {
    const entry = map.findEntry(Number(line) - 1, Number(column) - 1);
    return 'originalSource' in entry
      ? `${entry.originalSource}:${entry.originalLine + 1}`
      : position;
  });
}
