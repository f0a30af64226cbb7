import { act, renderHook, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { loadRegions } from '@/features/address/services/regionPlaces';
import { StorePage, StoreStock } from '@/features/product/models/StoreStock';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { answerWith, sandbox } from '@/testing/sandbox';
import { addressLabel } from './addressLabel';
import { findInStoreCore as core, type Finding } from './findInStoreCore';
import { useFindInStore } from './hooks/useFindInStore';
import { useStoreRegions } from './hooks/useStoreRegions';

const [{ sku }] = special.standard.colours[0].skus;
const HERE = isHybris ? 'Downtown Dubai' : 'Salmiya';
const STOCK = isHybris ? 'store-stock' : 'stores/stock';

beforeEach(async () => {
  runAs();
  await I18nService.init();
  await LocaleService.setLocale({ country: isHybris ? 'ae' : 'kw' });
  startStore();
});

const phone = (switches: Record<string, string>) => sandbox.shared.steer('phone', { switches });

async function open() {
  const { result } = renderHook(() => useFindInStore(sku));
  await waitFor(() => expect(result.current.finding.isLoading).toBe(false));
  return result;
}

test('stores near the phone are listed nearest first, page by page, and each opens its card', async () => {
  phone({ place: HERE });
  const page = await open();
  const { stores, search } = page.current.finding;
  expect(search?.region).toBeUndefined();
  const far = stores.map(({ distance }) => Number.parseFloat(distance));
  expect(far).toEqual([...far].sort((one, other) => one - other));

  if (isHybris) {
    await act(async () => {
      page.current.loadMore();
      page.current.loadMore();
    });
    await waitFor(() => expect(page.current.finding.stores.length).toBeGreaterThan(stores.length));
    const codes = page.current.finding.stores.map(({ code }) => code);
    expect(new Set(codes).size).toBe(codes.length);
  }

  await act(async () => page.current.open(stores[1]));
  await waitFor(() => expect(page.current.finding.card?.store).not.toBe(stores[1]));
  expect(page.current.finding.card).toMatchObject({
    isFirst: false,
    hasFailed: false,
    store: { code: stores[1].code, distance: stores[1].distance, status: stores[1].status },
  });
  act(page.current.goBack);
  expect(page.current.finding.view).toBe('stores');
});

test('an empty list of regions can be loaded again', async () => {
  answerWith('/regions', []);
  const { result } = renderHook(() => useStoreRegions());
  await waitFor(() => expect(result.current.hasFailed).toBe(true));
});

test('when the phone does not tell its position, the shopper chooses a region', async () => {
  phone({ position: 'refused' });
  const page = await open();
  expect(page.current.finding.view).toBe('regions');
  const [first, second] = await loadRegions();

  // The answer for the first comes last.
  sandbox.shared.faults.push({ path: STOCK, times: 1, delay: 80, failure: 'none' });
  act(() => page.current.chooseRegion(first));
  act(() => page.current.chooseRegion(second));
  await waitFor(() => expect(page.current.finding.isLoading).toBe(false));
  await allQuiet();
  const previousFinding = page.current.finding;
  expect(previousFinding.search?.region?.name).toBe(second.name);

  act(() => page.current.chooseRegion(second));
  await waitFor(() => expect(page.current.finding.isLoading).toBe(false));
  expect(page.current.finding.stores).toEqual(previousFinding.stores);
});

test('a list that fails can be loaded again, and a card that fails does not affect the list', async () => {
  phone({ place: HERE });
  sandbox.shared.faults.push({ path: STOCK, times: 1, delay: 0, failure: 'empty' });
  const page = await open();
  expect(page.current.finding).toMatchObject({ hasFailed: true, stores: [] });
  await act(async () => page.current.loadMore());
  await waitFor(() => expect(page.current.finding.stores.length).toBeGreaterThan(0));

  sandbox.shared.faults.push({ path: STOCK, times: 1, delay: 0, failure: 'error' });
  await act(async () => page.current.open(page.current.finding.stores[0]));
  await waitFor(() => expect(page.current.finding.card?.hasFailed).toBe(true));
  expect(page.current.finding.hasFailed).toBe(false);
});

const store = (rmsCode: string): StoreStock => readModel(StoreStock, { rmsCode });
const findingOf = (...codes: string[]): Finding => {
  const search = {};
  return core.addPage(core.startSearch(search), search, { stores: codes.map(store), indexToken: '' });
};

test('a card leads back to where it was opened, and ignores answers about other stores', () => {
  const list = findingOf('a', 'b');
  expect(core.goBack(core.openCard(list, list.stores[0])).view).toBe('stores');
  const fromMap = core.openCard(core.showRegions(list), list.stores[0]);
  expect(core.goBack(core.openCard(fromMap, list.stores[1])).view).toBe('regions');
  expect(core.goBack(list).view).toBe('regions');

  const card = core.openCard(list, list.stores[1]);
  expect(core.updateCard(card, 'a', store('a'))).toBe(card);
  expect(core.updateCard(card, 'b').card?.hasFailed).toBe(true);
});

test.each([
  { latitude: '29.33', longitude: '48.07' },
  { address: { latitude: '29.33', longitude: '48.07' } },
])('a store stands on the map, also when its position is written as texts: %j', (position) => {
  const { stores } = readModel(StorePage, { stockData: [position] });
  expect(stores).toMatchObject([{ latitude: 29.33, longitude: 48.07 }]);
});

const address = (json: object): Address => readModel(Address, { regionAreaCode: 'DXB03', ...json });

test.each([
  ['the default address', [{ defaultAddress: true, addressType: 'Home' }], 'discovery:defaultAddress'],
  ['the home address', [{ addressType: 'Home' }], 'discovery:nearHome'],
  [
    'the office address',
    [{ regionAreaCode: 'SHJ01', addressType: 'Home' }, { addressType: 'Work' }],
    'discovery:nearOffice',
  ],
  ['the office address of an old record', [{ addressType: 'Office' }], 'discovery:nearOffice'],
  ['an address without an area', [{ regionAreaCode: '', addressType: 'Home' }], 'discovery:nearHome'],
  ['nothing for another kind of address', [{ addressType: 'Other' }], undefined],
  ['nothing for an address in another area', [{ regionAreaCode: 'SHJ01', addressType: 'Home' }], undefined],
])('the nearest store shows which address it is near to: %s', (_, addresses, text) => {
  expect(addressLabel(addresses.map(address), 'AE-DXB03')).toBe(text);
  expect(addressLabel(addresses.map(address), '')).toBeUndefined();
});
