/*
 * Drives the whole product page against a sandbox shop and checks that colour, size, price, stock
 * and basket agree while answers come late, fail or change. `shop` is made anew before each test.
 * A test opens a page, presses swatches and sizes, then reads the page by test id or label, or
 * adds the article and reads the basket. `holdBack` has to be called before the step whose request
 * it is meant to catch, and the function it returns lets the answer through. Catalogue objects are
 * shared by all tests here, so edits to them have to be undone.
 */
import { act, fireEvent, within } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { sendThrough } from '@/api/ApiClient';
import { configuration } from '@/config/configuration';
import { loadLargeItemRegions } from '@/features/address/services/loadLargeItemRegions';
import { GiftCardDetailsScreen } from '@/features/giftCards/screens/GiftCardDetailsScreen';
import { createProductLoader } from '@/features/product/hybris/createProductLoader';
import { LocaleService } from '@/i18n/LocaleService';
import { NavigationService } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useAppNavigation';
import { allQuiet } from '@/testing/allQuiet';
import { hybrisCode, sell, special } from '@/testing/catalogue';
import { waitForKitEvents } from '@/testing/kits';
import { returnAfter } from '@/testing/returnAfter';
import { answerWith, need, sandbox } from '@/testing/sandbox';
import { enterShop, holdBack, type Shop } from '@/testing/shop';
import { priceText } from '@/utils/priceText';
import { ProductDetailsScreen } from './ProductDetailsScreen';

const { householdPriceRange: linen } = special;
const [{ skus }] = linen.colours;
const [small, , large] = skus;
const label = ({ size }: typeof small) => size!.label.en;
/**
 * Read from the size, not from the product as in the polo tests, because these sizes have prices
 * of their own.
 */
const priceOf = ({ prices }: typeof small) => prices!.ae.now;

/**
 * Not a constant, because the tests about large items replace it with a shop of another concept.
 */
let shop: Shop;
beforeEach(async () => {
  shop = await enterShop();
});

/** Checks every amount on the page. */
const expectFactsOf = (page: Awaited<ReturnType<Shop['open']>>, sku: typeof small) =>
  vi.waitFor(() => {
    // Earnings are a quarter of the price rounded down, an instalment is the exact quarter: a
    // price of 90 gives 22 and 22.5. The checks are repeated together until all four hold at once.
    const price = priceOf(sku);
    expect(page.getByTestId('txtProductPrice').textContent).toBe(priceText(price));
    expect(page.getByTestId('txtFooterPrice').textContent).toBe(priceText(price));
    expect(page.getByTestId('btnEarnings').textContent).toContain(String(Math.floor(price / 4)));
    expect(page.getByTestId('instalmentOffers').textContent).toContain(priceText(price / 4));
  });

test('of two pressed sizes the last one is shown, even if the answer about the first one comes later', async () => {
  need('earnings');
  const page = await shop.open(linen);
  await page.isReady();
  // Matches the code of the small size only, so the answer about the large one is not held and
  // overtakes it.
  const answer = holdBack(({ url }) => url.includes(`${small.sku}/pricePromotionData`));
  await page.press(`btnSizeVariant_${label(small)}`);
  await page.press(`btnSizeVariant_${label(large)}`);
  await expectFactsOf(page, large);
  answer();
  // The late answer must have been handled before the second check. Otherwise that check could
  // pass on the old state, before a stale price had a chance to appear.
  await allQuiet();
  await expectFactsOf(page, large);
  expect(page.isChosen(`btnSizeVariant_${label(large)}`)).toBe(true);
});

test('a page that a link opens in one size shows the price of that size', async () => {
  need('earnings');
  // Built from the code of a size instead of a colour, which is what makes the page open with that
  // size chosen.
  const page = await shop.open({ code: hybrisCode(linen, large.sku) });
  await page.isReady();
  expect(page.isChosen(`btnSizeVariant_${label(large)}`)).toBe(true);
  await expectFactsOf(page, large);
});

test('a size that a link has chosen is asked for if its price fails to load', async () => {
  answerWith('pricePromotionData', {}, 500);
  const page = await shop.open({ code: hybrisCode(linen, large.sku) });
  await page.isReady();
  await allQuiet();
  // Without its price the linked size does not count as chosen: adding opens the size sheet, and
  // the basket stays empty.
  await page.pressAdd();
  await page.findByTestId('sizeSheet');
  expect(await shop.basket()).toEqual([]);
});

test('a size that was chosen before the price was known keeps its own price', async () => {
  need('earnings');
  // Holds the main product request only. `/products/123?` matches, but
  // `/products/123/variantDetail?` does not, as the code must be followed directly by the question
  // mark. Addresses with `/cache/` pass, so the sizes can be drawn and pressed while the main
  // answer is pending.
  const answer = holdBack(({ url }) => /\/v3\/.*\/products\/\w+\?/.test(url) && !url.includes('/cache/'));
  configuration.change({
    isPLPPDPParallelEnabled: false,
    pageLoadOptimizations: { iPDPAPISplitEnabled: true, isInlineLoaderForVariantsEnabled: false },
  });
  const page = await shop.open(linen);
  await page.findByTestId(`btnSizeVariant_${label(large)}`);
  await page.press(`btnSizeVariant_${label(large)}`);
  // Lets the answers about the size settle first. The general answer then comes last, and would
  // replace the price of the size if the page simply took the newest one.
  await allQuiet();
  answer();
  await page.isReady();
  await expectFactsOf(page, large);
});

test('when the shopper presses the former colour again while a new one loads, the former one stays', async () => {
  // The first two colours by position. The expected basket line takes its name from the catalogue
  // too.
  const [black, white] = special.coloursAndSizes.colours;
  const page = await shop.open(special.coloursAndSizes);
  await page.isReady();
  // Does not wait for the colour to load, so the next press can happen while the answer is still
  // held.
  const press = ({ name }: typeof black) =>
    act(async () => void fireEvent.click(page.getByLabelText(name.en)));
  const isChosen = ({ name }: typeof black) =>
    page.getByLabelText(name.en).getAttribute('aria-checked') === 'true';
  // Leaving out the last character of the id also catches codes that differ from it only there.
  const answer = holdBack(({ url }) => url.includes(`${white.id.slice(0, -1)}`) && /variantDetail/.test(url));
  await press(white);
  // The swatch is marked at once, before anything about the new colour has arrived.
  expect(isChosen(white)).toBe(true);
  await press(black);
  // The answer about the second colour arrives when the first is chosen again, and must be
  // ignored.
  answer();
  await allQuiet();
  await page.isReady();
  expect(isChosen(black)).toBe(true);
  await page.press('btnSizeVariant_M');
  await page.isReady();
  // A marked swatch could hide a wrong article behind it, so the basket has to confirm the colour.
  await page.pressAdd();
  await page.findByTestId('addedSheet');
  expect(await shop.basket()).toEqual([`1 Signature Polo Shirt ${black.name.en} M`]);
});

test('a size that is pressed while a colour loads is chosen, also when that colour fails to load', async () => {
  const page = await shop.open(special.coloursAndSizes);
  await page.isReady();
  // Added once the page is ready, so that it hits the colour pressed next and not the opening. The
  // delay leaves time to press a size before the failure.
  sandbox.shared.faults.push({ path: 'variantDetail', times: 1, delay: 200, failure: 'error' });
  await act(async () => void fireEvent.click(page.getByLabelText('White')));
  await page.press('btnSizeVariant_M');
  await vi.waitFor(() => expect(page.isChosen('btnSizeVariant_M')).toBe(true));
  await page.isReady();
  await page.pressAdd();
  await page.findByTestId('addedSheet');
  // The page falls back to the colour it had, Navy, but keeps the size that was pressed in the
  // meantime.
  expect(await shop.basket()).toEqual(['1 Signature Polo Shirt Navy M']);
});

test.each<[pressed: string, presses: string[], added: string]>([
  ['a size', ['M'], '1 Signature Polo Shirt Navy M'],
  ['a colour and a size', ['White', 'M'], '1 Signature Polo Shirt White M'],
])('%s pressed while a product reloads on coming back stays chosen', async (_, presses, added) => {
  const polo = special.coloursAndSizes;
  // The second argument maps route names to screens. With the real one behind `productDetails`,
  // another product can open on top of this page.
  const page = await shop.open(polo, { productDetails: ProductDetailsScreen });
  const [{ id }] = special.standard.colours;
  await page.isReady();
  // Starts from S, so that M is a real change and not merely the size the page had before.
  await page.press('btnSizeVariant_S');
  await page.isReady();
  const code = hybrisCode(special.standard, id);
  act(() => NavigationService.navigationToScreen('productDetails', { code }));
  await allQuiet();

  // Set up before going back, because coming back starts the reload. The two releases below fix
  // the order: the reloaded product lands after the presses but before the answers about them,
  // when it could most easily overwrite the choice.
  const reload = holdBack(({ url }) => /\/v3\/.*\/products\/\w+\?/.test(url));
  act(() => NavigationService.goBack());
  const answer = holdBack(({ url }) => /variantDetail|pricePromotionData/.test(url));
  for (const name of presses) {
    // A name is either a size or a colour. `M` is found by its test id; `White` has none, so the
    // label is used.
    const choice = page.queryByTestId(`btnSizeVariant_${name}`) ?? page.getByLabelText(name);
    await act(async () => void fireEvent.click(choice));
  }
  reload();
  await allQuiet();
  answer();
  await page.isReady();
  await page.pressAdd();
  await page.findByTestId('addedSheet');
  expect(await shop.basket()).toEqual([added]);
});

test.each<[chosen: string, presses: string[]]>([
  ['nothing', []],
  ['a size', ['M']],
  ['another colour', ['White']],
  ['another colour and a size', ['White', 'M']],
])('back from another product with %s chosen, the price is up to date', async (_, presses) => {
  const polo = special.coloursAndSizes;
  const page = await shop.open(polo, { productDetails: ProductDetailsScreen });
  await page.isReady();
  for (const name of presses) {
    const choice = page.queryByTestId(`btnSizeVariant_${name}`) ?? page.getByLabelText(name);
    await act(async () => void fireEvent.click(choice));
    // Unlike in the test above, each choice is fully loaded before the page is left, so any old
    // price would come from what the page already holds.
    await page.isReady();
  }
  const code = hybrisCode(special.standard, special.standard.colours[0].id);
  act(() => NavigationService.navigationToScreen('productDetails', { code }));
  await allQuiet();

  const { now } = polo.prices.ae;
  // The price rises by 1 while another product covers the page, so the new amount can only come
  // from asking again.
  polo.prices.ae.now = now + 1;
  try {
    act(() => NavigationService.goBack());
    await vi.waitFor(() => {
      for (const id of ['txtProductPrice', 'txtFooterPrice'])
        expect(page.getByTestId(id).textContent).toBe(priceText(now + 1));
    });
  } finally {
    // The catalogue is shared, so the price is put back even if the check fails.
    polo.prices.ae.now = now;
  }
  await page.isReady();
  // Refreshing the price must not undo the choice.
  for (const name of presses) {
    const choice = page.queryByTestId(`btnSizeVariant_${name}`) ?? page.getByLabelText(name);
    expect(choice.getAttribute('aria-checked')).toBe('true');
  }
});

test('a product page keeps its choice while the same product is opened again from another one', async () => {
  const { standard, coloursAndSizes: polo } = special;
  const page = await shop.open(polo, { productDetails: ProductDetailsScreen });
  await page.isReady();
  await act(async () => void fireEvent.click(page.getByLabelText('White')));
  await page.isReady();
  // Leaves three pages on the stack: polo, standard, polo. The upper polo page opens in its first
  // colour, which must not leak into the lower one, where White is chosen.
  for (const product of [standard, polo]) {
    const code = hybrisCode(product, product.colours[0].id);
    act(() => NavigationService.push('productDetails', { code }));
    await allQuiet();
  }
  // Two rounds, one for each page pushed above.
  for (const _ of 'ab') {
    act(() => NavigationService.goBack());
    await allQuiet();
  }
  await page.isReady();
  expect(page.getByLabelText('White').getAttribute('aria-checked')).toBe('true');
});

test('a product that has sold out meanwhile cannot be added when the shopper comes back', async () => {
  const { standard, coloursAndSizes } = special;
  const page = await shop.open(standard, { productDetails: ProductDetailsScreen });
  await page.isReady();
  const code = hybrisCode(coloursAndSizes, coloursAndSizes.colours[0].id);
  act(() => NavigationService.navigationToScreen('productDetails', { code }));
  await allQuiet();
  // Selling as many pieces as there are in stock leaves none. It happens while the page is
  // covered, so only a refresh on return can reveal it.
  const [{ sku, stock }] = standard.colours[0].skus;
  sell(sandbox.shared, sku, stock);
  act(() => NavigationService.goBack());
  await vi.waitFor(() => expect(page.getByTestId('btnAddToBasketButton').textContent).toBe('Notify me'));
});

test('a size chosen while the page loads its colour by itself stays chosen, with its own price', async () => {
  const polo = special.coloursAndSizes;
  const [navy, white] = polo.colours;
  for (const { sku, stock } of navy.skus) sell(sandbox.shared, sku, stock);
  const medium = white.skus.find(({ size }) => size?.code === 'M')!;
  // Costs 10 more than the rest of the polo, so the amount tells whether the price of the size or
  // that of the colour is shown.
  const dearer = { ...polo.prices.ae, now: polo.prices.ae.now + 10 };
  medium.prices = { ...polo.prices, ae: dearer };
  // Holds the details of the colour but not the prices. The size has to show its own price before
  // the colour has loaded, and keep it afterwards.
  const answer = holdBack(({ url }) => url.includes('variantDetail'));
  const page = await shop.open({ code: hybrisCode(polo, white.id) });
  await page.findByTestId('btnSizeVariant_M');
  await allQuiet();
  await page.press('btnSizeVariant_M');
  const price = () => page.getByTestId('txtFooterPrice').textContent;
  await vi.waitFor(() => expect(price()).toBe(priceText(dearer.now)));
  answer();
  await page.isReady();
  expect(price()).toBe(priceText(dearer.now));
  expect(page.isChosen('btnSizeVariant_M')).toBe(true);
  medium.prices = undefined;
});

test('a colour that is still loading when its page is left does not block another page', async () => {
  const { standard, coloursAndSizes: polo } = special;
  const page = await shop.open(standard, { productDetails: ProductDetailsScreen });
  await page.isReady();
  const code = hybrisCode(polo, polo.colours[0].id);
  act(() => NavigationService.navigationToScreen('productDetails', { code }));
  const white = await page.findByLabelText('White');
  await allQuiet();
  // Set up after the page has gone quiet, so it catches the pressed colour and not the requests of
  // the opening.
  const answer = holdBack(({ url }) => url.includes('variantDetail'));
  await act(async () => void fireEvent.click(white));
  act(() => NavigationService.goBack());
  // The answer arrives when its page is gone. The page below must still become ready and sell its
  // own product.
  answer();
  await page.isReady();
  await page.pressAdd();
  await page.findByTestId('addedSheet');
  expect(await shop.basket()).toEqual([`1 ${standard.name.en}`]);
});

test('a colour that has no price does not show that of the listing', async () => {
  const polo = special.coloursAndSizes;
  const [black, white] = polo.colours;
  sendThrough(async (input, init) => {
    const answer = await sandbox.fetch(new Request(input, init));
    // A response made by hand has an empty `url`, in which case the address of the request is
    // used.
    const { pathname } = new URL(answer.url || new Request(input).url);
    const isAboutWhite = pathname.includes(white.id) && /variantDetail|pricePromotionData/.test(pathname);
    if (!isAboutWhite) return answer;
    // Takes both prices out of the answers about the second colour; all other answers pass
    // unchanged.
    const { price, basePrice, ...others } = await answer.json();
    return Response.json(others);
  });
  // The listing passes on 77 and 99. Neither may appear: the first colour shows its own price, and
  // the second shows none.
  const page = await shop.open({ code: hybrisCode(polo, black.id), listed: { price: 77, wasPrice: 99 } });
  await page.isReady();
  expect(page.getByTestId('txtProductPrice').textContent).toBe(priceText(polo.prices.ae.now));
  await act(async () => void fireEvent.click(page.getByLabelText(white.name.en)));
  await page.isReady();
  expect(page.getByLabelText(white.name.en).getAttribute('aria-checked')).toBe('true');
  for (const id of ['txtProductPrice', 'txtProductWasPrice', 'txtFooterPrice']) {
    expect(page.queryByTestId(id)).toBeNull();
  }
});

test('when a sale ends, its price is replaced by the usual one', async () => {
  const { now, was } = special.flashSale.prices.ae;
  sendThrough(async (input, init) => {
    const answer = await sandbox.fetch(new Request(input, init));
    if (!answer.ok || !new Request(input).url.includes('pricePromotionData')) return answer;
    // Answers as the shop would after the sale: the usual price, with no expiry or timer. It is in
    // place from the start, yet the page is first expected to show the sale, so the change has to
    // come from asking again later.
    const { basePrice, productPromotionExpiryInfoData, promotionTimer, ...others } = await answer.json();
    return Response.json({ ...others, price: basePrice, basePrice });
  });
  const page = await shop.open(special.flashSale);
  await page.isReady();
  await page.findByTestId('saleTimer');
  const price = () => page.getByTestId('txtFooterPrice').textContent;
  expect(price()).toBe(priceText(now));
  // Moves the clock on by 24 hours. Only `Date` is faked, so real timers keep running and the page
  // can notice that the sale is over.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 24 * 60 * 60 * 1000 });
  try {
    await vi.waitFor(() => expect(price()).toBe(priceText(was)));
    expect(page.queryByTestId('saleTimer')).toBeNull();
  } finally {
    vi.useRealTimers();
  }
});

test('a size that is sold as another product opens that product, in the same colour', async () => {
  const { regularSize } = special;
  // The second colour, because arriving in the first one could also be mere default.
  const [, black] = regularSize.colours;
  const params = { code: hybrisCode(regularSize, black.id) };
  const page = await shop.open(params, { productDetails: ProductDetailsScreen });
  await page.isReady();
  await page.press('btnSizeVariant_4XL');
  await page.findAllByText(special.plusSize.name.en);
  await vi.waitFor(() => expect(page.isChosen('btnSizeVariant_4XL')).toBe(true));
  expect(page.getByLabelText(black.name.en).getAttribute('aria-checked')).toBe('true');
});

test('a product view is reported once, even if its colour fails to load', async () => {
  // Fails up to nine times, so that repeated attempts fail as well.
  sandbox.shared.faults.push({ path: 'variantDetail', times: 9, delay: 0, failure: 'error' });
  await shop.open({ code: special.soldOut.colours[1].id });
  // Events are pairs of a name and its facts. Searching the facts for the product name leaves out
  // views of other products.
  const isView = ([name, facts]: unknown[]) =>
    name === 'view_item' && JSON.stringify(facts).includes(special.soldOut.name.en);
  await vi.waitFor(async () =>
    expect((await waitForKitEvents('GoogleAnalytics')).filter(isView)).toHaveLength(1),
  );
});

test('the shared address of a product opens it in the web shop', async () => {
  const [{ id }] = special.standard.colours;
  // Calls the loader directly, without a page, and then requests the address it gives like a
  // browser would.
  const { productURL } = (await createProductLoader(id).load())!;
  const answer = await sandbox.fetch(new Request(productURL));
  expect(answer.status).toBe(200);
  expect(await answer.text()).toContain(special.standard.name.en);
});

/**
 * Takes the place of the shipping page and prints the parameters it was opened with, so a test can
 * look for them as text.
 */
const Given = () => <Text>{JSON.stringify(useParams())}</Text>;

test('the quantity of a large item is limited by the stock of the chosen city and size', async () => {
  const bed = special.infographics;
  const [single, queen] = bed.colours[0].skus;
  // Leaves one piece of the first size at JED1, and no Queen at RUH1.
  sell(sandbox.shared, single.sku, single.stock - 1, 'JED1');
  sell(sandbox.shared, queen.sku, queen.stock, 'RUH1');
  shop = await enterShop(bed.concept);
  await LocaleService.setLocale({ country: 'sa' });
  const page = await shop.open(bed);
  const choose = async (city: string) => {
    const cities = await page.findByRole('combobox');
    await act(async () => void fireEvent.click(cities));
    await page.findByTestId(city);
    await page.press(city);
  };
  const action = () => page.getByTestId('btnAddToBasketButton').textContent;
  await choose('lbl+RUH');
  await page.press('btnSizeVariant_King');
  await page.isReady();
  await page.press('btnQuantityPlus');
  expect(page.getByTestId('txtQuantity').textContent).toBe('2');
  await choose('lbl+JED');
  // The quantity drops from 2 to 1 by itself, as the stock for the new city allows no more.
  expect(page.getByTestId('txtQuantity').textContent).toBe('1');
  await page.press('btnSizeVariant_Queen');
  // With a size chosen, `stockLevelOf` takes the smaller of the stock of the size and that of the
  // warehouse. With no Queen left that is 0, whatever the warehouse holds.
  await vi.waitFor(() => expect(action()).toBe('Notify me'));
});

test('“buy now” for a large item offers the regions to which the warehouse of its city delivers', async () => {
  const sofa = special.largeItemTwoWarehouses;
  shop = await enterShop(sofa.concept);
  await LocaleService.setLocale({ country: 'sa' });
  const page = await shop.open(sofa, { shipping: Given });
  await page.isReady();
  const cities = await page.findByRole('combobox');
  await act(async () => void fireEvent.click(cities));
  const city = await page.findByTestId('lbl+RUH');
  await act(async () => void fireEvent.click(city));
  await page.press('btnBuyNow');
  // The regions are loaded without any argument, so they depend on what “buy now” has stored.
  // Waiting for the shipping page makes sure that it has finished.
  await page.findByText(/"quantity":1/);
  const served = await loadLargeItemRegions();
  expect(served.map(({ name }) => name)).toEqual(['Riyadh', 'Tabuk', 'Najran']);
});

test('the form for a gift card opens with the chosen design and amount', async () => {
  const { giftCard } = special;
  const [, other] = giftCard.colours;
  const page = await shop.open(giftCard, { giftCardDetails: GiftCardDetailsScreen });
  await page.isReady();
  await act(async () => void fireEvent.click(page.getByLabelText(other.name.en)));
  await page.isReady();
  await page.press('btnSizeVariant_250');
  await page.isReady();
  await page.pressAdd();
  // The product page has a button with the same test id, so the search is limited to the form's
  // own list of amounts.
  const amounts = within(await page.findByTestId('drpAmount'));
  const amount = await amounts.findByTestId('btnSizeVariant_250');
  await vi.waitFor(() => expect(amount.getAttribute('aria-checked')).toBe('true'));
  expect(page.isChosen(`design_${hybrisCode(giftCard, other.id)}`)).toBe(true);
});

test('a page that was left open for days names the present delivery day, and keeps the shopper’s choice', async () => {
  const { coloursAndSizes } = special;
  const [, otherColour] = coloursAndSizes.colours;
  const page = await shop.open(coloursAndSizes);
  await page.isReady();
  await act(async () => void fireEvent.click(page.getByLabelText(otherColour.name.en)));
  await page.isReady();
  await page.press('btnSizeVariant_M');
  await page.isReady();
  // A snapshot of size, price and colour, compared as a whole after the page has been left and
  // reopened.
  const choice = () => [
    page.getByTestId('txtFooterSize').textContent,
    page.getByTestId('txtProductPrice').textContent,
    page.getByLabelText(otherColour.name.en).getAttribute('aria-checked'),
  ];
  const day = () => page.getByTestId('txtDeliveryInfo').textContent;
  const viewCount = async () =>
    (await waitForKitEvents('GoogleAnalytics')).filter(([name]) => name === 'view_item').length;
  const [chosen, firstDay, views] = [choice(), day(), await viewCount()];
  expect(views).toBeGreaterThan(0);

  // Counted in minutes: ten change nothing, while three days, 3 × 24 × 60 = 4320, bring a new
  // delivery day.
  await returnAfter(10);
  await allQuiet();
  expect(day()).toBe(firstDay);
  await returnAfter(3 * 24 * 60);
  await vi.waitFor(() => {
    expect(day()).toContain('Delivery on');
    expect(day()).not.toBe(firstDay);
  });
  // Refreshing a page that was left open is not a new view, so the count stays the same.
  expect(await viewCount()).toBe(views);
  expect(choice()).toEqual(chosen);
});
