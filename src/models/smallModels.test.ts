import { expect, test } from 'vitest';
import { Concept } from './Concept';
import { EmiData, TabbyEmiDetails } from './InstalmentOffers';
import { MonetateJson } from './MonetateJson';
import { readModel } from './model';
import { PromotionTimer } from './PromotionTimer';
import { StockModel } from './StockModel';
import { Vendor } from './Vendor';

test.each([
  [undefined, 1000],
  [0, 1000],
  [12500, 12500],
])('the instalment threshold %s is read as %s', (emiThreshold, expected) => {
  expect(readModel(EmiData, { emiThreshold }).emiThreshold).toBe(expected);
});

test.each([
  [{ value: 99 }, true],
  [{ value: 0 }, false],
  [undefined, false],
])('instalments of %o are offered: %s', (priceData, isOffered) => {
  expect(readModel(TabbyEmiDetails, { eligible: true, priceData }).eligible).toBe(isOffered);
});

test.each([
  [{ stockLevel: 3 }, 3, false],
  [{ stockLevel: 0, isOutOfStock: true }, 0, true],
  [{ isOutOfStock: false, stockLevelStatus: 'inStock' }, 20, false],
  [{ stockLevelStatus: 'outOfStock' }, 0, true],
])('the stock %j', (json, stockLevel, isOutOfStock) => {
  expect(readModel(StockModel, json)).toMatchObject({ stockLevel, isOutOfStock });
});

test.each([Date.UTC(2031, 0, 1), '2031-01-01T03:00:00+03:00'])(
  'the end of a promotion written as %s is read',
  (timerEndTime) => {
    expect(readModel(PromotionTimer, { timerEndTime }).timerEndTime).toBe(Date.UTC(2031, 0, 1));
  },
);

test.each(['//cdn.example/logo.svg', 'https://cdn.example/logo.svg'])(
  'the logo at %s is found',
  (imageUrl) => {
    expect(readModel(Concept, { imageUrl }).imageUrl).toBe('https://cdn.example/logo.svg');
  },
);

test('the computed values of small models', () => {
  expect(['CONLOC', 'conloc'].map((type) => readModel(Vendor, { type }).isConLoc)).toEqual([true, false]);
  const filter = (showNewFilter: string) => readModel(MonetateJson, { showNewFilter }).shouldShowNewFilter;
  expect(['1', '01', 'true'].map(filter)).toEqual([true, false, false]);
});
