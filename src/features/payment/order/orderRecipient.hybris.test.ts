import { expect, test } from 'vitest';
import { OrderSelector } from '@/features/orders/state/OrderSelector';
import { wayCodes } from '@/features/orders/waysToPay';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { sendCartHome } from '@/testing/checkout';
import { deliverBy } from '@/testing/deliverBy';
import { delivery } from '@/testing/delivery';
import { phone } from '@/testing/phone';
import { shoppers } from '@/testing/shoppers';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { CheckoutService } from '../checkout/CheckoutService';
import { showOutcomeAndUpdateCart } from './showOutcomeAndUpdateCart';

const { email, password, mobile } = shoppers.layla;

async function collect(): Promise<string> {
  const collector = { customerName: 'Sara', email: 'sara@shopper.example', mobileNumber: '509998877' };
  await deliverBy({ mode: 'point', pointId: delivery.point('ae', true), collector, slots: {} });
  return `Sara ${collector.mobileNumber}`;
}

async function bringHome(): Promise<string> {
  await dispatchAndWait((callback) => UserActions.fetchUserAddresses({ callback }));
  const [address] = UserSelector.getUserAddresses(phone.store.getState());
  await deliverBy({ mode: 'home', address, slots: {} });
  return `${address.firstName} ${mobile.number}`;
}

test.each([
  ['who collects it', collect],
  ['to whom it is brought', bringHome],
])('the code for an order goes to the person %s, even if the order has no address', async (_, deliver) => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  const recipient = await deliver();
  const { ids, total } = CheckoutService.read(phone.store.getState())!;
  const request = { ...ids, total, paymentMode: wayCodes.COD };
  await showOutcomeAndUpdateCart(request, { kind: 'placed', order: { code: '7' } });
  const { firstName, phoneNumber } = OrderSelector.placedOrder(phone.store.getState())!.deliveryAddress;
  expect(`${firstName} ${PhoneNumberUtils.removeIsdCodeFrom(phoneNumber)}`).toBe(recipient);
});
