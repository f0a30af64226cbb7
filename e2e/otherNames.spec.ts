import { expect } from '@playwright/test';
import { bank, fillCvv, goToPayment, payButton } from './checkout';
import {
  COUNTRY,
  openApp,
  openTab,
  reopen,
  SHOPPER,
  sandboxState,
  seen,
  signInAs,
  steer,
  test,
} from './phone';

for (const root of ['hybris', 'broadleaf'] as const) {
  test(`${root}: where services have other names than ours, a shopper buys, sees the order and signs out`, async ({
    page,
  }) => {
    // The visitor's own sandbox has to exist before the app starts.
    await page.request.get('/svc/visit');
    await steer(page, 'commerce', { switches: { agreedNames: 'on' } });
    const app = await openApp(page, { country: COUNTRY[root], lang: 'en' });
    await signInAs(app, SHOPPER[root]);
    await openTab(app, 'Basket');
    await goToPayment(app);
    await fillCvv(app, '121');
    await payButton(app).click();
    await bank(app).getByTestId('approve').click();
    await expect(seen(app, 'thankYou')).toBeVisible();
    const [{ order }] = (await sandboxState(page)).payments;

    await openTab(app, 'MyAccount');
    await seen(app, 'tile_PurchaseHistory').click();
    await seen(app, `order_${order}`).click();
    await expect(seen(app, 'orderDetails')).toContainText(order);
    await expect(seen(app, 'orderDetails').getByTestId('orderSummary')).not.toContainText('Free');

    await openTab(app, 'MyAccount');
    await seen(app, /^\/?(?:Account)?Settings_btnNavigationRow$/i).click();
    await seen(app, /SignOut/)
      .first()
      .click();
    await expect(seen(app, 'btnSignIn')).toBeVisible();
    await reopen(page);
    await expect(app.getByTestId('tab-Home')).toBeVisible();
  });
}
