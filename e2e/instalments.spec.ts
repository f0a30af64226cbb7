import { expect } from '@playwright/test';
import { amountToPay, bank, expectOrder, openPayment, payButton, typeCard } from './checkout';
import { sandboxState, seen, test } from './phone';

for (const root of ['hybris', 'broadleaf'] as const) {
  test(`${root}: a card whose bank splits payments is paid back by the chosen plan`, async ({ page }) => {
    const app = await openPayment(page, { root });
    await typeCard(app, '120');
    await seen(app, 'plan_NORDAN6').click();
    await expect(seen(app, 'plan_NORDAN6')).toHaveAttribute('aria-checked', 'true');
    const paid = await amountToPay(app);
    await payButton(app).click();
    await expectOrder(page, app, paid, 'card');
    const { payments } = await sandboxState(page);
    expect(payments.find(({ kind }) => kind === 'card')).toMatchObject({ plan: 'NORDAN6' });
  });

  test(`${root}: an instalment provider is read about, then paid once`, async ({ page }) => {
    const app = await openPayment(page, { root });
    await test.step('its offer stands on a page of its own', async () => {
      await seen(app, 'info_mode_TABBY_INSTALLMENTS').click();
      await expect(bank(app).getByRole('heading')).toContainText(/Instalments/);
      await seen(app, 'btnChangeAmount').click();
      await expect(seen(app, 'modTabbyInfoModal')).toHaveCount(0);
    });
    await test.step('who has paid need not pay again before the shop hears of it', async () => {
      await seen(app, 'mode_TABBY_INSTALLMENTS').click();
      await amountToPay(app);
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
      await expect(seen(app, 'thankYou')).toBeVisible();
      expect((await sandboxState(page)).payments).toEqual([]);
    });
  });
}

test('broadleaf: who skipped the delivery step sees the delivery here, and changes it there', async ({
  page,
}) => {
  const app = await openPayment(page, { root: 'broadleaf', params: { skipShipping: true } });
  await expect(seen(app, 'lblDeliveryPlace')).not.toBeEmpty();
  await seen(app, 'btnChangeDelivery').click();
  await expect(seen(app, 'savContainer')).toBeVisible();
  await expect(seen(app, 'placeOrderBar')).toHaveCount(0);
});
