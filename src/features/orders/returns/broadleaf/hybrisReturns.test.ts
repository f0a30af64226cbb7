/*
 * Runs one order through its whole life at the Hybris back end: cancel some pieces, deliver the
 * rest, return them, get the refund, then withdraw a return. The steps share one server order and
 * build on each other, so their order and quantities matter. Requests go through orderRequests as
 * in the app, while serverOrder shows what arrived and moves the order on.
 */
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { phone } from '@/testing/phone';
import { heldOrder, refundsOf } from '@/testing/returns';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import type { Order } from '../../models/Order';
import { OrderActions } from '../../state/OrderActions';
import { OrderSelector } from '../../state/OrderSelector';
import { findOpenLines, type ReturnMode } from '../openLines';
import { orderRequests } from '../orderRequests';
import { walletOption } from '../RefundDestination';
import { returnSelection } from '../returnSelection';

const { email, password } = shoppers.kuwaiti;
/**
 * Used both to create the order and to read it, so that the read asks the back end that holds it.
 */
const source = 'hybris';

const read = (orderId: string) =>
  new Promise<Order>((resolve) =>
    phone.store.dispatch(
      OrderActions.getOrderDetails({
        orderId,
        source,
        callback: () => resolve(OrderSelector.openedOrder(phone.store.getState())!),
      }),
    ),
  );

test('an order placed at the Hybris back end is cancelled and returned there', async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const serverOrder = heldOrder(email, { standard: 3, oneSize: 1 }, source);
  const orderId = serverOrder.number;
  let order!: Order;
  // Reads the order anew each time, because every request changes what is open, and keeps it in
  // the outer variable: the request needs the order as it was when its lines were chosen.
  const choose = async (mode: ReturnMode, quantity: number, reason: string) => {
    order = await read(orderId);
    const [first] = findOpenLines(order, mode);
    const selection = returnSelection.toggle(returnSelection.none, first);
    return returnSelection.listChosen(returnSelection.change(selection, first.key, { quantity, reason }), [
      first,
    ]);
  };

  const cancelled = await choose('cancel', 2, 'CHANGED_MIND');
  const { done } = (await orderRequests.send({ order, isReturn: false, lines: cancelled }))!;
  expect(done).toEqual(cancelled);
  // Pairs of entry number and quantity. Of the 3 standard pieces 2 are gone, so exactly 1 is left
  // for the return below.
  expect(serverOrder.cancelled()).toEqual([[0, 2]]);

  serverOrder.move('delivered');
  // The first read after a change may show the order as before.
  await read(orderId);
  const lines = await choose('return', 1, 'DAMAGED');
  const address = readModel(Address, { id: 'holiday home' });
  const request = { order, isReturn: true, lines, address };
  const options = await orderRequests.getRefundOptions(request);
  const option = walletOption(options!);
  // Taken before the return, so that only the difference made by this refund is compared.
  const before = refundsOf(email);
  const { fetch } = sandbox;
  const addresses: string[] = [];
  // Notes the addressId of each call and passes the call on unchanged. Calls without one add an
  // empty text, so the check below looks for the address among the entries instead of comparing
  // the whole list.
  sandbox.fetch = (call) => {
    addresses.push(new URL(call.url).searchParams.get('addressId') ?? '');
    return fetch(call);
  };
  expect((await orderRequests.send({ ...request, option }))?.done).toEqual(lines);
  expect(addresses).toContain('holiday home');
  expect(serverOrder.returns().map(({ items }) => items)).toMatchObject([[{ entry: 0, quantity: 1 }]]);
  serverOrder.moveReturn(0, 'return collected', 'refunded');
  expect(refundsOf(email) - before).toBeCloseTo(option!.totalRefund!, 3);

  // Returned pieces can't be returned again, those of a withdrawn return can.
  expect((await orderRequests.send({ ...request, option }))?.refused).toEqual(lines);
  // The standard pieces are used up by now (2 cancelled, 1 returned), so this choice finds the
  // oneSize piece. After it nothing is open.
  await orderRequests.send({ ...request, option, lines: await choose('return', 1, 'DAMAGED') });
  await dispatchAndWait((callback) => OrderActions.getOrderReturnDetails({ orderId, callback }));
  expect(findOpenLines(await read(orderId), 'return')).toEqual([]);
  // Index 1 is the second return; the first has already been refunded. Withdrawing it opens its
  // one line again.
  await orderRequests.withdraw(orderId, serverOrder.returns()[1].rma);
  expect(findOpenLines(await read(orderId), 'return')).toHaveLength(1);
});
