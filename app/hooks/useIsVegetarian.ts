import { useAppSelector } from '@/store';

const ANY_DIET = 1;
const VEGETARIAN_DIET = 3;

/** Whether the user chose the vegetarian diet when signing up. */
export const useIsVegetarian = () =>
  useAppSelector(({ authentication }) =>
    authentication.onboardingData.dietaries.includes(VEGETARIAN_DIET)
  );

/** The diet whose recipes the user is shown. */
export const useDiet = () => (useIsVegetarian() ? VEGETARIAN_DIET : ANY_DIET);
