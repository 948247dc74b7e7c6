/** What lies on a phone, and stays there when the app is started anew. */
export interface Device {
  os: 'ios' | 'android';
  asynchronousStore: Map<string, string>;
  synchronousStore: Map<string, unknown>;
  secrets: Map<string, string>;
  /** The e-mail address of who is signed in at Facebook in this app. */
  facebookUser: string | null;
  /** By their addresses. */
  files: Map<string, Buffer>;
  /** The folder of the app's own files. */
  home: string;
  /** Addresses of the photos and videos that the user will choose next. */
  chosen: string[];
  /** Whether the system ends the app while the user chooses; then it tells the next start what was chosen. */
  endsWhileChoosing: boolean;
  /** Whether a photo that is made smaller takes longer than any test. */
  isSlow: boolean;
  /** Whether the system starts the app for a push, and nobody comes in yet. */
  startsUnseen: boolean;
  /** Then an iPhone doesn't tell the secrets. */
  isLocked: boolean;
  /** What the notification carried that started the app. */
  startingPush: Record<string, string> | null;
  /** What the link says that started the app. */
  startingLink: Record<string, string> | null;
  /** The number on the app's icon. */
  badge: number;
  /** Which of the phone's abilities the app has used, oldest first. */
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
  startingPush: null,
  startingLink: null,
  badge: 0,
  did: [],
});

/** What an update of the app does: its files move, and the cache is gone. */
export function updateApp(device: Device) {
  const { home: old, files } = device;
  device.home = `${old}-updated`;
  for (const [uri, file] of [...files]) {
    if (!uri.startsWith(old)) continue;
    files.delete(uri);
    if (!uri.includes('/cache/')) files.set(uri.replace(old, device.home), file);
  }
}

/** Takes all that is the app's own, but for the secrets: an iPhone keeps them. */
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
