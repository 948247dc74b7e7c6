import { keepPreviousData, useQuery } from '@tanstack/react-query';

import {
  getChallengeMatch,
  getRecipeMatch,
  getRecommendedBrands,
  getSuggestedChallenges,
  getUserMatch,
} from '@/api/tagging';
import type { Challenge, Recipe, User } from '@/models/records';

import { entriesOf } from './cache/entriesOf';
import { pageOf, usePagedList, wholeList } from './cache/pagedList';
import { queryKeys } from './cache/queryKeys';

const getMatches = { recipe: getRecipeMatch, user: getUserMatch, challenge: getChallengeMatch };

export type TagKind = keyof typeof getMatches;
export type TagSuggestion = Recipe | User | Challenge;

/** Suggestions for the tag that is being typed. Nothing is fetched without a name. */
export const useTagSuggestions = (kind: TagKind, query: string) =>
  usePagedList<TagSuggestion>({
    queryKey: [queryKeys.tagsSuggestion, kind, query],
    fetchPage: async (page) => pageOf<TagSuggestion>(await getMatches[kind]({ page, query })),
    enabled: query !== '',
    keepsPrevious: true,
  });

const FOR_STORIES = 1;
const WITH_RECIPES_ONLY = 2;

/** The challenges that a cooking story can join right now, by a hashtag that is still being typed. */
export function useChallengeTagSearch(hashtag: string | undefined) {
  const query = hashtag?.replace('#', '') ?? '';
  return wholeList(
    useQuery({
      queryKey: [queryKeys.submissionformSearchChallenge, query],
      queryFn: async () =>
        entriesOf(
          (await getChallengeMatch({ page: 1, query, type: String(FOR_STORIES) })).data
        ).filter(
          ({ hashtag: found, type, status }) =>
            found && type !== WITH_RECIPES_ONLY && status !== 'Upcoming' && status !== 'Completed'
        ),
      enabled: hashtag !== undefined,
      placeholderData: keepPreviousData,
    })
  );
}

/** The challenges that a recipe can join right now, all at once. */
export const useTagChallenge = (query: string) =>
  usePagedList({
    queryKey: [queryKeys.challengeTagSuggestions, query],
    fetchPage: async () => ({ data: (await getSuggestedChallenges({ query })).data }),
    keepsPrevious: true,
  });

/** The brands that a recipe can name. */
export const useBrandTagging = (query: string) =>
  usePagedList({
    queryKey: [queryKeys.recipeBrands, query],
    fetchPage: async (page) => pageOf(await getRecommendedBrands({ page, query })),
    keepsPrevious: true,
  });
