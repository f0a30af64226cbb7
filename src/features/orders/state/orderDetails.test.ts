import { beforeEach, expect, test } from 'vitest';
import { UNKNOWN_ORDER } from '@/features/orders/services/unknownOrder';
import { AuthService } from '@/features/session/services/AuthService';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';
import { orderToCollect } from '@/testing/orders';
import { phone } from '@/testing/phone';
import { spoilAnswer } from '@/testing/returns';
import { reword } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { newOrders } from '../services/newOrders';
import { OrderActions } from './OrderActions';
import { OrderSelector } from './OrderSelector';

const { email, password } = isHybris ? shoppers.layla : shoppers.kuwaiti;
const other = isHybris ? shoppers.gold : shoppers.fullWallet;

beforeEach(phone.begin);

const state = () => StoreProviderService.getStore().getState();
const load = (orderId: string) =>
  new Promise<boolean>((resolve) =>
    StoreProviderService.getStore().dispatch(
      OrderActions.getOrderDetails({ orderId, callback: ({ status }) => resolve(status) }),
    ),
  );

test('a shopper can open their own orders, but not another shopper’s', async () => {
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const number = orderToCollect(email);
  expect(await load(number)).toBe(true);
  const order = OrderSelector.openedOrder(state());
  expect([order?.code, order?.isCollected, order?.consignments.length]).toEqual([number, true, 1]);

  expect(await load(orderToCollect(other.email))).toBe(false);
  expect(OrderSelector.openedOrder(state())).toBeNull();
  expect(OrderSelector.openedOrderError(state())).toBe(UNKNOWN_ORDER);

  // A service that is down may know the order.
  spoilAnswer('/orders/', 'error');
  expect(await load(number)).toBe(false);
  expect(['', UNKNOWN_ORDER]).not.toContain(OrderSelector.openedOrderError(state()));
});

test('an order’s page keeps its articles when a later answer leaves them out', async () => {
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const number = orderToCollect(email);
  await load(number);
  const listNames = () => OrderSelector.openedOrder(state())?.entries.map(({ productName }) => productName);
  const names = listNames();
  reword(isHybris ? '"entries"' : '"orderItems"', '"other"');
  expect(await load(number)).toBe(true);
  expect(listNames()).toEqual(names);
});

test('an order that doesn’t say whether it waits for a code does so if it did when it was placed', async () => {
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const number = orderToCollect(email);
  reword('"isOtpRequiredForOrder"', '"other"');
  newOrders.note({ [isHybris ? 'code' : 'orderNumber']: number, isOtpRequiredForOrder: true });
  const isCodeNeeded = async () => {
    await load(number);
    return OrderSelector.openedOrder(state())?.isOtpRequiredForOrder;
  };
  expect(await isCodeNeeded()).toBe(true);
  newOrders.noteConfirmed(number);
  expect(await isCodeNeeded()).toBe(false);
});
