/**
 * New users are led to the chat groups and to more, one step a day. The server counts the steps
 * that a user has closed or used; this device keeps the day of the last one.
 */
import { localStorageKeys } from '@/config/storageKeys';
import { saveOwnProfile } from '@/hooks/api/ownProfile';
import { submitSentry } from '@/services/crashReports';
import { useAppSelector } from '@/store';
import { DAY } from '@/utils/dates';
import { getAsyncStorage, setAsyncStorage } from '@/utils/storage';

const { gcOnboardingDate } = localStorageKeys;
const today = () => Math.floor(Date.now() / DAY);

/** How many steps the user is through. */
export const useOnboardingDay = () =>
  useAppSelector(({ authentication }) => authentication.profileData.gc_onboarding_day ?? 0);

/** Whether today has none yet. */
export async function isStepDue() {
  const last = Number.parseInt((await getAsyncStorage(gcOnboardingDate)) ?? '', 10);
  return !(last >= today());
}

/**
 * The day is kept first, or the next step would show at once. What fails is only reported: the step
 * comes back on another day.
 */
export async function finishStep(day: number) {
  await setAsyncStorage(gcOnboardingDate, String(today())).catch((error: unknown) =>
    submitSentry('ThreadsOnboarding@updateDateCache', error)
  );
  await saveOwnProfile({ gc_onboarding_day: day }).catch((error: unknown) =>
    submitSentry('ThreadsOnboarding@updateDayHandler', error)
  );
}
