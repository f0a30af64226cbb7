/*
 * Follows a member with a new tier through the account page: the onboarding greeting, the tour
 * card and the step about offers. openAccount sets the country and a launch count, signs in and
 * only then renders the page, so a test can slip work in between through its second argument. The
 * tests then click buttons and compare what is on screen with the record in the test back end.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { LoyaltyActions } from '@/features/loyalty/state/LoyaltyActions';
import { OffersService } from '@/features/partnerOffers/services/OffersService';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { holdBack } from '@/testing/shop';
import { accountOf, cast } from '@/testing/shoppers';
import { MyAccountScreen } from './screens/MyAccountScreen';

const { promoted } = isHybris ? cast.ae : cast.kw;
const press = async (testId: string) => {
  const button = await screen.findByTestId(testId);
  await act(async () => fireEvent.click(button));
};

async function openAccount({ country, email, password } = promoted, before = async () => {}): Promise<void> {
  await LocaleService.setLocale({ country });
  await phone.begin();
  await LocalStorage.set(LocalStorageKeys.ACCOUNT_TOUR_LAUNCHES, 3);
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  // Runs while the member is signed in but the page is not yet rendered, the one moment at which
  // data can be loaded ahead of the page.
  await before();
  await renderScreen(MyAccountScreen, { store: phone.store });
}

test.each([true, false])(
  'a member with a new tier gets one greeting and then the tour, with offers loaded: %s',
  async (hasOffers) => {
    const { getOffers } = OffersService;
    // The service object is shared by the whole test file, so the original method is kept above
    // and put back at the end for the next case.
    if (!hasOffers) OffersService.getOffers = async () => Promise.reject(new Error('down'));
    await openAccount();
    // The matching request is held until letThrough is called. The greeting must therefore be gone
    // right after the click, without waiting for the back end, while onboardingDue turns false
    // only later.
    const letThrough = holdBack(({ url }) => /tier-?onboarding/i.test(url));
    await press('btnCloseOnboarding');
    expect(screen.queryByTestId('tierOnboarding')).toBeNull();
    letThrough();
    await waitFor(() => expect(accountOf(promoted).loyalty.onboardingDue).toBe(false));
    await screen.findByTestId('tierTour-card');
    if (hasOffers) await screen.findByTestId('tierOffers');
    await press('btnNextStep');
    // Without offers this step must not appear, and findByTestId proves that by rejecting once its
    // 500 ms are over.
    const next = () => screen.findByTestId('tierTour-offers', {}, { timeout: 500 });
    if (hasOffers) await next();
    else await expect(next()).rejects.toThrow();
    expect(screen.queryByTestId('tierTour-card')).toBeNull();
    OffersService.getOffers = getOffers;
  },
);

test('a sign-out ends the member’s tour', async () => {
  await openAccount();
  await press('btnCloseOnboarding');
  await screen.findByTestId('tierTour-card');
  await act(async () => {
    await AuthService.signOut();
  });
  await screen.findByTestId('btnSignIn');
  expect(screen.queryByTestId('tierTour-card')).toBeNull();

  await act(async () => {
    await AuthService.enter(await AuthService.signInWithPassword(promoted.email, promoted.password));
  });
  // The offers show that the page has its member content again; checked earlier, the missing card
  // would prove nothing.
  await screen.findByTestId('tierOffers');
  expect(screen.queryByTestId('tierTour-card')).toBeNull();
});

test('a member whose record is loaded before the page opens gets the tour, too', async () => {
  const member = isHybris ? cast.ae.gold : cast.kw.gold;
  await openAccount(member, async () => {
    await dispatchAndWait((callback) => LoyaltyActions.getLoyalty({ callback }));
  });
  await screen.findByTestId('tierTour-card');
});
