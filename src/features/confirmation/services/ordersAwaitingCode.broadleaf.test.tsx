import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { AuthService } from '@/features/session/services/AuthService';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { OrderConfirmationScreen } from '../screens/OrderConfirmationScreen';
import { ordersAwaitingCode } from './ordersAwaitingCode';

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
  cleanup();
  const sendCode = vi.spyOn(AuthService, 'sendCode');
  const { email, password } = shoppers.kuwaiti;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await renderScreen(() => null, { store, others: { basketStack } });
  await act(ordersAwaitingCode.openFirst);
  await act(async () => void fireEvent.click(screen.getByTestId('btnResend')));
  expect(sendCode.mock.calls[0][0].order).toEqual({ orderId: '7', guestToken: 'of the order' });
});
