/*
 * Checks that a long list of favourites keeps its loaded pages when the shopper changes a heart on
 * a product page and returns. A bare component runs `useListProducts` and copies its products into
 * a variable at each render, where the test reads them. The favourites stay mounted under the
 * product page, and coming back to them starts the refresh.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { listedOf } from '@/features/favourites/models/Listed';
import { ListService } from '@/features/favourites/services/ListService';
import { listCore } from '@/features/favourites/services/listCore';
import { AuthService } from '@/features/session/services/AuthService';
import type { SearchProduct } from '@/models/SearchProduct';
import { NavigationService } from '@/navigation/NavigationService';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { useListProducts } from './hooks/useListProducts';

let products: readonly SearchProduct[] = [];

/** Loads a list without rendering its rows. */
function Favourites() {
  const list = useListProducts(ListService.openFavourites);
  products = list.products;
  return <button type="button" data-testid="more" onClick={list.loader.loadMore} />;
}
const Product = () => null;

const ids = () => products.map((product) => product.id);

beforeEach(async () => {
  const { email, password } = shoppers.collector;
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await listCore.refresh();
});

test('changing a heart on a product page keeps all loaded pages of a long list', async () => {
  await renderScreen(Favourites, { store: phone.store, others: { productDetails: Product } });
  await vi.waitFor(() => expect(products).toHaveLength(20));
  // The collector has 45 favourites: two full pages of 20 and a last one of 5.
  for (const count of [40, 45]) {
    await act(async () => void fireEvent.click(screen.getByTestId('more')));
    await vi.waitFor(() => expect(products).toHaveLength(count));
  }
  // Index 42 lies on the third page, so a refresh that kept fewer pages would show.
  const removed = products[42];
  const others = ids().filter((id) => id !== removed.id);

  // First 44 products are left in their old order; then the product returns at the top, as the
  // newest favourite, which makes 45 again.
  for (const [isFavourite, left] of [
    [false, others],
    [true, [removed.id, ...others]],
  ] as const) {
    await act(async () => NavigationService.navigationToScreen('productDetails'));
    await act(() => listCore.setFavourite(listedOf(removed), isFavourite));
    await act(async () => NavigationService.goBack());
    await vi.waitFor(() => expect(ids()).toEqual(left));
  }
});
