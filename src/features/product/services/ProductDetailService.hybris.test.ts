import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CommonService } from '@/api/CommonService';
import { I18nService } from '@/i18n/I18nService';
import { special } from '@/testing/catalogue';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { sentMessages } from '@/testing/shoppers';
import { shopperIdParams } from '../hybris/shopperIdParams';
import { ProductDetailService } from './ProductDetailService';
import { productRequest } from './productRequests';

const { coloursAndSizes: polo, completeTheLook, storeFulfilled } = special;
const [{ id: code, skus }] = polo.colours;
const ask = productRequest;

beforeEach(async () => {
  await I18nService.init();
  startStore();
});

afterEach(() => void vi.useRealTimers());

test('the back end answers each request about a product, and the answer is read', async () => {
  // Two hours before the daily limit, after which orders leave a day later.
  vi.setSystemTime(new Date().setHours(14, 0, 0, 0));
  const repository = ProductDetailService;
  const product = await repository.getProduct(ask(code, await shopperIdParams()));
  expect(product).toMatchObject({
    name: polo.name.en,
    selectedVariant: { hasSizeVariants: true, selectedSize: '' },
  });
  const pieces = skus.reduce((sum, { stock }) => sum + stock, 0);
  expect((await repository.getVariantDetails(ask(code))).currentStock?.stockLevel).toBe(pieces);
  expect((await repository.getPricePromotionData(ask(code))).price.value).toBe(polo.prices.ae.now);

  const today = await repository.getSameDayDeliveryMessage(ask(storeFulfilled.id));
  expect([today.displayMessage, today.minutesLeft]).toEqual(['Get it today\nfor free', 120]);

  const look = await repository.getModularProducts(
    ask(completeTheLook.id, { options: 'PRODUCT_REFERENCES' }),
  );
  expect(look.productReferences).toHaveLength(completeTheLook.references[0].products.length);
  const pathParams = { ...CommonService.getBasePathParams(), sizeGuideCode: polo.sizeGuide };
  expect((await repository.getSizeGuide({ pathParams })).sizeGuideText).toContain('<table>');

  await repository.setOutOfStockNotify(ask(code, { notifyEmail: 'mona@shopper.example' }));
  expect(sentMessages().at(-1)).toMatchObject({ to: 'mona@shopper.example' });
  const [{ id: reviewId }] = polo.reviews;
  await repository.updateProductReviewUsefulness({ ...ask(''), data: { reviewId, useful: 'true' } });
  await expect(repository.getVariantDetails(ask('0'))).rejects.toThrow();
});

test.each(['getProduct', 'getProductDynamic', 'getVariantDetails', 'getPricePromotionData'] as const)(
  '%s fails when the answer is empty',
  async (name) => {
    const { faults } = sandbox.shared;
    const request = ask(code, await shopperIdParams());
    await ProductDetailService[name](request);
    faults.push({ path: '/products/', times: 1, delay: 0, failure: 'empty' });
    await expect(ProductDetailService[name](request)).rejects.toThrow();
  },
);

test.each(['setOutOfStockNotify', 'addProductReview'] as const)(
  '%s succeeds when the shop accepts it without a word',
  async (name) => {
    sandbox.shared.faults.push({ path: '/products/', times: 1, delay: 0, failure: 'empty' });
    await ProductDetailService[name](ask(code));
    expect(sandbox.shared.faults).toEqual([]);
  },
);
