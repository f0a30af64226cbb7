import { expect, test } from '@playwright/test';
import { COUNTRY, openApp, openSignIn, openTab, sandboxState, seen, signIn, VISITS } from './phone';

const SHOPPER = { hybris: 'regular@shopper.example', broadleaf: 'regular.kw@shopper.example' } as const;

for (const { root, lang } of VISITS) {
  test(`${root} in ${lang}: from the account to an order and back`, async ({ page }) => {
    const app = await openApp(page, { country: COUNTRY[root], lang });
    await expect(app.getByTestId('tab-Basket')).toBeVisible();
    await openSignIn(app);
    await signIn(app, SHOPPER[root]);
    await expect(app.getByTestId('txtPassword')).toHaveCount(0);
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
    await seen(app, /^iBackArrow_/).click();
    await expect(seen(app, `order_${number}`)).toBeVisible();
  });
}

for (const { root, lang } of VISITS) {
  test(`${root} in ${lang}: a delivery is judged once, and a receipt of a store is found`, async ({
    page,
  }) => {
    const app = await openApp(page, { country: COUNTRY[root], lang });
    await expect(app.getByTestId('tab-Basket')).toBeVisible();
    await openSignIn(app);
    await signIn(app, SHOPPER[root]);
    await expect(app.getByTestId('txtPassword')).toHaveCount(0);
    await openTab(app, 'MyAccount');
    await seen(app, 'tile_PurchaseHistory').click();
    await expect(seen(app, /^order_/).first()).toBeVisible();
    await expect(async () => {
      await seen(app, 'orderHistory').hover();
      await page.mouse.wheel(0, 500);
      await expect(seen(app, 'btnRateDelivery').first()).toBeVisible({ timeout: 500 });
    }).toPass();
    await seen(app, 'btnRateDelivery').first().click();
    await seen(app, 'score_3').click();
    await seen(app, /^reason_/)
      .first()
      .click();
    await seen(app, 'btnSendRating').click();
    await expect(seen(app, 'ratingThanks')).toBeVisible();
    const { ratings } = await sandboxState(page);
    expect(ratings).toEqual([expect.objectContaining({ score: 3, category: 'TIME' })]);
    await seen(app, 'btnKeepShopping').click();

    await seen(app, 'inStoreTab').click();
    await seen(app, /^receipt_\d/)
      .first()
      .click();
    await seen(app, 'btnViewReceipt').click();
    await expect(seen(app, 'receiptBarcode')).toBeVisible();
  });
}

for (const lang of ['en', 'ar']) {
  test(`broadleaf in ${lang}: a question about an order is answered, and the chat opens`, async ({
    page,
  }) => {
    const app = await openApp(page, { country: COUNTRY.broadleaf, lang });
    await expect(app.getByTestId('tab-Basket')).toBeVisible();
    await openSignIn(app);
    await signIn(app, SHOPPER.broadleaf);
    await expect(app.getByTestId('txtPassword')).toHaveCount(0);
    await openTab(app, 'MyAccount');
    await seen(app, 'tile_PurchaseHistory').click();
    await expect(seen(app, /^order_/).first()).toBeVisible();
    await seen(app, 'btnNeedHelp').click();
    await seen(app, /^helpOrder_/)
      .first()
      .click();
    await seen(app, 'question_cancel_btnNavigationRow').click();
    await seen(app, 'helpful_no').click();
    await seen(app, 'helpful_UNCLEAR').click();
    await expect(seen(app, 'helpThanks')).toBeVisible();
    await expect(seen(app, 'btnHelp_CANCEL')).toBeVisible();
    await seen(app, 'btnHelpBack').click();
    await seen(app, 'helpContact_btnNavigationRow').click();
    await seen(app, 'btnChatWithUs').click();
    await expect(seen(app, 'needHelpSheet')).toHaveCount(0);
    await expect(app.frameLocator('dialog iframe').getByRole('textbox')).toBeVisible();
  });
}
