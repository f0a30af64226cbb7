/*
 * Checks that signing out removes a shopper's traces from the phone and from later requests, even
 * if a cleanup step or the back ends fail. The test collects telling texts while the first shopper
 * is signed in, signs out under a disturbance, and signs in a newcomer on the same store. It then
 * searches the store, localStorage and the newcomer's requests for those texts.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { signInSession } from '@/api/AuthHelper';
import { AuthService } from '@/features/session/services/AuthService';
import { sessionSteps } from '@/features/session/sessionSteps';
import { UserActions } from '@/features/session/state/UserActions';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { accountOf, shoppers } from '@/testing/shoppers';
import { savedCards } from './services/savedCards';

const { threeCards, newcomer } = shoppers;
const signIn = async ({ email, password }: typeof newcomer) =>
  AuthService.enter(await AuthService.signInWithPassword(email, password));

beforeEach(async () => {
  // Removes the failing atSessionEnd and the recording fetch of the previous case, which would
  // otherwise carry over.
  vi.restoreAllMocks();
  await I18nService.init();
  await StorageService.userTokenClear();
  await StorageService.setCookieOnDevice('');
});

const features = () => sessionSteps.current() ?? {};
/**
 * The outer call only keeps the name, because the table of cases is built before a store is
 * started. The step is looked up when the test calls disturb.
 */
const failAt = (name: string) => () => {
  vi.spyOn(features()[name], 'atSessionEnd').mockRejectedValue(new Error('out of order'));
};
const failBackEnds = () => {
  for (const name of ['commerce', 'broadleaf']) sandbox.shared.settingsOf(name).failure = 'error';
};

test.each<[string, () => void]>([
  ['all goes well', () => {}],
  ['the back ends fail', failBackEnds],
  ...['The delivery area', 'What the phone keeps'].map((name): [string, () => void] => [name, failAt(name)]),
])('after a sign-out no data of the shopper is left for the next one (%s)', async (_, disturb) => {
  const store = startStore();
  await signIn(threeCards);
  const token = (await signInSession.current()?.getAccessToken()) ?? '';
  // Waits for the addresses, so that there is more personal data to be cleared than the sign-in
  // alone brings.
  await new Promise((callback) => store.dispatch(UserActions.fetchUserAddresses({ callback })));

  const { firstName, lastName, mobile } = accountOf(threeCards);
  const traces = [token, threeCards.email, threeCards.id, `${firstName} ${lastName}`, mobile.number];
  const phoneData = () => JSON.stringify([store.getState(), { ...localStorage }]);
  // At least four of the five traces must be found first; otherwise finding none later would prove
  // nothing.
  expect(traces.filter((trace) => phoneData().includes(trace)).length).toBeGreaterThan(3);

  disturb();
  expect(await AuthService.signOut()).toMatchObject({ status: true });
  // The newcomer needs working back ends to sign in.
  for (const name of ['commerce', 'broadleaf']) sandbox.shared.settingsOf(name).failure = 'none';

  const requestTexts: string[] = [];
  const answer = sandbox.fetch;
  vi.spyOn(sandbox, 'fetch').mockImplementation(async (request) => {
    // A body can be read only once, so the text comes from a clone and the request itself stays
    // usable.
    requestTexts.push(JSON.stringify([request.url, [...request.headers], await request.clone().text()]));
    return answer(request);
  });
  await signIn(newcomer);
  await savedCards.load();
  expect(requestTexts.length).toBeGreaterThan(2);
  const left = traces.filter((trace) => phoneData().includes(trace) || requestTexts.join().includes(trace));
  expect(left).toEqual([]);
  // Shows that the search looks at live data and did not pass on an empty phone.
  expect(phoneData()).toContain(isHybris ? newcomer.email : newcomer.id);
});
