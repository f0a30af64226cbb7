import { expect, test, vi } from 'vitest';
import { orderedCarts } from '@/features/cart/services/orderedCarts';
import { wayCodes } from '@/features/orders/waysToPay';
import { SystemAlert } from '@/platform/SystemAlert';
import { special } from '@/testing/catalogue';
import { phone, putInBasket } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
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

test.each([
  ['', 'no fault', false],
  [' and the basket could not be read at once', '/carts', false],
  [' and the basket has something else by now', 'no fault', true],
])(
  'products whose cart is gone can be put back at the next start, although their order is unknown%s',
  async (_, path, hasOtherGoods) => {
    const showAlert = vi.spyOn(SystemAlert, 'show').mockReturnValue();
    const addGoodsAgain = vi.spyOn(CheckoutService, 'addGoodsAgain').mockResolvedValue(undefined);
    await phone.begin();
    if (hasOtherGoods) await putInBasket(phone.skuOf(special.standard));
    sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'lost' });
    const appliedVouchers = ['WELCOME10'];
    const ids = { cartId: '2', guid: '2' };
    const request = { ...ids, total: 1, paymentMode: wayCodes.CREDIT_CARD, goods, appliedVouchers };
    await showOutcomeAndUpdateCart(request, { kind: 'unconfirmed' });
    showAlert.mock.lastCall![0].buttons.at(-1)!.onPress!();
    expect(addGoodsAgain).toHaveBeenCalledWith('2', goods, appliedVouchers);
  },
);
