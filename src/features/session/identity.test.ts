/*
 * Tests AuthService from end to end against the sandbox: registration, social sign-in, one-time
 * codes, changes of the mobile number and new passwords. Signing in takes two steps, a call that
 * yields a token and AuthService.enter, after which profile() reads the result from the store.
 * Faults and prepared answers stand for a service that fails, loses an answer or refuses. Some
 * tests run on one back end only, and others choose their paths by isHybris.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { signInSession } from '@/api/AuthHelper';
import type { AppStore } from '@/app/store/createStore';
import { configuration } from '@/config/configuration';
import { newsletters } from '@/features/account/services/newsletters';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { CredentialStore } from '@/platform/CredentialStore';
import { SocialSignIn } from '@/platform/SocialSignIn';
import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import { startStore } from '@/testing/render';
import { answerWith, sandbox } from '@/testing/sandbox';
import { accountOf, codeSentTo, shoppers, socialIdentity } from '@/testing/shoppers';
import { OtpStatus } from '@/utils/constants/account';
import { OtpOriginSource } from './AuthConstants';
import { AuthService } from './services/AuthService';
import { UserRepository } from './services/UserRepository';
import { UserSelector } from './state/UserSelector';

const { layla, sharedMobile, trickyMobile } = shoppers;

/**
 * Replaced before each test, so profile() looks it up at the time of the call.
 */
let store: AppStore;
const profile = () => UserSelector.getUserProfile(store.getState());

beforeEach(async () => {
  await I18nService.init();
  // The country decides the dialling code: 501112233 becomes 971501112233 in the tests below.
  await LocaleService.setLocale({ country: 'ae' });
  store = startStore();
  // Each test starts as a guest, whoever was signed in before.
  await AuthService.signOut();
});

// One test moves the clock and several replace methods, which would otherwise carry over into the
// next test.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * The two spaces in the name and the capital in the address are there on purpose: the profile must
 * show Nora, Saad Aziz and the address in lower case.
 */
const newcomer = {
  fullName: 'Nora  Saad Aziz',
  email: 'Nora+shop@shopper.example',
  password: 'Sandbox2024',
  receiveNewsletter: false,
  dataProcessingConsent: true,
};

test.runIf(!isHybris)('a new shopper who wants news gets those of all the country’s shops', async () => {
  await AuthService.enter((await AuthService.register({ ...newcomer, receiveNewsletter: true }))!);
  const isOrdered = async () => {
    const shops = await newsletters.load(newcomer.email.toLowerCase());
    // The length is checked too, because every() is true for an empty list.
    return shops.length > 1 && shops.every(({ isSelected }) => isSelected);
  };
  // The subscriptions may arrive after enter has resolved, so the check is repeated until it
  // holds.
  await vi.waitFor(async () => expect(await isOrdered()).toBe(true));
});

test('a new account can sign in, and cannot be registered twice', async () => {
  const token = await AuthService.register(newcomer);
  expect(await AuthService.enter(token!)).toMatchObject({ status: true });
  expect(profile()).toMatchObject({
    firstName: 'Nora',
    lastName: 'Saad Aziz',
    email: newcomer.email.toLowerCase(),
  });
  // The second attempt is made as a guest, like the first.
  await AuthService.signOut();
  await expect(AuthService.register(newcomer)).rejects.toThrow(/already/i);
});

test.each([0, 1000])(
  'a new account whose answer was lost is opened, even if it is made %d ms later',
  async (delay) => {
    const path = isHybris ? '/users' : '/register/v1/submit';
    // The fault hits one call only, so whatever register does next to find the account gets
    // through.
    sandbox.shared.faults.push({ path, times: 1, delay, failure: 'proxy' });
    const token = await AuthService.register(newcomer);
    expect(await AuthService.enter(token!)).toMatchObject({ status: true });
    expect(profile()).toMatchObject({ firstName: 'Nora' });
  },
);

test.runIf(isHybris)('a new account is opened, even if the registration gives no token', async () => {
  const { fetch } = sandbox;
  sandbox.fetch = async (request) => {
    // The real request runs first and makes the account; only its answer is swapped for one
    // without a token.
    const response = await fetch(request);
    return request.url.includes('/users?') ? Response.json({ uid: newcomer.email }) : response;
  };
  await AuthService.enter((await AuthService.register(newcomer))!);
  expect(profile()).toMatchObject({ firstName: 'Nora' });
});

test('a registration without an answer may have worked, even if nobody can sign in yet', async () => {
  answerWith(isHybris ? 'subscribeNewsLetter' : '/register/v1/submit', {}, 502);
  // A 502 leaves open whether the account exists, so the message must not claim that the
  // registration failed.
  await expect(AuthService.register(newcomer)).rejects.toThrow(I18nService.t('common:mayHaveWorked'));
});

test.each([
  ['facebook', 'facebook@shopper.example'],
  ['facebook', 'zeina+new@shopper.example'],
  ['apple', 'apple@shopper.example'],
] as const)('a shopper signs in with %s as %s', async (provider, email) => {
  // Apple sends the address only once; later it is only in the token.
  sandbox.shared.settingsOf('social').switches.apple = 'later sign-in';
  // The guest has been away for hours.
  vi.setSystemTime(Date.now() + 7_200_000);
  // The provider's own dialogue is skipped, and its result is an identity made for this address.
  vi.spyOn(SocialSignIn, provider).mockResolvedValue(await socialIdentity(provider, email));
  const { signInWithApple, signInWithFacebook } = AuthService;
  const token = await (provider === 'apple' ? signInWithApple() : signInWithFacebook());
  expect(await AuthService.enter(token)).toMatchObject({ status: true });
  expect(profile()).toMatchObject({ email });
  // The way of signing in has to outlast a renewed session, so it is checked only after this.
  await signInSession.current()?.renewSession();
  expect(await StorageService.getSignInType()).toBe(provider);
  if (!isHybris) expect(profile()?.signInType).toBe(provider);
  // Android's host signs in with this account, too. It can't with Apple's.
  else expect(await CredentialStore.get('account')).toContain(provider === 'facebook' ? email : 'Guest');
});

test('a Facebook account without an e-mail address cannot sign in', async () => {
  // Set before the identity is made, which then comes without an address.
  sandbox.shared.settingsOf('social').switches.email = 'kept back';
  const identity = await socialIdentity('facebook', 'facebook@shopper.example');
  vi.spyOn(SocialSignIn, 'facebook').mockResolvedValue(identity);
  await expect(AuthService.signInWithFacebook()).rejects.toThrow('facebookLoginFailedForEmail');
});

const guestNumber = { mobileNumber: '501112233', purpose: OtpOriginSource.SIGN_UP_GUEST };

test.each([false, true])(
  'a number is verified by the code that was sent to it (captcha: %s)',
  async (isOn) => {
    const recaptchaConfig = { isCaptchaEnabled: isOn, androidKey: 'k'.repeat(40) };
    // The rest of the configuration is kept; only the captcha setting differs between the two
    // runs.
    configuration.use({ ...configuration.current(), recaptchaConfig });
    expect(await AuthService.sendCode(guestNumber)).toMatchObject({ status: OtpStatus.OTP_SENT });
    const code = codeSentTo('971501112233');
    // The sent code could happen to be 00000, and then 11111 is the wrong one.
    const wrong = code === '00000' ? '11111' : '00000';
    expect(await AuthService.checkCode(guestNumber, wrong)).toMatchObject({ status: OtpStatus.WRONG_OTP });
    // The right code still counts after a wrong attempt.
    expect(await AuthService.checkCode(guestNumber, code)).toMatchObject({ status: OtpStatus.CONFIRMED });
  },
);

// In the first row a code is sent but is too old when checked. In the second none is sent, so any
// code is wrong.
test.each([
  ['expire at once', OtpStatus.OTP_SENT, OtpStatus.OTP_EXPIRED],
  ['are used up', OtpStatus.RESEND_LIMIT_EXCEEDED, OtpStatus.WRONG_OTP],
])('codes that %s have their own status', async (setting, sendStatus, checkStatus) => {
  sandbox.shared.settingsOf('commerce').switches.codes = setting;
  expect(await AuthService.sendCode(guestNumber)).toMatchObject({ status: sendStatus });
  // Without a sent code there is nothing to look up, and 12345 is tried instead.
  const code = codeSentTo('971501112233') || '12345';
  expect(await AuthService.checkCode(guestNumber, code)).toMatchObject({ status: checkStatus });
});

// The extra fields set what the code is for, and each kind must turn the failed call into an
// answer with a status.
test.each([
  ['a new account', {}],
  ['a changed number', { purpose: OtpOriginSource.PROFILE }],
  ['a gift card', { giftCard: { isSignedIn: true } }],
  ['an order', { order: { orderId: '4711' } }],
])('a code for %s may also be refused by a failed call', async (_, more) => {
  await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
  // The OTP status stands in the title, while the field named status holds 400. This is the case
  // for findRefusalStatus, which tries each quoted text of the body.
  answerWith('90817', { type: 'OTP', title: OtpStatus.OTP_EXPIRED, status: 400 }, 400);
  const answer = await AuthService.checkCode({ ...guestNumber, ...more }, '90817');
  expect(answer.status).toBe(OtpStatus.OTP_EXPIRED);
});

test('a code counts as sent, and as right, if the service says nothing more', async () => {
  const path = isHybris ? '/verify/mobile/' : '/mobile-otp';
  // Two empty answers are needed, one for sending and one for checking.
  sandbox.shared.faults.push({ path, times: 2, delay: 0, failure: 'empty' });
  expect(await AuthService.sendCode(guestNumber)).toMatchObject({ status: OtpStatus.OTP_SENT });
  expect(await AuthService.checkCode(guestNumber, '12345')).toMatchObject({ status: OtpStatus.CONFIRMED });
});

test('a number that contains the digits of its dialling code still gets that code in front', async () => {
  const request = { mobileNumber: trickyMobile.mobile.number, purpose: OtpOriginSource.SIGN_UP_GUEST };
  expect(await AuthService.sendCode(request)).toMatchObject({ status: OtpStatus.OTP_SENT });
  // The code must be found under 971 followed by the whole number, so finding 971 among its digits
  // is no reason to leave the prefix out.
  expect(codeSentTo(`971${trickyMobile.mobile.number}`)).toMatch(/^\d{5}$/);
});

test.runIf(isHybris)(
  'in another country, a new phone is confirmed by a code to the number from home',
  async () => {
    await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
    // The country changes after the sign-in, so the profile keeps a number from the first country.
    await LocaleService.setLocale({ country: 'sa' });
    const mobileNumber = profile()?.mobileNumber ?? '';
    const request = { mobileNumber, purpose: OtpOriginSource.SIGN_IN, isForDevice: true };
    await AuthService.sendCode(request);
    // The number from the profile is looked up unchanged: it has its dialling code, and that of
    // the new country must not be put in front.
    const code = codeSentTo(mobileNumber);
    const { status } = await AuthService.checkCode(request, code);
    expect(status).toBe(OtpStatus.DEVICE_ID_VERIFIED);
  },
);

test('a shopper changes the mobile number with the code sent to it', async () => {
  await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
  const request = { mobileNumber: '501112233', purpose: OtpOriginSource.PROFILE };
  await AuthService.sendCode(request);
  expect(await AuthService.checkCode(request, 'none')).toMatchObject({ status: OtpStatus.WRONG_OTP });
  const code = codeSentTo('971501112233');
  // The code fails to reach the service.
  sandbox.shared.faults.push({
    path: isHybris ? 'verifyOtp' : '/customers/',
    times: 1,
    delay: 0,
    failure: 'error',
  });
  // This failure says nothing about the code, so it has to be thrown and not returned as a status.
  await expect(AuthService.checkCode(request, code)).rejects.toThrow();
  // The same code works now, as the failed attempt never reached the service.
  expect(await AuthService.checkCode(request, code)).toMatchObject({ status: OtpStatus.CONFIRMED });
  // The profile shows the number with its dialling code, though it was entered without.
  expect(await AuthService.reloadProfile()).toMatchObject({ mobileNumber: '971501112233' });
});

test.runIf(isHybris)(
  'a number that another account has is taken over only after a confirmation',
  async () => {
    await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
    const request = { mobileNumber: sharedMobile.mobile.number, purpose: OtpOriginSource.PROFILE };
    const status = OtpStatus.MOBILE_NUMBER_ALREADY_USED;
    // The first request only reports that the number is taken. Repeating it with isAffirmed gets
    // the code sent.
    expect(await AuthService.sendCode(request)).toMatchObject({ status });
    const insisted = await AuthService.sendCode({ ...request, isAffirmed: true });
    expect(insisted).toMatchObject({ status: OtpStatus.OTP_SENT, resendExpiryCounterInSeconds: 30 });
  },
);

test.runIf(isHybris).each(['none', 'lost'] as const)(
  'a number that moves here after its code was right is shown at once (fault of the answer: %s)',
  async (failure) => {
    await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
    const request = { mobileNumber: sharedMobile.mobile.number, purpose: OtpOriginSource.PROFILE };
    // Insisting is what gets a code sent to a number that is in use elsewhere.
    await AuthService.sendCode({ ...request, isAffirmed: true });
    const { mobile } = accountOf(layla);
    const status = OtpStatus.MOBILE_NUMBER_ALREADY_USED;
    // The check of the code is answered with "already used", although the code is right. The
    // prepared answer stays in force until endRefusal is called.
    const endRefusal = answerWith('otp=', { status }, 200, true);
    await AuthService.checkCode(request, codeSentTo(`971${request.mobileNumber}`));
    endRefusal();
    // The account gets its former number back, so that the new one can only come from the isProven
    // request below.
    accountOf(layla).mobile = mobile;
    await AuthService.reloadProfile();
    // With 'lost' the first forced update gets no answer, and the number must still show up in the
    // profile.
    if (failure === 'lost') sandbox.shared.faults.push({ path: 'forceupdate', times: 1, delay: 0, failure });
    await AuthService.sendCode({ ...request, isProven: true });
    expect(await AuthService.reloadProfile()).toMatchObject({ mobileNumber: `971${request.mobileNumber}` });
  },
);

test.runIf(isHybris)('a sign-in name that comes as a number is stored as a text', async () => {
  // Inside this test the name store means the spy, not the app's store.
  const store = vi.spyOn(CredentialStore, 'set');
  // The user name is a number here, as JSON allows.
  answerWith('grant_type=password', { access_token: 'token', username: 971501112233 });
  await AuthService.signInWithPassword('+971501112233', layla.password);
  // Phones refuse any other type.
  expect(store).toHaveBeenCalledWith('userId', '971501112233');
});

test.runIf(isHybris)('asking for a new password never tells whether the address has an account', async () => {
  for (const [type, status] of [
    ['UnknownIdentifierError', 400],
    ['NotFoundError', 404],
  ] as const) {
    answerWith('forgottenpasswordtokens', { errors: [{ type }] }, status);
    // There is no expect because resolving is the check: a rejection would fail the test. Both
    // errors for an unknown address must pass silently.
    await AuthService.forgotPassword('nobody@shopper.example');
  }
  answerWith('forgottenpasswordtokens', { errors: [{ type: 'ValidationError' }] }, 400);
  // An address that is refused as invalid is still reported, since that tells nothing about
  // accounts.
  await expect(AuthService.forgotPassword('nobody')).rejects.toThrow();
});

test.runIf(isHybris)('a new password whose answer was lost may count already', async () => {
  // The cast gives resetPassword a signature of plain texts for this call.
  const { resetPassword } = AuthService as unknown as Record<
    'resetPassword',
    (...texts: string[]) => unknown
  >;
  answerWith('/password/reset', {}, 504);
  // A 504 comes from a gateway that got no answer in time, so the password may have changed
  // already.
  await expect(resetPassword('key', 'Another2025')).rejects.toThrow(I18nService.t('common:mayHaveWorked'));
});

test.runIf(isHybris)('a new password is requested for the address as the back end keeps it', async () => {
  const request = vi.spyOn(UserRepository, 'forgotPassword');
  await AuthService.forgotPassword('Layla@Shopper.example');
  // The address is entered with capitals and must go out in lower case.
  expect(request.mock.lastCall?.[0].data).toMatchObject({ userId: 'layla@shopper.example' });
});
