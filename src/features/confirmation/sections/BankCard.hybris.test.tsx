/*
 * Checks the reminder of the bank's card for a signed-in card holder, once for an order paid
 * otherwise and once for one paid with the card.
 */
import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { readOrder } from '@/features/orders/services/readOrder';
import { AuthService } from '@/features/session/services/AuthService';
import { allQuiet } from '@/testing/allQuiet';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { cast } from '@/testing/shoppers';
import type { Confirmation } from '../Confirmation';
import { BankCard } from './BankCard';

test.each([
  [false, /^Earn more points when you pay your next purchase with the Ovanti credit card$/],
  [true, /^$/],
])('holders of the bank’s card hear of its points, unless it has paid: %s', async (paidWithCbcc, text) => {
  const { email, password } = cast.ae.cardHolder;
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const facts = { order: readOrder({ code: '7', paidWithCbcc }) } as Confirmation;
  // `output` has the role "status", so there is an element to read even when the card renders
  // nothing.
  await renderScreen(
    () => (
      <output>
        <BankCard {...facts} />
      </output>
    ),
    { store: phone.store },
  );
  // An empty text would also match before the membership has loaded, so everything has to settle
  // first.
  await allQuiet();
  expect(screen.getByRole('status').textContent).toMatch(text);
});
