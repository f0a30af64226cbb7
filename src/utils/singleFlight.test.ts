import { expect, it } from 'vitest';
import { singleFlight } from './singleFlight';

it('shares one run per key at a time, and runs again after it has ended', async () => {
  const runs: string[] = [];
  const add = singleFlight(
    async (sku: string, _quantity: number) => {
      runs.push(sku);
      await Promise.resolve();
      return `${sku} added`;
    },
    (sku) => sku,
  );
  expect(await Promise.all([add('a', 1), add('a', 1), add('b', 1)])).toEqual([
    'a added',
    'a added',
    'b added',
  ]);
  await add('a', 1);
  expect(runs).toEqual(['a', 'b', 'a']);
});

it.each([
  ['rejects', async () => Promise.reject(new Error('no network'))],
  [
    'throws at once',
    () => {
      throw new Error('no network');
    },
  ],
])('works again after a run that %s', async (_, fail: () => Promise<string>) => {
  let isOnline = false;
  const load = singleFlight(() => (isOnline ? Promise.resolve('loaded') : fail()));
  await expect(Promise.all([load(), load()])).rejects.toThrow('no network');
  isOnline = true;
  expect(await load()).toBe('loaded');
});
