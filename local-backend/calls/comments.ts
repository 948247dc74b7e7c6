/** Comments on recipes and on posts: the same calls for both. */
import { NotificationKind } from '../../app/utils/notificationKind';
import { number, ok, own, type Calls } from '../call';
import { filled } from './input';
import { report } from './marks';
import { subject, tell } from './notifications';
import { commentsOn, showComment, showPage } from './views';

/**
 * What differs between the two kinds. The keys are also the names of the stores that hold the
 * commented records.
 */
const twins = {
  recipe: {
    event: 'RecipeCommentCreated',
    type: NotificationKind.recipeComment,
    body: 'commented on your recipe',
  },
  review: {
    event: 'ReviewCommentCreated',
    type: NotificationKind.postComment,
    body: 'commented on your post',
  },
} as const;

/**
 * Derives names from the kind: "recipe" gives "recipe-comment", which is both the start of the
 * paths and the name of the store, and "recipe_id", the field that names the record. `as const`
 * keeps these as exact types, so they can index the stores.
 */
function commentCalls(kind: keyof typeof twins): Calls {
  const resource = `${kind}-comment` as const;
  const key = `${kind}_id` as const;
  const { event, type, body } = twins[kind];

  return {
    [`GET ${resource}/get-by-${kind}`]: (ask) => {
      const { id } = ask.world.store[kind].need(number(ask.query, key));
      const found = commentsOn(ask.world, ask.me, kind, id);
      return showPage(ask, found, (world, _, comment) => showComment(world, comment));
    },
    [`POST ${resource}/create`]: (ask) => {
      const { me, world } = ask;
      const { id } = world.store[kind].need(number(ask.body, key));
      const stored = world.store[resource].add({
        ...(kind === 'recipe' ? { recipe_id: id } : { review_id: id }),
        user_id: me.id,
        comment: filled(ask.body, 'comment'),
        created_at: world.now().toISOString(),
      });
      // The comment is stored before anyone is told. The owner comes first, then each person
      // tagged; an owner who is also tagged is passed to `tell` twice, with a different type each
      // time.
      const { owner, about } = subject(world, kind, id);
      tell(ask, owner, { type, body, ...about });
      for (const userId of mentioned(stored.comment))
        tell(ask, userId, {
          type: NotificationKind.commentMention,
          body: 'mentioned you in a comment',
          ...about,
        });
      // The event and the reply carry the same object, so listeners and the writer see the comment
      // in the same form.
      const comment = showComment(world, stored);
      world.raise(event, comment);
      return comment;
    },
    [`POST ${resource}/edit/{id}`]: (ask) => {
      const table = ask.world.store[resource];
      // The record goes through `own` before `change`, so a comment that `own` refuses keeps its
      // text.
      const { id } = own(ask, table.need(ask.id));
      return showComment(ask.world, table.change(id, { comment: filled(ask.body, 'comment') }));
    },
    [`POST ${resource}/{id}/delete`]: (ask) => {
      const table = ask.world.store[resource];
      table.remove(own(ask, table.need(ask.id)).id);
      return ok;
    },
    [`GET ${resource}/report/{id}`]: (ask) =>
      report(ask, resource, ask.world.store[resource].need(ask.id)),
  };
}

/** The people that a comment tags, each as "@name#id". */
function mentioned(comment: string): Set<number> {
  return new Set([...comment.matchAll(/@[^@#+]+#(\d+)/g)].map((tag) => Number(tag[1])));
}

/**
 * The two sets of calls can't overwrite each other, because every path contains its own kind.
 */
export const comments: Calls = { ...commentCalls('recipe'), ...commentCalls('review') };
