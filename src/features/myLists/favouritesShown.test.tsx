import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, test } from 'vitest';
import { listedOf } from '@/features/favourites/models/Listed';
import { listCore } from '@/features/favourites/services/listCore';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { NavigationService } from '@/navigation/NavigationService';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { special } from '@/testing/catalogue';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { FavouritesScreen } from './screens/FavouritesScreen';

const listedAs = ({ id: productId, name, colours: [{ id, skus }] }: typeof special.standard) =>
  listedOf({ id, productId, name: name.en, sku: skus[0].sku, skuList: skus.map(({ sku }) => sku) });
const [vase, shirt] = [special.standard, special.coloursAndSizes].map(listedAs);
const keepSlowly = (product: typeof vase) => {
  sandbox.shared.faults.push({ path: 'list', times: 1, delay: 300, failure: 'none' });
  return listCore.setFavourite(product, true);
};
const row = ({ product }: typeof vase) => screen.findByTestId(`listed_${product.id}`, {}, { timeout: 4000 });

const press = (button: HTMLElement) => act(async () => fireEvent.click(button));
const Product = () => <button type="button" data-testid="back" onClick={useAppNavigation().goBack} />;

beforeEach(async () => {
  await phone.begin();
  await AuthGateway.enter(await AuthGateway.password(shoppers.layla.email, shoppers.layla.password));
  await listCore.refresh();
});
afterEach(cleanup);

test('what the shopper has just kept is there, however soon the favourites are opened', async () => {
  const kept = keepSlowly(vase);
  await renderScreen(FavouritesScreen, { store: phone.store, others: { product: Product } });
  await row(vase);
  await kept;

  await act(async () => NavigationService.navigationToScreen('product'));
  const keptToo = keepSlowly(shirt);
  await press(screen.getByTestId('back'));
  await row(shirt);
  await keptToo;
});
