/*
 * Loads a stream, freezes the first copy that arrives and lets the user edit a form made from it.
 * The outer component waits for that copy; the inner one mounts only once it exists, so its form
 * state can start from real values. Saving turns the values back into a livestream and goes back
 * on success, while the back button asks first.
 */
import { useState } from 'react';

import { LoadingPage } from '@/components/states/LoadingPage';
import { useLivestreamEdit } from '@/hooks/api/livestreamPlanning';
import { useLivestreamToEdit } from '@/hooks/api/livestreams';
import { useGoBack } from '@/hooks/useGoBack';
import { useLeaveWhenMissing } from '@/hooks/useLeaveWhenMissing';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { Livestream } from '@/models/records';
import { showToast } from '@/services/toast';
import { formOfLivestream, livestreamOfForm } from '@/utils/livestreamForm';

import { CreateLivestream } from './CreateLivestream';
import { UnsavedQuestion } from './UnsavedQuestion';

/** The form to edit a stream. It opens once the stream has loaded. */
export function EditedLivestream({ id }: { id: number }) {
  const { t } = useTranslation();
  const { data, isMissing } = useLivestreamToEdit(id);
  const [opened, setOpened] = useState(data); // a refetch must not overwrite what the user types
  // Setting state while rendering makes React render again at once; the check on opened keeps this
  // to the first copy and prevents a loop.
  if (!opened && data) setOpened(data);
  // Once the form is open, a later failed load must not throw the user out of it.
  useLeaveWhenMissing(isMissing && !opened, t('toast:LIVESTREAM_UNAVAILABLE'));
  return opened ? <EditForm stream={opened} /> : <LoadingPage />;
}

function EditForm({ stream }: { stream: Livestream }) {
  const { t } = useTranslation();
  const goBack = useGoBack();
  const question = useVisibilityToggle();
  // The initializer runs on the first render only, so from then on the form's values live here.
  // Each onChange merges just the fields it is given into the latest values.
  const [values, setValues] = useState(() => formOfLivestream(stream));
  const { onSave, isLoading } = useLivestreamEdit(stream.id, () => {
    showToast({ type: 'success', message: t('toast:TOAST_SUCCESS_LIVESTREAM_SAVE') });
    goBack();
  });
  return (
    <>
      <CreateLivestream
        isEdit
        isLoading={isLoading}
        isReplay={Boolean(stream.recorded_file)}
        onBack={() => question.onToggleVisibility(true)}
        onChange={(fields) => setValues((now) => ({ ...now, ...fields }))}
        onSubmit={() => void onSave(livestreamOfForm(values))}
        values={values}
      />
      <UnsavedQuestion
        isVisible={question.isVisible}
        onClose={question.onToggleVisibility}
        onConfirm={goBack}
      />
    </>
  );
}
