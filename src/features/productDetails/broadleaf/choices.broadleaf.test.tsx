import { act, fireEvent } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { useParams } from '@/navigation/useAppNavigation';
import { allQuiet } from '@/testing/allQuiet';
import { sell, special } from '@/testing/catalogue';
import { sandbox } from '@/testing/sandbox';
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

test('a phone whose colour lacks the wanted capacity is not added with another one', async () => {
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

test('a third choice is made like the others, and stays with another colour where that has it', async () => {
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
  ['address', { code: `/p/${white.id}` }, 'zento', '1 Signature Polo Shirt White XS'],
  ['article', { skuId: white.skus[2].sku }, 'zento', '1 Signature Polo Shirt White M'],
  [
    'size of the list',
    { skuId: white.skus[0].sku, productOptions: { Color: 'White', Size: 'L' } },
    'zento',
    '1 Signature Polo Shirt White L',
  ],
  ['size alone', { skuId: sizesOnly.id }, 'zento', '1 Everyday Socks M'],
  ['phone by its colour', { productId: mint.id }, 'voltari', '1 Aurvio Mini Mint 128 GB'],
  [
    'speaking address',
    { code: `/buy-mini-p-${missingCapacity.id}-mint-512gb.html` },
    'voltari',
    '1 Aurvio Mini Mint 512 GB',
  ],
])('the page opens with what was meant: %s', async (_, params, concept, added) => {
  shop = await enterShop(concept);
  expect(await add(await shop.open(params))).toEqual([added]);
});

test('a further size opens its own page with the colour and size that were pressed', async () => {
  const page = await shop.open(regularSize, { productDetails: Opened });
  await page.isReady();
  await press(page, 'Black');
  await page.findByTestId('btnSizeVariant_5XL');
  await page.press('btnSizeVariant_5XL');
  const opened = JSON.parse((await page.findByTestId('opened')).textContent!);
  expect(await add(await shop.open(opened))).toEqual(['1 Curve Friendly Dress, Plus Sizes Black 5XL']);
});

test.each(['comes', 'fails'])('nothing is added before the stock is known: it %s', async (outcome) => {
  const answer = holdBack(({ url }) => url.includes('inventory/stock'));
  const page = await shop.open(coloursAndSizes);
  await page.findByTestId('btnSizeVariant_L');
  await allQuiet();
  expect(page.isOff('btnAddToBasketButton')).toBe(true);
  if (outcome === 'fails') sandbox.shared.settingsOf('broadleaf').failure = 'error';
  answer();
  await page.isReady();
});

test('the quantity never exceeds what the basket leaves', async () => {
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

test('what the shop holds back cannot be bought, whatever lies there', async () => {
  const page = await shop.open(special.withdrawn);
  await page.findByText('Notify me');
});

test('how many are left is told of what has no sizes too', async () => {
  const page = await shop.open(special.flashSale);
  expect((await page.findByTestId('txtQuantityMessage')).textContent).toBe('Only 2 left');
});

test('of two colours pressed for a piece of the look the last one stays', async () => {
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

test('a city where the chosen size is gone puts no other size in its place', async () => {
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

test('over another product the way back leads to what was chosen', async () => {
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
