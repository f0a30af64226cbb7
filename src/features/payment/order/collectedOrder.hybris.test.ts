import { expect, test } from 'vitest';
import { OrderSelector } from '@/features/orders/state/OrderSelector';
import { wayCodes } from '@/features/orders/waysToPay';
import { AuthService } from '@/features/session/services/AuthService';
import { sendCartHome } from '@/testing/checkout';
import { deliverBy } from '@/testing/deliverBy';
import { delivery } from '@/testing/delivery';
import { phone } from '@/testing/phone';
import { shoppers } from '@/testing/shoppers';
import { CheckoutService } from '../checkout/CheckoutService';
import { showOutcomeAndUpdateCart } from './showOutcomeAndUpdateCart';

test('the code for a collected order goes to the person who collects it, even if the order has no address', async () => {
  const { email, password } = shoppers.layla;
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  const collector = { customerName: 'Sara', email: 'sara@shopper.example', mobileNumber: '509998877' };
  await deliverBy({ mode: 'point', pointId: delivery.point('ae', true), collector, slots: {} });
  const { ids, total } = CheckoutService.read(phone.store.getState())!;
  const request = { ...ids, total, paymentMode: wayCodes.COD };
  await showOutcomeAndUpdateCart(request, { kind: 'placed', order: { code: '7' } });
  const order = OrderSelector.placedOrder(phone.store.getState());
  expect(order?.deliveryAddress.phoneNumber).toContain(collector.mobileNumber);
  expect(order?.deliveryAddress.firstName).toBe(collector.customerName);
});
