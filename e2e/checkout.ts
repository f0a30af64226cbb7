import { expect, type Frame, type Page } from '@playwright/test';
import {
  COUNTRY,
  openApp,
  openRoute,
  press,
  type Root,
  SHOPPER,
  sandboxState,
  seen,
  signInAs,
} from './phone';

interface Visit {
  root: Root;
  lang?: string;
  email?: string;
  os?: 'android' | 'ios';
  /** Skips the delivery step, which Broadleaf can do, and opens the payment with these parameters. */
  params?: object;
}

/** From the basket through the delivery step; chooses a time for large items. */
export async function goToPayment(app: Frame): Promise<void> {
  await seen(app, 'btnProceedToCheckoutButton').click();
  await expect(seen(app, 'homeAddresses')).toBeVisible();
  if ((await seen(app, 'shipment-largeItems').count()) > 0) {
    await seen(app, /^day-/).nth(4).click();
    await seen(app, /^time-/)
      .first()
      .click();
  }
  await seen(app, 'btnProceedToCheckoutButton').click();
}

/** Opens the payment step, with a chosen delivery. */
export async function openPayment(
  page: Page,
  { root, lang = 'en', email = SHOPPER[root], os, params }: Visit,
): Promise<Frame> {
  const app = await openApp(page, { country: COUNTRY[root], lang, os });
  await expect(app.getByTestId('tab-Basket')).toBeVisible();
  await signInAs(app, email);
  await app.getByTestId('tab-Basket').click();
  await expect(seen(app, 'btnProceedToCheckoutButton')).toBeVisible();
  if (!params) await goToPayment(app);
  else {
    const { carts } = await sandboxState(page);
    await press(page, 'carts', carts.find(({ owner }) => owner === email)!.id, 'send home');
    await openRoute(app, 'basketStack', {
      screen: 'payment',
      initial: false,
      params: { isFromBasket: true, ...params },
    });
  }
  await expect(seen(app, 'paymentOptions')).toBeVisible();
  return app;
}

export const payButton = (app: Frame) => seen(app, 'btnPlaceYourOrder');

/** The amount on the button, once it is final. */
export async function amountToPay(app: Frame): Promise<number> {
  await expect(payButton(app)).toBeEnabled();
  const text = await seen(app, 'txtAmountToPay').innerText();
  return Number(/[\d,]+(?:\.\d+)?/.exec(text)![0].replaceAll(',', ''));
}

/** The last digit sets the bank's response, see `bankAnswerTo` in the sandbox. */
export const fillCvv = (app: Frame, cvv: string) => seen(app, 'txtCvv').fill(cvv);

/** Types a new card: on the payment page, or on a separate one if the shopper has saved cards. */
export async function typeCard(app: Frame, cvv: string): Promise<void> {
  const [here, apart] = [seen(app, 'mode_CREDIT_CARD'), seen(app, 'btnAddCard')];
  await here.or(apart).click();
  await fillCard(app, cvv);
  const add = seen(app, 'btnAddNewCard');
  if ((await add.count()) === 0) return;
  await add.click();
  await expect(seen(app, 'card_5100').first()).toHaveAttribute('aria-checked', 'true');
}

export async function fillCard(app: Frame, cvv: string, number = '5105 1051 0510 5100'): Promise<void> {
  await seen(app, 'txtCardNumber').fill(number);
  await seen(app, 'txtCardHolderName').fill('Salma O’Habib');
  await seen(app, 'txtExpiryDate').fill('12/31');
  await seen(app, 'txtCardCvv').fill(cvv);
  await expect(seen(app, 'txtCardCvv')).toHaveAttribute('type', 'password');
}

export const bank = (app: Frame) => app.frameLocator('iframe[title]').last();

/** Expects exactly one order for the amount on the button, and no way back into the checkout. */
export async function expectOrder(page: Page, app: Frame, paid: number, kind: string): Promise<void> {
  // Before that, the button may only be covered by the bank's page.
  await expect.poll(async () => (await sandboxState(page)).payments.length).toBeGreaterThan(0);
  await expect(payButton(app)).toHaveCount(0);
  const { payments } = await sandboxState(page);
  expect(payments.filter((payment) => payment.kind === kind)).toHaveLength(1);
  expect(payments.find((payment) => payment.kind === kind)!.amount).toBe(paid);
  expect(new Set(payments.map(({ order }) => order)).size).toBe(1);
}
