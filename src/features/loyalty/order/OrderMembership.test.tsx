import { screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Order } from '@/features/orders/models/Order';
import { AuthService } from '@/features/session/services/AuthService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { readModel } from '@/models/model';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { holdBack } from '@/testing/shop';
import { shoppers } from '@/testing/shoppers';
import { LoyaltySelector } from '../state/LoyaltySelector';
import { OrderMembership } from './OrderMembership';

const member = { tierStatus: 'GOLD', pendingTranxCount: 2, processedTranxCount: 3 };
const orders: object[] = isHybris
  ? [
      { totalLoyaltyBasePoints: 50, loyaltyMemberData: member },
      { loyaltyPointsEarned: 50, loyaltyMemberData: member },
    ]
  : [{ totalLoyaltyPoints: 50, internalAttributes: { LOYALTY_TIER_DETAILS: member } }];

test.each(orders)(
  'a member sees the progress to the next tier and the points, whichever the order names, also if the profile comes late: %j',
  async (json) => {
    const letThrough = holdBack(({ url }) => url.includes('/landingPage'));
    const { email, password } = shoppers.gold;
    await phone.begin();
    // Ends only when the profile has come.
    AuthService.enter(await AuthService.signInWithPassword(email, password));
    await waitFor(() => expect(UserSelector.isUserLoggedIn(phone.store.getState())).toBe(true));
    const order = readModel(Order, json);
    await renderScreen(() => <OrderMembership json={json} order={order} isGuestMember={false} />, {
      store: phone.store,
    });
    await waitFor(() => expect(LoyaltySelector.loyalty(phone.store.getState())).toBeTruthy());
    letThrough();
    await screen.findByTestId('tierOrderCard');
    expect(screen.getByTestId('txtOrderPoints').textContent).toContain('50');
  },
);
