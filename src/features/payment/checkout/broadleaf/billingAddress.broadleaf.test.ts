import { expect, test } from 'vitest';
import { addressBook } from '@/features/address/book/addressBook';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LocaleService } from '@/i18n/LocaleService';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import { dispatchOrThrow } from '@/store/dispatchAndWait';
import { phone } from '@/testing/phone';
import { shoppers } from '@/testing/shoppers';
import { loadBillingAddress, saveDefaultBillingAddress } from './billingAddress';

test('a billing address may be in another country, and is never offered for delivery', async () => {
  const { email, password, country: home } = shoppers.kuwaiti;
  await LocaleService.setLocale({ country: home });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const loadAddresses = async () => {
    await dispatchOrThrow((callback) => UserActions.fetchUserAddresses({ callback }));
    return {
      deliveries: UserSelector.getUserAddresses(phone.store.getState()).map(
        ({ addressLine1 }) => addressLine1,
      ),
      billing: (await loadBillingAddress())?.addressLine1,
    };
  };
  const { deliveries, billing } = await loadAddresses();
  expect(deliveries).toEqual([billing]);

  const typed = { firstName: 'Fahad', fullName: 'Fahad', addressLine2: 'Gulf Road', regionAreaCode: 'DXB' };
  await saveDefaultBillingAddress(
    readModel(Address, { ...typed, addressLine1: 'Tower 3', regionCode: 'AE' }),
  );
  expect(await loadAddresses()).toEqual({ deliveries, billing: 'Tower 3' });
  const { id, country } = (await loadBillingAddress())!;
  expect(country).toBe('AE');

  // Billing addresses never become delivery addresses, not even in the shop's own country.
  await saveDefaultBillingAddress(
    readModel(Address, { ...typed, id, addressLine1: 'Villa 9', regionCode: 'KW' }),
  );
  expect(await loadAddresses()).toEqual({ deliveries, billing: 'Villa 9' });

  // Any address of the book may be the default for bills.
  const ordinaryAddress = { country: 'KW', regionCode: 'KW-HA', isDefaultBillingAddress: true };
  await addressBook.save(readModel(Address, { ...typed, ...ordinaryAddress, id, addressLine1: 'Villa 31' }));
  expect(await loadAddresses()).toEqual({ deliveries: [...deliveries, 'Villa 31'], billing: 'Villa 31' });
});
