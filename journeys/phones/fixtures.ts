/**
 * Each journey on a phone starts with the app in memory, and a back end with fresh data. An error
 * that would crash the app fails it. Each page has its line in `pages.spec.ts`; features that use
 * the phone itself have a few steps in the other tests.
 */
import { localStorageKeys, LOGIN_TOKEN_STORAGE_KEY } from '../../app/config/storageKeys';
import { expect, test as base } from '../fixtures';
import { deleteApp, newDevice, updateApp, type Device } from './device';
import { startApp } from './phone';
import type { View } from './views';

export { expect } from '@playwright/test';

type App = ReturnType<typeof startApp>;

const LONGEST_WAIT = 60_000; // ms: the first start of all takes long on a busy machine

/** The whole text of a view, also if it consists of several, or the value of a field. */
function textOf({ name, props, children }: View): string | undefined {
  if (/^RCT(Selectable)?Text$/.test(name)) return piecesOf(children);
  return name === 'RCTRawText' ? undefined : props['text']?.toString();
}
const piecesOf = (views: View[]): string =>
  views.map(({ props, children }) => `${props['text'] ?? ''}${piecesOf(children)}`).join('');

const hasText = (view: View, text: string): boolean =>
  textOf(view) === text || view.children.some((child) => hasText(child, text));

const isNamed = (view: View, name: string) =>
  ['testID', 'accessibilityLabel', 'placeholder'].some((prop) => view.props[prop] === name) ||
  hasText(view, name);

const isButton = ({ props: { onClick, accessibilityState } }: View) =>
  onClick === true && !Object(accessibilityState).disabled;

function phoneAt(device: Device, origin: string) {
  const errors: string[] = [];
  let app: App | undefined;
  const running = () => (app ??= startApp(device, origin, errors));

  const texts = () =>
    running()
      .visible()
      .flatMap((view) => textOf(view) ?? [])
      .join(' | ');

  /** Waits until `look` finds something. Fails at once after an error that would crash the app. */
  async function until<Found>(what: string, look: () => Found | undefined | false): Promise<Found> {
    for (const end = Date.now() + LONGEST_WAIT; Date.now() < end;) {
      const found = look();
      if (errors.length > 0) throw new Error(errors.join('\n\n'));
      if (found) return found;
      await new Promise((next) => setTimeout(next, 20));
    }
    throw new Error(`${what} didn't show. There is: ${texts()}`);
  }
  const view = (name: string) =>
    until(name, () =>
      running()
        .visible()
        .findLast((one) => isNamed(one, name))
    );
  const button = (name: string) =>
    until(name, () =>
      running()
        .touchable()
        .findLast((one) => isNamed(one, name) && isButton(one))
    );

  let focused: View | undefined;
  return {
    device,
    os: device.os,
    /** Ends the app and starts it again, or an update of it. The phone keeps its data. */
    restart({ isUpdate = false } = {}) {
      app?.end();
      if (isUpdate) updateApp(device);
      app = startApp(device, origin, errors);
    },
    end: () => app?.end(),
    deleteApp() {
      app?.end();
      deleteApp(device);
    },
    errors,

    // By test id, by label or by text.
    view,
    press: async (name: string) => running().send(await button(name), 'topClick'),
    async type(name: string, text: string) {
      focused = await view(name);
      running().send(focused, 'topFocus');
      running().send(focused, 'topChange', { text, eventCount: 1 });
    },
    /** Gives a view its size: there is no layout here. */
    async layOut(name: string, width: number, height: number) {
      running().send(await view(name), 'topLayout', { layout: { x: 0, y: 0, width, height } });
    },
    async scroll(name: string, y: number) {
      const size = { width: 390, height: 700 };
      running().send(await view(name), 'topScroll', {
        contentOffset: { x: 0, y },
        contentSize: { ...size, height: 10_000 },
        layoutMeasurement: size,
      });
    },
    /** Waits until a text is visible, or until it is gone. */
    sees: (text: string) => until(`"${text}"`, () => texts().includes(text)),
    misses: (text: string) => until(`A page without "${text}"`, () => !texts().includes(text)),
    /** Waits until the app has stored a text on the phone. */
    keeps: (text: string) =>
      until(`"${text}" among what is kept`, () =>
        [...device.synchronousStore.values(), ...device.asynchronousStore.values()].some((value) =>
          String(value).includes(text)
        )
      ),
    /** Sets the photo or video that the user will choose. */
    chooses(file: string) {
      const uri = `file:///gallery/${file}`;
      device.files.set(uri, Buffer.from(file));
      device.chosen.push(uri);
    },

    /** Waits until there have been no requests for a moment. */
    async rest() {
      let since = Date.now();
      await until('The end of all requests', () => {
        if (running().isBusy()) since = Date.now();
        return Date.now() - since > 100;
      });
    },
    openPage: (name: string, params?: object) =>
      until('The first page', () => running().openPage(name, params)),
    closePage: () => running().closePage(),
    /** Presses Android's Back, which an open window gets itself, or the page's own arrow on an iPhone. */
    async goBack() {
      const window = running()
        .visible()
        .findLast(({ name }) => name.endsWith('ModalHostView'));
      if (device.os === 'ios') running().send(await button('Back'), 'topClick');
      else if (window) running().send(window, 'topRequestClose');
      else running().back();
    },
    /** Switches to another app. */
    leave: () => running().leave(),
    comeBack: () => running().comeBack(),
    /** The push service gives the phone a new token. */
    getPushToken: () => running().pushToken('push-token'),
    /** A push arrives. While the app is in the foreground, it shows the notification itself. */
    getPush: (title: string, data: Record<string, string> = {}) =>
      running().pushArrival({ title, body: '' }, data),
    /** Shows or hides the keyboard. Hiding it takes the focus off the field. */
    keyboard(isShown: boolean) {
      if (focused && !isShown) running().send(focused, 'topBlur');
      running().keyboard(isShown);
    },
    videoHost: (change: 'Joined' | 'Offline') => running().videoHost(change),
    pressPush: (data: Record<string, string>) => running().pushPress(data),
    openLink: (params: Record<string, string>) => running().link(params),
  };
}

export type Phone = ReturnType<typeof phoneAt>;

export const test = base.extend<{ phone: Phone }>({
  otherWindows: ({ backEnd: _ }, provide) => provide(undefined), // no browser runs here

  phone: async ({ backEnd, user }, provide, { project, errors }) => {
    const device = newDevice(project.name === 'ios' ? 'ios' : 'android');
    if (user !== null) {
      // The state after a sign-in.
      device.secrets.set(LOGIN_TOKEN_STORAGE_KEY, await backEnd.tokenOf(user));
      device.synchronousStore.set(localStorageKeys.hasSeenProfileModal, false);
    }
    const phone = phoneAt(device, backEnd.origin);
    await provide(phone);
    phone.end();
    if (errors.length === 0) expect(phone.errors, 'what would have closed the app').toEqual([]);
  },
});
