/** How each kind of form is published in the background. */
import { updateOneLiveStream } from '@/api/livestreams';
import { createSubmission, editReview, getOneReview } from '@/api/posts';
import { getOneRecipe, updateRecipe, uploadRecipe } from '@/api/recipes';
import { getRecipesByUser, getUserReviewsPaginated } from '@/api/users';
import { cookingStoryType } from '@/config/constants';
import type {
  LivestreamSubmissionForm,
  RecipeSubmissionForm,
  ReviewSubmissionForm,
} from '@/models/forms';
import type { Reply } from '@/models/http';
import type { MessageContent } from '@/models/records';
import { getRootState, go, push } from '@/routing/navigate';
import { openGroup } from '@/routing/openGroup';
import { openPost } from '@/routing/openPost';
import { mixpanel } from '@/services/analytics';
import type { DraftForms, DraftKind } from '@/services/drafts';
import { retryUntilAnswered } from '@/services/retryUntilAnswered';
import { settleStream } from '@/services/unpublishedStreams';
import { uploadImages, uploadVideos } from '@/services/uploads';
import type { StoreState } from '@/store';
import {
  popCookingStoryQueueSubmission,
  popLivestreamQueueSubmission,
  popQuestionQueueSubmission,
  popRecipeQueueSubmission,
  popRecommendationQueueSubmission,
  queueCookingStorySubmission,
  queueQuestionSubmission,
  queueRecipeSubmission,
  queueRecommendationSubmission,
  type SubmissionJob,
} from '@/store/submissions';
import { submissionOfForm } from '@/utils/recipeForm';
import { isWebAddress } from '@/utils/webAddress';

import { patchRecord, withFields } from '../cache/patchCache';
import { queryClient } from '../cache/queryClient';
import { queryKeys } from '../cache/queryKeys';
import { sendMessages } from '../chat/messageSending';
import { resetFeed } from '../feed';
import { ownProfile } from '../ownProfile';
import { isRecipeGone } from '../recipes';
import { createOnce, holds } from './createOnce';

/**
 * The forms as the queues hold them. They differ from the drafts: `queueForm` converts one into
 * the other, and both new recipes and changes to recipes end up under `recipe`.
 */
export interface SubmissionForms {
  question: ReviewSubmissionForm;
  livestream: LivestreamSubmissionForm;
  recommendation: ReviewSubmissionForm;
  cookingStory: ReviewSubmissionForm;
  recipe: RecipeSubmissionForm;
}
export type SubmissionKind = keyof SubmissionForms;

/**
 * What `run` gets once the server has the record. It calls `finish` only if the same sign-in still
 * lasts, and shows the success toast, with `open` behind it, unless `finish` returns true.
 */
export interface Published {
  open: () => void; // for a user who wants to see it
  /** Runs after publishing. Returns true if it has already told the user. */
  finish: () => boolean | void;
}

/**
 * Calls back into the job that is running. `onStored` comes during the uploads, `beforeSending`
 * between them and the first request that writes, and `onMade` only for records that are new.
 */
export interface Steps {
  /**
   * Puts the address in place of the file, in the form for the next attempt and in the draft, so
   * that neither uploads the file again.
   */
  onStored: (file: string, address: string) => void; // for each of the media
  onGone: () => void; // the published record that this changes was deleted
  /**
   * Waits until the draft has the last address, and throws if the user has signed out. Nothing may
   * be written to the server before it resolves, or a post could go out under the next user's
   * name.
   */
  beforeSending: () => Promise<void>;
  onMade: () => Promise<unknown>; // removes the draft, or the next start would publish it again
}

interface Submission<Form> {
  /**
   * Must return the very object that is in the store, not a copy: jobs are recognised by identity
   * when they are taken, shown and popped.
   */
  jobIn: (state: StoreState) => SubmissionJob<Form> | null;
  /**
   * Dispatched after a failure as well. The change of the store then lets `takeJob` find the next
   * job of this kind.
   */
  pop: () => { type: string };
  /**
   * Can run again with the same job after a break of the connection, so a repeated call must not
   * make a second record.
   */
  publish: (form: Form, steps: Steps) => Promise<Published>;
  /** The draft that the form was saved as, which is removed after publishing. */
  draftOf: (form: Form) => DraftKind | null;
  pictureOf: (form: Form) => string | null | undefined;
  worker: string; // this one and the next name it in crash reports
  failure: string;
}

/**
 * The order of the keys is the order of the progress rows. The three kinds of post share
 * `publish`, `draftOf` and `pictureOf` through `post`.
 */
export const submissions: { [Kind in SubmissionKind]: Submission<SubmissionForms[Kind]> } = {
  question: {
    ...post('question', 'question_submission'),
    jobIn: ({ questionSubmission }) => questionSubmission.job,
    pop: popQuestionQueueSubmission,
    worker: 'useQuestionSubmissionQueue',
    failure: 'Failed to submit question',
  },
  livestream: {
    jobIn: ({ livestreamSubmission }) => livestreamSubmission.job,
    pop: popLivestreamQueueSubmission,
    publish: publishLivestream,
    // With null, `takeJob` holds no draft. `publishStream` keeps the text by other means, and
    // `settleStream` deals with it.
    draftOf: () => null,
    pictureOf: ({ thumbnail }) => thumbnail,
    worker: 'useLivestreamSubmissionQueue',
    failure: 'Failed to submit livestream',
  },
  recommendation: {
    ...post('recommendation', 'tips_submission'),
    jobIn: ({ recommendationSubmission }) => recommendationSubmission.job,
    pop: popRecommendationQueueSubmission,
    worker: 'useRecommendationSubmissionQueue',
    failure: 'Failed to submit recommendation',
  },
  cookingStory: {
    ...post('cookingStory', 'cooking_story_submission'),
    jobIn: ({ cookingStorySubmission }) => cookingStorySubmission.job,
    pop: popCookingStoryQueueSubmission,
    worker: 'useCookingStorySubmissionQueue',
    failure: 'Failed to submit cooking story',
  },
  recipe: {
    jobIn: ({ recipeSubmission }) => recipeSubmission.job,
    pop: popRecipeQueueSubmission,
    publish: publishRecipe,
    // A recipe with an id, say 12, was saved as changes; with 0 or null it is a new one. The wrong
    // kind would make `run` remove or release some other draft.
    draftOf: ({ recipe }) => (recipe.id ? 'recipeChanges' : 'recipe'),
    pictureOf: ({ recipe }) => recipe.images[0] ?? recipe.video_thumbnail,
    worker: 'useRecipeSubmissionQueue',
    failure: 'Failed to submit recipe',
  },
};

/** Queues a form for publishing. */
export const queueForm: {
  /**
   * Left out because a livestream draft is a plan for a stream, while the livestream queue takes
   * the text about an ended one, through `publishStream`.
   */
  [Kind in Exclude<DraftKind, 'livestream'>]: (form: DraftForms[Kind]) => { type: string };
} = {
  question: (form) => queueQuestionSubmission({ ...form, type: cookingStoryType.question }),
  recommendation: (form) =>
    queueRecommendationSubmission({ ...form, type: cookingStoryType.recommendation }),
  // The draft has the whole recipe, the post only its id. `formType` is taken out so that it isn't
  // sent.
  cookingStory({ id, recipe, formType: _, groups = [], ...form }) {
    const story = { ...form, recipe_id: recipe?.id ?? null };
    // Changes to a story go without `groups`, so it isn't shared into the rooms a second time.
    // Only a new story gets a rate and its author.
    return queueCookingStorySubmission(
      id ? { ...story, id } : { ...story, rate: 0, user_id: ownProfile().id ?? 0, groups }
    );
  },
  recipe: queueRecipe,
  recipeChanges: queueRecipe,
};

/**
 * The profile supplies the author, with neutral values if it isn't there. This `id` is the user's;
 * the recipe's own id is in the form.
 */
function queueRecipe(form: DraftForms['recipe']) {
  const { id = 0, name = '', avatar = null } = ownProfile();
  return queueRecipeSubmission(submissionOfForm(form, { id, name, avatar }));
}

/** What the three kinds of post have in common. */
function post(
  draft: DraftKind,
  event: string
): Pick<Submission<ReviewSubmissionForm>, 'publish' | 'draftOf' | 'pictureOf'> {
  return {
    // `groups` and `pendingPhotos` are split off here, so they never reach the body.
    async publish({ groups, pendingPhotos: _, ...form }, { onStored, beforeSending, onMade }) {
      const media = await storeMedia(form.video, form.photos, form.video_thumbnail, onStored);
      await beforeSending();
      const { id } = form;
      // The server takes the photos as one string, so ['a', 'b'] is sent as '["a","b"]'.
      const body = { ...form, ...media, photos: JSON.stringify(media.photos) };
      // A change can be sent twice without harm. Creating can't, so it goes through `createOnce`,
      // which can look in the user's own list for a record whose reply was lost.
      const record = id
        ? await change(
            () => editReview(id, body),
            () => getOneReview(id)
          )
        : await createOnce({
            list: 'posts',
            key: JSON.stringify(body),
            send: () => createSubmission(body),
            read: async () => (await getUserReviewsPaginated(ownProfile().id ?? 0)).data.data,
            // Compares only what the user entered and the addresses of the media, as the server
            // adds fields of its own to the record.
            isIt: (made) => {
              const { title, comment, photos, video, video_thumbnail } = body;
              return holds(made, { title, comment, photos, video, video_thumbnail });
            },
            // The rooms come first and the draft last. Changes don't pass through here: their
            // draft is removed by `run`.
            onMade: async (made) => {
              await share(groups, 'cookingStory', made.id, made.comment);
              await onMade();
            },
            waitsForConnection: true,
          });
      return {
        open: () => openPost(record),
        // Returns nothing, so the success toast appears even when a chat room is opened.
        finish() {
          // Puts the new fields into the cached record, which pages may be showing, without
          // waiting for a refetch.
          if (id) patchRecord('review', id, (old) => withFields(old, record));
          renew(queryKeys.profileReviews, ...entries);
          if (!id) openShared(groups ?? []);
          mixpanel.track(event);
        },
      };
    },
    draftOf: () => draft,
    pictureOf: ({ photos, video_thumbnail }) => photos[0] ?? video_thumbnail,
  };
}

async function publishRecipe(
  { recipe, groups, ...form }: RecipeSubmissionForm,
  { onStored, onGone, beforeSending, onMade }: Steps
): Promise<Published> {
  // The recipe calls its photos `images`, so they are taken apart from the video and cover, whose
  // names fit already.
  const { photos, ...media } = await storeMedia(
    recipe.video,
    recipe.images,
    recipe.video_thumbnail,
    onStored
  );
  await beforeSending();
  const { id } = recipe;
  const body = { ...form, groups, recipe: { ...recipe, ...media, images: photos } };
  const record = id
    ? await change(
        () => updateRecipe(id, body),
        () => getOneRecipe(id)
      ).catch(async (error: unknown) => {
        // Someone may have deleted the recipe meanwhile. Its draft then becomes that of a new
        // recipe, so the work isn't lost. The error is thrown on, because the job has failed all
        // the same.
        if (await isRecipeGone(id)) onGone();
        throw error;
      })
    : await createOnce({
        list: 'recipes',
        key: JSON.stringify(body),
        send: () => uploadRecipe(body),
        read: async () => (await getRecipesByUser(ownProfile().id ?? 0)).data.data,
        // The server's record has the images as a JSON string, so the list is turned into one
        // before comparing.
        isIt: (made) =>
          holds(made, { recipename: recipe.recipename, images: JSON.stringify(photos), ...media }),
        onMade: async (made) => {
          await share(groups, 'recipe', made.id, made.recipename);
          await onMade();
        },
        waitsForConnection: true,
      });
  return {
    open: () => push('Recipe', { recipeId: record.id }),
    finish() {
      if (id) patchRecord('recipe', id, (old) => withFields(old, record));
      renew(queryKeys.profileRecipes, ...entries);
      // `openShared` returns nothing, so a new recipe that was shared gets the toast as well.
      if (!id && groups?.length) return openShared(groups);
      // True when the success page opens, which then takes the place of the toast. On any other
      // screen it is false, and the toast tells the user.
      return showUnasked(() => go('Recipe Success Upload', { recipe: record }));
    },
  };
}

/** Changes a published record. If the reply doesn't hold it, it is fetched. */
async function change<T extends { id: number }>(
  send: () => Promise<Reply<T>>,
  read: () => Promise<Reply<T>>
) {
  // The type admits an empty reply, since an answered request needn't contain the record.
  const { data }: { data: Partial<T> | undefined } = await retryUntilAnswered(send);
  return data?.id ? (data as T) : (await retryUntilAnswered(read)).data;
}

/**
 * Uses none of the steps: there are no media to upload and no draft to remove.
 */
async function publishLivestream({
  id,
  caption,
  publishToFeed,
}: LivestreamSubmissionForm): Promise<Published> {
  const send = () => updateOneLiveStream(id, { caption, publishToFeed });
  // The request runs inside `settleStream`, which looks after the text that `keepStream` stored.
  // Sending it again is harmless, as it sets the same caption on the same stream.
  await settleStream(id, () => retryUntilAnswered(send, true));
  return {
    open: () => push('Livestream Replay', { id }),
    finish: () => renew(),
  };
}

/** Uploads the video first, then all photos at once, then the video's cover. */
async function storeMedia(
  video: RecipeSubmissionForm['recipe']['video'],
  photos: string[],
  cover: string | null,
  onStored: Steps['onStored']
) {
  // For example, 'film.mp4' is uploaded and reported with its address. In the next try `uri` is
  // that address, and the upload is skipped.
  const isStored = video && isWebAddress(video.uri); // uploaded by an earlier try
  const storedVideo = isStored ? video.uri : await uploadVideos(video);
  // Reported before the photos start, so that a photo that fails doesn't cost another upload of
  // the video.
  if (video && storedVideo && !isStored) onStored(video.uri, storedVideo);
  const storedPhotos = await uploadImages(photos, onStored);
  // `uploadImages` takes a list, so the cover is wrapped in one. Without a cover the result is
  // null.
  const [storedCover = null] = await uploadImages(cover ? [cover] : [], onStored);
  return { video: storedVideo, photos: storedPhotos, video_thumbnail: storedCover };
}

/** The queries of challenge submissions and their authors. */
const entries = [queryKeys.challengeSubmissions, queryKeys.challengesUsers];

/** Refetches the feed and the other lists that the record belongs to. */
function renew(...names: string[]) {
  // Nothing here is awaited, so the toast or the next page doesn't wait for the lists, and a
  // failed refetch doesn't make the post count as failed.
  void resetFeed();
  // A key of one name matches every query whose key begins with it, whatever parameters follow.
  for (const name of names) void queryClient.invalidateQueries({ queryKey: [name] });
}

type Rooms = string[] | null | undefined;

/**
 * Shares the record into the chosen chat rooms. Resolves when the messages are stored on the
 * device. Only then the draft may be deleted: if the app ends before, the next start shares again.
 */
async function share(rooms: Rooms, type: 'cookingStory' | 'recipe', id: number, caption: string) {
  // Without rooms it resolves at once, and the draft can go.
  if (!rooms?.length) return;
  mixpanel.track('send_attachment', { group_shared: rooms[0], group_count: rooms.length });
  const content: MessageContent = { type, meta: { id: String(id), caption }, tags: [] };
  // If storing fails for one room, this rejects, and the caller doesn't get as far as `onMade`.
  await Promise.all(rooms.map((room) => sendMessages(room, [content], true)));
}

/**
 * Of several rooms only the first is opened, and none if the list is empty.
 */
function openShared([first]: NonNullable<Rooms>) {
  if (first) showUnasked(() => openGroup(first));
}

/**
 * Opens a page only if the user is waiting beside the progress rows: otherwise it would interrupt
 * writing, or a livestream. Returns whether it did.
 */
function showUnasked(open: () => void) {
  const isWaiting = getRootState()?.name === 'Feed Stories';
  if (isWaiting) open();
  return isWaiting;
}
