/** Lets tests look into the local back end, set its data and faults, and act as other users. */
import { expect } from '@playwright/test';

import type { LinkParams, Push, RealtimeEvent } from '../app/models/records';
import type { Channel, Logged } from '../local-backend/backend';
import type { Sent, Settings } from '../local-backend/call';
import type { Fault } from '../local-backend/faults';
import type { Kind, Kinds } from '../local-backend/stored';
import type { Seat } from '../local-backend/video';

interface Did {
  kind: string;
  name: string;
  data: unknown;
}

export type BackEnd = ReturnType<typeof backEndAt>;

export function backEndAt(origin: string) {
  async function call<T>(method: string, path: string, body?: unknown, token = ''): Promise<T> {
    const reply = await fetch(`${origin}/${path}`, {
      method,
      headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
      body: body === undefined ? null : JSON.stringify(body),
    });
    const text = await reply.text();
    if (!reply.ok) throw new Error(`${method} ${path}: ${reply.status} ${text}`);
    return JSON.parse(text || 'null');
  }
  const look = <T>(path: string, query: Record<string, string> = {}) =>
    call<T>('GET', `_test/${path}?${new URLSearchParams(query)}`);
  const act = <T>(path: string, body?: object) => call<T>('POST', `_test/${path}`, body);
  async function lastSent(to: string, kind: Sent['kind']) {
    const read = async () => {
      const sent = await look<Omit<Sent, 'used'>[]>('outbox', { to });
      return sent.find((one) => one.kind === kind);
    };
    await expect.poll(read, `a ${kind} for ${to}`).toBeTruthy();
    return (await read()) as Omit<Sent, 'used'>;
  }
  const sockets = () => look<{ channel: Channel; user_id: number | null }[]>('sockets');
  /** Waits until an app is connected. The realtime channel doesn't know its users. */
  const connected = (channel: Channel, user: number | null = null) =>
    expect.poll(sockets, `${channel} connected`).toContainEqual({ channel, user_id: user });
  const tokenOf = async (user: number) => (await look<{ token: string }>(`token/${user}`)).token;

  return {
    origin,
    /** Restores the sample data, and signs everybody out. */
    reset: () => act('reset'),

    /** The one-time code that was last "sent" to this e-mail address or phone. */
    code: async (to: string) => (await lastSent(to, 'code')).code,
    /** The link that was last mailed to this address for a new password. */
    resetLink: async (to: string) => (await lastSent(to, 'reset')).link ?? '',

    /** The app's requests so far, oldest first; `path` may hold `*` and `**`. */
    requests: (path: string, method = '') => look<Logged[]>('requests', { path, method }),

    /** What the device and outside services got from the app, by its kind, such as "clipboard". */
    did: (kind: string) => look<Did[]>('did', { kind }),
    sockets,
    connected,

    /** Calls the API as another user: `(await backEnd.as(2)).post('recipe/1/viewed')`. */
    async as(user: number) {
      const token = await tokenOf(user);
      return {
        get: <T>(path: string) => call<T>('GET', path, undefined, token),
        post: <T>(path: string, body: object = {}) => call<T>('POST', path, body, token),
      };
    },
    tokenOf,

    /** Reads and writes stored records, without checks or events. */
    record: <K extends Kind>(kind: K, id: number) => look<Kinds[K]>(`data/${kind}/${id}`),
    change: <K extends Kind>(kind: K, id: number, fields: Partial<Kinds[K]>) =>
      call<Kinds[K]>('PATCH', `_test/data/${kind}/${id}`, fields),
    remove: (kind: Kind, id: number) => call('DELETE', `_test/data/${kind}/${id}`),

    set: (settings: Partial<Settings>) => call('PATCH', '_test/settings', settings),

    // An app that isn't connected yet would miss what its user presses.
    async push(to: { user: number } | { topic: string }, push: Push) {
      if ('user' in to && push.as === 'press') await connected('device', to.user);
      await act('push', { to, ...push });
    },
    async openLink(user: number, url: LinkParams['~referring_link']) {
      await connected('device', user);
      await act('link', { user, url });
    },
    emit: (event: RealtimeEvent, data: string) => act('emit', { event, data }),
    cut: (channel: Channel, seconds: number) => act('cut', { channel, seconds }),

    /** Everybody who has joined a live video, with the qualities that they asked for. */
    video: () => look<Pick<Seat, 'user_id' | 'role' | 'layers' | 'left'>[]>('video'),
    /** Makes the video engine in a user's browsers report this. */
    reportVideo: (user: number, report: { quality: number } | { host: 'joined' | 'offline' }) =>
      act('video', { user, ...report }),

    /** Makes requests fail, by default the next one: `fault({ path: 'recipe/*', status: 500 })`. */
    async fault(fault: Fault) {
      const { fault: n } = await act<{ fault: number }>('faults', fault);
      return {
        /** Lets the held requests go on. */
        release: () => act(`faults/${n}/release`),
        remove: () => call('DELETE', `_test/faults/${n}`),
      };
    },
  };
}
