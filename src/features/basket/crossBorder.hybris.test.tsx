import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { CheckoutService } from '@/features/payment/checkout/CheckoutService';
import { usePayment } from '@/features/payment/checkout/usePayment';
import { WalletAndPoints } from '@/features/payment/components/WalletAndPoints';
import { AuthService } from '@/features/session/services/AuthService';
import { sendCartHome } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { BasketScreen } from './screens/BasketScreen';

function PaymentStep() {
  const { checkout, isChanging, awaitChange } = usePayment({
    fromGiftCard: false,
    preSelectedApplePay: false,
  });
  return checkout && <WalletAndPoints {...{ checkout, isChanging, awaitChange }} />;
}

test.each([
  ['basket', BasketScreen],
  ['payment step', PaymentStep],
])('goods sent from another country cannot be paid with points: the %s says so', async (_, Screen) => {
  const isOffered: boolean[] = [];
  for (const { email, password } of [shoppers.regular, shoppers.gold]) {
    await phone.begin();
    await AuthService.enter(await AuthService.signInWithPassword(email, password));
    await sendCartHome(email);
    await CheckoutService.loadAndRepriceCheckout();
    const { unmount } = await renderScreen(Screen, { store: phone.store });
    await screen.findByTestId(email === shoppers.regular.email ? 'crossBorderPoints' : 'tglPoints');
    isOffered.push(screen.queryByTestId('tglPoints') !== null);
    unmount();
  }
  expect(isOffered).toEqual([false, true]);
});
