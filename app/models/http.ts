/** The one HTTP client through which every call to the back end passes. */
import axios, { type AxiosResponse } from 'axios';

import { apiUrl } from '@/config/addresses';

export type Method = 'get' | 'post' | 'delete';
export type Reply<T = unknown> = AxiosResponse<T> & { isOk: boolean };

/** How a call ends whose reply isn't 2xx. A call that got no reply fails without `response`. */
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

export const http = axios.create({
  baseURL: apiUrl,
  withCredentials: true,
  validateStatus: (status) => status >= 200 && status < 500,
  paramsSerializer: { serialize: encodeQuery },
});

export type ContentLanguage = 'en' | 'id';

/** The language of the content, which goes with every request; not that of the interface. */
export const contentLanguage = (): ContentLanguage =>
  http.defaults.headers.common['language'] === 'id' ? 'id' : 'en';
export function setContentLanguage(language: ContentLanguage) {
  http.defaults.headers.common['language'] = language;
  languageListeners.forEach((listener) => listener());
}

const languageListeners = new Set<() => void>();
export function onContentLanguageChange(listener: () => void) {
  languageListeners.add(listener);
  return () => void languageListeners.delete(listener);
}

function markReply(reply: AxiosResponse): Reply {
  return Object.assign(reply, { isOk: reply.status >= 200 && reply.status < 300 });
}

http.interceptors.response.use(markReply);

/** Every later request carries this token, and no older one. */
export function setApiRequestToken(token?: string | null) {
  http.defaults.headers.common['Authorization'] = `Bearer ${token ?? ''}`;
}

export function unsetApiRequestToken() {
  delete http.defaults.headers.common['Authorization'];
}

export function addResponseInterceptor(check: (reply: Reply) => void) {
  http.interceptors.response.use((reply) => {
    check(markReply(reply));
    return reply;
  });
}

/** From here on every reply that isn't 2xx ends its call with an `ApiError`. */
export function apiInterceptor() {
  addResponseInterceptor((reply) => {
    if (!reply.isOk) throw new ApiError(reply);
  });
}

/** Sends one request; parameters go into the address of a GET and into the body of all others. */
export function send<T>(path: string, method: Method, data: object): Promise<Reply<T>> {
  const sent = method === 'get' ? { params: data } : { data };
  return http.request<T, Reply<T>>({ url: path, method, ...sent });
}

/** The reply of a failed call, for callers that tell one refusal from another. */
export function failedReply(error: unknown): AxiosResponse | undefined {
  return error instanceof ApiError || axios.isAxiosError(error) ? error.response : undefined;
}
