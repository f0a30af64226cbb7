/*
 * Changes the session while an answer is on its way, then releases the answer to see what it
 * leaves behind. The callback given to `holdAnswers` says whether an answer is held, and the
 * function that comes back lets the held ones through. The first test signs a shopper out in
 * between, the second signs a guest in.
 */
import { expect, test, vi } from 'vitest';
import { CartActions } from '@/features/cart/state/CartActions';
import { segmentRequest } from '@/features/content/transform/audience';
import { LoyaltyActions } from '@/features/loyalty/state/LoyaltyActions';
import { OvantiPayActions } from '@/features/ovantiPay/state/OvantiPayActions';
import { CheckoutService } from '@/features/payment/checkout/CheckoutService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { sendCartHome } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { need } from '@/testing/sandbox';
import { holdAnswers } from '@/testing/shop';
import { accountOf, shoppers } from '@/testing/shoppers';
import { AuthService } from './services/AuthService';
import { UserActions } from './state/UserActions';

const shopper = isHybris ? shoppers.gold : shoppers.kuwaiti;

/** Each asks for the shopper's own data. */
const requests: [name: string, send: () => unknown][] = [
  ['profile', () => phone.store.dispatch(UserActions.fetchUserProfile())],
  ['addresses', () => phone.store.dispatch(UserActions.fetchUserAddresses(undefined))],
  ['membership', () => phone.store.dispatch(LoyaltyActions.getLoyalty({}))],
  ['wallet', () => phone.store.dispatch(OvantiPayActions.getOvantiPayBalance(undefined))],
  ['basket', () => phone.store.dispatch(CartActions.getCart({}))],
  ['delivery', phone.askForDelivery],
  ['payment', () => CheckoutService.reloadAndRepriceCart().catch(() => {})],
];

test.each(requests)(
  'the %s: nothing of it stays with the guest if it comes after a sign-out',
  async (_, send) => {
    await LocaleService.setLocale({ country: shopper.country });
    await phone.begin();
    await AuthService.enter(await AuthService.signInWithPassword(shopper.email, shopper.password));
    await sendCartHome(shopper.email);
    await CheckoutService.loadAndRepriceCheckout();
    await allQuiet();

    // The callback reads this variable at each call, so setting it to false lets later answers
    // pass while those held before still wait for `letThrough`.
    let isHeld = true;
    let heldCount = 0;
    const letThrough = holdAnswers(() => {
      if (isHeld) heldCount += 1;
      return isHeld;
    });
    // Not awaited: its answer is held until `letThrough` runs, further down.
    send();
    await allQuiet();
    // Must come before the sign-out, or the answers that the sign-out itself waits for could be
    // held too.
    isHeld = false;
    await AuthService.signOut();
    letThrough();
    await allQuiet();
    // Without a held answer the search below would pass without having tested anything.
    expect(heldCount).toBeGreaterThan(0);
    const { email, lastName, mobile, addresses } = accountOf(shopper);
    const traces = [email, lastName, mobile.number, ...addresses.flatMap(({ id, line1 }) => [id, line1])];
    const data = JSON.stringify([phone.store.getState(), { ...localStorage }]).toLowerCase();
    // Comparing lists makes a failure name the leaked texts. An empty trace would count as found,
    // since every string includes it.
    expect(traces.filter((text) => data.includes(text.toLowerCase()))).toEqual([]);
  },
);

test('pages don’t wait for the segment of a guest who has signed in meanwhile', async () => {
  need('experiments');
  await LocaleService.setLocale({ country: shopper.country });
  await phone.begin();
  await allQuiet();
  let heldCount = 0;
  // Holds the first answer alone: call 1 gives true, call 2 gives false, so the sign-in's own
  // requests go through.
  const answer = holdAnswers(() => {
    heldCount += 1;
    return heldCount === 1;
  });
  phone.store.dispatch(UserActions.fetchUserSegmentation());
  // The sign-in must not start before the guest's request is held.
  await vi.waitFor(() => expect(heldCount).toBe(1));
  await AuthService.enter(await AuthService.signInWithPassword(shopper.email, shopper.password));
  answer();
  await allQuiet();
  expect(segmentRequest.isRunning).toBe(false);
});
