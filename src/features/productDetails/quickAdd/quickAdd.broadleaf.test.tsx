import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import type { SearchProduct } from '@/models/SearchProduct';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { sell, special } from '@/testing/catalogue';
import { renderScreen, useTestParams } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { enterShop } from '@/testing/shop';
import { AddToBasketModal } from './AddToBasketModal';

const list = { listId: '', listName: '', listType: '', listQuery: '' };

function Tile() {
  const { product, options } = useTestParams<{
    product: SearchProduct;
    options?: Record<string, string[]>;
  }>();
  return product && <AddToBasketModal {...{ product, list, preferredOptions: options }} onClose={() => {}} />;
}

const press = async (id: string) => {
  const button = await screen.findByTestId(id);
  await act(async () => void fireEvent.click(button));
};

test('a product that the warehouse of the chosen city does not have offers a notification, and is not added', async () => {
  const { store, basket } = await enterShop('dovrin');
  const [{ id, skus }] = special.infographics.colours;
  const [{ sku, stock }] = skus;
  sell(sandbox.shared, sku, stock, 'DXB1');
  sell(sandbox.shared, sku, -stock);
  const { products } = await AlgoliaService.getProductsById({ facetFilters: [`objectID:${id}`] });
  await renderScreen(Tile, { store, params: { product: products[0] } });

  const cities = await screen.findByRole('combobox');
  expect(screen.getByTestId('btnAddPieceOfSheet').textContent).toBe('Add to basket');
  await act(async () => void fireEvent.click(cities));
  await press('lbl+DXB');
  await screen.findByText('Notify me');
  await press('btnAddPieceOfSheet');
  expect(await basket()).toEqual([]);
  expect(screen.queryByTestId('pieceSheet')).toBeNull();
});

test('a large item without choices is added at once if its city is known', async () => {
  const { store, basket } = await enterShop('dovrin');
  const city = { value: 'DXB', label: 'Dubai' };
  await LocalStorage.set(LocalStorageKeys.SELECTED_GDMS_CITY, city);
  const facetFilters = [`objectID:${special.bundleOfNine.colours[0].id}`];
  const { products } = await AlgoliaService.getProductsById({ facetFilters });
  await renderScreen(Tile, { store, params: { product: products[0] } });
  await vi.waitFor(async () => expect(await basket()).toHaveLength(1));
  expect(screen.queryByTestId('pieceSheet')).toBeNull();
});

test('while the stock service fails, the sheet opens and the chosen size can be added', async () => {
  const { store, basket } = await enterShop();
  const facetFilters = [`objectID:${special.coloursAndSizes.colours[0].id}`];
  const { products } = await AlgoliaService.getProductsById({ facetFilters });
  sandbox.shared.faults.push({ path: 'inventory/stock', times: 9, delay: 0, failure: 'error' });
  await renderScreen(Tile, { store, params: { product: products[0] } });
  await press('btnSizeVariant_M');
  await vi.waitFor(() =>
    expect(screen.getByTestId('btnAddPieceOfSheet').getAttribute('aria-disabled')).not.toBe('true'),
  );
  await press('btnAddPieceOfSheet');
  await vi.waitFor(async () => expect(await basket()).toEqual([expect.stringMatching(/^1 .* M$/)]));
});

test('a shop whose size guide is no page shows it over the page, and the sheet comes back afterwards', async () => {
  vi.spyOn(ConfigHelper, 'isDynamicSizeGuideEnabled').mockReturnValue(false);
  const { store } = await enterShop();
  const facetFilters = [`objectID:${special.coloursAndSizes.colours[0].id}`];
  const { products } = await AlgoliaService.getProductsById({ facetFilters });
  await renderScreen(Tile, { store, params: { product: products[0] } });
  await press('txtCheckSize');
  await press('btnCloseGuide');
  await screen.findByTestId('pieceSheet');
});

test('a withdrawn product cannot be added, even if there is stock', async () => {
  const { store } = await enterShop();
  const facetFilters = [`objectID:${special.withdrawn.colours[0].id}`];
  const { products } = await AlgoliaService.getProductsById({ facetFilters });
  await renderScreen(Tile, { store, params: { product: products[0] } });
  expect((await screen.findByTestId('btnAddPieceOfSheet')).textContent).toBe('Notify me');
});

test.each([
  { left: 'some', button: 'Add to basket' },
  { left: 'none', button: 'Notify me' },
])('in a listing filtered by size, the sheet opens in that size: $left left', async ({ left, button }) => {
  const { store } = await enterShop();
  const [{ id, skus }] = special.coloursAndSizes.colours;
  const { products } = await AlgoliaService.getProductsById({ facetFilters: [`objectID:${id}`] });
  const large = skus.find(({ size }) => size?.label.en === 'L')!;
  if (left === 'none') sell(sandbox.shared, large.sku, large.stock);
  await renderScreen(Tile, { store, params: { product: products[0], options: { Size: ['42', 'L'] } } });
  await vi.waitFor(() => expect(screen.getByTestId('btnAddPieceOfSheet').textContent).toBe(button));
  expect(screen.getByTestId('btnSizeVariant_L').getAttribute('aria-checked')).toBe('true');
});

test('a size that is sold as another product can be chosen without leaving the sheet', async () => {
  vi.spyOn(ConfigHelper, 'isDropdownSizeSelectorEnabled').mockReturnValue(true);
  const { store, basket } = await enterShop('dovrin');
  const facetFilters = [`objectID:${special.sizeReferences.colours[0].id}`];
  const { products } = await AlgoliaService.getProductsById({ facetFilters });
  await renderScreen(Tile, { store, params: { product: products[0] } });
  const sizes = await screen.findByRole('combobox');
  expect(await basket()).toEqual([]);
  await act(async () => void fireEvent.click(sizes));
  await press(`lbl+${special.sizeReferenceLarge.id}`);
  await screen.findAllByText(special.sizeReferenceLarge.name.en);
  await press('btnAddPieceOfSheet');
  await vi.waitFor(async () => expect(await basket()).toEqual([expect.stringContaining('160 × 230')]));
});
