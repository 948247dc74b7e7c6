/** Cooking challenges from the server, what was entered in them, and by whom. */
import { useQuery } from '@tanstack/react-query';
import { useRef } from 'react';

import {
  getByStatusOrCategory,
  getChallengePaginatedSubmission,
  getChallengeTabs,
  getChallengeUsers,
  getChallengeWinners,
  getOneByHashtag,
  getOneChallenge,
  getRecipeInspiration,
  viewChallenge,
} from '@/api/challenges';
import type { Challenge, ChallengeTab, Submission, Winner } from '@/models/records';
import { logAnalytics } from '@/services/analytics';

import { entriesOf } from './cache/entriesOf';
import { isMissing } from './cache/isMissing';
import { pageOf, usePagedList, wholeList } from './cache/pagedList';
import { patchRecords, withFields } from './cache/patchCache';
import { queryKeys } from './cache/queryKeys';
import { useStaleTime } from './cache/staleTime';

/** Links and lists know a challenge by its id, tapped hashtags by its name. */
type ChallengeName = { id: number } | { hashtag: string };

/**
 * One challenge. Its copy from a list shows until it has loaded. Opening it counts as one view,
 * however often it is refetched.
 */
export function useChallenge(name: ChallengeName, shown?: Challenge) {
  const key = 'id' in name ? name.id : name.hashtag;
  const viewed = useRef<number | string>(undefined);
  const query = useQuery({
    queryKey: [queryKeys.challenge, key],
    queryFn: async () => {
      const { data: challenge } =
        'id' in name ? await getOneChallenge(name.id) : await getOneByHashtag(name);
      logAnalytics('vm_challenge_view', name);
      if (viewed.current !== key) countView(challenge.id);
      viewed.current = key;
      return challenge;
    },
    initialData: () => shown,
    initialDataUpdatedAt: 0, // stale at once, so the challenge is still fetched
    staleTime: useStaleTime(),
  });
  return { data: query.data, isMissing: isMissing(query) };
}

/** In the background. A failure isn't shown. */
function countView(id: number) {
  viewChallenge(id).then(
    () => incrementChallengeViews(id),
    () => {}
  );
}

function incrementChallengeViews(id: number) {
  for (const name of [queryKeys.challenge, queryKeys.challenges]) {
    patchRecords<Challenge>([name], (challenge) =>
      challenge.id === id ? withFields(challenge, { views: (challenge.views || 0) + 1 }) : challenge
    );
  }
}

export const useChallengeTabs = () =>
  wholeList(
    useQuery({
      queryKey: [queryKeys.challengesTab],
      queryFn: async () => entriesOf(await getChallengeTabs()).filter(({ name }) => name),
    })
  );

/** The challenges of a tab. Those of the previous tab stay until they have loaded. */
export const useChallengeFilters = (tab: ChallengeTab | undefined) =>
  usePagedList<Challenge>({
    queryKey: [queryKeys.challenges, tab?.id ?? null],
    fetchPage: async (page) =>
      pageOf(await getByStatusOrCategory({ ...(tab as ChallengeTab), page })),
    enabled: tab !== undefined,
    keepsPrevious: true,
  });

/** Recipes and posts with the same id are different things. */
export const keyOfSubmission = ({ submissionType, id }: Submission) => `${submissionType} ${id}`;

export const useChallengeSubmissions = (id: number) =>
  usePagedList<Submission>({
    queryKey: [queryKeys.challengeSubmissions, id],
    fetchPage: async (page) => pageOf(await getChallengePaginatedSubmission(id, { page })),
    identify: keyOfSubmission,
  });

export const useChallengeWinnersSubmissions = (id: number) =>
  usePagedList({
    queryKey: [queryKeys.challengeWinnersSubmissions, id],
    fetchPage: async (page) => {
      const winners = pageOf(await getChallengeWinners(id, { page }));
      return { ...winners, data: entriesOf(winners).flatMap(asSubmission) };
    },
    identify: keyOfSubmission,
  });

const asSubmission = ({ rank, recipe, review }: Winner): Submission[] => {
  if (recipe) return [{ ...recipe, rank, submissionType: 'recipe' }];
  return review ? [{ ...review, rank, submissionType: 'review' }] : [];
};

/** Recipes to cook for it; empty when they can't be loaded. */
export const useChallengeRecipeInspiration = (id: number) =>
  wholeList(
    useQuery({
      queryKey: [queryKeys.challengeRecipeInspiration, id],
      queryFn: async () => entriesOf(await getRecipeInspiration(id)),
    })
  );

/** Who takes part. */
export const useChallengeUsers = (id: number) =>
  wholeList(
    useQuery({
      queryKey: [queryKeys.challengesUsers, id],
      queryFn: async () => entriesOf(await getChallengeUsers({ challenge_id: id })),
    })
  );
