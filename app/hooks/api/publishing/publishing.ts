/**
 * Publishes submitted forms in the background, whatever screen is open. Each job runs once, and
 * jobs of one kind run one after the other.
 */
import { onlineManager } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';

import { getTranslation } from '@/i18n';
import type { LivestreamSubmissionForm } from '@/models/forms';
import { endsApp } from '@/platform/processVideo';
import { whileBusy } from '@/platform/windowLock';
import { submitSentry } from '@/services/crashReports';
import { holdDraft, withAddress, type DraftForms } from '@/services/drafts';
import { onSignIn, onSignOut } from '@/services/session';
import { showToast } from '@/services/toast';
import { keepStream } from '@/services/unpublishedStreams';
import { store, useAppSelector } from '@/store';
import { queueLivestreamSubmission, type SubmissionJob } from '@/store/submissions';
import { makeListeners } from '@/utils/listeners';
import { waitUntilOnline } from '@/utils/waitUntilOnline';

import { resumeInterrupted } from './resumeInterrupted';
import {
  queueForm,
  submissions,
  type Published,
  type Steps,
  type SubmissionForms,
  type SubmissionKind,
} from './submissions';

export type { SubmissionKind };

const MEDIA_STORED = 60; // percent
const STEP = 2;
const PUBLISHING = 'publishing';
const LONGEST_BREAK = 60_000; // ms

/** The progress of the running job of each kind. */
const bars = new Map<SubmissionKind, { job: object; progress: number; stop: () => void }>();
const barChanges = makeListeners();

/** There is no upload progress to show: the bar moves by the clock until all media are uploaded. */
function startBar(kind: SubmissionKind, job: object) {
  let progress = 0;
  const show = (next: number) => {
    progress = next;
    bars.set(kind, { job, progress, stop });
    barChanges.notify();
  };
  const timer = setInterval(() => {
    if (progress < MEDIA_STORED) show(progress + STEP);
  }, 1000);
  const stop = () => clearInterval(timer);
  return { show, stop };
}

let breaks = 0; // of the connection so far
onlineManager.subscribe((isOnline) => {
  if (!isOnline) breaks += 1;
});

/** Whether the connection was lost since `before`, and came back soon. */
const isBreakOver = async (before: number) =>
  (breaks > before || !onlineManager.isOnline()) &&
  Promise.race([
    waitUntilOnline().then(() => true),
    new Promise<false>((giveUp) => setTimeout(() => giveUp(false), LONGEST_BREAK)),
  ]);

async function run<Kind extends SubmissionKind>(
  kind: Kind,
  job: SubmissionJob<SubmissionForms[Kind]>,
  ofSignIn: number,
  draft: ReturnType<typeof holdDraft> | undefined
) {
  // If another user has signed in, this job must not run as theirs. Its writer finds it as a draft.
  const isUserThere = () => signInCount === ofSignIn;
  if (!isUserThere()) return false;

  const { jobIn, pop, publish, worker, failure } = submissions[kind];
  const bar = startBar(kind, job);
  let isPublished = false;
  let stored: Promise<unknown> | undefined;
  let { form } = job;
  const steps: Steps = {
    onStored(file, address) {
      form = JSON.parse(withAddress(JSON.stringify(form), file, address)); // for the next attempt
      stored = draft?.setStored(file, address).catch(() => {});
    },
    onGone: () => void draft?.becomeNew().catch(() => {}),
    onMade: async () => draft?.remove(),
    async beforeSending() {
      await stored; // or the next start would publish it a second time
      if (!isUserThere()) throw new Error('The user has signed out');
      bar.show(MEDIA_STORED);
    },
  };
  const attempt = async (): Promise<Published> => {
    const before = breaks;
    try {
      return await publish(form, steps);
    } catch (error) {
      if (!(await isBreakOver(before)) || !isUserThere()) throw error;
      return attempt();
    }
  };
  try {
    const { open, finish } = await attempt();
    bar.show(100);
    isPublished = true;
    await draft?.remove().catch(() => {}); // it is published anyway
    if (isUserThere() && !finish()) {
      showOutcome('success', getTranslation().t('toast:TOAST_SUCCESS_UPLOAD_BACKGROUND'), open);
    }
  } catch (error) {
    if (isUserThere()) {
      await draft?.release().catch(() => {});
      submitSentry('queueSubmissions', error, {
        file: 'queueSubmissions',
        function: worker,
        info: failure,
      });
      showOutcome('danger', getTranslation().t('toast:TOAST_FAILED_UPLOAD'));
    }
  }
  bar.stop();
  if (jobIn(store.getState()) === job) store.dispatch(pop());
  return isPublished;
}

/**
 * The user is doing something else by now, so the toast stays long enough to be read and pressed.
 */
const showOutcome = (type: 'success' | 'danger', message: string, onPress?: () => void) =>
  showToast({
    type,
    message,
    duration: 4000,
    ...(onPress && { icon: { set: 'material', name: 'check-circle' }, onPress }),
  });

const taken = new WeakSet<object>();
const lastRun = new Map<SubmissionKind, Promise<boolean>>();

function takeJob<Kind extends SubmissionKind>(kind: Kind) {
  const { jobIn, draftOf } = submissions[kind];
  const job = jobIn(store.getState());
  if (!job || taken.has(job)) return;
  taken.add(job);
  // Right now: while this job waits for its turn, another form may save a draft.
  const draftKind = draftOf(job.form);
  const draft = draftKind ? holdDraft(draftKind) : undefined;
  const ofSignIn = signInCount;
  const before = lastRun.get(kind) ?? Promise.resolve(true);
  lastRun.set(
    kind,
    whileBusy(PUBLISHING, () => before.then(() => run(kind, job, ofSignIn, draft)))
  );
}

/** Publishes a form that has been saved as a draft. */
export const publishForm = <Kind extends FormKind>(kind: Kind, form: DraftForms[Kind]) =>
  store.dispatch(queueForm[kind](form));

type FormKind = keyof typeof queueForm;
const formKinds = Object.keys(queueForm) as FormKind[];

/** The form is an ordinary draft again, which the user can change, publish or discard. */
function giveUp(kind: FormKind) {
  holdDraft(kind)
    .release()
    .catch(() => {});
  showOutcome('danger', getTranslation().t('toast:TOAST_FAILED_UPLOAD'));
}
onSignIn('publishing', () =>
  resumeInterrupted(PUBLISHING, formKinds, (kind, form) => {
    if (form.video && endsApp(form.video.uri)) giveUp(kind);
    else publishForm(kind, form);
  })
);

let signInCount = 1;
onSignOut('publishing', () => {
  signInCount += 1;
  bars.forEach(({ stop }) => stop());
  lastRun.clear(); // the next user's jobs don't wait for this user's
});

/** In the order of the progress rows. */
export const submissionKinds = Object.keys(submissions) as SubmissionKind[];
store.subscribe(() => submissionKinds.forEach((kind) => takeJob(kind)));

/** Whether the form that was just submitted gets published. */
export const waitUntilPublished = (kind: SubmissionKind) => lastRun.get(kind);

/** Publishes an ended livestream to the feed. */
export function publishStream(form: LivestreamSubmissionForm) {
  keepStream(form);
  store.dispatch(queueLivestreamSubmission(form));
}

/** Whether something of a kind is being published; with an id, changes to that post or recipe. */
export const useIsSubmitting = (kind: SubmissionKind, id?: number) =>
  useAppSelector((state) => {
    const form = submissions[kind].jobIn(state)?.form;
    return form !== undefined && (id === undefined || idOf(form) === id);
  });

const idOf = (form: SubmissionForms[SubmissionKind]) => ('recipe' in form ? form.recipe : form).id;

export const useIsPublishing = () =>
  useAppSelector((state) => submissionKinds.some((kind) => submissions[kind].jobIn(state)));

/** The running job of a kind: its picture, and its progress in percent. */
export function useSubmission<Kind extends SubmissionKind>(kind: Kind) {
  const { jobIn, pictureOf } = submissions[kind];
  const job = useAppSelector(jobIn);
  const bar = useSyncExternalStore(barChanges.subscribe, () => bars.get(kind));
  return job && { picture: pictureOf(job.form), progress: bar?.job === job ? bar.progress : 0 };
}
