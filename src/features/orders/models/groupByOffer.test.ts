import { expect, test } from 'vitest';
import { CartLine } from '@/features/cart/models/CartLine';
import { readModel } from '@/models/model';
import { groupByOffer } from './groupByOffer';

const article = (name: string, value: number, offer: object = {}) =>
  readModel(CartLine, {
    name,
    totalPrice: { value },
    promotionApplied: 'productPromoMsg' in offer,
    ...offer,
  });

const twoForOne = { productPromoMsg: 'Buy 2, pay 1' };
const savedWith = (articles: string) => ({ productPromoMsg: `You have saved AED 9.00 - with ${articles}` });
const less = { productPromoMsg: '20% off', offerRefId: '7' };

test('articles of one offer are grouped at the place of the first one, with their total', () => {
  const groups = groupByOffer([
    article('shirt', 30.1, twoForOne),
    article('mug', 12),
    article('trousers', 0.2, twoForOne),
    article('lamp', 80, less),
    article('cap', 9, { ...twoForOne, promotionApplied: false }),
    article('plate', 5, { ...less, offerRefId: '8' }),
    article('sock', 1, savedWith('2 socks')),
    article('sock', 1, savedWith('2 socks')),
    article('glove', 1, savedWith('2 gloves')),
  ]);
  expect(groups.map(({ entries, offer, total }) => [entries.map(({ name }) => name), offer, total])).toEqual([
    [['shirt', 'trousers'], 'Buy 2, pay 1', 30.3],
    [['mug'], '', 12],
    [['lamp'], '', 80],
    [['cap'], '', 9],
    [['plate'], '', 5],
    [['sock', 'sock'], 'You have saved AED 9', 2],
    [['glove'], '', 1],
  ]);
});
