import { beforeEach, expect, test, vi } from 'vitest';
import { sandbox } from '@/testing/sandbox';
import { Logger } from '@/utils/Logger';
import type { StationSearch } from '../models/StationSearch';
import { FodelService, stationsPath } from './FodelService';

const search: StationSearch = {
  lat: '25.1972',
  long: '55.2744',
  apiKey: 'sandbox',
  lang: 'en',
  url: '',
  country: 'AE',
};

beforeEach(() => vi.restoreAllMocks());

test.each([
  [{}, '/list?cod=false&lat=25.1972&lon=55.2744&lang=en&appKey=sandbox&country=AE'],
  [{ country: '', apiKey: 'a&b' }, '/list?cod=false&lat=25.1972&lon=55.2744&lang=en&appKey=a%26b'],
])('a search at the partner has the right address, with %j', (change, path) => {
  expect(stationsPath({ ...search, ...change })).toBe(path);
});

test.each([
  ['an answer', {}, false],
  ['a refused application', { apiKey: 'another' }, true],
  ['no points nearby', { lat: '18.2', long: '42.5' }, false],
])('whether %s counts as a failure; the log has no key or position', async (_name, change, hasFailed) => {
  const warn = vi.spyOn(Logger, 'warn');
  const answer = await FodelService.getFodelStores({ ...search, ...change });
  expect(answer.hasFailed).toBe(hasFailed);
  const isFound = Object.keys(change).length === 0;
  expect(answer.stationsList.length > 0).toBe(isFound);
  expect(warn).toHaveBeenCalledTimes(isFound ? 0 : 1);
  expect(JSON.stringify(warn.mock.calls)).not.toMatch(/another|25\.1972|18\.2/);
});

test('a failing partner gives an empty list, marked as a failure', async () => {
  sandbox.shared.steer('collectionpoints', { failure: 'error' });
  expect(await FodelService.getFodelStores(search)).toMatchObject({
    hasFailed: true,
    stationsList: [],
  });
});
