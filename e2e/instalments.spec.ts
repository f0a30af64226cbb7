/*
 * Covers payment in instalments, both through a plan of the card's bank and through a separate
 * provider, and a broadleaf payment page reached without the delivery step. The tests start from
 * `openPayment`, act on the page, and compare the outcome with the sandbox's payments where money
 * is involved.
 */
import { expect } from '@playwright/test';
import { amountToPay, bank, expectOrder, openPayment, payButton, typeCard } from './checkout';
import { find, sandboxState, test } from './phone';

for (const root of ['hybris', 'broadleaf'] as const) {
  test(`${root}: a card whose bank offers instalments pays with the chosen plan`, async ({ page }) => {
    const app = await openPayment(page, { root });
    await typeCard(app, '120');
    await find(app, 'plan_NORDAN6').click();
    await expect(find(app, 'plan_NORDAN6')).toHaveAttribute('aria-checked', 'true');
    // The sum is read after the plan is marked as chosen, so it is the sum for that plan that the
    // order is compared with.
    const paid = await amountToPay(app);
    await payButton(app).click();
    await expectOrder(page, app, paid, 'card');
    const { payments } = await sandboxState(page);
    expect(payments.find(({ kind }) => kind === 'card')).toMatchObject({ plan: 'NORDAN6' });
  });

  test(`${root}: an instalment provider explains its offer, and is paid once`, async ({ page }) => {
    const app = await openPayment(page, { root });
    await test.step('its offer has a separate page', async () => {
      await find(app, 'info_mode_TABBY_INSTALLMENTS').click();
      await expect(bank(app).getByRole('heading')).toContainText(/Instalments/);
      await find(app, 'btnChangeAmount').click();
      // The count must be zero, so the dialog has to be gone from the page and not merely hidden.
      await expect(find(app, 'modTabbyInfoModal')).toHaveCount(0);
    });
    await test.step('after the payment, the confirmation doesn’t wait for the back end to record it', async () => {
      await find(app, 'mode_TABBY_INSTALLMENTS').click();
      await amountToPay(app);
      // The provider's approval is a POST. It is answered here with a script that reports
      // 'authorized' to the embedding page, so it never reaches the sandbox and nothing is
      // recorded there. Other requests, such as the one that loads the provider's page, go
      // through. The route must be in place before the approval is pressed.
      await page.route('**/pages/tabby/*', (route) =>
        route.request().method() === 'POST'
          ? route.fulfill({
              contentType: 'text/html',
              body: `<script>parent.postMessage('authorized', '*')</script>`,
            })
          : route.fallback(),
      );
      await payButton(app).click();
      await bank(app).getByTestId('approve').click();
      await expect(find(app, 'thankYou')).toBeVisible();
      // Payments 'on hold' are left out. An empty rest shows that the confirmation appeared while
      // the sandbox had recorded no further progress.
      expect((await sandboxState(page)).payments.filter(({ state }) => state !== 'on hold')).toEqual([]);
    });
  });
}

test('broadleaf: a shopper who skipped the delivery step sees the delivery on the payment page, and can go back to change it', async ({
  page,
}) => {
  const app = await openPayment(page, { root: 'broadleaf', params: { skipShipping: true } });
  await expect(find(app, 'lblDeliveryPlace')).not.toBeEmpty();
  await find(app, 'btnChangeDelivery').click();
  await expect(find(app, 'savContainer')).toBeVisible();
  await expect(find(app, 'placeOrderBar')).toHaveCount(0);
});
