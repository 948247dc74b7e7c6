/*
 * Defines the catalogue entries for review cards, livestream cards, comments and the action bar of
 * a post. The review and livestream entries load a record by ID, replace the fields that have
 * inputs, and render nothing until data is there. Comment and action bar are put together from the
 * inputs alone, apart from the ID of the signed-in user. Callbacks go to `log`, so a press is
 * recorded and changes no input value here.
 */
import { Comment } from '@/components/comments/Comment';
import { PostActions } from '@/components/feed/PostActions';
import { WelcomeActions } from '@/components/feed/WelcomeActions';
import { LivestreamCard } from '@/components/livestreams/LivestreamCard';
import { ReviewBoxCard } from '@/components/tiles/ReviewBoxCard';
import { ReviewCard } from '@/components/tiles/ReviewCard';
import { cookingStoryType } from '@/config/constants';
import { useOneLivestream } from '@/hooks/api/livestreams';
import { useReviewDataQuery } from '@/hooks/api/posts';
import type { Post, Reaction } from '@/models/records';
import { useOwnId } from '@/store/ownId';

import { CenterView } from '../CenterView';
import { boolean, number, select, text } from '../inputs';
import { withInputs } from '../withInputs';
import { avatar, dish, filler, person, picture } from './samples';

/**
 * Shared by the entries below, for reviews, livestreams, comments and actions alike. Where a query
 * is used, this number decides which record is fetched.
 */
const id = number('ID', 1);
const image = text('Image URL', picture);

/**
 * Maps the labels of the select to the post types of the app. The type annotation makes the
 * compiler reject a value that is not a valid `Post` type.
 */
const kinds: Record<string, Post['type']> = {
  'Cooking Story': cookingStoryType.cookingStory,
  Recommendation: cookingStoryType.recommendation,
  Question: cookingStoryType.question,
};

export const reviews = {
  'Review Card': withInputs(
    { id, image, title: text('Title', dish), description: text('Description', filler) },
    function Review({ values }) {
      // The image is a prop of its own here, while title and description replace fields of the
      // loaded post. The description input lands in `comment`.
      const { data } = useReviewDataQuery({ id: values.id });
      return (
        data && (
          <CenterView>
            <ReviewCard
              image={values.image}
              post={{ ...data, title: values.title, comment: values.description }}
            />
          </CenterView>
        )
      );
    }
  ),
  'Review Box Card': withInputs(
    {
      id,
      type: select('Type', kinds, cookingStoryType.cookingStory),
      userName: text('Name', person),
      userAvatar: text('Avatar', avatar),
      image,
      description: text('Description', filler),
    },
    function ReviewBox({ values, log }) {
      // This card takes its picture from the post, so the single image is wrapped in a list and
      // turned into JSON, the form in which `photos` is passed. The loaded video thumbnail is
      // cleared so that it does not reach the card next to the chosen image. The user keeps the
      // loaded ID but gets name and avatar from the inputs.
      const { data } = useReviewDataQuery({ id: values.id });
      return (
        data && (
          <ReviewBoxCard
            onOpen={log('Pressed Review')}
            post={{
              ...data,
              type: values.type,
              user: { id: data.user_id, name: values.userName, avatar: values.userAvatar },
              photos: JSON.stringify([values.image]),
              video_thumbnail: null,
              comment: values.description,
            }}
          />
        )
      );
    }
  ),
};

export const livestreams = {
  'Livestream Card': withInputs(
    {
      id,
      isReplay: boolean('Replay', true),
      image,
      title: text('Title', filler),
      hostName: text('Host Name', person),
      hostAvatar: text('Host Avatar', picture),
    },
    function Livestream({ values, log }) {
      // The replay switch is expressed through the recording: on gives `recorded_file` the text
      // `film`, off gives null. The number of highest views is fixed at 25, so it does not vary
      // with the loaded stream. The press handler records only the stream's ID, not the whole
      // record.
      const { data } = useOneLivestream(values.id);
      return (
        data && (
          <CenterView>
            <LivestreamCard
              onPress={(stream) => log('Pressed Livestream')(stream.id)}
              stream={{
                ...data,
                highest_views: 25,
                recorded_file: values.isReplay ? 'film' : null,
                thumbnail: values.image,
                title: values.title,
                user: { id: data.user_id, name: values.hostName, avatar: values.hostAvatar },
              }}
            />
          </CenterView>
        )
      );
    }
  ),
};

/**
 * The only entry here with a `key` on its widget. Flipping the author switch changes it from
 * `true` to `false`, so React mounts a new `Comment` and state kept from the other role is lost.
 */
export const comments = {
  Comment: withInputs(
    {
      id,
      comment: text('Comment', filler),
      display: boolean('For Display Only', true),
      isAuthor: boolean('Author', true),
      userId: number('User ID', 1),
      userName: text('User Name', person),
      userAvatar: text('User Avatar', avatar),
    },
    function OneComment({ values, log }) {
      // Lets the comment pass as the viewer's own. With the author switch on and an own ID of 7,
      // the comment's user ID is 7; with the switch off it is the User ID input, initially 1. The
      // input is also used while the own ID is undefined, so the comment always has a user ID.
      const ownId = useOwnId();
      const { userId, userName, userAvatar } = values;
      return (
        <Comment
          comment={{
            id: values.id,
            comment: values.comment,
            user: {
              id: values.isAuthor && ownId !== undefined ? ownId : userId,
              name: userName,
              avatar: userAvatar,
            },
          }}
          dataId={1}
          display={values.display}
          key={String(values.isAuthor)}
          onDelete={log('On Delete')}
          onEdit={log('On Edit')}
          onPress={() => log('On Press')(values.id)}
          onReport={log('On Report')}
          pageName="Catalogue"
          pageSection="Catalogue"
        />
      );
    }
  ),
};

/**
 * One set of inputs serves two widgets, and the welcome switch chooses between them. The saving
 * flags and the switch itself are taken out first, so the spread passes only ID, likes, comments
 * and liked. The flags reach only `PostActions`, bundled in `save`; the welcome variant ignores
 * them.
 */
export const feed = {
  Actions: withInputs(
    {
      id,
      likes: number('Likes', 20),
      comments: number('Comments', 20),
      liked: number('Liked', 2),
      isSaved: boolean('Saved', true),
      isLiking: boolean('Liking', false),
      isSaving: boolean('Saving', false),
      isWelcomeDish: boolean('Welcome Dish', false),
    },
    ({ values: { isSaved, isSaving, isWelcomeDish, ...values }, log }) => {
      // The input yields a plain number, while the widgets expect a `Reaction`. The cast only
      // satisfies the compiler: a number outside that type is passed on unchanged. It has to
      // follow the spread in the props to give them the narrower type.
      const liked = values.liked as Reaction;
      const onLike = log('Pressed Like');
      return isWelcomeDish ? (
        <WelcomeActions
          {...values}
          liked={liked}
          onLike={onLike}
          onWelcome={log('Pressed Welcome')}
        />
      ) : (
        <PostActions
          {...values}
          isRecipe
          liked={liked}
          onComment={log('Pressed Comment')}
          onLike={onLike}
          onShare={log('Pressed Share')}
          reactions={[]}
          save={{ isSaved, isSaving, onSave: log('Pressed Save') }}
        />
      );
    }
  ),
};
