import { act, fireEvent, screen, within } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { listedOf } from '@/features/favourites/models/Listed';
import { listCore } from '@/features/favourites/services/listCore';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { special } from '@/testing/catalogue';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { FavouritesScreen } from './screens/FavouritesScreen';

const press = (row: HTMLElement) =>
  act(async () => fireEvent.click(within(row).getByTestId('btnAddToBasket')));

test('of two products to be chosen from, the sheet stays with the one pressed last', async () => {
  await phone.begin();
  await AuthGateway.enter(await AuthGateway.password(shoppers.layla.email, shoppers.layla.password));
  const shirts = [special.coloursAndSizes, special.manyColours].map(
    ({ id: productId, name, colours: [{ id, skus }] }) =>
      listedOf({ id, productId, name: name.en, sku: skus[0].sku, skuList: skus.map(({ sku }) => sku) }),
  );
  for (const product of shirts) await listCore.setFavourite(product, true);
  await renderScreen(FavouritesScreen, { store: phone.store });
  const [first, last] = await Promise.all(
    shirts.map(({ product }) => screen.findByTestId(`listed_${product.id}`)),
  );

  const { getProductBySku } = BrowseRepository;
  const late = vi.spyOn(BrowseRepository, 'getProductBySku').mockImplementationOnce(async (...about) => {
    await new Promise((resolve) => setTimeout(resolve, 400));
    return getProductBySku(...about);
  });
  await press(first);
  await press(last);
  const sheet = await screen.findByTestId('pieceSheet');
  await within(sheet).findByText(shirts[1].name);
  await late.mock.results[0].value;
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(within(sheet).queryByText(shirts[1].name)).not.toBeNull();
});
