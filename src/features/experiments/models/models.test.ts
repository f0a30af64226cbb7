/*
 * Checks what becomes of the engine's raw records: pictures, prices, badges, names and the line of
 * social proof. Records pass through readModel, so defaults and alternative field names are tested
 * too. Expectations start out in English, and changeLanguage switches to Arabic.
 */
import { beforeEach, expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { readModel } from '@/models/model';
import { RailProduct } from '@/models/RailProduct';
import { MonetateProduct } from './MonetateProduct';
import { socialProofText } from './SocialProofingData';

beforeEach(() => I18nService.init());

const read = (item: object) => readModel(MonetateProduct, item);

// The first row has a video as main picture, both separators, an empty piece and a leading space.
// In the second, the missing gallery adds nothing.
test.each([
  [{ imageLink: 'a.mp4', galleryImages: 'b.jpg|c.jpg,d.mp4,, e.jpg' }, ['b.jpg', 'c.jpg', 'e.jpg']],
  [{ colorVariantCodeImage: 'a.jpg' }, ['a.jpg']],
])('a recommended product has its pictures, but no videos: %j', (product, pictures) => {
  expect(read(product).images.map(({ url }) => url)).toEqual(pictures);
});

test.each([
  [{ price: 100, salePrice: 80 }, 80, 100],
  [{ price: '1,299.00', salePrice: '1,099.00' }, 1099, 1299],
  [{ price: 8, salePrice: 10 }, 10, undefined],
  [{ price: 50 }, 50, undefined],
])('%j costs %d, formerly %s', (item, now, was) => {
  // Prices are read back through the rail's model, which proves that it understands the JSON made
  // here.
  const rail = readModel(RailProduct, read(item).cmsProductRail);
  expect([rail.price.value, rail.basePrice?.value]).toEqual([now, was]);
});

test('badges need a title in the shopper’s language, and are visible only if marked "true"', () => {
  const badges = {
    badgeTitle1En: 'New',
    badgeVisible1En: 'true',
    badgeTitle2En: 'Sale',
    badgeVisible2En: 'TRUE',
    badgeTitle3Ar: 'جديد',
    badgeVisible3Ar: 'true',
  };
  // The third badge has only an Arabic title, so it is missing here, while the unmarked second one
  // stays.
  const badgeStates = read(badges).badges.map((badge) => [badge.badges.title, badge.visible]);
  expect(badgeStates).toEqual([
    ['New', true],
    ['Sale', false],
  ]);
});

// 30 minutes are raised to one hour, 150 are rounded down to 2 hours, and 4500 are 75 hours, which
// exceed 24 and become 3 days. A count of 0 gives no text.
test.each([
  ['purchase', 3, 30, '3 sold in the last hour', 'بيع منه 3 خلال الساعة الماضية'],
  ['cart', 12, 150, 'Added to 12 baskets in the last 2 hours', 'أُضيف منه 12 إلى السلال خلال آخر ساعتين'],
  ['view', 40, 300, '40 people viewed this in the last 5 hours', 'شاهده 40 شخصًا خلال آخر 5 ساعات'],
  ['view', 40, 4500, '40 people viewed this in the last 3 days', 'شاهده 40 شخصًا خلال آخر 3 أيام'],
  ['view', 0, 90, '', ''],
])('social proof: %s %d in %d minutes', async (proofType, count, lookbackMinutes, en, ar) => {
  const proof = { proofType, count, lookbackMinutes };
  expect(socialProofText(proof)).toBe(en);
  await I18nService.changeLanguage();
  expect(socialProofText(proof)).toBe(ar);
  await I18nService.changeLanguage();
});

test('a recommended product that isn’t translated yet has its name in the other language', async () => {
  const nameOf = (item: object) => read(item).cmsProductRail.name;
  await I18nService.changeLanguage();
  expect(nameOf({ nameEn: 'Shirt', nameAr: 'قميص' })).toBe('قميص');
  expect(nameOf({ nameEn: 'Shirt' })).toBe('Shirt');
});
