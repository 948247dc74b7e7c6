import 'expo';

import { configure } from '@testing-library/react';

// For what a test waits for: `npm test` keeps the machine busy.
configure({ asyncUtilTimeout: 5_000 });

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
