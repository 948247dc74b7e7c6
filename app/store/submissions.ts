/**
 * The job that is being published, for each kind of content; a newer one replaces it.
 * `hooks/api/publishing/publishing.ts` runs them. After a restart it resumes them from their drafts,
 * or from `unpublishedStreams.ts`.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import type {
  LivestreamSubmissionForm,
  RecipeSubmissionForm,
  ReviewSubmissionForm,
} from '@/models/forms';

import { loggingOut } from './authentication';

export interface SubmissionJob<Form> {
  form: Form;
  isProcessing: boolean;
  isFailed: boolean;
}

/**
 * Makes the two actions and the reducer for one kind of content. Every reducer in the store sees
 * every action, so both type strings must be unique, or one dispatch would change two slices.
 */
function submissionSlice<Form>(queueType: string, popType: string) {
  const queue = createAction(queueType, (form: Form) => ({
    payload: { form, isProcessing: true, isFailed: false },
  }));
  const pop = createAction(popType);
  const initialState: { job: SubmissionJob<Form> | null } = { job: null };
  const reducer = createReducer(initialState, (on) => {
    // Replaces the job even while it is processing: after queueing A and then B, only B is left.
    on.addCase(queue, (_, { payload }) => ({ job: payload }));
    // Carries no form, so it clears whatever job is there. Dispatch it only while the job that has
    // ended is still the current one.
    on.addCase(pop, () => initialState);
    on.addCase(loggingOut, () => initialState); // the next user must not publish it
  });
  return { queue, pop, reducer };
}

export const {
  queue: queueCookingStorySubmission,
  pop: popCookingStoryQueueSubmission,
  reducer: cookingStorySubmission,
} = submissionSlice<ReviewSubmissionForm>(
  'QUEUE_COOKING_STORY_SUBMISSION',
  'POP_COOKING_STORY_QUEUE'
);

/**
 * Shares its form type with cooking stories and recommendations; only the action types keep the
 * three apart.
 */
export const {
  queue: queueQuestionSubmission,
  pop: popQuestionQueueSubmission,
  reducer: questionSubmission,
} = submissionSlice<ReviewSubmissionForm>('QUEUE_QUESTION_SUBMISSION', 'POP_QUESTION_QUEUE');

export const {
  queue: queueRecipeSubmission,
  pop: popRecipeQueueSubmission,
  reducer: recipeSubmission,
} = submissionSlice<RecipeSubmissionForm>('QUEUE_RECIPE_SUBMISSION', 'POP_RECIPE_QUEUE');

export const {
  queue: queueRecommendationSubmission,
  pop: popRecommendationQueueSubmission,
  reducer: recommendationSubmission,
} = submissionSlice<ReviewSubmissionForm>(
  'QUEUE_RECOMMENDATION_SUBMISSION',
  'POP_RECOMMENDATION_QUEUE'
);

/**
 * A sign-out empties this slice as well, but what `keepStream` has stored remains, under the id of
 * its user.
 */
export const {
  queue: queueLivestreamSubmission,
  pop: popLivestreamQueueSubmission,
  reducer: livestreamSubmission,
} = submissionSlice<LivestreamSubmissionForm>(
  'QUEUE_LIVESTREAM_SUBMISSION',
  'POP_LIVESTREAM_QUEUE'
);
