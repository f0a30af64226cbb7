/*
 * Checks that changing the password keeps the shopper signed in when requests fail, tokens expire
 * or the answer leaves the result open. Before each test layla signs in and AppProcess.restart
 * becomes a spy, so a forced restart of the app shows up as a call. The tests prepare a
 * disturbance, run changePassword, and then use reloadProfile to show that the session still
 * works.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import { I18nService } from '@/i18n/I18nService';
import { AppProcess } from '@/platform/AppProcess';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { phone } from '@/testing/phone';
import { answerWith, reword, sandbox } from '@/testing/sandbox';
import { holdAnswers } from '@/testing/shop';
import { accountOf, shoppers } from '@/testing/shoppers';
import { changePassword } from './services/changePassword';

const { layla } = shoppers;
const { t } = I18nService;
const NEW_PASSWORD = 'Another-1-pass';

beforeEach(async () => {
  vi.spyOn(AppProcess, 'restart').mockImplementation(() => {});
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
  // Requests left over from the sign-in could otherwise use up a fault, or be held, in place of
  // those made by the password change.
  await allQuiet();
});

const CHANGE = isHybris ? '/users/current/password' : '/change-password';
const SIGN_IN = isHybris ? '/oauth/token' : '/auth/login';

test.each([
  [CHANGE, 'none'],
  [CHANGE, 'proxy'],
  [SIGN_IN, 'error'],
] as const)(
  'who chooses a new password stays signed in, also after a restart (fault of %s: %s)',
  async (path, failure) => {
    // The server's form has the same address.
    if (!isHybris) sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'none' });
    // Each entry serves one request. Unless isHybris is set, the harmless entry before it is spent
    // on the form, and this one meets the request that follows.
    sandbox.shared.faults.push({ path, times: 1, delay: 0, failure });
    await changePassword(layla.password, NEW_PASSWORD);
    expect(accountOf(layla).password).toBe(NEW_PASSWORD);
    expect(await AuthService.reloadProfile()).toMatchObject({ firstName: layla.firstName });
    // From here on the session depends on what restore can recover, so the change must have left
    // usable credentials on the phone.
    phone.restart();
    await AuthService.restore();
    expect(isSignedIn()).toBe(true);
    expect(AppProcess.restart).not.toHaveBeenCalled();
  },
);

test.each([
  ['is sent', /\bnew(Password)?=/],
  ['signs in', /grant_type=password|username=/],
])('a token that is refused while the new password %s ends no session', async (_, body) => {
  let isHeld = false;
  // The body picks the request to hold: the one carrying the new password in the first case, the
  // sign-in in the second. isHeld tells the test when that request is under way.
  const letThrough = holdAnswers(async (request) => {
    isHeld = body.test(await request.text());
    return isHeld;
  });
  const change = changePassword(layla.password, NEW_PASSWORD);
  await vi.waitFor(() => expect(isHeld).toBe(true));
  // Tokens expire while the change is still held, and the profile is requested before letThrough.
  // The refusal thus falls in the middle of the change, and the reading must still end with a
  // profile.
  sandbox.shared.settingsOf('commerce').switches.expireTokens = 'on';
  const reading = AuthService.reloadProfile();
  await allQuiet();
  letThrough();
  await change;
  expect(await reading).toMatchObject({ firstName: layla.firstName });
  expect(AppProcess.restart).not.toHaveBeenCalled();
});

test.runIf(isHybris)('who signed in with a former mobile number stays signed in, too', async () => {
  // With the field renamed, the app finds no user name in the answers and has just the number
  // typed at sign-in, which then becomes outdated when the account gets a new one.
  reword('"username":', '"user":');
  const { mobile } = accountOf(layla);
  await AuthService.enter(await AuthService.signInWithPassword(`+971${mobile.number}`, layla.password));
  mobile.number = '501112233';
  await changePassword(layla.password, NEW_PASSWORD);
  expect(await AuthService.reloadProfile()).toMatchObject({ mobileNumber: '971501112233' });
  expect(AppProcess.restart).not.toHaveBeenCalled();
});

test.each([
  ['never arrived', 502],
  ['isn’t saved, though the answer refuses nothing', 200],
])('a new password that %s ends no session, and locks no account', async (_, status) => {
  const requestsBefore = sandbox.shared.requests.length;
  const endFault = answerWith(isHybris ? CHANGE : 'newPassword', { status, cookies: [], body: '' }, status);
  // Neither a 502 nor an empty 200 tells whether the password was saved, so both must end in the
  // message that it may have worked.
  await expect(changePassword(layla.password, NEW_PASSWORD)).rejects.toThrow(t('common:mayHaveWorked'));
  endFault();
  const signIns = sandbox.shared.requests
    .slice(requestsBefore)
    .filter(({ method, path }) => method === 'POST' && path.includes(SIGN_IN));
  // Two attempts leave room for one sign-in with each password; further wrong ones could lock the
  // account.
  expect(signIns).toHaveLength(2);
  // With its token expired the session has to be renewed, which works only if the app still holds
  // the password that is valid, here the old one.
  sandbox.shared.settingsOf('commerce').switches.expireTokens = 'on';
  expect(await AuthService.reloadProfile()).toMatchObject({ firstName: layla.firstName });
});
