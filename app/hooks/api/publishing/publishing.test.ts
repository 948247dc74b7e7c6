/*
 * Runs the publishing queue against a test back end that can hold, drop or refuse chosen requests.
 * Most tests save a form as a draft, queue it, wait until the store has no job left, and then
 * compare three things: the records on the server, the draft that remains and, in one case, the
 * toast. Tests of an app that ended write a draft straight into storage while nobody is signed in,
 * because signing in is what resumes it. The store, the storage and the `onlineManager` are shared
 * by all tests, so a test that goes offline has to come back online before it ends.
 */
import { onlineManager } from '@tanstack/react-query';

import { getUserReviewsPaginated } from '@/api/users';
import {
  CHALLENGE_SUBMISSION_DRAFT,
  LIVESTREAM_FORM_DRAFT,
  olderDraftsKey,
  PENDING_MESSAGES_OWNER,
  pendingMessagesKey,
  questionSubmissionDraft,
} from '@/config/storageKeys';
import { setApiRequestToken } from '@/models/http';
import type { FeedRow, Livestream, OwnUser } from '@/models/records';
import { s3Upload } from '@/platform/files';
import { hasDraft, openDraft, readDraft, type DraftForms } from '@/services/drafts';
import { endSession } from '@/services/session';
import { toastState } from '@/services/toast';
import { store } from '@/store';
import { isAuthed, loggingOut } from '@/store/authentication';
import { as, holdReply, levers, until } from '@/testing/backEnd';
import { markFirstScreenRendered } from '@/utils/firstScreenRendered';
import { emptyRecipeForm } from '@/utils/recipeForm';
import { getAsyncStorage, setAsyncStorage } from '@/utils/storage';

import '../livestreamPlanning'; // which takes part in every sign-in
import { publishForm, publishStream } from './publishing';

// No file leaves the test: each one exists, and each upload succeeds at once. `s3Upload` is a mock
// function, so that tests can count uploads or keep one pending.
jest.mock('@/platform/files', () => ({
  fileExists: async () => true,
  s3Upload: jest.fn(async () => ({ status: 200 })),
}));

/**
 * The user who writes the posts. The ids 1 and 3 below stand for other people.
 */
const USER = 2;
const question = (comment: string): DraftForms['question'] => ({
  id: null,
  title: '',
  comment,
  photos: [],
  video: null,
  video_thumbnail: null,
});

/**
 * The token is set before the store changes, because the sign-in sets off work, such as resuming
 * drafts, whose requests must go out as this user.
 */
const signIn = async (id: number) => {
  setApiRequestToken((await levers.get(`token/${id}`)).data.token);
  store.dispatch(isAuthed({ data: { id } as OwnUser }));
};
/**
 * Returns the id by which a held request is released later. Without a path, the rule applies to
 * the sending of new posts.
 */
const fault = async (rule: object, path = 'review/create-submission'): Promise<number> =>
  (await levers.post('faults', { path, ...rule })).data.fault;

/** Publishes a question, as its form does. */
async function publish(form: DraftForms['question']) {
  // The draft has to exist before the job does: `takeJob` takes hold of it as soon as the store
  // changes.
  await openDraft('question').submit(form);
  publishForm('question', form);
}
const signOut = async () => {
  store.dispatch(loggingOut());
  await endSession();
};
/**
 * True once each queued question has been dealt with, whether it was published or failed. It is
 * also true before anything is queued, so tests that start with a sign-in must first see some
 * other sign of the job.
 */
const isDone = () => store.getState().questionSubmission.job === null;
/**
 * Counts posts with this text: 0 means lost, 2 would mean published twice. It reads the same list
 * that the publishing code reads, so faults on that path can hit it too.
 */
const published = async (comment: string) =>
  (await getUserReviewsPaginated(USER)).data.data.filter((post) => post.comment === comment).length;

// `resumeInterrupted` waits for the first screen. Without this, no interrupted form would be
// resumed in these tests.
beforeAll(markFirstScreenRendered);
// The sign-in comes last, so that it finds neither drafts nor records of the test before.
beforeEach(async () => {
  localStorage.clear(); // drafts
  jest.mocked(s3Upload).mockClear();
  await levers.post('reset');
  await signIn(USER);
});

test('publishes posts once and in order, and keeps newer drafts', async () => {
  const held = await fault({ hold: true });
  await publish(question('Why does my rendang stay pale?'));
  // Once the request is on the server's list, the first post is really under way, and the second
  // one has to queue behind it.
  await until(async () => (await levers.get('requests?path=review/create-submission')).data[0]);
  await publish(question('And how long does it keep?'));
  const another = question('Half a thou');
  // `write` saves without submitting. The jobs may remove only the drafts that they took hold of,
  // so this text must outlive both of them.
  await openDraft('question').write(another);

  await levers.post(`faults/${held}/release`);
  await until(isDone);
  expect(await published('Why does my rendang stay pale?')).toBe(1);
  expect(await published('And how long does it keep?')).toBe(1);
  expect(await readDraft('question')).toEqual(another);
});

// The last column is the number of posts that the server should have. It decides the rest too:
// with 0, the form is a draft again and the toast reports a failure; with 1, the draft is gone and
// the toast reports success, although no reply arrived.
test.each([
  ['refused', { status: 500 }, 0],
  ['cut off on its way', { drop: true }, 0],
  ['carried out, though its reply is lost', { drop: true, after: true }, 1],
])('a post that is %s', async (_, rule, count) => {
  await fault(rule);
  const form = question('Is coconut milk from a tin alright?');
  await publish(form);
  await until(isDone);
  expect(await published(form.comment)).toBe(count);
  expect(await readDraft('question')).toEqual(count ? null : form);
  expect(toastState.get().toast?.type).toBe(count ? 'success' : 'danger');
});

test('a post goes on after a short break of the connection, without another upload', async () => {
  await fault({ drop: true });
  onlineManager.setOnline(false);
  const form = { ...question('Is palm sugar the same as brown sugar?'), photos: ['photo.jpg'] };
  // A call of `subscribe` shows that the job has begun to wait for the connection. The spy must be
  // there before the job starts, or the call could be missed.
  const wait = jest.spyOn(onlineManager, 'subscribe');
  await publish(form);
  await until(() => wait.mock.calls.length > 0);
  expect(await published(form.comment)).toBe(0);
  onlineManager.setOnline(true);
  await until(isDone);
  expect(await published(form.comment)).toBe(1);
  // One photo, one upload, however often the post itself is sent.
  expect(jest.mocked(s3Upload)).toHaveBeenCalledTimes(1);
  expect(await readDraft('question')).toBeNull();
});

test('a post that a break interrupts is retried without uploading its photos again', async () => {
  // The request waits at the server and is cut off only when it is released, which is after the
  // break.
  const held = await fault({ hold: true, drop: true });
  const form = { ...question('Is this one ripe?'), photos: ['photo.jpg'] };
  await publish(form);
  await until(async () => (await levers.get('requests?path=review/create-submission')).data[0]);
  // When the request fails, the manager says online again. Only the count of breaks, which grew by
  // one here, still shows `isBreakOver` that there was an interruption.
  onlineManager.setOnline(false);
  onlineManager.setOnline(true);
  await levers.post(`faults/${held}/release`);
  await until(isDone);
  expect(await published(form.comment)).toBe(1);
  expect(jest.mocked(s3Upload)).toHaveBeenCalledTimes(1);
});

test('a post whose reply is lost ends only when it is known whether the server has it', async () => {
  await fault({ drop: true, after: true });
  // After a lost reply, only the user's list of posts can tell whether the post exists. This rule
  // lets one read of that list through and drops the next, so a single failed read must not settle
  // the matter.
  await fault({ drop: true, skip: 1 }, 'user/reviews-paginated/*');
  const form = question('Does ginger need peeling?');
  await publish(form);
  await until(isDone);
  expect(await readDraft('question')).toBeNull();
  expect(await published(form.comment)).toBe(1);
});

test('the draft of a failed post has the addresses of photos and videos that are uploaded already', async () => {
  await fault({ status: 403 });
  const film = { extention: 'mp4', contentType: 'video/mp4', fileSize: 1, duration: 1 };
  await publish({
    ...question('Is this one ripe?'),
    photos: ['photo.jpg'],
    pendingPhotos: [], // the device had lost them
    video: { ...film, uri: 'film.mp4' },
    video_thumbnail: 'cover.jpg',
  });
  await until(isDone);
  const draft = await readDraft('question');
  // If no draft was left, the text 'Lost' makes the comparison below fail.
  await publish(draft ?? question('Lost'));
  await until(isDone);
  // A video, a photo and a cover make three uploads in the first try. The second try finds their
  // addresses in the draft; uploading again would make it six.
  expect(jest.mocked(s3Upload)).toHaveBeenCalledTimes(3);
  const [post] = (await getUserReviewsPaginated(USER)).data.data;
  expect(post).toMatchObject({
    comment: 'Is this one ripe?',
    photos: JSON.stringify(draft?.photos),
    video: draft?.video?.uri,
  });
  const { data: requests } = await levers.get('requests?path=review/create-submission');
  // `pendingPhotos` belongs to the draft only, and `publish` takes it out of the body.
  expect(requests[0].body).not.toHaveProperty('pendingPhotos');
});

test('a post that was interrupted by the end of the app is published once by the next start', async () => {
  const form = question('Does belacan need toasting?');
  const startAgain = async () => {
    await signOut();
    await setAsyncStorage(questionSubmissionDraft, `${JSON.stringify(form)}\n`);
    // Listens before the sign-in, so that the queued job can't be missed. Without this wait,
    // `isDone` would be true before the draft is even read.
    const isQueued = new Promise<void>((next) => store.subscribe(() => isDone() || next()));
    await signIn(USER);
    await isQueued;
    await until(isDone);
    expect(await published(form.comment)).toBe(1);
  };
  // The app ends after the reply, but before the draft is deleted.
  const { setItem } = Storage.prototype;
  // The real `setItem` was taken from the prototype beforehand; calling it through
  // `Storage.prototype` here would call the mock again.
  const device = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(function (
    this: Storage,
    key,
    value
  ) {
    // An empty value under this key is the deletion of the draft. All other writes go through.
    if (key === questionSubmissionDraft && !value) throw new Error('Ended');
    setItem.call(this, key, value);
  });
  await startAgain();
  device.mockRestore();
  // The same form is found once more, though the server has its post already. The count in
  // `startAgain` must still be 1.
  await startAgain();
  expect(await readDraft('question')).toBeNull();
});

test('an interrupted plan for a livestream stays a draft if its date has passed', async () => {
  await signOut();
  // Hours from now, at 3,600,000 ms each: -24 gives this time yesterday.
  const start = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
  const plan = (title: string, start_date: string) =>
    `${JSON.stringify({ title, thumbnail: '', products: [], start_date })}\n`;
  await setAsyncStorage(LIVESTREAM_FORM_DRAFT, plan('Yesterday', start(-24)));
  // The key of older drafts holds a JSON list of texts, each in the form that the main key has for
  // the newest draft.
  const older = JSON.stringify([plan('Tomorrow', start(24))]);
  await setAsyncStorage(olderDraftsKey(LIVESTREAM_FORM_DRAFT), older);
  await signIn(USER);
  const plans = async () => (await levers.get('requests?path=live-streaming&method=POST')).data;
  await until(async () => (await plans()).length > 0);
  // The request is seen before the draft is removed, so the empty list needs a wait of its own.
  await until(async () => (await getAsyncStorage(olderDraftsKey(LIVESTREAM_FORM_DRAFT))) === '[]');
  // `toMatchObject` also compares the length of a list, so a second plan would fail here.
  expect(await plans()).toMatchObject([{ body: { title: 'Tomorrow' } }]);
  expect(await readDraft('livestream')).toMatchObject({ title: 'Yesterday' });
});

test('a practice livestream is planned once and never visible to others, even if the app ends meanwhile', async () => {
  // A day ahead, because a plan whose date has passed would stay a draft.
  const start_date = new Date(Date.now() + 86_400_000).toISOString();
  const form = { title: 'Practice', thumbnail: '', products: [], start_date, isPrivate: true };
  const plans = async (reader: number) => {
    const { data } = await (await as(reader)).get(`live-streaming/by-user/${USER}?upcoming=true`);
    return data.filter(({ title }: Livestream) => title === form.title);
  };
  const startAgain = async () => {
    await signOut();
    await setAsyncStorage(LIVESTREAM_FORM_DRAFT, `${JSON.stringify(form)}\n`);
    await signIn(USER);
  };
  // Matches only the change that sets the type to 2, not other requests for the stream.
  const change = { path: 'live-streaming/*', match: { type: 2 } };
  const held = await fault({ ...change, hold: true }, change.path);
  await startAgain();
  await until(async () => (await levers.get(`faults/${held}`)).data.held > 0);
  // While that change is on its way, another user must not see the stream in the list.
  expect(await plans(1)).toEqual([]);

  // This time the app ends while the reply to the change is held, and the next start has to cope
  // with a change that it never heard about.
  const answer = await holdReply(change);
  await startAgain();
  await answer.isHeld();
  await startAgain();
  await until(async () => !(await hasDraft('livestream')));
  // A list of one: three starts have made a single plan.
  expect(await plans(USER)).toMatchObject([{ type: 2 }]);
  expect(await plans(1)).toEqual([]);
});

test('a story’s messages to rooms are stored before its draft is deleted', async () => {
  // The messages can't be delivered during this test, so what is found in storage was put there
  // before any reply.
  await fault({ hold: true }, 'v1/gc/rooms/messages');
  await setAsyncStorage(PENDING_MESSAGES_OWNER, String(USER));
  const { removeItem } = Storage.prototype;
  let atTheEnd: string | null = null;
  const device = jest.spyOn(Storage.prototype, 'removeItem').mockImplementation(function (
    this: Storage,
    key
  ) {
    // Looks into storage at the moment when the draft is removed. `??=` keeps the first text
    // found.
    if (key === CHALLENGE_SUBMISSION_DRAFT) atTheEnd ??= this.getItem(pendingMessagesKey('12'));
    removeItem.call(this, key);
  });
  const story = { ...question('One pot, one spoon'), recipe: null, groups: ['12'] };
  await openDraft('cookingStory').submit(story);
  publishForm('cookingStory', story);
  await until(() => store.getState().cookingStorySubmission.job === null);
  device.mockRestore();
  expect(atTheEnd).toContain('One pot, one spoon');
});

test('several interrupted posts wait for a connection, and are published in order', async () => {
  const [first, second] = ['Is it done?', 'And now?'].map(question);
  await signOut();
  const left = (form: object | undefined) => `${JSON.stringify(form)}\n`;
  await setAsyncStorage(questionSubmissionDraft, left(second));
  await setAsyncStorage(olderDraftsKey(questionSubmissionDraft), JSON.stringify([left(first)]));
  onlineManager.setOnline(false);
  await signIn(USER);
  // Offline, `resumeInterrupted` stops at `waitUntilOnline`: the drafts stay where they are and
  // nothing is queued.
  expect(await hasDraft('question')).toBe(true);
  expect(isDone()).toBe(true);
  onlineManager.setOnline(true);
  // Waits for the drafts to go first, since `isDone` is still true until the first of them is
  // queued.
  await until(async () => !(await hasDraft('question')));
  await until(isDone);
  const posts = (await getUserReviewsPaginated(USER)).data.data;
  // The list starts with the newest post, so this order means that 'Is it done?' was published
  // first.
  expect(posts.slice(0, 2).map(({ comment }) => comment)).toEqual(['And now?', 'Is it done?']);
});

test('posts that are written before the first connection are published once', async () => {
  await signOut();
  onlineManager.setOnline(false);
  // This sign-in leaves a resumption waiting for the connection. The posts below are both queued
  // and saved as drafts, so it could publish them a second time when it goes on.
  await signIn(USER);
  const held = await fault({ hold: true });
  const posts = ['Is it done?', 'And now?'].map(question);
  for (const post of posts) await publish(post);
  onlineManager.setOnline(true);
  await levers.post(`faults/${held}/release`);
  await until(isDone);
  for (const { comment } of posts) expect(await published(comment)).toBe(1);
});

test.each([
  ['nobody else publishes it', 3],
  ['it waits for its writer, who may change it', USER],
])('a post is on its way when its user signs out: %s', async (_, nextUser) => {
  // Keeps the first upload pending until the test calls `finishUpload`, so that the sign-out falls
  // in the middle of it.
  let finishUpload = () => {};
  jest.mocked(s3Upload).mockReturnValueOnce(
    new Promise((finish) => {
      finishUpload = () => finish({ status: 200 });
    })
  );
  await publish({ ...question('Mine'), photos: ['photo.jpg'] });
  await until(() => jest.mocked(s3Upload).mock.calls.length > 0);
  await signOut();
  if (nextUser === USER) finishUpload(); // while nobody is signed in
  await signIn(nextUser);
  // For the same user this is the second call, which does nothing, as a promise settles only once.
  finishUpload();
  const next = question('The next one');
  await publish(next);
  await until(isDone);
  // `beforeSending` throws after a sign-out, even if the same user is back. This reads the reviews
  // of all users, so it would also find the post under a wrong name.
  expect(
    await levers
      .get('data/review')
      .then(({ data }) => data.map((post: { comment: string }) => post.comment))
  ).not.toContain('Mine');
  expect((await readDraft('question'))?.comment).toBe(nextUser === USER ? 'Mine' : undefined);
});

test('changes to a deleted recipe become the draft of a new one', async () => {
  // The server has no recipe with this id, so the change fails and `isRecipeGone` is asked.
  const form = { ...emptyRecipeForm, id: 999_999, recipename: 'Soto Ayam, but hotter' };
  const held = await fault({ hold: true }, 'recipe/edit/*');
  await openDraft('recipeChanges').submit(form);
  publishForm('recipeChanges', form);
  const sent = (await readDraft('recipeChanges', form.id)) ?? undefined;
  const more = { ...form, recipename: 'Soto Ayam, hotter still' };
  // Writes on top of the submitted draft while its request is held. The new recipe's draft must
  // have this later text, not the one that was sent.
  await openDraft('recipeChanges', sent).write(more);
  await levers.post(`faults/${held}/release`);
  await until(() => store.getState().recipeSubmission.job === null);
  expect(await readDraft('recipe')).toEqual({ ...more, id: null });
  expect(await readDraft('recipeChanges')).toBeNull();
});

test('the text about an ended livestream, which has no draft, is sent with the next connection or start', async () => {
  const say = (caption: string) =>
    publishStream({ id: 7, caption, publishToFeed: true, thumbnail: '' });
  // Waits for both the caption on the server and the end of the job, since the caption changes
  // before the reply is handled.
  const isSaid = (caption: string) =>
    until(async () => {
      const { data } = await levers.get('data/live-streaming/7');
      return data.caption === caption && store.getState().livestreamSubmission.job === null;
    });
  await fault({ drop: true, times: 4 }, 'live-streaming/7');
  say('Thank you all!');
  await isSaid('Thank you all!');

  const { isHeld } = await holdReply({ path: 'live-streaming/7' });
  say('Good night!');
  await isHeld();
  await signOut();
  await levers.patch('data/live-streaming/7', { caption: '' }); // as if the server hadn't got it
  await signIn(3);
  // The text is kept for its writer, so another user's sign-in must not queue it.
  expect(store.getState().livestreamSubmission.job).toBeNull();
  await signOut();
  await signIn(USER);
  await isSaid('Good night!');
  const { data: rows } = await levers.get('data/feed');
  // The text was sent twice with `publishToFeed`, but the stream may stand in the feed only once.
  expect(rows.filter((row: FeedRow) => row.live_streaming_id === 7)).toHaveLength(1);
  await signOut();
  await signIn(USER);
  // Once the server has answered, nothing is kept that a further start would send again.
  expect(store.getState().livestreamSubmission.job).toBeNull();

  await fault({ status: 401 }, 'live-streaming/7'); // signed out by the server
  say('Until next week!');
  // The refused job ends, but its text must stay stored for the next sign-in.
  await until(() => store.getState().livestreamSubmission.job === null);
  await signOut();
  await signIn(USER);
  await isSaid('Until next week!');
});
