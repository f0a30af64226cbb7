import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { special } from '@/testing/catalogue';
import { startStore } from '@/testing/render';
import { answerWith, need, sandbox } from '@/testing/sandbox';
import { sentMessages } from '@/testing/shoppers';
import { ProductDetailService } from './ProductDetailService';

const { coloursAndSizes: polo, completeTheLook, storeFulfilled } = special;
const [{ id: code, skus }] = polo.colours;

beforeEach(async () => {
  await I18nService.init();
  startStore();
});

afterEach(() => void vi.useRealTimers());

test('the back end answers each request about a product, and the answer is read', async () => {
  need('deliveryEstimates');
  // Two hours before the daily limit, after which orders leave a day later.
  vi.setSystemTime(new Date().setHours(14, 0, 0, 0));
  need('deliveryEstimates');
  const repository = ProductDetailService;
  const product = await repository.getProduct(code);
  expect(product).toMatchObject({
    name: polo.name.en,
    selectedVariant: { hasSizeVariants: true, selectedSize: '' },
  });
  const pieces = skus.reduce((sum, { stock }) => sum + stock, 0);
  expect((await repository.getVariantDetails(code)).currentStock?.stockLevel).toBe(pieces);
  expect((await repository.getPricePromotionData(code)).price.value).toBe(polo.prices.ae.now);

  const today = await repository.getSameDayDeliveryMessage(storeFulfilled.id);
  expect([today.displayMessage, today.minutesLeft]).toEqual(['Get it today\nat home', 120]);

  const look = await repository.getModularProducts(completeTheLook.id);
  expect(look.productReferences).toHaveLength(completeTheLook.references[0].products.length);
  expect((await repository.getSizeGuide(polo.sizeGuide)).sizeGuideText).toContain('<table>');

  await repository.setOutOfStockNotify(code, 'mona@shopper.example');
  expect(sentMessages().at(-1)).toMatchObject({ to: 'mona@shopper.example' });
  const [{ id: reviewId }] = polo.reviews;
  await repository.updateProductReviewUsefulness(reviewId, true);
  await expect(repository.getVariantDetails('0')).rejects.toThrow();
});

test.each(['getProduct', 'getProductDynamic', 'getVariantDetails', 'getPricePromotionData'] as const)(
  '%s fails when the answer is empty',
  async (name) => {
    const { faults } = sandbox.shared;
    await ProductDetailService[name](code);
    faults.push({ path: '/products/', times: 1, delay: 0, failure: 'empty' });
    await expect(ProductDetailService[name](code)).rejects.toThrow();
  },
);

test.each([
  ['a wish to be notified', () => ProductDetailService.setOutOfStockNotify(code, 'mona@shopper.example')],
  ['a review', () => ProductDetailService.addProductReview(code, {})],
])('%s succeeds when the shop accepts it without a word', async (_, send) => {
  sandbox.shared.faults.push({ path: '/products/', times: 1, delay: 0, failure: 'empty' });
  await send();
  expect(sandbox.shared.faults).toEqual([]);
});

test('a size may have its price before the reduction in the price itself', async () => {
  answerWith('/pricePromotionData', { price: { value: 80, wasPrice: 120 } });
  const { price, basePrice } = await ProductDetailService.getPricePromotionData(code);
  expect([price.value, basePrice.value]).toEqual([80, 120]);
});
