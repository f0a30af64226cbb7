import { beforeEach, expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { special } from '@/testing/catalogue';
import { enterShop, holdBack, pause, type Shop } from '@/testing/shop';
import { priceText } from '@/utils/priceText';

const { householdPriceRange: linen } = special;
const [{ skus }] = linen.colours;
const [small, , large] = skus;
const label = ({ size }: typeof small) => size!.label.en;
const priceOf = ({ prices }: typeof small) => prices!.ae.now;

let shop: Shop;
beforeEach(async () => {
  shop = await enterShop();
});

/** All that the page says of money. */
const expectFactsOf = (page: Awaited<ReturnType<Shop['open']>>, sku: typeof small) =>
  vi.waitFor(() => {
    const price = priceOf(sku);
    expect(page.getByTestId('txtProductPrice').textContent).toBe(priceText(price));
    expect(page.getByTestId('txtFooterPrice').textContent).toBe(priceText(price));
    expect(page.getByTestId('btnEarnings').textContent).toContain(String(Math.floor(price / 4)));
    expect(page.getByTestId('instalmentOffers').textContent).toContain(priceText(price / 4));
  });

test('of two sizes the last one pressed counts, also when the first one answers last', async () => {
  const page = await shop.open(linen);
  await page.isReady();
  const answer = holdBack(({ url }) => url.includes(`${small.sku}/pricePromotionData`));
  await page.press(`btnSizeVariant_${label(small)}`);
  await page.press(`btnSizeVariant_${label(large)}`);
  await expectFactsOf(page, large);
  answer();
  await pause(100);
  await expectFactsOf(page, large);
  expect(page.isChosen(`btnSizeVariant_${label(large)}`)).toBe(true);
});

test('a size that was chosen before the price was known keeps its own price', async () => {
  const answer = holdBack(({ url }) => /\/v3\/.*\/products\/\w+\?/.test(url) && !url.includes('/cache/'));
  configuration.change({
    isPLPPDPParallelEnabled: false,
    pageLoadOptimizations: { iPDPAPISplitEnabled: true, isInlineLoaderForVariantsEnabled: false },
  });
  const page = await shop.open(linen);
  await page.findByTestId(`btnSizeVariant_${label(large)}`);
  await page.press(`btnSizeVariant_${label(large)}`);
  await pause(50);
  answer();
  await page.isReady();
  await expectFactsOf(page, large);
});
