import { expect, test, vi } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { getKitCalls } from '@/testing/kits';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { accountOf, shoppers } from '@/testing/shoppers';
import { CbccLandingScreen } from './CbccLandingScreen';

test('a card holder who comes from a push message is reported as a card holder', async () => {
  const { email, password } = shoppers.cardHolder;
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  phone.restart();
  await AuthService.restore();
  await renderScreen(CbccLandingScreen, { store: phone.store });
  const pageViews = () =>
    getKitCalls('GoogleAnalytics').filter(({ facts }) => facts[0] === 'landingpage_viewed');
  await vi.waitFor(() => expect(pageViews()).toHaveLength(1));
  expect(pageViews()[0].facts[1]).toMatchObject({
    existing_cobrand_customer: true,
    customerTier: 'GOLD',
    ovanti_id: accountOf(shoppers.cardHolder).loyalty.cardNumber,
    entry_from: 'crm_push_notification',
  });
});
