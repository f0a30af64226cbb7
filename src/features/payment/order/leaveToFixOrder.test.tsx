import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { DELIVERY_CHANGED } from '@/features/orders/paymentFailures';
import { NavigationService } from '@/navigation/NavigationService';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { renderScreen } from '@/testing/render';
import { leaveToFixOrder } from './leaveToFixOrder';
import type { StepState } from './prepareOrder';

afterEach(cleanup);

function Delivery() {
  const { code, errorMessageCode } = useParams<'shipping'>();
  return <output data-testid="delivery">{[code, errorMessageCode].join()}</output>;
}

function Payment() {
  const navigation = useAppNavigation();
  const step = { navigation, params: { isFromBasket: false } } as StepState;
  const refuse = () => leaveToFixOrder(DELIVERY_CHANGED, step);
  return <button type="button" data-testid="payment" onClick={refuse} />;
}

test('a refusal leads back to the delivery step, which keeps the “buy now” product', async () => {
  await renderScreen(() => null, { others: { shipping: Delivery, payment: Payment } });
  act(() => NavigationService.navigationToScreen('shipping', { code: 'vase' }));
  act(() => NavigationService.navigationToScreen('payment'));
  fireEvent.click(screen.getByTestId('payment'));
  expect(screen.getByTestId('delivery').textContent).toBe(`vase,${DELIVERY_CHANGED}`);
  expect(screen.queryByTestId('payment')).toBeNull();
});
