import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { sendCartHome } from '@/testing/checkout';
import { delivery } from '@/testing/delivery';
import { openPayment, press } from '@/testing/payment';
import { phone } from '@/testing/phone';
import { shoppers } from '@/testing/shoppers';

async function signInWithAddress({ country, email, password }: typeof shoppers.layla): Promise<void> {
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
}

const openSummary = async (): Promise<string | null> => {
  press('btnShowOrderSummary');
  return (await screen.findByTestId('orderSummarySheet')).textContent;
};

test.each([
  [
    'same-day delivery, without the day of the usual speed',
    true,
    'Same-day delivery',
    /Standard|Delivery in/,
  ],
  ['early delivery, as the delivery step does', false, 'Early delivery · Delivery in', /Same-day/],
])('the summary names %s', async (_, isSameDay, words, otherWords) => {
  await signInWithAddress(shoppers.layla);
  phone.store.dispatch(ExperimentActions.setExperiences({ isDeliveryEarly: true }));
  phone.storedCart(shoppers.layla.email).isSameDay = isSameDay;
  await openPayment();
  const summary = await openSummary();
  expect(summary).toContain(words);
  expect(summary).not.toMatch(otherWords);
});

test('the summary says where and when large items are collected', async () => {
  await signInWithAddress(shoppers.vip);
  const place = { mode: 'store', delivery: { store: delivery.warehouse('ae') } };
  Object.assign(phone.storedCart(shoppers.vip.email), place);
  await openPayment({ selectedSlotDetails: 'Mon, 4th Jan' });
  expect(await openSummary()).toMatch(/Gate 2.*Mon, 4th Jan/);
});
