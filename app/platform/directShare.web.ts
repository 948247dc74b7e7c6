/*
 * Tells the local back end about a share instead of opening the app, and reports every app as
 * installed.
 */
import type * as onPhones from './directShare';
import { tellLocalBackEnd } from './tellLocalBackEnd';

export const isInstalled: typeof onPhones.isInstalled = async () => true;

/**
 * A picture's data is cut at the comma: "data:image/png;base64,AAAA" is sent as
 * "data:image/png;base64". Links stay whole.
 */
export const shareTo: typeof onPhones.shareTo = async (app, { url, ...content }) =>
  tellLocalBackEnd('direct-share', app, {
    ...content,
    url: url?.startsWith('data:') ? url.slice(0, url.indexOf(',')) : url,
  });
