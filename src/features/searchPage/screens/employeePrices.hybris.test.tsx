import { waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { BuyAgain } from '@/features/content/personal/BuyAgain';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { ObjectMapper } from '@/models/ObjectMapper';
import { SearchProduct } from '@/models/SearchProduct';
import { catalogue } from '@/testing/catalogue';
import { renderScreen, startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { shoppers } from '@/testing/shoppers';
import { priceText } from '@/utils/priceText';
import { SearchScreen } from './SearchScreen';

async function startAsEmployee() {
  runAs();
  const store = startStore();
  const { email, password } = shoppers.employee;
  await AuthService.enter(await AuthService.password(email, password));
  return store;
}

test('an employee sees the employee price of popular products before searching', async () => {
  const view = await renderScreen(SearchScreen, { store: await startAsEmployee() });
  const rail = await view.findByTestId('trendingRails');
  const cheaperProducts = catalogue().products.filter(({ prices }) => prices.ae.employee > 0);
  await waitFor(() => {
    const tiles = cheaperProducts.flatMap(({ colours, prices }) => {
      const tile = rail.querySelector(`[data-testid="product_${colours[0].id}"]`);
      return tile ? [{ text: tile.textContent, price: priceText(prices.ae.employee) }] : [];
    });
    expect(tiles.length).toBeGreaterThan(0);
    for (const { text, price } of tiles) expect(text).toContain(price);
  });
}, 60_000);

test('an employee sees the employee price of earlier purchases', async () => {
  const store = await startAsEmployee();
  const view = await renderScreen(BuyAgain, { store, params: {} });
  const product = new SearchProduct({ id: '1', name: 'Vase', price: 100, wasPrice: 120, employeePrice: 80 });
  store.dispatch(UserActions.fetchBuyAgainProductsDone([ObjectMapper.serialize(product)]));
  expect((await view.findByTestId('buyAgain')).textContent).toContain(priceText(80));
});
