import { expect, test } from 'vitest';
import { offerOf } from './Offer';

test.each([
  [true, '/c/new'],
  ['category', '/c/new'],
  ['false', ''],
  [undefined, ''],
])('an offer whose navigation is %s leads to "%s"', (promo_navigation, link) => {
  const offer = offerOf({
    promo_msg_en: 'New',
    promo_msg_ar: 'جديد',
    promo_navigation,
    promo_link: '/c/new',
  });
  expect(offer?.link).toBe(link);
});
