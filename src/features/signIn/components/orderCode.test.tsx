import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { AppStore } from '@/app/store/createStore';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { OtpOriginSource } from '@/features/session/AuthConstants';
import { outcomeOf } from '@/features/session/codeOutcome';
import { AuthService } from '@/features/session/services/AuthService';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { orderForCash } from '@/testing/orders';
import { renderScreen, startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { codeSentTo, shoppers } from '@/testing/shoppers';
import { OtpStatus } from '@/utils/constants/account';
import { OrderCodeView } from './OrderCodeView';

const shopper = isHybris ? shoppers.layla : shoppers.kuwaiti;
const { number: mobileNumber } = shopper.mobile;
const request = { mobileNumber, purpose: OtpOriginSource.OTHER, order: { orderId: '' } };

const sentCode = () => codeSentTo(LocaleService.current().isdCode.replace(/\D/g, '') + mobileNumber);
const wrong = () => (sentCode() === '00000' ? '11111' : '00000');
const outcome = async (answer: Promise<{ status: string }>) => outcomeOf(await answer);
const send = () => outcome(AuthService.sendCode(request));
const check = (code: string) => outcome(AuthService.checkCode(request, code));
const setCodes = (value: string) => (sandbox.shared.settingsOf('commerce').switches.codes = value);

const onConfirmed = vi.fn();
const texts = { deliveryText: '', confirmedText: '' };

let isVerifyingPayment = false;

function OrderPage() {
  const { orderId } = request.order;
  return <OrderCodeView {...{ orderId, mobileNumber, isVerifyingPayment, onConfirmed, ...texts }} />;
}

let store: AppStore;

beforeEach(async () => {
  await I18nService.init();
  await LocaleService.setLocale({ country: shopper.country });
  store = startStore();
  request.order.orderId = orderForCash(shopper.email);
  await AuthService.enter(await AuthService.signInWithPassword(shopper.email, shopper.password));
});

test('an order is confirmed once, by the code for it', async () => {
  expect(await send()).toBe('sent');
  expect(await check(wrong())).toBe('refused');
  expect(await check(sentCode())).toBe('verified');
  expect(await check(wrong())).toBe('verified');
  const others = { ...request, order: { orderId: orderForCash(shoppers.vip.email) } };
  await expect(AuthService.checkCode(others, sentCode())).rejects.toThrow();
});

test('an expired code is refused, and after three wrong ones every code', async () => {
  setCodes('expire at once');
  await send();
  expect((await AuthService.checkCode(request, sentCode())).status).toMatch(OtpStatus.OTP_EXPIRED);

  setCodes('work');
  await send();
  expect([await check(wrong()), await check(wrong()), await check(wrong())]).toEqual([
    'refused',
    'refused',
    'used up',
  ]);
  expect(await check(sentCode())).toBe('used up');
  setCodes('are used up');
  expect(await send()).toBe('used up');
});

const CONFIRMED = 'myAccount:codOrderConfirmed';

test.each([
  [false, CONFIRMED],
  [true, isHybris ? 'myAccount:mobileNumberVerifiedPaymentPending' : CONFIRMED],
] as const)(
  'a correct code shows the confirmation in place of the code boxes, payment pending: %s',
  async (isOpen, words) => {
    isVerifyingPayment = isOpen;
    onConfirmed.mockClear();
    await send();
    await renderScreen(OrderPage, { store });
    const enter = async (code: string) => {
      fireEvent.change(await screen.findByTestId('txtCode1'), { target: { value: code } });
      await act(async () => fireEvent.click(screen.getByTestId('btnIsSubmitButton')));
    };
    await enter(wrong());
    await waitFor(() => expect(screen.getByTestId('errCode').textContent).toBe('This code isn’t correct'));
    expect(onConfirmed).not.toHaveBeenCalled();

    await enter(sentCode());
    expect((await screen.findByTestId('otpResponse')).textContent).toBe(I18nService.t(words));
    expect(onConfirmed).toHaveBeenCalledOnce();
  },
);

test.runIf(isHybris)('an order that was confirmed elsewhere needs no new code', async () => {
  isVerifyingPayment = false;
  const notice = vi.spyOn(AlertHelper, 'success');
  await renderScreen(OrderPage, { store });
  await send();
  await check(sentCode());
  await act(async () => fireEvent.click(await screen.findByTestId('btnResend')));
  await screen.findByText(I18nService.t(CONFIRMED));
  await allQuiet();
  expect(notice).not.toHaveBeenCalled();
});

test('the number that the code was sent to shows only its dialling code and last digits', async () => {
  await renderScreen(() => (
    <OrderCodeView {...{ mobileNumber: '966512345678', orderId: '1', onConfirmed, ...texts }} />
  ));
  await screen.findByText(/\+966 XXXXXX78/);
});
