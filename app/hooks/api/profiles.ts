/** People's pages: who they are, and what they have published, kept and looked at. */
import { useQuery } from '@tanstack/react-query';

import { getUserLivestream } from '@/api/livestreams';
import { getLastViewed } from '@/api/recipes';
import {
  getOneUser,
  getRecipesByUser,
  getSavedStoriesPaginated,
  getUserFavoritesPaginated,
  getUserLikesPaginated,
  getUserReviewsPaginated,
} from '@/api/users';
import { useTranslation } from '@/i18n';
import type { Reply } from '@/models/http';
import type { Id } from '@/models/operation';
import type { Paged } from '@/models/records';
import { logAnalytics } from '@/services/analytics';
import { retryUntilAnswered } from '@/services/retryUntilAnswered';
import { uploadImage } from '@/services/uploads';

import { useUserAction } from '../useUserAction';
import { entriesOf } from './cache/entriesOf';
import { isMissing } from './cache/isMissing';
import type { Page } from './cache/page';
import { pageOf, usePagedList, wholeList } from './cache/pagedList';
import { queryKeys } from './cache/queryKeys';
import { ownProfile, saveOwnProfile } from './ownProfile';

/** Another user; null if there is none with this id. */
export function usePerson(id: number) {
  const query = useQuery({
    queryKey: [queryKeys.person, id],
    queryFn: async () => {
      const { data } = await getOneUser(id);
      if (data && data.id !== id) throw new Error('The reply holds another user');
      return data || null;
    },
  });
  return { data: query.data, isMissing: isMissing(query) };
}

interface ProfileList<Row, Entry> {
  name: keyof typeof queryKeys;
  userId: number;
  getPage: (userId: Id, query: { page: number }) => Promise<Reply<Paged<Row>>>;
  /** The record that a row shows; null for a row to leave out. */
  entryOf: (row: Row) => Entry | null;
}

/** A user's recipes, posts and so on, page by page. */
function useProfileList<Row, Entry extends object>({
  name,
  userId,
  getPage,
  entryOf,
}: ProfileList<Row, Entry>) {
  async function fetchPage(page: number): Promise<Page<Entry>> {
    const fetched = pageOf(await getPage(userId, { page }));
    const data = entriesOf(fetched).flatMap((row) => entryOf(row) ?? []);
    const { nextPage } = fetched;
    // A page with nothing to show isn't the end of the list.
    return data.length === 0 && nextPage ? fetchPage(nextPage) : { ...fetched, data };
  }
  return usePagedList({ queryKey: [queryKeys[name], userId], fetchPage });
}

export const useProfileRecipes = (userId: number) =>
  useProfileList({
    name: 'profileRecipes',
    userId,
    getPage: getRecipesByUser,
    entryOf: (recipe) => recipe,
  });

/** The server also lists likes whose recipe was deleted. */
export const useProfileLikedRecipes = (userId: number) =>
  useProfileList({
    name: 'profileLikedRecipes',
    userId,
    getPage: getUserLikesPaginated,
    entryOf: ({ recipe }) => recipe,
  });

export const useProfileSavedRecipes = (userId: number) =>
  useProfileList({
    name: 'profileSavedRecipes',
    userId,
    getPage: getUserFavoritesPaginated,
    entryOf: ({ recipe }) => recipe,
  });

export const useProfileSavedStories = (userId: number) =>
  useProfileList({
    name: 'profileSavedStories',
    userId,
    getPage: getSavedStoriesPaginated,
    entryOf: ({ id, review }) => review && { id, review },
  });

/** Posts of all kinds, without those that have no text. */
export const useProfileReviews = (userId: number) =>
  useProfileList({
    name: 'profileReviews',
    userId,
    getPage: getUserReviewsPaginated,
    entryOf: (post) => (post.comment ? post : null),
  });

export const useProfileLastViewed = (userId: number) =>
  wholeList(
    useQuery({
      queryKey: [queryKeys.profileLastViewed, userId],
      queryFn: async () => entriesOf(await getLastViewed(userId)),
    })
  );

/** The server sends them all at once. */
export const useProfileLivestreams = (userId: number) =>
  usePagedList({
    queryKey: [queryKeys.profileLivestreams, userId],
    fetchPage: async () => ({ data: (await getUserLivestream(userId)).data }),
  });

/** Uploads and saves a new profile picture. Until that is done the old one stays. */
export function useProfileAvatar() {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    act: async (photo: string) => {
      const { id = 0 } = ownProfile();
      logAnalytics('vm_editprofile_update', { id });
      const avatar = await uploadImage(photo);
      // Another user may be signed in by now, and must not get this picture.
      await retryUntilAnswered(async () => ownProfile().id === id && saveOwnProfile({ avatar }));
    },
    failure: t('toast:TOAST_FAILED_UPDATE_PROFILE'),
  });
  return { onAvatarChange: action, isLoading };
}
