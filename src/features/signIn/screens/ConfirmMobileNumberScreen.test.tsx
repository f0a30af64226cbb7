/*
 * Works the screen for confirming a mobile number through its own fields and buttons, and checks
 * what it reports to whoever opened it. The open function signs in where the purpose needs it and
 * passes callbacks that write into calls, while success messages go into notices. Both lists are
 * emptied before each test, so a test can compare a whole list and notice a callback too many. The
 * codes are read from the messages that the sandbox has sent, which means a test must let the page
 * ask for one before it enters anything.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import type { JoinParams } from '@/features/loyalty/services/offerMembership';
import type { OtpOrigin } from '@/features/session/AuthConstants';
import { AuthService } from '@/features/session/services/AuthService';
import { guardSession } from '@/features/session/services/sessionChanges';
import { checkOut } from '@/i18n/en/checkOut';
import { common } from '@/i18n/en/common';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import { allQuiet } from '@/testing/allQuiet';
import { renderScreen, startStore, useTestParams } from '@/testing/render';
import { answerWith, reword, sandbox } from '@/testing/sandbox';
import { holdAnswers } from '@/testing/shop';
import { codeSentTo, sentMessages, shoppers } from '@/testing/shoppers';
import { OtpStatus } from '@/utils/constants/account';
import { MobileNumberViewMode, type NumberViewMode } from '../components/MobileNumberViewMode';
import { ConfirmMobileNumberScreen } from './ConfirmMobileNumberScreen';

const { VERIFY_MOBILE, VERIFY_DEVICE, CONFIRM_MOBILE } = MobileNumberViewMode;
const { layla, unlinked, sharedMobile, unverifiedMobile, withoutMembership } = shoppers;
const NUMBER = '501112233';

/**
 * Each entry is the name of a callback and its arguments, in the order of the calls, such as
 * 'outcome' with 'signed in'.
 */
let calls: unknown[][];
let notices: string[];

/** The shopper closes it at once. */
function Invitation() {
  const { onClosed } = useTestParams<JoinParams>();
  useEffect(() => {
    // Noted before the closing, so that the list shows the invitation ahead of the outcome that
    // follows it.
    calls.push(['invited']);
    onClosed?.();
  }, [onClosed]);
  return null;
}

async function open(
  otpOriginSource: OtpOrigin,
  viewMode: NumberViewMode = VERIFY_MOBILE,
  mobileNumber = NUMBER,
  { email, password } = layla,
): Promise<void> {
  // Made before the sign-in and then given to the screen, so that both use the same store.
  const store = startStore();
  // A guest who registers has no session; the other purposes belong to a member.
  if (otpOriginSource !== 'SIGN_UP_GUEST') {
    await AuthService.enter(await AuthService.signInWithPassword(email, password));
  }
  const note =
    (name: string) =>
    (...values: unknown[]) =>
      calls.push([name, ...values]);
  // Only a guest's page gets mobileVerifiedCallback. A right code therefore ends in 'verified' for
  // a guest and in 'outcome' for a member.
  const params = {
    otpOriginSource,
    viewMode,
    mobileNumber,
    onOutcome: note('outcome'),
    mobileVerifiedCallback: otpOriginSource === 'SIGN_UP_GUEST' ? note('verified') : undefined,
    mobileNumberChangedCallback: note('changed'),
  };
  const others = { ovantiPopupBecomeMemberScreen: Invitation };
  await renderScreen(ConfirmMobileNumberScreen, { store, params, others });
}

const press = (testId: string) => act(async () => fireEvent.click(screen.getByTestId(testId)));
const box = (position: number) => screen.getByTestId(`txtCode${position}`) as HTMLInputElement;
/**
 * An emptied box adds nothing, so a code that was cleared reads as an empty string.
 */
const code = () => [1, 2, 3, 4, 5].map((position) => box(position).value).join('');
/**
 * The messages are found by the number with its country code, which NUMBER lacks.
 */
const sentTo = (number = NUMBER) => codeSentTo(`971${number}`);

async function enter(text: string): Promise<void> {
  await screen.findByTestId('txtCode1');
  // The whole code goes into the first box, as when it is pasted, and the page has to spread it
  // over the five.
  fireEvent.change(box(1), { target: { value: text } });
  await press('btnIsSubmitButton');
}

/** Enters the code that was sent, and gives it. */
async function enterSent(number = NUMBER): Promise<string> {
  await screen.findByTestId('txtCode1');
  // Read only when the boxes are there, since before a code was sent there is none to read.
  const otp = sentTo(number);
  await enter(otp);
  return otp;
}

const isRefused = (text: string) =>
  waitFor(() => expect(screen.getByTestId('errCode').textContent).toBe(text));
/**
 * Compares the whole list, so another callback before this one would fail the test, too.
 */
const isVerified = (otp: string) =>
  waitFor(() => expect(calls).toEqual([['verified', { mobileNumber: NUMBER, otp }]]));

/** Parts of the addresses that send a guest's code and check it. */
const [SENDS, CHECKS] = isHybris ? ['/mobile/otp', '/verifyOtp'] : ['/mobile-otp', '/mobile-otp/check'];
/**
 * Holds for one check only, so the next attempt gets through.
 */
const failCheck = () => sandbox.shared.faults.push({ path: CHECKS, times: 1, delay: 0, failure: 'lost' });

beforeEach(async () => {
  calls = [];
  notices = [];
  await I18nService.init();
  await StorageService.userTokenClear();
  await StorageService.setCookieOnDevice('');
  vi.spyOn(AlertHelper, 'success').mockImplementation(({ message = '' }) => notices.push(message));
});
afterEach(() => {
  // Comes before the cleanup, while there is still a page to search.
  expect(screen.queryByTestId('loadingSpinner'), 'no loader stays on').toBeNull();
  cleanup();
  vi.restoreAllMocks();
});

test('a number from abroad is shown with its own code, and leaves the field for a local one empty', async () => {
  // The number's own country code is split off: 96550000225 is shown as +965 50000225.
  await open('SIGN_IN', VERIFY_MOBILE, '96550000225');
  await screen.findByText(/\+965 50000225/);
  cleanup();
  await open('SIGN_IN', CONFIRM_MOBILE, '96550000225');
  expect((await screen.findByTestId<HTMLInputElement>('txtMobileNumber')).value).toBe('');
});

type RightCode = [OtpOrigin, NumberViewMode, who: keyof typeof shoppers, notice: TextKey];

/** Only one back end says whether a membership has got the new number, too. */
const changed: RightCode[] = isHybris
  ? [
      ['PROFILE', VERIFY_MOBILE, 'blocked', 'myAccount:profileUpdated'],
      ['PROFILE', VERIFY_MOBILE, 'layla', 'myAccount:profileUpdatedAndMobileNoUpdatedInLoyaltyAsWell'],
    ]
  : [['PROFILE', VERIFY_MOBILE, 'layla', 'myAccount:profileUpdated']];

test.each<RightCode>([
  ...changed,
  ['SIGN_IN', VERIFY_MOBILE, 'layla', 'myAccount:mobileNumberVerified'],
  ['SIGN_IN', VERIFY_DEVICE, 'layla', 'myAccount:mobileNumberVerified'],
])('%s, a right code (%s, %s): says so and leads on', async (purpose, viewMode, who, notice) => {
  // A phone is proved by the whole number.
  await open(purpose, viewMode, viewMode === VERIFY_DEVICE ? `971${NUMBER}` : NUMBER, shoppers[who]);
  // The default number fits both modes: for a phone the page got 971501112233, and that is also
  // the number sentTo looks for.
  await enterSent();
  await waitFor(() => expect(calls).toEqual([['outcome', 'signed in']]));
  expect(notices).toEqual([I18nService.t(notice)]);
});

test('who confirms another number in the profile is invited to the loyalty programme', async () => {
  await open('PROFILE', VERIFY_MOBILE, NUMBER, withoutMembership);
  await enterSent();
  await waitFor(() => expect(calls).toEqual([['invited'], ['outcome', 'signed in']]));
});

test.each([unlinked.firstName, ''])(
  'a guest whose number has a membership hears of it with the right code, in the name of "%s"',
  async (displayName) => {
    const { number } = unlinked.mobile;
    // In the first case the name is replaced by itself, which changes nothing; in the second it
    // becomes empty.
    reword(`"displayName":"${unlinked.firstName}"`, `"displayName":"${displayName}"`);
    await open('SIGN_UP_GUEST', VERIFY_MOBILE, number);
    const otp = await enterSent(number);
    // On Broadleaf this is false and adds no key to the expected call, because useNumberProof
    // looks for the membership there later.
    const membership = isHybris && { displayName };
    await waitFor(() => expect(calls).toEqual([['verified', { ...membership, mobileNumber: number, otp }]]));
    expect(notices).toEqual([I18nService.t('myAccount:mobileNumberVerified')]);
  },
);

/**
 * The text for a check that got no usable answer, which differs between the back ends.
 */
const FAILED = isHybris ? common.backEndFailed : checkOut.oops;
/**
 * The sandbox chooses the code, so 00000 could be the right one. In that case 11111 is wrong for
 * certain.
 */
const wrong = () => (sentTo() === '00000' ? '11111' : '00000');
const setCodes = (value: string) => {
  sandbox.shared.settingsOf('commerce').switches.codes = value;
};

/** How each back end writes that a code is wrong. */
const WRONG = isHybris ? '"WRONG_OTP"' : '"WRONG_OTP","errorDetail":"The code is wrong"';

// What is typed is given as a function, because the code exists only after the page has opened.
// The digits are cleared when the code itself was refused, and kept when the shopper could send
// them again or add to them. The short code is the sent one without its first two digits, so three
// are left.
test.each<[string, before: () => unknown, typed: () => string, text: string, isKept: boolean]>([
  ['wrong', () => {}, wrong, 'This code isn’t correct', false],
  [
    'wrong in a longer word',
    () => reword(WRONG, `"${OtpStatus.WRONG_OTP_FOR_NUMBER}"`),
    wrong,
    'This code isn’t correct',
    false,
  ],
  [
    'late',
    () => setCodes('expire at once'),
    sentTo,
    'This code has expired. Please ask for a new one.',
    false,
  ],
  [
    'refused in new words',
    () => reword(WRONG, '"NEW"'),
    wrong,
    'Something went wrong. Please try again.',
    true,
  ],
  ['not checked', failCheck, sentTo, FAILED, true],
  ['too short', () => {}, () => sentTo().slice(2), 'Enter all 5 digits of the code', true],
])(
  'a code that is %s is refused: the shopper stays and may try again',
  async (_, before, type, text, isKept) => {
    // Has to come before the page opens, because the first code is sent then and the switch for
    // expiry must be set already.
    before();
    await open('SIGN_UP_GUEST');
    await screen.findByTestId('txtCode1');
    const typed = type();
    await enter(typed);
    await isRefused(text);
    expect(code()).toBe(isKept ? typed : '');
    expect(calls).toEqual([]);

    // Ends the expiry for the codes that follow. The new code is asked for at the service
    // directly, since the page's own button has a waiting time.
    setCodes('work');
    await AuthService.sendCode({ mobileNumber: NUMBER, purpose: 'SIGN_UP_GUEST' });
    await isVerified(await enterSent());
  },
);

test('a code whose check failed is checked again as it stands, and can be typed again over itself', async () => {
  failCheck();
  await open('SIGN_UP_GUEST');
  const otp = await enterSent();
  await isRefused(FAILED);

  act(() => box(1).focus());
  for (const key of otp) {
    // Looked up again for each key, because the page moves the focus to the next box after a
    // digit.
    const field = document.activeElement as HTMLInputElement;
    // Like a browser: a prevented key changes nothing, and without a change there is no event.
    if (fireEvent.keyDown(field, { key })) fireEvent.change(field, { target: { value: key } });
  }
  expect(code()).toBe(otp);
  // No digit has changed, so only the handling of the key itself can have moved the focus from box
  // to box.
  expect(document.activeElement).toBe(box(5));

  failCheck();
  await press('btnIsSubmitButton');
  // The text of the first failure may still be on the page and would satisfy the next line too
  // early, so the second check has to be over first.
  await allQuiet();
  await isRefused(FAILED);
  await press('btnIsSubmitButton');
  await isVerified(otp);
});

test.each(['lost', 'empty'] as const)(
  'a member’s right code counts even if the answer to it was %s, since no code works twice',
  async (failure) => {
    const { number } = unverifiedMobile.mobile;
    await open('SIGN_IN', VERIFY_MOBILE, number, unverifiedMobile);
    // On Broadleaf a member's code is checked at another address than a guest's.
    const path = isHybris ? '/verifyOtp' : '/otp/check';
    // A lost answer is a failed request, while the empty one arrives with status 200 and says
    // nothing about the code.
    if (failure === 'lost') sandbox.shared.faults.push({ path, times: 1, delay: 0, failure });
    else answerWith(path, {}, 200, true);
    await enterSent(number);
    await waitFor(() => expect(calls).toEqual([['outcome', 'signed in']]));
  },
);

test('too many codes end in a number to call', async () => {
  setCodes('are used up');
  await open('SIGN_UP_GUEST');
  // Any number in international form will do, since the test is not about which one it is.
  expect((await screen.findByTestId('otpResponse')).textContent).toMatch(/call our customer care at \+\d+/);
});

test.runIf(isHybris)('who leaves the question about a number in use withdraws its move', async () => {
  const withdrawals: string[] = [];
  const { fetch } = sandbox;
  // Notes the withdrawals and passes each request on as it is.
  sandbox.fetch = (request) => {
    if (request.url.includes('/mobile/cancelupdate')) withdrawals.push(request.method);
    return fetch(request);
  };
  const { number } = sharedMobile.mobile;
  // The first pass leaves the question open, which must send one withdrawal. The second moves the
  // number before it leaves and must send none, so the list still holds the single POST.
  for (const isMoved of [false, true]) {
    await open('PROFILE', CONFIRM_MOBILE, number);
    await press('btnIsSubmitButton');
    await screen.findByTestId('btnNumberInUseFirst');
    if (isMoved) {
      await press('btnNumberInUseFirst');
      await enterSent(number);
      await waitFor(() => expect(calls).toEqual([['outcome', 'signed in']]));
    }
    cleanup();
    // The withdrawal starts as the page goes away, and has to be through before the list is
    // compared.
    await allQuiet();
    expect(withdrawals).toEqual(['POST']);
    // The second pass compares the whole list again, so nothing from the first may remain.
    calls = [];
  }
});

test.runIf(isHybris)('a number that somebody else has moves only when the shopper insists', async () => {
  const { number } = sharedMobile.mobile;
  await open('PROFILE', CONFIRM_MOBILE, number);
  await press('btnIsSubmitButton');
  await screen.findByTestId('btnNumberInUseFirst');
  // An empty string means that no message has gone to this number: the question comes before the
  // code.
  expect(sentTo(number)).toBe('');
  await press('btnNumberInUseFirst');
  await screen.findByTestId('txtCode1');
  expect(sentTo(number)).not.toBe('');

  // Some back ends tell it only when the code is right. No further code is sent then.
  const endRewording = reword('"CONFIRMED"', '"MOBILE_NUMBER_ALREADY_USED"');
  await enterSent(number);
  await screen.findByTestId('btnNumberInUseFirst');
  // The server may confirm again from here on; otherwise the question would come back after the
  // next press.
  endRewording();
  const messageCount = sentMessages().length;
  await press('btnNumberInUseFirst');
  await waitFor(() => expect(calls).toEqual([['outcome', 'signed in']]));
  expect(sentMessages()).toHaveLength(messageCount);
});

test.runIf(isHybris)('the code for one number moves no other number here', async () => {
  const { number } = sharedMobile.mobile;
  await open('PROFILE', VERIFY_MOBILE);
  const endRewording = reword('"CONFIRMED"', '"MOBILE_NUMBER_ALREADY_USED"');
  await enterSent();
  // "Use another number", which somebody has, too.
  fireEvent.click(await screen.findByTestId('btnNumberInUseSecond'));
  // Ended before the next number is tried, so that the second question is about a number that
  // somebody really has.
  endRewording();
  fireEvent.change(await screen.findByTestId('txtMobileNumber'), { target: { value: number } });
  await press('btnIsSubmitButton');
  await screen.findByTestId('btnNumberInUseFirst');
  await press('btnNumberInUseFirst');
  // Here a new code is needed, unlike in the test before: the one already given was sent to NUMBER
  // and proves nothing about this number.
  await enterSent(number);
  await waitFor(() => expect(calls).toEqual([['outcome', 'signed in']]));
});

/**
 * Goes back from the code to the field for the number and submits another one. It does not wait
 * for the new code.
 */
async function tryNumber(number: string): Promise<void> {
  fireEvent.click(await screen.findByTestId('btnChangeNumber'));
  fireEvent.change(await screen.findByTestId('txtMobileNumber'), { target: { value: number } });
  await press('btnIsSubmitButton');
}

test('whoever returns to the first number proves that one, whatever was tried between', async () => {
  await open('SIGN_UP_GUEST');
  // Tries 502223344 and then the first number again, so the page ends where it began, after two
  // changes.
  for (const number of ['502223344', NUMBER]) await tryNumber(number);
  await isVerified(await enterSent());
});

/** Enters a right code whose check is not answered before it may. */
async function enterWithLateAnswer() {
  // Set up before the page opens, so that the check made by enterSent is sure to be held. Calling
  // answer lets it go.
  const answer = holdAnswers(({ url }) => url.includes(CHECKS));
  await open('SIGN_UP_GUEST');
  return { otp: await enterSent(), answer };
}

test('a right code that comes while another number is being tried proves its own number only', async () => {
  const { otp, answer } = await enterWithLateAnswer();
  // The check of the first code is still running here. Its answer has to be booked for the number
  // it was asked about, not for the one that is now on the page.
  await tryNumber('502223344');
  answer();
  await isVerified(otp);
});

test('who has left the page hears no more of its code', async () => {
  const alert = vi.spyOn(AlertHelper, 'showAlert').mockImplementation(() => {});
  const answer = holdAnswers(({ url }) => url.includes(SENDS));
  // The answer that is held back is an error, which would raise an alert if the page were still
  // open.
  sandbox.shared.faults.push({ path: SENDS, times: 1, delay: 0, failure: 'error' });
  await open('SIGN_UP_GUEST');
  // The fault disappears from the list when a request has used it, which shows that the page has
  // asked. Leaving earlier would prove nothing.
  await waitFor(() => expect(sandbox.shared.faults).toEqual([]));
  cleanup();
  answer();
  // Gives an alert that should not come the time to show itself.
  await allQuiet();
  expect(alert).not.toHaveBeenCalled();
});

test('a right code that is late leaves a sign-in that has begun since alone', async () => {
  const { otp, answer } = await enterWithLateAnswer();
  cleanup();
  // Taken after the page was left, in place of the new sign-in. The function throws if the session
  // changes from here on.
  const throwIfChanged = guardSession();
  answer();
  // Whoever opened the page still hears of the proved number, although the page is gone.
  await waitFor(() => expect(calls).toContainEqual(['verified', { mobileNumber: NUMBER, otp }]));
  await allQuiet();
  expect(throwIfChanged).not.toThrow();
});

test('a new code can be asked for after the wait', async () => {
  // Only the date and the intervals are faked, which drive the countdown. Timeouts stay real, so
  // whatever waits by them goes on by itself.
  vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'] });
  try {
    // Only one back end tells how long it is.
    const wait = `Send a new code in ${isHybris ? '01:05' : '01:00'}`;
    // Covers the value as a number and as a string. The 65 seconds are shown as 01:05, and a page
    // that is not told them starts at 01:00.
    for (const seconds of [30, '"30"'])
      reword(`"resendExpiryCounterInSeconds":${seconds}`, '"resendExpiryCounterInSeconds":65');
    await open('SIGN_UP_GUEST');
    await screen.findByText(wait);
    // Long enough for both waits, the one of 65 seconds and the one of 60.
    await act(async () => vi.advanceTimersByTime(65_000));
    // Begins with a value and goes on with a second key, so that it fits into the JSON of either
    // answer and adds the text to it.
    const reason = '"SMS_DOWN","errorDetail":"No messages at the moment"';
    const end = isHybris
      ? reword('"OTP_SENT"', reason)
      : reword('"success":true', `"success":false,"errorCode":${reason}`);
    await press('btnResend');
    await screen.findByText('No messages at the moment');
    end();
    // The refused request has started no new wait, so the button can be pressed again at once.
    await press('btnResend');
    await screen.findByText(wait);
    // One message from the opening and one from each press: the sandbox did send the second, and
    // only the answer about it was reworded.
    expect(sentMessages()).toHaveLength(3);
  } finally {
    // Runs after a failure as well, so that later tests do not get a clock that stands still.
    vi.useRealTimers();
  }
});
