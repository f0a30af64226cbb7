import { describe, expect, test } from 'vitest';
import { OrderService } from '@/features/orders/services/OrderService';
import { openHistory } from '@/features/orders/services/orderHistory';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { dispatchOrThrow } from '@/store/dispatchAndWait';
import { phone } from '@/testing/phone';
import { heldOrder } from '@/testing/returns';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { ReceiptService } from './receipts/ReceiptService';

const { email, password, country } = isHybris ? shoppers.layla : shoppers.kuwaiti;

const calls: [what: string, path: string, call: (order: string) => Promise<unknown>][] = [
  ['the orders', '/orders', () => openHistory().load(0, '240')],
  ['an order', '/orders', (order) => OrderService.getOrderDetails(order)],
  ['purchases in stores', '/store', () => ReceiptService.getPage(0, '')],
  [
    'addresses',
    '/addresses',
    () => dispatchOrThrow((callback) => UserActions.fetchUserAddresses({ callback })),
  ],
];

describe.each(['error', 'empty', 'null'] as const)('an answer of the kind "%s"', (failure) => {
  test.each(calls)('is a failure to load %s', async (_, path, call) => {
    await LocaleService.setLocale({ country });
    await phone.begin();
    await AuthService.enter(await AuthService.signInWithPassword(email, password));
    const { number } = heldOrder(email, { standard: 1 });
    sandbox.shared.faults.push({ path, times: Infinity, delay: 0, failure });
    await expect(call(number)).rejects.toThrow();
    sandbox.shared.faults.length = 0;
    await expect(call(number)).resolves.not.toThrow();
  });
});
