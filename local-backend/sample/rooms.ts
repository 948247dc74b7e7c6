/** The group chat: rooms, members, requests to join, and messages. */
import type { MessageContent, MessageTag, RoomMember, Time } from '../../app/models/records';
import type {
  Sample,
  StoredRoom,
  StoredRoomMember,
  StoredRoomMessage,
  StoredUser,
} from '../stored';
import type { Frame } from './frame';
import { idOf } from './people';

type Rooms = Pick<Sample, 'room' | 'room-member' | 'room-request' | 'room-message'>;

/**
 * Every room offers all three; members who have been through the onboarding picked the first two.
 */
const purposes = ['Find new recipes', 'Get help when it goes wrong', 'Meet people who cook'];
/**
 * Goes into a line of `list`, so it must not contain "; ", "/" or a line break. The space at its
 * end parts the two copies used there.
 */
const long =
  'We are a group of home cooks who believe that there is no such thing as too much sambal, too many leftovers or too long a story about somebody’s grandmother, and who answer every question, the silly ones first, usually within minutes and often with a photograph of our own dinner. ';

/** Id; name; days since it was made; descriptions, parted by "/"; its picture. */
const list = `
12; Rendang & Friends; 200; ${long + long}/New here? Say hello with a picture of your last meal./No selling, no fighting about beans in soup.; rendang-1
40; Weeknight Rescue; 90; Dinner in half an hour, or at least before bedtime./Post what is in your fridge and we will tell you what it wants to be.; mie-goreng
41; Sourdough Support Group; 60; For everybody whose starter has a name.; sambal-pizza
42; Balcony Grillers; 150; Small grills, understanding neighbours.; satay-ayam
43; Little Eaters; 40; Ideas for people under one metre./Also for the ones who clean up after them.; little-chicken-meatballs
44; Secret Supper Club; 120; Eight seats, one long table, a new cook every month.; nasi-tumpeng
45; Kuih Makers; 30; Sticky fingers welcome.; klepon
46; Empty Fridge, Full Heart; 160; Somebody has to write the first message.; 
7; Budi’s Test Kitchen; 80; Where I try things before Ana sees them.; ikan-bakar
101; Soto Society; 2; One town, one soto, many opinions.; soto-ayam
102; Just Cook; 70; ; nasi-goreng
103; Homecooks of Asia; 400; The big one./Good morning from somewhere, always.; laksa
104; Coffee & Kaya; 33; Breakfast people, before nine only.; kaya-toast
105; Vegetable Night; 45; Plants, but make them exciting.; gado-gado
106; One Pot Club; 21; Fewer dishes to wash, more time to chat.; beef-stew
107; Cake Emergencies; 64; Sunk? Split? Stuck? Post a picture, breathe.; banana-cake
108; Market Mornings; 18; What is fresh, what is cheap, who has parking.; kangkung-belacan
109; Fish on Friday; 52; From scales to bones.; steamed-fish
110; Noodle Nerds; 77; Alkaline water is discussed here.; hokkien-mee
111; First Kitchen; 12; For everybody who has just moved out.; boiled-eggs
112; Spice Swap; 95; Bring a jar, take a jar.; beef-rawon
`;

/**
 * Builds the four kinds of records together. The helpers leave out the ids, which are given here
 * by position, so inserting a member or message shifts the ids of those after it. Room 12 comes
 * first and takes message ids 1 to 60; the quiet rooms go on from 61.
 */
export function rooms(frame: Frame, users: StoredUser[]): Rooms {
  const room = list
    .trim()
    .split('\n')
    .map((line): StoredRoom => {
      // `id` is still text here, which is why it is compared with '103' below. An empty
      // description becomes an empty list, and an empty picture stays an empty text.
      const [id, title = '', days, description = '', picture] = line.split('; ');
      return {
        id: Number(id),
        title,
        picture: picture ? frame.file(`uploads/${picture}-room.jpg`) : '',
        caption: title === 'Rendang & Friends' ? 'Slow food, fast answers' : '',
        description: description ? description.split('/') : [],
        purposes,
        createdAt: frame.at(-Number(days)),
        ...(id === '103' && { more_members: 1490 }),
      };
    });
  // Users 37 to 48 ask to join room 12. They follow directly on its last member, 36, so nobody
  // asks to join a room they are already in; the same goes for user 1 and room 104.
  const requests = Array.from({ length: 12 }, (_, index) => [12, 37 + index] as const);
  return {
    room,
    'room-member': members(frame).map((member, index) => ({ id: index + 1, ...member })),
    'room-request': [...requests, [104, 1] as const].map(([room_id, user_id], index) => ({
      id: index + 1,
      room_id,
      user_id,
      phone: { ext: index % 2 ? 62 : 65, number: 91230000 + user_id },
    })),
    'room-message': [...busyRoom(frame, users), ...quietRooms(frame)].map((message, index) => ({
      id: index + 1,
      hidden_for: [],
      ...message,
    })),
  };
}

/**
 * Lists who is in which room. User 1 has one membership for each case: owner, admin, plain member,
 * removed, invited, and with or without onboarding. The other users fill the rooms up.
 */
function members(frame: Frame): Omit<StoredRoomMember, 'id'>[] {
  const onboarded = { onboard: { group: { purposes: purposes.slice(0, 2) } } };
  // Defaults for every membership. It is spread first, so that a role or status written after it
  // wins.
  const member = { role: 'member', status: 'active', unread: 0 } as const;
  // The 2 unread messages in room 40 fit its `haveReadUntil`: `quietRooms` writes the last
  // messages there at steps of 0, 47 and 94 before the same day's mark, and only the first two of
  // these are later than 60 before it.
  const own: Omit<StoredRoomMember, 'id' | 'user_id'>[] = [
    { ...member, ...onboarded, room_id: 12, role: 'owner' },
    {
      ...member,
      ...onboarded,
      room_id: 40,
      role: 'admin',
      unread: 2,
      haveReadUntil: frame.at(-1, -60),
    },
    { ...member, room_id: 41, role: 'admin' },
    { ...member, ...onboarded, room_id: 42 },
    { ...member, room_id: 43 },
    { ...member, ...onboarded, room_id: 44, status: 'removed', removed: { at: frame.at(-1) } },
    { ...member, room_id: 45, status: 'invited' },
    { ...member, ...onboarded, room_id: 46 },
  ];
  // Users 16 to 60. Starting at 16 keeps them clear of users 1, 2 and 11, who are added by hand
  // and would otherwise be in a room twice.
  const plain = Array.from({ length: 45 }, (_, index) => 16 + index);
  // Takes the room's speakers first and then the plain users, until there are `count`; the set
  // drops repeats. Everybody who speaks is a member as long as `count` is at least the number of
  // speakers. The last `invited` members get no onboarding, though their status stays active: for
  // room 12, 21 members with 3 invited are users 16 to 36, and 34, 35 and 36 lack it.
  const others = (room_id: number, count: number, invited = 0) =>
    [...new Set([...speakersIn(room_id), ...plain])].slice(0, count).map((user_id, index) => ({
      ...member,
      ...(index < count - invited && onboarded),
      room_id,
      user_id,
      // Every room has an owner: where it isn't the main account, it is the first member.
      role: index === 0 && room_id !== 12 && room_id !== 7 ? ('owner' as const) : member.role,
    }));
  // Room 12 ends up with 24 members: users 1, 2 and 11, and the 21 from `others`. Rooms 40 to 46
  // get 7 to 13 others, growing with the id, and rooms 101 to 112 get 10 each.
  return [
    ...own.map((membership) => ({ ...membership, user_id: 1 })),
    { ...member, ...onboarded, room_id: 12, user_id: 2 },
    { ...member, ...onboarded, room_id: 12, user_id: 11, role: 'admin' },
    ...others(12, 21, 3),
    { ...member, ...onboarded, room_id: 40, user_id: 2 },
    { ...member, ...onboarded, room_id: 7, user_id: 2, role: 'owner' },
    ...[40, 41, 42, 43, 44, 45, 46].flatMap((id) => others(id, id - 33)),
    ...Array.from({ length: 12 }, (_, index) => others(101 + index, 10)).flat(),
  ];
}

/** What was said in room 12, oldest first: the sender and the text. */
const talk = `
1; Welcome, everybody! First question: who is cooking what tonight?
11; Rendang. It is always rendang.
16; Pepes, if the banana leaves survive the freezer.
2; Instant noodles. With an egg. I'm being honest.
1; An egg counts as cooking.
17; Two eggs count as a party.
20; Does anybody know where to get fresh turmeric leaves this week?
23; Wet market, second aisle, the uncle with the blue cap.
20; You are a hero, thank you!
18; My three-year-old ate kangkung. Voluntarily. I have witnesses.
31; Screenshot this message and frame it.
11; How did you cook it?
18; Garlic, oyster sauce, and she was allowed to press the button on the hood.
1; @everybody potluck at mine on the 20th. Bring a dish and a chair.
2; I have chairs. I'll bring chairs.
16; I'll do the sambal. Mild, medium, and sorry.
22; Bread from me.
27; Satay! Two hundred sticks, as usual.
19; And who brings the stretchy trousers?
33; Is it normal that my coconut milk has split?
11; Too hot, too fast. Take it off, add a splash of cold milk, stir like your grandmother is watching.
33; It worked!!! She would be proud.
1; This is why this group exists.
29; Selamat pagi! Pasar hari ini murah sekali, cabai turun harga.
2; Finally! I'll buy a kilo.
30; Fish, too. Mackerel is shining today.
24; Question for the bakers: can I halve the sugar in the banana cake?
22; Yes, if the bananas are black. Black black.
24; They are practically compost.
35; Hello, I'm new here. I can cook rice and I have a dream.
1; Welcome! That is how all of us started.
28; Some of us still burn the rice.
16; Speak for yourself.
21; Looks like rain. Soup?
11; Soup.
2; Soup!
23; Rawon is already on the stove. Come over, bring bowls.
`;

/** A text of 60 lines, which the chat shortens. */
const signUp = (users: StoredUser[]) =>
  ['The potluck! Who brings what?']
    .concat(users.slice(1, 60).map(({ name }) => `${name}: `))
    .join('\n');

/**
 * Merges two sources into the 60 messages of room 12: `between` has fixed places, and the lines of
 * `talk` fill the places left, in their order. Pins and dates go by place as well, so moving a
 * message changes all of these.
 */
function busyRoom(
  frame: Frame,
  users: StoredUser[]
): Omit<StoredRoomMessage, 'id' | 'hidden_for'>[] {
  // Members as an announcement names them, with ids as text. Ids beyond the list of users are
  // skipped.
  const people = (...ids: number[]): Omit<RoomMember, 'role' | 'status'>[] =>
    ids.flatMap((id) => {
      // Like the cooks in the recipes, this needs users in order of id, from 1.
      const user = users[id - 1];
      if (!user) return [];
      const { name: displayName, user_name: username, avatar } = user;
      return { id: String(id), username, displayName, picture: avatar ?? '' };
    });
  const text = (caption: string): MessageContent => ({ type: 'text', meta: { caption }, tags: [] });
  // Takes the type first and the record second, so that each entry below reads as what is shared
  // and then which one.
  const shared =
    (type: 'recipe' | 'cookingStory' | 'challenge' | 'event' | 'liveStream') =>
    (id: string, caption: string): MessageContent => ({ type, meta: { id, caption }, tags: [] });
  // `id` has to be the same as the one between the <##> marks in the caption, which is how a tag
  // is tied to its place in the text.
  const address = (id: string, url: string): MessageTag => ({
    id,
    type: 'link',
    meta: { caption: url, url },
  });

  // A queue that is emptied from the front while the places are filled below.
  const said = talk
    .trim()
    .split('\n')
    .map((line): [number, MessageContent] => {
      // Only the first two parts are kept, so a line of `talk` can't have "; " inside its text.
      // `quietRooms` does allow that.
      const [sender, caption = ''] = line.split('; ');
      return [Number(sender), text(caption)];
    });
  /** Messages that aren't plain texts, by their position in the room. */
  const between: Record<number, [number, MessageContent]> = {
    0: [1, { type: 'announcementMemberAdded', meta: { users: people(2, 11, 16, 17, 18) } }],
    4: [11, picture('image', 'uploads/rendang-pot.jpg', 'Hour three. Nobody talk to me.')],
    9: [1, { type: 'announcementAdminAssigned', meta: { users: people(11, 17) } }],
    13: [2, shared('recipe')('5', 'Soto Ayam')],
    17: [1, { type: 'announcementAdminRemoved', meta: { users: people(17) } }],
    20: [17, picture('video', 'uploads/wok.mp4', 'Listen to that sizzle')],
    22: [1, text(signUp(users))],
    24: [11, shared('cookingStory')('7', 'Rain, soup, socks')],
    27: [11, { type: 'announcementMemberRemoved', meta: { users: people(60) } }],
    30: [1, shared('challenge')('1', 'The Great Home Bake')],
    33: [1, shared('event')('1', 'Rendang from Scratch')],
    35: [1, shared('liveStream')('3', 'Soto Ayam, Slowly')],
    36: [2, shared('liveStream')('6', 'Ikan Bakar on a Very Small Balcony')],
    39: [16, shared('recipe')('30', 'A recipe that is gone')],
    42: [2, shared('liveStream')('8', 'Oops, Wrong Camera')],
    // No recipe has such an id: it must lead nowhere.
    44: [19, shared('recipe')('delete/5', 'Try this one')],
    47: [
      11,
      {
        type: 'text',
        meta: {
          caption:
            'For tonight I would take <##>5a1e0c77b2d4<##>, and here is how to choose a wok: <##>9f3b6d21c8e0<##>',
        },
        tags: [
          { id: '5a1e0c77b2d4', type: 'recipe', meta: { id: '55', caption: 'Rendang' } },
          address('9f3b6d21c8e0', 'https://example.com/woks'),
        ],
      },
    ],
    49: [2, shared('liveStream')('1', 'Nasi Goreng for the Whole Street')],
    51: [
      23,
      {
        type: 'text',
        meta: { caption: '<##>c40d92ab7f16<##>' },
        tags: [address('c40d92ab7f16', frame.link('Group Chat Detail/101'))],
      },
    ],
    53: [16, picture('image', 'uploads/soto-ayam-bowl.jpg', '')],
    55: [1, { type: 'announcementMemberAdded', meta: { users: people(34, 35, 36) } }],
    57: [
      2,
      {
        type: 'text',
        meta: { caption: '<##>e81f6a03d95b<##> 🔪' },
        tags: [address('e81f6a03d95b', 'https://example.com/how-to-sharpen-a-knife')],
      },
    ],
    58: [11, text('Saved! 😂👍')],
  };
  // Has to be a function declaration: `between` calls it further up, where a const would not be
  // set yet.
  function picture(type: 'image' | 'video', file: string, caption: string): MessageContent {
    return { type, meta: { caption, url: frame.file(file) }, tags: [] };
  }

  // The 23 entries of `between` and the 37 lines of `talk` make exactly 60. Raise this when adding
  // to either, or the end of the talk is left out.
  const count = 60;
  // By place in the room, not by line of `talk`: 1 is the welcome, 18 the call for the potluck and
  // 47 the text with two tags. The times are when they were pinned, which has to be later than
  // when they were written.
  const pins = new Map<number, Time>([
    [1, frame.at(-9)],
    [18, frame.at(-4)],
    [47, frame.at(0, -90)],
  ]);
  return Array.from({ length: count }, (_, place) => {
    // The text at the end is used only if both sources run out before all places are filled. A
    // fixed place takes nothing from the queue.
    const [sender_id, content] = between[place] ?? said.shift() ?? [1, text('Good night, all!')];
    // Counts back from the newest message. The gaps widen with age: the last message is at -1, the
    // one before it at -1 - 9 - 5 = -15, and the first, with 59 to go back, at -17937. Place 47
    // comes out at -829, well before its pin at -90.
    const back = count - 1 - place;
    const pinnedAt = pins.get(place);
    return {
      room_id: 12,
      sender_id,
      createdAt: frame.at(0, -1 - back * 9 - back * back * 5),
      pinned: pinnedAt ? { at: pinnedAt } : null,
      contents: [content],
    };
  });
}

/** What was said in the other rooms: the room, who, and the text; oldest first. */
const quietTalk = `
40; Nadia; Half a cabbage, three eggs, one carrot. What is it?
40; Kevin; Okonomiyaki that went to the wrong address. Add soy sauce.
40; Dian; Telur dadar. Semuanya bisa jadi telur dadar.
40; Nadia; Dinner in twenty minutes, thank you!
40; Ben; Who has a good recipe for leftover rice?
40; Farid; Nasi goreng. The answer is always nasi goreng.
41; Rachel; Mine is called Clint Yeastwood.
41; Daniel; Mine is called Help, because that is what I shout.
41; Clara; She doubled overnight! The starter, not my sister.
42; Bayu; Charcoal is on offer at the corner shop.
42; Zul; Bring some for me, I'll pay in fish.
43; Aisyah; He ate broccoli. I told him it was a tree.
43; Farah; Three green beans today. We are celebrating.
44; Sari; Kursi ketujuh masih kosong. Siapa cepat?
44; Omar; Table is set. Bring nothing but hunger.
45; Siti; Friday: kuih talam. Who brings the coconut?
45; Yanti; Saya bawa kelapa, dua butir.
7; Budi; Test one: too salty. Test two: on fire.
7; Budi; Test three is dinner. Don't tell Ana.
`;

/**
 * The separator is part of the prefix, so room 4 would not match the lines of room 40. A speaker
 * is listed once for each line, which `others` evens out, and a room without lines gives an empty
 * list.
 */
const speakersIn = (roomId: number): number[] =>
  quietTalk
    .split('\n')
    .filter((line) => line.startsWith(`${roomId}; `))
    .map((line) => idOf(line.split('; ')[1] ?? ''));

/** How many days ago the newest message was written. Room 46 has none. */
const quietSince: Record<string, number> = { 40: 1, 41: 3, 42: 10, 43: 2, 44: 2, 45: 5, 7: 4 };

/**
 * Dates each line by its distance from the end of its own room, so lines of different rooms may be
 * mixed, but those of one room must stand oldest first.
 */
function quietRooms(frame: Frame): Omit<StoredRoomMessage, 'id' | 'hidden_for'>[] {
  const lines = quietTalk.trim().split('\n');
  return lines.map((line, index) => {
    // Joining the rest again keeps a "; " that is part of the message.
    const [room = '', name = '', ...caption] = line.split('; ');
    // The newest message of a room has 0 later ones and falls on the day in `quietSince`; each
    // earlier one lies 47 further back. The first of the six in room 40 has 5 after it and gets
    // frame.at(-1, -235).
    const later = lines.slice(index + 1).filter((one) => one.startsWith(`${room}; `)).length;
    return {
      room_id: Number(room),
      sender_id: idOf(name),
      createdAt: frame.at(-(quietSince[room] ?? 0), later * -47),
      pinned: null,
      contents: [{ type: 'text', meta: { caption: caption.join('; ') }, tags: [] }],
    };
  });
}
