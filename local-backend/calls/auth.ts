/** Signing in. These calls need no token, except `auth/logout`. */
import { randomBytes, randomInt } from 'node:crypto';
import { NotificationKind } from '../../app/utils/notificationKind';
import { blankUser } from '../blank';
import { malformed, ok, refuse, text, type Calls, type Sent, type World } from '../call';
import { findLink, makeLink } from '../links';
import { StreamStatus, type StoredUser } from '../stored';
import { filled } from './input';
import { notify } from './notifications';
import { showLivestream } from './views';

/**
 * In milliseconds, the unit that `age` returns.
 */
const MINUTE = 60_000;
/** Seconds until a phone gets another code. */
const PHONE_WAIT = 60;

/** As accounts store it: without the 0 with which the number is dialled inside its country. */
const digitsOf = (mobile: string) => mobile.replace(/-0*/, '');

/**
 * Milliseconds by the world's clock, so moving that clock ages codes and reset links too.
 */
const age = (world: World, sent: Sent) => world.now().getTime() - Date.parse(sent.at);

function email(fields: Record<string, unknown>): string {
  const sent = text(fields, 'email');
  return /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(sent) ? sent : malformed('email');
}

/** Dial code, "-" and number. */
function mobile(fields: Record<string, unknown>, name = 'mobile'): string {
  // One to four digits, a dash, then four to fourteen digits, as in "65-80000005". The `name`
  // parameter is there for calls that send the number in another field, such as `phone`.
  const sent = text(fields, name);
  return /^\d{1,4}-\d{4,14}$/.test(sent) ? sent : malformed(name);
}

/**
 * Only a missing `email` field selects the phone. An empty `email` still counts as an email and is
 * refused by its pattern.
 */
function recipient(body: Record<string, unknown>): { to: string; phone: boolean } {
  const phone = body['email'] === undefined;
  return { to: phone ? mobile(body) : email(body), phone };
}

function byEmail({ store }: World, email: string): StoredUser | undefined {
  return store.user.find((user) => user.email.toLowerCase() === email.toLowerCase());
}

/**
 * Works only while accounts keep their number in the reduced form: "62-081234567890" is looked up
 * as "6281234567890".
 */
function byMobile({ store }: World, mobile: string): StoredUser | undefined {
  return store.user.find((user) => user.mobile === digitsOf(mobile));
}

/**
 * `find` stops at the first match, so the outbox must hold the newest message first. Phones are
 * compared in reduced form, which makes both spellings of a number share one code and one waiting
 * time. Used codes are returned too; callers look at `used` themselves.
 */
function lastCode({ outbox }: World, to: string): Sent | undefined {
  const addressOf = (to: string) => (to.includes('@') ? to : digitsOf(to));
  return outbox.find((sent) => sent.kind === 'code' && addressOf(sent.to) === addressOf(to));
}

/**
 * The token is 24 random bytes written as 48 hex digits. Earlier tokens of the account stay in the
 * map, so it can be signed in on several devices.
 */
export function signIn(world: World, user: StoredUser): { token: string } {
  const token = randomBytes(24).toString('hex');
  world.tokens.set(token, user.id);
  return { token };
}

/**
 * Works in two steps because the names are made from the id, which exists only once the record is
 * added. If "user1000" is taken, underscores are appended until the name is free. The result of
 * `change` is returned so that callers get the record with its names.
 */
function newUser(world: World, known: Partial<StoredUser>): StoredUser {
  const { user } = world.store;
  const { id } = user.add({ ...blankUser(), ...known });
  let user_name = `user${id}`;
  while (user.find((other) => other.user_name === user_name)) user_name += '_';
  notify(world, id, NotificationKind.signUp, {
    body: 'Welcome to Vemora! What are you cooking today?',
  });
  return user.change(id, { name: `User${id}`, user_name });
}

export const auth: Calls = {
  'POST auth/email/check': ({ body, world }) => {
    const user = byEmail(world, email(body));
    return { exists: user !== undefined, sources: user?.sources ?? [] };
  },

  'POST auth/send-otp': ({ body, world }) => {
    const { to, phone } = recipient(body);
    const last = lastCode(world, to);
    // Only phones wait. A code sent 10 seconds ago leaves 50 and is refused; after a full 60
    // seconds the result is 0 and a new code goes out. A code that was already used still counts
    // here.
    const time_remaining = phone && last ? PHONE_WAIT - Math.floor(age(world, last) / 1000) : 0;
    if (time_remaining > 0) refuse(429, { time_remaining });
    const digits = phone ? 6 : 4;
    // The upper bound of `randomInt` is exclusive, so six digits give 0 to 999999. Padding keeps
    // the length: 42 becomes "000042".
    const code = String(randomInt(10 ** digits)).padStart(digits, '0');
    world.mail({ to, kind: 'code', code, link: null });
    return { time_remaining: PHONE_WAIT };
  },

  'POST auth/verify-otp': ({ body, world, language }) => {
    const { to, phone } = recipient(body);
    const sent = lastCode(world, to);
    // Only the newest code to this recipient counts; a newer one replaces those before it. If none
    // was sent, `sent?.code` is undefined, which no text equals.
    if (text(body, 'otp') !== sent?.code || sent.used || age(world, sent) > 5 * MINUTE)
      malformed('otp');
    // Marked before signing in, so the same code can't be used a second time. A wrong guess
    // doesn't get this far.
    sent.used = true;
    const user = phone ? byMobile(world, to) : byEmail(world, to);
    // Needed only when an account has to be made. The phone is stored in reduced form because
    // `byMobile` compares it that way.
    const contact: Partial<StoredUser> = phone
      ? { mobile: digitsOf(to) }
      : { email: to, sources: ['email'] };
    return signIn(world, user ?? newUser(world, { ...contact, language }));
  },

  'POST auth/login': ({ body, world }) => {
    const user = byEmail(world, email(body));
    // An unknown address and a wrong password get the same reply. The 422 for an unconfirmed
    // account comes only after the password has matched.
    if (!user || filled(body, 'password') !== user.password) return refuse(401);
    return user.confirmed ? signIn(world, user) : refuse(422);
  },

  'POST auth/oauth': ({ body, world, language }) => {
    const provider = text(body, 'provider');
    if (provider !== 'google' && provider !== 'facebook') return malformed('provider');
    const [, address] = /^local:(.+)$/.exec(text(body, 'token')) ?? malformed('token');
    const to = email({ email: address });
    const user = byEmail(world, to) ?? newUser(world, { email: to, sources: [provider], language });
    // An account just made lists this provider and passes. An existing one must already list it,
    // so an account that has only Google is refused through Facebook.
    return user.sources.includes(provider) ? signIn(world, user) : refuse(422);
  },

  'POST auth/apple': ({ body, world, language }) => {
    const apple_id = filled(body, 'apple_id');
    // The Apple id is looked up before the email, because the email may be empty. A returning
    // person is therefore found without one.
    const known = world.store.user.find((one) => one.apple_id === apple_id);
    if (known) return signIn(world, known);
    const to = body['email'] ? email(body) : '';
    // An address that already belongs to an account is refused; the Apple id isn't added to that
    // account.
    if (to && byEmail(world, to)) refuse(422);
    return signIn(world, newUser(world, { apple_id, email: to, sources: ['apple'], language }));
  },

  'POST password/forgot': ({ body, world }) => {
    const to = email(body);
    // The parameters of the link that the app sent along. They are carried into the mailed link,
    // where `code` and `email` come last in the spread and so replace any of the same name.
    const asked = findLink(world, text(body, 'link', ''))?.params;
    // The reply doesn't tell whether there is such an account.
    if (!byEmail(world, to)) return ok;
    const code = randomBytes(16).toString('hex');
    const link = makeLink(world, {
      data: { ...asked, code, email: to },
      path: 'Reset Password',
    });
    world.mail({ to, kind: 'reset', code, link });
    return ok;
  },

  'POST password/reset': ({ body, world }) => {
    const password = filled(body, 'password');
    const code = text(body, 'token');
    // The code alone finds the mail, and the mail tells whose password changes, so the request
    // needs no address.
    const sent = world.outbox.find((one) => one.kind === 'reset' && one.code === code);
    const user = sent && byEmail(world, sent.to);
    if (!user || sent.used || age(world, sent) > 30 * MINUTE) return refuse(422);
    // Makes the link work once; after that, or after 30 minutes, the reply is 422.
    sent.used = true;
    world.store.user.change(user.id, { password });
    return ok;
  },

  /** The streams that an account has running elsewhere. */
  'GET live-streaming/get-ongoing': ({ caller, query, world }) => {
    // The email goes first, and the phone is tried only if that finds nobody. With no account at
    // all, `user?.id` is undefined, no stream matches and the list is empty.
    const user =
      (query['email'] ? byEmail(world, email(query)) : undefined) ??
      (query['phone'] ? byMobile(world, mobile(query, 'phone')) : undefined);
    return world.store['live-streaming']
      .filter(
        (stream) =>
          stream.user_id === user?.id && stream.status === StreamStatus.live && !stream.deleted
      )
      .map((stream) => showLivestream(world, caller, stream));
  },

  'POST auth/logout': ({ me, token, world }) => {
    // `delete` returns false for a token that isn't in the map, so this one step both ends the
    // token and detects a missing one.
    if (!world.tokens.delete(token)) refuse(401);
    world.store.user.change(me.id, { device_id: '' });
    return ok;
  },
};
