import { expect, test } from 'vitest';
import { sentOrders } from '@/features/payment/order/sentOrders';
import { AuthService } from '@/features/session/services/AuthService';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { guestOrder, ordersNow, pageOrder } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { CartService } from './services/CartService';
import { ordersAwaitingOutcome } from './services/ordersAwaitingOutcome';
import { CartActions } from './state/CartActions';

test.each([
  ['member', pageOrder],
  ['guest', () => guestOrder(false)],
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
