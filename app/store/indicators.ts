/** Interface state that several screens share. None of it comes from the server. */
import { createAction, createReducer } from '@reduxjs/toolkit';

interface Indicators {
  showExperiencesTooltip: boolean;
  showMiniTour: boolean;
  /** The mini tour's current step, from 1. */
  step: number;
  /** One state for all inline videos; every launch starts muted. */
  videosMuted: boolean;
  /**
   * Null until the first `updateCookCoordinates`; after that each update replaces the whole pair.
   */
  infobox: { cookCoordinates: { x: number; y: number } | null };
}

const initialState: Indicators = {
  showExperiencesTooltip: false,
  showMiniTour: false,
  step: 1,
  videosMuted: true,
  infobox: { cookCoordinates: null },
};

export const openMiniTour = createAction('OPEN_MINI_TOUR');
export const nextTourStep = createAction('NEXT_TOUR_STEP');
export const finishMiniTour = createAction('FINISH_MINI_TOUR');
export const toggleExperiencesTooltip = createAction('TOGGLE_EXPERIENCES_TOOLTIP');
export const toggleVideoMute = createAction('TOGGLE_VIDEO_MUTE');
export const updateCookCoordinates = createAction<{ x: number; y: number }>(
  'UPDATE_COOK_COORDINATES'
);

/**
 * Redux Toolkit passes a draft to each case, so these assignments produce a new state and leave
 * `initialState` as it is.
 */
export const indicators = createReducer(initialState, (on) => {
  // Leaves the step alone. The tour still opens at 1, because finishing it resets the step.
  on.addCase(openMiniTour, (state) => {
    state.showMiniTour = true;
  });
  on.addCase(nextTourStep, (state) => {
    // No upper limit is kept here: whoever shows the tour has to dispatch `finishMiniTour` after
    // its last step.
    state.step += 1;
  });
  on.addCase(finishMiniTour, (state) => {
    state.showMiniTour = false;
    // A tour that is finished at step 3 thus starts from 1 when it is opened again.
    state.step = 1;
  });
  on.addCase(toggleExperiencesTooltip, (state) => {
    state.showExperiencesTooltip = !state.showExperiencesTooltip;
  });
  on.addCase(toggleVideoMute, (state) => {
    state.videosMuted = !state.videosMuted;
  });
  on.addCase(updateCookCoordinates, (state, { payload }) => {
    state.infobox.cookCoordinates = payload;
  });
});
