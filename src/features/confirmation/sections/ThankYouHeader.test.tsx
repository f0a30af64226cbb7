import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { orderWithVase, pastOrders } from '@/testing/orders';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { OrderConfirmationScreen } from '../screens/OrderConfirmationScreen';

const { email, password, country, firstName, addresses } = isHybris ? shoppers.layla : shoppers.kuwaiti;

test.each([
  ['the member, not the recipient', {}, firstName],
  ['the guest, not the member who has signed in since', { guestToken: 'token' }, 'Huda'],
])('the page thanks %s', async (_, params, name) => {
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const number = orderWithVase(email, {
    delivery: { address: { ...addresses[0], fullName: 'Huda Nasser' } },
    recipient: { name: 'Huda Nasser', email, mobile: '' },
  });
  const { json } = (await pastOrders(email)).find(({ order }) => order.number === number)!;
  phone.store.dispatch(OrderActions.orderPlaced(json as never));
  await renderScreen(OrderConfirmationScreen, { store: phone.store, params });
  expect((await screen.findByTestId('thankYou')).textContent).toContain(`Thank you, ${name}!`);
});
