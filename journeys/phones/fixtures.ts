/**
 * What every journey on a phone starts from: the app in memory, and a back end with fresh data. Any
 * error that would close the app ends it. A new page has its line in `pages.spec.ts`; what a feature
 * asks of the phone itself is a few steps in a test beside it.
 */
import { localStorageKeys, LOGIN_TOKEN_STORAGE_KEY } from '../../app/config/storageKeys';
import { expect, test as base } from '../fixtures';
import { deleteApp, newDevice, updateApp, type Device } from './device';
import { startApp } from './phone';
import type { View } from './views';

export { expect } from '@playwright/test';

type App = ReturnType<typeof startApp>;

const LONGEST_WAIT = 60_000; // ms: the first start of all takes long on a busy machine

/** A text as the user reads it, whatever pieces it is made of; also what stands in a field. */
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

  /** Goes on as soon as it is there; an error that would have closed the app ends the test at once. */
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
    /** Ends the app and starts it again, maybe a newer one. What lies on the phone is still there. */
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
    /** Tells a view its size: by themselves they have none here. */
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
    /** A text somewhere on what the user sees, or that it has gone. */
    sees: (text: string) => until(`"${text}"`, () => texts().includes(text)),
    misses: (text: string) => until(`A page without "${text}"`, () => !texts().includes(text)),
    /** A text in what the app keeps for its next start. */
    keeps: (text: string) =>
      until(`"${text}" among what is kept`, () =>
        [...device.synchronousStore.values(), ...device.asynchronousStore.values()].some((value) =>
          String(value).includes(text)
        )
      ),
    /** The photo or video that the user will choose when asked for one. */
    chooses(file: string) {
      const uri = `file:///gallery/${file}`;
      device.files.set(uri, Buffer.from(file));
      device.chosen.push(uri);
    },

    /** Done when nothing more is asked of the server for a moment. */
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
    /** For another app; this one goes on in the background. */
    leave: () => running().leave(),
    comeBack: () => running().comeBack(),
    /** The push service has found an address for the phone, or another one. */
    getPushToken: () => running().pushToken('push-token'),
    /** While the app is in front, it shows it by itself. */
    getPush: (title: string, data: Record<string, string> = {}) =>
      running().pushArrival({ title, body: '' }, data),
    /** Shows or goes; then its field is left. */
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
      // As a sign-in leaves them.
      device.secrets.set(LOGIN_TOKEN_STORAGE_KEY, await backEnd.tokenOf(user));
      device.synchronousStore.set(localStorageKeys.hasSeenProfileModal, false);
    }
    const phone = phoneAt(device, backEnd.origin);
    await provide(phone);
    phone.end();
    if (errors.length === 0) expect(phone.errors, 'what would have closed the app').toEqual([]);
  },
});
