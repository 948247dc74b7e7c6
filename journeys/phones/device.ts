/** What lies on a phone, and stays there when the app is started anew. */
export interface Device {
  os: 'ios' | 'android';
  asynchronousStore: Map<string, string>;
  synchronousStore: Map<string, unknown>;
  secrets: Map<string, string>;
  /** By their addresses. */
  files: Map<string, Buffer>;
  /** Addresses of the photos and videos that the user will choose next. */
  chosen: string[];
  /** The same, when the system ended the app meanwhile. */
  chosenBefore: string[];
  /** What the notification carried that started the app. */
  startingPush: Record<string, string> | null;
  /** Which of the phone's abilities the app has used, oldest first. */
  did: string[];
}

export const newDevice = (os: Device['os']): Device => ({
  os,
  asynchronousStore: new Map(),
  synchronousStore: new Map(),
  secrets: new Map(),
  files: new Map(),
  chosen: [],
  chosenBefore: [],
  startingPush: null,
  did: [],
});

/** A file as the gallery hands it over. */
export const asChosen = (uri: string) => {
  const [type, mimeType] = uri.endsWith('.jpg') ? ['image', 'image/jpeg'] : ['video', 'video/mp4'];
  return { uri, type, mimeType, width: 640, height: 480, fileSize: 1000, duration: 5000 };
};
