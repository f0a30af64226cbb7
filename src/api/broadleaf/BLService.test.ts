import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { I18nService } from '@/i18n/I18nService';
import { startStore } from '@/testing/render';
import { cast } from '@/testing/shoppers';
import { blRepositories } from './BLRepositories';
import { BLService } from './BLService';

const facade = BLService.getInstance();

beforeEach(async () => {
  await I18nService.init();
  startStore();
});

afterEach(() => {
  vi.restoreAllMocks();
});

test('orders carry what their way of paying needs, and no empty extras', async () => {
  const placeOrderOnSavedCard = vi.fn(async () => 'placed');
  blRepositories.provide({ checkout: async () => ({ placeOrderOnSavedCard }) as never });
  const order = {
    paymentMode: 'APPLE_PAY',
    language: 'en',
    merchant_extra1: '',
    merchant_extra4: 'x',
    cvv: '1',
  };
  expect(await facade.placeOrderForNonCrdc(order, { token: 'apple' })).toBe('placed');
  expect(placeOrderOnSavedCard).toHaveBeenCalledExactlyOnceWith(
    { paymentMode: 'APPLE_PAY', language: 'en', merchant_extra4: 'x' },
    { token: 'apple' },
  );
});

test('reviews come with their products; without reviews no product is asked for', async () => {
  const getCustomerReviews = vi.fn(async () => [{ productId: '7' }, { productId: '7' }]);
  const getProductList = vi.fn(async () => [{ id: '7', name: 'Lamp' }]);
  blRepositories.provide({
    customer: async () => ({ getCustomerReviews }) as never,
    browse: async () => ({ getProductList }) as never,
  });
  const [review] = await facade.getCustomerReviews('3');
  expect(review).toMatchObject({ productId: '7', productData: { name: 'Lamp' } });
  expect(getProductList).toHaveBeenCalledExactlyOnceWith({ productIds: ['7'] });

  getCustomerReviews.mockResolvedValue([]);
  expect(await facade.getCustomerReviews('3')).toEqual([]);
  expect(getProductList).toHaveBeenCalledOnce();
});

test('own reviews, a menu and the country’s areas come from their services', async () => {
  const { email, password, id } = cast.kw.layla;
  await AuthGateway.enter(await AuthGateway.password(email, password));
  const [review] = await facade.getCustomerReviews(id);
  expect(review).toMatchObject({ productData: { id: review.productId } });
  const menu = await facade.getNavigationMenuNodes({ params: { id: 'menu-znwomen', depth: '-1' } });
  expect(menu).not.toHaveLength(0);
  expect((await facade.fetchAreaRegions()).map(({ toArea }) => toArea.name)).toContain('Dubai Marina');
});
