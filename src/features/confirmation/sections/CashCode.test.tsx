/*
 * Checks the code section against the sandbox when things go wrong: an answer that gets lost, and
 * a guest token that has expired. Both tests enter codes through `enter` and read the result from
 * the page.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { OrderService } from '@/features/orders/services/OrderService';
import { readOrder } from '@/features/orders/services/readOrder';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { orderForCash } from '@/testing/orders';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { answerWith, sandbox } from '@/testing/sandbox';
import { codeSentTo, shoppers } from '@/testing/shoppers';
import { CashCode } from './CashCode';

const { email, password, country, mobile } = isHybris ? shoppers.layla : shoppers.kuwaiti;

/**
 * The whole code goes into the first field at once, and the press is wrapped in `act` so that its
 * updates are applied.
 */
const enter = async (code: string) => {
  fireEvent.change(await screen.findByTestId('txtCode1'), { target: { value: code } });
  await act(async () => fireEvent.click(screen.getByTestId('btnIsSubmitButton')));
};

test('an order is confirmed although the answer to its code was lost and the code is refused from then on', async () => {
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const order = readOrder(await OrderService.getOrderDetails(orderForCash(email)));
  await renderScreen(() => <CashCode order={order} shipments={[]} />, { store: phone.store });
  await act(async () => void fireEvent.click(await screen.findByTestId('btnResend')));
  // The sandbox files codes under the full number in digits only, so a "+" in the country code is
  // dropped. The message may take a moment, hence the wait.
  const code = await waitFor(() =>
    codeSentTo(LocaleService.current().isdCode.replace(/\D/g, '') + mobile.number),
  );
  const path = isHybris ? 'verifyOtp' : '/otp';
  // Fails a single time: the code is accepted, but the app never hears of it.
  sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'lost' });
  await enter(code);
  await waitFor(() => expect(screen.getByTestId('errCode').textContent).not.toBe(''));
  // From here each attempt is refused, so only a look at the order itself can reveal that it is
  // confirmed.
  answerWith(path, { status: 'COD_WRONG_OTP', success: false, errorCode: 'WRONG_OTP' });
  await enter(code);
  await screen.findByTestId('otpResponse');
});

test.runIf(!isHybris).each([401, 404])(
  'a guest whose token opens the order no more (status %i) reads whom to call',
  async (status) => {
    await phone.begin();
    const order = readOrder({ orderNumber: '7' });
    await renderScreen(() => <CashCode order={order} shipments={[]} guestToken="old" />, {
      store: phone.store,
    });
    // Both statuses have to end in the advice to call, as trying again with the same token can't
    // help.
    answerWith('/otp', { type: 'GUEST_TOKEN_INVALID' }, status);
    await enter('12345');
    await waitFor(() => expect(screen.getByTestId('errCode').textContent).toContain('Please call us on'));
  },
);
