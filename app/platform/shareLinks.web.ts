import { apiUrl } from '@/config/addresses';

import type { createShortLink as onPhones } from './shareLinks';

export const createShortLink: typeof onPhones = async (link) => {
  const reply = await fetch(`${apiUrl}/_local/links`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(link),
  });
  if (reply.status === 409) return null;
  if (!reply.ok) throw new Error(`Share link: status ${reply.status}`);
  const { url } = (await reply.json()) as { url: string };
  return url;
};
