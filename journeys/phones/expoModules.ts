/** Expo's native modules, in memory. */
import type { ImagePickerOptions } from 'expo-image-picker';
import { request } from 'node:http';

import { asChosen, type Device } from './device';

type Listener = (payload: unknown) => void;

class EventEmitter {
  private listeners = new Map<string, Set<Listener>>();
  addListener(event: string, listener: Listener) {
    const heard = this.listeners.get(event) ?? new Set();
    // `Set.add` returns the set, so this stores a new set or the same one again. A listener added
    // twice for an event is kept once and removed by a single `remove`.
    this.listeners.set(event, heard.add(listener));
    return { remove: () => heard.delete(listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.listeners.get(event)?.delete(listener);
  }
  removeAllListeners(event: string) {
    this.listeners.delete(event);
  }
  emit(event: string, payload: unknown) {
    this.listeners.get(event)?.forEach((listener) => listener(payload));
  }
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

/** A module. Members that `own` lacks are classes or idle functions, as their names suggest. */
function expoModule(own: object = {}) {
  // Members are made when first asked for and then kept, so that a class stays the same class each
  // time, which `instanceof` and subclasses depend on.
  const members = new Map<string | symbol, unknown>(Object.entries(own));
  return new Proxy(new NativeModule(), {
    get(target, name) {
      if (name === 'then') return undefined;
      // What the emitter has goes first, so a member of `own` can't replace `addListener` or
      // `emit`.
      if (name in target) return Reflect.get(target, name);
      if (!members.has(name)) members.set(name, member(String(name)));
      return members.get(name);
    },
  });
}

/**
 * Chooses by the name alone. "FileSystemFile" becomes an empty class, "getPermissionsAsync" a
 * function that resolves to a granted permission, "setStringAsync" one that resolves to nothing,
 * and "isEnabled" is undefined. The pattern leaves out the first letter of "permission" to match
 * it in either case.
 */
function member(name: string): unknown {
  if (/^[A-Z][a-z]/.test(name)) return class extends SharedObject {};
  if (!name.endsWith('Async')) return undefined;
  const answer = /ermission/.test(name) ? { granted: true, status: 'granted' } : undefined;
  return async () => answer;
}

const AUTHORIZED = 1; // what Apple says about a user

/** Modules without members of their own. */
const others = [
  'ExpoClipboard',
  'ExpoFetchModule',
  'ExpoFontUtils',
  'ExpoImage',
  'ExpoIntentLauncher',
  'ExpoLinearGradient',
  'ExpoMailComposer',
  'ExpoMediaLibrary',
  'ExpoMediaLibraryNext',
  'ExpoWebBrowser',
];

/**
 * Makes the native side for one run of the app. Files and secrets live in the device's own maps
 * and so outlast the run, while fonts, listeners and classes begin anew with each call. The two
 * folders of `FileSystem` are worked out here, so a device whose home has moved needs a new call.
 */
export function expoGlobal(device: Device) {
  const { files, secrets } = device;
  const fonts: string[] = [];

  class VideoPlayer extends SharedObject {
    override addListener(event: string, listener: Listener) {
      // The timer lets the caller finish its own work first, as with a real event. Each listener
      // hears of it separately, however late it is added.
      if (event === 'statusChange') setTimeout(() => listener({ status: 'readyToPlay' }));
      return super.addListener(event, listener);
    }
    play() {}
    pause() {}
    replay() {}
    replace() {}
    async replaceAsync() {}
  }

  class FileSystemFile extends SharedObject {
    constructor(public uri: string) {
      super();
    }
    validatePath() {}
    get exists() {
      return files.has(this.uri);
    }
    get size() {
      return files.get(this.uri)?.length ?? 0;
    }
    async copy({ uri }: { uri: string }) {
      const file = files.get(this.uri);
      if (!file) throw new Error(`There is no ${this.uri}`);
      files.set(uri, file);
    }
    /**
     * Takes a folder, unlike `copy`, which takes the full new URI: "a/x.jpg" moved to "b" becomes
     * "b/x.jpg". Copying comes first, so a missing file throws before anything is deleted, and
     * `delete` has to run while `uri` still names the old place.
     */
    async move({ uri }: { uri: string }) {
      const moved = `${uri}/${this.uri.split('/').at(-1)}`;
      await this.copy({ uri: moved });
      this.delete();
      this.uri = moved;
    }
    delete() {
      files.delete(this.uri);
    }
    open() {
      const file = files.get(this.uri);
      if (!file) throw new Error(`There is no ${this.uri}`);
      return {
        offset: 0,
        readBytes(length: number) {
          // A read near the end returns what is left: 2 bytes when 4 are asked for at offset 8 of
          // 10. The result is a copy, so changing it leaves the file alone.
          return new Uint8Array(file.subarray(this.offset, this.offset + length));
        },
        writeBytes(bytes: Uint8Array) {
          file.set(bytes, this.offset);
        },
        close() {},
      };
    }
  }

  class FileSystemDirectory extends SharedObject {
    constructor(readonly uri: string) {
      super();
    }
    validatePath() {}
    exists = true;
    create() {}
    delete() {
      for (const { uri } of this.listAsRecords()) files.delete(uri);
    }
    /**
     * Folders aren't stored; they exist only as the beginnings of URIs. Files in deeper folders
     * are therefore listed too, and deleted with the rest.
     */
    listAsRecords() {
      const below = [...files.keys()].filter((uri) => uri.startsWith(this.uri));
      return below.map((uri) => ({ uri, isDirectory: false }));
    }
  }

  class FileSystemUploadTask extends SharedObject {
    start(
      url: string,
      { uri }: { uri: string },
      { httpMethod: method, headers }: { httpMethod: string; headers?: Record<string, string> }
    ) {
      // Sends a real HTTP request with the bytes of the file. Any reply resolves it, even one with
      // status 500, so the caller has to look at the status. Only a missing file, a broken
      // connection or a cancellation rejects.
      return new Promise((resolve, reject) => {
        const file = files.get(uri);
        if (!file) return reject(new Error(`There is no ${uri}`));
        const call = request(url, { method, headers: { ...headers } }, (reply) => {
          // The body has to be drained, or "end" would never come and the upload would hang.
          reply.resume().on('end', () => resolve({ status: reply.statusCode, body: '' }));
        });
        call.on('error', reject).end(file);
        // Until `start` runs, `cancel` does nothing. From here on it destroys the request, whose
        // error event then rejects the promise.
        this.cancel = () => void call.destroy(new Error('Cancelled'));
      });
    }
    cancel() {}
  }

  class Picture extends SharedRef {
    width = 640;
    height = 480;
    async saveAsync() {
      // This promise never settles, so the caller waits for as long as the app runs.
      if (device.isSlow) await new Promise(() => {});
      const uri = `${device.home}/cache/edited-${files.size}.jpg`;
      files.set(uri, Buffer.from('photo'));
      return { uri, width: this.width, height: this.height };
    }
  }
  class ManipulatorContext extends SharedObject {
    crop() {}
    resize() {}
    async renderAsync() {
      return new Picture();
    }
  }

  // Takes the files out of `device.chosen`, so nothing is handed over twice. With three chosen and
  // a limit of 1, the first is returned and two stay for the next call.
  const choose = (most = Infinity) => ({
    canceled: false,
    assets: device.chosen.splice(0, most).map(asChosen),
  });

  const modules: Record<string, object> = {
    ExpoAsset: expoModule({ downloadAsync: async (url: string) => url }),
    ExpoFontLoader: expoModule({
      getLoadedFonts: () => fonts,
      loadAsync: async (name: string) => void fonts.push(name),
    }),
    ExpoSplashScreen: expoModule({ setOptions() {}, hide() {} }),
    ExpoSecureStore: expoModule({
      // A secret that was never stored gives null, which differs from the error of a locked
      // iPhone: the first means there is none, the second that it can't be read now.
      async getValueWithKeyAsync(key: string) {
        if (device.isLocked && device.os === 'ios') throw new Error('The phone is locked');
        return secrets.get(key) ?? null;
      },
      // The value comes before the key here, the other way round from what `Map.set` takes.
      setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
    }),
    ExpoAppleAuthentication: expoModule({
      requestAsync: async () => ({
        user: 'apple-1',
        email: 'relay@example.com',
        authorizationCode: '1',
        identityToken: '1',
      }),
      getCredentialStateAsync: async () => AUTHORIZED,
    }),
    ExpoKeepAwake: expoModule({
      activate: async () => void (device.isAwake = true),
      deactivate: async () => void (device.isAwake = false),
    }),
    ExpoLocalization: expoModule({
      getLocales: () => [{ languageTag: 'en-SG', regionCode: 'SG' }],
    }),
    ExponentConstants: expoModule({ executionEnvironment: 'bare', manifest: undefined }),
    ExpoUpdates: expoModule({ isEnabled: false }),
    ExpoVideo: expoModule({ VideoPlayer }),
    ExpoImageManipulator: expoModule({
      Context: ManipulatorContext,
      Image: Picture,
      manipulate: () => new ManipulatorContext(),
    }),
    FileSystem: expoModule({
      FileSystemFile,
      FileSystemDirectory,
      FileSystemUploadTask,
      cacheDirectory: `${device.home}/cache/`,
      documentDirectory: `${device.home}/documents/`,
    }),
    ExponentImagePicker: expoModule({
      // When the system is to end the app, the picker never answers and `device.chosen` stays
      // untouched, so the choice is still there for `getPendingResultAsync` in the next run.
      launchImageLibraryAsync: ({ allowsMultipleSelection }: ImagePickerOptions) =>
        device.endsWhileChoosing
          ? new Promise(() => {})
          : Promise.resolve(choose(allowsMultipleSelection ? Infinity : 1)),
      async getPendingResultAsync() {
        if (!device.endsWhileChoosing) return null;
        // Clearing the flag hands the choice over only once and lets the picker answer normally
        // again. A second call returns null.
        device.endsWhileChoosing = false;
        return choose();
      },
    }),
  };
  // Each name gets a module of its own, so that listeners and members made on demand aren't shared
  // between them.
  for (const name of others) modules[name] = expoModule();
  return {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    installOnUIRuntime() {},
    modules,
  };
}
