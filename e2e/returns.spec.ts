import { expect, type Frame, type Page } from '@playwright/test';
import { fillCvv, openPayment, payButton } from './checkout';
import { add, find, openTab, press, type Root, sandboxState, steer, test, VISITS } from './phone';

/** Orders what is in the basket, and opens the order from the history. */
async function openNewOrder(page: Page, root: Root, lang: string): Promise<[Frame, string]> {
  const app = await openPayment(page, { root, lang });
  await fillCvv(app, '120');
  await payButton(app).click();
  await expect(find(app, 'thankYou')).toBeVisible();
  const [{ order }] = (await sandboxState(page)).payments;
  await page.evaluate(() => window.history.back());
  await openTab(app, 'MyAccount');
  await find(app, 'tile_PurchaseHistory').click();
  await find(app, `order_${order}`).click();
  await expect(find(app, 'orderDetails')).toContainText(order);
  return [app, order];
}

async function chooseReason(app: Frame, text: string | RegExp): Promise<void> {
  await find(app, 'btnDropDown').click();
  await app.getByText(text).last().click();
}

const REASON = {
  en: { cancel: 'I changed my mind', return: 'It is damaged' },
  ar: { cancel: 'غيّرت رأيي', return: 'المنتج تالف' },
};

const parcelsOf = async (page: Page, order: string) =>
  (await sandboxState(page)).parcels.filter(({ id }) => id.startsWith(`${order}/`));

for (const { root, lang } of VISITS) {
  test(`${root} in ${lang}: one item is cancelled, the rest is delivered, and one is returned for a refund`, async ({
    page,
  }) => {
    const [app, order] = await openNewOrder(page, root, lang);
    await expect(find(app, 'btnReturnItems')).toHaveCount(0);
    await find(app, 'btnCancelItems').click();
    const ticks = find(app, /^tick_/);
    await expect(ticks.first()).toBeVisible();
    const open = await ticks.count();
    // Cancels the large item, because stores don't accept its return.
    const name = await ticks.last().getAttribute('aria-label');
    await ticks.last().click();
    // Without a reason, nothing is sent.
    await find(app, 'btnCancelSelectedItems').click();
    expect((await parcelsOf(page, order)).map(({ step }) => step)).not.toContain('cancelled');
    await chooseReason(app, REASON[lang].cancel);
    await find(app, 'btnCancelSelectedItems').click();
    await expect(find(app, 'orderDetails')).toBeVisible();
    const cancelledParcels = (await parcelsOf(page, order)).filter(({ step }) => step === 'cancelled');
    expect(cancelledParcels).toHaveLength(1);

    for (const { id, step } of await parcelsOf(page, order)) {
      if (step !== 'cancelled') await press(page, 'parcels', id, 'deliver');
    }
    await find(app, /^iBackArrow_/).click();
    await find(app, `order_${order}`).click();
    await find(app, 'btnReturnItems').click();
    if (root === 'hybris') await find(app, 'btnReturnOnline').click();
    await expect(ticks).toHaveCount(open - 1);
    await expect(app.getByRole('checkbox', { name: name! })).toHaveCount(0);
    await ticks.first().click();
    await chooseReason(app, REASON[lang].return);
    await find(app, 'btnCancelSelectedItems').click();
    if (root === 'broadleaf') {
      await expect(find(app, 'pickUpAddresses').getByRole('radio', { checked: true })).toBeVisible();
      await find(app, 'btnCancelSelectedItems').click();
    }
    await find(app, 'refundDestinationOvantiPay').click();
    const amount = /[\d.,]+/.exec(await find(app, 'txtRefundAmount').innerText())![0];
    await find(app, 'btnReturnItems').click();
    await expect(find(app, 'orderDetails')).toBeVisible();

    const [{ id }] = (await sandboxState(page)).returns;
    await press(page, 'returns', id, 'collect');
    await press(page, 'returns', id, 'refund');
    await find(app, 'btnAddAddress').click();
    await find(app, 'btnRefundDetails').click();
    await expect(find(app, 'refundBreakdown')).toContainText(amount);
  });
}

for (const root of ['hybris', 'broadleaf'] as const) {
  test(`${root}: items shipped meanwhile aren’t cancelled, and the shopper is told so`, async ({ page }) => {
    const [app, order] = await openNewOrder(page, root, 'en');
    await find(app, 'btnCancelItems').click();
    await find(app, /^tick_/)
      .first()
      .click();
    await chooseReason(app, REASON.en.cancel);
    for (const { id } of await parcelsOf(page, order)) await press(page, 'parcels', id, 'ship');
    await find(app, 'btnCancelSelectedItems').click();
    await expect(app.getByText(/We couldn’t cancel/)).toBeVisible();
    await expect(app.getByText('We have received your request to cancel.')).toHaveCount(0);
    expect((await parcelsOf(page, order)).map(({ step }) => step)).not.toContain('cancelled');
  });

  test(`${root}: a whole order is cancelled with one reason, and the history shows it`, async ({ page }) => {
    const [app, order] = await openNewOrder(page, root, 'en');
    await steer(page, 'monetate', { switches: { SelectAllCancel: 'visible' } });
    await expect(find(app, 'refundContainer')).toHaveCount(0);
    await find(app, 'btnCancelItems').click();
    await find(app, 'toSelectAll').click();
    await expect(find(app, 'btnDropDown')).toHaveCount(1);
    await chooseReason(app, 'Something else');
    await expect(find(app, 'txtReasonNote')).toBeFocused();
    await page.keyboard.type('Too heavy');
    await find(app, 'btnCancelSelectedItems').click();
    await expect(find(app, 'refundContainer')).toContainText('Your refund');
    expect(new Set((await parcelsOf(page, order)).map(({ step }) => step))).toEqual(new Set(['cancelled']));
    await find(app, /^iBackArrow_/).click();
    await expect(find(app, 'group-cancelled').first()).toBeVisible();
  });

  test(`${root}: a late response to a cancellation doesn’t move a shopper who has left the page`, async ({
    page,
  }) => {
    const [app] = await openNewOrder(page, root, 'en');
    await find(app, 'btnCancelItems').click();
    await find(app, /^tick_/)
      .first()
      .click();
    await chooseReason(app, REASON.en.cancel);
    await add(page, 'faults', { path: 'cancel', times: 1, delay: 2500, failure: 'none' });
    await find(app, 'btnCancelSelectedItems').click();
    await find(app, /^iBackArrow_/).click();
    await find(app, /^iBackArrow_/).click();
    await expect(app.getByText('We have received your request to cancel.')).toBeVisible();
    await expect(find(app, /^order_/).first()).toBeVisible();
  });
}
