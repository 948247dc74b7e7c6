/** Helpers for unit tests that use the local back end. */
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

/** Signs in with a code sent to this address, and returns the token. */
export async function tokenByCode(email: string) {
  await sendOTP({ email });
  const [{ code }] = (await levers.get(`outbox?to=${email}`)).data;
  return (await verifyOTP({ email, otp: code })).data.token;
}

const PATIENCE = 60_000; // ms

export async function until(test: () => unknown) {
  const end = Date.now() + PATIENCE;
  while (!(await test())) {
    if (Date.now() > end) throw new Error(`Waited in vain until ${test}`);
    await new Promise((next) => setTimeout(next, 20));
  }
}

/** Holds the reply to the next such call. The server carries out the call at once all the same. */
export async function holdReply(call: { path: string; match?: object }) {
  const { fault } = (await levers.post('faults', { ...call, after: true, hold: true })).data;
  return {
    isHeld: () => until(async () => (await levers.get(`faults/${fault}`)).data.held > 0),
    async letGo() {
      await levers.post(`faults/${fault}/release`);
      await levers.get(`faults/${fault}`); // the reply was sent before this one
    },
  };
}
