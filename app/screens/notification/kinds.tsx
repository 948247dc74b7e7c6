/*
 * Maps kinds of notification to what the row shows and opens. The table is built once, on import,
 * and holds functions that get the entry later, when a row renders; a target goes one step further
 * and returns the function to run on press, or undefined. The `Partial` annotation makes a lookup
 * with an unknown type give undefined, while `satisfies` has the compiler demand an entry for each
 * `NotificationType`. The helpers below the table supply pictures, texts and targets that several
 * kinds share.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { challengeUrl, eventsBannerImageUrl } from '@/config/addresses';
import { IMAGES } from '@/config/images';
import type { useTranslation } from '@/i18n';
import type { Notification } from '@/models/records';
import { go, push } from '@/routing/navigate';
import { openPost } from '@/routing/openPost';
import { openRecipe } from '@/routing/openRecipe';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { colors, fonts } from '@/theme';
import { NotificationKind, type NotificationType } from '@/utils/notificationKind';
import { photosOf } from '@/utils/postPhotos';
import { getRecipeImage } from '@/utils/recipePictures';

interface Kind {
  /** Null shows an empty frame, undefined nothing. */
  picture: (entry: Notification) => string | number | null | undefined;
  /** `name` is the highlighted part. */
  text: (entry: Notification, name: ReactNode, t: Translate) => ReactNode;
  /** At the right. */
  about?: (entry: Notification) => string | undefined;
  /** What opens the profile of the person who acted, instead of the row's target. */
  opensPerson?: 'picture' | 'pictureAndName';
  /** Undefined if there is nothing to open. */
  target?: (entry: Notification) => (() => void) | undefined;
}
type Translate = ReturnType<typeof useTranslation>['t'];

/** How each kind of notification looks and what it opens. Other kinds aren't shown. */
export const kinds: Partial<Record<Notification['type'], Kind>> = {
  [NotificationKind.challengeNews]: challengeUpdate(),
  [NotificationKind.postReaction]: reactionToPost(),
  [NotificationKind.signUp]: { picture: logo, text: joined },
  [NotificationKind.likeCount]: {
    picture: logo,
    text: joined,
    about: postPhoto,
    // `id` is that of the review, not of the notification; without a review nothing opens.
    target: ({ review }) =>
      opens(review?.id, (id) => {
        logPost(id);
        push('Cooking Story', { id });
      }),
  },
  [NotificationKind.newCookingStories]: {
    picture: logo,
    text: sentence,
    target: () => () => go('Feed Stories'),
  },
  [NotificationKind.challengeUpdate]: challengeUpdate(),
  [NotificationKind.postComment]: reactionToPost(),
  [NotificationKind.recipeComment]: {
    picture: avatar,
    text: sentence,
    about: recipePicture,
    opensPerson: 'pictureAndName',
    target: ({ recipe_id }) =>
      opens(recipe_id, (id) => {
        logAnalytics('vm_comment_view_recipe');
        push('Recipe Comments', { id });
      }),
  },
  [NotificationKind.commentMention]: {
    picture: avatar,
    text: sentence,
    // A review goes before a recipe: `opens` gives undefined without a `review_id`, and `??` then
    // tries the recipe. With neither id there is no target. `review` itself may be absent, which
    // leaves the type null.
    target: ({ review_id, review, recipe_id }) =>
      opens(review_id, (id) => openPost({ id, type: review?.type ?? null })) ??
      opens(recipe_id, (id) => push('Recipe Comments', { id })),
  },
  [NotificationKind.recipeReaction]: {
    picture: avatar,
    text: sentence,
    about: recipePicture,
    opensPerson: 'picture',
    target: recipePage,
  },
  [NotificationKind.recipe]: {
    picture: recipePicture,
    text: ({ body }) => body,
    target: recipePage,
  },
  [NotificationKind.eventStarted]: {
    // Without the check, a missing file name would still give an address, and the row would try to
    // load it.
    picture: ({ event }) =>
      event?.banner_image ? eventsBannerImageUrl + event.banner_image : null,
    // Takes `clickable_text` from the entry, since `name` would come highlighted.
    text: ({ clickable_text }, _, t) => (
      <>
        <Bold>{t('notification:EVENT_NEW')}</Bold> {clickable_text}
        {'\n'}
        {t('notification:EVENT_TAP')}
      </>
    ),
    target: ({ event_id }) => opens(event_id, (id) => push('Event', { id })),
  },
  [NotificationKind.challengeWinner]: {
    picture: challengePicture,
    text: ({ title, body }) => (
      <>
        {title && <Bold>{`${title}\n`}</Bold>}
        {body}
      </>
    ),
    target: ({ challenge_id }) => opens(challenge_id, (id) => push('Challenge', { id })),
  },
  [NotificationKind.livestreamLike]: {
    picture: avatar,
    text: sentence,
    opensPerson: 'picture',
    target: ({ live_streaming_id }) =>
      opens(live_streaming_id, (id) => {
        mixpanel.track('livestream_like_click', { id });
        push('Livestream Replay', { id });
      }),
  },
  [NotificationKind.topCollection]: {
    picture: logo,
    text: ({ title, body }) => (
      <>
        {title} <Highlight>{body}</Highlight>
      </>
    ),
    target: ({ occasion_id }) =>
      opens(occasion_id, (id) => {
        mixpanel.track('on_top_collection', { id });
        push('Occasion', { id });
      }),
  },
  [NotificationKind.rejectedRequest]: {
    // With `||` instead of `??`, an empty string gives the logo as well.
    picture: ({ picture }) => picture || logo(),
    text: ({ title, body }, _, t) => (
      <>
        <Bold>{title}</Bold> {t('joinGroup:REJECT_NOTIF')}
        {body}
      </>
    ),
  },
} satisfies Record<NotificationType, Kind>;

/**
 * Serves two kinds. The table calls it while the module loads, which works because function
 * declarations are hoisted; as a `const` arrow function down here it would fail on import.
 */
function challengeUpdate(): Kind {
  return {
    picture: challengePicture,
    text: (entry, name) => (
      <>
        <Bold>{'Challenge Update\n'}</Bold>
        {sentence(entry, name)}
      </>
    ),
    target: ({ challenge_id }) =>
      opens(challenge_id, (id) => {
        logAnalytics('vm_challenge_clicked', { challenge: id, ...here });
        push('Challenge', { id });
      }),
  };
}

function reactionToPost(): Kind {
  return {
    picture: avatar,
    text: sentence,
    about: postPhoto,
    opensPerson: 'pictureAndName',
    target: ({ review }) =>
      opens(review?.id, (id) => {
        logPost(id);
        openPost({ id, type: review?.type ?? null });
      }),
  };
}

/**
 * A `const` can stand below the table here, because it is read on press, after the module has
 * loaded.
 */
const here = { from: 'Notification', section: 'Notification' };
const logPost = (review: number) => logAnalytics('vm_review_clicked', { review, ...here });

/**
 * Wraps the action so that it runs on press, its logging included, and not on render. The check is
 * for truthiness, so an id of 0 counts as none, like null.
 */
const opens = (id: number | null | undefined, open: (id: number) => void) =>
  id ? () => open(id) : undefined;

function recipePage({ recipe_id }: Notification) {
  return opens(recipe_id, (id) => openRecipe(id, 'Activity', 'Activity'));
}

function logo() {
  return IMAGES.LOGO.VEMORA.SQUARE;
}

/**
 * A missing person and an empty `avatar` both end at the logo.
 */
function avatar({ liked_user }: Notification) {
  return liked_user?.avatar || logo();
}

/**
 * Null keeps an empty frame in the row, whereas a missing recipe gives undefined in
 * `recipePicture` and so no frame.
 */
function challengePicture({ challenge }: Notification) {
  return challenge?.image ? challengeUrl + challenge.image : null;
}

function recipePicture({ recipe }: Notification) {
  return recipe ? getRecipeImage(recipe)[0] : undefined;
}

function postPhoto({ review }: Notification) {
  return review ? photosOf(review)[0] : undefined;
}

/**
 * Nothing goes between the two, unlike in `sentence`, so a space has to come with the texts.
 */
function joined({ body }: Notification, name: ReactNode) {
  return (
    <>
      {name}
      {body}
    </>
  );
}

/**
 * With 'Ann' and 'liked it' this reads 'Ann liked it'; without a name the body stands alone, with
 * no space before it.
 */
function sentence({ body }: Notification, name: ReactNode) {
  return name ? (
    <>
      {name} {body}
    </>
  ) : (
    body
  );
}

function Bold({ children }: { children: ReactNode }) {
  return <Text style={styles.bold}>{children}</Text>;
}

/**
 * The role is set along with `onPress`, so a name that can't be pressed isn't announced as a link.
 */
export function Highlight(props: Pick<ComponentProps<typeof Text>, 'onPress' | 'children'>) {
  return <Text {...props} role={props.onPress && 'link'} style={[styles.bold, styles.green]} />;
}

const styles = StyleSheet.create({
  bold: { fontFamily: fonts.lato.bold },
  green: { color: colors.green_12 },
});
