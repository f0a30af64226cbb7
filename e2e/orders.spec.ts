import { expect, type Frame, type Page } from '@playwright/test';
import { add, COUNTRY, openApp, openTab, press, sandboxState, seen, signInAs, test, VISITS } from './phone';

const SHOPPER = { hybris: 'regular@shopper.example', broadleaf: 'regular.kw@shopper.example' } as const;

async function openAccount(
  page: Page,
  root: keyof typeof SHOPPER,
  lang: string,
  email: string = SHOPPER[root],
): Promise<Frame> {
  const app = await openApp(page, { country: COUNTRY[root], lang });
  await expect(app.getByTestId('tab-Basket')).toBeVisible();
  await signInAs(app, email);
  // Non-members are first asked to join.
  if (email !== SHOPPER[root]) {
    await expect(app.getByText('Join Ovanti').first()).toBeVisible();
    await app.getByRole('button', { name: 'Close' }).click();
  }
  await expect(app.getByTestId('txtPassword')).toHaveCount(0);
  await openTab(app, 'MyAccount');
  return app;
}

for (const { root, lang } of VISITS) {
  test(`${root} in ${lang}: the account leads to orders, ratings and store receipts`, async ({ page }) => {
    const app = await openAccount(page, root, lang);
    await seen(app, 'tile_PurchaseHistory').click();
    await test.step('an order opens, and closes again', async () => {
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
    await test.step('a delivery is rated', async () => {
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
    });
    let number = '';
    await test.step('a store receipt opens', async () => {
      await seen(app, 'inStoreTab').click();
      const receipt = seen(app, /^receipt_\d/).first();
      number = (await receipt.getAttribute('data-testid'))!.replace('receipt_', '');
      await receipt.click();
      await seen(app, 'btnViewReceipt').click();
      await expect(seen(app, 'receiptBarcode')).toBeVisible();
    });
    await test.step('a link to the receipt opens it on the Home tab', async () => {
      await openTab(app, 'Home');
      await add(page, 'links', { url: `/${COUNTRY[root]}/${lang}/receipt?offlineOrderNo=${number}` });
      await seen(app, 'btnRateStore').click();
      await expect(seen(app, 'survey')).toBeVisible();
      await expect(app.getByTestId('tab-Home')).toHaveAttribute('aria-selected', 'true');
    });
  });
}

/** Opens the help for the last order, at the question how to cancel it. */
async function askToCancel(page: Page, lang: string): Promise<Frame> {
  const app = await openAccount(page, 'broadleaf', lang);
  await seen(app, 'tile_PurchaseHistory').click();
  await expect(seen(app, /^order_/).first()).toBeVisible();
  await seen(app, 'btnNeedHelp').click();
  await seen(app, /^helpOrder_/)
    .first()
    .click();
  await seen(app, 'question_cancel_btnNavigationRow').click();
  return app;
}

for (const lang of ['en', 'ar']) {
  test(`broadleaf in ${lang}: a question about an order is answered, and the chat opens`, async ({
    page,
  }) => {
    const app = await askToCancel(page, lang);
    await seen(app, 'helpful_no').click();
    await seen(app, 'helpful_UNCLEAR').click();
    await expect(seen(app, 'helpThanks')).toBeVisible();
    await expect(seen(app, 'btnHelp_CANCEL')).toBeVisible();
    await seen(app, 'btnHelpBack').click();
    await seen(app, 'helpContact_btnNavigationRow').click();
    await seen(app, 'btnChatWithUs').click();
    await expect(seen(app, 'needHelpSheet')).toHaveCount(0);
    await expect(app.frameLocator('dialog iframe').getByRole('textbox')).toBeVisible();
    expect((await sandboxState(page)).chats).toMatchObject([{ tags: 'Zentofashion' }]);
  });
}

test('broadleaf: after cancelling from the help, the shopper comes back to the purchases', async ({
  page,
}) => {
  const app = await askToCancel(page, 'en');
  await seen(app, 'btnHelp_CANCEL').click();
  await seen(app, /^tick_/)
    .first()
    .click();
  await seen(app, 'btnDropDown').click();
  await app.getByText('I changed my mind').last().click();
  await seen(app, 'btnCancelSelectedItems').click();
  await expect(seen(app, 'orderDetails')).toBeVisible();
  await seen(app, /^iBackArrow_/).click();
  await expect(seen(app, /^order_/).first()).toBeVisible();
});

for (const root of ['hybris', 'broadleaf'] as const) {
  test(`${root}: the app asks for a rating of a delivery at most twice`, async ({ page }) => {
    const app = await openAccount(page, root, 'en');
    const { parcels } = await sandboxState(page);
    const number = root === 'hybris' ? '786715001' : '834131001';
    await press(page, 'parcels', parcels.find(({ id }) => id.startsWith(`${number}/`))!.id, 'deliver');
    for (const isAsked of [true, true, false]) {
      await seen(app, 'tile_PurchaseHistory').click();
      await expect(seen(app, `order_${number}`)).toBeVisible();
      if (isAsked) {
        await expect(seen(app, 'rateSheet')).toBeVisible();
        await page.keyboard.press('Escape');
      }
      await expect(seen(app, 'rateSheet')).toHaveCount(0);
      await seen(app, /^iBackArrow_/).click();
    }
  });
}

test('hybris: the delivery of furniture can be moved to another day', async ({ page }) => {
  const app = await openAccount(page, 'hybris', 'en');
  await seen(app, 'tile_PurchaseHistory').click();
  await seen(app, 'order_786715004').click();
  await seen(app, 'btnReschedule').click();
  const shop = app.frameLocator('[data-testid=webPage]');
  await shop.getByRole('radio').last().check();
  await shop.getByRole('button').click();
  await expect(shop.getByText('We will come then')).toBeVisible();
  await seen(app, /^iBackArrow_/).click();
  await expect(seen(app, 'lblRescheduling')).toBeVisible();
  await expect(seen(app, 'btnReschedule')).toHaveCount(0);
});

test('hybris: a gift card that wasn’t sent yet can be cancelled on its order’s page', async ({ page }) => {
  const app = await openAccount(page, 'hybris', 'en');
  await seen(app, 'tile_PurchaseHistory').click();
  await seen(app, 'order_786715002').click();
  await seen(app, 'btnCancelItems').click();
  await seen(app, /^tick_/)
    .first()
    .click();
  await seen(app, 'btnDropDown').click();
  await app.getByText('I changed my mind').last().click();
  await seen(app, 'btnCancelSelectedItems').click();
  await expect(seen(app, 'itemsInPlace')).toHaveCount(0);
  const { parcels } = await sandboxState(page);
  expect(parcels.find(({ id }) => id === '786715002/1')).toMatchObject({ step: 'cancelled' });
});

test('hybris: a shopper without a wallet can activate one from an order’s cashback', async ({ page }) => {
  const app = await openAccount(page, 'hybris', 'en', 'unlinked@shopper.example');
  await seen(app, 'tile_PurchaseHistory').click();
  await seen(app, /^order_/)
    .first()
    .click();
  await seen(app, 'btnCashback').click();
  await seen(app, 'btnLinkAndActivate').click();
  await expect(seen(app, 'btnViewWallet')).toBeVisible();
});

test('broadleaf: an order of the other back end can be returned, and its refund is shown', async ({
  page,
}) => {
  const app = await openAccount(page, 'broadleaf', 'en');
  await press(page, 'parcels', '834131005/1', 'deliver');
  await seen(app, 'tile_PurchaseHistory').click();
  await seen(app, 'period_1').click();
  await expect(async () => {
    await seen(app, 'orderHistory').hover();
    await page.mouse.wheel(0, 600);
    await expect(seen(app, 'order_834131005')).toBeVisible({ timeout: 500 });
  }).toPass();
  await seen(app, 'order_834131005').click();
  await seen(app, 'btnReturnItems').click();
  await seen(app, /^tick_/)
    .first()
    .click();
  await seen(app, 'btnDropDown').click();
  await app.getByText('It is damaged').last().click();
  await seen(app, 'btnCancelSelectedItems').click();
  await expect(seen(app, 'pickUpAddresses').getByRole('radio', { checked: true })).toBeVisible();
  await seen(app, 'btnCancelSelectedItems').click();
  await seen(app, 'refundDestinationOvantiPay').click();
  await seen(app, 'btnReturnItems').click();
  await expect(seen(app, 'btnAddAddress')).toBeVisible();
  const [{ id }] = (await sandboxState(page)).returns;
  await press(page, 'returns', id, 'collect');
  await press(page, 'returns', id, 'refund');
  await seen(app, 'btnAddAddress').click();
  await seen(app, 'btnRefundDetails').click();
  await expect(seen(app, 'refundBreakdown')).toBeVisible();
});
