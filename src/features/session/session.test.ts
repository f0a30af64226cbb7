/*
 * Takes sessions from launch to sign-out against a simulated shop, and checks the app's state, the
 * stored data and the requests that were sent. `sandbox.shared` holds the back ends' switches,
 * faults and log of requests, and `store` is the state of the running app. `restart` replaces only
 * that store, so a following `AuthService.restore` has to work from what the phone has kept. Tests
 * of races hold answers back with `holdAnswers`, change the session meanwhile, and then let the
 * answers through.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { signInSession } from '@/api/AuthHelper';
import { CommerceClient } from '@/api/CommerceClient';
import { NetworkActions } from '@/api/networkState';
import { idleTasks } from '@/app/launch/launchTasks';
import type { AppStore } from '@/app/store/createStore';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { orderedCarts } from '@/features/cart/services/orderedCarts';
import { recentSearches } from '@/features/search/services/recentSearches';
import { I18nService } from '@/i18n/I18nService';
import { NavigationService } from '@/navigation/NavigationService';
import { AppProcess } from '@/platform/AppProcess';
import { CredentialStore } from '@/platform/CredentialStore';
import { isHybris } from '@/root';
import { hostEntries } from '@/storage/hostEntries';
import { LocalStorageKeys as Keys } from '@/storage/LocalStorageKeys';
import { prepareStorage } from '@/storage/prepareStorage';
import { rootSecrets } from '@/storage/rootSecrets';
import { SharedStorage } from '@/storage/SharedStorage';
import { SharedStorageKeys } from '@/storage/SharedStorageKeys';
import { StorageService } from '@/storage/StorageService';
import { allQuiet } from '@/testing/allQuiet';
import { startStore } from '@/testing/render';
import { openCalls, reword, sandbox } from '@/testing/sandbox';
import { holdAnswers } from '@/testing/shop';
import { shoppers } from '@/testing/shoppers';
import { AuthService } from './services/AuthService';
import { deleteAccount, loadDeletionReasons } from './services/deleteAccount';
import { UserRepository } from './services/UserRepository';
import { UserActions } from './state/UserActions';
import { UserSelector } from './state/UserSelector';

const { layla, vip, newcomer, profileFails } = shoppers;
const CONCEPT = 'v2/zentoae/en/concepts';

type Read = (key: string) => Promise<unknown>;
type Write = (key: string, text: string) => Promise<unknown>;

/**
 * Replaced at each restart, so the helpers read this variable when they are called and never keep
 * a store of their own.
 */
let store: AppStore;

/** Restarts the app: only stored data remains. */
function restart(): void {
  store = startStore();
}

const connect = (isConnected: boolean) =>
  store.dispatch(NetworkActions.networkChange({ isConnected, type: isConnected ? 'wifi' : 'none' }));
/**
 * Sets a switch of the commerce back end alone, while `slowDown` and `fail` below change both back
 * ends.
 */
const turn = (key: string, value: 'on' | 'off') => {
  sandbox.shared.settingsOf('commerce').switches[key] = value;
};
/**
 * Both are changed together, so a test needn't know which of them answers a call in the current
 * root.
 */
const backEnds = () => ['commerce', 'broadleaf'].map((name) => sandbox.shared.settingsOf(name));
const slowDown = (delay: number) => {
  for (const settings of backEnds()) settings.delay = delay;
};
const fail = (failure: 'none' | 'error' | 'html' | 'empty') => {
  for (const settings of backEnds()) settings.failure = failure;
};
/**
 * Signing in takes two steps: the password gives a token, and `enter` opens the session with it.
 * The result is that of `enter`, so a profile that fails to load shows up here.
 */
const signIn = async ({ email, password } = layla) =>
  AuthService.enter(await AuthService.signInWithPassword(email, password));
const isSignedIn = () => UserSelector.isUserLoggedIn(store.getState());

// Storage is cleared before the new store is made, so that no test begins with the last one's
// session.
beforeEach(async () => {
  await StorageService.userTokenClear();
  await StorageService.setCookieOnDevice('');
  await I18nService.init();
  // A real restart would end the test run. Tests that expect one call `restart()` themselves
  // afterwards.
  vi.spyOn(AppProcess, 'restart').mockImplementation(() => {});
  restart();
});

afterEach(() => {
  vi.restoreAllMocks();
});

// Each row gives what happened before the launch, the status of the launch, and whether a shopper
// is signed in after it. A session that the back end has ended still gives status true, because
// the launch goes on as a guest.
test.each<[string, () => unknown, status: boolean, isSignedIn: boolean]>([
  ['the installation', () => {}, true, false],
  ['a visit as a guest', () => AuthService.restore(), true, false],
  ['a shopper’s visit', () => signIn(), true, true],
  ['a sign-in without a refresh token', () => signIn().finally(reword('refresh_token', 'other')), true, true],
  ['a visit whose token has expired', () => signIn().then(() => turn('expireTokens', 'on')), true, true],
  [
    'a visit whose session the back end has ended',
    () => signIn().then(() => turn('refuseRefresh', 'on')),
    true,
    false,
  ],
  [
    'a sign-out and a new sign-in',
    () =>
      signIn()
        .then(() => AuthService.signOut())
        .then(() => signIn()),
    true,
    true,
  ],
])('a launch after %s can load data', async (_, before, status, isShopper) => {
  await before();
  restart();
  expect(await AuthService.restore()).toMatchObject({ status });
  expect(isSignedIn()).toBe(isShopper);
  // The store and the phone have to agree, or the next launch would show another shopper state
  // than this one.
  expect(await StorageService.isLoggedInUser()).toBe(isShopper);
  // There is no `catch`, so a refused call fails the test, for guests as well as shoppers.
  await CommerceClient.get(CONCEPT);
});

test.each(['offline', 'error', 'html', 'empty'] as const)(
  'a launch that cannot check the session (%s) fails, and the next try restores the shopper',
  async (failure) => {
    await signIn();
    restart();
    if (failure === 'offline') connect(false);
    else fail(failure);
    // A failed check says nothing about the session, so it must not delete it.
    expect(await AuthService.restore()).toMatchObject({ status: false });
    // Both kinds of trouble are undone, whichever of them this row has caused.
    connect(true);
    fail('none');
    expect(await AuthService.restore()).toMatchObject({ status: true });
    // The status alone wouldn't do: a launch that had lost the session would also report true, but
    // as a guest.
    expect(isSignedIn()).toBe(true);
  },
);

test('who closes the app when only the first entry of a new session is stored stays signed in', async () => {
  // Hybris gives a new session at each start, Broadleaf at each sign-in.
  if (isHybris) await signIn();
  restart();
  // Taken before the spy is set, because the first write has to reach the real function.
  const { set } = CredentialStore;
  // The first entry is really stored, and later ones only seem to be, as if the app had been
  // closed between two writes.
  const storeEntry = vi.spyOn(CredentialStore, 'set').mockResolvedValue().mockImplementationOnce(set);
  await (isHybris ? AuthService.restore() : signIn());
  // The next launch needs a working store again.
  storeEntry.mockRestore();
  restart();
  await AuthService.restore();
  expect(isSignedIn()).toBe(true);
});

test.each([true, false])(
  'a phone that cannot store anything opens the shop, and signs in (signed in before: %s)',
  async (isShopper) => {
    if (isShopper) await signIn();
    restart();
    // The same error comes from the credentials and from the plain storage, so nothing new can be
    // kept in either place.
    const full = new Error('The database or disk is full');
    vi.spyOn(CredentialStore, 'set').mockRejectedValue(full);
    vi.spyOn(await prepareStorage(), 'setItem').mockRejectedValue(full);
    expect(await AuthService.restore()).toMatchObject({ status: true });
    expect(isSignedIn()).toBe(isShopper);
    await CommerceClient.get(CONCEPT);
    if (!isShopper) await signIn();
    expect(isSignedIn()).toBe(true);
    // Nothing could be stored, so this answer has to come from the session in memory.
    expect(await signInSession.current()?.isLoggedUser()).toBe(true);
    // The next start has only the credentials from before, which the back end may refuse by now.
    restart();
    // Only the status is checked, because it is open whether the old credentials still work.
    expect(await AuthService.restore()).toMatchObject({ status: true });
    // Calls that end later would give the next test their token.
    await allQuiet();
  },
);

test.runIf(!isHybris)(
  'a shopper whose session has ended goes on as a guest, with an explanation',
  async () => {
    const explain = vi.spyOn(AlertHelper, 'error').mockReturnValue();
    await signIn();
    turn('expireTokens', 'on');
    turn('refuseRefresh', 'on');
    // Two reads and a change start together with the expired token, so all three meet the refused
    // renewal.
    const calls = [CONCEPT, CONCEPT].map((path) => CommerceClient.get(path));
    const change = CommerceClient.post('v2/zentoae/en/cmsPage', {});
    // A guest may read on, but makes none of the shopper's changes.
    await expect(change).rejects.toMatchObject({ details: { statusCode: 401 } });
    // Both reads are answered after all, although the shopper's session is over.
    expect(await Promise.all(calls)).toHaveLength(2);
    expect(isSignedIn()).toBe(false);
    // One notice is enough, however many calls have met the end of the session.
    expect(explain).toHaveBeenCalledExactlyOnceWith({ message: I18nService.t('myAccount:sessionEnded') });
  },
);

test.runIf(isHybris)(
  'after a session that the back end has ended, the restart waits for an order’s confirmation and deletes the shopper’s data',
  async () => {
    await signIn();
    await recentSearches.add('party dress');
    turn('expireTokens', 'on');
    turn('refuseRefresh', 'on');
    // True for this one screen only, so the check for an open payment page doesn't hold the
    // session back.
    const isConfirmationOpen = vi
      .spyOn(NavigationService, 'isInFront')
      .mockImplementation((name) => name === 'orderConfirmation');
    // Whether this call is answered doesn't matter here. It is sent to make the app notice that
    // the session has ended.
    await CommerceClient.get(CONCEPT).catch(() => {});
    expect(AppProcess.restart).not.toHaveBeenCalled();
    isConfirmationOpen.mockReturnValue(false);
    // The restart comes some time after the screen has closed, so the test waits up to five
    // seconds for it.
    await vi.waitFor(() => expect(AppProcess.restart).toHaveBeenCalledOnce(), 5000);
    // The mocked restart does nothing, so the test starts the app anew. The data has to be gone
    // after the restore that follows.
    restart();
    await AuthService.restore();
    expect(JSON.stringify({ ...localStorage })).not.toContain('party dress');
  },
);

test('a session that the back end has ended goes on until the shopper has left the bank’s page', async () => {
  vi.spyOn(AlertHelper, 'error').mockReturnValue();
  await signIn();
  turn('expireTokens', 'on');
  turn('refuseRefresh', 'on');
  const isBankOpen = vi
    .spyOn(NavigationService, 'isInFront')
    .mockImplementation((name) => name === 'paymentGateway');
  // Status code 0 marks a call without an answer. A 401 here would mean that the session had been
  // ended during the payment.
  await expect(CommerceClient.get(CONCEPT)).rejects.toMatchObject({ details: { statusCode: 0 } });
  expect(await StorageService.isLoggedInUser()).toBe(true);
  isBankOpen.mockReturnValue(false);
  // The same call, sent again once the bank's page is closed, may now end the session.
  await CommerceClient.get(CONCEPT).catch(() => {});
  expect(await StorageService.isLoggedInUser()).toBe(false);
});

test('an account deleted on another phone ends the session on this one', async () => {
  const explain = vi.spyOn(AlertHelper, 'error').mockReturnValue();
  await signIn();
  const [{ reasonCode } = { reasonCode: 'PRIVACY' }] = await loadDeletionReasons();
  // Called directly, the service leaves the session on this phone untouched, which is how it looks
  // when another phone has deleted the account.
  await deleteAccount(layla.password, reasonCode);
  // The next request for the shopper's data is what finds out that the account is gone.
  await AuthService.reloadProfile();
  // Hybris restarts the app and explains the sign-out after the new start. The other root goes on
  // without a restart.
  if (isHybris) {
    expect(AppProcess.restart).toHaveBeenCalledOnce();
    restart();
    await AuthService.restore();
    // Only the first start explains it.
    for (let time = 0; time < 2; time++) idleTasks.explainSignOut();
  }
  expect(isSignedIn()).toBe(false);
  expect(await StorageService.isLoggedInUser()).toBe(false);
  expect(explain).toHaveBeenCalledExactlyOnceWith({ message: I18nService.t('myAccount:sessionEnded') });
});

test('a shopper’s request is not sent again with the next shopper’s token', async () => {
  await signIn(vip);
  turn('expireTokens', 'on');
  // Longer than a sign-out and a sign-in take on a busy machine.
  slowDown(2000);
  // The log is emptied in place, because the sandbox keeps writing to this same array.
  sandbox.shared.requests.length = 0;
  const call = CommerceClient.get(CONCEPT).then(
    () => 'answered',
    () => 'dropped',
  );
  // Waits until the request is under way, so that it has left with the first shopper's token.
  await vi.waitFor(() => expect(openCalls.size).toBe(1));
  // Brings back the normal speed for the sign-out and the sign-in.
  slowDown(0);
  await AuthService.signOut();
  await signIn(newcomer);
  expect(await call).toBe('dropped');
  // A second entry would be the same request, repeated with the next shopper's token.
  expect(sandbox.shared.requests.filter(({ path }) => path.endsWith(CONCEPT))).toHaveLength(1);
});

test.runIf(isHybris)(
  'a shopper’s change whose answer was lost is not sent again for the next shopper',
  async () => {
    await signIn(vip);
    // Another request for the shopper's data would lose its answer instead.
    await allQuiet();
    // Holds back only the PATCH, so the sign-out and the sign-in below get their answers.
    const letThrough = holdAnswers(({ method }) => method === 'PATCH');
    sandbox.shared.faults.push({ path: '/users/current', times: 1, delay: 0, failure: 'lost' });
    const change = UserRepository.updateProfile({
      data: { firstName: 'Dana' },
    }).catch(() => 'dropped');
    // A fault leaves the list when it is used, so an empty list shows that the change has reached
    // the shop.
    await vi.waitFor(() => expect(sandbox.shared.faults).toEqual([]));
    await AuthService.signOut();
    await signIn(newcomer);
    letThrough();
    expect(await change).toBe('dropped');
    // If the change had been repeated, the next shopper would now be called Dana.
    expect(await AuthService.reloadProfile()).toMatchObject({ firstName: newcomer.firstName });
  },
);

test('five requests with an expired token renew it once and are all sent again', async () => {
  await signIn();
  sandbox.shared.requests.length = 0;
  turn('expireTokens', 'on');
  await Promise.all(Array.from({ length: 5 }, () => CommerceClient.get(CONCEPT)));
  const calls = sandbox.shared.requests.filter(({ path }) => path.endsWith(CONCEPT));
  // Each of the five calls is refused once and answered once, which makes ten entries. Sorting
  // removes the order of arrival, which may differ.
  expect(calls.map(({ status }) => status).sort()).toEqual([...Array(5).fill(200), ...Array(5).fill(401)]);
  const renewals = sandbox.shared.requests.filter(({ path }) => path.endsWith('/oauth/token'));
  // The refused calls share one renewal. Five separate ones could make each other's tokens
  // invalid.
  expect(renewals).toHaveLength(1);
  expect(isSignedIn()).toBe(true);
});

test('a request is sent again although the first answer to the renewal is of no use', async () => {
  await signIn();
  turn('expireTokens', 'on');
  sandbox.shared.faults.push({ path: '/oauth/', times: 1, delay: 0, failure: 'html' });
  await CommerceClient.get(CONCEPT);
  // Shows that the useless answer was really given. Otherwise the test would pass without having
  // tried anything.
  expect(sandbox.shared.faults).toEqual([]);
  expect(isSignedIn()).toBe(true);
});

test('a start and a page’s request at the same time renew the token once', async () => {
  await signIn();
  turn('expireTokens', 'on');
  // Matches the last part of the renewal's address, "token" or "exchange", so the renewal stays
  // open until `letThrough` is called.
  const letThrough = holdAnswers(({ url }) => /\/(token|exchange)$/.test(url));
  const page = CommerceClient.get(CONCEPT);
  // By now the page's renewal is waiting for its answer, so the start begins in the middle of it.
  await allQuiet();
  const start = AuthService.restore();
  await allQuiet();
  letThrough();
  expect(await start).toMatchObject({ status: true });
  await page;
  expect(isSignedIn()).toBe(true);
});

test('a sign-out without a connection removes all data of the shopper from the phone', async () => {
  // A spy without a mock: entries are still stored, and the test learns their names from the
  // recorded calls.
  const storeCredential = vi.spyOn(CredentialStore, 'set');
  await signIn();
  await recentSearches.add('party dress');
  // Gathers the three places where traces could be: plain storage, credentials and the app's
  // state.
  const readPhoneData = async () => {
    const entries = new Set(storeCredential.mock.calls.map(([name]) => name));
    const secrets = await Promise.all([...entries].map((name) => CredentialStore.get(name)));
    return JSON.stringify([{ ...localStorage }, secrets, store.getState()]);
  };
  const token = (await signInSession.current()?.getAccessToken()) ?? '';
  const traces = [token, layla.email, 'party dress'];
  // A search doesn't wait until it is stored.
  await vi.waitFor(async () => {
    const before = await readPhoneData();
    // Each trace has to be found before the sign-out, or its absence afterwards would prove
    // nothing. Comparing the filtered list with an empty one names the missing traces when the
    // test fails.
    expect(traces.filter((trace) => !before.includes(trace))).toEqual([]);
  });

  connect(false);
  expect(await AuthService.signOut()).toMatchObject({ status: true });
  const after = await readPhoneData();
  expect(traces.filter((trace) => after.includes(trace))).toEqual([]);
  expect(isSignedIn()).toBe(false);
});

test('who signs in again is not offered the cart that was just ordered', async () => {
  await signIn();
  orderedCarts.add('just-ordered');
  await allQuiet();
  turn('refuseRefresh', 'on');
  restart();
  // Reads the list from storage again, as a new start would, instead of using the copy in memory.
  orderedCarts.reload();
  await AuthService.restore();
  expect(isSignedIn()).toBe(false);
  await signIn();
  // The refused session has cleared the shopper's data, but this list has to outlast it, or the
  // ordered cart would be offered again.
  expect(await orderedCarts.wasJustOrdered('just-ordered')).toBe(true);
});

test('a shopper can sign in while the last session still ends', async () => {
  await signIn(vip);
  // Not awaited, so that the sign-in begins while the steps of the sign-out are still running.
  const ending = AuthService.signOut();
  await signIn(newcomer);
  await ending;
  expect(isSignedIn()).toBe(true);
  // The stored token has to be the new shopper's: a late step of the former session must not have
  // cleared or replaced it.
  expect(await StorageService.getUserToken()).toMatchObject({ username: newcomer.email });
});

test.runIf(isHybris)('who signs in stays so when the former session’s end fails late', async () => {
  await signIn(vip);
  // The first token request after this point loses its answer, one second late.
  sandbox.shared.faults.push({ path: '/oauth/token', times: 1, delay: 1000, failure: 'lost' });
  const ending = AuthService.signOut();
  // Waits until the sign-out has used up the fault. Otherwise the sign-in's own token request
  // could be the one that fails.
  await vi.waitFor(() => expect(sandbox.shared.faults).toEqual([]));
  await signIn(newcomer);
  await ending;
  await allQuiet();
  expect(isSignedIn()).toBe(true);
});

/** Every other stored value is about the shopper, and ends with the session. */
const MAY_STAY: string[] = [
  // The phone's place, language and shop.
  Keys.AREA_COUNTRY,
  Keys.AREA_DISPLAY_NAME_LABEL,
  Keys.AREA_DISPLAY_NAME_VALUE,
  Keys.AREA_SHORT_CODE,
  Keys.AREA_ZONE,
  Keys.CURRENT_USER_LOCATION,
  Keys.CURRENT_USER_REGION_CODE,
  Keys.LAST_PLACES,
  Keys.LOCALE,
  Keys.PLACE_OF_NEXT_ADDRESS,
  Keys.REGION_LABEL,
  Keys.RMS_STORE_CODE,
  Keys.SELECTED_GDMS_CITY,
  Keys.SELECTED_GDMS_WAREHOUSE,
  Keys.WAREHOUSE_CODE,
  Keys.defaultDepartment,
  Keys.deptSelectedTimeStamp,
  `host: ${SharedStorageKeys.APP_ROOT_TAG}`,
  `host: ${SharedStorageKeys.LOCALE}`,
  `host: ${SharedStorageKeys.USER_SELECTED_COUNTRY_CODE}`,
  `host: ${SharedStorageKeys.USER_SELECTED_LANGUAGE}`,
  // The guest's basket, and what is stored under its shopper's own name.
  Keys.BL_DELETED_CARTITEMS,
  Keys.GUEST_CART_CODE,
  Keys.GUEST_CART_GUID,
  Keys.GUEST_CART_LEFT,
  Keys.ORDERED_CARTS,
  Keys.UNFINISHED_ORDER,
  `host: ${SharedStorageKeys.ANDROID_GUEST_CARTID}`,
  // What has been shown or asked on this phone.
  Keys.ACCOUNT_TOUR_LAUNCHES,
  Keys.APP_REVIEW_DUE,
  Keys.CARD_OFFERED,
  Keys.CountrySelectionScreen,
  Keys.FISRT_TIME_VISIT_SCANNER,
  Keys.IN_STORE_TOOLTIP_SHOWN,
  Keys.IS_FEATURE_ONBOARDING_DONE,
  Keys.IS_LOCATION_ENABLED,
  Keys.LAST_DATE_FOR_ANDROID_PUSH_NOTIFY_PROMPT,
  Keys.LAST_DATE_OF_LOCATION_PROMPT,
  Keys.MY_LIST_TOOLTIP_SHOWN,
  Keys.NotifyMeScreen,
  Keys.ONBOARDING_LOCATION_SKIP,
  Keys.STORE_STOCK_DISPLAY_ON_BOARD,
  Keys.TIER_TOUR,
  Keys.USPWalkThroughScreen,
  Keys.VISIT_COUNTS,
  Keys.WALLET_TOOLTIP_SHOWN,
  Keys.ZOOM_TUTORIAL_SEEN,
  // The installation and its experiments.
  Keys.ALGOLIA_UNIQUE_USER_ID,
  Keys.APP_LAUNCH,
  Keys.BLOOMREACH_ENABLED,
  Keys.BLOOMREACH_MAPPER_ENABLED,
  Keys.BLOOMREACH_SUGGESTION_ENABLED,
  Keys.CONFIG_ADDRESS,
  Keys.DEV_TIMED_PERF_DATA,
  Keys.GLOBAL_CONFIG_ERROR,
  Keys.INSTALLED_STORE,
  Keys.IS_DYNAMIC_HERO_ENABLED,
  Keys.IS_PDP_REVAMP_ENABLED,
  Keys.IS_RAZZEL_DESIGN_HOME_ENABLED,
  Keys.IS_TOKENIZEDUIREVAMP_ENABLED,
  Keys.LAST_APP_VERSION,
  Keys.PLP_VIEW_STYLE,
  Keys.PRODUCT_LOOKUP_ENABLED,
  Keys.TRACE_ID,
  Keys.skipIntroEnabled,
  Keys.splashVideoLocalPath,
  Keys.splashVideoRemoteSrc,
  Keys.splashVideoTimeout,
  'credentials: appStateChanged',
];

/** The session itself, and where earlier releases had it. */
const SESSION_KEYS: string[] = [Keys.TOKEN, Keys.COOKIE, SharedStorageKeys.TOKEN, SharedStorageKeys.COOKIE];

// Writes a trace under each key that the app knows, signs out, and looks for what is left. A new
// key therefore fails this test until the sign-out clears it or `MAY_STAY` names it.
test('a sign-out leaves nothing on the phone that is about its shopper', async () => {
  await signIn();
  // The basket opens after the sign-in, and stores its ids.
  await allQuiet();
  // On Hybris these two are left out of the check. The other root checks the whole of
  // `rootSecrets`.
  const { cookies, guestCartToken, ...secrets } = rootSecrets;
  const ownSecrets: Partial<typeof rootSecrets> = isHybris ? secrets : rootSecrets;
  const storage = await prepareStorage();
  // Each place has a prefix, which tells equal keys of different places apart and is part of the
  // names in `MAY_STAY`.
  const places: [prefix: string, keys: string[], get: Read, set: Write][] = [
    ['', Object.values(Keys), storage.getItem, storage.setItem],
    ['host: ', Object.values(SharedStorageKeys), SharedStorage.get, SharedStorage.set],
    ['credentials: ', Object.values(hostEntries), CredentialStore.get, CredentialStore.set],
    [
      'secret: ',
      Object.keys(ownSecrets),
      (name) => rootSecrets[name as keyof typeof rootSecrets].read(),
      (name, value) => rootSecrets[name as keyof typeof rootSecrets].write(value),
    ],
  ];
  // The session's own keys are skipped, because a trace in the token's place would break the
  // session before its sign-out.
  const entries = places.flatMap(([prefix, keys, get, set]) =>
    keys.filter((key) => !SESSION_KEYS.includes(key)).map((key) => ({ key, name: prefix + key, get, set })),
  );
  // The inner quotes make this valid JSON, so code that parses a stored value gets a string and
  // not an error.
  const trace = '"the former shopper’s"';
  for (const { key, set } of entries) await set(key, trace);
  await AuthService.signOut();
  const values = await Promise.all(entries.map(({ key, get }) => get(key)));
  // The values have the order of `entries`, so the index joins them. For a key that is gone,
  // `JSON.stringify(undefined)` gives undefined, hence the `?.`.
  const left = entries
    .filter((_, at) => JSON.stringify(values[at])?.includes('former'))
    .map(({ name }) => name);
  expect(left.filter((name) => !MAY_STAY.includes(name))).toEqual([]);
});

test('after a sign-out no call carries the shopper’s token, even if there is none for a guest', async () => {
  await signIn();
  const token = await signInSession.current()?.getAccessToken();
  // Nine failures leave the app without a guest's token, the case in which an old token could
  // still be in use.
  sandbox.shared.faults.push({ path: '/oauth/token', times: 9, delay: 0, failure: 'error' });
  await AuthService.signOut();
  const send = vi.spyOn(sandbox, 'fetch');
  await CommerceClient.get(CONCEPT).catch(() => {});
  const requests = send.mock.calls.map(([{ url, headers }]) => `${url} ${[...headers]}`).join();
  // Proves that the call was sent at all. Without it, the next line would also pass for an empty
  // list.
  expect(requests).toContain(CONCEPT);
  expect(requests).not.toContain(token);
});

test.runIf(isHybris)('after a sign-out the login status in analytics is "guest"', async () => {
  await signIn(vip);
  // Events from before the sign-out are dropped, because an earlier "guest" would satisfy the
  // check below.
  sandbox.shared.events.length = 0;
  await AuthService.signOut();
  await vi.waitFor(() =>
    expect(sandbox.shared.events).toContainEqual(
      expect.objectContaining({
        kind: 'SetCustomDimension',
        payload: expect.objectContaining({ key: 'login_status', value: 'guest' }),
      }),
    ),
  );
});

test('late answers for one shopper do not reach the next one', async () => {
  await signIn(vip);
  const callback = vi.fn();
  const actions = [UserActions.fetchUserProfile(callback), UserActions.fetchUserAddresses({ callback })];
  let isMeant = true;
  // The flag is read for each request: the two calls for the first shopper are held, and those of
  // the sign-out and sign-in pass once it is false.
  const letThrough = holdAnswers(() => isMeant);
  for (const action of actions) store.dispatch(action);
  await allQuiet();
  isMeant = false;

  await AuthService.signOut();
  await signIn(newcomer);
  letThrough();
  await vi.waitFor(() => expect(callback).toHaveBeenCalledTimes(actions.length));
  // The callbacks are still called, with a failure, so whoever waits for them isn't left waiting.
  expect(callback.mock.calls.map(([{ status }]) => status)).toEqual(actions.map(() => false));
  const storedData = JSON.stringify([store.getState().user, { ...localStorage }]);
  // The new shopper's data must be there. An empty store would pass the next check without showing
  // anything.
  expect(storedData).toContain(newcomer.email);
  expect(storedData).not.toMatch(/vip|Dana|Khoury/i);
});

test('an unreadable token entry does not prevent a sign-out or a start', async () => {
  await signIn(vip);
  // This text isn't JSON, so reading the entry fails, as it would after a write that was cut off.
  await (await prepareStorage()).setItem(Keys.TOKEN, 'half a rec');
  expect(await AuthService.signOut()).toMatchObject({ status: true });
  expect(isSignedIn()).toBe(false);
  expect(JSON.stringify({ ...localStorage })).not.toMatch(/vip|half/i);

  // The sign-out has removed the broken entry, so it is written again for the second case, a
  // start.
  await (await prepareStorage()).setItem(Keys.TOKEN, 'half a rec');
  restart();
  expect(await AuthService.restore()).toMatchObject({ status: true });
  expect(isSignedIn()).toBe(false);
});

test('a shopper whose credentials the phone can’t read at first stays signed in', async () => {
  await signIn(vip);
  restart();
  const failure = new Error('The key store is busy');
  // Only the first two reads fail and later ones reach the real store, so the restore has to try
  // more than twice.
  vi.spyOn(CredentialStore, 'get').mockRejectedValueOnce(failure).mockRejectedValueOnce(failure);
  expect(await AuthService.restore()).toMatchObject({ status: true });
  expect(isSignedIn()).toBe(true);
});

test('a shopper whose credentials can no longer be read is signed out completely', async () => {
  await signIn(vip);
  await recentSearches.add('party dress');
  restart();
  // Unlike in the test before, each read fails, so trying again can't help and the launch has to
  // go on as a guest.
  vi.spyOn(CredentialStore, 'get').mockRejectedValue(new Error('The key is gone'));
  // The home page sends a request while the session is still being restored.
  await CommerceClient.get(CONCEPT);
  expect(await AuthService.restore()).toMatchObject({ status: true });
  expect(isSignedIn()).toBe(false);
  expect(JSON.stringify({ ...localStorage })).not.toMatch(/vip|party/i);
});

test.runIf(isHybris)(
  'a guest’s token that arrives during a sign-in does not replace the shopper’s',
  async () => {
    const { set } = CredentialStore;
    const tokenRequests = () => sandbox.shared.requests.filter(({ path }) => path.endsWith('/oauth/token'));
    let guest: Promise<unknown> | undefined;
    // Runs at the sign-in's first write: it starts a guest's login, waits until that request has
    // been sent too, and only then stores the entry. The guest's token thus arrives between the
    // shopper's answer and the end of the storing.
    vi.spyOn(CredentialStore, 'set').mockImplementationOnce(async (name, value) => {
      guest = signInSession.current()?.loginGuest();
      // The first request is the sign-in's own, the second the guest's.
      await vi.waitUntil(() => tokenRequests().length === 2);
      await set(name, value);
    });
    await signIn();
    await guest;
    expect(await StorageService.isLoggedInUser()).toBe(true);
  },
);

test('a token renewal that ends after the sign-out does not restore the session', async () => {
  await signIn();
  turn('expireTokens', 'on');
  let isMeant = true;
  // The renewal's answer is held, and the calls of the sign-out pass after the flag has changed.
  const letThrough = holdAnswers(() => isMeant);
  const renewal = signInSession
    .current()!
    .renewSession()
    .catch(() => 'dropped');
  await allQuiet();
  isMeant = false;
  await AuthService.signOut();
  letThrough();
  // The late token has to be rejected, because storing it would sign the shopper in again.
  expect(await renewal).toBe('dropped');
  expect(await StorageService.isLoggedInUser()).toBe(false);
  expect(isSignedIn()).toBe(false);
});

test('two simultaneous profile requests are both answered, and a failed one is reported', async () => {
  await signIn();
  expect(await Promise.all([AuthService.reloadProfile(), AuthService.reloadProfile()])).toMatchObject([
    { firstName: layla.firstName },
    { firstName: layla.firstName },
  ]);
  await AuthService.signOut();
  const failed = { status: false, message: 'Fetch Profile Failed' };
  // The password was right but the profile failed, so the result reports the failure while the
  // shopper stays signed in.
  expect(await signIn(profileFails)).toMatchObject(failed);
  expect(isSignedIn()).toBe(true);
  await AuthService.signOut();
  const path = isHybris ? '/users/current' : '/customers/';
  // An answer without content has to count as a failed profile too, not as an empty one.
  sandbox.shared.faults.push({ path, times: 9, delay: 0, failure: 'empty' });
  expect(await signIn()).toMatchObject(failed);
});

test.each([
  ['a wrong password', 'none', 'guess'],
  ['an empty answer', 'empty', layla.password],
] as const)('a sign-in with %s does not change the guest’s session', async (_, failure, password) => {
  await AuthService.restore();
  fail(failure);
  await expect(AuthService.signInWithPassword(layla.email, password)).rejects.toThrow();
  fail('none');
  expect(await StorageService.isLoggedInUser()).toBe(false);
  // The guest can still load data, so the failed sign-in hasn't replaced or removed the guest's
  // token.
  await CommerceClient.get(CONCEPT);
});

test.runIf(isHybris)('a failed overview of the account leaves the rest of the profile as it is', async () => {
  const readProfile = () => UserSelector.getUserProfile(store.getState());
  const loadProfile = async () => {
    await new Promise((resolve) => store.dispatch(UserActions.fetchUserProfile(resolve, false)));
    return readProfile();
  };
  // The fault lasts for a hundred requests, in effect until the list is emptied. `void` drops the
  // number that `push` returns.
  const failOverview = () =>
    void sandbox.shared.faults.push({ path: '/landingPage', times: 100, delay: 0, failure: 'error' });
  failOverview();
  await signIn();
  // The first load has no earlier overview to fall back on, so only that field is missing.
  expect(await loadProfile()).toMatchObject({ firstName: 'Layla', overview: undefined });
  sandbox.shared.faults.length = 0;
  const { overview } = (await loadProfile())!;
  expect(overview?.loyalty).toBeDefined();
  failOverview();
  // After a good load, a later failure keeps the overview that was already there.
  expect((await loadProfile())?.overview).toEqual(overview);
});
