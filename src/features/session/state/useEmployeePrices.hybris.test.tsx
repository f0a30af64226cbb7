import { waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { BuyAgain } from '@/features/content/personal/BuyAgain';
import { OfferProducts } from '@/features/productDetails/hybris/OfferProducts';
import { SearchScreen } from '@/features/searchPage/screens/SearchScreen';
import { writeModel } from '@/models/model';
import { SearchProduct } from '@/models/SearchProduct';
import { tileFacts } from '@/models/tileFacts';
import { catalogue } from '@/testing/catalogue';
import { renderScreen, startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { need } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { priceText } from '@/utils/priceText';
import { AuthService } from '../services/AuthService';
import { UserActions } from './UserActions';

async function startAsEmployee() {
  runAs();
  const store = startStore();
  const { email, password } = shoppers.employee;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  return store;
}

test('an employee sees the employee price of popular products before searching', async () => {
  need('trendingSearches');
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
});

const product = new SearchProduct({ id: '1', name: 'Vase', price: 100, wasPrice: 120, employeePrice: 80 });

test('an employee sees the employee price of earlier purchases', async () => {
  const store = await startAsEmployee();
  const view = await renderScreen(BuyAgain, { store, params: {} });
  store.dispatch(UserActions.fetchBuyAgainProductsDone([writeModel(product)]));
  expect((await view.findByTestId('buyAgain')).textContent).toContain(priceText(80));
});

const products = [{ ...tileFacts(product), listed: product }];
const promotion = { title: '', description: '', percentageDiscount: 0, browseUrl: '', products };
const Offer = () => <OfferProducts promotion={promotion} onPress={() => {}} onBrowsePress={() => {}} />;

test('an employee sees the employee price of the products of an offer', async () => {
  const view = await renderScreen(Offer, { store: await startAsEmployee() });
  await waitFor(() => expect(view.container.textContent).toContain(priceText(80)));
});
