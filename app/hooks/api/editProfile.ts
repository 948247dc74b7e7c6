/** Editing the own profile, and what the server says about a user name. */
import { useEffect, useState } from 'react';

import { checkUserName } from '@/api/users';
import { useTranslation, type TextKey } from '@/i18n';
import { isUnanswered } from '@/models/http';
import type { NameReply, OwnUser } from '@/models/records';
import { showFailure } from '@/services/failures';
import { useAppSelector } from '@/store';
import { convertToJsDate, isEligibleUpdateUsername } from '@/utils/dates';

import { useNow } from '../useNow';
import { useUserAction } from '../useUserAction';
import { NameRefusal, ownProfile, refreshOwnProfile, saveOwnProfile } from './ownProfile';

type ProfileFields = Pick<OwnUser, 'avatar' | 'name' | 'user_name' | 'address' | 'description'>;
type FieldName = keyof ProfileFields;

export const LONGEST_NAME = 50;

/** The error message for a name; false where the mistake is plain to see. */
function validateName(name: string): TextKey | true {
  if (name.trim() === '') return 'profile:ERROR_NAME_EMPTY';
  return name.length <= LONGEST_NAME || 'profile:ERROR_NAME_LENGTH';
}

export function validateUserName(name: string): TextKey | boolean {
  if (name === '') return 'profile:ERROR_USER_NAME_EMPTY';
  if (name.length > LONGEST_NAME) return 'profile:ERROR_USER_NAME_LENGTH';
  if (!/^_*[a-z0-9][a-z0-9_]*$/.test(name)) return 'profile:ERROR_USER_NAME_INVALID';
  return name.length >= 3;
}

export const sanitizeUserName = (typed: string) => typed.trim().toLowerCase();

const nameErrors: { [Message in NameReply['message']]?: TextKey } = {
  NAME_INVALID: 'profile:ERROR_USER_NAME_INVALID',
  NAME_ALREADY_EXISTS: 'profile:ERROR_USER_NAME_TAKEN',
};

const TYPING = 1000; // ms without a change before the server is asked

/** What the server says to the user name that stands in the form, once the user has stopped typing. */
function useNameCheck(name: string, isNew: boolean) {
  const [answer, setAnswer] = useState<NameReply & { name: string }>();
  useEffect(() => {
    if (!isNew) return undefined;
    let isCurrent = true;
    const timer = setTimeout(() => {
      checkUserName(name).then(
        ({ data }) => isCurrent && setAnswer({ name, message: data.message }),
        () => {} // saving it tells
      );
    }, TYPING);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [name, isNew]);
  return { message: answer?.name === name ? answer.message : undefined, setAnswer };
}

/**
 * `defaults` only fill the form when it opens: a later refetch doesn't overwrite what the user
 * types.
 */
export function useUpdateUserProfile(defaults: ProfileFields) {
  const { t } = useTranslation();
  const [saved, setSaved] = useState(defaults);
  const [values, setValues] = useState(defaults);
  const change = (fields: Partial<ProfileFields>) => setValues((now) => ({ ...now, ...fields }));
  const changed = (Object.keys(saved) as FieldName[]).filter(
    (name) => values[name] !== saved[name]
  );

  const lastUpdate = useAppSelector(
    ({ authentication }) => authentication.profileData.last_update_user_name
  );
  const lastDate = lastUpdate ? convertToJsDate(lastUpdate) : undefined;
  const isEligibleUpdateUserName = useNow(
    () => !lastUpdate || (lastDate !== undefined && isEligibleUpdateUsername(lastDate))
  );

  const isRenamed = changed.includes('user_name');
  const nameRule = validateUserName(values.user_name);
  const { message, setAnswer } = useNameCheck(
    values.user_name,
    isRenamed && isEligibleUpdateUserName && nameRule === true
  );
  // No errors for fields that the user hasn't touched.
  const errors: { [Name in FieldName]?: TextKey | false } = {};
  const nameError = validateName(values.name);
  const userNameError = nameRule === true ? message && nameErrors[message] : nameRule;
  if (changed.includes('name') && nameError !== true) errors.name = nameError;
  if (isRenamed && userNameError !== undefined) errors.user_name = userNameError;

  const { action: save, isLoading: loading } = useUserAction({
    act: async (fields: Partial<ProfileFields>) => {
      const refusal = await saveUnlessRefused(fields);
      if (!refusal) return setSaved((now) => ({ ...now, ...fields }));
      if (nameErrors[refusal]) {
        setAnswer({ name: fields.user_name ?? '', message: refusal });
        return false;
      }
      if (refusal !== 'NOT_ELIGIBLE_TO_UPDATE_USERNAME') throw new Error(refusal);
      showFailure(t('profile:ERROR_USER_NAME_INELIGIBLE_UPDATE'));
      await refreshOwnProfile().catch(() => {});
      const { user_name = '' } = ownProfile();
      setSaved((now) => ({ ...now, user_name }));
      change({ user_name });
      return false;
    },
    success: 'Successfully updated.',
    failure: (error) =>
      t(isUnanswered(error) ? 'toast:TOAST_FAILED_UPDATE_PROFILE' : 'profile:ERROR_GENERAL'),
  });

  const [isShowConfirmationSetUsername, setIsShowConfirmationSetUsername] = useState(false);
  /**
   * Saves what has changed. A new user name can't be changed for 14 days, so the user confirms it
   * first.
   */
  const submit = () => {
    const isAsked = isShowConfirmationSetUsername || !isRenamed || !isEligibleUpdateUserName;
    setIsShowConfirmationSetUsername(!isAsked);
    if (isAsked) void save(Object.fromEntries(changed.map((name) => [name, values[name]])));
  };

  return {
    formControl: { values, errors, change, isDirty: changed.length > 0 },
    loading,
    isEligibleUpdateUserName,
    /** The last name that the server has confirmed to be free. */
    checkedUserName: message === 'NAME_VALID' ? values.user_name : undefined,
    isShowConfirmationSetUsername,
    setIsShowConfirmationSetUsername,
    submit,
  };
}

/** Returns the server's reason for refusing the user name, if it does. */
async function saveUnlessRefused(fields: Partial<ProfileFields>) {
  try {
    await saveOwnProfile(fields);
  } catch (error) {
    if (error instanceof NameRefusal) return error.reason;
    if (!isUnanswered(error) || !(await isSaved(fields))) throw error;
  }
  return undefined;
}

/** After a lost reply: whether the server has saved these fields. */
const isSaved = (fields: Partial<ProfileFields>) =>
  refreshOwnProfile().then(
    () => (Object.keys(fields) as FieldName[]).every((name) => ownProfile()[name] === fields[name]),
    () => false
  );
