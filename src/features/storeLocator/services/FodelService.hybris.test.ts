import { beforeEach, expect, test, vi } from 'vitest';
import { sandbox } from '@/testing/sandbox';
import { Logger } from '@/utils/Logger';
import { FodelService, stationsPath } from './FodelService';

const position = { latitude: 25.1972, longitude: 55.2744 };
const partner = { appKey: 'sandbox', country: 'AE' };

beforeEach(() => vi.restoreAllMocks());

test.each([
  [{}, '/list?cod=false&lat=25.1972&lon=55.2744&lang=en&appKey=sandbox&country=AE'],
  [{ country: '', appKey: 'a&b' }, '/list?cod=false&lat=25.1972&lon=55.2744&lang=en&appKey=a%26b'],
])('a search at the partner has the right address, with %j', (change, path) => {
  expect(stationsPath(position, { ...partner, ...change })).toBe(path);
});

test.each([
  ['an answer', position, partner, true],
  ['a refused application', position, { appKey: 'another' }, undefined],
  ['no points nearby', { latitude: 18.2, longitude: 42.5 }, partner, false],
])('whether %s counts as a failure; the log has no key or position', async (_name, at, asked, isFound) => {
  const warn = vi.spyOn(Logger, 'warn');
  const stations = await FodelService.findStations(at, asked);
  expect(stations && stations.length > 0).toBe(isFound);
  expect(warn).toHaveBeenCalledTimes(isFound ? 0 : 1);
  expect(JSON.stringify(warn.mock.calls)).not.toMatch(/another|25\.1972|18\.2/);
});

test('a failing partner gives no list', async () => {
  sandbox.shared.steer('collectionpoints', { failure: 'error' });
  expect(await FodelService.findStations(position, partner)).toBeUndefined();
});
