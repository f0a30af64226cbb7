import { expect, test } from 'vitest';
import { wayCodes } from '@/features/orders/waysToPay';
import type { PlaceOrderRequest } from '@/features/payment/order/PlaceOrderServiceTypes';
import { sentOrders } from '@/features/payment/order/sentOrders';
import { AuthService } from '@/features/session/services/AuthService';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { special } from '@/testing/catalogue';
import { ordersNow, pageOrder } from '@/testing/checkout';
import { delivery } from '@/testing/delivery';
import { phone } from '@/testing/phone';
import { accountOf, shoppers } from '@/testing/shoppers';
import { CartService } from './services/CartService';
import { ordersAwaitingOutcome } from './services/ordersAwaitingOutcome';
import { savedGuestCart } from './services/savedCarts';
import { CartActions } from './state/CartActions';

async function guestOrder(): Promise<PlaceOrderRequest> {
  await phone.begin();
  await phone.settled(phone.add(phone.skuOf(special.standard)));
  const { code: cartId, guid } = (await savedGuestCart())!;
  const [address] = accountOf(shoppers.kuwaiti).addresses;
  Object.assign(delivery.cart(), { delivery: { address }, tenders: [{ kind: 'bank', way: 'knet' }] });
  return { cartId, guid, total: 50, paymentMode: wayCodes.KNET };
}

test.each([
  ['member', pageOrder],
  ['guest', guestOrder],
])(
  'when the app was closed at the bank, the payment of a %s goes on until the next checkout',
  async (_, createOrder) => {
    phone.switchTo('secondForms', 'on');
    const request = await createOrder();
    const leavePayment = sentOrders.listenForOutcome(request.cartId, () => {});
    await sentOrders.send(request, {});
    leavePayment();
    phone.restart();
    await AuthService.restore();
    const order = await ordersAwaitingOutcome.findByCart(request.cartId);
    await ordersAwaitingOutcome.update(order!, { told: 'notOrdered' });

    const { entries } = await CartService.mergeOrOpen('FULL');
    expect(entries).not.toEqual([]);
    expect(ordersNow()).toMatchObject([{ payments: [{ state: 'on hold' }] }]);

    const { cartId } = request;
    const checkout = await dispatchAndWait((callback) =>
      CartActions.getShippingDetails({ cartId, callback }),
    );
    expect(checkout).toMatchObject({ status: true });
    expect(ordersNow()).toMatchObject([{ payments: [] }]);
  },
);
