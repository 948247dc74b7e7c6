import 'expo';

import { configure } from '@testing-library/react';

// The machine is busy during `npm test`.
configure({ asyncUtilTimeout: 60_000 });

const worker = Number(process.env.JEST_WORKER_ID) - 1;
process.env.EXPO_PUBLIC_LOCAL_ORIGIN = process.env.TEST_ORIGINS?.split(' ')[worker] ?? '';

/** Browser APIs that jsdom lacks. Modules of the app need them as soon as they load. */
window.matchMedia = (query) =>
  Object.assign(new EventTarget(), {
    matches: false,
    media: query,
    onchange: null,
    addListener() {},
    removeListener() {},
  });

window.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

Range.prototype.getClientRects = () => Object.assign([], { item: () => null });

jest.mock('expo-font', () => ({
  ...jest.requireActual('expo-font'),
  isLoaded: () => true,
  loadAsync: async () => {},
}));
