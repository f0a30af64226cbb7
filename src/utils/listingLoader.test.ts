/*
 * Drives the loader through pages whose answers the tests mostly give by hand, so that responses
 * can come late, fail or overlap. `start` records each request together with the functions that
 * settle its promise. A test calls a loader method, settles the request by its index and then
 * awaits the method's promise; awaiting it first would never end, because nothing else answers.
 */
import { expect, test, vi } from 'vitest';
import { listingLoader } from './listingLoader';

interface Page {
  items: string[];
  totalHits: number;
  number?: number;
}

/** A loader whose requests the test answers. */
function start() {
  const requests: { page: number; answer: (page: Page) => void; fail: (error: Error) => void }[] = [];
  const loader = listingLoader<string, Page>({
    idOf: (item) => item,
    load: (page) => new Promise((answer, fail) => requests.push({ page, answer, fail })),
  });
  return { loader, requests, itemText: () => loader.getState().items.join('') };
}

test('a late answer changes nothing after a reload, or after the listing has closed', async () => {
  const { loader, requests, itemText } = start();
  const first = loader.reload();
  requests[0].answer({ items: ['a', 'b'], totalHits: 9 });
  await first;
  const late = loader.loadMore();
  // A reload doesn't wait for the open page 1. It outdates that request and asks for page 0 again,
  // which is `requests[2]`.
  const renewed = loader.reload();
  requests[2].answer({ items: ['x'], totalHits: 5 });
  await renewed;
  requests[1].answer({ items: ['c'], totalHits: 9 });
  await late;
  expect([itemText(), loader.getState()]).toMatchObject([
    'x',
    { totalHits: 5, isLoading: false, isLoadingMore: false },
  ]);

  const last = loader.loadMore();
  loader.stop();
  requests[3].answer({ items: ['y'], totalHits: 5 });
  await last;
  expect(itemText()).toBe('x');
});

test('items on top of the total don’t end the list early', async () => {
  const pages = [['a', 'ad', 'b'], ['c']];
  const loader = listingLoader<string>({
    idOf: (item) => item,
    isExtra: (item) => item === 'ad',
    // The first page brings three items for a total of 3, but "ad" is extra, so two count and the
    // list goes on. With "c" three count and it ends.
    load: async (page) => ({ items: pages[page] ?? [], totalHits: 3 }),
  });
  await loader.reload();
  await loader.loadMore();
  expect(loader.getState()).toMatchObject({ items: ['a', 'ad', 'b', 'c'], hasMore: false });
});

test('each page is loaded once, without repeated items, until all are there', async () => {
  const { loader, requests, itemText } = start();
  const first = loader.reload();
  // Dropped, since the first page is still loading. The second `loadMore` for page 1 below is
  // dropped in the same way.
  loader.loadMore();
  requests[0].answer({ items: ['a', 'b'], totalHits: 3 });
  await first;
  const second = loader.loadMore();
  loader.loadMore();
  // The list has moved on by one since the first page.
  requests[1].answer({ items: ['b', 'c'], totalHits: 3 });
  await second;
  // Sends nothing: a, b and c reach the total of 3.
  await loader.loadMore();
  expect([requests.map(({ page }) => page), itemText(), loader.getState().hasMore]).toEqual([
    [0, 1],
    'abc',
    false,
  ]);
});

test.each([
  ['says so', 1, [0, 2]],
  ['does not say so', undefined, [0, 1, 2]],
])('a service that counts its pages from 1 and %s gives all of them', async (_, firstNumber, pages) => {
  const { loader, requests, itemText } = start();
  // Pages 0 and 1 hold the same items. If the first answer carries the number 1, page 2 comes
  // next. Otherwise page 1 is asked for, adds nothing new, and the loader goes on to page 2 within
  // the same `loadMore`.
  const content: Record<number, string> = { 0: 'ab', 1: 'ab', 2: 'c' };
  const answerAll = async () => {
    for (const [at, page] of pages.entries()) {
      await vi.waitUntil(() => requests[at]);
      expect(requests[at].page).toBe(page);
      const number = page === 0 ? firstNumber : undefined;
      requests[at].answer({ items: [...content[page]], totalHits: 3, number });
    }
  };
  // Runs alongside the loader, whose promises wait for these answers.
  const answered = answerAll();
  await loader.reload();
  await loader.loadMore();
  await answered;
  expect([itemText(), loader.getState().hasMore]).toEqual(['abc', false]);
});

test('an empty page ends a list without a total', async () => {
  const { loader, requests } = start();
  const first = loader.reload();
  // No count of items reaches an infinite total, so the end shows by a page that adds nothing.
  requests[0].answer({ items: ['a'], totalHits: Infinity });
  await first;
  loader.loadMore();
  requests[1].answer({ items: [], totalHits: Infinity });
  await vi.waitFor(() => expect(loader.getState().isLoadingMore).toBe(false));
  expect([requests.length, loader.getState().hasMore]).toEqual([2, false]);
});

test('a failed page is loaded again only by a retry', async () => {
  const { loader, requests, itemText } = start();
  const first = loader.reload();
  requests[0].fail(new Error('offline'));
  // The promise resolves despite the failure, which the loader keeps in its state as `error`.
  await first;
  expect(loader.getState()).toMatchObject({ isLoading: false, error: new Error('offline') });
  const again = loader.retry();
  requests[1].answer({ items: ['a'], totalHits: 2 });
  await again;
  const second = loader.loadMore();
  requests[2].fail(new Error('offline'));
  await second;
  // Sends nothing while the error is set. The retry clears it and asks for page 1 again.
  await loader.loadMore();
  const last = loader.retry();
  requests[3].answer({ items: ['b'], totalHits: 2 });
  await last;
  expect([requests.map(({ page }) => page), itemText(), loader.getState().error]).toEqual([
    [0, 0, 1, 1],
    'ab',
    undefined,
  ]);
});

test('refreshing replaces all shown pages at once, and keeps them until all have loaded', async () => {
  const { loader, requests, itemText } = start();
  const answer = async (at: number, items: string, totalHits: number) => {
    await vi.waitUntil(() => requests[at]);
    requests[at].answer({ items: [...items], totalHits });
  };
  const first = loader.reload();
  await answer(0, 'ab', 9);
  await first;
  for (const [at, items] of ['cd', 'ef'].entries()) {
    const more = loader.loadMore();
    await answer(at + 1, items, 9);
    await more;
  }
  // Three pages are shown, so the refresh asks for pages 0, 1 and 2 one after another. The second
  // of them fails, and the old items stay.
  const failing = loader.refresh();
  await answer(3, 'bc', 8);
  await vi.waitUntil(() => requests[4]);
  requests[4].fail(new Error('offline'));
  await failing;
  expect(itemText()).toBe('abcdef');

  // The failed refresh left `nextPage` at 0, so the retry starts from page 0 and keeps the earlier
  // depth of 3.
  const again = loader.retry();
  await answer(5, 'bc', 8);
  await answer(6, 'de', 8);
  expect(itemText()).toBe('abcdef');
  await answer(7, 'fg', 8);
  await again;
  expect([itemText(), loader.getState()]).toMatchObject(['bcdefg', { nextPage: 3, hasMore: true }]);

  const last = loader.refresh();
  // One item meets the new total of 1, so pages 1 and 2 aren't asked for.
  await answer(8, 'b', 1);
  await last;
  expect([itemText(), loader.getState().hasMore, requests.length]).toEqual(['b', false, 9]);
});
