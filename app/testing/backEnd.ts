/** For unit tests that talk to the real back end: its levers, other people and waiting for it. */
import axios from 'axios';

import { sendOTP, verifyOTP } from '@/api/auth';
import { apiUrl } from '@/config/addresses';

export const levers = axios.create({ baseURL: `${apiUrl}/_test/` });

/** Asks as another user: `(await as(2)).post('recipe-comment/create', …)`. */
export async function as(userId: number) {
  const { data } = await levers.get(`token/${userId}`);
  return axios.create({
    baseURL: apiUrl,
    headers: { Authorization: `Bearer ${data.token}` },
  });
}

/** The token of whoever gets the code that is sent to this address. */
export async function tokenByCode(email: string) {
  await sendOTP({ email });
  const [{ code }] = (await levers.get(`outbox?to=${email}`)).data;
  return (await verifyOTP({ email, otp: code })).data.token;
}

export async function until(test: () => unknown) {
  while (!(await test())) await new Promise((next) => setTimeout(next, 20));
}
