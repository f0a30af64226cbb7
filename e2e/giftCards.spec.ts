/*
 * Follows gift cards from purchase to use. A guest fills two cards, proves a phone number with a
 * code read from the sandbox's messages, and pays; the sandbox then delivers, and the message to
 * one receiver yields the card number that pays in a second checkout. The steps share one sandbox
 * state, so each depends on the ones before it. A shorter test opens a gift card through the
 * ordinary product page and checks that no basket gets a line before the receiver is filled in.
 */
import { expect, type Frame, type Page } from '@playwright/test';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { amountToPay, fillCard, openPayment, payButton } from './checkout';
import { find, openApp, openRoute, press, sandboxState, test, VISITS } from './phone';
import { storedTexts } from './storedTexts';

/**
 * The roots take numbers of different lengths: nine digits here for hybris, eight for broadleaf.
 */
const NUMBER = { hybris: '501234567', broadleaf: '51112233' } as const;

const VERIFY: Record<string, string> = { en: 'Verify', ar: 'تحقّق' };

/**
 * `place` counts from zero, so `amount(app, 1)` is the second amount offered.
 */
const amount = (app: Frame, place: number) => find(app, /^btnSizeVariant_/).nth(place);

async function fillReceiver(app: Frame, name: string): Promise<void> {
  await find(app, 'txtFullName').fill(name);
  await find(app, 'txtEmail').fill(`${name.toLowerCase()}@example.com`);
}

/**
 * Has the number confirmed by the code sent to it. The code is the first run of five digits in the
 * first message of the sandbox's list, so the list must start with that message. The number must
 * already be filled in when this is called.
 */
async function proveNumber(page: Page, app: Frame, lang: string): Promise<void> {
  await app.getByRole('button', { name: VERIFY[lang], exact: true }).click();
  await expect(app.getByTestId('verifySender').getByRole('textbox').first()).toBeVisible();
  const [{ text }] = (await sandboxState(page)).messages;
  // The digits go to whatever has the focus, not to a named field. This works only if the first
  // box of the code has taken the focus by itself; waiting for it to be visible gives it the time
  // to appear.
  await page.keyboard.type(/\d{5}/.exec(text)![0]);
  await find(app, 'btnIsSubmitButton').click();
  await expect(app.getByTestId('verifySender')).toBeHidden();
}

for (const { root, lang, country } of VISITS) {
  test(`${root} in ${lang}: a guest buys two gift cards in one order, and a receiver pays with one`, async ({
    page,
  }) => {
    const app = await openApp(page, { country, lang });
    await expect(app.getByTestId('tab-Basket')).toBeVisible();
    await openRoute(app, 'homeStack', { screen: 'giftCardListScreen', initial: false });
    await find(app, /^giftCard_/)
      .first()
      .click();

    await find(app, /^design_/)
      .nth(1)
      .click();
    await amount(app, 1).click();
    // Saving without a receiver must show an error and keep the form, which is then filled in and
    // saved again.
    await find(app, 'btnSaveGiftCard').click();
    await expect(find(app, 'errFullname')).toBeVisible();
    await fillReceiver(app, 'Mona');
    await find(app, 'btnSaveGiftCard').click();
    // The sign-in is offered once.
    await find(app, 'btnCheckoutAsGuest').click();
    await expect(find(app, /^giftCardRow_/)).toHaveCount(1);

    await find(app, 'btnAddAnotherGiftCard').click();
    await amount(app, 2).click();
    await fillReceiver(app, 'Omar');
    // The double press must save one card: a second save would give three rows instead of two.
    await find(app, 'btnSaveGiftCard').dblclick();
    await expect(find(app, /^giftCardRow_/)).toHaveCount(2);

    await find(app, 'btnProceedToPayment').click();
    await find(app, 'txtCollectorName').fill('Salma Habib');
    await find(app, 'txtCollectorEmail').fill('salma@example.com');
    await find(app, 'txtCollectorNumber').fill(NUMBER[root]);
    // A filled number isn't enough. The first press shows an error at the number, and the same
    // button leads on once the code has been entered.
    await find(app, 'btnProceedToPayment').click();
    await expect(find(app, 'errMobilenumber')).toBeVisible();
    await proveNumber(page, app, lang);
    await find(app, 'btnProceedToPayment').click();

    // The sum is read before paying, as the confirmation then takes the place of the payment page.
    const paid = await amountToPay(app);
    await fillCard(app, '120');
    await payButton(app).dblclick();
    await expect(find(app, 'btnContinueShopping')).toBeVisible();
    const { payments, parcels } = await sandboxState(page);
    // Comparing the whole list also proves that the double press on the pay button made one
    // payment and not two.
    expect(payments.map(({ amount: sum }) => sum)).toEqual([paid]);

    // The parcel for the collector is delivered first, and the state is read anew after it, so
    // that messages and cards resulting from the delivery are included.
    await press(page, 'parcels', parcels.find(({ to }) => to === 'salma@example.com')!.id, 'deliver');
    const { messages, giftCards } = (await sandboxState(page)) as unknown as {
      messages: { to: string; text: string }[];
      giftCards: { number: string; pin: string; left: number }[];
    };
    const { text } = messages.find(({ to }) => to === 'mona@example.com')!;
    // Two cards were bought. Matching by the number inside Mona's message picks hers, whatever the
    // order of the list.
    const card = giftCards.find(({ number }) => text.includes(number))!;

    // Until the app has noted that the confirmation was seen, it would show it again after a restart.
    await expect.poll(() => storedTexts(page)).not.toContain('UNFINISHED_ORDER');
    const shop = await openPayment(page, { root, lang });
    const before = await amountToPay(shop);
    await find(shop, 'btnUseGiftCard').click();
    await find(shop, 'txtGiftCardNumber').fill(card.number);
    await find(shop, 'txtGiftCardPin').fill(card.pin);
    await find(shop, 'btnApplyGiftCard').click();
    await expect(find(shop, 'appliedGiftCard')).toHaveCount(1);
    // The sums are decimal fractions, so a subtraction can be off by a tiny amount. `toBeCloseTo`
    // accepts a difference below 0.005.
    expect(await amountToPay(shop)).toBeCloseTo(before - card.left);
  });
}

test('a gift card opened as an ordinary product asks for its receiver before it is added', async ({
  page,
}) => {
  const card = catalogue().products.find(({ item, concept }) => item === 'egiftcard' && concept === 'zento')!;
  const [{ sku }] = card.colours[0].skus;
  const app = await openApp(page, { country: 'ae', lang: 'en' });
  await expect(app.getByTestId('tab-Basket')).toBeVisible();
  await openRoute(app, 'productDetails', { code: sku });
  await app.getByRole('button', { name: 'Add to basket' }).last().click();
  await find(app, 'btnSaveGiftCard').click();
  await expect(find(app, 'errFullname')).toBeVisible();
  // The carts are checked in the sandbox and not on the screen. The check also holds if there is
  // no cart at all.
  expect((await sandboxState(page)).carts.every(({ lines }) => lines === 0)).toBe(true);
});
