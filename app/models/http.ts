/** The one HTTP client through which every call to the back end passes. */
import axios, { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

import { apiUrl } from '@/config/addresses';
import { afterPaint } from '@/platform/afterPaint';
import { makeListeners } from '@/utils/listeners';

import { normalize } from './normalize';

export type Method = 'get' | 'post' | 'delete';
export type Reply<T = unknown> = AxiosResponse<T> & { isOk: boolean };

/**
 * The error of a call whose reply isn't 2xx. Without a reply axios throws its own error, which has
 * no `response`.
 */
export class ApiError extends Error {
  constructor(readonly response: Reply) {
    super(response.statusText);
    this.name = 'ApiError';
  }
}

/** Lists as `key[]=1&key[]=2`; what is null or absent is left out. */
function encodeQuery(query: Record<string, unknown>): string {
  return Object.entries(query)
    .flatMap(([key, value]): [string, unknown][] =>
      Array.isArray(value) ? value.map((item) => [`${key}[]`, item]) : [[key, value]]
    )
    .filter(([, value]) => value !== null && value !== undefined)
    .map(([key, value]) => {
      const text = value instanceof Date ? value.toISOString() : value;
      return `${key}=${encodeURIComponent(typeof text === 'object' ? JSON.stringify(text) : String(text))}`;
    })
    .join('&');
}

const TIME_LIMIT = 30_000; // ms, then the call fails like without a connection

export const http = axios.create({
  baseURL: apiUrl,
  timeout: TIME_LIMIT,
  withCredentials: true,
  // Otherwise a browser makes a request wait for an equal one that hangs.
  headers: { 'Cache-Control': 'no-cache' },
  // An unreadable reply is an error: it was cut off, or comes from the login page of a hotel's
  // network.
  responseType: 'json',
  transitional: { silentJSONParsing: false },
  validateStatus: (status) => status >= 200 && status < 500,
  paramsSerializer: { serialize: encodeQuery },
});

export type ContentLanguage = 'en' | 'id';

/** The language of the content, which goes with every request; not that of the interface. */
export const contentLanguage = (): ContentLanguage =>
  http.defaults.headers.common['language'] === 'id' ? 'id' : 'en';
export function setContentLanguage(language: ContentLanguage) {
  http.defaults.headers.common['language'] = language;
  languageListeners.notify();
}

const languageListeners = makeListeners();
export const onContentLanguageChange = languageListeners.subscribe;

const isGood = ({ status }: AxiosResponse) => status >= 200 && status < 300;

function markReply(reply: AxiosResponse): Reply {
  return Object.assign(reply, { isOk: isGood(reply) });
}

/** Every later request carries this token, and no older one. */
export function setApiRequestToken(token?: string | null) {
  http.defaults.headers.common['Authorization'] = `Bearer ${token ?? ''}`;
}

export function unsetApiRequestToken() {
  delete http.defaults.headers.common['Authorization'];
}

/**
 * A reply to an earlier sign-in's request must not change anything: such calls neither resolve nor
 * reject. Module state that waits for one is reset with `onSignOut`.
 */
function dropIfSignedOut({ config }: { config?: InternalAxiosRequestConfig | undefined }) {
  const token = config?.headers.get('Authorization');
  const isOver = token && token !== http.defaults.headers.common['Authorization'];
  return isOver ? new Promise<never>(() => {}) : undefined;
}

http.interceptors.response.use(
  (reply) => dropIfSignedOut(reply) ?? markReply(reply),
  (error: unknown) => (axios.isAxiosError(error) && dropIfSignedOut(error)) || Promise.reject(error)
);

export function addResponseInterceptor(check: (reply: Reply) => void) {
  http.interceptors.response.use((reply) => {
    check(markReply(reply));
    return reply;
  });
}

/** From now on every reply that isn't 2xx throws an `ApiError`. */
export function apiInterceptor() {
  addResponseInterceptor((reply) => {
    if (!reply.isOk) throw new ApiError(reply);
  });
}

let held: Promise<unknown> | undefined;

/**
 * Delays requests until this has resolved: they would take processor time from something more
 * urgent.
 */
export function holdRequests(until: Promise<unknown>) {
  held = until;
  void until.then(() => {
    held = undefined;
  });
}

/** Sends a request. Parameters go into the query of a GET, and into the body of all others. */
export async function send<T>(path: string, method: Method, data: object): Promise<Reply<T>> {
  if (held) await held;
  else if (method === 'get') await afterPaint(); // the new screen is painted first
  const sent = method === 'get' ? { params: data } : { data };
  const reply = await http.request<T, Reply<T>>({ url: path, method, ...sent });
  reply.data = normalize(reply.data) as T;
  return reply;
}

/** The error reply, for callers that read it; undefined if there was no reply. */
export function failedReply(error: unknown): AxiosResponse | undefined {
  const reply = error instanceof ApiError || axios.isAxiosError(error) ? error.response : undefined;
  return reply && isGood(reply) ? undefined : reply;
}

/**
 * Why a call failed. `unanswered`: there was no readable reply, or a proxy gave up, so the server
 * may have acted. All others are refusals.
 */
export type Failure = 'unanswered' | 'signedOut' | 'missing' | 'invalid' | 'refused';

const refusals = new Map<number, Failure>([
  [401, 'signedOut'],
  [404, 'missing'],
  [422, 'invalid'],
]);

/** The kind of failure; undefined for other errors. */
export function failureOf(error: unknown): Failure | undefined {
  if (!(error instanceof ApiError) && !axios.isAxiosError(error)) return undefined;
  const { status = 500 } = failedReply(error) ?? {};
  return status >= 500 ? 'unanswered' : (refusals.get(status) ?? 'refused');
}

/** Calls back when the server no longer accepts a request's token. */
export function onUnknownToken(listener: () => void) {
  const check = (failure: Failure | undefined) => {
    if (failure === 'signedOut') listener();
  };
  http.interceptors.response.use(
    (reply) => {
      check(refusals.get(reply.status));
      return reply;
    },
    (error: unknown) => {
      check(failureOf(error));
      return Promise.reject(error);
    }
  );
}

export const isUnanswered = (error: unknown) => failureOf(error) === 'unanswered';

/** Whether a call timed out. */
export const isTimeLimit = (error: unknown) =>
  axios.isAxiosError(error) && error.code === AxiosError.ECONNABORTED;
