/*
 * Checks that tier benefits which arrive after the greeting was drawn still appear in it. The test
 * holds the benefits' request back, signs in, draws the greeting, and only then lets the answer
 * through.
 */
import { act, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { TierGreeting } from '@/features/loyalty/onboarding/TierGreeting';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { holdBack } from '@/testing/shop';
import { cast } from '@/testing/shoppers';
import { loadTierBenefits } from './loadTierBenefits';

const { email, password, country } = (isHybris ? cast.ae : cast.kw).promoted;

test('benefits that load late are still added to the greeting for a new tier', async () => {
  await LocaleService.setLocale({ country });
  await phone.begin();
  // Has to come before loadTierBenefits, or the request would already be on its way.
  const letThrough = holdBack(({ url }) => url.includes('tierdetails'));
  const loaded = loadTierBenefits();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await renderScreen(TierGreeting, { store: phone.store });
  const greeting = await screen.findByTestId('tierOnboarding');
  expect(greeting.textContent).not.toContain('more points');
  // Waits for the whole load inside act, so React has drawn the store's change before the text is
  // read again.
  await act(async () => {
    letThrough();
    await loaded;
  });
  expect(greeting.textContent).toContain('10% more points');
});
