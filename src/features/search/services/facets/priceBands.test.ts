import { beforeEach, expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { runAs } from '@/testing/runAs';
import { createBandsFilter, equalWidthBands, percentileBands } from './priceBands';

beforeEach(async () => {
  runAs();
  await I18nService.init();
});

const boundsOf = (bands: { count: number; revampMaxCount: number }[]) =>
  bands.map(({ count, revampMaxCount }) => [count, revampMaxCount]);

test.each([
  [10, 200, '10-50 50-90 90-130 130-170 170-200'],
  [0, 12, '0-3 3-6 6-9 9-12'],
  [0, 155, '0-40 40-80 80-120 120-155'],
  [10.5, 100.4, '10-30 30-50 50-70 70-90 90-101'],
  [20, 20, ''],
  [20, 29, ''],
])('prices from %d to %d are split into the bands "%s"', (min, max, expected) => {
  expect(
    boundsOf(equalWidthBands({ min, max }))
      .map((band) => band.join('-'))
      .join(' '),
  ).toBe(expected);
});

test('bands with equally many prices have round limits', () => {
  const prices = [10, 20, 30, 45, 60, 75, 99, 120, 150, 199, 250, 1200];
  expect(boundsOf(percentileBands(prices))).toEqual([
    [0, 38],
    [38, 70],
    [70, 150],
    [150, 200],
    [200, 1200],
  ]);
  const few = percentileBands([70, 60, 50, 40, 30, 20, 10]).map(({ revampMaxCount }) => revampMaxCount);
  expect(few).toEqual(isHybris ? [25, 35, 55, 65, 70] : [25, 45, 65, 70]);
});

test('bands are ascending and without gaps, and include every price', () => {
  let seed = 7;
  const random = (most: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % most;
  };
  for (let round = 0; round < 300; round += 1) {
    const prices = Array.from(
      { length: 6 + random(40) },
      () => 1 + random(10 ** (1 + random(4))) + random(4) / 4,
    );
    const [min, max] = [Math.min(...prices), Math.max(...prices)];
    for (const bands of [equalWidthBands({ min, max }), percentileBands([...new Set(prices)], max)]) {
      const bounds = boundsOf(bands);
      for (const [at, [from, to]] of bounds.entries()) {
        expect(from).toBeLessThan(to);
        if (at > 0) expect(from).toBe(bounds[at - 1][1]);
      }
      if (bands.length === 0) continue;
      expect(prices.every((price) => bounds.some(([from, to]) => price >= from && price <= to))).toBe(true);
    }
  }
});

test('bands are titled with their price ranges', async () => {
  const titles = () => {
    const bands = createBandsFilter(equalWidthBands({ min: 0, max: 1000 }), { isOpenEnded: true });
    return bands.options.map(({ displayTitle }) => displayTitle);
  };
  expect([titles()[0], titles()[1], titles()[4]]).toEqual([
    expect.stringMatching(/^Under \D+\s200$/),
    expect.stringMatching(/^\D+\s200 - \D+\s400$/),
    expect.stringMatching(/^\D+\s800 & above$/),
  ]);
});
