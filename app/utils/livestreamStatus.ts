import type { Livestream } from '@/models/records';

/** How far a livestream is. The server sends it as a number or as its text; `statusOf` reads both. */
export const LivestreamStatus = { created: 1, live: 2, ended: 3 } as const;

export const statusOf = ({ status }: Pick<Livestream, 'status'>) => Number(status);

export const isToCome = (stream: Pick<Livestream, 'status'>) =>
  statusOf(stream) === LivestreamStatus.created;

/** Who may watch it; private ones are for practice. */
export const LivestreamAudienceType = { public: 1, private: 2 } as const;

export const isPublic = ({ type }: Pick<Livestream, 'type'>) =>
  Number(type) === LivestreamAudienceType.public;
