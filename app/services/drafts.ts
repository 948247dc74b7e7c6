/**
 * Unfinished forms, kept on this device; every form of the app comes here with its own. Of each kind
 * the newest is the draft that the app offers to go on with. Older ones wait below it and come back
 * when it is published or deleted, so that no form costs what was written in another.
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
import type {
  CookingStoryDraft,
  LivestreamFormValues,
  PostFormValues,
  RecipeFormValues,
} from '@/models/forms';
import { fileExists } from '@/platform/files';
import { deleteUnusedFiles, withCurrentPaths } from '@/platform/persistFile';
import { getOwnId } from '@/store/ownId';
import { changeOwner } from '@/utils/changeOwner';
import { parseTexts } from '@/utils/parseTexts';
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

/** What the pages that list drafts call them. */
const slots = {
  recipe: null,
  recipeChanges: null,
  cookingStory: 'challengeDraft',
  question: 'questionDraft',
  recommendation: 'recommendationDraft',
  livestream: null,
} as const;

// One step after the other, or two would each write back without the other's.
let lastStep: Promise<unknown> = Promise.resolve();
/** Its turn may come when somebody else is signed in. */
function inTurn<Result>(step: () => Promise<Result>, userId = getOwnId(), first = tidy) {
  const result = lastStep
    .then(first)
    .then(() => claim(userId))
    .then(step);
  lastStep = result.catch((error: unknown) => submitSentry('@drafts', error));
  return result;
}

/** For a quiet moment after the start: clears away what earlier forms have left. */
export const tidyDrafts = () => void inTurn(async () => {}).catch(() => {});

const readNewest = async (kind: DraftKind) =>
  withCurrentPaths((await getAsyncStorage(keys[kind])) ?? '');

/** The texts of all drafts of a kind, newest first. */
async function readAll(kind: DraftKind): Promise<string[]> {
  const newest = await readNewest(kind);
  const older = parseTexts(await getAsyncStorage(olderDraftsKey(keys[kind]))) ?? [];
  return [...(newest ? [newest] : []), ...older.map(withCurrentPaths)];
}

const valuesOf = (kind: DraftKind, [newest = '', ...older]: string[]): [string, string][] => [
  [keys[kind], newest],
  [olderDraftsKey(keys[kind]), JSON.stringify(older)],
];

let isTidy = false;
/** Drafts that were given up before the app ended don't come back. */
async function tidy() {
  if (isTidy) return;
  isTidy = true;
  for (const kind of draftKinds) {
    await change(kind, (all) => all.filter(isWanted));
  }
  // Photos and videos of forms that are published or given up.
  await deleteUnusedFiles(readEverything).catch((error: unknown) =>
    submitSentry('@drafts.@deleteUnusedFiles', error)
  );
}

async function readEverything() {
  const kept = await getMultiAsyncStorage(await getAsyncStorageKeys());
  return kept.map(([, text]) => text ?? '');
}

/** Whoever signs in finds the own drafts; those of somebody else wait for their writer. */
const claim = async (id: number | undefined) =>
  id !== undefined &&
  changeOwner(
    {
      ownerKey: DRAFTS_OWNER,
      waitingKey: waitingDraftsKey,
      keys: Object.values(keys).flatMap((key) => [key, olderDraftsKey(key)]),
    },
    String(id)
  );

async function change(kind: DraftKind, next: (all: string[]) => string[]) {
  const all = await readAll(kind);
  const changed = next(all);
  if (changed.length === all.length && changed.every((text, index) => text === all[index])) return;
  await setMultiAsyncStorage(valuesOf(kind, changed));
  if (changed.length === 0) await removeAsyncStorage(keys[kind]);
  eventBus.emit(PROFILE_PAGE_EVENTS.REFETCH_DRAFTS);
}

/** For each letter: the older drafts may be many, with photos, and stay as they are. */
async function changeNewest(kind: DraftKind, text: string) {
  await setAsyncStorage(keys[kind], text);
  eventBus.emit(PROFILE_PAGE_EVENTS.REFETCH_DRAFTS);
}

/** Whatever stands behind it. */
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

/**
 * The text of the draft to go on with: the newest that can be read. With an id it is the newest with
 * changes to that post or recipe.
 */
async function findText(kind: DraftKind, id?: number) {
  const all = await readAll(kind);
  return all.find((text) => {
    const draft = parse(text);
    return draft !== null && (id === undefined || draft.id === id);
  });
}

/** A device that is too full to say whose drafts it has offers none. */
export const hasDraft = (kind: DraftKind, id?: number) =>
  inTurn(async () => (await findText(kind, id)) !== undefined).catch(() => false);

/** The draft for the form that goes on with it. The user is told when some of it is gone. */
export const readDraft = <Kind extends DraftKind>(
  kind: Kind,
  id?: number
): Promise<DraftForms[Kind] | null> =>
  inTurn(async () => {
    const text = await findText(kind, id);
    if (text === undefined) return null;
    const { draft, isWhole } = await withoutLostFiles(text);
    // The form knows it by its text.
    await change(kind, replaced(text, JSON.stringify(draft)));
    if (!isWhole) {
      const message = getTranslation().t('submission:SUBMISSION_MEDIA_GONE');
      showToast({ type: 'warning', message });
    }
    return draft;
  }).catch(() => null);

/** Photos and videos of a draft may be gone by now. What is left can be published. */
async function withoutLostFiles(text: string) {
  const files = [...new Set(text.match(/(?<=")(?:file|blob):[^"]+/g))];
  const areThere = await Promise.all(files.map(fileExists));
  const lost = files.filter((_, index) => !areThere[index]);
  const draft = JSON.parse(text, (_, value) => {
    if (lost.includes(value)) return null;
    if (Array.isArray(value)) return value.filter((entry) => entry !== null);
    return value?.uri === null ? null : value;
  });
  // The cover of a lost video would be published as a photo.
  if (JSON.parse(text).video && !draft.video) draft.video_thumbnail = null;
  return { draft, isWhole: lost.length === 0 };
}

/** What the profile lists, by its own names: the text of each draft to go on with. */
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

/** Stands behind the text of a draft that the user doesn't want. JSON takes no notice of it. */
const GIVEN_UP = ' ';
const isWanted = (text: string) => !text.endsWith(GIVEN_UP);

/** The user starts anew: the draft stays until the new form is kept, or the app ends. */
export const giveUpDraft = (kind: DraftKind) =>
  inTurn(async () => {
    const text = await findText(kind);
    if (text) await change(kind, replaced(text, text.trimEnd() + GIVEN_UP));
  });

/** Stands behind the text of a draft that is on its way to the server: the next start goes on with it. */
const SUBMITTED = '\n';
const isSubmitted = (text: string) => text.endsWith(SUBMITTED);

/** What the device has of the form that was saved last, of each kind. */
const lastSaved = new Map<DraftKind, string | undefined>();
onSignOut('drafts', () => {
  lastSaved.clear();
  // Their writer may have other plans by the next sign-in.
  const left = (text: string) => (isSubmitted(text) ? text.trimEnd() : text);
  return inTurn(async () => {
    for (const kind of draftKinds) await change(kind, (all) => all.map(left));
  });
});

/** Hands over again what was on its way when the app ended, the oldest first. */
export const resumeDrafts = <Kind extends DraftKind>(
  kinds: readonly Kind[],
  goOn: <One extends Kind>(kind: One, form: DraftForms[One]) => void
) =>
  inTurn(
    async () => {
      for (const kind of kinds) {
        const left = (await readAll(kind)).filter(isSubmitted);
        for (const text of left.reverse()) {
          const form = parse(text);
          if (!form || isSame(text, lastSaved.get(kind))) continue; // handed over since the start
          lastSaved.set(kind, text);
          goOn(kind, form as DraftForms[Kind]);
        }
      }
    },
    getOwnId(),
    async () => {} // tidying can wait for a quiet moment
  );

/** It didn't get there: the user finds it among the drafts. */
const release = (kind: DraftKind, text: string | undefined) =>
  inTurn(() => change(kind, replaced(text, text?.trimEnd())));

/** Takes hold of the draft of a form that is being published. */
export function holdDraft(kind: DraftKind) {
  let text = lastSaved.get(kind);
  return {
    /** Unless it has been changed since. */
    remove: () => inTurn(() => change(kind, replaced(text))),
    release: () => release(kind, text),
    /** A file of it is stored under an address now, and needn't be sent again. */
    setStored: (file: string, address: string) =>
      inTurn(async () => {
        const next = text?.replaceAll(JSON.stringify(file), JSON.stringify(address));
        await change(kind, replaced(text, next));
        text = next;
      }),
    /** The recipe that it changes is gone: the latest changes to it are the draft of a new one. */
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

/** The draft of one opened form. `resumed` is the one that the form was opened with. */
export function openDraft<Kind extends DraftKind>(kind: Kind, resumed?: DraftForms[Kind]) {
  const writer = getOwnId();
  let own = resumed && JSON.stringify(resumed); // as the device has it
  let latest: string | undefined;
  let isDiscarded = false;
  const put = (text: string | undefined, dropsGivenUp: boolean) => {
    latest = text;
    return inTurn(async () => {
      if (text !== latest) return; // more has been typed
      const isNewest = own === (await readNewest(kind));
      if (text && isNewest && !dropsGivenUp) await changeNewest(kind, text);
      else
        await change(kind, (all) => {
          const others = replaced(own)(all);
          const kept = dropsGivenUp ? others.filter(isWanted) : others;
          return text ? [text, ...kept] : kept;
        });
      own = text;
    }, writer);
  };
  const save = (text: string) =>
    put(text, true).finally(() => {
      if (getOwnId() === writer) lastSaved.set(kind, own);
    });
  return {
    /** Keeps what has been written so far; null when that isn't worth keeping. */
    write: async (form: DraftForms[Kind] | null) => {
      if (isDiscarded) return;
      await put(form ? JSON.stringify(form) : undefined, false).catch(() => {}); // with the next letter, maybe
    },
    /** The same, because the user wants it kept; fails where the device is full. */
    save: (form: DraftForms[Kind]) => save(JSON.stringify(form)),
    /** The same, because it goes to the server now. */
    submit: (form: DraftForms[Kind]) => save(JSON.stringify(form) + SUBMITTED),
    release: () => release(kind, own),
    /** Whether the device has all that was written. After `discard` there is nothing to have. */
    isKept: () => latest === undefined || isSame(latest, own),
    isDiscarded: () => isDiscarded,
    discard() {
      const slot = slots[kind];
      if (slot) eventBus.emit(PROFILE_PAGE_EVENTS.DISCARD_DRAFT, slot);
      isDiscarded = true;
      return put(undefined, true);
    },
  };
}
