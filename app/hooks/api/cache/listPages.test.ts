/** A user scrolls in a long list while records are added and deleted on the server. */
import {
  addToPages,
  fetchInSight,
  fetchNext,
  findOutdated,
  type PageSource,
  refetchPages,
  shorten,
} from './listPages';
import type { Page } from './page';

interface Row {
  id: number;
}
const SIZE = 10; // of a page
const VIEW = 6; // rows in sight

/** The same numbers below `most` in each run. */
function random(seed: number) {
  // The state stays below 2 ** 31, so the quotient is below 1 and the result lies between 0 and
  // most - 1. For most = 0 it is 0, so the length of an empty list may be passed.
  let state = seed;
  return (most: number) => {
    state = (state * 1103515245 + 12345) % 2 ** 31;
    return Math.floor((state / 2 ** 31) * most);
  };
}

/** What a server with these rows gives. */
const sourceOf = (server: Row[], hasTotal: boolean) => ({
  identify: ({ id }: Row) => id,
  fetchPage: jest.fn(async (page: number): Promise<Page<Row>> => ({
    data: server.slice((page - 1) * SIZE, page * SIZE),
    ...(hasTotal && { total: server.length }),
    ...(page * SIZE < server.length && { nextPage: page + 1 }),
  })),
});

/** The list on a screen. Where it ends it reads on, and what becomes visible is refetched. */
function openList(source: PageSource<Row>) {
  let pages: Page<Row>[] = [];
  let top = 0;
  const rows = () => pages.flatMap(({ data }) => data);
  const inView = () => rows().slice(top, top + VIEW);
  // The rows in view are collected once, when this is called. The returned test goes on asking for
  // those rows while the pages are being replaced, and it compares row objects, not ids.
  const sight = () => {
    const seen = new Set(inView());
    return (page: Page<Row>) => page.data.some((row) => seen.has(row));
  };
  // With 20 rows, 6 of them in view, top is at most 14. With fewer rows than fit it is 0.
  const stay = () => (top = Math.max(0, Math.min(top, rows().length - VIEW)));
  // Replaces the pages, then looks up the row that was first in view. If that row is gone, or top
  // was beyond the end and there was none, top keeps its number and stay() limits it.
  async function read(by: (known: Page<Row>[]) => Promise<Page<Row>[]>) {
    const [first] = inView();
    pages = await by(pages);
    const index = rows().findIndex(({ id }) => id === first?.id); // lists keep the first visible row in its position
    if (index >= 0) top = index;
    stay();
  }
  // Each fetch may bring another old page or a gap into view, so the visible rows are determined
  // anew until findOutdated returns -1.
  async function look() {
    while (findOutdated(pages, sight()) >= 0) {
      const isInSight = sight();
      await read((known) => fetchInSight(known, isInSight, source));
    }
  }
  return {
    rows,
    inView,
    look,
    // A fetch may have brought the row before it is announced, and addToPages doesn't look for
    // duplicates.
    add(row: Row, where: 'first' | 'last') {
      if (!rows().some(({ id }) => id === row.id)) pages = addToPages(pages, row, where);
    },
    refetch() {
      const isInSight = sight();
      return read(async (known) =>
        shorten(await refetchPages(known, isInSight, source), isInSight, 2)
      );
    },
    /** Resolves to whether there was more. */
    async scroll(by: number) {
      const before = top;
      top = Math.max(0, top + by);
      const { length } = rows();
      // With 30 rows, the next page is requested from top = 18 on.
      if (top + 2 * VIEW >= length && pages.at(-1)?.nextPage) {
        await read((known) => fetchNext(known, source));
      }
      stay();
      await look();
      // False once neither the position nor the length changes, which is what ends the loops that
      // scroll to the top or the bottom.
      return top !== before || rows().length !== length;
    },
  };
}

async function scrollAbout(seed: number, comesFirst: boolean, hasTotal: boolean) {
  const below = random(seed);
  let last = 0;
  const server: Row[] = [];
  // Ids count up and are never given twice, so a row that was deleted can't be mistaken for a new
  // one.
  const add = () => server[comesFirst ? 'unshift' : 'push']({ id: (last += 1) });
  for (let count = 100 + below(200); count > 0; count -= 1) add();
  const source = sourceOf(server, hasTotal);
  const list = openList(source);
  await list.refetch();
  // The visible rows have to follow each other as on the server. If the first one no longer exists
  // there, start is -1 and the slice from -1 to 5 is empty for more than five rows, so the check
  // fails.
  const expectCurrent = () => {
    const start = server.findIndex(({ id }) => id === list.inView()[0]?.id);
    expect(list.inView()).toEqual(server.slice(start, start + VIEW));
  };

  for (let round = 0; round < 12; round += 1) {
    // A third of the rounds has up to 29 changes, the others at most 2. Two out of three changes
    // add a row.
    const changes = below(3) === 0 ? below(30) : below(3);
    for (let change = 0; change < changes; change += 1) {
      if (below(3) === 0) server.splice(below(server.length), 1);
      else add();
    }
    source.fetchPage.mockClear();
    await list.refetch();
    // The limit depends on the changes, not on the length of the list, which starts with 10 to 30
    // pages.
    expect(source.fetchPage.mock.calls.length).toBeLessThanOrEqual(5 + changes);
    await list.look();
    expectCurrent();
    const way = below(2) === 0 ? -1 : 1;
    for (let steps = below(30); steps > 0; steps -= 1) {
      await list.scroll(5 * way);
      expectCurrent();
    }
  }
}

test.each([
  ['first', true],
  ['last', false],
])(
  'with new records coming %s and deletions anywhere, the visible rows are right after few requests',
  async (_, comesFirst) => {
    // Odd seeds leave out the totals. Then fetched pages can't be told apart by them, and readNext
    // has no sign of deletions.
    for (let seed = 1; seed <= 4; seed += 1) {
      await scrollAbout(seed, comesFirst, seed % 2 === 0);
    }
  }
);

/**
 * Reads a list that may change between any two requests, and then all of it. New records come
 * `anywhere`, or live events announce them at one end.
 */
async function readWhileItChanges(end: 'first' | 'last' | 'anywhere', seed: number) {
  const below = random(seed);
  const server: Row[] = [];
  const announced: Row[] = [];
  let last = 0;
  function put(row: Row) {
    // Half of the time this is 0, the top, and otherwise a random position.
    const anywhere = below(2) * below(server.length);
    server.splice({ first: 0, last: server.length, anywhere }[end], 0, row);
  }
  function add() {
    const row = { id: (last += 1) };
    put(row);
    announced.push(row);
  }
  function change() {
    // An empty server has nothing to delete, so a row is added instead. In the feed, half of the
    // deleted rows are put back at another position, which makes them moves.
    const [row] = below(2) === 0 ? server.splice(below(server.length), 1) : [];
    if (!row) add();
    else if (end === 'anywhere' && below(2) === 0) put(row);
  }
  for (let count = 20 + below(60); count > 0; count -= 1) add();
  // The rows that exist from the start aren't announced; the list has to fetch them.
  announced.length = 0;

  let isOver = false;
  const source = sourceOf(server, end !== 'anywhere');
  const list = openList({
    ...source,
    // The change happens before the reply is put together, so two consecutive pages may come from
    // different states of the server.
    fetchPage(page) {
      if (!isOver && below(2) === 0) change();
      return source.fetchPage(page);
    },
  });
  await list.refetch();
  for (let step = 0; step < 40; step += 1) {
    // Comments are never refetched in this loop: reading on and the announcements have to be
    // enough for them. The scrolling goes from 10 rows up to 19 down.
    if (end !== 'last' && below(3) === 0) await list.refetch();
    else await list.scroll(below(30) - 10);
    // Taking the rows out of the array keeps each from being announced again in the next step.
    for (const row of announced.splice(0)) if (end !== 'anywhere') list.add(row, end);
  }
  isOver = true;
  if (end === 'last') {
    // Comments are complete without a refetch, but for those that others have deleted.
    while (await list.scroll(5));
    // Only rows that the list lacks count here. It may still show deleted ones until the refetch
    // below.
    const ids = new Set(list.rows().map(({ id }) => id));
    expect({ seed, missing: server.filter(({ id }) => !ids.has(id)) }).toEqual({
      seed,
      missing: [],
    });
  }
  // The server no longer changes. Going to the top and then to the bottom brings old pages into
  // view, which refetches them, so now the order and the deletions have to be right too.
  await list.refetch();
  while (await list.scroll(-5));
  while (await list.scroll(5));
  expect({ seed, rows: list.rows() }).toEqual({ seed, rows: server });
}

test.each([
  ['a feed whose records move', 'anywhere'],
  ['the comments on a recipe', 'last'],
  ['a chat', 'first'],
] as const)(
  'all of %s is there in the end, whatever changes between the requests',
  async (_, end) => {
    for (let seed = 1; seed <= 100; seed += 1) await readWhileItChanges(end, seed);
  }
);

test.each([45, 20])(
  'record %i, which moves to the start of a list, doesn’t remove the ones that it has passed',
  async (index) => {
    const server = Array.from({ length: 60 }, (_, id) => ({ id }));
    const source = sourceOf(server, true);
    let pages = await refetchPages([], () => false, source);
    while (pages.at(-1)?.nextPage) pages = await fetchNext(pages, source);
    server.unshift(...server.splice(index, 1));
    // Row 50 is on page 6, so pages 1 and 6 are fetched. The rows between them come from the
    // cache, where the moved one has to leave its old place without taking others along.
    pages = await refetchPages(pages, ({ data }) => data.some(({ id }) => id === 50), source);
    expect(pages.flatMap(({ data }) => data)).toEqual(server);
  }
);

test.each([
  ['at the top gets the newest at once', 0, 1],
  ['further down stays there', 5, 4],
])('more records come than are cached: who reads %s', async (_, read, requests) => {
  const server = Array.from({ length: 60 }, (__, id) => ({ id }));
  const source = sourceOf(server, true);
  const known = await refetchPages([], () => false, source);
  server.unshift(...Array.from({ length: 25 }, (__, id) => ({ id: 100 + id })));
  source.fetchPage.mockClear();
  // For row 0 only page 1 is fetched, and the cached page is dropped. For row 5, page 3 ends with
  // row 4, which is cached, and page 4 then replaces the old rows from 5 on.
  const isInSight = ({ data }: Page<Row>) => data.some(({ id }) => id === read);
  const rows = (await refetchPages(known, isInSight, source)).flatMap(({ data }) => data);
  expect(rows).toEqual(server.slice(0, rows.length));
  expect(source.fetchPage).toHaveBeenCalledTimes(requests);
  expect(rows.some(({ id }) => id === read)).toBe(read > 0);
});

test.each([
  ['others came', 35, 0],
  ['many went', 0, 35],
  ['as many came as went', 35, 35],
])('a list goes on behind what is known although %s before it', async (_, come, go) => {
  const server = Array.from({ length: 150 }, (__, id) => ({ id }));
  let pages: Page<Row>[] = [];
  const source = sourceOf(server, true);
  const readOn = async () => void (pages = await fetchNext(pages, source));
  for (let count = 0; count < 5; count += 1) await readOn();
  // With 35 gone, page 6 starts with row 85, so readNext goes back to page 2, which has the cached
  // rows 45 to 49. With 35 more, pages 6 to 8 hold nothing new, and it reads on to page 9.
  server.splice(3, go);
  server.unshift(...Array.from({ length: come }, (__, id) => ({ id: 1000 + id })));
  const rows = () => pages.flatMap(({ data }) => data.map(({ id }) => id));
  while (pages.at(-1)?.nextPage) {
    const before = rows().length;
    await readOn();
    // A fetch without a new row would leave the user stuck at the end of the list.
    expect(rows().length).toBeGreaterThan(before);
  }
  // In each case these are the rows 50 to 149, which weren't loaded before the change. The top
  // isn't compared, as nothing refetches it here.
  expect(rows().slice(-100)).toEqual(server.slice(-100).map(({ id }) => id));
});

test('a record that was added at the top leaves the others when its own page comes', async () => {
  const server = Array.from({ length: 25 }, (_, id) => ({ id }));
  const source = sourceOf(server, true);
  const [first] = await refetchPages([], () => false, source);
  // Row 24 stands at the top as if announced there. When page 3 brings it, insertPages has to take
  // it out of page 1 and leave rows 0 to 9.
  let pages: Page<Row>[] = [{ ...first, data: [{ id: 24 }, ...server.slice(0, SIZE)] }];
  while (pages.at(-1)?.nextPage) pages = await fetchNext(pages, source);
  expect(pages.flatMap(({ data }) => data)).toEqual(server);
});
