import { fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { I18nService } from '@/i18n/I18nService';
import { readModel } from '@/models/model';
import { StoreModel } from '@/models/StoreModel';
import { isHybris } from '@/root';
import { renderScreen, startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { StoreLocationScreen } from './screens/StoreLocationScreen';
import { defaultStores } from './services/defaultStores';
import { storesInRegion } from './storeList';

beforeEach(async () => {
  await I18nService.init();
  startStore();
});

test('the store locator lists the country’s stores, and offers the regions that have some', async () => {
  await renderScreen(StoreLocationScreen);
  expect((await screen.findAllByTestId('lblStoreName')).length).toBeGreaterThan(3);
  fireEvent.click(screen.getByTestId('ddLocation'));
  expect(await screen.findByText('Ras Al Khaimah')).toBeTruthy();
});

test.runIf(!isHybris)('a region’s stores are found even if its name is written differently', () => {
  const address = { stateProvinceRegion: 'AL-AHMADI' };
  const stores = [readModel(StoreModel, { address })];
  expect(storesInRegion(stores, 'Al Ahmadi')).toEqual(stores);
  expect(storesInRegion(stores, 'Hawalli')).toEqual([]);
});

test.runIf(!isHybris)(
  'stores are listed although the regions are missing, which only filter them',
  async () => {
    sandbox.shared.faults.push({ path: 'locations/regions', times: 1, delay: 0, failure: 'error' });
    await renderScreen(StoreLocationScreen);
    expect((await screen.findAllByTestId('lblStoreName')).length).toBeGreaterThan(3);
  },
);

test.runIf(!isHybris).each(['none', 'empty', 'error'] as const)(
  'a shopper may choose a pickup store, whatever the service says of the present one: %s',
  async (failure) => {
    const { email, password } = shoppers.layla;
    await AuthService.enter(await AuthService.signInWithPassword(email, password));
    sandbox.shared.faults.push({ path: 'default-store', times: 1, delay: 0, failure });
    const { pointOfServicess } = await defaultStores.fetchOffered('ZENTO');
    expect(pointOfServicess.length).toBeGreaterThan(0);
  },
);
