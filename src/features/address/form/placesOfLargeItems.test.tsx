import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { LocaleService } from '@/i18n/LocaleService';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { AddressListScreen } from '../screens/AddressListScreen';
import { loadRegions } from '../services/regionPlaces';
import { AddressForm } from './AddressForm';

afterEach(() => LocaleService.setLocale({ country: 'ae' }));

test('a press opens the list of cities for large items at once, while they are still loading', async () => {
  await phone.begin();
  await LocaleService.setLocale({ country: 'sa' });
  const riyadh = (await loadRegions()).find(({ name }) => name === 'Riyadh')!;
  await LocalStorage.set(LocalStorageKeys.SELECTED_GDMS_WAREHOUSE, riyadh.warehouseCode);
  await renderScreen(() => <AddressForm isForLargeItems />, {
    store: phone.store,
    others: { addressList: AddressListScreen },
  });
  const press = (button: HTMLElement | null) => act(async () => void (button && fireEvent.click(button)));
  // Where there are short addresses too, the full one is chosen first.
  await press(screen.queryByTestId('btn_shippingAddress'));
  sandbox.shared.faults.push({ path: 'egions', times: 1, delay: 600, failure: 'none' });
  await press(screen.getByTestId('drpRegion'));
  await screen.findByTestId('btnPickerRegion', undefined, { timeout: 300 });
  screen.getByTestId('loadingSpinner');
  await screen.findByTestId('selectRegion Riyadh');
  await vi.waitFor(() => expect(screen.queryByTestId('loadingSpinner')).toBeNull());
  expect(screen.queryByTestId('selectRegion Jeddah')).toBeNull();
});
