import type { Livestream } from '@/models/records';

/** How far a livestream is. */
export const LivestreamStatus = { created: 1, live: 2, ended: 3 } as const;
/** Who may watch it; private ones are for practice. */
export const LivestreamAudienceType = { public: 1, private: 2 } as const;

// The server sends either as a number or as its text.
export const statusOf = ({ status }: Pick<Livestream, 'status'>) => Number(status);
export const audienceOf = ({ type }: Pick<Livestream, 'type'>) => Number(type);
