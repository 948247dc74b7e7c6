import 'expo';

import { configure } from '@testing-library/react';

// For what a test waits for: `npm test` keeps the machine busy.
configure({ asyncUtilTimeout: 15_000 });

const worker = Number(process.env.JEST_WORKER_ID) - 1;
process.env.EXPO_PUBLIC_LOCAL_ORIGIN = process.env.TEST_ORIGINS?.split(' ')[worker] ?? '';

/** What a browser has and jsdom lacks, before any module of the app loads. */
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
