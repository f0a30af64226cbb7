/*
 * Checks the parts of a product page that depend on gestures, timing or changing answers: zoom,
 * warranty, price, recommendations and layout. Pages are opened directly by SKU or code, or
 * through a search where the route there doesn't matter. Several tests intercept or slow down
 * requests once the app has started, so the order of those steps decides what the page gets to
 * see. Routes set on the page are removed at the end of the test that set them.
 */
import { expect, type Frame, type Page } from '@playwright/test';
import { hybrisCode, special } from '../sandbox/catalogue/catalogue';
import { allQuiet, COUNTRY, find, findProduct, need, openApp, openRoute, steer, test } from './phone';

const { coloursAndSizes, coveredPhone, standard } = special;

/**
 * Opens the first SKU of the first colour, in the concept that sells the product. It returns once
 * the basket button is enabled, so callers can use the page at once.
 */
async function openPage(page: Page, product: typeof coveredPhone, country: string, lang = 'en') {
  const app = await openApp(page, { country, lang, concept: product.concept });
  await expect(app.getByRole('tab').first()).toBeVisible();
  await openRoute(app, 'productDetails', { skuId: product.colours[0].skus[0].sku });
  await expect(find(app, 'btnAddToBasketButton')).toBeEnabled();
  return app;
}

/** How many times larger the picture is drawn. */
const enlarged = (app: Frame) =>
  find(app, 'zoomStage').evaluate(({ firstElementChild }) => {
    const { width } = firstElementChild!.getBoundingClientRect();
    // The bounding box includes transforms and `offsetWidth` doesn't, so their ratio is the scale.
    // A picture laid out 390 wide and drawn 546 wide gives round(14) / 10 = 1.4. Rounding to
    // tenths lets tests compare with exactly 1.
    return Math.round((10 * width) / (firstElementChild as HTMLElement).offsetWidth) / 10;
  });

test.describe(() => {
  test.use({ hasTouch: true });

  test('a picture can be zoomed with two fingers, the wheel and the keys', async ({ page }) => {
    const app = await openPage(page, coloursAndSizes, 'kw');
    await find(app, 'btnZoom_0').click();
    await find(app, 'zoomTutorial').click();
    const stage = find(app, 'zoomStage');
    // Playwright measures the box from the main frame's viewport, although the stage is inside the
    // app's frame. Mouse and touch events below use the same coordinates.
    const frame = (await stage.boundingBox())!;
    const [x, y] = [frame.x + frame.width / 2, frame.y + frame.height / 2];

    // Playwright's own touchscreen can only tap, so two fingers need the DevTools protocol, which
    // only Chromium offers.
    const tools = await page.context().newCDPSession(page);
    // Each distance places two fingers at equal distances left and right of the centre: 30 puts
    // them 60 pixels apart. Without a distance the list is empty, as the protocol requires for
    // `touchEnd`.
    const touch = (type: string, ...distances: number[]) =>
      tools.send('Input.dispatchTouchEvent', {
        type: type as 'touchStart',
        touchPoints: distances.flatMap((by) => [
          { x: x - by, y, id: 0 },
          { x: x + by, y, id: 1 },
        ]),
      });
    await touch('touchStart', 30);
    // The fingers end twice as far apart as they began, 120 pixels instead of 60. The check below
    // asks for less than double, so it doesn't depend on the whole movement being counted.
    for (const distance of [40, 50, 60]) await touch('touchMove', distance);
    await touch('touchEnd');
    await expect.poll(() => enlarged(app)).toBeGreaterThan(1.4);

    // Back to scale 1, so that the wheel has to do the next enlargement by itself.
    await stage.press('0');
    await expect.poll(() => enlarged(app)).toBe(1);
    // Wheel events go to whatever is under the mouse, so it must be over the stage first.
    await page.mouse.move(x, y);
    await page.mouse.wheel(0, -300);
    await expect.poll(() => enlarged(app)).toBeGreaterThan(2);

    await stage.press('0');
    await expect.poll(() => enlarged(app)).toBe(1);
    await stage.press('ArrowRight');
    await expect(app.getByTestId('btnZoomThumb_1')).toHaveAttribute('aria-selected', 'true');
    await page.keyboard.press('Escape');
    await expect(stage).toHaveCount(0);
  });
});

for (const lang of ['en', 'ar'] as const) {
  test(`in ${lang}, a warranty chosen on a phone’s page is shown with the phone in the basket`, async ({
    page,
  }) => {
    const app = await openPage(page, coveredPhone, 'om', lang);
    await find(app, 'btn_extWarranty').click();
    // Read from the page instead of written here, so the same steps work in both languages.
    const cover = await find(app, 'warrantyName').innerText();
    await find(app, 'btnAddToBasketButton').click();
    await expect(find(app, 'addedSheet')).toContainText(cover);
    await find(app, 'btnCheckoutNow').click();
    await expect(find(app, /^line_/)).toContainText(cover);
  });
}

for (const root of ['hybris', 'broadleaf'] as const) {
  test(`${root}: a shopper who comes back to a product sees its current price`, async ({ page }) => {
    const country = COUNTRY[root];
    const app = await openApp(page, { country, lang: 'en', concept: standard.concept });
    await expect(app.getByRole('tab').first()).toBeVisible();
    const [{ id, skus }] = standard.colours;
    // The roots identify a product differently: hybris by a code for the colour, broadleaf by a
    // SKU.
    const params = root === 'hybris' ? { code: hybrisCode(standard, id) } : { skuId: skus[0].sku };
    await openRoute(app, 'productDetails', params);
    await expect(find(app, 'btnAddToBasketButton')).toBeEnabled();
    await find(app, 'btnViewSimilar').click();
    await find(app, 'similarProducts')
      .getByTestId(/^product_/)
      .first()
      .click();
    // Proves that the other product is on top. Otherwise the way back would prove nothing.
    await expect(find(app, 'txtProductName')).not.toHaveText(standard.name.en);
    await expect(find(app, 'btnAddToBasketButton')).toBeEnabled();

    const { now } = standard.prices[country];
    // Set only now, so the first visit showed the old price. With a current price of 100,
    // `"value":"100.000"` becomes `"value":"101"` and `"amount":120` stays, because amounts are
    // compared as numbers. The closing quote is outside the match and survives.
    await page.route(/\/svc\/.*product/i, async (route) => {
      const answer = await route.fetch();
      const text = await answer.text();
      // Prices may come as numbers or as texts.
      const body = text.replace(/("(?:value|amount)":"?)([\d.]+)/g, (fact, name, amount) =>
        Number(amount) === now ? `${name}${now + 1}` : fact,
      );
      await route.fulfill({ response: answer, body });
    });
    await find(app, 'toBackArrow').last().click();
    await expect(find(app, 'txtProductName')).toHaveText(standard.name.en);
    await expect(find(app, 'txtFooterPrice')).toContainText(String(now + 1));
    // Requests may still be in the handler when the test ends, and their errors must not fail it.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
  });
}

// Each row holds a name for the title, the switches to set, and the rails that must then appear.
for (const [source, switches, rails] of [
  ['the engine', {}, ['rail_YOU_MAY_ALSO_LIKE', 'rail_CUSTOMERS_RECENTLY_BOUGHT']],
  [
    'the engine, which knows no similar products',
    { 'rail YOU_MAY_ALSO_LIKE': 'absent' },
    ['rail_CUSTOMERS_ALSO_VIEWED', 'rail_CUSTOMERS_RECENTLY_BOUGHT'],
  ],
  ['Vue', { VUE_RECOMMENDATION: 'visible' }, ['vueRail_YML', 'vueRail_customersAlsoViewd']],
] as const) {
  test(`hybris: at its end, the page shows the rails of ${source}`, async ({ page }) => {
    await need(page, 'experiments', 'recommendations');
    // Possible before `openApp`, because `need` has already made the visit that settings belong
    // to.
    await steer(page, 'monetate', { switches });
    const app = await openApp(page, { country: 'ae', lang: 'en' });
    await expect(app.getByRole('tab').first()).toBeVisible();
    // The rails come after everything else on the page.
    await steer(page, 'monetate', { delay: 600 });
    await (await findProduct(app, standard.name.en)).click();
    await expect(find(app, 'btnAddToBasketButton')).toBeEnabled();
    // Waits for the delayed answers too, so the time limit below is spent on scrolling and
    // rendering only.
    await allQuiet(app);
    for (const rail of rails) {
      // Each rail that appears makes the page longer.
      await expect(async () => {
        await find(app, 'productPage').evaluate((list) => {
          // A value beyond the end is cut to the largest possible one, so this reaches the bottom
          // whatever the length. It is repeated because the bottom moves as rails appear.
          list.scrollTop = list.scrollHeight;
        });
        await expect(find(app, rail)).toBeVisible({ timeout: 500 });
      }).toPass({ timeout: 15_000 });
    }
  });
}

test('broadleaf: the sizes don’t move while the points of another colour load', async ({ page }) => {
  await need(page, 'earnings');
  const app = await openPage(page, coloursAndSizes, 'kw');
  // The position must be measured with the points on the page, or there would be nothing to
  // compare with.
  await expect(find(app, 'btnEarnings')).toBeVisible();
  const size = find(app, /^btnSizeVariant_/).last();
  const before = await size.boundingBox();
  // The handler neither answers nor continues the request, so the points keep loading for as long
  // as the test needs.
  await page.route('**/earnings*', () => {});
  await app.getByRole('radio', { name: coloursAndSizes.colours[1].name.en }).click();
  await expect(find(app, 'btnEarnings')).toHaveCount(0);
  // Position and size must both be equal, so even a shift of one pixel fails.
  expect(await size.boundingBox()).toEqual(before);
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});
