/** Livestreams. 1 to 11 each have something special that tests need. */
import { blankStream } from '../blank';
import { StreamStatus, type Kinds, type Sample, type StoredLivestream } from '../stored';
import type { Frame } from './frame';
import { idOf, portrait } from './people';

/**
 * In minutes, because `start` counts in minutes: `-3 * HOUR` is three hours ago.
 */
const HOUR = 60;

/**
 * Host; dish; title; caption; hours since the start (or days until it); minutes, if it is over; how many
 * watched; hearts.
 */
const plain = `
Wei Ling; char-kway-teow; Char Kway Teow, Two Plates at a Time; Smoke alarm off, wok on.; -30; 34; 412; 903
Daniel; roti-canai; One Dough, Five Breads; We proof, we chat, we eat the first one hot.; -53; 71; 268; 540
Rina; udang-balado; Sepedas Apa Sih?; Kami cicipi supaya kalian tidak perlu.; -76; 26; 1530; 4210
Rachel; sambal-pizza; Sourdough for the Impatient; ; -101; 48; 187; 266
Sari; nasi-tumpeng; Nasi Tumpeng, dari Nol sampai Puncak; Empat jam jadi empat puluh menit.; -149; 42; 734; 1822
Bayu; satay-ayam; Satay Night on the Balcony; Bring your own skewers.; -172; 57; 356; 611
Ming Hui; chicken-soup; Soup for a Grey Friday; ; -220; 39; 95; 148
Michelle; burnt-cheesecake; Cake Emergencies, Live; ; -0.4; 0; 31; 77
Teguh; lumpia-semarang; Lumpia buat Satu Gang; ; -0.8; 0; 58; 164
Clara; nastar; Nastar, Tray by Tray; ; 1; 0; 0; 0
Omar; kaya-toast; White Coffee, Properly; ; 2; 0; 0; 0
`;

/** Stream; who; what was said. */
const chat = `
1; Intan; Hello from Medan!
1; Kevin; Is the pan hot already?
1; Putri; Selamat malam Kak Nara!
1; Michelle; Love your apron 😍
1; Wulan; Cabainya berapa itu??
1; Zul; Can I use prawns instead?
1; Ben; My wok is on too, cooking along
1; Hafiz; What rice do you use?
1; Grace; That sizzle 🔥
1; Rachel; Second time I catch you live, finally
1; Aisyah; My kids are watching with me
1; Sari; Gulanya sedikit lagi, Kak
1; Lina; Wangi banget sampai sini
1; Daniel; Where did you get that knife?
1; Priya; Please show the sauce again
1; Teguh; Nasinya harus dingin ya?
1; Kevin; Yes, cold rice, always
1; Jason; That flip though
1; Nadia; Making this tomorrow after work
1; Galih; Aku cuma punya satu telur, gimana?
1; Ben; One egg is enough for a student 😂
1; Mei; Lard. Just saying.
1; Farid; Greetings from Kota Bharu
1; Clara; The colour!
1; Ratna; Kecapnya merek apa?
1; Omar; My grandson says hi
1; Jia Min; Tofu version next time, please
1; Yanti; Lapar 😭
1; Shanti; Dinner is decided
1; Rizky; Makasih Kak, langsung coba!
6; Ana; I could watch fish grill all day.
6; Mei; What was in the marinade again?
6; Budi; Kecap manis, tamarind, butter. Butter is the secret.
12; Jason; Fine. FINE. That is proper wok hei.
12; Aisyah; How do you keep the noodles whole?
13; Clara; The third one, the plaited one: recipe please!
13; Rachel; Your starter looks happier than me
14; Budi; Level lima, dan saya sudah tidak bisa bicara.
14; Rizky; Kak Rina juara, aku menyerah di level tiga 😭
`;

/**
 * A stream as it is written down here. `dish` and `isRecorded` serve to work out other fields and
 * are removed before the stream is stored.
 */
interface Fields extends Partial<StoredLivestream> {
  /**
   * Required, because the thumbnail's file name is built from the host's portrait.
   */
  user_id: number;
  /**
   * Goes into the file names of thumbnail and film, so it must match the files.
   */
  dish: string;
  /**
   * Says that there is a film to watch afterwards. An ended stream without it gets no
   * recorded_file here.
   */
  isRecorded?: boolean;
}

/**
 * Joins the streams written out by hand with those from `plain`, fills in the rest, and numbers
 * them by position: 1 to 11 and then 12 to 22. The chat below, the likes in marks.ts and a
 * notification in inbox.ts name streams by these numbers.
 */
export function livestreams(frame: Frame): Pick<Sample, 'live-streaming' | 'live-chat'> {
  // frame.local gives Singapore time without a zone, so the offset must be added to make it an
  // exact moment. If it is 04:00 UTC now, `start(-25)` ends in 11:35:00.000 hours' worth of local
  // time, written with +08:00.
  const start = (minutes: number) => `${frame.local(0, minutes)}+08:00`;
  // Eight in the evening, Singapore time, that many days from today's date there.
  const evening = (day: number) => `${frame.hour(day, 20)}+08:00`;
  // One path serves both the shop link and the picture, so the picture file must be named after
  // it.
  const product = (name: string, path: string) => ({
    name,
    link: `https://shop.example.com/${path}`,
    image: frame.file(`brand_portal/product/${path}.jpg`),
  });
  // Spread first in an entry, so that the entry can replace a value: the first stream has 186 as
  // its highest views instead of 23.
  const live = { status: StreamStatus.live, reactions: 48, highest_views: 23 } as const;
  // The duration is in seconds, as for the plain streams: 1860 is 31 minutes.
  const ended = {
    status: StreamStatus.ended,
    duration: 1860,
    highest_views: 143,
    reactions: 212,
  } as const;

  // New streams belong at the end of `plain`, since one added here shifts all the ids after it. An
  // entry without a status counts as created, even the fourth, whose start is already an hour
  // past.
  const fixed: Fields[] = [
    {
      ...live,
      user_id: 15,
      title: 'Nasi Goreng for the Whole Street',
      dish: 'nasi-goreng',
      highest_views: 186,
      start_date: start(-25),
      products: JSON.stringify([
        product('Carbon steel wok, 32 cm', 'wok'),
        product('Kecap manis, 600 ml', 'kecap-manis'),
        product('Wooden spatula', 'spatula'),
      ]),
    },
    {
      ...live,
      user_id: 15,
      title: 'Practice Run',
      dish: 'boiled-eggs',
      type: 2,
      start_date: start(-5),
    },
    { user_id: 1, title: 'Soto Ayam, Slowly', dish: 'soto-ayam', start_date: evening(1) },
    { user_id: 1, title: 'Breakfast with Ana', dish: 'kaya-toast', start_date: start(-HOUR) },
    {
      ...live,
      user_id: 9,
      title: 'Chicken Rice After Work',
      dish: 'chicken-rice',
      highest_views: 41,
      start_date: start(-40),
    },
    {
      ...ended,
      user_id: 2,
      title: 'Ikan Bakar on a Very Small Balcony',
      dish: 'ikan-bakar',
      caption: 'The neighbours came to complain and stayed for dinner.',
      start_date: start(-3 * HOUR),
      isRecorded: true,
    },
    {
      ...ended,
      user_id: 2,
      title: 'Sambal, Three Ways',
      dish: 'udang-balado',
      start_date: start(-50 * HOUR),
    },
    {
      ...ended,
      user_id: 2,
      title: 'Oops, Wrong Camera',
      dish: 'bakso',
      start_date: start(-70 * HOUR),
      deleted: true,
    },
    { user_id: 1, title: 'Some Day: Rendang', dish: 'rendang' },
    { ...live, user_id: 3, title: 'Thirty Chillies', dish: 'ayam-woku', start_date: start(-95) },
    {
      ...ended,
      user_id: 1,
      title: 'Testing the New Light',
      dish: 'klepon',
      type: 2,
      highest_views: 1,
      reactions: 0,
      start_date: start(-90 * HOUR),
      isRecorded: true,
    },
    ...plain
      .trim()
      .split('\n')
      .map((line): Fields => {
        // The separator is a semicolon with a blank, so no text may contain that pair. Two in a
        // row give an empty caption; leaving one out would move the numbers into the caption.
        const [host = '', dish = '', title = '', caption = '', ...numbers] = line.split('; ');
        // Negative `from` means hours ago, positive means days ahead.
        const [from = 0, minutes = 0, highest_views = 0, reactions = 0] = numbers.map(Number);
        // Minutes decide first, then the sign of `from`. Wei Ling's -30 and 34 make a stream that
        // began 30 hours ago and ended after 2040 seconds. Michelle's -0.4 and 0 make one that has
        // been live for 24 minutes. Clara's 1 and 0 make one planned for tomorrow at eight.
        return {
          user_id: idOf(host),
          dish,
          title,
          caption,
          start_date: from > 0 ? evening(from) : start(from * HOUR),
          status:
            minutes > 0 ? StreamStatus.ended : from < 0 ? StreamStatus.live : StreamStatus.created,
          duration: minutes * 60,
          highest_views,
          reactions,
          isRecorded: minutes > 0,
        };
      }),
  ];
  // Live and recorded streams of a dish use the same film file.
  const film = (dish: string) => frame.file(`uploads/${dish}-live.mp4`);
  // The entry's own fields come last and win over the blank stream and the empty title. `began`
  // stays null until a stream has started, even if it has a start date; afterwards it equals that
  // date. Live streams get `film`, recorded ones `recorded_file`; where a condition fails, the
  // spread adds nothing.
  const streams = fixed.map(({ dish, isRecorded, ...fields }, index): StoredLivestream => ({
    ...blankStream(),
    began:
      (fields.status ?? StreamStatus.created) === StreamStatus.created
        ? null
        : (fields.start_date ?? null),
    id: index + 1,
    title: '',
    thumbnail: frame.file(`uploads/cook-${portrait(fields.user_id)}-${dish}.jpg`),
    channelName: `live-sample-${index + 1}`,
    ...(fields.status === StreamStatus.live && { film: film(dish) }),
    ...(isRecorded && { recorded_file: film(dish) }),
    ...fields,
  }));

  // The lines must stay in the order in which things were said, since the ids follow it.
  const said = chat
    .trim()
    .split('\n')
    .map((line): Omit<Kinds['live-chat'], 'id'> => {
      // Only the first three parts are kept, so a message with a semicolon and a blank in it would
      // lose its end.
      const [stream, name = '', message = ''] = line.split('; ');
      // An unknown name throws in idOf, but the stream number isn't checked against the streams.
      return { user_id: idOf(name), live_streaming_id: Number(stream), message };
    });
  // Messages are numbered across all streams together, from 1.
  return {
    'live-streaming': streams,
    'live-chat': said.map((message, index) => ({ id: index + 1, ...message })),
  };
}
