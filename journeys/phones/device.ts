/** The state of a phone, which stays when the app is restarted. */
export interface Device {
  os: 'ios' | 'android';
  asynchronousStore: Map<string, string>;
  synchronousStore: Map<string, unknown>;
  secrets: Map<string, string>;
  /** The e-mail address of the user whom the app has signed in at Facebook. */
  facebookUser: string | null;
  /** By URI. */
  files: Map<string, Buffer>;
  /** The folder of the app's own files. */
  home: string;
  /** URIs of the photos and videos that the user will choose next. */
  chosen: string[];
  /**
   * Whether the system ends the app while the user chooses. The next start then gets the choice.
   */
  endsWhileChoosing: boolean;
  /** Whether making a photo or film smaller never ends. */
  isSlow: boolean;
  /** Whether the system starts the app in the background, for a push. */
  startsUnseen: boolean;
  /** Whether the phone is locked. An iPhone then doesn't give out the secrets. */
  isLocked: boolean;
  /** Whether the app keeps the screen on. */
  isAwake: boolean;
  /** The data of the notification that started the app. */
  startingPush: Record<string, string> | null;
  /** The parameters of the link that started the app. */
  startingLink: Record<string, string> | null;
  /** The permissions that the user has given. */
  allowed: string[];
  /** The number on the app's icon. */
  badge: number;
  /** What the app has asked of native modules, oldest first. */
  did: string[];
}

export const newDevice = (os: Device['os']): Device => ({
  os,
  asynchronousStore: new Map(),
  synchronousStore: new Map(),
  secrets: new Map(),
  facebookUser: null,
  files: new Map(),
  home: 'file:///app-1',
  chosen: [],
  endsWhileChoosing: false,
  isSlow: false,
  startsUnseen: false,
  isLocked: false,
  isAwake: false,
  startingPush: null,
  startingLink: null,
  allowed: ['android.permission.POST_NOTIFICATIONS'],
  badge: 0,
  did: [],
});

/** Updates the app: its files move to another folder, and its cache is deleted. */
export function updateApp(device: Device) {
  const { home: old, files } = device;
  device.home = `${old}-updated`;
  for (const [uri, file] of [...files]) {
    if (!uri.startsWith(old)) continue;
    files.delete(uri);
    if (!uri.includes('/cache/')) files.set(uri.replace(old, device.home), file);
  }
}

/** Deletes the app with its data. iPhones keep its secrets all the same. */
export function deleteApp(device: Device) {
  device.asynchronousStore.clear();
  device.synchronousStore.clear();
  device.files.clear();
  if (device.os === 'android') device.secrets.clear();
}

/** A file as the gallery hands it over. */
export const asChosen = (uri: string) => {
  const [type, mimeType] = uri.endsWith('.jpg') ? ['image', 'image/jpeg'] : ['video', 'video/mp4'];
  return { uri, type, mimeType, width: 640, height: 480, fileSize: 1000, duration: 5000 };
};
