import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { convertBLCartToCart } from '@/features/cart/broadleaf/convertBLCartToCart';
import { Cart } from '@/features/cart/models/Cart.broadleaf';
import { copyWith, readModel } from '@/models/model';
import { Price } from '@/models/Price';
import { renderScreen } from '@/testing/render';
import { InstalmentOffers } from './InstalmentOffers';

const terms = { eligible: true, lower_threshold: 50, upper_threshold: 5000 };

const FEE = 15;

test.each([
  ['splits a total within its limits', 100, { tamara: { ...terms, installments_count: 4 } }, '25'],
  ['splits no total below them', 49, { tamara: { ...terms, installments_count: 4 } }],
  ['is not shown without the number of payments', 100, { tabby: terms }],
  ['is not shown without its terms', 100, undefined],
])('a provider of instalments %s', async (_, total, instalmentInfo, each?: string) => {
  // Cash was chosen before, and the total still includes its fee.
  const totalPrice = readModel(Price, { value: total + FEE });
  const cart = copyWith(new Cart(), { totalPrice, CODCharge: FEE, instalmentInfo });
  await renderScreen(() => <InstalmentOffers cart={cart} />);
  const offers = screen.queryByTestId('instalmentOffers');
  if (each) expect(offers?.textContent).toContain(each);
  else expect(offers).toBeNull();
});

test.each([
  ['text', JSON.stringify({ tabby: null, tamara: { installments_count: '4', upper_threshold: null } })],
  ['record', Object.freeze({ tamara: { installments_count: 4 }, countries: Object.freeze(['kw']) })],
])('the terms of instalments may be a %s that lacks a provider and limits', async (_, terms) => {
  const cart = convertBLCartToCart({
    actualCartTotal: { amount: 100 },
    attributes: { bnplInstallmentsInfo: terms },
  } as unknown as BroadleafCart);
  await renderScreen(() => <InstalmentOffers cart={cart} />);
  expect(screen.getByTestId('instalmentOffers').textContent).toContain('25');
});
