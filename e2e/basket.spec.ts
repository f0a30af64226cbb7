import { expect, test } from '@playwright/test';
import { openApp, openRoute, sandboxState, VISITS } from './phone';

/** A vase: one colour, no sizes. */
const VASE = '7671391001';

for (const { root, lang, country } of VISITS) {
  test(`${root} in ${lang}: a basket outlives the run, and the guest takes it along to the checkout`, async ({
    page,
  }) => {
    const app = await openApp(page, { country, lang });
    const basketTab = app.getByTestId('tab-Basket');
    await expect(basketTab).toBeVisible();
    const params = root === 'hybris' ? { code: VASE } : { skuId: VASE, objectId: VASE };
    await openRoute(app, 'Basket', { screen: 'BasketProductDetails', initial: false, params });
    await app.getByTestId('btnAddToBasketButton').click();
    await app.getByTestId('btnCheckoutNow').click();

    const line = app.getByTestId(/^line_/);
    await line.getByTestId('dpnQuantity').click();
    await app.getByTestId('lbl+2').click();
    await expect(basketTab).toContainText('2');
    const total = await app.getByTestId('txtSummaryTotal').innerText();

    await page.reload();
    await expect(basketTab).toContainText('2');
    await basketTab.click();
    await expect(app.getByTestId('txtSummaryTotal')).toHaveText(total);

    await line.getByTestId('btnRemoveButton').click();
    await expect(line).toHaveCount(0);
    await app.getByTestId('txtundo').locator('..').getByRole('link').click();
    await expect(line).toHaveCount(1);

    await app.getByTestId('btnProceedToCheckoutButton').click();
    await app.getByTestId('txtEmail').fill('layla@shopper.example');
    await app.getByTestId('txtPassword').fill('Sandbox2024');
    await app.getByTestId('btnIsSubmitButton').last().click();
    await expect(app.getByTestId('btnIsSubmitButton')).toHaveCount(0);
    await expect
      .poll(async () =>
        (await sandboxState(page)).requests.filter(({ path }) => /shipping-?details$/.test(path)),
      )
      .toEqual([expect.objectContaining({ status: 200 })]);
  });
}
