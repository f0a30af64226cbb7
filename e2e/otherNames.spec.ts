import { expect } from '@playwright/test';
import { amountToPay, bank, fillCvv, goToPayment, payButton } from './checkout';
import {
  COUNTRY,
  find,
  openApp,
  openTab,
  press,
  reopen,
  SHOPPER,
  sandboxState,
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
    await find(app, 'btnUseGiftCard').click();
    await find(app, 'txtGiftCardNumber').fill(card.number);
    await find(app, 'txtGiftCardPin').fill(card.pin);
    await find(app, 'btnApplyGiftCard').click();
    await expect(find(app, 'txtAmountToPay')).not.toContainText(cost);
    await fillCvv(app, '121');
    await payButton(app).click();
    await bank(app).getByTestId('approve').click();
    await expect(find(app, 'thankYou')).toBeVisible();
    await expect(find(app, 'txtTotal')).toContainText(cost);
    const [{ order }] = (await sandboxState(page)).payments;

    await openTab(app, 'MyAccount');
    await find(app, 'tile_PurchaseHistory').click();
    await expect(find(app, `order_${order}`)).toContainText(cost);
    await find(app, `order_${order}`).click();
    await expect(find(app, 'orderDetails').getByTestId('orderPayments')).toBeVisible();
    // The total comes from the list if the order leaves out its gift cards.
    const summary = find(app, 'orderDetails').getByTestId('orderSummary');
    await expect(summary.filter({ hasText: 'Free' })).toHaveCount(0);
    await expect(summary).toContainText(cost);

    for (const { id } of (await sandboxState(page)).parcels) {
      if (id.startsWith(order)) await press(page, 'parcels', id, 'deliver');
    }
    await find(app, /^iBackArrow_/).click();
    await find(app, `order_${order}`).click();
    await find(app, 'btnReturnItems').click();
    if (root === 'hybris') await find(app, 'btnReturnOnline').click();
    await find(app, /^tick_/)
      .first()
      .click();
    await find(app, 'btnDropDown').click();
    await app.getByText('Another reason').click();
    await find(app, 'txtReasonNote').fill('It is too heavy');
    await find(app, 'btnCancelSelectedItems').click();
    if (root === 'broadleaf') {
      await expect(find(app, 'pickUpAddresses').getByRole('radio', { checked: true })).toBeVisible();
      await find(app, 'btnCancelSelectedItems').click();
    }
    await find(app, 'refundDestinationOvantiPay').click();
    await find(app, 'btnReturnItems').click();
    await expect(find(app, 'orderDetails')).toBeVisible();
    expect((await sandboxState(page)).returns[0].id).toContain(order);
    await expect(summary).toContainText(cost);

    await openTab(app, 'MyAccount');
    await find(app, /^\/?(?:Account)?Settings_btnNavigationRow$/i).click();
    await find(app, /SignOut/)
      .first()
      .click();
    await expect(find(app, 'btnSignIn')).toBeVisible();
    await reopen(page);
    await expect(app.getByTestId('tab-Home')).toBeVisible();
  });
}
