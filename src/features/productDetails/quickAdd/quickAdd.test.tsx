import { act, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { quickAddSheet } from '@/features/cart/quickAdd/quickAddSheet';
import { useQuickAdd } from '@/features/cart/quickAdd/useQuickAdd';
import { RailProductTile } from '@/features/recommendations/components/RailProductTile';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import type { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { renderScreen, useTestParams } from '@/testing/render';
import { need, sandbox } from '@/testing/sandbox';
import { enterShop, holdBack } from '@/testing/shop';

quickAddSheet.provide(() => import('./AddToBasketModal'));

function Tiles() {
  const { products = [], listType = '' } = useTestParams<{ products: SearchProduct[]; listType: string }>();
  const list = { listId: '', listName: '', listType, listQuery: '' };
  const { add, sheet } = useQuickAdd(list, { isOffered: true });
  return (
    <>
      {products.map((product) => (
        <RailProductTile key={product.id} product={product} index={0} onPress={() => {}} onAddPress={add} />
      ))}
      {sheet}
    </>
  );
}

const button = ({ colours: [{ id }] }: typeof special.standard) => screen.getByTestId(`quickAdd_${id}`);
const press = (product: typeof special.standard) => act(async () => void fireEvent.click(button(product)));
const isBusy = (product: typeof special.standard) => button(product).getAttribute('aria-disabled') === 'true';

test('a product without choices is added even if another one is pressed meanwhile, whose sheet stays open', async () => {
  const { standard, coloursAndSizes } = special;
  const { store, basket } = await enterShop();
  const facetFilters = [standard, coloursAndSizes].map(({ colours }) => `objectID:${colours[0].id}`);
  const { products } = await AlgoliaService.getProductsById({ facetFilters });
  await renderScreen(Tiles, { store, params: { products } });
  const [{ id, skus }] = standard.colours;
  const letThrough = holdBack(async (request) => {
    const text = request.url + (await request.text());
    return [id, skus[0].sku].some((code) => text.includes(code));
  });
  await press(standard);
  await press(coloursAndSizes);
  const sheet = isHybris ? 'quickAddSheet' : 'pieceSheet';
  await screen.findByTestId(sheet);
  expect([standard, coloursAndSizes].map(isBusy)).toEqual([true, false]);
  letThrough();
  await vi.waitFor(async () => expect((await basket()).join()).toContain(standard.name.en));
  expect(screen.queryByTestId(sheet)).not.toBeNull();
  await vi.waitFor(() => expect(isBusy(standard)).toBe(false));
});

test('a package can be added from a rail, but not a gift card, which needs a recipient', async () => {
  const { bundleOfNine, secondGiftCard } = special;
  const ids = [bundleOfNine, secondGiftCard].map(({ colours }) => colours[0].id);
  const { store } = await enterShop('dovrin');
  const facetFilters = ids.map((id) => `objectID:${id}`);
  const { products } = await AlgoliaService.getProductsById({ facetFilters });
  await renderScreen(Tiles, { store, params: { products } });
  expect(ids.map((id) => screen.queryByTestId(`quickAdd_${id}`) !== null)).toEqual([true, false]);
});

test('a size that is sold as another product can be chosen in the sheet, in the same colour', async () => {
  need('references');
  const { regularSize, plusSize } = special;
  const [, black] = regularSize.colours;
  const { store, basket } = await enterShop();
  const { products } = await AlgoliaService.getProductsById({ facetFilters: [`objectID:${black.id}`] });
  await renderScreen(Tiles, { store, params: { products } });
  const pressOn = async (id: string) => {
    const control = await screen.findByTestId(id);
    await vi.waitFor(() => expect(control.getAttribute('aria-disabled')).not.toBe('true'));
    await act(async () => void fireEvent.click(control));
  };
  await pressOn(`quickAdd_${products[0].id}`);
  await pressOn('btnSizeVariant_4XL');
  await screen.findByTestId('txtRegularSizes');
  await pressOn(isHybris ? 'btnAddToBasketButton' : 'btnAddPieceOfSheet');
  await vi.waitFor(async () =>
    expect(await basket()).toEqual([`1 ${plusSize.name.en} ${black.name.en} 4XL`]),
  );
});

test.each([
  ['the basket’s own rail', 'cart_reco', { pageSource: 'cart_reco' }, 'BasketScreen'],
  [
    'a listing',
    'search_listing',
    { page: isHybris ? 'listing' : 'ProductSearch', pageSource: 'search_listing' },
    isHybris ? 'AddToBasketCSPModalPLP' : 'AddToBasketModalPLP',
  ],
])(
  '%s is reported as the place of an add, and also of an add that failed',
  async (_, listType, facts, source) => {
    const { standard } = special;
    const { store } = await enterShop();
    const { products } = await AlgoliaService.getProductsById({
      facetFilters: [`objectID:${standard.colours[0].id}`],
    });
    await renderScreen(Tiles, { store, params: { products, listType } });
    const eventsOf = (eventKind: string) =>
      sandbox.shared.events.filter(({ kind }) => kind === eventKind).map(({ payload }) => payload);
    await press(standard);
    await vi.waitFor(() => expect(eventsOf('AddToCart')).toContainEqual(expect.objectContaining(facts)));

    sandbox.shared.settingsOf(isHybris ? 'commerce' : 'broadleaf').failure = 'error';
    await press(standard);
    const exceptionType = 'UI_CART_FAILED_ERROR';
    await vi.waitFor(() =>
      expect(eventsOf('performance')).toContainEqual(expect.objectContaining({ exceptionType, source })),
    );
  },
);

const Guide = () => <Text testID="guide" />;

test('a size guide that loads late does not open after its sheet was closed', async () => {
  const { coloursAndSizes } = special;
  const { store } = await enterShop();
  const facetFilters = [`objectID:${coloursAndSizes.colours[0].id}`];
  const { products } = await AlgoliaService.getProductsById({ facetFilters });
  await renderScreen(Tiles, { store, params: { products }, others: { sizeGuide: Guide } });
  await press(coloursAndSizes);
  const link = await screen.findByTestId('txtCheckSize');
  await allQuiet();
  const answer = holdBack(({ url }) => /size-?guide/i.test(url));
  await act(async () => void fireEvent.click(link));
  await act(async () => void fireEvent.keyDown(document, { key: 'Escape' }));
  await vi.waitFor(() => expect(screen.queryByTestId('txtCheckSize')).toBeNull());
  answer();
  await allQuiet();
  expect(screen.queryByTestId('guide')).toBeNull();
});
