import { expect } from '@playwright/test';
import { amountToPay, bank, fillCvv, goToPayment, payButton } from './checkout';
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
  test(`${root}: where services have other names than ours, a shopper buys with a gift card, returns an item and signs out`, async ({
    page,
  }) => {
    // The visitor's own sandbox has to exist before the app starts.
    await page.request.get('/svc/visit');
    await steer(page, 'commerce', { switches: { agreedNames: 'on' } });
    const app = await openApp(page, { country: COUNTRY[root], lang: 'en' });
    await signInAs(app, SHOPPER[root]);
    await openTab(app, 'Basket');
    await goToPayment(app);
    const cost = (await amountToPay(app)).toLocaleString('en');
    const { giftCards } = (await sandboxState(page)) as unknown as {
      giftCards: { number: string; pin: string; country: string; left: number }[];
    };
    const card = giftCards.find(({ country, left }) => country === COUNTRY[root] && left > 0)!;
    await seen(app, 'btnUseGiftCard').click();
    await seen(app, 'txtGiftCardNumber').fill(card.number);
    await seen(app, 'txtGiftCardPin').fill(card.pin);
    await seen(app, 'btnApplyGiftCard').click();
    await expect(seen(app, 'txtAmountToPay')).not.toContainText(cost);
    await fillCvv(app, '121');
    await payButton(app).click();
    await bank(app).getByTestId('approve').click();
    await expect(seen(app, 'thankYou')).toBeVisible();
    await expect(seen(app, 'txtTotal')).toContainText(cost);
    const [{ order }] = (await sandboxState(page)).payments;

    await openTab(app, 'MyAccount');
    await seen(app, 'tile_PurchaseHistory').click();
    await expect(seen(app, `order_${order}`)).toContainText(cost);
    await seen(app, `order_${order}`).click();
    await expect(seen(app, 'orderDetails').getByTestId('orderPayments')).toBeVisible();
    // The total comes from the list if the order leaves out its gift cards.
    const summary = seen(app, 'orderDetails').getByTestId('orderSummary');
    await expect(summary.filter({ hasText: 'Free' })).toHaveCount(0);
    await expect(summary).toContainText(cost);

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
    await expect(summary).toContainText(cost);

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
