import { fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { sendCartHome } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { CheckoutService } from '../checkout/CheckoutService';
import { usePayment } from '../checkout/usePayment';
import { WalletAndPoints } from './WalletAndPoints';

const shopper = isHybris ? shoppers.gold : shoppers.kuwaiti;
const path = isHybris ? '/selectWallet' : '/store-credit';

function Step() {
  const { checkout, isChanging, awaitChange } = usePayment({
    fromGiftCard: false,
    preSelectedApplePay: false,
  });
  return checkout && <WalletAndPoints {...{ checkout, isChanging, awaitChange }} />;
}

const wallet = () => screen.getByTestId('tglWallet');
const isOn = () => wallet().getAttribute('aria-checked') === 'true';
const walletAmount = () => CheckoutService.read(phone.store.getState())!.wallet!.used;

const requestCount = () => sandbox.shared.requests.filter((one) => one.path.includes(path)).length;

/** Presses as soon as the step accepts it. */
async function press(): Promise<void> {
  const before = requestCount();
  await waitFor(() => {
    if (requestCount() === before) fireEvent.click(wallet());
    expect(requestCount()).toBe(before + 1);
  });
}

beforeEach(async () => {
  await LocaleService.setLocale({ country: shopper.country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(shopper.email, shopper.password));
  await sendCartHome(shopper.email);
  await CheckoutService.loadAndRepriceCheckout();
  await renderScreen(Step, { store: phone.store });
  await screen.findByTestId('tglWallet');
});

test('if the response is lost, the wallet is shown as paying, without an error', async () => {
  const errorAlert = vi.spyOn(AlertHelper, 'error');
  sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'lost' });
  await press();
  await waitFor(() => expect(isOn()).toBe(true));
  expect(walletAmount()).toBeGreaterThan(0);
  await waitFor(() => expect(wallet().getAttribute('aria-disabled')).toBeNull());
  expect(errorAlert).not.toHaveBeenCalled();
});

test('after a failure the next press repeats the request', async () => {
  sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'error' });
  await press();
  await press();
  await waitFor(() => expect(isOn()).toBe(true));
});
