import { beforeEach, expect, test, vi } from 'vitest';
import { special } from '@/testing/catalogue';
import { enterShop, type Shop } from '@/testing/shop';

let shop: Shop;
beforeEach(async () => {
  shop = await enterShop();
});

test('a package that is sold in parts costs their sum, and all of them go into the basket', async () => {
  const page = await shop.open(special.packageOnly);
  await page.findByTestId('btnAddPackage');
  const [chair, tray] = [special.thousands, special.noReviews].map(({ prices }) => prices.ae.now);
  const sum = `AED ${(chair + 2 * tray).toLocaleString('en')}`;
  expect(page.getByTestId('txtProductPrice').textContent).toBe(sum);
  expect(page.queryByTestId('btnAddToBasketButton')).toBeNull();
  await page.press('btnAddPackage');
  await page.findByTestId('addedSheet');
  expect((await shop.basket()).sort()).toEqual([
    `1 ${special.thousands.name.en} Cream`,
    `2 ${special.noReviews.name.en}`,
  ]);
});

test('who has voted on a review sees it at once, and votes no second time', async () => {
  const page = await shop.open(special.twelveReviews);
  await page.isReady();
  await page.press('btnReviewLike');
  expect(page.getByTestId('btnReviewLike').getAttribute('aria-pressed')).toBe('true');
  expect(['btnReviewLike', 'btnReviewDislike'].map(page.isOff)).toEqual([true, true]);
});

test.each([
  ['dropShip', 'Sold and sent by', false],
  ['marketplace', 'Sold by', true],
  ['standard', undefined, true],
] as const)('%s tells its seller, and whether stores hand it out', async (name, seller, isInStores) => {
  const page = await shop.open(special[name]);
  await page.isReady();
  await vi.waitFor(() => expect(page.getByText('Standard delivery')).toBeTruthy());
  expect(page.queryByTestId('txtSeller')?.textContent?.startsWith(seller ?? '-') ?? false).toBe(
    Boolean(seller),
  );
  expect(page.queryByTestId('btnFindInStore') !== null).toBe(isInStores);
});
