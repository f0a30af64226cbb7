/*
 * Checks where a return is collected, and whether goods open up again after a missed collection.
 * Both tests bring a new order to "delivered", then read the returns from the back end, so they
 * see what it has stored and not just what was sent.
 */
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import { phone } from '@/testing/phone';
import { heldOrder } from '@/testing/returns';
import { reword } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { OrderService } from '../services/OrderService';
import { readOrder } from '../services/readOrder';
import { findOpenLines } from './openLines';
import { ReturnService } from './ReturnService';
import { readReturns } from './readReturns';
import { showSentPieces } from './sentPieces';

test('a return is collected at the chosen address, or else where the order was delivered', async () => {
  const { email, password, addresses } = shoppers.layla;
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const [brought, chosen] = addresses;
  // Undefined stands for no chosen address. Each round needs its own order, because the return of
  // the first round uses up its only piece.
  for (const place of [undefined, chosen]) {
    const serverOrder = heldOrder(email, { standard: 1 });
    serverOrder.move('delivered');
    const order = readOrder(await OrderService.getOrderDetails(serverOrder.number));
    const [line] = findOpenLines(order, 'return');
    const { done } = await ReturnService.send({
      order,
      isReturn: true,
      lines: [{ ...line, quantity: 1, reason: 'DAMAGED', note: '' }],
      address: place && readModel(Address, { id: place.id }),
    });
    expect(done).toHaveLength(1);
    const [{ address }] = readReturns(await ReturnService.getReturns(serverOrder.number));
    // The request names the address by id alone, so finding line1 here shows that the id led to
    // the full address.
    expect(address.join()).toContain((place ?? brought).line1);
  }
});

test.each([
  ['Not picked up', true],
  ['Nobody was there', false],
])(
  'goods can be returned again after a missed pick-up that is called "%s", and marked as failed: %s',
  async (words, hasFailed) => {
    const { email, password } = shoppers.layla;
    await phone.begin();
    await AuthService.enter(await AuthService.signInWithPassword(email, password));
    const { number, move, askReturn, moveReturn } = heldOrder(email, { standard: 1 });
    move('delivered');
    askReturn();
    moveReturn(0, 'return not fetched');
    // This wording is the only difference between the two cases, so hasFailed has to hinge on it.
    reword('Pick-up failed', words);
    const returns = readReturns(await ReturnService.getReturns(number));
    const order = showSentPieces(readOrder(await OrderService.getOrderDetails(number)), {}, returns);
    // One line is open in both cases: offering the goods again doesn't depend on the failed mark.
    expect([returns[0].hasFailed, findOpenLines(order, 'return').length]).toEqual([hasFailed, 1]);
  },
);
