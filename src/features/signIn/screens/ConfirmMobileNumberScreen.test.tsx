import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ApiClientError } from '@/api/ApiClientError';
import { DEFAULT_ERROR_MESSAGE } from '@/api/HttpConstants';
import { AlertHelper } from '@/components/notice/AlertHelper';
import type { OtpOrigin } from '@/features/session/AuthConstants';
import { AuthService } from '@/features/session/services/AuthService';
import type { CodeResult } from '@/features/session/services/AuthServiceTypes';
import { beginSession } from '@/features/session/services/sessionChanges';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import { renderScreen, startStore } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { OtpStatus } from '@/utils/constants/account';
import { MobileNumberViewMode, type NumberViewMode } from '../components/MobileNumberViewMode';
import { ConfirmMobileNumberScreen } from './ConfirmMobileNumberScreen';

const { VERIFY_MOBILE, VERIFY_DEVICE, CONFIRM_MOBILE } = MobileNumberViewMode;
const NUMBER = '501112233';

let calls: unknown[][];
let notices: string[];

async function open(
  otpOriginSource: OtpOrigin,
  viewMode: NumberViewMode = VERIFY_MOBILE,
  mobileNumber = NUMBER,
): Promise<void> {
  const store = startStore();
  if (otpOriginSource !== 'SIGN_UP_GUEST') {
    await AuthService.enter(await AuthService.password(shoppers.layla.email, shoppers.layla.password));
  }
  const note =
    (name: string) =>
    (...values: unknown[]) =>
      calls.push([name, ...values]);
  const params = {
    otpOriginSource,
    viewMode,
    mobileNumber,
    onOutcome: note('outcome'),
    mobileVerifiedCallback: otpOriginSource === 'SIGN_UP_GUEST' ? note('verified') : undefined,
    mobileNumberChangedCallback: note('changed'),
  };
  await renderScreen(ConfirmMobileNumberScreen, { store, params });
}

const press = (testId: string) => act(async () => fireEvent.click(screen.getByTestId(testId)));
const box = (position: number) => screen.getByTestId(`txtCode${position}`) as HTMLInputElement;
const code = () => [1, 2, 3, 4, 5].map((position) => box(position).value).join('');

async function enter(text: string): Promise<void> {
  await screen.findByTestId('txtCode1');
  fireEvent.change(box(1), { target: { value: text } });
  await press('btnIsSubmitButton');
}

beforeEach(async () => {
  calls = [];
  notices = [];
  await I18nService.init();
  await StorageService.userTokenClear();
  await StorageService.setCookieOnDevice('');
  vi.spyOn(AlertHelper, 'success').mockImplementation(({ message = '' }) => notices.push(message));
  vi.spyOn(AuthService, 'sendCode').mockResolvedValue({ status: OtpStatus.OTP_SENT });
});
afterEach(() => {
  expect(screen.queryByTestId('loadingSpinner'), 'no loader stays on').toBeNull();
  cleanup();
  vi.restoreAllMocks();
});

test('a number from abroad is shown with its own code, and leaves the field for a local one empty', async () => {
  await open('SIGN_IN', VERIFY_MOBILE, '96550000225');
  await screen.findByText(/\+965 50000225/);
  cleanup();
  await open('SIGN_IN', CONFIRM_MOBILE, '96550000225');
  expect((await screen.findByTestId<HTMLInputElement>('txtMobileNumber')).value).toBe('');
});

const answer = (status: string, more: Partial<CodeResult> = {}): CodeResult => ({ status, ...more });
const membership = { accountEnquiryStatus: 'UNLINKED_ACCOUNT', mobileNumber: '', displayName: 'Mona' };
const done = ['outcome', 'signed in'];

test.each<[OtpOrigin, CodeResult, notice: TextKey, told: unknown[]]>([
  ['SIGN_IN', answer(OtpStatus.CONFIRMED), 'myAccount:mobileNumberVerified', done],
  ['PROFILE', answer(OtpStatus.CONFIRMED), 'myAccount:profileUpdated', done],
  [
    'PROFILE',
    answer(OtpStatus.CONFIRMED, { loyaltyUpdate: true }),
    'myAccount:profileUpdatedAndMobileNoUpdatedInLoyaltyAsWell',
    done,
  ],
  ['SIGN_IN', answer(OtpStatus.DEVICE_ID_VERIFIED), 'myAccount:mobileNumberVerified', done],
  [
    'SIGN_UP_GUEST',
    answer(OtpStatus.CONFIRMED, { loyaltyAccountInfo: membership }),
    'myAccount:mobileNumberVerified',
    ['verified', { displayName: 'Mona', mobileNumber: NUMBER, otp: '90817' }],
  ],
])('%s, a right code (%j): says so and leads on', async (purpose, result, notice, told) => {
  const viewMode = result.status === OtpStatus.DEVICE_ID_VERIFIED ? VERIFY_DEVICE : VERIFY_MOBILE;
  vi.spyOn(AuthService, 'checkCode').mockResolvedValue(result);
  await open(purpose, viewMode);
  await enter('90817');
  await waitFor(() => expect(calls).toEqual([told]));
  expect(notices).toEqual([I18nService.t(notice)]);
});

test.each<[string, CodeResult | Error, text: string, left: string]>([
  ['90817', answer(OtpStatus.WRONG_OTP), 'This code isn’t correct', ''],
  ['90817', answer(OtpStatus.OTP_EXPIRED), 'This code has expired. Please ask for a new one.', ''],
  ['90817', answer('NEWS_TO_US'), 'Something went wrong. Please try again.', '90817'],
  ['90817', new Error('You are offline'), 'You are offline', '90817'],
  ['908', answer(OtpStatus.CONFIRMED), 'Enter all 5 digits of the code', '908'],
])(
  'the code %j is refused with %j: the shopper stays and may try again',
  async (typed, result, text, left) => {
    const check = vi.spyOn(AuthService, 'checkCode');
    if (result instanceof Error) check.mockRejectedValueOnce(result);
    else check.mockResolvedValueOnce(result);
    await open('SIGN_UP_GUEST');
    await enter(typed);
    expect((await screen.findByTestId('errCode')).textContent).toBe(text);
    expect(code()).toBe(left);
    expect(calls).toEqual([]);

    check.mockResolvedValue(answer(OtpStatus.CONFIRMED));
    await enter('12345');
    await waitFor(() => expect(calls).toEqual([['verified', { mobileNumber: NUMBER, otp: '12345' }]]));
  },
);

test('a code whose check failed is checked again as it stands, and can be typed again over itself', async () => {
  const check = vi.spyOn(AuthService, 'checkCode');
  check.mockRejectedValueOnce(new ApiClientError(DEFAULT_ERROR_MESSAGE));
  await open('SIGN_UP_GUEST');
  await enter('91945');
  const said = (await screen.findByTestId('errCode')).textContent;
  expect(said).toBe(isHybris ? DEFAULT_ERROR_MESSAGE : I18nService.t('checkOut:oops'));

  act(() => box(1).focus());
  for (const key of '91945') {
    const field = document.activeElement as HTMLInputElement;
    // Like a browser: a prevented key changes nothing, and without a change there is no event.
    if (fireEvent.keyDown(field, { key })) fireEvent.change(field, { target: { value: key } });
  }
  expect(code()).toBe('91945');
  expect(document.activeElement).toBe(box(5));

  check.mockRejectedValueOnce(new Error('You are offline'));
  await press('btnIsSubmitButton');
  await screen.findByText('You are offline');
  check.mockResolvedValue(answer(OtpStatus.CONFIRMED));
  await press('btnIsSubmitButton');
  await waitFor(() => expect(calls).toEqual([['verified', { mobileNumber: NUMBER, otp: '91945' }]]));
});

test('too many codes end in a number to call', async () => {
  vi.mocked(AuthService.sendCode).mockResolvedValue(answer(OtpStatus.RESEND_LIMIT_EXCEEDED));
  await open('SIGN_UP_GUEST');
  expect((await screen.findByTestId('otpResponse')).textContent).toMatch(/call our customer care at \+\d+/);
});

test('a number that somebody else has moves only when the shopper insists', async () => {
  const send = vi.mocked(AuthService.sendCode);
  send.mockResolvedValueOnce(answer(OtpStatus.MOBILE_NUMBER_ALREADY_USED));
  await open('PROFILE', CONFIRM_MOBILE);
  await press('btnIsSubmitButton');
  await press('btnNumberInUseFirst');
  await screen.findByTestId('txtCode1');
  expect(send.mock.calls.map(([{ isAffirmed }]) => isAffirmed)).toEqual([false, true]);
});

test('whoever returns to the first number proves that one, whatever was tried between', async () => {
  vi.spyOn(AuthService, 'checkCode').mockResolvedValue(answer(OtpStatus.CONFIRMED));
  await open('SIGN_UP_GUEST');
  for (const number of ['502223344', NUMBER]) {
    fireEvent.click(await screen.findByTestId('btnChangeNumber'));
    fireEvent.change(await screen.findByTestId('txtMobileNumber'), { target: { value: number } });
    await press('btnIsSubmitButton');
  }
  await enter('12345');
  await waitFor(() => expect(calls).toEqual([['verified', { mobileNumber: NUMBER, otp: '12345' }]]));
});

/** Sends a code whose check goes on until the returned function is called. */
async function enterWithLateAnswer(): Promise<(result: CodeResult) => void> {
  let succeed = (_: CodeResult) => {};
  const late = new Promise<CodeResult>((resolve) => {
    succeed = resolve;
  });
  vi.spyOn(AuthService, 'checkCode').mockReturnValue(late);
  await open('SIGN_UP_GUEST');
  await enter('90817');
  return succeed;
}

test('a right code that comes while another number is being tried proves its own number only', async () => {
  const succeed = await enterWithLateAnswer();
  await press('btnChangeNumber');
  fireEvent.change(await screen.findByTestId('txtMobileNumber'), { target: { value: '502223344' } });
  await press('btnIsSubmitButton');
  await act(async () => succeed(answer(OtpStatus.CONFIRMED)));
  expect(calls).toEqual([['verified', { mobileNumber: NUMBER, otp: '90817' }]]);
});

test('who has left the page hears no more of its code', async () => {
  const alert = vi.spyOn(AlertHelper, 'showAlert').mockImplementation(() => {});
  let fail = (_: Error) => {};
  const late = new Promise<CodeResult>((_, reject) => {
    fail = reject;
  });
  vi.mocked(AuthService.sendCode).mockReturnValue(late);
  await open('SIGN_IN');
  await screen.findByTestId('loadingSpinner');
  cleanup();
  fail(new Error('You are offline'));
  await new Promise((resolve) => setTimeout(resolve));
  expect(alert).not.toHaveBeenCalled();
});

test('a right code that is late leaves a sign-in that has begun since alone', async () => {
  const succeed = await enterWithLateAnswer();
  cleanup();
  const endIfChanged = beginSession();
  succeed(answer(OtpStatus.CONFIRMED));
  await waitFor(() => expect(calls).toContainEqual(['verified', { mobileNumber: NUMBER, otp: '90817' }]));
  await new Promise((resolve) => setTimeout(resolve));
  expect(endIfChanged).not.toThrow();
});

test('a new code can be asked for after the wait', async () => {
  vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'] });
  try {
    const send = vi.mocked(AuthService.sendCode);
    send.mockResolvedValue(answer(OtpStatus.OTP_SENT, { resendExpiryCounterInSeconds: 65 }));
    await open('SIGN_UP_GUEST');
    await screen.findByText('Send a new code in 1:5');
    await act(async () => vi.advanceTimersByTime(65_000));
    send.mockResolvedValueOnce({ status: 'SMS_DOWN', errorDetail: 'No messages at the moment' });
    await press('btnResend');
    await screen.findByText('No messages at the moment');
    await press('btnResend');
    expect(send).toHaveBeenCalledTimes(3);
    await screen.findByText('Send a new code in 1:5');
  } finally {
    vi.useRealTimers();
  }
});
