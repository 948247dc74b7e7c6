import { useRef, useState } from 'react';

import { getTranslation } from '@/i18n';
import { closePage, getRootState, go } from '@/routing/navigate';
import { showToast } from '@/services/toast';

import { ownProfile } from './api/ownProfile';
import { waitUntilPublished, type SubmissionKind } from './api/publishing';

interface FormSubmission<Form> {
  take: () => Promise<Form | null>; // what the user has written; null where some of it didn't come
  keep: (form: Form) => Promise<unknown>; // as a draft
  queue: (form: Form) => void;
  isFree?: Promise<void> | undefined; // when the page may change, if not at once
}

/**
 * Hands a finished form over for publishing, once however often that is asked for, and leaves it. On a
 * device that is too full for the draft the form stays until it is published: what the user has written
 * is nowhere else.
 */
export function useSubmitForm(kind: SubmissionKind) {
  const isSubmitted = useRef(false);
  const [isStaying, setStaying] = useState(false);

  async function submitForm<Form>({ take, keep, queue, isFree }: FormSubmission<Form>) {
    const page = getRootState()?.key;
    const { id: writer } = ownProfile();
    const form = await take();
    if (!form) return false;
    const isKept = await keep(form).then(
      () => true,
      () => false
    );
    await isFree;
    if (ownProfile().id !== writer) return false; // it waits as a draft
    queue(form);
    if (!isKept) {
      const message = getTranslation().t('submission:SUBMISSION_DEVICE_FULL');
      showToast({ type: 'warning', message, duration: 6000 });
      setStaying(true);
      const isPublished = await waitUntilPublished(kind);
      setStaying(false);
      if (!isPublished) return false;
    }
    if (getRootState()?.key === page) go('Feed Stories');
    else closePage(page); // who has left it would find a form there that is published
    return true;
  }

  const once = async <Form>(form: FormSubmission<Form>) => {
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
