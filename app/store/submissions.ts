/**
 * What waits to be published in the background: one place for each kind of content. The upload
 * workers publish a job and take it out; what survives a restart is the form's draft.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Livestream, RecipeForm } from '@/models/records';
import type { PostForm } from '@/models/resources';

import { loggingOut } from './authentication';

export interface SubmissionJob<Form> {
  form: Form;
  isProcessing: boolean;
  isFailed: boolean;
}

function submissionSlice<Form>(queueType: string, popType: string) {
  const queue = createAction(queueType, (form: Form) => ({
    payload: { form, isProcessing: true, isFailed: false },
  }));
  const pop = createAction(popType);
  const initialState: { job: SubmissionJob<Form> | null } = { job: null };
  const reducer = createReducer(initialState, (on) => {
    on.addCase(queue, (_, { payload }) => ({ job: payload }));
    on.addCase(pop, () => initialState);
    on.addCase(loggingOut, () => initialState); // the next user must not publish it
  });
  return { queue, pop, reducer };
}

interface LivestreamSubmission extends Pick<Livestream, 'id' | 'caption' | 'thumbnail'> {
  publishToFeed: true;
}

export const {
  queue: queueCookingStorySubmission,
  pop: popCookingStoryQueueSubmission,
  reducer: cookingStorySubmission,
} = submissionSlice<PostForm>('QUEUE_COOKING_STORY_SUBMISSION', 'POP_COOKING_STORY_QUEUE');

export const {
  queue: queueQuestionSubmission,
  pop: popQuestionQueueSubmission,
  reducer: questionSubmission,
} = submissionSlice<PostForm>('QUEUE_QUESTION_SUBMISSION', 'POP_QUESTION_QUEUE');

export const {
  queue: queueRecipeSubmission,
  pop: popRecipeQueueSubmission,
  reducer: recipeSubmission,
} = submissionSlice<RecipeForm>('QUEUE_RECIPE_SUBMISSION', 'POP_RECIPE_QUEUE');

export const {
  queue: queueRecommendationSubmission,
  pop: popRecommendationQueueSubmission,
  reducer: recommendationSubmission,
} = submissionSlice<PostForm>('QUEUE_RECOMMENDATION_SUBMISSION', 'POP_RECOMMENDATION_QUEUE');

export const {
  queue: queueLivestreamSubmission,
  pop: popLivestreamQueueSubmission,
  reducer: livestreamSubmission,
} = submissionSlice<LivestreamSubmission>('QUEUE_LIVESTREAM_SUBMISSION', 'POP_LIVESTREAM_QUEUE');
