import { beforeEach, expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { readModel } from '@/models/model';
import { StoreModel } from '@/models/StoreModel';
import { startStore } from '@/testing/render';
import { distanceBetween } from '@/utils/distance';
import { type CollectionPoint, isStation, pointKey } from './collectionPoints';
import { distanceText } from './distanceText';
import { FodelService } from './services/FodelService';
import { sortByDistance } from './storeList';

const DEIRA = { latitude: 25.2697, longitude: 55.3094 };

beforeEach(async () => {
  await I18nService.init();
  startStore();
});

test('stores and partners’ shops are in one list, sorted by distance', async () => {
  const stations = await FodelService.findStations(DEIRA, { appKey: 'sandbox', country: 'ae' });
  const store = readModel(StoreModel, {
    rmsStoreCode: '1202',
    geoPoint: { latitude: 25.1975, longitude: 55.2791 },
  });
  const entries = sortByDistance<CollectionPoint>([...stations!, store], DEIRA);
  expect(entries.length).toBeGreaterThan(20);
  expect(entries.filter((point) => !isStation(point))).toHaveLength(1);
  // The map finds the pressed place by it.
  expect(new Set(entries.map(pointKey)).size).toBe(entries.length);
  const distances = entries.map(({ geoPoint }) => distanceBetween(DEIRA, geoPoint));
  expect(distances).toEqual([...distances].sort((one, other) => one - other));
});

test.each([
  [0.01, '50m'],
  [0.33, '350m'],
  [0.98, '1.0km'],
  [9.94, '9.9km'],
  [18.4, '18km'],
  [undefined, ''],
])('%s kilometres are shown as "%s"', (kilometres, text) => {
  expect(distanceText(kilometres)).toBe(text);
});
