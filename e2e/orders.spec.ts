import { expect, test } from '@playwright/test';
import { COUNTRY, openApp, openSignIn, openTab, seen, signIn, VISITS } from './phone';

const SHOPPER = { hybris: 'regular@shopper.example', broadleaf: 'regular.kw@shopper.example' } as const;

for (const { root, lang } of VISITS) {
  test(`${root} in ${lang}: from the account to an order and back`, async ({ page }) => {
    const app = await openApp(page, { country: COUNTRY[root], lang });
    await expect(app.getByTestId('tab-Basket')).toBeVisible();
    await openSignIn(app);
    await signIn(app, SHOPPER[root]);
    await openTab(app, 'MyAccount');
    await seen(app, 'tile_PurchaseHistory').click();
    const card = seen(app, /^order_/).first();
    await expect(card).toBeVisible();
    const number = (await card.getAttribute('data-testid'))!.replace('order_', '');
    await card.click();
    await expect(seen(app, 'orderDetails')).toContainText(number);
    await expect(
      seen(app, 'orderDetails')
        .getByTestId(/^shipment-/)
        .first(),
    ).toBeVisible();
    await page.evaluate(() => window.history.back());
    await expect(seen(app, `order_${number}`)).toBeVisible();
  });
}
