import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { Order } from '@/features/orders/models/Order';
import { findOpenLines } from '@/features/orders/returns/openLines';
import { OrderRefundDestinationDetails, REFUND_TO_WALLET } from '@/features/orders/returns/RefundDestination';
import { readOrder } from '@/features/orders/services/readOrder';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { OrderSelector } from '@/features/orders/state/OrderSelector';
import { AuthService } from '@/features/session/services/AuthService';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import { NavigationService } from '@/navigation/NavigationService';
import { isHybris } from '@/root';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { allQuiet } from '@/testing/allQuiet';
import { pastOrders } from '@/testing/orders';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { heldOrder, spoilAnswer } from '@/testing/returns';
import { need, sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { RefundDestinationSelectionScreen } from './RefundDestinationSelectionScreen';

const countOptionRequests = () =>
  sandbox.shared.requests.filter(({ path }) => /refund-?options/.test(path)).length;

const { email, password } = isHybris ? shoppers.layla : shoppers.kuwaiti;

const optionsOf = (json: object) => readModel(OrderRefundDestinationDetails, json);

beforeEach(async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
});

const toWallet = { refundOptions: [{ mode: REFUND_TO_WALLET }] };

test.each<[string, object]>([
  ['whose membership is blocked', { ...toWallet, loyaltyStatus: 'BLOCKED' }],
  ['who is a member without a wallet', { ...toWallet, loyaltyStatus: 'LINKED' }],
  ['who is offered no destination', {}],
])('a refund becomes credit for a shopper %s, and the goods aren’t offered again', async (_, options) => {
  const serverOrder = heldOrder(email, { standard: 1 });
  serverOrder.move('delivered');
  const { number: orderId } = serverOrder;
  const order = readOrder(
    (await pastOrders(email)).find(({ order: { number } }) => number === orderId)!.json,
  );
  const [line] = findOpenLines(order, 'return');
  const lines = [{ ...line, quantity: 1, reason: 'DAMAGED', note: '' }];
  const address = readModel(Address, { id: '1', addressLine1: 'Street 1', country: 'KW' });
  const params = {
    request: { order, isReturn: true, lines, address },
    options: optionsOf(options),
  };
  await renderScreen(RefundDestinationSelectionScreen, { store: phone.store, params });
  for (const id of ['refundDestinationCredit', 'btnReturnItems']) {
    const button = await screen.findByTestId(id);
    await act(async () => void fireEvent.click(button));
  }
  await waitFor(() => expect(serverOrder.returns()).toHaveLength(1));
  await dispatchAndWait((callback) => OrderActions.getOrderDetails({ orderId, callback }));
  expect(findOpenLines(OrderSelector.openedOrder(phone.store.getState())!, 'return')).toEqual([]);
});

test.runIf(!isHybris)(
  'choosing a missing wallet opens the loyalty programme; going back loads the options again, until that succeeds',
  async () => {
    const params = {
      request: { order: new Order(), isReturn: true, lines: [] },
      options: optionsOf({ ...toWallet, loyaltyStatus: 'LINKED' }),
    };
    const others = { loyalty: () => 'The programme' };
    spoilAnswer('refund-options', 'lost');
    await renderScreen(RefundDestinationSelectionScreen, { store: phone.store, params, others });
    for (const id of ['refundDestinationOvantiPay', 'btnReturnItems']) {
      const button = await screen.findByTestId(id);
      await act(async () => void fireEvent.click(button));
    }
    await screen.findByText('The programme');
    expect(countOptionRequests()).toBe(0);
    await act(async () => NavigationService.navigation?.goBack());
    await waitFor(() => expect(countOptionRequests()).toBe(1));
    const retryButton = await screen.findByTestId('btnRetry');
    await act(async () => void fireEvent.click(retryButton));
    await waitFor(() => expect(countOptionRequests()).toBe(2));
  },
);

test.each([
  ['the editors’ ways to reach us', true, 'How can we help you?'],
  ['the form for writing to us, if editors have written none', false, 'The form'],
])('a shopper whose membership is blocked gets %s', async (_, isWritten, text) => {
  if (isWritten) need('contactPage');
  const params = {
    request: { order: new Order(), isReturn: true, lines: [] },
    options: optionsOf({ ...toWallet, loyaltyStatus: 'BLOCKED' }),
  };
  const others = { writeToUs: () => 'The form' };
  await renderScreen(RefundDestinationSelectionScreen, { store: phone.store, params, others });
  const link = await screen.findByTestId('btnNeedHelp');
  await allQuiet();
  await act(async () => void fireEvent.click(link));
  await screen.findByText(text);
  if (!isWritten) return;
  await act(async () => void fireEvent.click(screen.getByText('Write to us')));
  await screen.findByText('The form');
});
