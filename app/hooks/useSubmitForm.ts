import { useRef, useState } from 'react';

import { getTranslation } from '@/i18n';
import { closePage, getRootState, go } from '@/routing/navigate';
import { eventBus, FEED_EVENTS } from '@/services/eventBus';
import { showToast } from '@/services/toast';

import { ownProfile } from './api/ownProfile';
import { waitUntilPublished, type SubmissionKind } from './api/publishing/publishing';

interface FormSubmission<Form> {
  complete: () => Promise<Form | null>; // waits for its files; null if something is missing
  draft: {
    isTakenOver: () => Promise<boolean>;
    submit: (form: Form) => Promise<unknown>;
    release: () => Promise<unknown>; // or the next start would publish it
  };
  queue: (form: Form) => void;
  sheetClosed?: Promise<void> | undefined; // the page doesn't change earlier
}

interface Submission {
  isQueued: boolean; // then it can't be withdrawn any more
}

/**
 * Submits a form for publishing, once however often that is called, and closes its screen. If the
 * device is too full for the draft, the form stays open until it is published: nothing else holds
 * what the user has written.
 */
export function useSubmitForm(kind: SubmissionKind) {
  const running = useRef<Submission>(undefined);
  const [isSubmitting, setSubmitting] = useState(false);
  const setRunning = (submission?: Submission) => {
    running.current = submission;
    setSubmitting(submission !== undefined);
  };

  async function submit<Form extends { id: number | null }>(
    { complete, draft, queue, sheetClosed }: FormSubmission<Form>,
    submission: Submission
  ) {
    const page = getRootState()?.key;
    const { id: writer } = ownProfile();
    const isWanted = () => running.current === submission && ownProfile().id === writer;
    const form = await complete();
    if (!form || !isWanted() || (await draft.isTakenOver())) return false;
    const isSaved = await draft.submit(form).then(
      () => true,
      () => false
    );
    await sheetClosed;
    if (!isWanted()) {
      await draft.release().catch(() => {});
      return false;
    }
    submission.isQueued = true;
    queue(form);
    if (!isSaved) {
      const message = getTranslation().t('submission:SUBMISSION_DEVICE_FULL');
      showToast({ type: 'warning', message, duration: 6000 });
      if (!(await waitUntilPublished(kind))) return false;
    }
    if (getRootState()?.key === page) {
      go('Feed Stories');
      if (!form.id) eventBus.emit(FEED_EVENTS.SHOW_NEWEST);
    } else {
      closePage(page); // or the user would come back to a form that is published already
    }
    return true;
  }

  return {
    isSubmitting,
    async submitForm<Form extends { id: number | null }>(form: FormSubmission<Form>) {
      if (running.current) return;
      const submission = { isQueued: false };
      setRunning(submission);
      let isDone = false;
      try {
        isDone = await submit(form, submission);
      } finally {
        if (!isDone && running.current === submission) setRunning(undefined);
      }
    },
    /** The user wants to leave the form while it waits for its photos. */
    withdraw() {
      if (!running.current?.isQueued) setRunning(undefined);
    },
  };
}
