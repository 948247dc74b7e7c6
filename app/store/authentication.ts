/** Who is signed in. The own record is kept plain, never as an instance of its class. */
import { createAction, createReducer } from '@reduxjs/toolkit';

import { plainRecord } from '@/models/model';
import type { OwnUser } from '@/models/records';

interface OnboardingData {
  goals: number[];
  dietaries: number[];
  allergies: number[];
  cooking_experience: number | null;
  isFinished: boolean;
  hasSeenOnboarding: boolean;
  ingredients: number[];
  isEverythingSelected: boolean;
}

interface Authentication {
  isAuthed: boolean;
  /** Empty while nobody is signed in. */
  profileData: Partial<OwnUser>;
  onboardingData: OnboardingData;
}

const initialState: Authentication = {
  isAuthed: false,
  profileData: {},
  onboardingData: {
    goals: [],
    dietaries: [1],
    allergies: [],
    cooking_experience: null,
    isFinished: false,
    hasSeenOnboarding: false,
    ingredients: [],
    isEverythingSelected: true,
  },
};

interface SignIn {
  data: OwnUser;
  onboardingData?: OnboardingData | undefined;
}

/** Marks the user of a sign-in or profile reply as signed in. */
export const isAuthed = createAction('IS_AUTHED', ({ data, onboardingData }: SignIn) => ({
  payload: { data: plainRecord(data) as unknown as OwnUser, onboardingData },
}));
export const updateProfileData = createAction('UPDATE_PROFILE_DATA', (data: Partial<OwnUser>) => ({
  payload: plainRecord(data) as Partial<OwnUser>,
}));
export const loggingOut = createAction('LOGGING_OUT');

export const authentication = createReducer(initialState, (on) => {
  on.addCase(isAuthed, (state, { payload }) => ({
    isAuthed: true,
    profileData: payload.data,
    onboardingData: payload.onboardingData ?? state.onboardingData,
  }));
  on.addCase(updateProfileData, (state, { payload }) => {
    // A late reply may be about the previous user.
    const isAnother = payload.id !== undefined && payload.id !== state.profileData.id;
    if (!isAnother) Object.assign(state.profileData, payload);
  });
  on.addCase(loggingOut, () => initialState);
});
