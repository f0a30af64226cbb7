import { expect } from '@playwright/test';
import { bank, fillCvv, goToPayment, payButton } from './checkout';
import {
  COUNTRY,
  openApp,
  openTab,
  press,
  reopen,
  SHOPPER,
  sandboxState,
  seen,
  signInAs,
  steer,
  test,
} from './phone';

for (const root of ['hybris', 'broadleaf'] as const) {
  test(`${root}: where services have other names than ours, a shopper buys, returns an item and signs out`, async ({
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

    for (const { id } of (await sandboxState(page)).parcels) {
      if (id.startsWith(order)) await press(page, 'parcels', id, 'deliver');
    }
    await seen(app, /^iBackArrow_/).click();
    await seen(app, `order_${order}`).click();
    await seen(app, 'btnReturnItems').click();
    if (root === 'hybris') await seen(app, 'btnReturnOnline').click();
    await seen(app, /^tick_/)
      .first()
      .click();
    await seen(app, 'btnDropDown').click();
    await app.getByText('Another reason').click();
    await seen(app, 'txtReasonNote').fill('It is too heavy');
    await seen(app, 'btnCancelSelectedItems').click();
    if (root === 'broadleaf') {
      await expect(seen(app, 'pickUpAddresses').getByRole('radio', { checked: true })).toBeVisible();
      await seen(app, 'btnCancelSelectedItems').click();
    }
    await seen(app, 'refundDestinationOvantiPay').click();
    await seen(app, 'btnReturnItems').click();
    await expect(seen(app, 'orderDetails')).toBeVisible();
    expect((await sandboxState(page)).returns[0].id).toContain(order);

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
