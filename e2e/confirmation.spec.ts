import { expect, type Frame, type Page } from '@playwright/test';
import { hybrisCode, special } from '../sandbox/catalogue/catalogue';
import { openPayment, payButton } from './checkout';
import {
  add,
  allQuiet,
  COUNTRY,
  find,
  GO_ON,
  openApp,
  openRoute,
  openSignIn,
  openTab,
  PASSWORD,
  type Root,
  reopen,
  SHOPPER,
  sandboxState,
  signIn,
  submit,
  test,
  VISITS,
} from './phone';
import { addToBasket, codeFor, deliverToPin, goToPayment, HOME } from './steps';

/** Places an order with home delivery and cash on delivery, up to its confirmation. */
async function orderForCash(page: Page, root: Root, lang: string): Promise<Frame> {
  const app = await openPayment(page, { root, lang });
  await find(app, /^mode_COD/).click();
  await expect(find(app, /^mode_COD/)).toHaveAttribute('aria-checked', 'true');
  await expect(payButton(app)).toBeEnabled();
  await payButton(app).click();
  await expect(find(app, 'thankYou')).toBeVisible();
  return app;
}

async function enterCode(app: Frame, code: string): Promise<void> {
  for (const [at, digit] of [...code].entries()) {
    await find(app, 'cashCode').getByRole('textbox').nth(at).fill(digit);
  }
  await find(app, 'cashCode').getByTestId('btnIsSubmitButton').click();
  await expect(find(app, 'cashCode').getByTestId('btnIsSubmitButton')).toHaveCount(0);
}

/** Opens the payment step as a guest, with cash on delivery chosen. */
async function guestAtPayment(page: Page, root: Root): Promise<Frame> {
  await page.context().grantPermissions(['geolocation', 'notifications']);
  await page.context().setGeolocation(HOME[root].position);
  const app = await openApp(page, { country: COUNTRY[root], lang: 'en' });
  await addToBasket(app, special.standard.name.en);
  await find(app, 'btnProceedToCheckoutButton').click();
  await find(app, 'btnCheckoutAsGuest').click();
  await deliverToPin(app, { root, lang: 'en', country: COUNTRY[root] }, 'guest@elsewhere.example');
  await goToPayment(app);
  await find(app, /^mode_COD/).click();
  await expect(payButton(app)).toBeEnabled();
  return app;
}

for (const root of ['hybris', 'broadleaf'] as const) {
  const { dialling, mobile } = HOME[root];

  test(`${root}: a guest who signs in before the order is confirmed still sees the confirmation and enters its code`, async ({
    page,
  }) => {
    const app = await guestAtPayment(page, root);
    const path = root === 'hybris' ? '/orders' : '/cash-order';
    await add(page, 'faults', { path, times: 1, delay: 20_000, failure: 'none' });
    await payButton(app).click();
    await find(app, 'lateOrder').getByTestId('btnContinueShopping').click();
    await openSignIn(app);
    await signIn(app, SHOPPER[root]);
    await expect(find(app, 'thankYou')).toBeVisible({ timeout: 40_000 });
    await enterCode(app, await codeFor(page, dialling + mobile));
    expect((await sandboxState(page)).payments.map(({ state }) => state)).toEqual(['due']);
  });

  test(`${root}: a guest who leaves the confirmation, closes the app or signs in before entering the code is led back to it`, async ({
    page,
  }) => {
    const app = await guestAtPayment(page, root);
    // The app then finds the order by its cart, which doesn't tell whether a code is needed.
    if (root === 'broadleaf') await add(page, 'faults', { path: '/cash-order', times: 1, failure: 'lost' });
    await payButton(app).click();
    await expect(find(app, 'cashCode')).toBeVisible();
    const first = await codeFor(page, dialling + mobile);

    await page.evaluate(() => window.history.back());
    await expect(find(app, 'orderCodeReminder')).toBeVisible();
    await openTab(app, 'Basket');
    await find(app, 'btnEnterOrderCode').click();
    await expect(find(app, 'cashCode')).toBeVisible();
    await expect(find(app, 'orderCodeReminder')).toHaveCount(0);
    await find(app, 'btnContinueShopping').click();
    await expect(find(app, 'orderCodeReminder')).toBeVisible();

    await reopen(page);
    await find(app, 'btnEnterOrderCode').click();
    await find(app, 'cashCode').getByTestId('btnResend').click();
    await expect.poll(() => codeFor(page, dialling + mobile)).not.toBe(first);
    await openSignIn(app);
    await signIn(app, SHOPPER[root]);
    await expect(find(app, 'txtEmail')).toHaveCount(0);

    await reopen(page);
    // A tour of the account covers the page.
    await find(app, 'btnSkipPages').click();
    await find(app, 'btnEnterOrderCode').click();
    await enterCode(app, await codeFor(page, dialling + mobile));
    expect((await sandboxState(page)).payments[0].state).toBe('due');

    await reopen(page);
    await expect(app.getByTestId('tab-Home')).toBeVisible();
    await allQuiet(app);
    await expect(find(app, 'orderCodeReminder')).toHaveCount(0);
  });
}

test('hybris: a guest who has confirmed the order only chooses a password for an account, and may join the loyalty programme', async ({
  page,
}) => {
  const { dialling, mobile } = HOME.hybris;
  const app = await guestAtPayment(page, 'hybris');
  await payButton(app).click();
  await expect(find(app, 'thankYou')).toBeVisible();
  await enterCode(app, await codeFor(page, dialling + mobile));
  await find(app, 'guestAccount').getByTestId('btnCreateAccount').click();
  await find(app, 'btnSignUpNow').click();
  await expect(find(app, 'txtMobileNumber')).toHaveValue(mobile);
  await find(app, 'txtEnterPassword').fill(PASSWORD);
  await find(app, 'chkConsent').click();
  await submit(app);
  await find(app, 'btnCreateYourOvantiAccount').click();
  await expect(find(app, 'lblTitleTxt')).toContainText('This order earned you');
  await expect(find(app, 'thankYou')).toBeVisible();
  await expect(find(app, 'guestAccount')).toHaveCount(0);
});

for (const { root, lang } of VISITS) {
  test(`${root} in ${lang}: the confirmation shows the order, accepts its code, and doesn’t lead back into the checkout`, async ({
    page,
  }) => {
    const app = await orderForCash(page, root, lang);
    const { payments, parcels, messages } = await sandboxState(page);
    const [{ order, amount }] = payments;
    await expect(find(app, 'lblOrderNumber')).toContainText(order);
    await expect(find(app, 'txtTotal')).toContainText(amount.toLocaleString('en'));
    await expect(find(app, /^shipment-/)).toHaveCount(
      parcels.filter(({ id }) => id.startsWith(`${order}/`)).length,
    );

    const code = /\d{5}$/.exec(messages.find(({ text }) => /\d{5}$/.test(text))!.text)![0];
    await enterCode(app, code);
    expect((await sandboxState(page)).payments[0].state).toBe('due');

    await page.evaluate(() => window.history.back());
    await expect(find(app, 'thankYou')).toHaveCount(0);
    await expect(app.getByTestId('tab-Basket')).toBeVisible();
    for (const step of ['btnPlaceYourOrder', GO_ON]) {
      await expect(find(app, step)).toHaveCount(0);
    }

    // The shop may not be able to read the order yet.
    await openTab(app, 'MyAccount');
    await find(app, 'tile_PurchaseHistory').click();
    await find(app, `order_${order}`).click();
    await expect(find(app, 'orderDetails')).toContainText(order);
    await expect(find(app, 'cashCode')).toHaveCount(0);
  });
}

test('hybris: a guest who collects the order sees the store, and is offered an account', async ({ page }) => {
  const app = await openApp(page, { country: COUNTRY.hybris, lang: 'en' });
  const code = hybrisCode(special.standard, special.standard.colours[0].id);
  await openRoute(app, 'homeStack', { screen: 'productDetails', initial: false, params: { code } });
  await find(app, 'btnBuyNow').click();
  await find(app, 'txtCollectorName').fill('Sami Nasser');
  await find(app, 'txtCollectorNumber').fill('501234567');
  await find(app, 'txtCollectorEmail').fill('sami@shopper.example');
  await find(app, 'btnChoosePlace').click();
  await find(app, 'btnSelectStoreButton').first().click();
  const place = await find(app, 'lblPlaceName').innerText();
  await app.getByText('Continue to payment').last().click();
  await find(app, 'mode_CREDIT_CARD').click();
  await find(app, 'txtCardNumber').fill('5105 1051 0510 5100');
  await find(app, 'txtCardHolderName').fill('Sami Nasser');
  await find(app, 'txtExpiryDate').fill('12/31');
  await find(app, 'txtCardCvv').fill('120');
  await find(app, 'btnPlaceYourOrder').click();

  await expect(find(app, 'thankYou')).toContainText('Sami');
  await expect(find(app, 'pickUpPlace')).toContainText(place);
  await find(app, 'btnCreateAccount').click();
  await expect(find(app, 'txtEmail')).toBeVisible();
});
