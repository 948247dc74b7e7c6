import { useAppSelector } from '@/store';

const ANY_DIET = 1;
const VEGETARIAN_DIET = 3;

/** Whether the user eats vegetarian food only. Nothing sets this yet, so nobody does. */
export const useIsVegetarian = () =>
  useAppSelector(({ authentication }) =>
    authentication.onboardingData.dietaries.includes(VEGETARIAN_DIET)
  );

/** The diet whose recipes the user is shown. */
export const useDiet = () => (useIsVegetarian() ? VEGETARIAN_DIET : ANY_DIET);
