/** A user scrolls in a long list while records are added and deleted on the server. */
import { type Page, refetchPages, fetchInSight, fetchNext, shorten } from './listPages';

interface Row {
  id: number;
}
const SIZE = 10; // of a page
const VIEW = 6; // rows in sight

/** The same numbers below `most` in each run. */
function random(seed: number) {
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

async function scrollAbout(seed: number, comesFirst: boolean, hasTotal: boolean) {
  const below = random(seed);
  let last = 0;
  const server: Row[] = [];
  const add = () => server[comesFirst ? 'unshift' : 'push']({ id: (last += 1) });
  for (let count = 100 + below(200); count > 0; count -= 1) add();
  const source = sourceOf(server, hasTotal);

  let pages: Page<Row>[] = await refetchPages([], () => false, source);
  let top = 0;
  const rows = () => pages.flatMap(({ data }) => data);
  const inView = () => rows().slice(top, top + VIEW);
  const sight = () => {
    const seen = new Set(inView());
    return (page: Page<Row>) => page.data.some((row) => seen.has(row));
  };
  async function read(by: (known: Page<Row>[]) => Promise<Page<Row>[]>) {
    const [first] = inView();
    pages = await by(pages);
    const place = rows().findIndex(({ id }) => id === first?.id); // lists keep the first visible row in place
    top = Math.min(place < 0 ? top : place, Math.max(0, rows().length - VIEW));
  }
  async function look() {
    while (pages.filter(({ isOld }) => isOld).some(sight())) {
      const isInSight = sight();
      await read((known) => fetchInSight(known, isInSight, source));
    }
    const start = server.findIndex(({ id }) => id === inView()[0]?.id);
    expect(inView()).toEqual(server.slice(start, start + VIEW));
  }

  for (let round = 0; round < 12; round += 1) {
    const changes = below(3) === 0 ? below(30) : below(3);
    for (let change = 0; change < changes; change += 1) {
      if (below(3) === 0) server.splice(below(server.length), 1);
      else add();
    }
    source.fetchPage.mockClear();
    const wasInSight = sight();
    await read(async (known) =>
      shorten(await refetchPages(known, wasInSight, source), wasInSight, 2)
    );
    expect(source.fetchPage.mock.calls.length).toBeLessThanOrEqual(5 + changes);
    await look();
    const way = below(2) === 0 ? -1 : 1;
    for (let steps = below(30); steps > 0; steps -= 1) {
      top = Math.max(0, top + 5 * way);
      if (top + 2 * VIEW >= rows().length && pages.at(-1)?.nextPage) {
        await read((known) => fetchNext(known, source));
      }
      top = Math.min(top, Math.max(0, rows().length - VIEW));
      await look();
    }
  }
}

test.each([
  ['first', true],
  ['last', false],
])(
  'with new records at the %s place and deletions anywhere, the visible rows are right after few requests',
  async (_, comesFirst) => {
    for (let seed = 1; seed <= 4; seed += 1) {
      await scrollAbout(seed, comesFirst, seed % 2 === 0);
    }
  }
);

test('a record that moves to the start of a list doesn’t remove the ones that it has passed', async () => {
  const server = Array.from({ length: 60 }, (_, id) => ({ id }));
  const source = sourceOf(server, true);
  let pages = await refetchPages([], () => false, source);
  while (pages.at(-1)?.nextPage) pages = await fetchNext(pages, source);
  server.unshift(...server.splice(45, 1));
  pages = await refetchPages(pages, ({ data }) => data.some(({ id }) => id === 50), source);
  expect(pages.flatMap(({ data }) => data)).toEqual(server);
});

test.each([
  ['at the top gets the newest at once', 0, 1],
  ['further down keeps their place', 5, 4],
])('more records come than are cached: who reads %s', async (_, read, requests) => {
  const server = Array.from({ length: 60 }, (__, id) => ({ id }));
  const source = sourceOf(server, true);
  const known = await refetchPages([], () => false, source);
  server.unshift(...Array.from({ length: 25 }, (__, id) => ({ id: 100 + id })));
  source.fetchPage.mockClear();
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
  server.splice(3, go);
  server.unshift(...Array.from({ length: come }, (__, id) => ({ id: 1000 + id })));
  const rows = () => pages.flatMap(({ data }) => data.map(({ id }) => id));
  while (pages.at(-1)?.nextPage) {
    const before = rows().length;
    await readOn();
    expect(rows().length).toBeGreaterThan(before);
  }
  expect(rows().slice(-100)).toEqual(server.slice(-100).map(({ id }) => id));
});

test('a record that was added at the top leaves the others when its own page comes', async () => {
  const server = Array.from({ length: 25 }, (_, id) => ({ id }));
  const source = sourceOf(server, true);
  const [first] = await refetchPages([], () => false, source);
  let pages: Page<Row>[] = [{ ...first, data: [{ id: 24 }, ...server.slice(0, SIZE)] }];
  while (pages.at(-1)?.nextPage) pages = await fetchNext(pages, source);
  expect(pages.flatMap(({ data }) => data)).toEqual(server);
});
