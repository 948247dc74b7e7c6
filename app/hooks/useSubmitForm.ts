import { useRef, useState } from 'react';

import { getTranslation } from '@/i18n';
import { closePage, getRootState, go } from '@/routing/navigate';
import { eventBus, FEED_EVENTS } from '@/services/eventBus';
import { showToast } from '@/services/toast';

import { ownProfile } from './api/ownProfile';
import { waitUntilPublished, type SubmissionKind } from './api/publishing/publishing';

interface FormSubmission<Form> {
  take: () => Promise<Form | null>; // the complete form; null if a file failed to arrive
  keep: (form: Form) => Promise<unknown>; // as a draft
  queue: (form: Form) => void;
  sheetClosed?: Promise<void> | undefined; // the page doesn't change earlier
}

/**
 * Submits a form for publishing, once however often that is called, and closes its screen. If the
 * device is too full for the draft, the form stays open until it is published: nothing else holds
 * what the user has written.
 */
export function useSubmitForm(kind: SubmissionKind) {
  const isSubmitted = useRef(false);
  const [isStaying, setStaying] = useState(false);

  async function submitForm<Form extends { id: number | null }>({
    take,
    keep,
    queue,
    sheetClosed,
  }: FormSubmission<Form>) {
    const page = getRootState()?.key;
    const { id: writer } = ownProfile();
    const form = await take();
    if (!form) return false;
    const isKept = await keep(form).then(
      () => true,
      () => false
    );
    await sheetClosed;
    if (ownProfile().id !== writer) return false; // it stays a draft
    queue(form);
    if (!isKept) {
      const message = getTranslation().t('submission:SUBMISSION_DEVICE_FULL');
      showToast({ type: 'warning', message, duration: 6000 });
      setStaying(true);
      const isPublished = await waitUntilPublished(kind);
      setStaying(false);
      if (!isPublished) return false;
    }
    if (getRootState()?.key === page) {
      go('Feed Stories');
      if (!form.id) eventBus.emit(FEED_EVENTS.SHOW_NEWEST);
    } else {
      closePage(page); // or the user would come back to a form that is published already
    }
    return true;
  }

  const once = async <Form extends { id: number | null }>(form: FormSubmission<Form>) => {
    if (isSubmitted.current) return;
    isSubmitted.current = true;
    let isDone = false;
    try {
      isDone = await submitForm(form);
    } finally {
      isSubmitted.current = isDone;
    }
  };
  return { submitForm: once, isStaying };
}
