import { useAppSelector } from '@/store';

export const VEGETARIAN_DIET = 3;

/** Whether the user chose the vegetarian diet when signing up. */
export const useIsVegetarian = () =>
  useAppSelector(({ authentication }) =>
    authentication.onboardingData.dietaries.includes(VEGETARIAN_DIET)
  );
