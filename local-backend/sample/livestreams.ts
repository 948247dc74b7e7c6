/** Livestreams: 1 to 11 each stand for a case, 12 and more are plain replays. */
import { blankStream } from '../blank';
import type { Kinds, Sample, StoredLivestream } from '../stored';
import { pick, type Frame } from './frame';

const HOUR = 60;

const replays = [
  [17, 'Char Kway Teow, Two Plates at a Time', 'Smoke alarm off, wok on.'],
  [22, 'One Dough, Five Breads', 'We proof, we chat, we eat the first one hot.'],
  [54, 'How Hot Is Too Hot?', 'Testing chillies so that you don’t have to.'],
  [33, 'Sourdough for the Impatient', ''],
  [46, 'Nasi Tumpeng from Start to Cone', 'Four hours in forty minutes.'],
  [29, 'Satay Night on the Balcony', 'Bring your own skewers.'],
] as const;

const chat = [
  'Hello from Medan!',
  'Is the pan hot already?',
  'Love your apron 😍',
  'How many chillies was that??',
  'Selamat malam Kak Nara!',
  'Can I use prawns instead?',
  'My wok is on too, cooking along',
  'What rice do you use?',
  'That sizzle 🔥',
  'Second time I catch you live, finally',
  'My kids are watching with me',
  'A little more sugar maybe?',
  'Wangi banget sampai sini',
  'Where did you get that knife?',
  'Please show the sauce again',
] as const;

export function livestreams(frame: Frame): Pick<Sample, 'live-streaming' | 'live-chat'> {
  const start = (minutes: number) => `${frame.local(0, minutes)}+08:00`;
  const product = (name: string, path: string) => ({
    name,
    link: `https://shop.example.com/${path}`,
    image: frame.file(`brand_portal/product/${path}.jpg`),
  });
  const recorded_file = frame.file('assets/sample.mp4');
  const live = { status: '2', reactions: 48, highest_views: 23 } as const;
  const ended = { status: '3', duration: 1860, highest_views: 64, reactions: 212 } as const;

  const fixed: Partial<StoredLivestream>[] = [
    {
      ...live,
      user_id: 15,
      title: 'Nasi Goreng for the Whole Street',
      start_date: start(-25),
      products: JSON.stringify([
        product('Carbon steel wok, 32 cm', 'wok'),
        product('Kecap manis, 600 ml', 'kecap-manis'),
        product('Wooden spatula', 'spatula'),
      ]),
    },
    { ...live, user_id: 15, title: 'Practice Run', type: 2, start_date: start(-5) },
    { user_id: 1, title: 'Soto Ayam, Slowly', start_date: start(24 * HOUR) },
    { user_id: 1, title: 'Breakfast with Ana', start_date: start(-HOUR) },
    { ...live, user_id: 9, title: 'Chicken Rice After Work', start_date: start(-40) },
    {
      ...ended,
      user_id: 2,
      title: 'Ikan Bakar on a Very Small Balcony',
      caption: 'The neighbours came to complain and stayed for dinner.',
      start_date: start(-3 * HOUR),
      recorded_file,
    },
    { ...ended, user_id: 2, title: 'Sambal, Three Ways', start_date: start(-50 * HOUR) },
    {
      ...ended,
      user_id: 2,
      title: 'Oops, Wrong Camera',
      start_date: start(-70 * HOUR),
      deleted: true,
    },
    { user_id: 1, title: 'Some Day: Rendang' },
    { ...live, user_id: 3, title: 'Thirty Chillies', start_date: start(-15) },
    {
      ...ended,
      user_id: 1,
      title: 'Testing the New Light',
      type: 2,
      start_date: start(-90 * HOUR),
      recorded_file,
    },
    ...replays.map(([user_id, title, caption], index) => ({
      ...ended,
      user_id,
      title,
      caption,
      start_date: start(-(30 + index * 41) * HOUR),
      duration: 900 + index * 340,
      recorded_file,
    })),
  ];
  const streams = fixed.map((fields, index): StoredLivestream => ({
    ...blankStream(),
    id: index + 1,
    user_id: 0,
    title: '',
    thumbnail: frame.file(`uploads/livestream-${index + 1}.jpg`),
    channelName: `live-sample-${index + 1}`,
    ...fields,
  }));

  const said: Omit<Kinds['live-chat'], 'id'>[] = Array.from({ length: 30 }, (_, index) => ({
    user_id: 16 + ((index * 7) % 45),
    live_streaming_id: 1,
    message: pick(chat, index),
  }));
  const later = [
    [1, 'I could watch fish grill all day.'],
    [20, 'What was in the marinade again?'],
    [2, 'Kecap manis, tamarind, butter. Butter is the secret.'],
  ] as const;
  said.push(...later.map(([user_id, message]) => ({ user_id, live_streaming_id: 6, message })));
  return {
    'live-streaming': streams,
    'live-chat': said.map((message, index) => ({ id: index + 1, ...message })),
  };
}
