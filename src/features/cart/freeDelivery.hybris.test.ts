import { expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { special } from '@/testing/catalogue';
import { phone } from '@/testing/phone';
import { cartCodes } from './codes/cartCodes';
import { deliveryRows } from './models/deliveryRows';
import { CartActions } from './state/CartActions';
import { CartSelector } from './state/CartSelector.hybris';
import { cartState } from './state/sharedCartSelector';

test('no amount is missing for free delivery when a code or the member’s tier gives it; a negative one is ignored', async () => {
  await phone.begin();
  await phone.settled(phone.add(phone.skuOf(special.standard)));
  await phone.read();
  const { basketData } = cartState(phone.store.getState());
  const missing = () => CartSelector.getFreeDelivery(phone.store.getState())?.missingAmount;
  const missingIn = (cartFields: object) => {
    phone.store.dispatch(CartActions.saveCart({ ...basketData, ...cartFields }, 'FULL'));
    return missing();
  };
  expect(missing()).toBeGreaterThan(0);
  expect(missingIn({ isLoyaltyFreeShippingApplied: true })).toBe(0);
  expect(missingIn({ remainAmtToFreeShipNonGDMS: -5 })).toBeUndefined();
  expect(missingIn({ remainAmtToFreeShipNonGDMS: 32, freeShippingAmount: undefined })).toBe(32);
  await cartCodes.addCode('FREESHIP');
  expect(missing()).toBe(0);
});

test('a basket with only a large item says nothing of the other goods’ free delivery', async () => {
  await phone.begin();
  await phone.settled(phone.add(phone.skuOf(special.largeItem)));
  await phone.read();
  const { basketData } = cartState(phone.store.getState());
  phone.store.dispatch(CartActions.saveCart({ ...basketData, remainAmtToFreeShipNonGDMS: 150 }, 'FULL'));
  expect(CartSelector.getFreeDelivery(phone.store.getState())).toBeNull();
});

test('the summary leaves out codes that take nothing off, except those for free delivery', async () => {
  await phone.begin();
  await phone.settled(phone.add(phone.skuOf(special.standard)));
  await phone.read();
  const { basketData } = cartState(phone.store.getState());
  const nothing = { value: 0, formattedValue: 'AED 0' };
  const appliedVouchersInfo = [
    { name: 'Ten off', appliedValue: { value: 10, formattedValue: 'AED 10' } },
    { name: 'Off toys', appliedValue: nothing },
    { name: 'Free delivery', appliedValue: nothing, freeShipping: true },
  ];
  phone.store.dispatch(CartActions.saveCart({ ...basketData, appliedVouchersInfo } as never, 'FULL'));
  const { codeRows } = phone.basket();
  expect(codeRows.map(({ title }) => title)).toEqual(['Ten off', 'Free delivery']);
});

test('the summary shows express delivery in place of the free standard one', async () => {
  await I18nService.init();
  const standard = { deliveryType: 'varnel-ae-free-standard-shipping', chargedConcept: 'ZENTOHOME' };
  const express = { deliveryType: 'varnel-ae-express', chargedConcept: 'ZENTOHOME' };
  const rowsOf = (...types: (typeof standard)[]) =>
    deliveryRows(types.map((type) => ({ ...type, deliveryCost: { value: 99 } }))).length;
  expect([rowsOf(standard), rowsOf(standard, express)]).toEqual([1, 1]);
});

test('same-day delivery shows its own price, not that of the usual delivery', async () => {
  await I18nService.init();
  const usual = { chargedConcept: 'NON_RBD', deliveryCost: { currencyIso: 'AED', value: 0 } };
  const large = { chargedConcept: 'VOLTARI', deliveryCost: { currencyIso: 'AED', value: 99 } };
  const readRows = () => deliveryRows([usual, large], 124, 'sameday-shipping');
  expect(readRows()).toMatchObject([{ title: 'Same-day delivery', amount: 25 }, { amount: 99 }]);
  vi.spyOn(ConfigHelper, 'getSDDTitle').mockReturnValue('Tonight by Zento');
  expect(readRows()[0].title).toBe('Tonight by Zento');
});
