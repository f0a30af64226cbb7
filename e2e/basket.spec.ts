/*
 * Follows products from listing or product page into the basket and on to the delivery step or a
 * placed order, for both back ends. Most tests start with openFromListing or openProduct and steer
 * a sandbox service before the step it should affect, so the order of steering and pressing
 * matters. Results are checked by the number on the basket tab, by the basket's lines and, for
 * split deliveries, by the cart that the back end holds. Pages left open in other tabs stay in the
 * document, which is why some lookups take the last match.
 */
import { expect, type Frame, type Request } from '@playwright/test';
import { hybrisCode, special } from '../sandbox/catalogue/catalogue';
import type { Product } from '../sandbox/catalogue/types';
import { amountToPay, expectOrder, payButton } from './checkout';
import {
  COUNTRY,
  find,
  findProduct,
  GO_ON,
  need,
  openApp,
  openRoute,
  openTab,
  reopen,
  SHOPPER,
  sandboxState,
  signIn,
  signInAs,
  steer,
  test,
  VISITS,
} from './phone';
import { lineOf, seeDelivery } from './steps';

const {
  coloursAndSizes,
  coloursOnly,
  completeTheLook,
  missingPair,
  oneSize,
  pickUpOnly,
  preOrder,
  standard,
  thousands,
} = special;

/**
 * Returns only once the product page shows the right name, so that the steps after it don't act on
 * the listing.
 */
async function openFromListing(app: Frame, { name }: Product, lang: 'en' | 'ar'): Promise<void> {
  await (await findProduct(app, name[lang])).click();
  await expect(find(app, 'txtProductName')).toHaveText(name[lang]);
}

for (const { root, lang, country } of VISITS) {
  test(`${root} in ${lang}: a shopper goes from a listing through basket and sign-in to the delivery step`, async ({
    page,
  }) => {
    await need(page, 'messages');
    const app = await openApp(page, { country, lang });
    const basketTab = app.getByTestId('tab-Basket');
    const [, white] = coloursAndSizes.colours;
    // The third size of the second colour, so neither choice is the first one and a page that
    // ignores a press is noticed.
    const size = white.skus[2].size!.label[lang];

    await openFromListing(app, coloursAndSizes, lang);
    await app.getByRole('radio', { name: white.name[lang] }).click();
    await find(app, `btnSizeVariant_${size}`).click();
    await expect(find(app, `btnSizeVariant_${size}`)).toHaveAttribute('aria-checked', 'true');
    await find(app, 'btnAddToBasketButton').click();
    await expect(find(app, 'addedSheet')).toContainText(white.name[lang]);
    // The editors' message on this sheet.
    if (root === 'hybris') await expect(find(app, 'addedSheet')).toContainText(/Find out more|اعرف المزيد/);
    await expect(basketTab).toContainText('1');
    await find(app, 'btnCheckoutNow').click();

    const line = lineOf(app, coloursAndSizes, lang);
    await expect(line.getByTestId('txtColor')).toContainText(white.name[lang]);
    await expect(line.getByTestId('txtSize')).toContainText(size);
    await line.getByTestId('dpnQuantity').click();
    // The quantity list has one entry for each number, and its id ends in the number wanted.
    await app.getByTestId('lbl+2').click();
    await expect(basketTab).toContainText('2');
    // Kept as text to compare after the restart, so the test needs no prices of its own.
    const total = await find(app, 'txtTotal').innerText();

    // The frame in app stays usable after this, unlike after openApp, which returns a new one.
    await reopen(page);
    await expect(basketTab).toContainText('2');
    await openTab(app, 'Basket');
    await expect(find(app, 'txtTotal')).toHaveText(total);

    await line.getByTestId(/btnRemoveButton|toRemove/).click();
    await expect(line).toHaveCount(0);
    // The link that undoes the removal is beside the text and not inside it, so the search goes up
    // to the parent first.
    await app.getByTestId('txtundo').locator('..').getByRole('link').click();
    await expect(line).toHaveCount(1);

    await find(app, 'btnProceedToCheckoutButton').click();
    await signIn(app, SHOPPER[root]);
    await seeDelivery(app);
    // Signing in joins the guest's basket with the one of the account. Three products are
    // expected, one line each, and five pieces in all, two of which the guest chose.
    for (const product of [coloursAndSizes, standard, thousands]) {
      await expect(lineOf(app, product, lang)).toHaveCount(1);
    }
    await expect(basketTab).toContainText('5');
  });
}

/**
 * Opens a product page by route in its first colour. The hybris code is built from product and
 * colour, so size has no effect there; broadleaf needs the exact article, which size selects by
 * its index.
 */
const openProduct = (app: Frame, root: string, product: Product, size = 0) => {
  const [{ id, skus }] = product.colours;
  const params = root === 'hybris' ? { code: hybrisCode(product, id) } : { skuId: skus[size].sku };
  return openRoute(app, 'homeStack', { screen: 'productDetails', initial: false, params });
};

const SERVICE = { hybris: 'commerce', broadleaf: 'broadleaf' } as const;

for (const root of ['hybris', 'broadleaf'] as const) {
  const country = COUNTRY[root];

  test(`${root}: going back through three products leads to the listing`, async ({ page }) => {
    await need(page, 'references');
    const app = await openApp(page, { country, lang: 'en' });
    const isShown = ({ name }: Product) => expect(find(app, 'txtProductName')).toHaveText(name.en);
    await openFromListing(app, completeTheLook, 'en');
    // The path is completeTheLook, then oneSize, then coloursOnly. Going back must show oneSize
    // and then completeTheLook, each with its list, before the third press reaches the listing.
    for (const piece of [oneSize, coloursOnly]) {
      await find(app, 'lookList').getByRole('button', { name: piece.name.en, exact: true }).click();
      await isShown(piece);
    }
    for (const product of [oneSize, completeTheLook]) {
      await find(app, 'toBackArrow').click();
      await isShown(product);
      await expect(find(app, 'lookList')).toBeVisible();
    }
    await find(app, 'toBackArrow').click();
    await expect(find(app, /^product_/).filter({ hasText: completeTheLook.name.en })).toBeVisible();
  });

  test(`${root}: adding to the basket doesn’t wait for a personalisation engine that hangs`, async ({
    page,
  }) => {
    // Longer than this test takes on a busy machine, so that the requests don't time out meanwhile.
    await page.request.get('/svc/visit');
    const requestTimeOutConfiguration = { monetate: 50_000 };
    await page.request.patch('/svc/commerce/config', { data: { requestTimeOutConfiguration } });
    const app = await openApp(page, { country, lang: 'en' });
    // The engine starts to hang after the app has opened, so the start is not slowed down and the
    // requests of the product page are the ones left waiting.
    await steer(page, 'monetate', { failure: 'timeout' });
    // The set holds the engine's requests that have no end yet, and atOnce keeps the highest
    // number seen. Both listeners for an end are needed, as a request that fails doesn't count as
    // finished; without them the set would only grow.
    const [waiting, most] = [new Set<Request>(), { atOnce: 0 }];
    page.on('request', (request) => {
      if (request.url().includes('/decide/')) waiting.add(request);
      most.atOnce = Math.max(most.atOnce, waiting.size);
    });
    page.on('requestfinished', (request) => waiting.delete(request));
    page.on('requestfailed', (request) => waiting.delete(request));
    await openProduct(app, root, oneSize);
    await find(app, 'btnAddToBasketButton').click();
    // The sheet must appear while the engine still hangs. The check that some requests are waiting
    // shows that this was really the case.
    await expect(find(app, 'addedSheet')).toBeVisible();
    // Browsers open six connections to a host. The engine may use three, so that other requests don't wait.
    expect(waiting.size).toBeGreaterThan(0);
    expect(most.atOnce).toBeLessThanOrEqual(3);
  });

  test(`${root}: an experiment adds a tab for each kind of product to the rails`, async ({ page }) => {
    await page.request.get('/svc/visit');
    await steer(page, 'monetate', { switches: { TABS_FOR_RAILS: 'visible' } });
    const app = await openApp(page, { country, lang: 'en' });
    await openProduct(app, root, standard);
    const chooseMugs = async () => {
      // The home page below may have this rail too.
      const rail = find(app, 'rail_YOU_MAY_ALSO_LIKE').last();
      await rail.getByRole('button', { name: 'Mugs', exact: true }).click();
      // A list of patterns also fixes the number of tiles: exactly two, both with "Mug" in their
      // text.
      await expect(rail.getByTestId(/^product_/)).toHaveText([/Mug/, /Mug/]);
    };
    await chooseMugs();
    await find(app, 'btnAddToBasketButton').click();
    await expect(find(app, 'addedSheet')).toBeVisible();
    await reopen(page);
    // The choice is repeated in the basket after a restart, so the tabs have to work there as well
    // as on the product page.
    await openTab(app, 'Basket');
    await chooseMugs();
  });

  // Each back end is tested with the rail named here: the kind is what the requests and ids
  // contain, the title is what the shopper reads.
  const [kind, title] =
    root === 'hybris'
      ? ['YOU_MAY_ALSO_LIKE', 'You may also like']
      : ['CUSTOMERS_ALSO_VIEWED', 'Customers also viewed'];
  test(`${root}: a recommended product opens, and without recommendations there is no rail`, async ({
    page,
  }) => {
    const app = await openApp(page, { country, lang: 'en' });
    const rail = find(app, `rail_${kind}`);
    // Recognises the answer by the rail's kind in the body of its request. A request without a
    // body gives undefined, which counts as no match.
    const nextAnswer = () =>
      page.waitForResponse((response) => Boolean(response.request().postData()?.includes(kind)));
    await openProduct(app, root, standard);
    // The home page has such a rail, too.
    await expect(find(app, 'txtProductName')).toHaveText(standard.name.en);
    await expect(rail).toContainText(title);
    const tile = rail.getByTestId(/^product_/).nth(1);
    const words = await tile.innerText();

    // Switched off only after the rail has been shown and read, so the next product page is the
    // first one without it.
    await steer(page, 'monetate', { switches: { [`rail ${kind}`]: 'absent' } });
    // Starts to listen before the tile is pressed, or a quick answer could be missed.
    const railAnswer = nextAnswer();
    await tile.click();
    await expect(find(app, 'txtProductName')).not.toHaveText(standard.name.en);
    expect(words).toContain(await find(app, 'txtProductName').innerText());
    // Waits until the answer has arrived completely. Before that the rail is missing anyway, and a
    // count of zero would prove nothing.
    await (await railAnswer).finished();
    await expect(find(app, 'btnAddToBasketButton')).toBeEnabled();
    await expect(rail).toHaveCount(0);

    await find(app, 'toBackArrow').click();
    await expect(find(app, 'txtProductName')).toHaveText(standard.name.en);
  });

  test(`${root}: if the back end fails or can’t be reached, the app says so and the basket loses nothing`, async ({
    page,
    context,
  }) => {
    const app = await openApp(page, { country, lang: 'en' });
    const basketTab = app.getByTestId('tab-Basket');
    // Steers the service that belongs to the root, so one test covers both back ends.
    const setFailure = (failure: string) => steer(page, SERVICE[root], { failure });
    await expect(basketTab).toBeVisible();
    await setFailure('error');
    await openProduct(app, root, standard);
    // An error on the product page must leave a way to retry. After the failure is lifted, the
    // same page recovers without being opened again.
    await expect(find(app, 'txtProductMissingTitle')).toBeVisible();
    await setFailure('none');
    await find(app, 'btnRetry').click();
    await find(app, 'btnAddToBasketButton').click();
    await find(app, 'btnCheckoutNow').click();
    const lines = find(app, /^line_/);
    await expect(lines).toHaveCount(1);
    await app.getByRole('tab', { name: 'Home' }).last().click();

    // A busy button ignores presses, and the browser may tell a moment late that it is offline.
    const failToAdd = (reason: string) =>
      expect(async () => {
        await find(app, 'btnAddToBasketButton').click();
        // The limit of four seconds lets the outer loop press again if a press was ignored. The
        // filter by reason is needed because a toast of the previous failure may still be in view.
        await expect(find(app, 'toast').filter({ hasText: reason })).toBeVisible({ timeout: 4000 });
      }).toPass();
    await setFailure('error');
    await failToAdd('couldn’t add this product');
    await setFailure('none');
    await context.setOffline(true);
    await failToAdd('check your internet');
    await openTab(app, 'Basket');
    // Checked while the browser is still offline: the line added before the failures has to be
    // there without the back end.
    await expect(lines).toHaveCount(1);

    await context.setOffline(false);
    // Changing the quantity after the connection returns shows that the basket works again, not
    // just that it is still displayed.
    await find(app, 'dpnQuantity').click();
    await app.getByTestId('lbl+2').click();
    await expect(basketTab).toContainText('2');
  });

  test(`${root}: a shopper who leaves the page while a product is being added gets a toast`, async ({
    page,
  }) => {
    const app = await openApp(page, { country, lang: 'en' });
    await openProduct(app, root, standard);
    // The product has to be loaded before the delay is set, so that the delay applies to the
    // adding and leaves time to change tabs.
    await expect(find(app, 'btnAddToBasketButton')).toContainText('Add');
    await steer(page, SERVICE[root], { delay: 2500 });
    await find(app, 'btnAddToBasketButton').click();
    await openTab(app, 'Basket');
    await expect(find(app, 'toast')).toContainText('Added to your basket');
    await expect(lineOf(app, standard, 'en')).toHaveCount(1);
    // The sheet belongs to the page that was left. The toast replaces it, and both together would
    // be wrong.
    await expect(find(app, 'addedSheet')).toHaveCount(0);
  });

  test(`${root}: a colour that doesn’t exist in the chosen size says so and adds nothing`, async ({
    page,
  }) => {
    const app = await openApp(page, { country, lang: 'en' });
    // The size index matters for broadleaf only, so M is chosen by hand below and both back ends
    // reach the same state.
    await openProduct(app, root, missingPair, 1);
    await find(app, 'btnSizeVariant_M').click();
    await expect(find(app, 'btnSizeVariant_M')).toHaveAttribute('aria-checked', 'true');
    // The second colour has no M. The page must say so and keep the shopper's wish, rather than
    // switch to another size silently.
    await app.getByRole('radio', { name: missingPair.colours[1].name.en }).click();
    await expect(find(app, 'sizeChips')).toContainText('doesn’t come in M');
    await find(app, 'btnAddToBasketButton').click();
    await find(app, 'sizeSheet').getByTestId('btnSizeVariant_L').click();
    // Choosing L in the sheet doesn't add anything by itself. The tab gets its number after the
    // button in the sheet is pressed.
    await expect(app.getByTestId('tab-Basket')).not.toContainText('1');
    await find(app, 'btnQuestionAction').click();
    await expect(find(app, 'addedSheet')).toContainText('L');
    await expect(app.getByTestId('tab-Basket')).toContainText('1');
  });
}

test('hybris: the basket recommends products, which open', async ({ page }) => {
  const app = await openApp(page, { country: COUNTRY.hybris, lang: 'en' });
  await openProduct(app, 'hybris', standard);
  await find(app, 'btnAddToBasketButton').click();
  await find(app, 'btnCheckoutNow').click();
  // The product page has this rail too.
  const rail = find(app, 'rail_YOU_MAY_ALSO_LIKE').last();
  await expect(rail).toContainText('You may also like');
  const fillers = find(app, 'rail_FREE_SHIPPING');
  await expect(fillers).toContainText('Add these for free delivery');
  await find(app, 'dpnQuantity').click();
  // With three pieces the basket no longer needs fillers, so their rail has to go while the other
  // recommendations stay.
  await app.getByTestId('lbl+3').click();
  await expect(fillers).toHaveCount(0);

  const tile = rail.getByTestId(/^product_/).first();
  const words = await tile.innerText();
  await tile.click();
  // The other tab still shows the product that was added.
  await expect(find(app, 'txtProductName')).toHaveCount(2);
  expect(words).toContain(await find(app, 'txtProductName').last().innerText());
});

test('hybris: buying a product directly has a separate checkout and leaves the basket unchanged', async ({
  page,
}) => {
  const app = await openApp(page, { country: COUNTRY.hybris, lang: 'en' });
  await openProduct(app, 'hybris', standard);
  // Puts one product into the basket first, so that there is something that the direct purchase
  // could wrongly change.
  await find(app, 'btnAddToBasketButton').click();
  await find(app, 'btnStartShopping').click();

  await openProduct(app, 'hybris', oneSize);
  // The second round proves that it still works after going back.
  for (let time = 0; time < 2; time += 1) {
    await find(app, 'btnBuyNow').click();
    await seeDelivery(app);
  }
  await openTab(app, 'Basket');
  await expect(find(app, /^line_/)).toHaveCount(1);
  // The restart loads the basket afresh, so a product that had slipped into it from the separate
  // checkout would show up now.
  await reopen(page);
  await expect(app.getByTestId('tab-Basket')).toContainText('1');
});

test('hybris: experiments change the product page, and a failing engine changes nothing', async ({
  page,
}) => {
  const app = await openApp(page, { country: COUNTRY.hybris, lang: 'en' });
  const quantity = find(app, 'txtQuantity');
  await steer(page, 'monetate', { failure: 'error' });
  await openProduct(app, 'hybris', standard);
  // The button is awaited first, so that the missing quantity field is judged on a finished page.
  await expect(find(app, 'btnAddToBasketButton')).toBeEnabled();
  await expect(quantity).toHaveCount(0);

  const switches = { USP_PAYMENT_OVERVIEW_CUSTOMIZED_PDP: 'visible', PDP_NUMBER_PAGINATION: 'visible' };
  // Both experiments are switched on as the failure ends, before another product opens, and that
  // page has to show them.
  await steer(page, 'monetate', { failure: 'none', switches });
  await openProduct(app, 'hybris', coloursOnly);
  const gallery = find(app, 'productGallery');
  await expect(gallery).toContainText('1 / ');
  await gallery.getByRole('group', { name: coloursOnly.name.en }).press('ArrowRight');
  await expect(gallery).toContainText('2 / ');

  await find(app, 'btnQuantityPlus').click();
  await expect(quantity).toHaveText('2');
  await find(app, 'btnAddToBasketButton').click();
  // The quantity chosen on the product page has to arrive in the basket as it is, not as one
  // piece.
  await expect(app.getByTestId('tab-Basket')).toContainText('2');
});

test('one press shows the products that would make the delivery free', async ({ page }) => {
  const app = await openApp(page, { country: COUNTRY.hybris, lang: 'en' });
  await openProduct(app, 'hybris', oneSize);
  await find(app, 'btnAddToBasketButton').click();
  await find(app, 'btnCheckoutNow').click();
  const fillers = app.getByRole('heading', { name: 'Add these for free delivery' });
  // The heading must be out of view at the start, or the press would prove nothing.
  await expect(fillers).not.toBeInViewport();
  await find(app, 'btnSuggestions').click();
  await expect(fillers).toBeInViewport();
});

test('broadleaf: a product that the chosen delivery can’t include is neither lost, doubled nor ordered', async ({
  page,
}) => {
  // Triples the time limit, as this test goes through the checkout several times and signs in
  // twice.
  test.slow();
  const email = 'omani@shopper.example';
  const app = await openApp(page, { country: 'om', lang: 'en', concept: 'voltari' });
  const basketTab = app.getByTestId('tab-Basket');
  // Counts the lines in the shopper's cart at the back end, and gives 0 if there is no cart. The
  // screen may show a product that was set aside, so the two can differ.
  const heldLines = async () =>
    (await sandboxState(page)).carts.find(({ owner }) => owner === email)?.lines ?? 0;
  // Compares screen and back end. The total number and one line for each product together rule out
  // a product that is missing, doubled or too many.
  const expectBasket = async (...products: Product[]) => {
    await expect(find(app, /^line_/)).toHaveCount(products.length);
    for (const product of products) await expect(lineOf(app, product)).toHaveCount(1);
    await expect.poll(heldLines).toBe(products.length);
  };
  // Answers the question of how to deliver and goes on to the next step. The cart at the back end
  // must then hold one line: the product that doesn't fit the chosen way has been set aside.
  const goOnBy = async (way: string) => {
    await app.getByTestId(`way_${way}`).click();
    await app.getByTestId('btnGoOnByWay').click();
    await expect(find(app, GO_ON)).toHaveText('Continue to payment');
    expect(await heldLines()).toBe(1);
  };
  // Expects a signed-out app and an account that has both products. It ends with the question
  // about the delivery, which goOnBy answers.
  const enter = async () => {
    await signInAs(app, email);
    await basketTab.click();
    await expectBasket(pickUpOnly, preOrder);
    await find(app, 'btnProceedToCheckoutButton').click();
  };

  await enter();
  await goOnBy('store');
  // The product that was set aside is added again by hand. The order can't include both, so the basket asks again.
  await openProduct(app, 'broadleaf', preOrder);
  await find(app, 'btnAddToBasketButton').click();
  await find(app, 'btnStartShopping').click();
  await find(app, 'toBackArrow').first().click();
  await basketTab.click();
  await goOnBy('home');
  // Leaving the checkout brings back what was set aside. Although preOrder was added again by hand
  // in between, it must appear once.
  await find(app, 'toBackArrow').last().click();
  await expectBasket(pickUpOnly, preOrder);

  await find(app, 'btnProceedToCheckoutButton').click();
  // Signs out while one product is set aside. The next sign-in has to find both products again, so
  // the app can't rely on what it remembered for the session.
  await goOnBy('home');
  await openTab(app, 'MyAccount');
  await find(app, /Settings_btnNavigationRow$/).click();
  await find(app, /SignOut/)
    .first()
    .click();
  await expect(find(app, 'btnSignIn')).toBeVisible();

  await enter();
  await goOnBy('home');
  await find(app, GO_ON).click();
  await find(app, /^mode_COD/).click();
  // Read before paying, while the payment step still shows the amount, and then compared with the
  // order.
  const paid = await amountToPay(app);
  await payButton(app).click();
  await expectOrder(page, app, paid, 'cash');
  await find(app, 'btnContinueShopping').click();
  await basketTab.click();
  await basketTab.click();
  // The home delivery included preOrder, which is now ordered and gone. The product for collection
  // was not part of the order and has to be back in the basket.
  await expectBasket(pickUpOnly);
});
