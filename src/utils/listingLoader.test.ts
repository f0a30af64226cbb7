import { expect, test } from 'vitest';
import { listingLoader } from './listingLoader';

interface Page {
  items: string[];
  totalHits: number;
}

/** A loader whose answers come when the test lets them. */
function start() {
  const asked: { page: number; answer: (page: Page) => void; fail: (error: Error) => void }[] = [];
  const loader = listingLoader<string, Page>({
    idOf: (item) => item,
    load: (page) => new Promise((answer, fail) => asked.push({ page, answer, fail })),
  });
  return { loader, asked, shown: () => loader.getState().items.join('') };
}

test('an answer that comes after a reload, or after the listing has closed, changes nothing', async () => {
  const { loader, asked, shown } = start();
  const first = loader.reload();
  asked[0].answer({ items: ['a', 'b'], totalHits: 9 });
  await first;
  const late = loader.loadMore();
  const renewed = loader.reload();
  asked[2].answer({ items: ['x'], totalHits: 5 });
  await renewed;
  asked[1].answer({ items: ['c'], totalHits: 9 });
  await late;
  expect([shown(), loader.getState()]).toMatchObject([
    'x',
    { totalHits: 5, isLoading: false, isLoadingMore: false },
  ]);

  const last = loader.loadMore();
  loader.stop();
  asked[3].answer({ items: ['y'], totalHits: 5 });
  await last;
  expect(shown()).toBe('x');
});

test('pages follow each other once, without repeats, until all are there', async () => {
  const { loader, asked, shown } = start();
  const first = loader.reload();
  loader.loadMore();
  asked[0].answer({ items: ['a', 'b'], totalHits: 3 });
  await first;
  const second = loader.loadMore();
  loader.loadMore();
  // The list has moved on by one since the first page.
  asked[1].answer({ items: ['b', 'c'], totalHits: 3 });
  await second;
  await loader.loadMore();
  expect([asked.map(({ page }) => page), shown(), loader.getState().hasMore]).toEqual([[0, 1], 'abc', false]);
});

test('a page that failed is asked for again, and only on request', async () => {
  const { loader, asked, shown } = start();
  const first = loader.reload();
  asked[0].fail(new Error('offline'));
  await first;
  expect(loader.getState()).toMatchObject({ isLoading: false, error: new Error('offline') });
  const again = loader.retry();
  asked[1].answer({ items: ['a'], totalHits: 2 });
  await again;
  const second = loader.loadMore();
  asked[2].fail(new Error('offline'));
  await second;
  await loader.loadMore();
  const last = loader.retry();
  asked[3].answer({ items: ['b'], totalHits: 2 });
  await last;
  expect([asked.map(({ page }) => page), shown(), loader.getState().error]).toEqual([
    [0, 0, 1, 1],
    'ab',
    undefined,
  ]);
});
