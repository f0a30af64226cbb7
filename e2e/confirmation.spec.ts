import { expect, type FrameLocator, type Page, test } from '@playwright/test';
import { hybrisCode, special } from '../sandbox/catalogue/catalogue';
import { openPayment, payButton, type Root } from './checkout';
import { COUNTRY, openApp, openRoute, sandboxState, seen, VISITS } from './phone';

/** From a basket that goes home to its confirmation, paid at the door. */
async function orderForCash(page: Page, root: Root, lang: string): Promise<FrameLocator> {
  const app = await openPayment(page, { root, lang });
  await seen(app, /^mode_COD/).click();
  await expect(seen(app, /^mode_COD/)).toHaveAttribute('aria-checked', 'true');
  await expect(payButton(app)).toBeEnabled();
  await payButton(app).click();
  await expect(seen(app, 'thankYou')).toBeVisible();
  return app;
}

for (const { root, lang } of VISITS) {
  test(`${root} in ${lang}: the confirmation shows the order, takes its code, and leads to no paid checkout`, async ({
    page,
  }) => {
    const app = await orderForCash(page, root, lang);
    const { payments, parcels, messages } = await sandboxState(page);
    const [{ order, amount }] = payments;
    await expect(seen(app, 'lblOrderNumber')).toContainText(order);
    await expect(seen(app, 'txtTotal')).toContainText(amount.toLocaleString('en'));
    await expect(seen(app, /^shipment-/)).toHaveCount(
      parcels.filter(({ id }) => id.startsWith(`${order}/`)).length,
    );

    const code = /\d{5}$/.exec(messages.find(({ text }) => /\d{5}$/.test(text))!.text)![0];
    for (const [at, digit] of [...code].entries()) {
      await seen(app, 'cashCode').getByRole('textbox').nth(at).fill(digit);
    }
    await seen(app, 'cashCode').getByTestId('btnIsSubmitButton').click();
    await expect(seen(app, 'cashCode').getByTestId('btnIsSubmitButton')).toHaveCount(0);
    expect((await sandboxState(page)).payments[0].state).toBe('due');

    await page.evaluate(() => window.history.back());
    await expect(seen(app, 'thankYou')).toHaveCount(0);
    await expect(app.getByTestId('tab-Basket')).toBeVisible();
    for (const step of ['btnPlaceYourOrder', 'btnProceedToCheckoutButton']) {
      await expect(seen(app, step)).toHaveCount(0);
    }
  });
}

test('hybris: a guest who fetches the order sees where, and is offered an account', async ({ page }) => {
  const app = await openApp(page, { country: COUNTRY.hybris, lang: 'en' });
  const code = hybrisCode(special.standard, special.standard.colours[0].id);
  await openRoute(app, 'homeStack', { screen: 'productDetails', initial: false, params: { code } });
  await seen(app, 'btnBuyNow').click();
  await seen(app, 'txtCollectorName').fill('Sami Nasser');
  await seen(app, 'txtCollectorNumber').fill('501234567');
  await seen(app, 'txtCollectorEmail').fill('sami@shopper.example');
  await seen(app, 'btnChoosePlace').click();
  await seen(app, 'btnSelectStoreButton').first().click();
  const place = await seen(app, 'lblPlaceName').innerText();
  await app.getByText('Continue to payment').last().click();
  await seen(app, 'mode_CREDIT_CARD').click();
  await seen(app, 'txtCardNumber').fill('5105 1051 0510 5100');
  await seen(app, 'txtCardHolderName').fill('Sami Nasser');
  await seen(app, 'txtExpiryDate').fill('12/31');
  await seen(app, 'txtCardCvv').fill('120');
  await seen(app, 'btnPlaceYourOrder').click();

  await expect(seen(app, 'thankYou')).toContainText('Sami');
  await expect(seen(app, 'pickUpPlace')).toContainText(place);
  await seen(app, 'btnCreateAccount').click();
  await expect(seen(app, 'txtEmail')).toBeVisible();
});
