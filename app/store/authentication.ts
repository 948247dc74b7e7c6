/** Who is signed in. The own record is kept plain, never as an instance of its class. */
import { createAction, createReducer } from '@reduxjs/toolkit';

import { claimPendingMessages } from '@/hooks/api/pendingMessages';
import { plainRecord } from '@/models/model';
import type { OwnUser } from '@/models/records';
import { mixpanel } from '@/services/analytics';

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

const signedIn = createAction('IS_AUTHED', (signIn: SignIn) => ({ payload: signIn }));
export const updateProfileData = createAction('UPDATE_PROFILE_DATA', (data: Partial<OwnUser>) => ({
  payload: plainRecord(data) as Partial<OwnUser>,
}));
export const loggingOut = createAction('LOGGING_OUT');
export const LOGGING_OUT = loggingOut.type;

/** Marks the user of a sign-in or profile reply as signed in, for the app and for analytics. */
export function isAuthed({ data, onboardingData }: SignIn) {
  const profile = plainRecord(data) as unknown as OwnUser;
  void claimPendingMessages(profile.id);
  mixpanel.identify(String(profile.id));
  mixpanel.getPeople().set({
    $email: profile.email,
    $phone: profile.mobile,
    $name: profile.name,
    $avatar: profile.avatar,
  });
  return signedIn({ data: profile, onboardingData });
}

export const authentication = createReducer(initialState, (on) => {
  on.addCase(signedIn, (state, { payload }) => ({
    isAuthed: true,
    profileData: payload.data,
    onboardingData: payload.onboardingData ?? state.onboardingData,
  }));
  on.addCase(updateProfileData, (state, { payload }) => {
    Object.assign(state.profileData, payload);
  });
  on.addCase(loggingOut, () => initialState);
});
