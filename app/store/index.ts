/** The app's shared state in memory. Nothing in it survives a restart. */
import { configureStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

import { authentication } from './authentication';
import { indicators } from './indicators';
import {
  cookingStorySubmission,
  livestreamSubmission,
  questionSubmission,
  recipeSubmission,
  recommendationSubmission,
} from './submissions';

/**
 * These keys are the paths that selectors read, such as `authentication.profileData.id` for the
 * own id.
 */
export const store = configureStore({
  reducer: {
    authentication,
    indicators,
    cookingStorySubmission,
    questionSubmission,
    recipeSubmission,
    recommendationSubmission,
    livestreamSubmission,
  },
});

export type StoreState = ReturnType<typeof store.getState>;
/**
 * Taken from the store itself, so it includes the thunks that `configureStore` supports:
 * `dispatch(handleLogout())` is typed as returning the promise of the sign-out.
 */
export type AppDispatch = typeof store.dispatch;
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<StoreState>();
