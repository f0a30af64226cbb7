/*
 * Checks what a press on a favourite leads to where colour and size can be chosen: which size the
 * sheet or the page starts with, what its button offers, and which product keeps the sheet when
 * two presses overlap. The helpers sign in, save products through `listCore` and render the real
 * screen, so a test begins with rows that have already loaded. Stock, held answers and delays in
 * the sandbox then set up the case.
 */
import { act, cleanup, fireEvent, screen, within } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { listedOf } from '@/features/favourites/models/Listed';
import { listCore } from '@/features/favourites/services/listCore';
import { ProductDetailsScreen } from '@/features/productDetails/broadleaf/ProductDetailsScreen';
import { AuthService } from '@/features/session/services/AuthService';
import { allQuiet } from '@/testing/allQuiet';
import { sell, special } from '@/testing/catalogue';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { holdBack } from '@/testing/shop';
import { shoppers } from '@/testing/shoppers';
import { FavouritesScreen } from './screens/FavouritesScreen';

const press = (row: HTMLElement) =>
  act(async () => fireEvent.click(within(row).getByTestId('btnAddToBasket')));

/**
 * Saves the first colour in its first size for each product. `pieces` and `rows` keep the order of
 * the arguments, so the same index means the same product in both.
 */
async function openFavourites(...products: (typeof special.standard)[]) {
  await phone.begin();
  await AuthService.enter(
    await AuthService.signInWithPassword(shoppers.layla.email, shoppers.layla.password),
  );
  const pieces = products.map(({ id: productId, name, colours: [{ id, skus }] }) =>
    listedOf({ id, productId, name: name.en, sku: skus[0].sku, skuList: skus.map(({ sku }) => sku) }),
  );
  // One at a time, so that the products are saved in the order given.
  for (const product of pieces) await listCore.setFavourite(product, true);
  await renderScreen(FavouritesScreen, { store: phone.store });
  const rows = await Promise.all(pieces.map(({ product }) => screen.findByTestId(`listed_${product.id}`)));
  return { pieces, rows };
}
afterEach(cleanup);

/**
 * The two differ only if the colour has more than one size, which the tests below depend on.
 */
const sizesOf = ({ skus }: (typeof special.standard.colours)[0]) => ({ first: skus[0], last: skus.at(-1)! });
const [, white] = special.coloursAndSizes.colours;

/**
 * Saves one colour with `savedSize` as its `sku`, and adds the product page to the screens so that
 * a row can open it.
 */
async function openListWith(savedSize: { sku: string }) {
  await phone.begin();
  await AuthService.enter(
    await AuthService.signInWithPassword(shoppers.layla.email, shoppers.layla.password),
  );
  const { id: productId, name } = special.coloursAndSizes;
  await listCore.setFavourite(listedOf({ id: white.id, productId, name: name.en, sku: savedSize.sku }), true);
  const others = { productDetails: ProductDetailsScreen };
  await renderScreen(FavouritesScreen, { store: phone.store, others });
  return screen.findByTestId(`listed_${white.id}`);
}

test('the sheet opens with the saved size chosen', async () => {
  const savedSize = sizesOf(white).last;
  await press(await openListWith(savedSize));
  const add = await within(await screen.findByTestId('pieceSheet')).findByTestId('btnAddPieceOfSheet');
  // The button is disabled until the sheet is ready, and a click before that would add nothing.
  await vi.waitFor(() => expect(add.getAttribute('aria-disabled')).not.toBe('true'));
  await act(async () => fireEvent.click(add));
  await vi.waitFor(() => expect(phone.basket()?.entries.map(({ sku }) => sku)).toContain(savedSize.sku));
});

// A heart on a tile saves the first size, which the shopper did not choose.
test.each([
  { opened: 'sheet', savedSize: 'last', button: 'Notify me' },
  { opened: 'page', savedSize: 'last', button: 'Notify me' },
  { opened: 'sheet', savedSize: 'first', button: 'Move to basket' },
  { opened: 'page', savedSize: 'first', button: 'Add to basket' },
] as const)(
  'if the $savedSize size has sold out since it was saved, the $opened has the button $button',
  async ({ opened, savedSize, button }) => {
    const { sku, stock, size } = sizesOf(white)[savedSize];
    const row = await openListWith({ sku });
    // Sells the whole stock after the row has loaded, so the size was still to be had when it was
    // saved.
    sell(sandbox.shared, sku, stock);
    await act(async () =>
      fireEvent.click(within(row).getByTestId(opened === 'page' ? 'favIcon' : 'btnAddToBasket')),
    );
    const name = opened === 'page' ? 'btnAddToBasketButton' : 'btnAddPieceOfSheet';
    await vi.waitFor(() => {
      const action = screen.getByTestId(name);
      // The button must be enabled in all four cases. A chosen size that has sold out offers a
      // notice, while an unchosen one leaves the basket on offer, as another size can still be
      // picked.
      expect([action.getAttribute('aria-disabled') === 'true', action.textContent]).toEqual([false, button]);
    });
    const isChosen = screen.getByTestId(`btnSizeVariant_${size!.label.en}`).getAttribute('aria-checked');
    expect(isChosen).toBe(String(savedSize === 'last'));
  },
);

test('after presses on two products, the sheet shows the last one', async () => {
  const { pieces: shirts, rows } = await openFavourites(special.coloursAndSizes, special.manyColours);
  const [first, last] = rows;
  // Holds back what is asked about the first product, so that its answer comes after the sheet has
  // opened for the second.
  const letThrough = holdBack(({ url }) => url.includes(special.coloursAndSizes.colours[0].skus[0].sku));
  await press(first);
  await press(last);
  const sheet = await screen.findByTestId('pieceSheet');
  await within(sheet).findByText(shirts[1].name);
  letThrough();
  // Gives the late answer time to do harm; without this wait the check would run before it could
  // replace the sheet's product.
  await allQuiet();
  expect(within(sheet).queryByText(shirts[1].name)).not.toBeNull();
});

test('a product that arrives in the basket does not close the sheet of the next one', async () => {
  const { pieces, rows } = await openFavourites(special.standard, special.coloursAndSizes);
  // The first basket request succeeds, but 1.5 seconds late, which leaves time to open the other
  // product's sheet meanwhile.
  sandbox.shared.faults.push({ path: 'cart', times: 1, delay: 1500, failure: 'none' });
  await press(rows[0]);
  await press(rows[1]);
  const sheet = await screen.findByTestId('pieceSheet');
  const isInList = () => screen.queryByTestId(`listed_${pieces[0].product.id}`) !== null;
  // The first product is still listed, so its add has not ended yet and the overlap is real.
  expect(isInList()).toBe(true);
  // The limit of 4000 ms has to exceed the delay of 1500 ms; the usual limit of `waitFor`, 1000
  // ms, would end too early.
  await vi.waitFor(() => expect(isInList()).toBe(false), 4000);
  // A closed sheet is removed when its animation has ended.
  act(() => {
    for (let part: HTMLElement | null = sheet; part; part = part.parentElement) fireEvent.animationEnd(part);
  });
  expect(screen.queryByTestId('pieceSheet')).not.toBeNull();
});
