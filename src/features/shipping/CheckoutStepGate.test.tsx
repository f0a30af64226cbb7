import { cleanup, fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { renderScreen } from '@/testing/render';
import { CheckoutStepGate, useStepFrame } from './CheckoutStepGate';

afterEach(cleanup);

const leave = vi.fn();

function Step() {
  useStepFrame({ title: 'Deliver to', onBackPress: leave });
  return <output data-testid="step" />;
}

const Screen = () => (
  <CheckoutStepGate title="Checkout">
    <Step />
  </CheckoutStepGate>
);

test('a press on the back arrow works although the step opens during the press', async () => {
  let open = () => {};
  const enter = () =>
    new Promise<void>((resolve) => {
      open = resolve;
    });
  await renderScreen(Screen, { params: { enter } });
  const pressed = screen.getByTestId('toBackArrow');
  open();
  await screen.findByTestId('step');
  expect(screen.getByTestId('txtToolbarTitle').textContent).toBe('Deliver to');
  fireEvent.click(pressed);
  expect(leave).toHaveBeenCalledOnce();
});
