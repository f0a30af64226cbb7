import { expect, test, vi } from 'vitest';
import { orderedCarts } from '@/features/cart/services/orderedCarts';
import { wayCodes } from '@/features/orders/waysToPay';
import { SystemAlert } from '@/platform/SystemAlert';
import { phone } from '@/testing/phone';
import { CheckoutService } from '../checkout/CheckoutService';
import { alertEnding, showOutcomeAndUpdateCart } from './showOutcomeAndUpdateCart';

const goods = [{ code: '1', quantity: 1 }];

test('products are put back into the basket, unless their order has turned up meanwhile', () => {
  const showAlert = vi.spyOn(SystemAlert, 'show').mockReturnValue();
  const addGoodsAgain = vi.spyOn(CheckoutService, 'addGoodsAgain').mockResolvedValue(undefined);
  alertEnding({ cartId: '1' }, { kind: 'unconfirmed' }, goods);
  const [{ buttons }] = showAlert.mock.lastCall!;
  const putBack = () => buttons.at(-1)!.onPress!();
  putBack();
  orderedCarts.add('1');
  putBack();
  expect(addGoodsAgain).toHaveBeenCalledTimes(1);
});

test('products whose cart is gone can be put back at the next start, although their order is unknown', async () => {
  const showAlert = vi.spyOn(SystemAlert, 'show').mockReturnValue();
  const addGoodsAgain = vi.spyOn(CheckoutService, 'addGoodsAgain').mockResolvedValue(undefined);
  await phone.begin();
  const appliedVouchers = ['WELCOME10'];
  const ids = { cartId: '2', guid: '2' };
  const request = { ...ids, total: 1, paymentMode: wayCodes.CREDIT_CARD, goods, appliedVouchers };
  await showOutcomeAndUpdateCart(request, { kind: 'unconfirmed' });
  showAlert.mock.lastCall![0].buttons.at(-1)!.onPress!();
  expect(addGoodsAgain).toHaveBeenCalledWith('2', goods, appliedVouchers);
});
