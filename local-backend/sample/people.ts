/** The users. 1 to 15 each have something special that tests need, such as a ban or no name. */
import { blankUser } from '../blank';
import type { StoredUser } from '../stored';
import type { Frame } from './frame';

/**
 * One member per line: name, place and description, split at a semicolon and a blank. The first
 * line is user 16 and the last user 60. marks.ts picks from exactly this range and the carousel
 * changes type at 38, so lines should be neither moved nor removed.
 */
const members = `
Putri Lestari; Bandung; Sundanese food, and sambal with everything.
Wei Ling Tan; Singapore; Hawker classics in an HDB kitchen.
Aisyah Rahman; Johor Bahru; Mother of three, queen of the rice cooker.
Rizky Pratama; Yogyakarta; Learning grandma's gudeg, slowly.
Mei Chen; Penang; Char kway teow is a love language.
Siti Noor Osman; Melaka; Kuih every Friday.
Daniel Lim; Singapore; Weekend baker, weekday leftovers.
Wulan Sari; Surabaya; Rawon for breakfast? Of course.
Arjun Nair; Kuala Lumpur; Banana leaf rice and strong coffee.
Dian Kusuma; Jakarta; Cooking for two in a very small kitchen.
Hana Yusof; Shah Alam; Less sugar, same joy.
Bayu Saputra; Denpasar; Grill on, sandals off.
Grace Wong; Ipoh; Bean sprouts are better here.
Intan Permata; Medan; Everything tastes better with andaliman.
Farid Ismail; Kota Bharu; Nasi kerabu on Sundays.
Rachel Goh; Singapore; Sourdough parent of one.
Yusuf Hidayat; Makassar; Fish first, questions later.
Ayu Ningsih; Ubud; Vegetables from the garden behind the house.
Jason Ong; Kuching; Laksa opinions, strong ones.
Nadia Kamal; Putrajaya; Quick dinners after long meetings.
Teguh Wibowo; Semarang; I fry spring rolls for the whole street.
Sari Dewanti; Solo; Slow food, fast talker.
Kevin Chua; Singapore; Air fryer evangelist.
Laila Hassan; Kuala Terengganu; Keropok lekor by the sea.
Tono Gunawan; Malang; Bakso maker's son.
Michelle Lee; Petaling Jaya; Cakes for other people's birthdays.
Ratna Wijaya; Bogor; Asinan in the fridge, always.
Hafiz Zain; Alor Setar; Rice farmer's grandson.
Priya Menon; Singapore; Dosa batter on the counter.
Galih Nugroho; Bandung; Student kitchen: one pan, one knife.
Lina Marlina; Palembang; Pempek by the kilo.
Adam Tay; Seremban; Beef noodles and old recipes.
Nisa Azzahra; Aceh; Coffee, curry, repeat.
Ming Hui Koh; Singapore; Soup is my answer to everything.
Rina Anggraini; Manado; Warning: I mean it when I say spicy.
Zul Ariffin; Langkawi; Catch it, grill it, eat it.
Clara Setiawan; Jakarta; Pastry school drop-out, happy baker.
Omar Salleh; Ipoh; White coffee and half-boiled eggs.
Fitri Handayani; Padang; Rendang takes the time it takes.
Ben Teo; Singapore; Dad cooking, no complaints so far.
Melati Suryani; Lombok; Plecing kangkung is a main dish.
Shanti Devi; Penang; Twenty spices in one tin.
Eko Susanto; Cirebon; Empal gentong at dawn.
Jia Min Ho; Taiping; Tofu fan club.
Yanti Kurnia; Pontianak; Choi pan maker. Ask me about the dough.
`;

/**
 * The position gives the id, from Ana as 1 to Nara as 15. What is set here replaces the defaults
 * in `people`, including empty and null values: Eka has no email address, and User12 no picture.
 */
const named: Partial<StoredUser>[] = [
  {
    name: 'Ana',
    address: 'Singapore',
    description: 'Home cook, mum of two. Indonesian at heart, Singaporean by appetite.',
    blocked: [3],
    gc_onboarding_day: 5,
    is_group_leader: true,
    is_home_chef_achievement_unlocked: true,
    has_completed_livestream_tour: true,
  },
  { name: 'Budi', address: 'Jakarta', description: 'I cook, my wife washes up. Fair deal.' },
  { name: 'Citra', address: 'Bekasi', description: 'Spicy or nothing.' },
  { name: 'Dewi', address: 'Depok', description: 'Cakes and quiet.', blocked: [1] },
  { name: 'Eka', email: '', mobile: '6580000005', ban_status: 2, sources: [] },
  { name: 'Farah', address: 'Kuala Lumpur', sources: ['google'] },
  { name: 'Gita', address: 'Bandung', sources: ['facebook', 'google'], facebook_id: '1002003007' },
  { name: 'Hadi', address: 'Bogor', confirmed: false },
  {
    name: 'Indra',
    address: 'Johor Bahru',
    mobile: '60123456789',
    description: 'Live most nights.',
  },
  { name: 'Joko', address: 'Solo', mobile: '6281234567890', description: 'Tempeh from scratch.' },
  { name: 'Kirana', address: 'Yogyakarta', description: 'Rendang, rice, repeat.' },
  { name: 'User12', avatar: null },
  { name: "Café Lia-Rose O'Neil", user_name: 'cafe_lia_rose', address: 'Singapore' },
  { name: 'Maya', address: 'Penang' },
  { name: 'Nara', address: 'Singapore', description: 'Cooking live from my tiny kitchen.' },
];

/**
 * The single source of ids: idOf, portrait and people all take position plus one. Built when the
 * module loads, which works because `handle`, further down, is a function declaration and so is
 * already there.
 */
const all = [
  ...named,
  ...members
    .trim()
    .split('\n')
    .map((line): Partial<StoredUser> => {
      // A line with a part missing gives empty text for it. The first line becomes Putri Lestari
      // with the user name cook_putri_lestari.
      const [name = '', address = '', description = ''] = line.split('; ');
      return { name, address, description, user_name: `cook_${handle(name)}` };
    }),
];

/** A person's id by the name's beginning: "Wei Ling". */
export function idOf(name: string): number {
  // The blank added to both sides makes only whole words match: "Wei Ling" finds Wei Ling Tan,
  // "Wei Li" finds nobody, and a single name such as "Nara" still fits. The first match wins.
  const index = all.findIndex((user) => `${user.name} `.startsWith(`${name} `));
  // Stops the making of the sample data at a misspelt name, instead of giving id 0.
  if (index < 0) throw new Error(`nobody is called ${name}`);
  return index + 1;
}

/** The name of a person's picture: "woman-17". */
export function portrait(id: number): string {
  // An id that nobody has gives an empty name, and so a woman's picture.
  const { name = '' } = all[id - 1] ?? {};
  // The first kind whose pattern fits counts. Patterns look at the start of the name: Sari Dewanti
  // is older-woman-37, but Wulan Sari is woman-23.
  return `${faces.find(([, names]) => names.test(name))?.[0] ?? 'woman'}-${id}`;
}

/** The cuisine of the place where a person lives. */
export function cuisineOf({ address }: StoredUser): 'Singaporean' | 'Malaysian' | 'Indonesian' {
  // Singapore must match exactly, while a Malaysian place may stand anywhere in the address.
  // Everything else, an empty address too, counts as Indonesian.
  if (address === 'Singapore') return 'Singaporean';
  return malaysia.test(address) ? 'Malaysian' : 'Indonesian';
}

/**
 * Returns users in id order, which sample and finds rely on. Each record is laid over a blank
 * user: first the defaults worked out here, then the person's own fields, then the extras of users
 * 10 and 11.
 */
export function people(frame: Frame): StoredUser[] {
  // Singapore time as "2024-05-01 20:00:00", with a blank in place of the T.
  const changed = (days: number) => frame.local(days).replace('T', ' ');
  return all.map((fields, index): StoredUser => {
    const id = index + 1;
    // The name is needed before the record is put together, because user name and email address
    // are made from it.
    const name = fields.name ?? `User${id}`;
    const user_name = fields.user_name ?? handle(name);
    // Every third user is inactive: 3, 6, 9 and so on. `fields` must come after the defaults to
    // replace them. A condition that is false spreads nothing, so only users 10 and 11 have the
    // date of a name change, 3 and 20 days ago.
    return {
      ...blankUser(),
      id,
      name,
      user_name,
      avatar: frame.file(`uploads/avatar-${portrait(id)}.png`),
      email: `${user_name}@example.com`,
      password: 'secret123',
      sources: ['email'],
      active: id % 3 > 0,
      ...fields,
      ...(id === 10 && { last_update_user_name: changed(-3) }),
      ...(id === 11 && {
        last_update_user_name: changed(-20),
        softlink: 'https://social.example.com/kirana',
      }),
    };
  });
}

/**
 * Changes only capitals and blanks. Accents, hyphens and apostrophes stay, so a name that has them
 * needs its own user_name above.
 */
function handle(name: string): string {
  return name.toLowerCase().replaceAll(' ', '_');
}

/** The kind of portrait for a name; all others are women. */
const faces: [kind: string, names: RegExp][] = [
  ['older-man', /^(Adam|Eko|Omar|Teguh)\b/],
  ['older-woman', /^(Ratna|Shanti|Sari)\b/],
  [
    'man',
    /^(Arjun|Bayu|Ben|Budi|Daniel|Eka|Farid|Galih|Hadi|Hafiz|Indra|Jason|Joko|Kevin|Rizky|Tono|Yusuf|Zul)\b/,
  ],
  ['scarf', /^(Aisyah|Farah|Fitri|Hana|Laila|Nadia|Nisa|Siti)\b/],
];

/**
 * Covers the Malaysian places used above; "Kuala" stands for both Kuala Lumpur and Kuala
 * Terengganu. A member from a new place there needs it added, or the cuisine becomes Indonesian.
 */
const malaysia =
  /Johor|Penang|Melaka|Kuala|Shah Alam|Ipoh|Kota Bharu|Kuching|Putrajaya|Petaling|Alor Setar|Seremban|Langkawi|Taiping/;
