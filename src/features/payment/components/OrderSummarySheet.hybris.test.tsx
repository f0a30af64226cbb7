import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { sendCartHome } from '@/testing/checkout';
import { openPayment, press } from '@/testing/payment';
import { phone } from '@/testing/phone';
import { shoppers } from '@/testing/shoppers';

test.each([
  [
    'same-day delivery, without the day of the usual speed',
    true,
    'Same-day delivery',
    /Standard|Delivery in/,
  ],
  ['early delivery, as the delivery step does', false, 'Early delivery · Delivery in', /Same-day/],
])('the summary names %s', async (_, isSameDay, words, otherWords) => {
  const { country, email, password } = shoppers.layla;
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  phone.store.dispatch(ExperimentActions.setExperiences({ isDeliveryEarly: true }));
  phone.storedCart(email).isSameDay = isSameDay;
  await openPayment();
  press('btnShowOrderSummary');
  const summary = (await screen.findByTestId('orderSummarySheet')).textContent;
  expect(summary).toContain(words);
  expect(summary).not.toMatch(otherWords);
});
