/*
 * Sends one return of a delivered test order twice, first without a pick-up address and then with
 * one, and reads the stored return back. Only the second send is accepted, and its address comes
 * back as readable text.
 */
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import { phone } from '@/testing/phone';
import { heldOrder } from '@/testing/returns';
import { shoppers } from '@/testing/shoppers';
import { OrderService } from '../services/OrderService';
import { readOrder } from '../services/readOrder';
import { findOpenLines } from './openLines';
import { REFUND_TO_WALLET } from './RefundDestination';
import { ReturnService } from './ReturnService';
import { readReturns } from './readReturns';

test('a return is collected at the chosen address, which includes the block', async () => {
  const { email, password } = shoppers.kuwaiti;
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const serverOrder = heldOrder(email, { standard: 1 });
  serverOrder.move('delivered');
  const order = readOrder(await OrderService.getOrderDetails(serverOrder.number));
  const address = readModel(Address, {
    fullName: 'Dana Rashid',
    addressLine1: 'Villa 9',
    addressLine2: 'Palm Street',
    blockNumber: '4',
    city: 'Fahaheel',
    phoneNumber: '51112233',
  });
  // The order holds one standard piece, so a quantity of 1 asks for all that is open.
  const lines = findOpenLines(order, 'return').map((line) => ({
    ...line,
    quantity: 1,
    reason: 'DAMAGED',
    note: '',
  }));
  const request = {
    order,
    isReturn: true,
    lines,
    option: { mode: REFUND_TO_WALLET } as never,
  };
  // Both sends use the same lines, so the refusal has to come first: it leaves the piece open for
  // the second request.
  expect((await ReturnService.send(request)).refused).toEqual(lines);
  expect((await ReturnService.send({ ...request, address })).done).toEqual(lines);
  const [{ address: pickUpAddress }] = readReturns(await ReturnService.getReturns(serverOrder.number));
  // The number was entered without a dialling code, yet 965 is expected in front of it.
  expect(pickUpAddress.join()).toMatch(/Dana Rashid.*Villa 9.*Block 4, Palm Street.*Fahaheel.*965 51112233/);
});
