/** Comments on recipes and posts that fit the dish. */
import type { Sample, StoredComment, StoredPost, StoredRecipe, StoredUser } from '../stored';
import type { Frame } from './frame';
import { cuisineOf } from './people';
import { written } from './posts';

/** Patterns for the names of dishes, each with comments that fit. "~" marks Indonesian ones. */
const said = `
rendang|gulai|semur|stew|buntut
Four hours, and my neighbours know my first name now.
Made it on Saturday, ate it on Sunday. Sunday was better.
I hid a box of it behind the frozen peas.
~ Bumbunya meresap sampai ke dalam. Mantap!
rendang|gulai|opor|kapitan|curry|laksa|lodeh
It split, I panicked, it came together again. Trust the recipe.
Stirred it like my grandmother was watching.
~ Santannya kental sekali, persis buatan Ibu.
soto|soup|sop |bakso|rawon|kut teh
The broth alone is worth the Sunday.
Cold gone by the second bowl. I checked.
Froze half of it flat in bags, and future me says thank you.
Do you skim the broth once, or all the time?
~ Kuahnya bening dan gurih, anak-anak minta tambah.
~ Tambah sambal dan jeruk nipis, sempurna.
laksa|mee|mie|noodle|kway teow|spaghetti
Slurped loudly, as it should be.
Best noodles in months, and the windows are still open.
Which noodles do you take? Mine went soft on the way to the table.
Ate it straight from the wok. Fewer dishes, more noodles.
My son says that it beats the stall. He is biased, and right.
~ Mienya kenyal, bumbunya pas. Resep andalan baru!
~ Pakai mi telur dari pasar, tambah mantap.
nasi|chicken rice|claypot
I will never throw away yesterday's rice again.
The crunchy bit at the bottom was gone before I sat down.
Cooked for four, eaten by two. No witnesses.
~ Nasinya pulen, sambalnya bikin keringatan. Enak!
~ Bekal suami besok sudah aman.
satay|bakar|stingray
Did it on the balcony. The neighbours came to complain and stayed for dinner.
Basted it every two minutes and felt like a real stall.
~ Bau arangnya sampai ke rumah sebelah.
balado|sambal|woku|chilli|pedas|merah|dendeng|penyet
I sweated, I cried, I took seconds.
Half the chillies for the children, and they still asked for water.
This sambal is on my eggs, my rice and, by accident, my shirt.
~ Pedasnya nagih! Besok bikin lagi.
~ Level pedasnya pas buat orang Manado.
fish|ikan|pempek|salmon|stingray|asam
Done exactly when you said. Not a minute more.
Bought it at six in the morning, and it shows.
~ Tidak amis sama sekali. Rahasianya jeruk nipis, ya?
prawn|udang|crab|seafood
Shells on, fingers dirty, worth it.
Ordered too many prawns. There is no such thing, it turns out.
ayam|chicken|wings|gai$
Crisp outside, juicy inside, silent table.
Thighs, not breast. Always thighs.
My grandmother asked for the recipe. My grandmother!
~ Ayamnya empuk, bumbunya juara.
cake$|brownies|lapis|ambon|crumble
Half the sugar, and it still vanished before the tea was ready.
It sank a little in the middle. So did I, on the sofa, with the second slice.
Baked it for the office. I am popular now.
Does it work in a round tin? Twenty centimetres?
~ Lembut dan wangi. Oven tangkring pun berhasil!
cookies|nastar|bahulu
Doubled the batch and hid one tin. They found it.
Rested the dough overnight. What a difference!
~ Lumer di mulut. Toplesnya kosong dalam sehari.
kuih|klepon|dadar|kolak|pisang|cendol|kacang|sago|manis|pie tee
Tastes like four o'clock at my aunt's house.
Gone before the tea was poured.
Brought it to the office. Nobody worked until three.
~ Jajanan masa kecil! Terima kasih resepnya.
~ Pas buat buka puasa, semua tambah.
tempe|tahu|telur|gado|lodeh|kangkung|jagung|chap chye|kerabu
Even the meat people took seconds.
On the table in twenty minutes, on a Tuesday.
So little money, so much dinner.
~ Murah, cepat, sehat. Cocok buat anak kos.
toast|roti|puffs|popiah|lumpia|pizza|pie|schotel|chai tow
The edges! Please, everybody, leave me the edges.
First breakfast, then second breakfast.
Made a double tray, and I was right to.
~ Renyah di luar, lembut di dalam. Sore-sore pakai teh hangat.
little|balls|fingers|macaroni|porridge|bubur|schotel
Approved by a jury of three, aged two, four and seven.
She ate a carrot. A whole carrot. Thank you.
~ Si kecil lahap sekali, padahal biasanya pilih-pilih.
`;

interface Group {
  /**
   * Case doesn't matter and part of a name is enough, but spaces and anchors count: "gai$" fits
   * "Har Cheong Gai" because the name ends there.
   */
  suits: RegExp;
  /**
   * Still with the "~" in front, which about() needs to choose who speaks.
   */
  texts: string[];
}

/**
 * A pattern line opens a group, and the lines below join it until the next pattern. A dish can fit
 * several groups: "Sambal Pizza" draws from the sambal group and the pizza group.
 */
const groups = said
  .trim()
  .split('\n')
  .reduce<Group[]>((all, line) => {
    // Only the mark in front or the final punctuation tells a comment from a pattern. A comment
    // without either would open a group of its own and take the lines below with it.
    const isText = /^~|[.!?]$/.test(line);
    if (isText) all.at(-1)?.texts.push(line);
    else all.push({ suits: new RegExp(line, 'i'), texts: [] });
    return all;
  }, []);

type Said = [user: number | null, text: string];

/** Recipes whose comments are always the same, by id. */
const fixed = new Map<number, Said[]>([
  [
    1,
    [
      [2, 'Cold rice really is the secret. Mine never clumped.'],
      [11, 'Add a spoon of terasi at the end and thank me later.'],
      [20, 'Cooked it with my son. He is now in charge of the egg.'],
      [1, '@Kirana#11 tried it, you were right! Next up: +Rendang#55 for #Daily'],
      [33, 'On the table in eighteen minutes, and that includes finding the wok.'],
    ],
  ],
  [24, []],
  [42, [[2, 'Two bowls and the cold was gone.']]],
]);

export function comments(
  frame: Frame,
  users: StoredUser[],
  recipes: StoredRecipe[],
  posts: StoredPost[]
): Pick<Sample, 'recipe-comment' | 'review-comment'> {
  // The first fifteen users speak only where a comment is written out with their id. With no more
  // users than that, picked comments get a null user.
  const members = users.slice(15);
  const indonesians = members.filter((user) => cuisineOf(user) === 'Indonesian');

  // Shared by recipes and posts within one call, so a text spent on a recipe moves back in the
  // queue for posts too.
  const used = new Map<string, number>();

  /** Up to three comments that fit the dish, the least used first. */
  function about(dish: string, id: number, author: number | null): Said[] {
    // The sort is stable, so texts used equally often keep their written order. The id decides how
    // many are taken: 7 gives 35 % 4 = 3, 6 gives 2, and ids divisible by 4 get none.
    return groups
      .filter(({ suits }) => suits.test(dish))
      .flatMap(({ texts }) => texts)
      .sort((a, b) => (used.get(a) ?? 0) - (used.get(b) ?? 0))
      .slice(0, (id * 5) % 4)
      .map((text, index) => {
        used.set(text, (used.get(text) ?? 0) + 1);
        // Authors don't comment on their own dish; a null author removes nobody.
        const people = (text.startsWith('~') ? indonesians : members).filter(
          (user) => user.id !== author
        );
        // With 30 people, id 7 picks places 19, 8 and 27. With nobody to pick from, the remainder
        // is NaN, the lookup finds nothing and the user becomes null.
        const user = people[(id * 7 + index * 19) % people.length];
        return [user?.id ?? null, text.replace('~ ', '')];
      });
  }

  function write<T extends { id: number; created_at: string }>(
    key: 'recipe_id' | 'review_id',
    records: T[],
    saidOf: (record: T) => Said[]
  ) {
    // The order matters twice: the newest records get the least used texts, and the ids below
    // follow it. Dates are compared as text, so they need a format that sorts by time.
    const newestFirst = records.toSorted((a, b) => b.created_at.localeCompare(a.created_at));
    const all = newestFirst.flatMap((record) => {
      // In minutes. Three comments on a record 400 minutes old land 300, 200 and 100 minutes ago,
      // so they keep their order and none falls on the record's own time or on now.
      const age = (frame.now - Date.parse(record.created_at)) / 60_000;
      // Once for each record, since about() raises the use counts whenever it runs.
      const texts = saidOf(record);
      return texts.map(([user_id, comment], n): Omit<StoredComment, 'id'> => ({
        [key]: record.id,
        comment,
        user_id,
        // Spread between the record's time and now.
        created_at: frame.at(0, -age * (1 - (n + 1) / (texts.length + 1))),
      }));
    });
    // Counted afresh in each call, so both kinds of comment start at 1.
    return all.map((comment, index) => ({ id: index + 1, ...comment }));
  }

  // Recipes go first and leave their use counts to the posts. A fixed entry wins even when its
  // list is empty, so recipe 24 stays without comments.
  return {
    'recipe-comment': write(
      'recipe_id',
      recipes,
      ({ id, recipename, publisher }) =>
        fixed.get(id) ?? about(recipename, id, publisher?.user_id ?? null)
    ),
    'review-comment': write('review_id', posts, ({ id, user_id }) => {
      const { about: dish = '', replies = [] } = written.find((one) => one.id === id) ?? {};
      // Written replies replace the picked ones altogether and keep their own users, without the
      // check for the author.
      return replies.length > 0 ? replies : about(dish, id, user_id);
    }),
  };
}
