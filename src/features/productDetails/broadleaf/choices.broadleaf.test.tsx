import { act, fireEvent } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { getRecentlyViewedCodes } from '@/features/product/broadleaf/recentlyViewed';
import { useParams } from '@/navigation/useAppNavigation';
import { allQuiet } from '@/testing/allQuiet';
import { sell, special } from '@/testing/catalogue';
import { need, sandbox } from '@/testing/sandbox';
import { enterShop, holdBack, type Shop } from '@/testing/shop';
import { ProductDetailsScreen } from './ProductDetailsScreen';

const { coloursAndSizes, missingCapacity, threeChoices, sizesOnly, regularSize } = special;

const Opened = () => <Text testID="opened">{JSON.stringify(useParams())}</Text>;

let shop: Shop;

beforeEach(async () => {
  shop = await enterShop();
});

type Page = Awaited<ReturnType<Shop['open']>>;

const press = ({ getByLabelText }: Page, name: string) =>
  act(async () => void fireEvent.click(getByLabelText(name)));

async function add(page: Page): Promise<string[]> {
  await page.isReady();
  await page.pressAdd();
  await page.findByTestId('addedSheet');
  return shop.basket();
}

test('when a colour does not have the chosen capacity, the phone is not added with another one', async () => {
  shop = await enterShop('voltari');
  const page = await shop.open(missingCapacity);
  await page.isReady();
  await page.press('btnSizeVariant_256 GB');
  await press(page, 'Mint');
  await page.pressAdd();
  await page.findByTestId('sizeSheet');
  await page.press('btnQuestionAction');
  await allQuiet();
  expect(await shop.basket()).toEqual([]);
  await page.press('btnSizeVariant_512 GB');
  await page.press('btnQuestionAction');
  await page.findByTestId('addedSheet');
  expect(await shop.basket()).toEqual(['1 Aurvio Mini Mint 512 GB']);
});

test('a third option is chosen like the others, and stays chosen if another colour has it too', async () => {
  const page = await shop.open(threeChoices);
  await page.isReady();
  // The short one is sold out.
  expect(page.isChosen('btnSizeVariant_Long')).toBe(true);
  await page.press('btnSizeVariant_34');
  await press(page, 'Camel');
  expect(['34', 'Long'].map((label) => page.isChosen(`btnSizeVariant_${label}`))).toEqual([true, true]);
  await page.press('btnSizeVariant_32');
  expect(page.queryByTestId('btnSizeVariant_Long')).toBeNull();
  await page.pressAdd();
  await page.findByTestId('sizeSheet');
  await page.press('btnSizeVariant_Short');
  await page.press('btnQuestionAction');
  await page.findByTestId('addedSheet');
  expect(await shop.basket()).toEqual(['1 Made to Measure Trousers Camel 32 Short']);
});

const [, white] = coloursAndSizes.colours;
const [, mint] = missingCapacity.colours;

test.each<[opened: string, params: object, concept: string, added: string]>([
  ['a colour’s address', { code: `/p/${white.id}` }, 'zento', '1 Signature Polo Shirt White XS'],
  ['an article’s id', { skuId: white.skus[2].sku }, 'zento', '1 Signature Polo Shirt White M'],
  [
    'a size chosen in the listing',
    { skuId: white.skus[0].sku, productOptions: { Color: 'White', Size: 'L' } },
    'zento',
    '1 Signature Polo Shirt White L',
  ],
  ['a size without a colour', { skuId: sizesOnly.id }, 'zento', '1 Everyday Socks M'],
  ['a phone’s colour', { productId: mint.id }, 'voltari', '1 Aurvio Mini Mint 128 GB'],
  [
    'a readable address',
    { code: `/buy-mini-p-${missingCapacity.id}-mint-512gb.html` },
    'voltari',
    '1 Aurvio Mini Mint 512 GB',
  ],
])('the page opens with the right article chosen for %s', async (_, params, concept, added) => {
  shop = await enterShop(concept);
  expect(await add(await shop.open(params))).toEqual([added]);
});

test('a size that is sold as another product opens the page of that, with the pressed colour and size', async () => {
  need('references');
  const page = await shop.open(regularSize, { productDetails: Opened });
  await page.isReady();
  await press(page, 'Black');
  await page.findByTestId('btnSizeVariant_5XL');
  await page.press('btnSizeVariant_5XL');
  const opened = JSON.parse((await page.findByTestId('opened')).textContent!);
  expect(await add(await shop.open(opened))).toEqual(['1 Curve Friendly Dress, Plus Sizes Black 5XL']);
});

test.each(['succeeds', 'fails'])('nothing can be added until the stock request %s', async (outcome) => {
  const answer = holdBack(({ url }) => url.includes('inventory/stock'));
  const page = await shop.open(coloursAndSizes);
  await page.findByTestId('btnSizeVariant_L');
  await allQuiet();
  expect(page.isOff('btnAddToBasketButton')).toBe(true);
  if (outcome === 'fails') sandbox.shared.settingsOf('broadleaf').failure = 'error';
  answer();
  await page.isReady();
});

test('the quantity never exceeds the limit, which includes what is in the basket', async () => {
  const page = await shop.open({ skuId: special.threeStocks.colours[0].skus[1].sku });
  await page.isReady();
  const quantity = () => page.getByTestId('txtQuantity').textContent;
  await page.press('btnQuantityPlus');
  await page.pressAdd();
  await page.findByTestId('addedSheet');
  await vi.waitFor(() => expect(quantity()).toBe('1'));
  await page.press('btnStartShopping');
  await page.pressAdd();
  await vi.waitFor(async () => expect(await shop.basket()).toEqual(['3 Limited Reorder T-Shirt Teal M']));
});

test('a withdrawn product cannot be bought, even if there is stock', async () => {
  const page = await shop.open(special.withdrawn);
  await page.findByText('Notify me');
});

test('the number of pieces left is also shown for a product without sizes', async () => {
  const page = await shop.open(special.flashSale);
  await page.findByText('Only 2 left');
});

test('of two colours pressed for a piece of the look the last one stays', async () => {
  need('references');
  const page = await shop.open(special.completeTheLook);
  const [sage, mauve, black] = special.oneSize.colours;
  const buttonOf = ({ skus }: typeof sage) => `btnAddPiece_${skus[0].sku}`;
  await page.findByTestId(buttonOf(sage));
  const answer = holdBack(async (request) => (await request.text()).includes(black.skus[0].sku));
  await act(async () => {
    for (const { name } of [mauve, black]) fireEvent.click(page.getByLabelText(name.en));
  });
  await allQuiet();
  answer();
  await page.findByTestId(buttonOf(black));
  expect(page.queryByTestId(buttonOf(mauve))).toBeNull();
});

test('choosing a city where the chosen size is sold out does not change the size', async () => {
  shop = await enterShop('dovrin');
  const [{ skus }] = special.infographics.colours;
  const { sku, stock } = skus[0];
  sell(sandbox.shared, sku, stock, 'DXB1');
  sell(sandbox.shared, sku, -stock);
  const page = await shop.open(special.infographics);
  await page.isReady();
  expect(page.isChosen('btnSizeVariant_Single')).toBe(true);
  const cities = await page.findByRole('combobox');
  await act(async () => void fireEvent.click(cities));
  await page.findByTestId('lbl+DXB');
  await page.press('lbl+DXB');
  await page.findByText('Notify me');
  expect(page.isChosen('btnSizeVariant_Single')).toBe(true);
});

test('when the shopper comes back from another product, colour and size are still chosen', async () => {
  need('references');
  const page = await shop.open(special.completeTheLook, {
    productDetails: ProductDetailsScreen,
  });
  await page.isReady();
  await press(page, 'Sand');
  await page.press('btnSizeVariant_L');
  await act(async () => void fireEvent.click(await page.findByLabelText(special.coloursOnly.name.en)));
  await vi.waitFor(() =>
    expect(page.getAllByTestId('txtProductName').at(-1)?.textContent).toBe(special.coloursOnly.name.en),
  );
  await page.press('toBackArrow');
  await page.findByTestId('btnSizeVariant_L');
  expect(await add(page)).toEqual(['1 Head to Toe Maxi Dress Sand L']);
});

test('a product takes one place among the viewed ones, whichever colours are pressed', async () => {
  const page = await shop.open(coloursAndSizes);
  await page.isReady();
  await press(page, coloursAndSizes.colours[1].name.en);
  await allQuiet();
  expect(await getRecentlyViewedCodes()).toHaveLength(1);
});
