import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { documentOf } from '@/config/presets/documents';
import { shoppingEvents } from '@/features/analytics/events/shoppingEvents';
import { strands } from '@/features/analytics/trackers/strands';
import { LocaleService } from '@/i18n/LocaleService';
import { catalogue } from '@/testing/catalogue';
import { startStore } from '@/testing/render';
import { answerWith, need, sandbox } from '@/testing/sandbox';
import { ProductRecommendations } from '../models/ProductRecommendations';
import { RecommendationsService } from '../services/RecommendationsService';
import { RailActions } from '../state/RailActions';
import { RailSelector } from '../state/RailSelector';

const sold = catalogue().products.find(({ concept }) => concept === 'ombrin')!;
const product = { baseProductPK: sold.id, code: sold.colours[0].id };
const events = () => sandbox.shared.events.filter(({ kind }) => kind.startsWith('strands'));

beforeEach(async () => {
  need('recommendations');
  await LocaleService.setLocale({ country: 'in' });
  configuration.change(documentOf('ombrin', 'in', 'prod'));
  await RecommendationsService.initializeEngine();
});
afterEach(async () => {
  configuration.use();
  await LocaleService.setLocale({ country: 'ae' });
});

test('shoppers in India get complete rails from Strands, and no experiments', async () => {
  const { engine } = RecommendationsService;
  const rail = await engine.getCustomersViewedProducts('PDP', product as never);
  expect(rail).toBeInstanceOf(ProductRecommendations);
  const { title, products } = rail as ProductRecommendations;
  expect(title).toBe('Customers also viewed');
  expect(products[0].name).not.toBe('');
  expect(products[0].priceValue).toBeGreaterThan(0);
  expect(products.map(({ code }) => code)).not.toContain(product.code);
  expect((await engine.getPageExperience('BASKET')).actions).toEqual([]);

  sandbox.shared.settingsOf('strands').switches.rails = 'code 1';
  const none = await engine.getYouMayAlsoLikeProducts('PDP', product as never);
  expect(none).toMatchObject({ title: 'You may also like', products: [] });
});

test('a rail keeps a product about which only the main facts are known, and leaves out an empty one', async () => {
  const metadata = { name: 'Mug', link: '/mug', picture: 'mug.jpg', price: '450' };
  answerWith('get.sbs', { result: { code: 0, recommendations: [{ itemId: 80 }, { itemId: 81, metadata }] } });
  const rail = await RecommendationsService.engine.getCustomersViewedProducts('PDP', product as never);
  expect((rail as ProductRecommendations).products).toMatchObject([
    { code: '81', name: 'Mug', priceValue: 450 },
  ]);
});

test('a basket shows the finished rail that it gets', async () => {
  const store = startStore();
  const lines = [{ cartEntry: { ...product, currencyISO: 'INR', quantity: 3, unitPrice: 10.1 } }];
  store.dispatch(RailActions.getYouMayAlsoLikeProductsForBasket(lines, 60, 'first'));
  const rail = () => RailSelector.getYouMayAlsoLikeForBasket(store.getState());
  await vi.waitFor(() => expect(rail()?.products).toHaveLength(12));
  expect(rail()?.title).toBe('You may also like');
});

test('an order names each of its products by the same id, with price and quantity', async () => {
  const line = { code: product.code, baseKey: sold.id, unitPrice: 450, quantity: 2 };
  await strands.trackEvent({
    type: 'Purchase',
    payload: { order: { number: '81', lines: [line] } },
  } as never);
  await vi.waitFor(() => expect(events()).toHaveLength(1));
  expect(events()[0]).toMatchObject({
    kind: 'strands purchased.sbs',
    payload: { orderid: '81', item: `${sold.id}::450::2` },
  });
});

test('a viewed product is reported by the same id that rails are requested with', async () => {
  const productView = { product: { ...product, baseProduct: `omb_${sold.id}` } };
  await strands.trackEvent(shoppingEvents.trackProductView(productView)!);
  await vi.waitFor(() => expect(events()).toHaveLength(1));
  expect(events()[0]).toMatchObject({ kind: 'strands visited.sbs', payload: { item: sold.id } });

  const { code } = product;
  await strands.trackEvent(shoppingEvents.trackRecommendationClick({ product: { code }, template: 'T' })!);
  await vi.waitFor(() => expect(events()).toHaveLength(2));
  expect(events()[1], 'its only id').toMatchObject({ payload: { item: code } });
});
