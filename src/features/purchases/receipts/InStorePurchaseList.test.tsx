import { act, screen } from '@testing-library/react';
import { test } from 'vitest';
import { reloadMemberAndProfile } from '@/features/loyalty/services/reloadMemberAndProfile';
import { AuthService } from '@/features/session/services/AuthService';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { accountOf, cast, shoppers } from '@/testing/shoppers';
import { InStorePurchaseList } from './InStorePurchaseList';

test('purchases in stores appear as soon as the shopper links a membership', async () => {
  const shopper = isHybris ? shoppers.unlinked : cast.kw.unlinked;
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(shopper.email, shopper.password));
  await renderScreen(InStorePurchaseList, { store: phone.store });
  await screen.findByTestId('btnInStoreAction');
  accountOf(shopper).loyalty.state = 'LINKED';
  act(reloadMemberAndProfile);
  await screen.findAllByTestId(/^receipt_/);
});
