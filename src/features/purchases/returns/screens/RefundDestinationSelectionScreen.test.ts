import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { openLines } from '@/features/orders/returns/openLines';
import { orderRequests } from '@/features/orders/returns/orderRequests';
import { REFUND_TO_WALLET } from '@/features/orders/returns/RefundDestination';
import { readOrder } from '@/features/orders/services/readOrder';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import { NavigationService } from '@/navigation/NavigationService';
import { isHybris } from '@/root';
import { pastOrders } from '@/testing/orders';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { heldOrder } from '@/testing/returns';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { RefundDestinationSelectionScreen } from './RefundDestinationSelectionScreen';

const asked = () => sandbox.shared.requests.filter(({ path }) => /refund-?options/.test(path)).length;

const { email, password } = isHybris ? shoppers.layla : shoppers.kuwaiti;

beforeEach(async () => {
  await phone.begin();
  await AuthGateway.enter(await AuthGateway.password(email, password));
});

test('who could not learn where the money can go may ask again', async () => {
  const wish = { orderId: 'unknown', isReturn: true, lines: [] };
  expect((await orderRequests.getRefundOptions(wish))?.status).toBe(false);
  const { orderId } = wish;
  phone.store.dispatch(OrderActions.getRefundOptions.done({ orderId, json: { refundOptions: [] } }));
  await renderScreen(RefundDestinationSelectionScreen, { store: phone.store, params: { wish } });
  for (const times of [2, 3]) {
    const again = await screen.findByTestId('btnRetry');
    await act(async () => void fireEvent.click(again));
    await waitFor(() => expect(asked()).toBe(times));
  }
  await screen.findByTestId('btnRetry');
});

test.each([
  ['whose membership is closed', 'BLOCKED'],
  ['who is a member without a wallet', 'LINKED'],
])('money that cannot go back becomes credit for a shopper %s', async (_, loyaltyStatus) => {
  const held = heldOrder(email, { standard: 1 });
  held.move('delivered');
  const { number: orderId } = held;
  const order = readOrder(
    (await pastOrders(email)).find(({ order: { number } }) => number === orderId)!.json,
  );
  const [line] = openLines(order, 'return');
  const lines = [{ ...line, quantity: 1, reason: 'DAMAGED', note: '' }];
  const address = readModel(Address, { id: '1', addressLine1: 'Street 1', country: 'KW' });
  const json = { refundOptions: [{ mode: REFUND_TO_WALLET }], loyaltyStatus };
  const wish = { orderId, recordId: order.recordId, isReturn: true, lines, address };
  await orderRequests.getRefundOptions(wish);
  phone.store.dispatch(OrderActions.getRefundOptions.done({ orderId, json }));
  await renderScreen(RefundDestinationSelectionScreen, { store: phone.store, params: { wish } });
  for (const id of ['refundDestinationCredit', 'btnReturnItems']) {
    const button = await screen.findByTestId(id);
    await act(async () => void fireEvent.click(button));
  }
  await waitFor(() => expect(held.returns()).toHaveLength(1));
});

test.runIf(!isHybris)(
  'who has no wallet yet gets one with the membership, and comes back to it',
  async () => {
    const wish = { orderId: 'any', isReturn: true, lines: [] };
    const json = { refundOptions: [{ mode: REFUND_TO_WALLET }], loyaltyStatus: 'LINKED' };
    await orderRequests.getRefundOptions(wish);
    phone.store.dispatch(OrderActions.getRefundOptions.done({ orderId: 'any', json }));
    const others = { loyalty: () => 'The programme' };
    await renderScreen(RefundDestinationSelectionScreen, { store: phone.store, params: { wish }, others });
    for (const id of ['refundDestinationOvantiPay', 'btnReturnItems']) {
      const button = await screen.findByTestId(id);
      await act(async () => void fireEvent.click(button));
    }
    await screen.findByText('The programme');
    expect(asked()).toBe(1);
    await act(async () => NavigationService.navigation?.goBack());
    await waitFor(() => expect(asked()).toBe(2));
  },
);
