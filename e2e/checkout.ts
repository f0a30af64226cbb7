import { expect, type Frame, type Page } from '@playwright/test';
import {
  COUNTRY,
  find,
  GO_ON,
  openApp,
  openRoute,
  press,
  type Root,
  SHOPPER,
  sandboxState,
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
  await find(app, 'btnProceedToCheckoutButton').click();
  await expect(find(app, 'homeAddresses')).toBeVisible();
  if ((await find(app, 'shipment-largeItems').count()) > 0) {
    await find(app, /^day-/).nth(4).click();
    await find(app, /^time-/)
      .first()
      .click();
  }
  await find(app, GO_ON).click();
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
  await expect(find(app, 'btnProceedToCheckoutButton')).toBeVisible();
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
  await expect(find(app, 'paymentOptions')).toBeVisible();
  return app;
}

export const payButton = (app: Frame) => find(app, 'btnPlaceYourOrder');

/** The amount on the button, once it is final. */
export async function amountToPay(app: Frame): Promise<number> {
  await expect(payButton(app)).toBeEnabled();
  const text = await find(app, 'txtAmountToPay').innerText();
  return Number(/[\d,]+(?:\.\d+)?/.exec(text)![0].replaceAll(',', ''));
}

/** The last digit sets the bank's response, see `bankAnswerTo` in the sandbox. */
export const fillCvv = (app: Frame, cvv: string) => find(app, 'txtCvv').fill(cvv);

/** Types a new card: on the payment page, or on a separate one if the shopper has saved cards. */
export async function typeCard(app: Frame, cvv: string): Promise<void> {
  const [cardMode, addCardButton] = [find(app, 'mode_CREDIT_CARD'), find(app, 'btnAddCard')];
  await cardMode.or(addCardButton).click();
  await fillCard(app, cvv);
  const add = find(app, 'btnAddNewCard');
  if ((await add.count()) === 0) return;
  await add.click();
  await expect(find(app, 'card_5100').first()).toHaveAttribute('aria-checked', 'true');
}

export async function fillCard(app: Frame, cvv: string, number = '5105 1051 0510 5100'): Promise<void> {
  await find(app, 'txtCardNumber').fill(number);
  await find(app, 'txtCardHolderName').fill('Salma O’Habib');
  await find(app, 'txtExpiryDate').fill('12/31');
  await find(app, 'txtCardCvv').fill(cvv);
  await expect(find(app, 'txtCardCvv')).toHaveAttribute('type', 'password');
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
