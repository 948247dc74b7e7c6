/**
 * The onboarding on the home page: one step a day, for the chat groups and other features. The
 * server counts the finished steps; the device stores the day of the last one.
 */
import { localStorageKeys } from '@/config/storageKeys';
import { saveOwnProfile } from '@/hooks/api/ownProfile';
import { submitSentry } from '@/services/crashReports';
import { useAppSelector } from '@/store';
import { DAY } from '@/utils/dates';
import { getAsyncStorage, setAsyncStorage } from '@/utils/storage';

const { gcOnboardingDate } = localStorageKeys;
const today = () => Math.floor(Date.now() / DAY);

/** The number of finished steps. */
export const useOnboardingDay = () =>
  useAppSelector(({ authentication }) => authentication.profileData.gc_onboarding_day ?? 0);

/** Whether no step was finished today. */
export async function isStepDue() {
  const last = Number.parseInt((await getAsyncStorage(gcOnboardingDate)) ?? '', 10);
  return !(last >= today());
}

/**
 * Stores the day first, or the next step would show at once. Errors are only reported: the step
 * shows again on another day.
 */
export async function finishStep(day: number) {
  await setAsyncStorage(gcOnboardingDate, String(today())).catch((error: unknown) =>
    submitSentry('ThreadsOnboarding@updateDateCache', error)
  );
  await saveOwnProfile({ gc_onboarding_day: day }).catch((error: unknown) =>
    submitSentry('ThreadsOnboarding@updateDayHandler', error)
  );
}
