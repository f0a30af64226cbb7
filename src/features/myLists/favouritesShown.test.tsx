import { act, cleanup, fireEvent, screen, within } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { listedOf } from '@/features/favourites/models/Listed';
import { listCore } from '@/features/favourites/services/listCore';
import { tileOf } from '@/features/recommendations/components/railTile';
import { AuthService } from '@/features/session/services/AuthService';
import { readModel } from '@/models/model';
import { RailProduct } from '@/models/RailProduct';
import { NavigationService } from '@/navigation/NavigationService';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { FAVOURITES, getBackEndLists } from '@/testing/lists';
import { liveNearStore } from '@/testing/liveNearStore';
import { phone, putInBasket } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { holdAnswers } from '@/testing/shop';
import { shoppers } from '@/testing/shoppers';
import { FavouritesInBasket } from './components/FavouritesInBasket';
import { FavouritesScreen } from './screens/FavouritesScreen';
import { MyListsScreen } from './screens/MyListsScreen';
import { MyViewListScreen } from './screens/MyViewListScreen';

const listedAs = ({ id: productId, name, colours: [{ id, skus }] }: typeof special.standard) =>
  listedOf({ id, productId, name: name.en, sku: skus[0].sku, skuList: skus.map(({ sku }) => sku) });
const [vase, shirt] = [special.standard, special.coloursAndSizes].map(listedAs);
const keepSlowly = (product: typeof vase) => {
  sandbox.shared.faults.push({ path: 'list', times: 1, delay: 300, failure: 'none' });
  return listCore.setFavourite(product, true);
};
const row = ({ product }: typeof vase) => screen.findByTestId(`listed_${product.id}`);

const press = (button: HTMLElement) => act(async () => fireEvent.click(button));
const Product = () => <button type="button" data-testid="back" onClick={useAppNavigation().goBack} />;

beforeEach(async () => {
  await phone.begin();
  await AuthService.enter(
    await AuthService.signInWithPassword(shoppers.layla.email, shoppers.layla.password),
  );
  await listCore.refresh();
});
afterEach(cleanup);

test('a list marks fast delivery from a nearby store, even if listings do not', async () => {
  await liveNearStore();
  vi.spyOn(ConfigHelper, 'isFulfillmentPlpEnabled').mockReturnValue(false);
  const lamp = listedAs(special.storeFulfilled);
  for (const product of [vase, lamp]) await listCore.setFavourite(product, true);
  await renderScreen(FavouritesScreen, { store: phone.store });
  await within(await row(lamp)).findByTestId('fastMark');
  expect(within(await row(vase)).queryByTestId('fastMark')).toBeNull();
});

test('a favourite that is still being saved is shown as soon as the favourites open', async () => {
  const savingVase = keepSlowly(vase);
  await renderScreen(FavouritesScreen, { store: phone.store, others: { productDetails: Product } });
  await row(vase);
  await savingVase;

  await act(async () => NavigationService.navigationToScreen('productDetails'));
  const savingShirt = keepSlowly(shirt);
  await press(screen.getByTestId('back'));
  await row(shirt);
  await savingShirt;
});

test.each([
  ['favourites', FavouritesScreen, () => screen.findAllByTestId(/^listed_/)],
  ['lists', MyListsScreen, () => screen.findByText('Summer')],
])('%s from another phone are shown when the page comes back', async (_, Screen, findNew) => {
  const lists = getBackEndLists(shoppers.layla);
  const [newProducts, newLists] = [lists[0].entries.splice(0), lists.splice(1)];
  await renderScreen(Screen, { store: phone.store, others: { productDetails: Product } });
  await allQuiet();
  await act(async () => NavigationService.navigationToScreen('productDetails'));
  lists[0].entries.push(...newProducts);
  lists.push(...newLists);
  await press(screen.getByTestId('back'));
  await findNew();
});

test('a product saved from a rail is shown among the favourites, and can be removed', async () => {
  const { id: productId, colours } = special.coloursAndSizes;
  const [colour] = colours;
  const rail = { code: isHybris ? colour.id : productId, sku: colour.skus[0].sku, name: shirt.name };
  const railProduct = listedOf(tileOf(readModel(RailProduct, rail)));
  await listCore.setFavourite(railProduct, true);
  await renderScreen(FavouritesScreen, { store: phone.store });
  await press(within(await row(shirt)).getByTestId('btnRemove'));
  await vi.waitFor(() => expect(screen.queryByTestId(`listed_${colour.id}`)).toBeNull());
});

test('a gift card, which needs a recipient, cannot be added to the basket from a list', async () => {
  const card = listedAs(special.giftCard);
  for (const product of [vase, card]) await listCore.setFavourite(product, true);
  await renderScreen(FavouritesScreen, { store: phone.store });
  within(await row(vase)).getByTestId('btnAddToBasket');
  expect(within(await row(card)).queryByTestId('btnAddToBasket')).toBeNull();
});

test('adding more pieces than allowed from a list shows the limit', async () => {
  await listCore.setFavourite(vase, true);
  const { colours, delivery } = special.standard;
  await putInBasket(colours[0].skus[0].sku, delivery.threshold);
  const failure = vi.spyOn(AlertHelper, 'error');
  await renderScreen(FavouritesScreen, { store: phone.store });
  await press(within(await row(vase)).getByTestId('btnAddToBasket'));
  await vi.waitFor(() => expect(failure.mock.lastCall?.[0].message).toMatch(/limit/));
});

test('favourites whose products fail to load show a retry button, not an empty list', async () => {
  await listCore.setFavourite(vase, true);
  sandbox.shared.faults.push({ path: 'queries', times: 9, delay: 0, failure: 'null' });
  await renderScreen(FavouritesScreen, { store: phone.store });
  const again = await screen.findByTestId('btnRetry');
  screen.getByText(/went wrong/);
  sandbox.shared.faults.length = 0;
  await press(again);
  await row(vase);
});

test('a favourite that was moved to the basket leaves the list below it', async () => {
  await listCore.setFavourite(vase, true);
  await listCore.setFavourite(listedAs(special.promotion), true);
  const { requests } = sandbox.shared;
  const before = requests.length;
  await renderScreen(() => <FavouritesInBasket isTitled />, { store: phone.store });
  const vaseRow = await row(vase);
  const listReads = requests.slice(before).filter(({ path }) => path.includes('list'));
  expect(listReads, 'the hearts know them').toEqual([]);
  await press(within(vaseRow).getByTestId('btnAddToBasket'));
  await vi.waitFor(() => expect(screen.queryByText(vase.name)).toBeNull());
  await row(listedAs(special.promotion));
});

test('a product that can’t leave its list is said to be in the basket, so that nobody adds it again', async () => {
  const { id: guid, name: title } = getBackEndLists(shoppers.layla).find(({ name }) => name === 'Summer')!;
  await listCore.add([vase], { guid, listName: title });
  await renderScreen(MyViewListScreen, { store: phone.store, params: { guid, title } });
  const vaseRow = await row(vase);
  const [success, failure] = [vi.spyOn(AlertHelper, 'success'), vi.spyOn(AlertHelper, 'error')];
  const path = isHybris ? '/mylists/products' : '/items/';
  sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'error' });
  await press(within(vaseRow).getByTestId('btnAddToBasket'));
  await vi.waitFor(() => expect(failure).toHaveBeenCalled());
  expect(success.mock.lastCall?.[0].message).toContain('basket');
});

test.each([
  ['the favourites', FAVOURITES, FavouritesScreen],
  ['a named list', 'Summer', MyViewListScreen],
])(
  'a product that another phone has removed from %s can still be removed from the page',
  async (_what, name, Screen) => {
    const list = getBackEndLists(shoppers.layla).find((one) => one.name === name)!;
    await renderScreen(Screen, { store: phone.store, params: { guid: list.id, title: name } });
    const [firstRow] = await screen.findAllByTestId(/^listed_/);
    const testId = firstRow.getAttribute('data-testid')!;
    list.entries = list.entries.filter(({ colour }) => testId !== `listed_${colour}`);

    await press(within(firstRow).getByTestId('btnRemove'));
    await vi.waitFor(() => expect(screen.queryByTestId(testId)).toBeNull());
    expect(screen.queryAllByTestId(/^listed_/)).not.toHaveLength(0);
  },
);

test('a product moved to the basket during a sign-out stays a favourite of the next shopper', async () => {
  const { collector } = shoppers;
  await listCore.setFavourite(vase, true);
  await renderScreen(FavouritesScreen, { store: phone.store });
  const vaseRow = await row(vase);
  const isAdd = vi.fn(({ method, url }: Request) => method === 'POST' && /entries|items/.test(url));
  const answerAdd = holdAnswers(isAdd);
  await press(within(vaseRow).getByTestId('btnAddToBasket'));
  await vi.waitFor(() => expect(isAdd).toHaveReturnedWith(true));
  await act(async () => {
    await AuthService.signOut();
    await AuthService.enter(await AuthService.signInWithPassword(collector.email, collector.password));
    await listCore.setFavourite(vase, true);
  });
  const isKept = () =>
    getBackEndLists(collector)
      .find(({ name }) => name === FAVOURITES)!
      .entries.some(({ colour }) => colour === vase.product.id);
  expect(isKept()).toBe(true);
  await act(async () => {
    answerAdd();
    // Both wait for all earlier requests.
    await putInBasket(phone.skuOf(special.standard));
    await listCore.waitForChanges();
  });
  expect(isKept()).toBe(true);
});
