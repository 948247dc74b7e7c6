/*
 * Creates and opens share links through the local back end. Links that arrive on the device socket
 * and those opened inside the app both reach the listeners through `tellOpening`.
 */
import axios from 'axios';

import { apiUrl } from '@/config/addresses';
import type { LinkParams } from '@/models/records';

import { deviceSocket } from './deviceSocket.web';
import type * as onPhones from './shareLinks';

export const createShortLink: typeof onPhones.createShortLink = async (link) => {
  const aliasTaken = 409;
  const reply = await axios.post<{ url: string }>(`${apiUrl}/_local/links`, link, {
    // Lets 409 through as a normal reply, so that a taken alias can become null; any other status
    // but 200 rejects.
    validateStatus: (status) => status === 200 || status === aliasTaken,
  });
  return reply.status === aliasTaken ? null : reply.data.url;
};

const listeners = new Set<Parameters<typeof onPhones.onAppOpening>[0]>();
const tellOpening = (params: LinkParams) =>
  listeners.forEach((listener) => listener({ params, isByLink: true }));

export const onAppOpening: typeof onPhones.onAppOpening = (listener) => {
  // Keeps a single registration however many listeners there are.
  deviceSocket().off('link', tellOpening).on('link', tellOpening);
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const openLink: typeof onPhones.openLink = (url) => {
  axios.get<LinkParams>(`${apiUrl}/_local/links`, { params: { url } }).then(
    ({ data }) => tellOpening(data),
    () => {} // no such link
  );
};
