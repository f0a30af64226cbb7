import { act, fireEvent, renderHook } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { areaChoice } from '@/features/address/area/areaChoice';
import { findArea } from '@/features/address/services/regionPlaces';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import { beginChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { allQuiet } from '@/testing/allQuiet';
import { sell, special } from '@/testing/catalogue';
import { need, sandbox } from '@/testing/sandbox';
import { enterShop, holdBack } from '@/testing/shop';
import { priceText } from '@/utils/priceText';
import { createPageChoice } from './pageChoice';
import { usePieceSheet } from './usePieceSheet';

const { appliance, completeTheLook, completeTheRoom, coveredPhone, largeItem, oneSize } = special;

/** Collects the requests from here on. */
function listen(): string[] {
  const bodies: string[] = [];
  holdBack(async (request) => {
    bodies.push(await request.text());
    return false;
  });
  return bodies;
}

test('a large piece of the look is added only once a city is chosen, and is sent from the warehouse of that', async () => {
  need('references');
  const shop = await enterShop('dovrin');
  const page = await shop.open(completeTheRoom);
  await page.isReady();
  await page.findByTestId('lookTotal');
  const bodies = listen();
  await page.press('btnAddAll');
  await page.findByTestId('citySheet');
  expect(await shop.basket()).toEqual([]);

  const cities = await page.findAllByRole('combobox');
  await act(async () => void fireEvent.click(cities.at(-1)!));
  await page.findByTestId('lbl+DXB');
  await page.press('lbl+DXB');
  await page.press('btnQuestionAction');
  await page.findByTestId('addedSheet');
  expect(await shop.basket()).toEqual(['1 Corner Set Armchair']);
  expect(bodies.join()).toContain('"warehouseCode":"DXB1"');
});

test('a shopper who has chosen an area is not asked for the city of a large item', async () => {
  const shop = await enterShop('dovrin');
  await areaChoice.choose((await findArea('DXB03'))!);
  const page = await shop.open(largeItem);
  await page.isReady();
  const bodies = listen();
  await vi.waitFor(() => expect(page.getByRole('combobox').textContent).toContain('Dubai'));
  // Loads the stock of that city's warehouse.
  await allQuiet();
  await page.isReady();
  await page.pressAdd();
  await page.findByTestId('addedSheet');
  expect(bodies.join()).toContain('"warehouseCode":"DXB1"');
});

test('a city without a warehouse is not offered for a large item', async () => {
  const shop = await enterShop('dovrin');
  await areaChoice.choose((await findArea('UAQ01'))!);
  const page = await shop.open(largeItem);
  await page.isReady();
  await page.pressAdd();
  await page.findByTestId('citySheet');
  const cities = await page.findAllByRole('combobox');
  await act(async () => void fireEvent.click(cities.at(-1)!));
  await page.findByTestId('lbl+DXB');
  expect(page.queryByTestId('lbl+UAQ')).toBeNull();
});

test('the page’s product is left out of the look while its chosen colour and size are sold out', async () => {
  need('references');
  const shop = await enterShop();
  const [, sand] = completeTheLook.colours;
  const { sku, stock } = sand.skus.find(({ size }) => size?.code === 'L')!;
  sell(sandbox.shared, sku, stock);
  const page = await shop.open(completeTheLook);
  await page.isReady();
  await page.findByTestId('lookTotal');
  await page.press('btnSizeVariant_L');
  await act(async () => void fireEvent.click(page.getByLabelText('Sand')));
  expect(page.queryByTestId('lookTotal')).toBeNull();

  const [{ skus }] = oneSize.colours;
  await page.press(`chkPiece_${skus[0].sku}`);
  await page.press('btnQuantityPlus');
  await page.press('btnAddAll');
  await page.findByTestId('addedSheet');
  expect(await shop.basket()).toEqual([expect.stringMatching(/^2 Modal Shawl/)]);
});

test.each(['btnAddAll', `btnAddPiece_${coveredPhone.colours[0].skus[0].sku}`])(
  'the chosen warranty is added with the page’s product, and is in the total: %s',
  async (button) => {
    need('references');
    coveredPhone.references.push({ kind: 'COMPLETE_THE_COLLECTION', products: [appliance.id] });
    onTestFinished(() => void coveredPhone.references.pop());
    const shop = await enterShop('voltari');
    const page = await shop.open(coveredPhone);
    await page.isReady();
    await page.findByTestId('lookTotal');
    await page.press('btnSizeVariant_512 GB');
    await page.press('btn_extWarranty');
    await page.press('btnWarrantyItem1');
    const total = page.getByTestId('lookTotal').textContent;
    await page.press(button);
    await page.findByTestId('addedSheet');
    await shop.basket();
    const { cartItems } = CartSelector.getBlCart(shop.store.getState())!;
    expect(cartItems![0].dependentCartItems![0].name).toBe('Extended Warranty, 4 Years');
    expect(total).toContain(priceText(CartSelector.getBasketData(shop.store.getState())!.totalPrice.value));
  },
);

test('a size that is loaded from another product does not reopen a sheet that was closed meanwhile', async () => {
  await enterShop();
  const skuOf = ({ colours: [{ id }] }: typeof special.standard) => id;
  const [product] = await BrowseRepository.getProductBySku(skuOf(special.regularSize));
  const { result } = renderHook(usePieceSheet);
  act(() => result.current.open(createPageChoice(beginChoice(product))));
  const answer = holdBack(({ url }) => url.includes(skuOf(special.plusSize)));
  act(() => void result.current.exchange(skuOf(special.plusSize)));
  act(() => result.current.close());
  answer();
  await allQuiet();
  expect(result.current.isOpen).toBe(false);
});
