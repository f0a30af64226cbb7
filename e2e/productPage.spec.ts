import { expect, type FrameLocator, type Page, test } from '@playwright/test';
import { special } from '../sandbox/catalogue/catalogue';
import { openApp, openRoute, seen } from './phone';

const { coloursAndSizes, coveredPhone } = special;

async function openPage(page: Page, product: typeof coveredPhone, country: string, lang = 'en') {
  const app = await openApp(page, { country, lang, concept: product.concept });
  await expect(app.getByRole('tab').first()).toBeVisible();
  await openRoute(app, 'ProductDetails', { skuId: product.colours[0].skus[0].sku });
  await expect(seen(app, 'btnAddToBasketButton')).toBeEnabled();
  return app;
}

/** How many times larger the picture is drawn. */
const enlarged = (app: FrameLocator) =>
  seen(app, 'zoomStage').evaluate(({ firstElementChild }) => {
    const { width } = firstElementChild!.getBoundingClientRect();
    return Math.round((10 * width) / (firstElementChild as HTMLElement).offsetWidth) / 10;
  });

test.describe(() => {
  test.use({ hasTouch: true });

  test('a picture is looked at closely with two fingers, the wheel and the keys', async ({ page }) => {
    const app = await openPage(page, coloursAndSizes, 'kw');
    await seen(app, 'btnZoom_0').click();
    await seen(app, 'zoomTutorial').click();
    const stage = seen(app, 'zoomStage');
    const frame = (await stage.boundingBox())!;
    const [x, y] = [frame.x + frame.width / 2, frame.y + frame.height / 2];

    const tools = await page.context().newCDPSession(page);
    const touch = (type: string, ...apart: number[]) =>
      tools.send('Input.dispatchTouchEvent', {
        type: type as 'touchStart',
        touchPoints: apart.flatMap((by) => [
          { x: x - by, y, id: 0 },
          { x: x + by, y, id: 1 },
        ]),
      });
    await touch('touchStart', 30);
    for (const apart of [40, 50, 60]) await touch('touchMove', apart);
    await touch('touchEnd');
    await expect.poll(() => enlarged(app)).toBeGreaterThan(1.4);

    await stage.press('0');
    await expect.poll(() => enlarged(app)).toBe(1);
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
  test(`in ${lang} a warranty is chosen on the page of a phone and lies beside it in the basket`, async ({
    page,
  }) => {
    const app = await openPage(page, coveredPhone, 'om', lang);
    await seen(app, 'btn_extWarranty').click();
    const cover = await seen(app, 'warrantyName').innerText();
    await seen(app, 'btnAddToBasketButton').click();
    await expect(seen(app, 'addedSheet')).toContainText(cover);
    await seen(app, 'btnCheckoutNow').click();
    await expect(seen(app, /^line_/)).toContainText(cover);
  });
}
