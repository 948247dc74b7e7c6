import { store, useAppSelector } from '.';

/** Who is signed in, if anybody is. */
export const getOwnId = () => store.getState().authentication.profileData.id;

export const useOwnId = () => useAppSelector(({ authentication }) => authentication.profileData.id);
