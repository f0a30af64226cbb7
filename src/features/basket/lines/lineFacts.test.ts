import { expect, test } from 'vitest';
import { CartLine } from '@/features/cart/models/CartLine';
import { readModel } from '@/models/model';
import { searchAddress } from '@/navigation/links/searchCriteria';
import { offerOf, quantityChoices } from './lineFacts';

const search = (name: string) => searchAddress('allPromotions.en', name);

test.each<[string, line: object, message: CartLine['marketingMessage'], offer: object | undefined]>([
  ['none', { productPromoMsg: 'Buy 2' }, undefined, undefined],
  [
    'reached',
    { promotionApplied: true, productPromoMsg: 'You have saved AED 20.00 - with 2 shirts' },
    { displayDescription: 'Buy 2', link: '/c/shirts' },
    { text: 'You have saved AED 20', isApplied: true, link: '' },
  ],
  [
    'reached by several products that share one line',
    { multiProductPromotion: true, productPromoMsg: 'Buy 2', entries: [{ promotionApplied: true }, {}] },
    undefined,
    { text: 'Buy 2', isApplied: true, link: '' },
  ],
  [
    'missed by a few pieces',
    { potentialPromotion: true, productPromoMsg: 'Buy 2 get 1', multiProductPromoTitle: 'Buy 2 & Save' },
    undefined,
    { text: 'Buy 2 get 1', isApplied: false, link: search('Buy 2 & Save') },
  ],
  [
    'reached, with a next step',
    { promotionApplied: true, isBundleLeader: true, offerRefName: 'Buy 2', potentialPromotion: 'Buy 3' },
    undefined,
    { text: 'Buy 3', isApplied: false, link: search('Buy 3') },
  ],
  [
    'described by the shop, with a link',
    { potentialPromotion: 'Buy 2 get 1' },
    { displayDescription: 'One more is free', link: '/c/shirts' },
    { text: 'One more is free', isApplied: false, link: '/c/shirts' },
  ],
])('the offer of a line: %s', (_, line, message, offer) => {
  expect(offerOf(readModel(CartLine, line), message)).toEqual(offer);
});

test('a large stock gives a short list of quantities, with the present one', () => {
  const line = readModel(CartLine, { quantity: 150, product: { stock: { stockLevel: 99_999 } } });
  const quantities = quantityChoices(line).map(({ value }) => value);
  expect([quantities.length, quantities[0], quantities.at(-1)]).toEqual([101, 1, 150]);
});

test('the quantity of an article can be raised although the basket says nothing of its stock', () => {
  const line = readModel(CartLine, { quantity: 1, product: {} });
  expect(quantityChoices(line).length).toBeGreaterThan(1);
});
