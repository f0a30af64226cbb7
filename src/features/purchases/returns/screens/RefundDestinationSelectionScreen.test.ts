import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { orderRequests } from '@/features/orders/returns/orderRequests';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { RefundDestinationSelectionScreen } from './RefundDestinationSelectionScreen';

const asked = () => sandbox.shared.requests.filter(({ path }) => /refund-?options/.test(path)).length;

test('who could not learn where the money can go may ask again', async () => {
  const { email, password } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  await phone.begin();
  await AuthGateway.enter(await AuthGateway.password(email, password));
  const wish = { orderId: 'unknown', isReturn: true, lines: [] };
  expect((await orderRequests.getRefundOptions(wish))?.status).toBe(false);
  const { orderId } = wish;
  phone.store.dispatch(OrderActions.getRefundOptionsSuccess({ orderId, json: { refundOptions: [] } }));
  await renderScreen(RefundDestinationSelectionScreen, { store: phone.store, params: { wish } });
  for (const times of [2, 3]) {
    const again = await screen.findByTestId('btnRetry');
    await act(async () => void fireEvent.click(again));
    await waitFor(() => expect(asked()).toBe(times));
  }
  await screen.findByTestId('btnRetry');
});
