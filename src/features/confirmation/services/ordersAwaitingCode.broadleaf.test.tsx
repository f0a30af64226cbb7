/*
 * Renders the confirmation page and the reminder against the simulated phone to check the code of
 * a guest's order. The first test follows the order's token from the page, through a sign-in and
 * the reminder, to the request for a new code. The second checks the message for a token that no
 * longer opens the order.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { AuthService } from '@/features/session/services/AuthService';
import { orderForCash } from '@/testing/orders';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { OrderCodeReminder } from '../OrderCodeReminder';
import { OrderConfirmationScreen } from '../screens/OrderConfirmationScreen';

/**
 * The names have to match the route that `openPage` asks for: `orderConfirmation` within
 * `basketStack`.
 */
const Stack = createNativeStackNavigator<{ orderConfirmation: undefined }>();
const basketStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="orderConfirmation" component={OrderConfirmationScreen} />
  </Stack.Navigator>
);

test('a new code for a guest’s order is requested with the order’s token, also after a sign-in', async () => {
  await phone.begin();
  const { store } = phone;
  store.dispatch(OrderActions.orderPlaced({ orderNumber: '7', isOtpRequiredForOrder: true }));
  await renderScreen(OrderConfirmationScreen, { store, params: { guestToken: 'of the order' } });
  // Unmounts the first page, so the token has to be kept somewhere outside it to reach the page
  // that the reminder opens.
  cleanup();
  // Set up only now, so that the first recorded call can't come from the page above.
  const sendCode = vi.spyOn(AuthService, 'sendCode');
  const { email, password } = shoppers.kuwaiti;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await renderScreen(OrderCodeReminder, { store, others: { basketStack } });
  fireEvent.click(await screen.findByTestId('btnEnterOrderCode'));
  const resend = await screen.findByTestId('btnResend');
  // The async `act` lets the work that the click starts settle before the call is examined.
  await act(async () => void fireEvent.click(resend));
  // The shopper is signed in by now, yet the request must still carry the token of the guest's
  // order.
  expect(sendCode.mock.calls[0][0].order).toEqual({ orderId: '7', guestToken: 'of the order' });
});

test('a guest whose order no longer opens is told whom to call, not to try again', async () => {
  await phone.begin();
  const { store } = phone;
  const order = { orderNumber: orderForCash(shoppers.kuwaiti.email), isOtpRequiredForOrder: true };
  store.dispatch(OrderActions.orderPlaced(order));
  await renderScreen(OrderConfirmationScreen, { store, params: { guestToken: 'expired' } });
  fireEvent.change(await screen.findByTestId('txtCode1'), { target: { value: '12345' } });
  // More than one element may carry this test ID; the first is pressed.
  await act(async () => void fireEvent.click(screen.getAllByTestId('btnIsSubmitButton')[0]));
  const number = ConfigHelper.getCustomerCarePhoneNumber();
  await waitFor(() => expect(screen.getByTestId('errCode').textContent).toContain(number));
});
