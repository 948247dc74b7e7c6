/**
 * Drafts of all forms, stored on this device. Of each kind the newest one is offered to the user.
 * Older ones stay below it and are offered once it is published or deleted, so that no form
 * overwrites another one's draft.
 */
import {
  CHALLENGE_SUBMISSION_DRAFT,
  DRAFTS_OWNER,
  LIVESTREAM_FORM_DRAFT,
  olderDraftsKey,
  questionSubmissionDraft,
  RECIPE_CHANGES_DRAFT,
  RECIPE_SUBMISSION_DRAFT,
  recommendationSubmissionDraft,
  waitingDraftsKey,
} from '@/config/storageKeys';
import { getTranslation } from '@/i18n';
import {
  emptyPostForm,
  type CookingStoryDraft,
  type LivestreamFormValues,
  type PostFormValues,
  type RecipeFormValues,
} from '@/models/forms';
import { fileExists } from '@/platform/files';
import { deleteUnusedFiles, withCurrentPaths } from '@/platform/persistFile';
import { getOwnId } from '@/store/ownId';
import { changeOwner } from '@/utils/changeOwner';
import { emptyLivestreamForm } from '@/utils/livestreamForm';
import { parseTexts } from '@/utils/parseTexts';
import { emptyRecipeForm } from '@/utils/recipeForm';
import {
  getAsyncStorage,
  getAsyncStorageKeys,
  getMultiAsyncStorage,
  removeAsyncStorage,
  setAsyncStorage,
  setMultiAsyncStorage,
} from '@/utils/storage';

import { submitSentry } from './crashReports';
import { eventBus, PROFILE_PAGE_EVENTS } from './eventBus';
import { onSignOut } from './session';
import { showToast } from './toast';

export interface DraftForms {
  recipe: RecipeFormValues;
  recipeChanges: RecipeFormValues;
  cookingStory: CookingStoryDraft;
  question: PostFormValues;
  recommendation: PostFormValues;
  livestream: LivestreamFormValues;
}
export type DraftKind = keyof DraftForms;

const keys: Record<DraftKind, string> = {
  recipe: RECIPE_SUBMISSION_DRAFT,
  recipeChanges: RECIPE_CHANGES_DRAFT,
  cookingStory: CHALLENGE_SUBMISSION_DRAFT,
  question: questionSubmissionDraft,
  recommendation: recommendationSubmissionDraft,
  livestream: LIVESTREAM_FORM_DRAFT,
};

const draftKinds = Object.keys(keys) as DraftKind[];

const emptyForms: DraftForms = {
  recipe: emptyRecipeForm,
  recipeChanges: emptyRecipeForm,
  cookingStory: { ...emptyPostForm, recipe: null },
  question: emptyPostForm,
  recommendation: emptyPostForm,
  livestream: emptyLivestreamForm,
};

/**
 * Gives today's empty values to the fields that an older version of the app didn't store. All are in
 * today's order: a form finds its draft by its text.
 */
function completeForm<Kind extends DraftKind>(
  kind: Kind,
  stored: Partial<DraftForms[Kind]>
): DraftForms[Kind] {
  const missing = Object.entries(emptyForms[kind]).filter(([field, empty]) => {
    const value: unknown = Reflect.get(stored, field);
    return !value || (Array.isArray(empty) && !Array.isArray(value)); // "" once stood for no video
  });
  return { ...emptyForms[kind], ...stored, ...Object.fromEntries(missing) };
}

/** The names under which pages list the drafts. */
const slots = {
  recipe: null,
  recipeChanges: null,
  cookingStory: 'challengeDraft',
  question: 'questionDraft',
  recommendation: 'recommendationDraft',
  livestream: null,
} as const;

// One write at a time: two at once would each undo the other's change.
let lastStep: Promise<unknown> = Promise.resolve();
/** Another user may be signed in by the time this runs. */
function inTurn<Result>(step: () => Promise<Result>, userId = getOwnId(), first = tidy) {
  const result = lastStep
    .then(first)
    .then(() => claim(userId))
    .then(step);
  lastStep = result.catch((error: unknown) => submitSentry('@drafts', error));
  return result;
}

/** Deletes what earlier forms have left. To be called some time after the start. */
export const tidyDrafts = () => void inTurn(async () => {}).catch(() => {});

/** Drafts that a full device has no space for: until the app ends, they can be read all the same. */
const unwritten = new Map<DraftKind, string[]>();
let unwrittenBy: number | undefined;

const readNewest = async (kind: DraftKind) =>
  withCurrentPaths((await getAsyncStorage(keys[kind])) ?? '');

/** All drafts of a kind as JSON, newest first. */
async function readAll(kind: DraftKind): Promise<string[]> {
  const all = unwritten.get(kind);
  if (all) return all;
  const newest = await readNewest(kind);
  const older = parseTexts(await getAsyncStorage(olderDraftsKey(keys[kind]))) ?? [];
  return [...(newest ? [newest] : []), ...older.map(withCurrentPaths)];
}

const valuesOf = (kind: DraftKind, [newest = '', ...older]: string[]): [string, string][] => [
  [keys[kind], newest],
  [olderDraftsKey(keys[kind]), JSON.stringify(older)],
];

let isTidy = false;
/** Deletes drafts that the user gave up before the app was closed. */
async function tidy() {
  if (isTidy) return;
  isTidy = true;
  for (const kind of draftKinds) {
    await change(kind, (all) => all.filter(isWanted));
  }
  // Also photos and videos that no draft uses any more.
  await deleteUnusedFiles(readEverything).catch((error: unknown) =>
    submitSentry('@drafts.@deleteUnusedFiles', error)
  );
}

async function readEverything() {
  const kept = await getMultiAsyncStorage(await getAsyncStorageKeys());
  return kept.map(([, text]) => text ?? '');
}

/** Switches to the drafts of this user. Another user's are put aside until they sign in again. */
async function claim(id: number | undefined) {
  if (id === undefined) return;
  if (id !== unwrittenBy) unwritten.clear();
  unwrittenBy = id;
  await changeOwner(
    {
      ownerKey: DRAFTS_OWNER,
      waitingKey: waitingDraftsKey,
      keys: Object.values(keys).flatMap((key) => [key, olderDraftsKey(key)]),
    },
    String(id)
  );
}

async function change(kind: DraftKind, next: (all: string[]) => string[]) {
  const all = await readAll(kind);
  const changed = next(all);
  const isSameList =
    changed.length === all.length && changed.every((text, index) => text === all[index]);
  if (isSameList && !unwritten.has(kind)) return;
  unwritten.set(kind, changed);
  await setMultiAsyncStorage(valuesOf(kind, changed));
  unwritten.delete(kind);
  if (changed.length === 0) await removeAsyncStorage(keys[kind]);
  eventBus.emit(PROFILE_PAGE_EVENTS.REFETCH_DRAFTS);
}

/** Runs with each letter. It writes the newest draft only: the older ones may be many and large. */
async function changeNewest(kind: DraftKind, text: string) {
  await setAsyncStorage(keys[kind], text);
  eventBus.emit(PROFILE_PAGE_EVENTS.REFETCH_DRAFTS);
}

/** Whether both are the same draft, with or without a marker at the end. */
const isSame = (text: string, other = '') => text.trimEnd() === other.trimEnd();

const replaced = (old: string | undefined, next?: string) => (all: string[]) =>
  all.flatMap((text) => (isSame(text, old) ? (next ?? []) : text));

const parse = (text: string) => {
  try {
    return JSON.parse(text) as { id?: number | null } | null;
  } catch {
    return null;
  }
};

/** The newest readable draft. With an id: the newest one that changes this post or recipe. */
async function findText(kind: DraftKind, id?: number) {
  const all = await readAll(kind);
  return all.find((text) => {
    const draft = parse(text);
    return draft !== null && (id === undefined || draft.id === id);
  });
}

/** On a full device it may be unclear whose drafts these are: then there is none. */
export const hasDraft = (kind: DraftKind, id?: number) =>
  inTurn(async () => (await findText(kind, id)) !== undefined).catch(() => false);

/** The draft of each kind for which a form was opened last. */
const lastRead = new Map<DraftKind, { text: string }>();

/** The draft for the form that opens with it. If files of it are lost, a toast says so. */
export const readDraft = <Kind extends DraftKind>(
  kind: Kind,
  id?: number
): Promise<DraftForms[Kind] | null> =>
  inTurn(async () => {
    const text = await findText(kind, id);
    if (text === undefined) return null;
    const { form, isWhole } = await withoutLostFiles(text);
    const draft = completeForm(kind, form);
    // The form finds its draft by its text, so that has to be the repaired one.
    const repaired = JSON.stringify(draft);
    lastRead.set(kind, { text: repaired });
    await change(kind, replaced(text, repaired)).catch(() => {}); // a full device
    if (!isWhole) {
      const message = getTranslation().t('submission:SUBMISSION_MEDIA_GONE');
      showToast({ type: 'warning', message });
    }
    return draft;
  }).catch(() => null);

/** Removes photos and videos that no longer exist. The rest can still be published. */
async function withoutLostFiles(text: string) {
  const files = [...new Set(text.match(/(?<=")(?:file|blob):[^"]+/g))];
  const areThere = await Promise.all(files.map(fileExists));
  const lost = files.filter((_, index) => !areThere[index]);
  const form = JSON.parse(text, (_, value) => {
    if (lost.includes(value)) return null;
    if (Array.isArray(value)) return value.filter((entry) => entry !== null);
    return value?.uri === null ? null : value;
  });
  // Without its video the cover would be published as a photo.
  if (JSON.parse(text).video && !form.video) form.video_thumbnail = null;
  return { form, isWhole: lost.length === 0 };
}

/** The drafts as the profile lists them. */
export type DraftSlots = {
  [Slot in 'recipeDraft' | 'challengeDraft' | 'recommendationDraft' | 'questionDraft']?:
    string | undefined;
};

export const readDraftSlots = (): Promise<DraftSlots> =>
  inTurn(async () => ({
    recipeDraft: await findText('recipe'),
    challengeDraft: await findText('cookingStory'),
    recommendationDraft: await findText('recommendation'),
    questionDraft: await findText('question'),
  }));

export const removeDraft = (kind: DraftKind, id?: number) =>
  inTurn(async () => change(kind, replaced(await findText(kind, id))));

/** Marks a draft that the user doesn't want. JSON.parse ignores it. */
const GIVEN_UP = ' ';
const isWanted = (text: string) => !text.endsWith(GIVEN_UP);

/**
 * The user starts a new form. The old draft is deleted when the new one is saved, or with the next
 * start.
 */
export const giveUpDraft = (kind: DraftKind) =>
  inTurn(async () => {
    const text = await findText(kind);
    if (text) await change(kind, replaced(text, text.trimEnd() + GIVEN_UP));
  });

/** Marks a draft that is being published: the next start publishes it. */
const SUBMITTED = '\n';
const isSubmitted = (text: string) => text.endsWith(SUBMITTED);

/** The last saved draft of each kind. */
const lastSaved = new Map<DraftKind, string | undefined>();
/** All drafts that were submitted since the sign-in. */
const submitted = new Set<string>();
onSignOut('drafts', () => {
  lastSaved.clear();
  submitted.clear();
  // The user may not want them published any more at the next sign-in.
  const asDraft = (text: string) => (isSubmitted(text) ? text.trimEnd() : text);
  return inTurn(async () => {
    for (const kind of draftKinds) await change(kind, (all) => all.map(asDraft));
  });
});

/** Submits again what was being published when the app was closed, oldest first. */
export const resumeDrafts = <Kind extends DraftKind>(
  kinds: readonly Kind[],
  goOn: <One extends Kind>(kind: One, form: DraftForms[One]) => void
) =>
  inTurn(
    async () => {
      for (const kind of kinds) {
        const interrupted = (await readAll(kind)).filter(isSubmitted);
        for (const text of interrupted.reverse()) {
          const form = parse(text);
          if (!form || submitted.has(text)) continue; // it is being published already
          lastSaved.set(kind, text);
          goOn(kind, completeForm(kind, form as Partial<DraftForms[Kind]>));
        }
      }
    },
    getOwnId(),
    async () => {} // cleaning up can wait
  );

/** Publishing failed: the form becomes an ordinary draft again. */
const release = (kind: DraftKind, text: string | undefined) =>
  inTurn(() => change(kind, replaced(text, text?.trimEnd())));

/** Whether it is still to be published: the user may have reopened or discarded it meanwhile. */
const isStillSubmitted = (kind: DraftKind, text = '') =>
  inTurn(async () => isSubmitted(text) && (await readAll(kind)).includes(text)).catch(() => true);

/** A form as JSON, with the address of an uploaded file in its place: it isn't uploaded again. */
export const withAddress = (json: string, file: string, address: string) =>
  json.replaceAll(JSON.stringify(file), () => JSON.stringify(address));

/** The draft of a form that is being published. */
export function holdDraft(kind: DraftKind) {
  let text = lastSaved.get(kind);
  return {
    /** Deletes it, unless it has been changed since. */
    remove: () => inTurn(() => change(kind, replaced(text))),
    release: () => release(kind, text),
    isStillSubmitted: () => isStillSubmitted(kind, text),
    setStored: (file: string, address: string) =>
      inTurn(() => {
        const stored = (one: string) => withAddress(one, file, address);
        const before = text;
        text = text && stored(text); // also if the device is full, or `remove` wouldn't find it
        // Keeps its marker: a draft that a sign-out has released must not be published later.
        return change(kind, (all) => all.map((one) => (isSame(one, before) ? stored(one) : one)));
      }),
    /**
     * The recipe that it edits was deleted: the latest changes become the draft of a new recipe.
     */
    becomeNew: () =>
      inTurn(async () => {
        const id = parse(text ?? '')?.id;
        const latest = id ? await findText(kind, id) : undefined;
        if (!latest) return;
        const form = JSON.stringify({ ...JSON.parse(latest), id: null });
        await change('recipe', (all) => [form, ...all]);
        await change(kind, replaced(latest));
      }),
  };
}

/** The draft of an open form. `resumed` is the draft that it was opened with. */
export function openDraft<Kind extends DraftKind>(kind: Kind, resumed?: DraftForms[Kind]) {
  const writer = getOwnId();
  let own = resumed && JSON.stringify(resumed); // as it is stored
  let latest: string | undefined;
  let isDiscarded = false;
  let isClosed = false;
  const readBefore = lastRead.get(kind);
  const isTakenOver = async () => {
    const old = own;
    if (!isClosed || !old) return false;
    const read = lastRead.get(kind);
    if (read !== readBefore && isSame(old, read?.text)) return true; // the next form is opening
    return !(await readAll(kind)).some((text) => isSame(text, old) && isWanted(text));
  };
  const put = (text: string | undefined, dropsGivenUp: boolean) => {
    latest = text;
    return inTurn(async () => {
      if (text !== latest) return; // a newer text is about to be written
      const old = own;
      if (await isTakenOver()) return;
      const changeAll = () =>
        change(kind, (all) => {
          const others = replaced(old)(all);
          const kept = dropsGivenUp ? others.filter(isWanted) : others;
          return text ? [text, ...kept] : kept;
        });
      const isNewest = !unwritten.has(kind) && own === (await readNewest(kind));
      own = text;
      if (text && isNewest && !dropsGivenUp) await changeNewest(kind, text).catch(changeAll);
      else await changeAll();
    }, writer);
  };
  const save = (text: string) =>
    put(text, true).finally(() => {
      if (getOwnId() === writer) lastSaved.set(kind, own);
    });
  return {
    /** Saves the form while the user types; null deletes the draft. */
    write: async (form: DraftForms[Kind] | null) => {
      if (isDiscarded) return;
      // The next letter tries again.
      await put(form ? JSON.stringify(form) : undefined, false).catch(() => {});
    },
    /** Saves it because the user asked for that. Throws if the device is full. */
    save: (form: DraftForms[Kind]) => save(JSON.stringify(form)),
    /** Saves it and marks it as being published. */
    submit(form: DraftForms[Kind]) {
      const text = JSON.stringify(form) + SUBMITTED;
      submitted.add(text);
      return save(text);
    },
    release: () => release(kind, own),
    /**
     * The form has closed. Photos that are ready later still go into its draft, unless that was
     * opened again, which takes care of them, or deleted.
     */
    close() {
      isClosed = true;
    },
    /** Whether the form has closed, and the user has opened its draft again or deleted it. */
    isTakenOver: () => inTurn(isTakenOver).catch(() => false),
    isStillSubmitted: () => isStillSubmitted(kind, own),
    /** Whether everything is saved. */
    isKept: () => latest === undefined || (isSame(latest, own) && !unwritten.has(kind)),
    discard() {
      const slot = slots[kind];
      if (slot) eventBus.emit(PROFILE_PAGE_EVENTS.DISCARD_DRAFT, slot);
      isDiscarded = true;
      return put(undefined, true);
    },
  };
}
