import { expect, test } from 'vitest';
import { FieldError } from './FieldError';
import { EmiData, TabbyEmiDetails } from './InstalmentOffers';
import { MonetateJson } from './MonetateJson';
import { ObjectMapper } from './ObjectMapper';
import { RegionArea } from './Region';
import { ReviewSummary } from './ReviewSummary';
import { Vendor } from './Vendor';

const { deserialize } = ObjectMapper;

test.each([
  [{ eligible: true }, false],
  [{ eligible: true, priceData: { value: 0 } }, false],
  [{ eligible: false, emiServiceEnable: true, priceData: { value: 90 } }, false],
  [{ eligible: true, priceData: { value: 90 } }, true],
])('the instalment offer %j is open: %s', (json, isOpen) => {
  expect(deserialize(EmiData, json).isEnableEmi).toBe(isOpen);
  expect(deserialize(TabbyEmiDetails, json).isEnableEmi).toBe(isOpen);
});

test.each([
  [undefined, 1000],
  [0, 1000],
  [12500, 12500],
])('the instalment threshold %s reads %s', (emiThreshold, expected) => {
  expect(deserialize(EmiData, { emiThreshold }).emiThreshold).toBe(expected);
});

test('the computed values of small models', () => {
  const counts = {
    oneStartRatingCount: 3,
    threeStartRatingCount: 7,
    fiveStartRatingCount: 1,
    totalReview: 99,
  };
  expect(deserialize(ReviewSummary, counts).maxRatingCount).toBe(7);
  expect(['CONLOC', 'conloc'].map((type) => deserialize(Vendor, { type }).isConLoc)).toEqual([true, false]);
  const filter = (showNewFilter: string) => deserialize(MonetateJson, { showNewFilter }).shouldShowNewFilter;
  expect(['1', '01', 'true'].map(filter)).toEqual([true, false, false]);
  expect(deserialize(RegionArea, {}).region).toBeUndefined();
  expect(deserialize(RegionArea, { emirate: { isocode: 'DXB' } }).region?.isoCode).toBe('DXB');
  expect([new FieldError().message, deserialize(FieldError, {}).message]).toEqual([
    undefined,
    'Please select reson',
  ]);
});
