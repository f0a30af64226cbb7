import { afterEach, beforeEach, expect, test } from 'vitest';
import type { CountryCode } from '@/config/countries';
import { areaChoice } from '@/features/address/area/areaChoice';
import { areaStorage } from '@/features/address/services/areaStorage';
import { findArea } from '@/features/address/services/regionPlaces';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { fetchFastDelivery } from '@/features/listing/tiles/fetchFastDelivery';
import { LocaleService } from '@/i18n/LocaleService';
import { readModel } from '@/models/model';
import { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import { special } from '@/testing/catalogue';
import { phone } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';

const [colour] = special.storeFulfilled.colours;
const { sku } = colour.skus[0];

const stockRequests = () =>
  sandbox.shared.requests.map(({ path }) => path).filter((path) => /stock|inventory/i.test(path));

/** Each returns the area that it uses, or the requests that it sends for the area's store. */
const readers: [name: string, read: () => Promise<unknown>][] = [
  ['the strip above the pages', async () => AreaSelectionSelector.getAreaName(phone.store.getState())],
  ['a new address', async () => (await areaStorage.readPlaceOfNextAddress()).code],
  [
    'a listing',
    async () => {
      await fetchFastDelivery([readModel(SearchProduct, { id: sku, skuList: [sku] })]);
      return stockRequests().join();
    },
  ],
];

async function startIn(country: CountryCode): Promise<void> {
  await LocaleService.setLocale({ country });
  await phone.begin();
  await areaChoice.restore();
  sandbox.shared.requests.length = 0;
}

beforeEach(() => localStorage.clear());
afterEach(() => LocaleService.setLocale({ country: 'ae' }));

const ways: [CountryCode, CountryCode, string][] = isHybris
  ? [
      ['ae', 'sa', 'DXB03'],
      ['sa', 'ae', 'RUH01'],
    ]
  : [
      ['kw', 'bh', 'HAW01'],
      ['bh', 'kw', 'CAP01'],
    ];

test.each(ways.flatMap((way) => readers.map(([name, read]) => [...way, name, read] as const)))(
  'after a change from %s to %s, the former area %s is not used by %s',
  async (here, there, code, _, read) => {
    await startIn(here);
    await areaChoice.choose((await findArea(code))!);
    sandbox.shared.requests.length = 0;
    expect(await read()).toBeTruthy();
    await startIn(there);
    expect(await read()).toBe('');
    await startIn(here);
    expect(await read()).toBeTruthy();
  },
);
