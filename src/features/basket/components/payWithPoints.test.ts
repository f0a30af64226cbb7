import { expect, test } from 'vitest';
import { getTendersAndCodes } from '@/features/cart/models/tenders';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { CheckoutService } from '@/features/payment/checkout/CheckoutService';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';
import { sendCartHome } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { shoppers } from '@/testing/shoppers';
import { payWithPoints } from './payWithPoints';

const shopper = isHybris ? shoppers.gold : shoppers.kuwaiti;
const state = () => StoreProviderService.getStore().getState();

test('points used in the basket are also used in the payment step, and can be removed there', async () => {
  await LocaleService.setLocale({ country: shopper.country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(shopper.email, shopper.password));
  await sendCartHome(shopper.email);
  await Promise.all([payWithPoints(20), payWithPoints(20)]);
  const [paid] = getTendersAndCodes(CartSelector.getBasketData(state())!);
  await sendCartHome(shopper.email);
  await CheckoutService.loadAndRepriceCheckout();
  const { points, total } = CheckoutService.read(state())!;
  expect(paid).toMatchObject({ kind: 'points', amount: points?.used });
  expect(points?.used).toBeCloseTo(20 * points!.pointValue, 3);

  await CheckoutService.payWithPoints(0);
  expect(CheckoutService.read(state())).toMatchObject({
    points: { used: 0 },
    total: expect.closeTo(total + paid.amount, 3),
  });
});
