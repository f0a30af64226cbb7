import { act, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { sendThrough } from '@/api/ApiClient';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { quickAddSheet } from '@/features/cart/quickAdd/quickAddSheet';
import { BuyAgain } from '@/features/content/personal/BuyAgain';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import type { SearchProduct } from '@/models/SearchProduct';
import { NavigationService } from '@/navigation/NavigationService';
import { allQuiet } from '@/testing/allQuiet';
import { catalogue, hybrisCode, sell, special } from '@/testing/catalogue';
import { waitForKitEvents } from '@/testing/kits';
import { liveNearStore } from '@/testing/liveNearStore';
import { putInBasket } from '@/testing/phone';
import { renderScreen, useTestParams } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { enterShop, type Shop } from '@/testing/shop';
import { shoppers } from '@/testing/shoppers';
import { AddToBasketModal } from './AddToBasketModal';

const list = { listId: '', listName: '', listType: '', listQuery: '' };

const onAdded = vi.fn();

function Tile() {
  const {
    product,
    listType = '',
    size,
  } = useTestParams<{
    product: SearchProduct;
    listType?: string;
    size?: string;
  }>();
  return (
    product && (
      <AddToBasketModal
        product={product}
        list={{ ...list, listType }}
        preferredOptions={size ? { Size: ['38', size] } : undefined}
        onAdded={onAdded}
        onClose={() => {}}
      />
    )
  );
}

const Other = () => <Text testID="other" />;

async function open(
  { colours: [{ id }] }: typeof special.standard,
  concept?: string,
  country: 'ae' | 'sa' = 'ae',
  /** Runs once the search has answered. */
  then: (product: SearchProduct) => void = () => {},
): Promise<Shop> {
  const shop = await enterShop(concept);
  const facetFilters = [`objectID:${id}`];
  const [product] = (await AlgoliaService.getProductsById({ facetFilters })).products;
  then(product);
  await LocaleService.setLocale({ country });
  await renderScreen(Tile, {
    store: shop.store,
    params: { product },
    others: { sizeGuide: Other, productSearch: Other },
  });
  return shop;
}

const press = (id: string) => act(async () => void fireEvent.click(screen.getByTestId(id)));

test.each(['txtCheckSize', 'btnPromotion_THREEFORTWO'])(
  '%s opens a screen, and going back keeps the choice',
  async (link) => {
    await open(special.promotion);
    await screen.findByTestId(link);
    await press('btnSizeVariant_M');
    await press(link);
    await screen.findByTestId('other');
    await act(async () => NavigationService.goBack());
    await screen.findByTestId('quickAddSheet');
    expect(screen.getByTestId('btnSizeVariant_M').getAttribute('aria-checked')).toBe('true');
  },
);

test('the sheet tells which colour and size were added', async () => {
  await open(special.coloursAndSizes);
  await screen.findByTestId('btnSizeVariant_M');
  await press('btnSizeVariant_M');
  await press('btnAddToBasketButton');
  await vi.waitFor(() =>
    expect(onAdded).toHaveBeenCalledWith({ colour: special.coloursAndSizes.colours[0].name.en, size: 'M' }),
  );
});

test('the sheet can zoom into a picture, and says when a nearby store delivers the product', async () => {
  await liveNearStore();
  await open(special.storeFulfilled);
  expect((await screen.findByTestId('expressDeliveryTag')).textContent).toBe('Today');
  await press('btnZoomOfSheet_0');
  await screen.findByTestId('zoomStage');
  await press('btnCloseZoom');
  await screen.findByTestId('quickAddSheet');
});

test('a colour shows its own name, not only the colour family that the search has', async () => {
  const product = catalogue().products.find(
    ({ concept, colours }) =>
      concept === 'zento' && colours.length > 1 && colours[0].name.en !== colours[0].family.en,
  )!;
  await open(product);
  await screen.findByText(product.colours[0].name.en);
});

test('a colour that is chosen again has all its pictures again', async () => {
  await open(special.coloursAndSizes);
  await screen.findByTestId('btnZoomOfSheet_1');
  for (const at of [1, 0]) {
    await act(async () => void fireEvent.click(screen.getAllByRole('radio')[at]));
    await vi.waitFor(() =>
      expect(screen.getAllByRole('radio')[at].getAttribute('aria-checked')).toBe('true'),
    );
    await screen.findByTestId('btnZoomOfSheet_1');
  }
});

test('of a size that is listed twice, the one that is pressed is chosen', async () => {
  await open(special.doubledSize);
  const [, soldOut, inStock] = await screen.findAllByRole('radio');
  await act(async () => void fireEvent.click(inStock));
  expect([soldOut, inStock].map((chip) => chip.getAttribute('aria-checked'))).toEqual(['false', 'true']);
});

test('a large item can be added only when the warehouse of the chosen city has it', async () => {
  await open(special.largeItemTwoWarehouses, 'dovrin', 'sa');
  const cities = await screen.findByRole('combobox');
  const action = () => screen.getByTestId('btnAddToBasketButton').textContent;
  const choose = async (city: string) => {
    await act(async () => void fireEvent.click(cities));
    await screen.findByTestId(city);
    await press(city);
  };
  await press('btnAddToBasketButton');
  expect(screen.getByText('Please choose your city first')).toBeTruthy();
  await choose('lbl+JED');
  expect(screen.queryByText('Please choose your city first')).toBeNull();
  expect(action()).toBe('Notify me');
  await choose('lbl+RUH');
  expect(action()).toBe('Add to basket');
});

test('a shopper who already has as many pieces as allowed is told so', async () => {
  const shop = await open(special.standard);
  await vi.waitFor(async () => expect(await shop.basket()).toHaveLength(1));
  const [{ skus }] = special.standard.colours;
  const { threshold } = special.standard.delivery;
  await putInBasket(skus[0].sku, threshold - 1);
  const [product] = (
    await AlgoliaService.getProductsById({ facetFilters: [`objectID:${special.standard.colours[0].id}`] })
  ).products;
  const failure = vi.spyOn(AlertHelper, 'error');
  await renderScreen(Tile, { store: shop.store, params: { product } });
  await vi.waitFor(() => expect(failure).toHaveBeenCalled());
  expect(failure.mock.calls[0][0].message).toMatch(/reached the limit/);
});

test('a size that has sold out since the search says so, and cannot be added', async () => {
  const medium = special.promotion.colours[0].skus.find(({ size }) => size?.label.en === 'M')!;
  await open(special.promotion, undefined, undefined, () => sell(sandbox.shared, medium.sku, medium.stock));
  const size = await screen.findByRole('radio', { name: /^M, / });
  await act(async () => void fireEvent.click(size));
  expect(screen.getByTestId('btnAddToBasketButton').textContent).toBe('Notify me');
});

test('a colour without sizes that has sold out since the search cannot be added', async () => {
  const [{ skus }] = special.coloursOnly.colours;
  await open(special.coloursOnly, undefined, undefined, () =>
    sell(sandbox.shared, skus[0].sku, skus[0].stock),
  );
  await screen.findByRole('radio', { name: /, Sold out$/i });
  expect(screen.getByTestId('btnAddToBasketButton').textContent).toBe('Notify me');
});

test('a size that is sold as another product opens that in the sheet, and is added only by a press', async () => {
  vi.spyOn(ConfigHelper, 'isGroupingSizeAndColorVariantsEnabled').mockReturnValue(true);
  const { sizeReferences, sizeReferenceLarge: large, standard } = special;
  const [other] = standard.colours;
  const shop = await open(sizeReferences, 'dovrin', undefined, ({ siblings }) =>
    (siblings as object[]).push({ code: other.id, color: other.name.en, thumbnail: '' }),
  );
  const sizes = await screen.findByRole('combobox');
  await act(async () => void fireEvent.click(sizes));
  const option = `lbl+${hybrisCode(large, large.colours[0].id)}`;
  await screen.findByTestId(option);
  await press(option);
  await screen.findAllByText(large.name.en);
  expect(await shop.basket()).toEqual([]);
  await press('btnAddToBasketButton');
  await vi.waitFor(async () => expect(await shop.basket()).toEqual([expect.stringContaining('160 × 230')]));
});

test('an add from “buy again” on the home page is reported with that page, and so is a failed one', async () => {
  quickAddSheet.provide(async () => ({ AddToBasketModal }));
  const { store } = await enterShop();
  await AuthService.enter(
    await AuthService.signInWithPassword(shoppers.layla.email, shoppers.layla.password),
  );
  const [{ id }] = special.standard.colours;
  sendThrough(async (input, init) => {
    const request = new Request(input, init);
    return request.url.includes('/buyAgain')
      ? Response.json({ productDataList: [id] })
      : sandbox.fetch(request);
  });
  await renderScreen(BuyAgain, { store });
  const eventsOf = (eventKind: string) =>
    sandbox.shared.events.filter(({ kind }) => kind === eventKind).map(({ payload }) => payload);
  const button = await screen.findByTestId(`quickAdd_${id}`);
  const add = () => act(async () => void fireEvent.click(button));
  await add();
  const facts = { page: 'home', pageSource: 'dept_reco' };
  await vi.waitFor(() => expect(eventsOf('AddToCart')).toContainEqual(expect.objectContaining(facts)));

  sandbox.shared.settingsOf('commerce').failure = 'error';
  await add();
  await vi.waitFor(() =>
    expect(eventsOf('performance')).toContainEqual(expect.objectContaining({ source: 'HomeScreen' })),
  );
});

test('a size is reported with its name, colour and price, as from its page', async () => {
  const [{ name: colour, skus }] = special.householdPriceRange.colours;
  const { size, prices } = skus[2];
  await open(special.householdPriceRange, 'dovrin');
  const chip = `btnSizeVariant_${size?.label.en}`;
  await screen.findByTestId(chip);
  await press(chip);
  await allQuiet();
  await press('btnAddToBasketButton');
  const product = { colour: colour.en, size: size?.label.en, price: prices?.ae.now };
  await vi.waitFor(() =>
    expect(sandbox.shared.events.find(({ kind }) => kind === 'AddToCart')?.payload).toMatchObject({
      product,
    }),
  );
});

test('an add from a rail of the basket is not reported as one from a listing', async () => {
  const { store, basket } = await enterShop();
  const facetFilters = [`objectID:${special.standard.colours[0].id}`];
  const [product] = (await AlgoliaService.getProductsById({ facetFilters })).products;
  const eventAction = 'add_to_cart_product_listing_page';
  const ofListing = [expect.objectContaining({ eventAction, eventLabel: product.id })];
  await renderScreen(Tile, { store, params: { product, listType: 'cart_reco' } });
  await vi.waitFor(async () => expect(await basket()).toHaveLength(1));
  expect(await waitForKitEvents('TagManager')).not.toContainEqual(ofListing);
  await renderScreen(Tile, { store, params: { product } });
  expect(await waitForKitEvents('TagManager')).toContainEqual(ofListing);
});

test('the sheet opens with the size by which the listing is filtered', async () => {
  const { store } = await enterShop();
  const facetFilters = [`objectID:${special.coloursAndSizes.colours[0].id}`];
  const [product] = (await AlgoliaService.getProductsById({ facetFilters })).products;
  await renderScreen(Tile, { store, params: { product, size: 'M' } });
  expect((await screen.findByTestId('btnSizeVariant_M')).getAttribute('aria-checked')).toBe('true');
});
