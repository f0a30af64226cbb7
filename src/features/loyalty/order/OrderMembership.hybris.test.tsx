import { screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Order } from '@/features/orders/models/Order';
import { AuthService } from '@/features/session/services/AuthService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { readModel } from '@/models/model';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { holdBack } from '@/testing/shop';
import { shoppers } from '@/testing/shoppers';
import { LoyaltySelector } from '../state/LoyaltySelector';
import { OrderMembership } from './OrderMembership';

test('a member sees the progress to the next tier, also if the order names only base points and the profile comes late', async () => {
  const letThrough = holdBack(({ url }) => url.includes('/landingPage'));
  const { email, password } = shoppers.gold;
  await phone.begin();
  // Ends only when the profile has come.
  AuthService.enter(await AuthService.signInWithPassword(email, password));
  await waitFor(() => expect(UserSelector.isUserLoggedIn(phone.store.getState())).toBe(true));
  const json = {
    subTotal: { value: 250 },
    totalLoyaltyBasePoints: 50,
    loyaltyMemberData: { tierStatus: 'GOLD', pendingTranxCount: 2, processedTranxCount: 3 },
  };
  const order = readModel(Order, json);
  await renderScreen(() => <OrderMembership json={json} order={order} />, { store: phone.store });
  await waitFor(() => expect(LoyaltySelector.loyalty(phone.store.getState())).toBeTruthy());
  letThrough();
  await screen.findByTestId('tierOrderCard');
});
