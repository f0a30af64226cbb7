import { expect, test } from 'vitest';
import { getCurrentCart } from '@/features/cart/broadleaf/cartInStore';
import { cartCodes } from '@/features/cart/codes/cartCodes';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { phone } from '@/testing/phone';
import { cast } from '@/testing/shoppers';
import { buildAmountRows } from './buildAmountRows';

test('parcels of several vendors have one row for their charge, and all rows add up to the total', async () => {
  const { email, password, country } = cast.kw.threeCards;
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password), { basketLogin: true });
  for (const code of ['WELCOME10', 'CREDIT3']) await cartCodes.addCode(code);
  const rows = buildAmountRows(phone.basket() as never, getCurrentCart()!);
  expect(new Set(rows.map(({ title }) => title)).size).toBe(rows.length);
  const sum = rows.reduce((total, { amount = 0 }) => total + amount, 0);
  expect(sum).toBeCloseTo(phone.basket().totalPrice.value, 3);
});
