import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { special } from '@/testing/catalogue';
import { phone } from '@/testing/phone';
import { cast } from '@/testing/shoppers';
import { CheckoutService } from './CheckoutService';

test('a basket with only a gift card lacks no place to deliver to', async () => {
  const { email, password, country } = cast.kw.firstCardExpired;
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await phone.read();
  await CheckoutService.loadAndRepriceCheckout();
  const checkout = CheckoutService.read(phone.store.getState())!;
  expect(checkout.cart.entries.map(({ productName }) => productName)).toEqual([special.giftCard.name.en]);
  expect(checkout.isPlaceMissing).toBe(false);
});
