/*
 * Checks that a named list, left open under a product page, does not come back after its owner has
 * signed out. Layla saves a vase in a new list, opens the list and then a product above it. She
 * signs out, and nobody or another shopper follows. Going back must then lead to the screen at the
 * bottom, with no row of her list left.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { test, vi } from 'vitest';
import { listedOf } from '@/features/favourites/models/Listed';
import { listCore } from '@/features/favourites/services/listCore';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { NavigationService } from '@/navigation/NavigationService';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { special } from '@/testing/catalogue';
import { listsHeldBy } from '@/testing/lists';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { MyViewListScreen } from './screens/MyViewListScreen';

const { layla, newcomer } = shoppers;
const signIn = async ({ email, password }: typeof layla) =>
  AuthGateway.enter(await AuthGateway.password(email, password));

const Lists = () => <div data-testid="lists" />;
const Product = () => <button type="button" data-testid="back" onClick={useAppNavigation().goBack} />;

test.each([
  ['nobody', async () => {}],
  ['somebody else', async () => void (await signIn(newcomer))],
])('a list that lies under a product is gone once its owner has left and %s has come', async (_who, come) => {
  await phone.begin();
  await signIn(layla);
  const { id, name: productId, colours } = special.standard;
  const [{ id: colour, skus }] = colours;
  const vase = listedOf({ id: colour, productId: id, name: productId.en, sku: skus[0].sku });
  await listCore.add([vase], { listName: 'Secret', isNew: true });
  // The list was created by name, but its screen is opened by id, so the id is looked up among the
  // lists held for her.
  const { id: guid } = listsHeldBy(layla).find(({ name }) => name === 'Secret')!;

  await renderScreen(Lists, { store: phone.store, others: { list: MyViewListScreen, product: Product } });
  const open = (route: string, params = {}) =>
    act(async () => NavigationService.navigationToScreen(route, params));
  await open('list', { params: { guid, title: 'Secret' } });
  // Proves that the row was there before; otherwise the last check could pass for a list that
  // never loaded.
  await screen.findByTestId(`listed_${colour}`);
  await open('product');
  await act(() => AuthGateway.signOut());
  await act(come);
  await act(async () => void fireEvent.click(screen.getByTestId('back')));
  await screen.findByTestId('lists');
  // A thrown error makes `waitFor` try again, so the row may take a moment to go, but must be gone
  // before the time runs out.
  await vi.waitFor(() => {
    if (screen.queryByTestId(`listed_${colour}`)) throw new Error('The list is still there');
  });
});
