/*
 * Runs the membership screen, the account's section and the link from a product tile against a
 * sandbox server. Each test begins the phone, then arranges what the server will answer or signs a
 * shopper in, and only then renders or navigates, because the screen starts its requests as soon
 * as it mounts. Shoppers come in two kinds: one whose profile has a membership and one whose
 * profile has none. Navigation is replaced by spies where a test needs to see where the shopper
 * would go.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { configuration } from '@/config/configuration';
import { AuthService } from '@/features/session/services/AuthService';
import type { AuthOpener } from '@/features/signIn/finishAuthJourney';
import { currentScreen } from '@/navigation/mover';
import { NavigationService } from '@/navigation/NavigationService';
import { openProduct } from '@/navigation/openProduct';
import { allQuiet } from '@/testing/allQuiet';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { holdBack } from '@/testing/shop';
import { shoppers } from '@/testing/shoppers';
import { CrestleSection } from './CrestleSection';
import { CrestleMembershipScreen } from './screens/CrestleMembershipScreen';

test('the membership can be bought after a retry of its failed page', async () => {
  await phone.begin();
  // The fault is used up by one call: the first load fails and the retry gets the real answer.
  sandbox.shared.faults.push({ path: 'crestlebenefits', times: 1, delay: 0, failure: 'error' });
  await renderScreen(CrestleMembershipScreen, { store: phone.store });
  const again = await screen.findByRole('button', { name: /try again|retry/i });
  // Checked before the retry, so the button found at the end must come from the second load.
  expect(screen.queryByTestId('btnJoinCrestle')).toBeNull();
  await act(async () => void fireEvent.click(again));
  await screen.findByTestId('btnJoinCrestle');
});

// The third column is a test id or a text. Day-first dates are chosen to expose a wrong reading:
// 31/12/2020 has no month 31, and 05/01/2099 with day and month swapped would show as 01/05/2099.
test.each([
  ['has ended can be bought again', '2020-01-31', 'btnJoinCrestle'],
  ['ended on a day in another form can be bought again', '31/12/2020', 'btnJoinCrestle'],
  ['lasts shows its end', '2099-01-31', '31/01/2099'],
  ['lasts shows its end in another form, too', '05/01/2099', '05/01/2099'],
])('a membership that %s', async (_, crestleEndDate, idOrText) => {
  await phone.begin();
  await renderScreen(CrestleMembershipScreen, { store: phone.store, params: { crestleEndDate } });
  await waitFor(() =>
    expect(screen.queryByTestId(idOrText) ?? screen.queryByText(new RegExp(idOrText))).toBeTruthy(),
  );
});

/** The customer service answers with this end of the membership, or without any. */
function changeEndDate(crestleEndDate?: string): void {
  const { fetch } = sandbox;
  sandbox.fetch = async (request) => {
    const answer = await fetch(request);
    // The query is cut off first, and the address must end after the customer's id, so calls to
    // anything below a customer pass unchanged.
    if (!/\/customers\/[^/]+$/.test(request.url.split('?')[0])) return answer;
    // JSON leaves out undefined values, so without an argument the answer has no crestleEndDate at
    // all, even if the real one had it.
    return Response.json({ ...(await answer.json()), crestleEndDate });
  };
}

test.each([
  ['was bought on another phone', shoppers.kuwaiti, '2099-01-31'],
  ['one answer doesn’t name', shoppers.crestle, undefined],
])('a membership that %s is not offered again', async (_, { email, password }, endDate) => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  // Fills the store with the unchanged profile. The screen reloads it on mounting and then gets
  // the changed answer, so the first row gains a date and the second must keep the one it had.
  await AuthService.reloadProfile();
  changeEndDate(endDate);
  await renderScreen(CrestleMembershipScreen, { store: phone.store });
  // The queries below don't wait, so the reload must be over before they look.
  await allQuiet();
  expect(screen.queryByTestId('crestleCard')).toBeTruthy();
  expect(screen.queryByTestId('btnJoinCrestle')).toBeNull();
});

test.each([
  ['members their card', shoppers.crestle, 'crestleCard'],
  ['other shoppers an invitation', shoppers.kuwaiti, 'crestleBenefits'],
])('the account shows %s', async (_, { email, password }, shownId) => {
  await phone.begin();
  configuration.change({ isCrestleEnabled: true });
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await AuthService.reloadProfile();
  await renderScreen(CrestleSection, { store: phone.store });
  await screen.findByTestId(shownId);
  // Both ids begin with "crestle", so a single match proves that the card and the invitation don't
  // appear together.
  expect(screen.queryAllByTestId(/^crestle/)).toHaveLength(1);
});

test.each([
  ['with a membership sees it instead of buying another one', shoppers.crestle, true],
  ['without a membership goes on to buy it', shoppers.kuwaiti, false],
])('a guest who signs in to an account %s', async (_, { email, password }, isMember) => {
  await phone.begin();
  await renderScreen(CrestleMembershipScreen, { store: phone.store });
  const navigate = vi.spyOn(NavigationService, 'navigationToScreen').mockImplementation(() => {});
  const push = vi.spyOn(currentScreen, 'push').mockImplementation(() => {});
  fireEvent.click(await screen.findByTestId('btnJoinCrestle'));
  // The sign-in screen never opens here. The test takes the callback that was handed to it and
  // later reports the outcome itself.
  const [, { params }] = navigate.mock.lastCall as unknown as [string, { params: AuthOpener }];
  expect(push).not.toHaveBeenCalled();
  // The shopper must be signed in before the outcome is reported, since what follows depends on
  // that shopper's membership.
  await act(async () => AuthService.enter(await AuthService.signInWithPassword(email, password)));
  await act(async () => params.onOutcome?.('signed in'));
  await allQuiet();
  expect(screen.queryAllByTestId('crestleCard')).toHaveLength(isMember ? 1 : 0);
  expect(push.mock.calls.map(([route]) => route)).toEqual(isMember ? [] : ['productDetails']);
});

test('a shopper whose membership is read late doesn’t go on to buy another one', async () => {
  await phone.begin();
  const { email, password } = shoppers.kuwaiti;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await AuthService.reloadProfile();
  // The store already holds a profile without a membership; only the screen's own reload can bring
  // the new date.
  changeEndDate('2099-01-31');
  const letThrough = holdBack(({ url }) => /\/customers\/[^/]+$/.test(url.split('?')[0]));
  await renderScreen(CrestleMembershipScreen, { store: phone.store });
  const push = vi.spyOn(currentScreen, 'push').mockImplementation(() => {});
  // Pressed while the customer's answer is still held back, so the screen offers the membership in
  // good faith.
  fireEvent.click(await screen.findByTestId('btnJoinCrestle'));
  letThrough();
  await screen.findByTestId('crestleCard');
  await allQuiet();
  expect(push).not.toHaveBeenCalled();
});

test('a tile of the membership opens the page that knows whether the shopper has one', async () => {
  await phone.begin();
  const push = vi.spyOn(currentScreen, 'push').mockImplementation(() => {});
  const [code, name] = [ConfigHelper.getCrestleProductId(), 'Membership'];
  openProduct({ code, name }, { from: 'Search' });
  // One push with the route alone: the tile leads to the membership's page, not to product
  // details.
  expect(push.mock.calls).toEqual([['crestleLanding']]);
});
