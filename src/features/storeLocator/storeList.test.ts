import { expect, test } from 'vitest';
import { readModel } from '@/models/model';
import { StoreModel } from '@/models/StoreModel';
import { regionOfStores } from './mapDesign';
import {
  findStore,
  markDefault,
  numberStores,
  putAreaStoreFirst,
  searchStores,
  sortByDistance,
  storeKey,
} from './storeList';

const storeOf = (name: string, more: object = {}) =>
  readModel(StoreModel, { name, rmsStoreCode: name, displayName: name, ...more });
const namesOf = (stores: StoreModel[]) => stores.map(({ name }) => name);

test('each list numbers its stores without changing other lists', () => {
  const first = numberStores(['a', 'b', 'c'].map((name) => storeOf(name)));
  expect(first.map(({ name, index }) => [name, index])).toEqual([
    ['a', 1],
    ['b', 2],
    ['c', 3],
  ]);
  expect(numberStores(first.toReversed()).map(({ index }) => index)).toEqual([1, 2, 3]);
  expect(first[0].index).toBe(1);
});

test('a store is found by each of its codes, first by its main one', () => {
  const stores = [
    storeOf('first', { rmsStoreCode: '1202', locationNumber: '1201' }),
    storeOf('second', { rmsStoreCode: '1201', locationNumber: '90771', id: 'zn7' }),
  ];
  for (const code of ['90771', 'zn7', 'second']) expect(findStore(stores, code)?.name).toBe('second');
  expect(findStore(stores, '1201')?.name).toBe('first');
  expect(findStore(stores, '')).toBeUndefined();
  expect(stores.map(storeKey)).toEqual(['1201', '90771']);
  const store = storeOf('third', { rmsStoreCode: null, locationNumber: '411' });
  expect(findStore([...stores, store], store.rmsStoreCode)).toBe(store);
});

test('the store of the shopper’s area comes first, and the stores are numbered in that order', () => {
  const stores = ['a', 'b', 'c'].map((name) => storeOf(name));
  const namesIn = (areaStore: string) =>
    putAreaStoreFirst(stores, areaStore).map(({ name, index }) => `${name}${index}`);
  expect(namesIn('c')).toEqual(['c1', 'a2', 'b3']);
  expect(namesIn('')).toEqual(['a1', 'b2', 'c3']);
});

test('a new default store replaces the old one', () => {
  const stores = [storeOf('old', { isDefault: true }), storeOf('new')];
  expect(markDefault(stores, 'new').map(({ isDefault }) => isDefault)).toEqual([false, true]);
  expect(stores[0].isDefault).toBe(true);
});

test('nearest stores come first, those without a position last', () => {
  const at = (latitude: number, longitude: number) => ({ geoPoint: { latitude, longitude } });
  const stores = [
    storeOf('nowhere'),
    storeOf('Abu Dhabi', at(24.4703, 54.3486)),
    storeOf('Deira', at(25.2697, 55.3094)),
    storeOf('Marina', at(25.0805, 55.1403)),
  ];
  const sorted = sortByDistance(stores, { latitude: 25.1972, longitude: 55.2744 });
  expect(namesOf(sorted)).toEqual(['Deira', 'Marina', 'Abu Dhabi', 'nowhere']);
  expect(sorted[0].distance).toBeCloseTo(8.8, 1);
});

test('the map shows a store close up, or all others if it has no position', () => {
  const [marina, deira] = [
    storeOf('Marina', { geoPoint: { latitude: 25.08, longitude: 55.14 } }),
    storeOf('Deira', { address: { latitude: '25.27', longitude: 55.31 } }),
  ];
  const nowhere = storeOf('nowhere');
  const stores = [nowhere, marina, deira];
  expect(regionOfStores(stores, deira)).toMatchObject({ latitude: 25.27, longitude: 55.31 });
  expect(regionOfStores(stores, nowhere)).toEqual(regionOfStores([marina, deira]));
  expect(regionOfStores([nowhere], nowhere)).toBeUndefined();
});

test.each([
  ['mall dub', ['Zento Dubai']],
  ['DUBAI', ['Zento Dubai']],
  ['ubai', []],
  ['مدينه', ['زينتو أبوظبي']],
  ['ابو', ['زينتو أبوظبي']],
  ['خالدية', ['زينتو أبوظبي']],
  ['', ['Zento Dubai', 'زينتو أبوظبي']],
])('a search for "%s" finds %j', (typed, storeNames) => {
  const stores = [
    storeOf('Zento Dubai', { address: { formattedAddress: 'The Mall, Downtown' } }),
    storeOf('زينتو أبوظبي', { address: { town: 'الخالدية', formattedAddress: 'مدينة السوق' } }),
  ];
  expect(namesOf(searchStores(stores, typed))).toEqual(storeNames);
});
