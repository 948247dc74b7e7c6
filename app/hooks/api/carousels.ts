/** The carousels between the rows of the feed. Each slot of their rotation has a page of its own. */
import { useQuery } from '@tanstack/react-query';

import { getAllFeed, getChallengeCarousel, getHowToUse } from '@/api/feed';
import { getSubmissionCarousel } from '@/api/posts';
import { getCuratedRecipes, getRecipeCarousel } from '@/api/recipes';
import { getUserCarousel } from '@/api/users';
import type { Recipe, Submission } from '@/models/records';

import { queryClient } from './cache/queryClient';
import { queryKeys } from './cache/queryKeys';
import { recipesOf } from './feed';

type Name = 'feedCarousels' | 'feedRecipeCarousels' | 'feedSubmissionCarousels';

const FRESH = 300_000; // ms before a row that scrolls back into view refetches

/** Undefined while it loads and after a failure: then no carousel shows. */
const useCarousel = <T>(name: Name, key: unknown[], fetch: () => Promise<T>) =>
  useQuery({ queryKey: [queryKeys[name], ...key], queryFn: fetch, staleTime: FRESH }).data;

export const useCuratedCarousel = (page: number) =>
  useCarousel<{ data: Recipe[] }>('feedRecipeCarousels', ['curated', page], async () => ({
    data: (await getCuratedRecipes({ page })).data.data,
  }));

export const useNewRecipesCarousel = (page: number) =>
  useCarousel<{ data: Recipe[] }>('feedRecipeCarousels', ['new', page], async () => ({
    data: recipesOf((await getAllFeed({ page, paginate: true, filter: 'recipes' })).data.data),
  }));

/** What was lately added to a meal (1) or to an occasion (2). */
export const useCategoryCarousel = (page: number, type: 1 | 2) =>
  useCarousel('feedRecipeCarousels', ['category', type, page], async () => {
    const { recipes, ...category } = (await getRecipeCarousel({ page, type })).data;
    return { ...category, data: recipes.data };
  });

/** What was lately entered in a challenge: recipes first, then cooking stories. */
export const useSubmissionCarousel = (page: number) =>
  useCarousel('feedSubmissionCarousels', [page], async () => {
    const { recipes, reviews, created_at } = (await getSubmissionCarousel({ page })).data;
    const data: Submission[] = [
      ...recipes.map((recipe) => ({ ...recipe, submissionType: 'recipe' as const, rank: null })),
      ...reviews.map((post) => ({ ...post, submissionType: 'review' as const, rank: null })),
    ];
    return { data, created_at };
  });

export const useChallengeCarousel = (page: number) =>
  useCarousel(
    'feedCarousels',
    ['challenges', page],
    async () => (await getChallengeCarousel({ page })).data.data
  );

export const useHowToUseCarousel = (page: number) =>
  useCarousel(
    'feedCarousels',
    ['products', page],
    async () => (await getHowToUse({ page })).data.data
  );

/** People who cheer others on (1), or who post most (2). */
export const useUserCarousel = (page: number, type: 1 | 2) =>
  useCarousel(
    'feedCarousels',
    ['people', type, page],
    async () => (await getUserCarousel({ page, type })).data.data
  );

/** Refetches the carousels in view now, the others when they scroll into view. */
export function refreshCarousels() {
  const names: Name[] = ['feedCarousels', 'feedRecipeCarousels', 'feedSubmissionCarousels'];
  for (const name of names) void queryClient.invalidateQueries({ queryKey: [queryKeys[name]] });
}
