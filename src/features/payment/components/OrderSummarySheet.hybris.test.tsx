import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { sendCartHome } from '@/testing/checkout';
import { openPayment, press } from '@/testing/payment';
import { phone } from '@/testing/phone';
import { shoppers } from '@/testing/shoppers';

test('the summary names same-day delivery, without the day of the usual speed', async () => {
  const { country, email, password } = shoppers.layla;
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  phone.storedCart(email).isSameDay = true;
  await openPayment();
  press('btnShowOrderSummary');
  const summary = (await screen.findByTestId('orderSummarySheet')).textContent;
  expect(summary).toContain('Same-day delivery');
  expect(summary).not.toMatch(/Standard delivery|Delivery in/);
});
