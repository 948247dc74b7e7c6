/** Livestreams from the plan to the recording, their viewers, and the live chat. */
import { randomBytes, randomInt } from 'node:crypto';
import type { Livestream, Time, Viewer } from '../../app/models/records';
import { LivestreamStatus } from '../../app/utils/livestreamStatus';
import { blankStream } from '../blank';
import {
  flag,
  malformed,
  number,
  ok,
  own,
  refuse,
  text,
  type Ask,
  type Calls,
  type World,
} from '../call';
import { StreamStatus, type StoredLivestream } from '../stored';
import { putOnTop } from './feed';
import { address, choice, filled, list, object, search } from './input';
import { react, report } from './marks';
import {
  listedStreams,
  openLivestream,
  person,
  showLiveMessage,
  showLivestream,
  showPage,
  visible,
} from './views';

/** Seconds without a heartbeat after which a live stream ends. */
const SILENCE = 5 * 60;

/**
 * An unknown id and a deleted stream both give undefined, so callers treat them alike. The row of
 * a deleted stream stays in the store with its flag set.
 */
function find({ store }: World, id: number): StoredLivestream | undefined {
  const stream = store['live-streaming'].get(id);
  return stream?.deleted ? undefined : stream;
}

/**
 * Calls that go through here continue only with a stream that exists and isn't deleted.
 */
const need = (world: World, id: number) => find(world, id) ?? refuse(404);

/**
 * The real start counts before the planned one. With neither, or with text that isn't a time,
 * Date.parse gives NaN, which `|| 0` turns into 0: the sort below never subtracts NaN, and 0 can
 * stand for "no start".
 */
const startOf = ({ began, start_date }: StoredLivestream) =>
  Date.parse(began ?? start_date ?? '') || 0;

/** Live ones first, then by their start; those without one last. */
const newest = (streams: StoredLivestream[]) =>
  streams.toSorted(
    (a, b) =>
      Number(b.status === StreamStatus.live) - Number(a.status === StreamStatus.live) ||
      startOf(b) - startOf(a) ||
      b.id - a.id
  );

/**
 * The record is built with null in place of a user, as one and the same record goes out under both
 * event names. The stored stream comes back unchanged, so that callers can go on with it.
 */
function tellEveryone(world: World, stream: StoredLivestream): StoredLivestream {
  const record = openLivestream(world, null, stream);
  world.raise('LiveStreamUpdatedEn', record);
  world.raise('LiveStreamUpdatedId', record);
  return stream;
}

/**
 * Writes and broadcasts in one step. Code that calls the store's own `change` instead, such as a
 * heartbeat or a viewer leaving, sends no update of the stream.
 */
const change = (world: World, id: number, fields: Partial<StoredLivestream>) =>
  tellEveryone(world, world.store['live-streaming'].change(id, fields));

/** What ending a stream changes. One that was live gets its recording a little later. */
function ending(world: World, { id, status, film }: StoredLivestream): Partial<StoredLivestream> {
  // Expects the stream as it was before the change, since its old status decides whether a
  // recording is planned. The returned fields aren't stored yet: the caller has to write them.
  const { recording_delay } = world.settings;
  if (status === StreamStatus.live && recording_delay !== null)
    world.later(recording_delay, () => {
      // The stream is looked up again after the delay, because it may have been deleted in the
      // meantime. Then nothing is written or broadcast.
      const recorded_file = film ?? `${world.origin}/files/assets/sample.mp4`;
      if (find(world, id)) change(world, id, { recorded_file });
    });
  // The list of viewers is emptied, but `highest_views` keeps its peak.
  return { status: StreamStatus.ended, viewers: [] };
}

/** Ends a live stream that has been silent for too long. */
function watchHeartbeat(world: World, id: number) {
  // Each heartbeat plans its own check, and none is cancelled. With pings at 0 and 60 seconds, the
  // check at 300 finds a ping that is 240 seconds old and leaves the stream alone; the one at 360
  // finds 300 seconds of silence and ends it.
  world.later(SILENCE, () => {
    const stream = find(world, id);
    // The stream may have been deleted or ended since the check was planned. Without this, a late
    // check would end it a second time.
    if (stream?.status !== StreamStatus.live || stream.ping === null) return;
    const silent = world.now().getTime() - Date.parse(stream.ping);
    if (silent >= SILENCE * 1000) change(world, id, ending(world, stream));
  });
}

/** "2024-05-01T09:05:00+08:00"; a blank may stand for the "T". */
function startDate(body: Record<string, unknown>): Time | null {
  // A missing or empty date means a stream without a planned start, which is stored as null.
  const sent = text(body, 'start_date', '').replace(' ', 'T');
  if (sent === '') return null;
  // The pattern demands an offset or "Z", so that the time doesn't depend on the server's time
  // zone. Date.parse then turns down what only looks like a time, such as month 13.
  const isTime = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d([+-]\d\d:\d\d|Z)$/.test(sent);
  return isTime && !Number.isNaN(Date.parse(sent)) ? sent : malformed('start_date');
}

/**
 * Reads and checks the fields that creating and updating share, before either writes anything.
 * Each product must be an object with a link, and the whole list is stored as JSON text.
 */
function readForm({ origin }: World, body: Record<string, unknown>) {
  const products = list(body, 'products').map((product) => object(product, 'products'));
  for (const product of products) filled(product, 'link');
  return {
    title: filled(body, 'title'),
    thumbnail: address(body, 'thumbnail') ?? `${origin}/files/assets/livestream_default.png`,
    products: JSON.stringify(products),
    start_date: startDate(body),
  };
}

/** Changes the fields that the owner sends, and keeps the others. */
function update(ask: Ask): Livestream {
  const { body, me, world } = ask;
  const old = own(ask, need(world, ask.id));
  // The body lies over the stored row, so a field that wasn't sent is read from the row and passes
  // the same checks. A required title, for example, may be left out of an update.
  const form = readForm(world, { ...old, ...body });
  const caption = text(body, 'caption', old.caption);
  const type = choice(body, 'type', [1, 2]) ?? old.type;
  // Without a status this is 0, which never exceeds the stored one. A status only moves up: with 2
  // stored, sending 1 or 2 changes nothing, and 3 ends the stream.
  const status = choice(body, 'status', [1, 2, 3]) ?? 0;
  // The duration never shrinks: with 120 stored, sending 90 keeps 120.
  const duration = Math.max(old.duration, number(body, 'duration', 0));
  const publish = flag(body, 'publishToFeed', false);
  const rises = status > Number(old.status);

  // Spreading `false` adds no fields, so the status stays unless it rises. `ending` gets the old
  // row, in which a live stream is still live. Everything goes into one write.
  const stream = change(world, old.id, {
    ...form,
    caption,
    type,
    duration,
    ...(rises &&
      (status === LivestreamStatus.ended
        ? ending(world, old)
        : { status: StreamStatus.live, began: world.now().toISOString() })),
  });
  // A stream that already has a row in the feed gets no second one, and publishing it again
  // doesn't move it up.
  const isInFeed = world.store.feed.find((row) => row.live_streaming_id === old.id);
  if (publish && !isInFeed) putOnTop(world, { live_streaming_id: old.id });
  return showLivestream(world, me, stream);
}

/**
 * Adds the caller to the viewers of a channel. The token in the answer is what `remove-users`
 * later takes to remove this viewer.
 */
function join(ask: Ask) {
  const { me, query, world } = ask;
  const channel = text(query, 'channelName');
  if (number(query, 'role') !== 2) malformed('role');
  // The search also finds deleted streams, which `need` then refuses. An unknown channel is passed
  // on as id 0.
  const found = world.store['live-streaming'].find((stream) => stream.channelName === channel);
  const { id, highest_views, viewers = [] } = need(world, found?.id ?? 0);
  // The upper bound of randomInt is exclusive, so the id is at least 1 and fits a signed 32-bit
  // integer.
  const viewer = {
    id: randomInt(1, 2 ** 31),
    user_id: me.id,
    token: randomBytes(16).toString('hex'),
  };
  // Who joins again, after a reload for example, still counts as one viewer.
  const watching = [...viewers.filter((one) => one.user_id !== me.id), viewer];
  // The list is stored silently, and only a new peak is broadcast. With a peak of 5, a third
  // viewer tells nobody, while a sixth sends an update with 6.
  world.store['live-streaming'].change(id, { viewers: watching });
  if (watching.length > highest_views) change(world, id, { highest_views: watching.length });
  return { token: viewer.token, uid: viewer.id };
}

export const livestreams: Calls = {
  'GET live-streaming': ({ me, query, world }) => {
    const status = text(query, 'status');
    const found = listedStreams(world, me).filter((stream) => stream.status === status);
    return newest(found).map((stream) => showLivestream(world, me, stream));
  },
  'GET live-streaming/{id}': ({ id, me, world }) => {
    // A deleted stream gives undefined here, where the calls that use this module's `need` refuse
    // with 404.
    const stream = world.store['live-streaming'].need(id);
    return stream.deleted ? undefined : showLivestream(world, me, stream);
  },
  'GET live-streaming/search': (ask) => {
    const matches = search(ask);
    const { me, world } = ask;
    const found = listedStreams(world, me).filter((stream) => {
      const { recorded_file, status, title, user_id } = stream;
      // A plan without a date is shown only to its owner. An ended stream without a recording is
      // hidden from its owner too.
      const isPlan = status === StreamStatus.created && startOf(stream) === 0;
      const isHidden =
        status === StreamStatus.ended ? recorded_file === null : isPlan && user_id !== me.id;
      return !isHidden && matches(title);
    });
    return showPage(ask, newest(found), showLivestream);
  },
  'GET live-streaming/by-user/{userId}': ({ id, me, query, world }) => {
    // Refuses an unknown user, who would otherwise look like one without streams.
    world.store.user.need(id);
    // The flags narrow the list together. Setting both leaves nothing, since no stream is created
    // and ended at once.
    const upcoming = flag(query, 'upcoming', false);
    const past = flag(query, 'past', false);
    const found = listedStreams(world, me).filter(
      ({ start_date, status, user_id }) =>
        user_id === id &&
        (!upcoming || (status === StreamStatus.created && start_date !== null)) &&
        (!past || status === StreamStatus.ended)
    );
    return newest(found).map((stream) => showLivestream(world, me, stream));
  },
  'POST live-streaming': ({ body, me, world }) => {
    // The blank row comes first, so that the form's fields replace its defaults. The owner is the
    // caller, whatever the body says.
    const stream = world.store['live-streaming'].add({
      ...blankStream(),
      ...readForm(world, body),
      user_id: me.id,
      channelName: `live-${randomBytes(8).toString('hex')}`,
    });
    return showLivestream(world, me, tellEveryone(world, stream));
  },
  'POST live-streaming/{id}': update,
  'GET live-streaming/delete/{id}': (ask) => {
    // Only sets the flag. Checks and recordings that are still planned then no longer find the
    // stream.
    const { id } = own(ask, need(ask.world, ask.id));
    ask.world.store['live-streaming'].change(id, { deleted: true });
    return ok;
  },
  'GET live-streaming/{id}/report': (ask) => report(ask, 'live-streaming', need(ask.world, ask.id)),
  'GET live-streaming/generate-token': join,
  'GET live-streaming/{id}/get-users': ({ id, world }): Viewer[] =>
    (need(world, id).viewers ?? []).map((one) => ({
      id: one.id,
      user: person(world, one.user_id),
    })),
  'GET live-streaming/{id}/remove-users': ({ id, query, world }) => {
    // A token that isn't in the list removes nobody, and the call still succeeds.
    const { viewers = [] } = need(world, id);
    const token = text(query, 'token');
    const watching = viewers.filter((viewer) => viewer.token !== token);
    world.store['live-streaming'].change(id, { viewers: watching });
    return ok;
  },
  'GET live-streaming/increament-views/{id}': ({ id, me, world }) => {
    // Raises the same number that `join` compares with the count of viewers, without adding a
    // viewer.
    const highest_views = need(world, id).highest_views + 1;
    return showLivestream(world, me, change(world, id, { highest_views }));
  },
  'GET live-streaming/increament-reactions/{id}': ({ id, world }) => {
    // Counts every call, even repeated ones by the same user, and sends just the id and the new
    // count instead of the whole record.
    const reactions = need(world, id).reactions + 1;
    world.store['live-streaming'].change(id, { reactions });
    world.raise('LiveStreamReactions', { id, reactions });
    return ok;
  },
  'GET live-streaming/update-ping/{id}': (ask) => {
    const { id } = own(ask, need(ask.world, ask.id));
    // The ping has to be stored before the check is planned, as the check measures the silence
    // from the stored time.
    ask.world.store['live-streaming'].change(id, { ping: ask.world.now().toISOString() });
    watchHeartbeat(ask.world, id);
    return ok;
  },
  'GET live-streaming/close-by-user': ({ me, world }) => {
    // Nothing keeps a user from having several live streams, so all of them end, each with its own
    // recording.
    const live = world.store['live-streaming'].filter(
      ({ deleted, status, user_id }) =>
        !deleted && status === StreamStatus.live && user_id === me.id
    );
    for (const stream of live) change(world, stream.id, ending(world, stream));
    return ok;
  },
  'GET live-streaming-like/toggle': (ask) => {
    // The mark is stored first, so that the broadcast and the answer are built after the reaction.
    const stream = need(ask.world, number(ask.query, 'live_streaming_id'));
    react(ask, 'live-streaming', stream.id);
    return showLivestream(ask.world, ask.me, tellEveryone(ask.world, stream));
  },

  'GET live-chat/live-stream/{id}': (ask) => {
    const { id } = need(ask.world, ask.id);
    const chat = ask.world.store['live-chat'].filter((said) => said.live_streaming_id === id);
    // The order is turned around before the page is taken, so that the first page starts at the
    // other end of the chat.
    const shown = visible(ask.world, ask.me, 'live-chat', chat).reverse();
    return showPage(ask, shown, (world, _, said) => showLiveMessage(world, said));
  },
  'POST live-chat': ({ body, me, world }) => {
    // The stream and the text are both checked before the message is stored. The message itself
    // goes out through the event, not in the answer.
    const live_streaming_id = need(world, number(body, 'live_streaming_id')).id;
    const message = filled(body, 'message');
    const said = world.store['live-chat'].add({ user_id: me.id, live_streaming_id, message });
    world.raise('LiveChatMessageCreated', showLiveMessage(world, said));
    return ok;
  },
  'GET live-chat/delete/{id}': (ask) => {
    // Unlike a stream, a message is really removed, and only after the ownership check.
    const chat = ask.world.store['live-chat'];
    chat.remove(own(ask, chat.need(ask.id)).id);
    return ok;
  },
  'GET live-chat/report/{id}': (ask) =>
    report(ask, 'live-chat', ask.world.store['live-chat'].need(ask.id)),
};
