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
  RECIPE_SUBMISSION_DRAFT,
  recommendationSubmissionDraft,
  waitingDraftsKey,
} from '@/config/storageKeys';
import type {
  CookingStoryDraft,
  LivestreamFormValues,
  PostFormValues,
  RecipeFormValues,
} from '@/models/forms';
import { fileExists } from '@/platform/files';
import { store } from '@/store';
import { parseTexts } from '@/utils/parseTexts';
import { getAsyncStorage, removeAsyncStorage, setMultiAsyncStorage } from '@/utils/storage';

import { submitSentry } from './crashReports';
import { eventBus, PROFILE_PAGE_EVENTS } from './eventBus';

export interface DraftForms {
  recipe: RecipeFormValues;
  cookingStory: CookingStoryDraft;
  question: PostFormValues;
  recommendation: PostFormValues;
  livestream: LivestreamFormValues;
}
export type DraftKind = keyof DraftForms;

const keys: Record<DraftKind, string> = {
  recipe: RECIPE_SUBMISSION_DRAFT,
  cookingStory: CHALLENGE_SUBMISSION_DRAFT,
  question: questionSubmissionDraft,
  recommendation: recommendationSubmissionDraft,
  livestream: LIVESTREAM_FORM_DRAFT,
};

/** What the pages that list drafts call them. */
const slots = {
  recipe: null,
  cookingStory: 'challengeDraft',
  question: 'questionDraft',
  recommendation: 'recommendationDraft',
  livestream: null,
} as const;

// One step after the other, or two would each write back without the other's.
let lastStep: Promise<unknown> = Promise.resolve();
function inTurn<Result>(step: () => Promise<Result>) {
  const result = lastStep.then(claim).then(step);
  lastStep = result.catch((error: unknown) => submitSentry('@drafts', error));
  return result;
}

/** The texts of all drafts of a kind, newest first. */
async function readAll(kind: DraftKind): Promise<string[]> {
  const newest = await getAsyncStorage(keys[kind]);
  const older = parseTexts(await getAsyncStorage(olderDraftsKey(keys[kind]))) ?? [];
  return newest ? [newest, ...older] : older;
}

const valuesOf = (kind: DraftKind, [newest = '', ...older]: string[]): [string, string][] => [
  [keys[kind], newest],
  [olderDraftsKey(keys[kind]), JSON.stringify(older)],
];

/** Whoever signs in finds the own drafts; those of somebody else wait for their writer. */
async function claim() {
  const { id } = store.getState().authentication.profileData;
  const owner = await getAsyncStorage(DRAFTS_OWNER);
  if (id === undefined || owner === String(id)) return;
  const values: [string, string][] = [[DRAFTS_OWNER, String(id)]];
  for (const kind of Object.keys(keys) as DraftKind[]) {
    if (!owner) break;
    const own = parseTexts(await getAsyncStorage(waitingDraftsKey(keys[kind], String(id)))) ?? [];
    values.push([waitingDraftsKey(keys[kind], owner), JSON.stringify(await readAll(kind))]);
    values.push(...valuesOf(kind, own));
  }
  await setMultiAsyncStorage(values);
}

async function change(kind: DraftKind, next: (all: string[]) => string[]) {
  const all = await readAll(kind);
  const changed = next(all);
  if (changed.length === all.length && changed.every((text, index) => text === all[index])) return;
  await setMultiAsyncStorage(valuesOf(kind, changed));
  if (changed.length === 0) await removeAsyncStorage(keys[kind]);
  eventBus.emit(PROFILE_PAGE_EVENTS.REFETCH_DRAFTS);
}

const without = (gone: string | undefined) => (all: string[]) =>
  all.filter((text) => text !== gone);

/** The draft to go on with; null where there is none, or none that can be read. */
export const readDraft = <Kind extends DraftKind>(kind: Kind): Promise<DraftForms[Kind] | null> =>
  inTurn(async () => {
    const [newest] = await readAll(kind);
    if (!newest) return null;
    try {
      const draft = await withoutLostFiles(newest);
      // The form that goes on with it knows it by its text.
      await change(kind, (all) => [JSON.stringify(draft), ...all.slice(1)]);
      return draft;
    } catch {
      return null;
    }
  });

/** Photos and videos of a draft may be gone by now. What is left can be published. */
async function withoutLostFiles(draft: string) {
  const files = [...new Set(draft.match(/(?<=")(?:file|blob):[^"]+/g))];
  const areThere = await Promise.all(files.map(fileExists));
  const lost = files.filter((_, index) => !areThere[index]);
  return JSON.parse(draft, (_, value) => {
    if (lost.includes(value)) return null;
    if (Array.isArray(value)) return value.filter((entry) => entry !== null);
    return value?.uri === null ? null : value;
  });
}

export const removeDraft = (kind: DraftKind) =>
  inTurn(() => change(kind, ([, ...others]) => others));

/** Takes hold of the draft as it is now; the result removes it, unless it has been changed since. */
export function holdDraft(kind: DraftKind) {
  const held = inTurn(async () => (await readAll(kind))[0]);
  return async () => {
    const text = await held;
    await inTurn(() => change(kind, without(text)));
  };
}

const givenUp = new Map<DraftKind, string | undefined>();

/** The user starts anew instead of going on with the draft: it stays until the new form is kept. */
export const giveUpDraft = (kind: DraftKind) =>
  inTurn(async () => {
    const [newest] = await readAll(kind);
    givenUp.set(kind, newest);
  });

/** The draft of one opened form. `resumed` is the one that the form was opened with. */
export function openDraft<Kind extends DraftKind>(kind: Kind, resumed?: DraftForms[Kind]) {
  let own = resumed && JSON.stringify(resumed);
  let latest: string | undefined;
  const put = (text: string | undefined, dropsGivenUp: boolean) => {
    latest = text;
    return inTurn(async () => {
      if (text !== latest) return; // more has been typed
      const before = own;
      own = text;
      await change(kind, (all) => {
        const others = without(before)(all);
        const kept = dropsGivenUp ? without(givenUp.get(kind))(others) : others;
        return text ? [text, ...kept] : kept;
      });
    });
  };
  return {
    /** Keeps what has been written so far; null when that isn't worth keeping. */
    write: (form: DraftForms[Kind] | null) => put(form ? JSON.stringify(form) : undefined, false),
    /** The same, because the user wants it kept or publishes it. */
    save: (form: DraftForms[Kind]) => put(JSON.stringify(form), true),
    discard() {
      const slot = slots[kind];
      if (slot) eventBus.emit(PROFILE_PAGE_EVENTS.DISCARD_DRAFT, slot);
      return put(undefined, true);
    },
  };
}
