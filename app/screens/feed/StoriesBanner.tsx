import type { ReactElement } from 'react';

import { carouselAt } from './carouselAt';
import { ChallengeSubmissionList, NewChallenges } from './carousels/challenges';
import { TopCheerleaders, TopCreators } from './carousels/people';
import { HowToUse } from './carousels/products';
import { CuratedRecipes, NewRecipeList, RecipeSubmissionList } from './carousels/recipes';

/** In the order in which they appear in the feed. */
const carousels: ((page: number) => ReactElement)[] = [
  (page) => <RecipeSubmissionList page={page} type={1} />,
  (page) => <CuratedRecipes page={page} />,
  (page) => <HowToUse page={page} />,
  (page) => <TopCreators page={page} />,
  (page) => <ChallengeSubmissionList page={page} />,
  (page) => <RecipeSubmissionList page={page} type={2} />,
  (page) => <TopCheerleaders page={page} />,
  (page) => <NewChallenges page={page} />,
  (page) => <NewRecipeList page={page} />,
];

/** The carousel before every fourth row. `index` is the row's number, from 1. */
export function StoriesBanner({ index }: { index: number }) {
  const carousel = carouselAt(index, carousels.length);
  return carousel ? carousels[carousel.slot]?.(carousel.page) : null;
}
