import { getChallengeMatch, getRecipeMatch, getUserMatch } from '@/api/tagging';
import type { Challenge, Recipe, User } from '@/models/records';

import { pageOf, usePagedList } from './pagedList';
import { queryKeys } from './queryKeys';

const getMatches = { recipe: getRecipeMatch, user: getUserMatch, challenge: getChallengeMatch };

export type TagKind = keyof typeof getMatches;
export type TagSuggestion = Recipe | User | Challenge;

/** What can be tagged by the name that is being typed; nothing until there is one. */
export const useTagSuggestions = (kind: TagKind, query: string) =>
  usePagedList<TagSuggestion>({
    queryKey: [queryKeys.tagsSuggestion, kind, query],
    fetchPage: async (page) => pageOf<TagSuggestion>(await getMatches[kind]({ page, query })),
    enabled: query !== '',
    keepsPrevious: true,
  });
