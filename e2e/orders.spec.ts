import { expect, type Frame, type Page } from '@playwright/test';
import {
  add,
  COUNTRY,
  find,
  need,
  openApp,
  openRoute,
  openTab,
  press,
  sandboxState,
  signInAs,
  test,
  VISITS,
} from './phone';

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
    await need(page, 'ratingReasons');
    const app = await openAccount(page, root, lang);
    await find(app, 'tile_PurchaseHistory').click();
    await test.step('an order opens, and closes again', async () => {
      const card = find(app, /^order_/).first();
      await expect(card).toBeVisible();
      const number = (await card.getAttribute('data-testid'))!.replace('order_', '');
      await card.click();
      await expect(find(app, 'orderDetails')).toContainText(number);
      await expect(
        find(app, 'orderDetails')
          .getByTestId(/^shipment-/)
          .first(),
      ).toBeVisible();
      await find(app, /^iBackArrow_/).click();
      await expect(find(app, `order_${number}`)).toBeVisible();
    });
    await test.step('a delivery is rated', async () => {
      await expect(async () => {
        await find(app, 'orderHistory').hover();
        await page.mouse.wheel(0, 500);
        await expect(find(app, 'btnRateDelivery').first()).toBeVisible({ timeout: 500 });
      }).toPass();
      await find(app, 'btnRateDelivery').first().click();
      await find(app, 'score_3').click();
      await find(app, /^reason_/)
        .first()
        .click();
      await find(app, 'btnSendRating').click();
      await expect(find(app, 'ratingThanks')).toBeVisible();
      const { ratings } = await sandboxState(page);
      expect(ratings).toEqual([expect.objectContaining({ score: 3, category: 'TIME' })]);
      await find(app, 'btnKeepShopping').click();
    });
    let number = '';
    await test.step('a store receipt opens', async () => {
      await find(app, 'inStoreTab').click();
      const receipt = find(app, /^receipt_\d/).first();
      number = (await receipt.getAttribute('data-testid'))!.replace('receipt_', '');
      await receipt.click();
      await find(app, 'btnViewReceipt').click();
      await expect(find(app, 'receiptBarcode')).toBeVisible();
    });
    await test.step('a link to the receipt opens it on the Home tab', async () => {
      await openTab(app, 'Home');
      await add(page, 'links', { url: `/${COUNTRY[root]}/${lang}/receipt?offlineOrderNo=${number}` });
      await find(app, 'btnRateStore').click();
      await expect(find(app, 'survey')).toBeVisible();
      await expect(app.getByTestId('tab-Home')).toHaveAttribute('aria-selected', 'true');
    });
  });
}

/** Opens the help for the last order, at the question how to cancel it. */
async function askToCancel(page: Page, lang: string): Promise<Frame> {
  await need(page, 'helpTopics');
  const app = await openAccount(page, 'broadleaf', lang);
  await find(app, 'tile_PurchaseHistory').click();
  await expect(find(app, /^order_/).first()).toBeVisible();
  await find(app, 'btnNeedHelp').click();
  await find(app, /^helpOrder_/)
    .first()
    .click();
  await find(app, 'question_cancel_btnNavigationRow').click();
  return app;
}

for (const lang of ['en', 'ar']) {
  test(`broadleaf in ${lang}: a question about an order is answered, and the chat opens`, async ({
    page,
  }) => {
    const app = await askToCancel(page, lang);
    await find(app, 'helpful_no').click();
    await find(app, 'helpful_UNCLEAR').click();
    await expect(find(app, 'helpThanks')).toBeVisible();
    await expect(find(app, 'btnHelp_CANCEL')).toBeVisible();
    await find(app, 'btnHelpBack').click();
    await find(app, 'helpContact_btnNavigationRow').click();
    await find(app, 'btnChatWithUs').click();
    await expect(find(app, 'needHelpSheet')).toHaveCount(0);
    await expect(app.frameLocator('dialog iframe').getByRole('textbox')).toBeVisible();
    expect((await sandboxState(page)).chats).toMatchObject([
      { tags: 'Zentofashion', facts: expect.stringMatching(new RegExp(`\\+965, ${lang}, Kuwait$`)) },
    ]);
  });
}

test('broadleaf: after cancelling from the help, the shopper comes back to the purchases', async ({
  page,
}) => {
  const app = await askToCancel(page, 'en');
  await find(app, 'btnHelp_CANCEL').click();
  await find(app, /^tick_/)
    .first()
    .click();
  await find(app, 'btnDropDown').click();
  await app.getByText('I changed my mind').last().click();
  await find(app, 'btnCancelSelectedItems').click();
  await expect(find(app, 'orderDetails')).toBeVisible();
  await find(app, /^iBackArrow_/).click();
  await expect(find(app, /^order_/).first()).toBeVisible();
});

for (const root of ['hybris', 'broadleaf'] as const) {
  test(`${root}: the app asks for a rating of a delivery at most twice`, async ({ page }) => {
    const app = await openAccount(page, root, 'en');
    const { parcels } = await sandboxState(page);
    const number = root === 'hybris' ? '786715001' : '834131001';
    await press(page, 'parcels', parcels.find(({ id }) => id.startsWith(`${number}/`))!.id, 'deliver');
    for (const isAsked of [true, true, false]) {
      await find(app, 'tile_PurchaseHistory').click();
      await expect(find(app, `order_${number}`)).toBeVisible();
      if (isAsked) {
        await expect(find(app, 'rateSheet')).toBeVisible();
        await page.keyboard.press('Escape');
      }
      await expect(find(app, 'rateSheet')).toHaveCount(0);
      await find(app, /^iBackArrow_/).click();
    }
  });
}

test('broadleaf: the purchases open at the order that a message asks about', async ({ page }) => {
  const app = await openAccount(page, 'broadleaf', 'en');
  const orderId = '834131037';
  await openRoute(app, 'purchaseHistory', { orderId, fulfillmentId: `${orderId}/1` });
  await expect(find(app, `order_${orderId}`)).toBeInViewport();
});

test('hybris: the delivery of furniture can be moved to another day', async ({ page }) => {
  const app = await openAccount(page, 'hybris', 'en');
  await find(app, 'tile_PurchaseHistory').click();
  await find(app, 'order_786715004').click();
  await find(app, 'btnReschedule').click();
  const shop = app.frameLocator('[data-testid=webPage]');
  await shop.getByRole('radio').last().check();
  await shop.getByRole('button').click();
  await expect(shop.getByText('We will come then')).toBeVisible();
  await find(app, /^iBackArrow_/).click();
  await expect(find(app, 'lblRescheduling')).toBeVisible();
  await expect(find(app, 'btnReschedule')).toHaveCount(0);
});

test('hybris: a gift card that wasn’t sent yet can be cancelled on its order’s page', async ({ page }) => {
  const app = await openAccount(page, 'hybris', 'en');
  await find(app, 'tile_PurchaseHistory').click();
  await find(app, 'order_786715002').click();
  await find(app, 'btnCancelItems').click();
  await find(app, /^tick_/)
    .first()
    .click();
  await find(app, 'btnDropDown').click();
  await app.getByText('I changed my mind').last().click();
  await find(app, 'btnCancelSelectedItems').click();
  await expect(find(app, 'itemsInPlace')).toHaveCount(0);
  const { parcels } = await sandboxState(page);
  expect(parcels.find(({ id }) => id === '786715002/1')).toMatchObject({ step: 'cancelled' });
});

test('hybris: a shopper without a wallet can activate one from an order’s cashback', async ({ page }) => {
  const app = await openAccount(page, 'hybris', 'en', 'unlinked@shopper.example');
  await find(app, 'tile_PurchaseHistory').click();
  await find(app, /^order_/)
    .first()
    .click();
  await find(app, 'btnCashback').click();
  await find(app, 'btnLinkAndActivate').click();
  await expect(find(app, 'btnViewWallet')).toBeVisible();
});

test('broadleaf: an order of the other back end can be returned, and its refund is shown', async ({
  page,
}) => {
  const app = await openAccount(page, 'broadleaf', 'en');
  await press(page, 'parcels', '834131005/1', 'deliver');
  await find(app, 'tile_PurchaseHistory').click();
  await find(app, 'period_1').click();
  await expect(async () => {
    await find(app, 'orderHistory').hover();
    await page.mouse.wheel(0, 600);
    await expect(find(app, 'order_834131005')).toBeVisible({ timeout: 500 });
  }).toPass();
  await find(app, 'order_834131005').click();
  await find(app, 'btnReturnItems').click();
  await find(app, /^tick_/)
    .first()
    .click();
  await find(app, 'btnDropDown').click();
  await app.getByText('It is damaged').last().click();
  await find(app, 'btnCancelSelectedItems').click();
  await expect(find(app, 'pickUpAddresses').getByRole('radio', { checked: true })).toBeVisible();
  await find(app, 'btnCancelSelectedItems').click();
  await find(app, 'refundDestinationOvantiPay').click();
  await find(app, 'btnReturnItems').click();
  await expect(find(app, 'btnAddAddress')).toBeVisible();
  const [{ id }] = (await sandboxState(page)).returns;
  await press(page, 'returns', id, 'collect');
  await press(page, 'returns', id, 'refund');
  await find(app, 'btnAddAddress').click();
  await find(app, 'btnRefundDetails').click();
  await expect(find(app, 'refundBreakdown')).toBeVisible();
});
