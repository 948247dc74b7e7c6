/**
 * The native modules of React Native and of its libraries, in memory. Most are made from the
 * library's own specification, so that a call of a missing method fails here, too. After an
 * upgrade, check those that are written by hand.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { version as nitroVersion } from 'nitro-core/package.json';

import { box } from '../../app/testing/film';
import type { Device } from './device';
import type { Emit } from './network';

type Module = Record<string, unknown>;

const nothing = () => {};
/**
 * Subscriptions are accepted and ignored: events go out through `emit`, whoever has subscribed.
 */
const listens = { addListener: nothing, removeListeners: nothing };
const constants = (values: object) => ({ getConstants: () => values });

/** A module whose other methods do nothing. */
const anything = (own: Module = {}, other: () => unknown = nothing) =>
  new Proxy(own, {
    // What `own` has comes first. `then` must stay undefined, or an `await` of the module would
    // take it for a promise and wait forever. `getConstants` stays undefined too, unless `own`
    // brings it, so that nobody gets a function without constants.
    get: (_, name) =>
      own[String(name)] ?? (/^(then|getConstants)$/.test(String(name)) ? undefined : other),
  });

const firebase = (module: string, part: string) =>
  `@react-native-firebase/${module}/specs/NativeRNFBTurbo${part}.ts`;

/**
 * Paths below `node_modules`, by the name under which the module is registered. The same name is
 * the first half of the keys in `answers`.
 */
const specifications: Record<string, string> = {
  AgoraRtcNg: 'react-native-agora/src/specs/NativeAgoraRtcNg.ts',
  NativeRNFBTurboApp: firebase('app', 'App'),
  NativeRNFBTurboUtils: firebase('app', 'Utils'),
  NativeRNFBTurboMessaging: firebase('messaging', 'Messaging'),
  NativeRNFBTurboConfig: firebase('remote-config', 'Config'),
  NativeRNFBTurboAnalytics: firebase('analytics', 'Analytics'),
  NotifeeApiModule: 'react-native-notify-kit/src/specs/NativeNotifeeModule.ts',
  RNSentry: '@sentry/react-native/src/js/NativeRNSentry.ts',
  RNPermissions: 'react-native-permissions/src/specs/NativeRNPermissions.ts',
  RNGoogleSignin: '@react-native-google-signin/google-signin/src/spec/NativeGoogleSignin.ts',
  RNShare: 'react-native-share/src/codegenSpec/NativeRNShare.ts',
  RNCNetInfo: '@react-native-community/netinfo/src/internal/NativeRNCNetInfo.ts',
  RNCWebViewModule: 'react-native-webview/src/NativeRNCWebViewModule.ts',
  KeyboardController: 'react-native-keyboard-controller/src/specs/NativeKeyboardController.ts',
};

/**
 * Serves twice: as the constants of the config module and inside the result of each of its
 * methods.
 */
const config = { fetchTimeout: 60, minimumFetchInterval: 0, lastFetchTime: -1, values: {} };

const libraryConstants: Record<string, object> = {
  NativeRNFBTurboApp: {
    NATIVE_FIREBASE_APPS: [
      { appConfig: { name: '[DEFAULT]' }, options: { messagingSenderId: '1' } },
    ],
    FIREBASE_RAW_JSON: '{}',
  },
  NativeRNFBTurboConfig: config,
};

/** The results of methods. All others return nothing. */
const answers = (device: Device): Record<string, unknown> => ({
  'NativeRNFBTurboMessaging.getInitialNotification': device.startingPush && {
    data: device.startingPush,
  },
  'NativeRNFBTurboMessaging.getToken': 'push-token',
  'RNCNetInfo.getCurrentState': { type: 'wifi', isConnected: true },
  'RNPermissions.checkNotifications': { status: 'granted', settings: {} },
});

/**
 * Reads the TypeScript source of a specification and makes a function for each method found there.
 * The source is searched as text, so a library that moves the file or formats it differently
 * breaks this: a missing file throws, and an interface that isn't found gives a module without
 * methods.
 */
function specified(name: string, file: string, device: Device): Module {
  const text = readFileSync(join('node_modules', file), 'utf8');
  // The body ends at the first closing brace at the start of a line, so nested, indented braces
  // don't cut it short.
  const [, list = ''] = /interface Spec[^{]*\{([\s\S]*?)\n\}/.exec(text) ?? [];
  // Takes members indented by exactly two spaces, written as `name(...)` or as `name: (...)`, up
  // to the first semicolon that ends a line. A declaration may therefore span several lines. Plain
  // properties don't match.
  const methods = [...list.matchAll(/^ {2}(?:readonly )?(\w+)\??(?:\(|: *\()[\s\S]*?;$/gm)];
  const fallback = name === 'NativeRNFBTurboConfig' ? { result: false, constants: config } : null;
  return {
    ...Object.fromEntries(
      methods.map(([specification, method = '']) => {
        // Looked up at each call, so a change of the device after the start counts. Without an
        // entry the result is null, or for the config module its settings.
        const answer = () => answers(device)[`${name}.${method}`] ?? fallback;
        // One "Promise<" anywhere in the declaration makes the method asynchronous. `getToken` of
        // the messaging module, if declared so, resolves to "push-token".
        return [method, specification.includes('Promise<') ? async () => answer() : answer];
      })
    ),
    ...constants(libraryConstants[name] ?? {}),
  };
}

/**
 * Builds the table of modules for one start of the app, in three steps: those written by hand,
 * those made from specifications, and then single methods laid over the latter. What has to
 * outlast a restart is kept in `device`, not here. `later` postpones callbacks, so that they don't
 * run inside the call that asked for them.
 */
export function nativeModules(device: Device, later: (run: () => void, ms?: number) => void) {
  const screen = { width: 390, height: 844, scale: 3, fontScale: 1 };
  const store = device.asynchronousStore;
  const animated = anything({
    // An animation jumps to its end: after 20 ms it reports that it finished at `toValue`, with no
    // steps between.
    startAnimatingNode: (
      _id: number,
      _tag: number,
      { toValue }: { toValue?: number },
      done: (end: object) => void
    ) => later(() => done({ finished: true, value: toValue }), 20),
    getValue: (_tag: number, done: (value: number) => void) => done(0),
  });
  // Wraps a change of the store in the callback style of the module, with null for "no error".
  const stored =
    <Values>(change: (values: Values) => unknown) =>
    (values: Values, done: (error: null, result: unknown) => void) => {
      // The store changes during the call and only the answer is late, so a read right after a
      // write finds the new value.
      const result = change(values);
      later(() => done(null, result));
    };

  const modules: Record<string, Module> = {
    // React Native's own
    PlatformConstants: constants({
      reactNativeVersion: { major: 0, minor: 86, patch: 0 },
      osVersion: '18',
      Version: 35,
      Release: '15',
      interfaceIdiom: 'phone',
    }),
    DeviceInfo: constants({
      Dimensions: {
        window: screen,
        screen,
        windowPhysicalPixels: screen,
        screenPhysicalPixels: screen,
      },
    }),
    SourceCode: constants({ scriptURL: 'file:///main.jsbundle' }),
    StatusBarManager: anything(constants({ HEIGHT: 47 })),
    AppState: {
      ...constants({ initialAppState: device.startsUnseen ? 'background' : 'active' }),
      getCurrentAppState: nothing,
      ...listens,
    },
    Appearance: { getColorScheme: () => 'light', ...listens },
    I18nManager: constants({ isRTL: false }),
    NativeMicrotasksCxx: { queueMicrotask },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (run: (deadline: object) => void) =>
        later(() => run({ didTimeout: true, timeRemaining: () => 10 })),
      cancelIdleCallback: nothing,
    },
    NativeDOMCxx: anything({
      // There is no layout, so each element measures as the whole screen, 390 by 844, at the top
      // left and unscrolled.
      linkRootNode: () => ({}),
      getScrollPosition: () => [0, 0],
      getScrollSize: () => [390, 844],
      getInnerSize: () => [390, 844],
      getBoundingClientRect: () => [0, 0, 390, 844],
      getBorderWidth: () => [0, 0, 0, 0],
      getOffset: () => [null, 0, 0],
    }),
    NativeAnimatedModule: animated,
    NativeAnimatedTurboModule: animated,
    BlobModule: anything(constants({ BLOB_URI_SCHEME: 'blob' })),
    ImageLoader: {
      // The shape of the result differs by platform: a pair on iOS, an object on Android.
      getSize: async () => (device.os === 'ios' ? [320, 240] : { width: 320, height: 240 }),
    },
    LinkingManager: { getInitialURL: async () => null, ...listens },
    IntentAndroid: { getInitialURL: async () => null },
    KeyboardObserver: listens,
    ShareModule: {
      async share({ message }: { message: string }) {
        device.did.push(message);
        return { action: 'sharedAction' };
      },
    },
    ActionSheetManager: {
      showShareActionSheetWithOptions({ message, url }: { message: string; url: string }) {
        device.did.push(message, url);
      },
    },
    AccessibilityManager: anything(),
    AccessibilityInfo: anything(),
    DeviceEventManager: anything(),

    // The libraries'
    NitroModules: { install: nothing },
    RNCSafeAreaContext: constants({
      initialWindowMetrics: {
        insets: { top: 47, right: 0, bottom: 34, left: 0 },
        frame: { x: 0, y: 0, width: 390, height: 844 },
      },
    }),
    RNGestureHandlerModule: anything({ install: () => true }),
    RNSModule: {},
    ReanimatedModule: { installTurboModule: () => true },
    RNCAsyncStorage: {
      multiGet: stored((keys: string[]) => keys.map((key) => [key, store.get(key) ?? null])),
      multiSet: stored((pairs: [string, string][]) =>
        pairs.forEach(([key, value]) => store.set(key, value))
      ),
      multiRemove: stored((keys: string[]) => keys.forEach((key) => store.delete(key))),
      // The keys are listed when the callback runs, so they include what was stored after the
      // call.
      getAllKeys: (done: (error: null, keys: string[]) => void) =>
        later(() => done(null, [...store.keys()])),
    },
    RNBranch: {
      INIT_SESSION_START: 'linkStart',
      INIT_SESSION_SUCCESS: 'link',
      INIT_SESSION_ERROR: 'linkError',
      // Without a starting link, the empty value itself is the result.
      redeemInitSessionResult: async () => device.startingLink && linkOpening(device.startingLink),
      notifyNativeToInit: nothing,
      createUniversalObject: async () => ({ ident: '1' }),
      generateShortUrl: async () => ({ url: 'http://vemora.example/l/1' }),
    },
    RNBranchEventEmitter: listens,
    MixpanelReactNative: anything({}, async () => {}),
    FBSettings: anything(),
    FBAppEventsLogger: { ...constants({}), logEvent: nothing },
    FBLoginManager: {
      // Fails while somebody is signed in, so a second login needs `logOut` first. The user is
      // kept on the device and thus survives a restart of the app.
      async logInWithPermissions() {
        if (device.facebookUser) throw new Error('Another user is signed in at Facebook');
        device.facebookUser = 'gita@example.com';
        return { isCancelled: false };
      },
      logOut: () => void (device.facebookUser = null),
    },
    FBAccessToken: {
      ...listens,
      getCurrentAccessToken: (done: (token: object | null) => void) =>
        done(device.facebookUser === null ? null : { accessToken: `local:${device.facebookUser}` }),
    },
  };
  // Has to come before the assignments below, which spread the modules made here and replace some
  // of their methods.
  for (const [name, file] of Object.entries(specifications)) {
    modules[name] = specified(name, file, device);
  }
  modules['AgoraRtcNg'] = {
    ...modules['AgoraRtcNg'],
    callApi({ funcName }: { funcName: string }) {
      // For example, "RtcEngine_joinChannel_" with seven hexadecimal digits is noted as
      // "RtcEngine_joinChannel". Tests can so compare names that don't change with the parameters.
      device.did.push(funcName.replace(/_[0-9a-f]{7}$/, '')); // without the hash of its parameters
      return '{"result":0}';
    },
  };
  // Whoever has been chosen stays signed in there, and nobody else is asked for.
  const googleAccounts = ['ana@example.com', 'gita@example.com'];
  // Lives as long as this table: a restart of the app forgets who was chosen and starts with the
  // first account again.
  let googleUser: string | undefined;
  modules['RNGoogleSignin'] = {
    ...modules['RNGoogleSignin'],
    // The first call takes Ana, and further calls return her again without touching the list.
    // After `signOut` the next call takes Gita. Then the list is empty, and a sign-in after
    // another `signOut` has no user.
    signIn: async () => ({ user: (googleUser ??= googleAccounts.shift()) }),
    getTokens: async () => ({ accessToken: `local:${googleUser}` }),
    signOut: async () => void (googleUser = undefined),
  };
  modules['RNPermissions'] = {
    ...modules['RNPermissions'],
    // Only looks: a permission counts as granted once `request` has put it on the device's list.
    check: async (permission: string) =>
      device.allowed.includes(permission) ? 'granted' : 'denied',
    request: async (permission: string) => allow(device, permission),
    requestMultiple: async (permissions: string[]) =>
      Object.fromEntries(permissions.map((permission) => [permission, allow(device, permission)])),
  };
  modules['NotifeeApiModule'] = {
    ...modules['NotifeeApiModule'],
    // Notes the title as the user would read it, which on Android means without HTML.
    displayNotification: async ({ title }: { title: string }) =>
      void device.did.push(device.os === 'android' ? readHtml(title) : title),
    setBadgeCount: async (count: number) => void (device.badge = count),
  };
  return modules;
}

/** Since version 13 Android refuses the permission for all files without asking. */
function allow({ allowed }: Device, permission: string) {
  // Refused before the list is touched, so a later `check` still says "denied".
  if (permission.endsWith('_EXTERNAL_STORAGE')) return 'blocked';
  allowed.push(permission);
  return 'granted';
}

/**
 * Tags go first, so that a decoded "<" isn't taken for the start of one. The ampersand comes last,
 * or "&amp;lt;" would be decoded twice and end as "<" instead of "&lt;".
 */
const readHtml = (text: string) =>
  text
    .replace(/<\/?[a-z][^>]*>/gi, '')
    .replaceAll('&lt;', '<')
    .replaceAll('&amp;', '&');

/** The modules of libraries that use Nitro: the synchronous store and the video compressor. */
export function nitroModules(device: Device) {
  // The values and files belong to the device, so a new start of the app finds them again. The
  // listeners belong to this call.
  const { synchronousStore: values, files, did, home } = device;
  const listeners = new Set<(key: string) => void>();
  const tell = (key: string) => listeners.forEach((listener) => listener(key));
  // A value of another type reads as undefined: `getString` doesn't find a stored `false`, but
  // `getBoolean` does.
  const get = (kind: string) => (key: string) => {
    const value = values.get(key);
    return typeof value === kind ? value : undefined;
  };
  const store = {
    id: 'mmkv.default',
    set(key: string, value: unknown) {
      values.set(key, value);
      // After the change, so that a listener that reads the key gets the new value.
      tell(key);
    },
    getString: get('string'),
    getBoolean: get('boolean'),
    getNumber: get('number'),
    contains: (key: string) => values.has(key),
    remove(key: string) {
      const isGone = values.delete(key);
      // Removing a key that isn't there tells nobody and returns false.
      if (isGone) tell(key);
      return isGone;
    },
    getAllKeys: () => [...values.keys()],
    checkContentChanged: nothing,
    trim: nothing,
    addOnValueChangedListener(listener: (key: string) => void) {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
  };
  const compressor = {
    createVideoThumbnail: async () => ({ path: 'frame.jpg', width: 640, height: 480 }),
    async compress() {
      did.push('compress');
      // On a slow device this promise never settles, so the compression stays under way for as
      // long as a test needs. It has been noted by then.
      if (device.isSlow) await new Promise(() => {});
      const uri = `${home}/cache/small.mp4`;
      // The same small file whatever was to be compressed, with a text in its metadata. It is in
      // place before the address is returned.
      files.set(uri, box('moov', box('udta', 'taken at home')));
      return uri;
    },
    activateBackgroundTask: async () => void did.push('activateBackgroundTask'),
    deactivateBackgroundTask: async () => void did.push('deactivateBackgroundTask'),
  };
  const objects: Record<string, object> = {
    MMKVFactory: {
      defaultMMKVInstanceId: store.id,
      initializeMMKV: nothing,
      // Each caller gets the one store, whatever it asks for.
      createMMKV: () => store,
    },
    MMKVPlatformContext: { getBaseDirectory: () => '/', getAppGroupDirectory: nothing },
    Compressor: compressor,
  };
  // The version is read from the installed package and so follows an upgrade. A name that isn't
  // listed gives undefined.
  return { version: nitroVersion, createHybridObject: (name: string) => objects[name] };
}

/**
 * The form of both a link that starts the app and one that arrives while it runs. Fields in
 * `params` win over the flag.
 */
const linkOpening = (params: object) => ({
  params: { '+clicked_branch_link': true, ...params },
  error: null,
});

/** Events that the phone and outside services send to the running app. */
export const outsideEvents = (emit: Emit) => ({
  /** Android's Back is pressed. */
  back: () => emit('hardwareBackPress', {}),
  // Showing is reported as it begins, with a height of 300, and hiding once it is over, with 0.
  keyboard: (isShown: boolean) =>
    emit(`KeyboardController::keyboard${isShown ? 'WillShow' : 'DidHide'}`, {
      height: isShown ? 300 : 0,
    }),
  videoHost: (change: 'Joined' | 'Offline') =>
    emit('AgoraRtcNg:onEvent', {
      event: `RtcEngineEventHandler_onUser${change}`,
      data: '{}',
      buffers: [],
    }),
  pushToken: (token: string) => emit('rnfb_messaging_token_refresh', { token }),
  pushPress: (data: object) => emit('rnfb_messaging_notification_opened', { data }),
  pushArrival: (notification: object, data: object) =>
    emit('rnfb_messaging_message_received', { notification, data }),
  link: (params: object) => emit('link', linkOpening(params)),
});
