/*
 * Runs the drafts module against storage, with file checks mocked, and follows its lists of drafts
 * through saving, publishing, discarding and a change of user. Forms write through openDraft,
 * holdDraft acts for a form that is being published, and readDraft shows what the user would be
 * offered. Storage is emptied before each test, but the module's own maps live on, so a test must
 * leave no unwritten draft behind.
 */
import { RECIPE_CHANGES_DRAFT } from '@/config/storageKeys';
import type { PostFormValues } from '@/models/forms';
import type { OwnUser } from '@/models/records';
import { fileExists } from '@/platform/files';
import { store } from '@/store';
import { isAuthed } from '@/store/authentication';
import { emptyRecipeForm } from '@/utils/recipeForm';
import { getAsyncStorage, setAsyncStorage } from '@/utils/storage';

import { giveUpDraft, hasDraft, holdDraft, openDraft, readDraft, resumeDrafts } from './drafts';
import { toastState } from './toast';

const question = (comment: string, id: number | null = null): PostFormValues => ({
  id,
  title: '',
  comment,
  photos: [],
  video: null,
  video_thumbnail: null,
});
const shown = async () => (await readDraft('question'))?.comment;

/** Publishes a form, and returns the function that then deletes its draft. */
async function publish(form: PostFormValues) {
  // The save has to settle first: it records its text in lastSaved, and holdDraft takes the text
  // from there at the moment it is called.
  await openDraft('question').save(form);
  return holdDraft('question').remove;
}

jest.mock('@/platform/files', () => ({ fileExists: jest.fn() }));

beforeEach(() => {
  localStorage.clear();
  jest.mocked(fileExists).mockImplementation(async (file) => file.includes('kept'));
});

test('publishing an edit restores the draft that it had replaced', async () => {
  await openDraft('question').save(question('Half a question'));
  const removeDraft = await publish(question('Published, with a change', 7));
  expect(JSON.parse((await getAsyncStorage('questionSubmissionDraft')) ?? '')).toMatchObject({
    id: 7,
  });
  await removeDraft();
  expect(await shown()).toBe('Half a question');
});

test('two forms that are open at the same time keep what each has written', async () => {
  const first = openDraft('question');
  const second = openDraft('question');
  await first.write(question('One'));
  await second.write(question('Two'));
  // The list goes from [Two, One] to [One more, Two]: a form replaces only its own text and puts
  // it in front. Discarding the second form then removes Two alone.
  await first.write(question('One more'));
  await second.discard();
  expect(await shown()).toBe('One more');
  await first.write(null);
  expect(await shown()).toBeUndefined();
});

test('publishing doesn’t remove a draft that was changed meanwhile', async () => {
  const removeDraft = await publish(question('As published'));
  const draft = (await readDraft('question')) ?? undefined;
  // Opened with the stored draft, this form owns that text and replaces it. The removal below
  // looks for the text as published, which is no longer in the list.
  await openDraft('question', draft).write(question('As published, and more'));
  await removeDraft();
  expect(await shown()).toBe('As published, and more');
});

test('a discarded draft stays until the new form is published or the app ends', async () => {
  const giveUp = async () => {
    await openDraft('question').save(question('Given up'));
    await giveUpDraft('question');
  };
  await giveUp();
  const next = openDraft('question');
  await next.write(question('New'));
  // A plain write keeps the given-up draft below the new one, so deleting the new one leaves the
  // old one to be found. The save in publish drops it.
  await next.write(null);
  expect(await hasDraft('question')).toBe(true);
  const removeDraft = await publish(question('New'));
  await removeDraft();
  expect(await hasDraft('question')).toBe(false);

  await giveUp();
  await openDraft('question').write(question('Half'));
  // A fresh copy of the module has isTidy false, as after a restart. Its first step deletes the
  // given-up draft, so removing Half leaves none.
  await jest.isolateModulesAsync(async () => {
    const restarted: typeof import('./drafts') = jest.requireActual('./drafts');
    await restarted.removeDraft('question');
    expect(await restarted.hasDraft('question')).toBe(false);
  });
});

test('typing a letter writes only its own draft to the device', async () => {
  await openDraft('question').save(question('Older '.repeat(1000)));
  const form = openDraft('question');
  await form.write(question('N'));
  // Spying starts after the first letter, because that write still moves the older draft to its
  // second key. From then on the form's text is the newest one, and only that key is written.
  const write = jest.spyOn(Storage.prototype, 'setItem');
  await form.write(question('Ne'));
  const written = write.mock.calls.flat().join('');
  write.mockRestore();
  expect(written).toContain('"Ne"');
  expect(written).not.toContain('Older');
  await form.discard();
  expect(await shown()).toMatch('Older');
});

test('a full device loses no draft, and keeps no older version of a published one', async () => {
  await openDraft('question').save(question('Older'));
  const form = openDraft('question');
  await form.write(question('Half'));
  const write = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('QuotaExceededError');
  });
  const whole = { ...question('Half of it, and the rest'), photos: ['photo.jpg'] };
  // The failure is swallowed, but the list stays in the unwritten map, which readAll prefers to
  // storage.
  await form.write(whole);
  expect(await shown()).toBe(whole.comment);
  expect(form.isKept()).toBe(false);
  // The list is the same as before, yet change tries to store it again while the kind is in
  // unwritten, so save rejects.
  await expect(form.save(whole)).rejects.toThrow();
  expect(await shown()).toBe(whole.comment);
  const published = holdDraft('question');
  // The held text and the list in memory both get the new address before the write fails. The
  // removal below therefore still finds its draft, and with space again it stores the list with
  // Older alone.
  await expect(published.setStored('photo.jpg', 'https://stored.example/a.jpg')).rejects.toThrow();
  write.mockRestore();
  await published.remove();
  expect(await shown()).toBe('Older');
});

test('changes to a post are found by its id, and know what is stored already', async () => {
  const photos = ['file:///kept.jpg', 'file:///kept-too.jpg'];
  await openDraft('question').save({ ...question('Changed', 7), photos });
  await holdDraft('question').setStored('file:///kept.jpg', 'https://stored.example/a.jpg');
  // Pushes the changed post out of the newest place, so the search by id has to go through the
  // older drafts too.
  await openDraft('question').save(question('Another'));
  expect(await hasDraft('question', 8)).toBe(false);
  expect(await readDraft('question', 7)).toMatchObject({
    comment: 'Changed',
    photos: ['https://stored.example/a.jpg', 'file:///kept-too.jpg'],
  });
});

test('photos and videos that the device no longer has are left out', async () => {
  const video = { extention: 'mp4', contentType: 'video/mp4', fileSize: 1, duration: 1 };
  await openDraft('question').save({
    ...question('With pictures'),
    photos: ['file:///kept.jpg', 'file:///gone.jpg', 'https://stored.example/a.jpg'],
    video: { ...video, uri: 'file:///gone.mp4' },
    video_thumbnail: 'file:///kept-too.jpg',
  });
  // The lost file nulls the video's uri, and then the reviver, which visits inner values first,
  // nulls the whole video. Web addresses aren't looked up on the device.
  const draft = await readDraft('question');
  expect(draft).toMatchObject({
    photos: ['file:///kept.jpg', 'https://stored.example/a.jpg'],
    video: null,
    video_thumbnail: null, // its cover
  });
  expect(toastState.get().toast?.message).toMatch('no longer on your device');
  // A form that is opened with it still replaces it.
  await openDraft('question', draft ?? undefined).write(null);
  // The delete finds the draft only because readDraft has stored the repaired text, which equals
  // the form's JSON.
  expect(await shown()).toBeUndefined();
});

test('what an older version didn’t store opens with today’s empty values', async () => {
  const stored = { recipename: 'Soto', id: 7, video: '', images: null };
  await setAsyncStorage(RECIPE_CHANGES_DRAFT, JSON.stringify(stored));
  const { id, recipename } = stored;
  const whole = { ...emptyRecipeForm, id, recipename };
  // Also in today's order: its form finds it by its text.
  expect(JSON.stringify(await readDraft('recipeChanges', id))).toBe(JSON.stringify(whole));

  await setAsyncStorage(RECIPE_CHANGES_DRAFT, `${JSON.stringify(stored)}\n`); // being published
  const goOn = jest.fn();
  // The newline marks the draft as submitted, and its text isn't in the submitted set of this run,
  // so it counts as interrupted and is handed on completed.
  await resumeDrafts(['recipeChanges'], goOn);
  expect(goOn).toHaveBeenCalledWith('recipeChanges', whole);
});

test('nobody finds the drafts of another user of the phone', async () => {
  const signIn = (id: number) => store.dispatch(isAuthed({ data: { id } as OwnUser }));
  signIn(1);
  await openDraft('question').save(question('Of one'));
  signIn(2);
  expect(await shown()).toBeUndefined();
  await openDraft('question').save(question('Of two'));
  signIn(1);
  expect(await shown()).toBe('Of one');
  const form = openDraft('question');
  // Not awaited, so user 2 signs in before the queued step runs. The form passes on the user it
  // was opened by, and the step claims the drafts for user 1 before it writes.
  void form.write(question('The last words of one'));
  signIn(2);
  expect(await shown()).toBe('Of two');
  await form.write(question('And a photo that took long'));
  expect(await shown()).toBe('Of two');
  signIn(1);
  expect(await shown()).toBe('And a photo that took long');
});

test('a draft that cannot be read counts as none', async () => {
  // For this cut-off JSON parse returns null, and findText passes over such a text.
  localStorage.setItem('questionSubmissionDraft', '{"id":');
  expect(await readDraft('question')).toBeNull();
});
