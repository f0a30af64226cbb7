/*
 * Checks how the loading of orders, store purchases and addresses copes with answers of the kinds
 * "error", "empty" and "null". Before each test a shopper signs in; the test then puts a fault
 * into the sandbox's shared list and calls the same services that the app uses.
 */
import { beforeEach, describe, expect, test } from 'vitest';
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

type Call = [what: string, path: string, call: (order: string) => Promise<unknown>];

const loadOrders = () => openHistory().load(0, '240');

/**
 * The order history is not in this list because it rejects only for "error". For "empty" and
 * "null" it resolves to an empty listing, which the last test covers.
 */
const calls: Call[] = [
  ['an order', '/orders', (order) => OrderService.getOrderDetails(order)],
  ['purchases in stores', '/store', () => ReceiptService.getPage(0, '')],
  [
    'addresses',
    '/addresses',
    () => dispatchOrThrow((callback) => UserActions.fetchUserAddresses({ callback })),
  ],
];

beforeEach(async () => {
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
});

describe.each<['error' | 'empty' | 'null', Call[]]>([
  ['error', [['the orders', '/orders', loadOrders], ...calls]],
  ['empty', calls],
  ['null', calls],
])('an answer of the kind "%s"', (failure, failingCalls) => {
  test.each(failingCalls)('is a failure to load %s', async (_, path, call) => {
    const { number } = heldOrder(email, { standard: 1 });
    // Infinity keeps the fault in place however often the path is requested, so a repeated request
    // cannot get past it.
    sandbox.shared.faults.push({ path, times: Infinity, delay: 0, failure });
    await expect(call(number)).rejects.toThrow();
    // With the fault gone the same call has to succeed, which shows that a failure is not
    // remembered.
    sandbox.shared.faults.length = 0;
    await expect(call(number)).resolves.not.toThrow();
  });
});

test.each(['empty', 'null'] as const)(
  'an answer of the kind "%s" says that there are no orders',
  async (failure) => {
    // The shopper holds an order, so the empty listing comes from the fault and not from an
    // account without purchases.
    heldOrder(email, { standard: 1 });
    sandbox.shared.faults.push({ path: '/orders', times: 1, delay: 0, failure });
    expect(await loadOrders()).toMatchObject({ items: [], totalHits: 0, isIncomplete: false });
  },
);
