import { expect, type Frame, type Page } from '@playwright/test';
import { special } from '../sandbox/catalogue/catalogue';
import { amountToPay, payButton } from './checkout';
import {
  chooseArea,
  find,
  openTab,
  press,
  reopen,
  resumeApp,
  sandboxState,
  storeOf,
  test,
  VISITS,
} from './phone';
import {
  addToBasket,
  codeFor,
  deliverToPin,
  firstLaunch,
  goToPayment,
  HOME,
  lineOf,
  moveParcels,
  NAME,
  openWallet,
  payWith,
  STREET,
  signUp,
} from './steps';
import { storedTexts } from './storedTexts';

const WORDS = {
  en: { onItsWay: 'On its way', delivered: 'Delivered', damaged: 'It is damaged' },
  ar: { onItsWay: 'في الطريق', delivered: 'تم التوصيل', damaged: 'المنتج تالف' },
};

const amount = (text: string): number => Number(/\d[\d,]*(?:\.\d+)?/.exec(text)![0].replaceAll(',', ''));

/** Several pieces, because one back end accepts returns of single pieces, the other of whole lines. */
async function fillBasket(app: Frame, lang: 'en' | 'ar', pieces: number): Promise<void> {
  await addToBasket(app, special.standard.name[lang]);
  const line = lineOf(app, special.standard, lang);
  await expect(line).toHaveCount(1);
  if (pieces > 1) {
    await line.getByTestId('dpnQuantity').click();
    await app.getByTestId(`lbl+${pieces}`).click();
  }
  await expect(app.getByTestId('tab-Basket')).toContainText(String(pieces));
}

async function paymentsOf(page: Page, order: string) {
  const { payments } = await sandboxState(page);
  return payments.filter((payment) => payment.order === order);
}

for (const visit of VISITS) {
  const { root, lang } = visit;
  const words = WORDS[lang];

  test(`${root} in ${lang}: a new shopper orders, tracks the order, returns a part, spends the credit, and leaves no data behind`, async ({
    page,
    context,
  }) => {
    test.setTimeout(240_000);
    const email = `noor+${lang}@shopper.example`;
    const app = await firstLaunch(page, context, visit);
    await chooseArea(app, HOME[root].region[lang], HOME[root].area[lang]);
    await fillBasket(app, lang, 2);
    await find(app, 'btnProceedToCheckoutButton').click();
    await signUp(page, app, visit, email);
    await deliverToPin(app, visit);
    await goToPayment(app);

    await payWith(app, '5105 1051 0510 5100', '122');
    await expect(find(app, 'paymentProblem')).toBeVisible();
    expect((await sandboxState(page)).payments).toEqual([]);
    await find(app, 'mode_CREDIT_CARD').click();
    const paid = await amountToPay(app);
    await payWith(app, '4111 1111 1111 1111', '120');
    await expect(find(app, 'thankYou')).toBeVisible();
    const { payments } = await sandboxState(page);
    expect(payments).toEqual([expect.objectContaining({ kind: 'card', amount: paid, state: 'paid' })]);
    const [{ order }] = payments;
    await find(app, 'lblOrderNumber').click();
    await expect(find(app, 'orderDetails')).toContainText(order);
    await expect(app.getByTestId('basketBadge')).toHaveCount(0);
    await openTab(app, 'Basket');
    await expect(find(app, 'txtEmptyBasket')).toBeVisible();

    await openTab(app, 'MyAccount');
    await find(app, 'toBackArrow').last().click();
    await find(app, 'tile_PurchaseHistory').click();
    await find(app, `order_${order}`).click();
    const details = find(app, 'orderDetails');
    await expect(details).toContainText(HOME[root].pinned[lang]);
    await moveParcels(page, order, 'ship');
    await resumeApp(app);
    await expect(details.getByTestId(/^shipment-/)).toContainText(words.onItsWay);
    await expect(find(app, 'btnCancelItems')).toHaveCount(0);
    await moveParcels(page, order, 'deliver');
    await resumeApp(app);
    await expect(find(app, 'btnReturnItems')).toBeVisible();
    // Another tab has a product page open.
    await find(app, 'toBackArrow').last().click();
    await expect(find(app, 'orderHistory').getByTestId('group-delivered')).toContainText(words.delivered);

    await find(app, `order_${order}`).click();
    await find(app, 'btnReturnItems').click();
    if (root === 'hybris') await find(app, 'btnReturnOnline').click();
    await find(app, /^tick_/).click();
    if (root === 'broadleaf') await find(app, 'btnQuantityMinus').last().click();
    await find(app, 'btnDropDown').click();
    await app.getByText(words.damaged).last().click();
    await find(app, 'btnCancelSelectedItems').click();
    if (root === 'broadleaf') {
      await expect(find(app, 'pickUpAddresses').getByRole('radio', { checked: true })).toBeVisible();
      await find(app, 'btnCancelSelectedItems').click();
    }
    await find(app, 'refundDestinationOvantiPay').click();
    const refund = amount(await find(app, 'txtRefundAmount').innerText());
    await find(app, 'btnReturnItems').click();
    if (root === 'hybris') {
      await openWallet(page, app);
      await find(app, 'btnReturnItems').click();
    }
    await expect(find(app, 'btnAddAddress')).toBeVisible();
    const [{ id, from }] = (await sandboxState(page)).returns;
    expect(from).toBe(email);
    for (const step of ['collect', 'refund']) await press(page, 'returns', id, step);

    await openTab(app, 'MyAccount');
    const credit = async () => amount(await find(app, 'btnWalletCard').innerText());
    await expect.poll(credit).toBe(refund);
    await openTab(app, 'Home');
    // A second press closes the product page.
    await openTab(app, 'Home');
    await fillBasket(app, lang, 1);
    await find(app, 'btnProceedToCheckoutButton').click();
    await expect(find(app, 'homeAddresses')).toContainText(STREET);
    await goToPayment(app);
    const whole = await amountToPay(app);
    await find(app, 'tglWallet').click();
    await expect(find(app, 'tglWallet')).toHaveAttribute('aria-checked', 'true');
    const rest = await amountToPay(app);
    if (rest > 0) await payWith(app, '4111 1111 1111 1111', '120');
    else await payButton(app).click();
    await expect(find(app, 'thankYou')).toBeVisible();
    const [{ order: second }] = (await sandboxState(page)).payments;
    expect(second).not.toBe(order);
    const parts = (await paymentsOf(page, second)).map(({ kind, amount: part }) => [kind, part]);
    const spent = Math.min(whole, refund);
    expect(parts).toEqual([['wallet', spent], ...(rest > 0 ? [['card', rest]] : [])]);
    expect(rest).toBeCloseTo(whole - spent, 3);

    await openTab(app, 'MyAccount');
    await expect.poll(credit).toBeCloseTo(refund - spent, 3);
    await find(app, /^\/?(?:Account)?Settings_btnNavigationRow$/i).click();
    await find(app, /SignOut/)
      .first()
      .click();
    await expect(find(app, 'btnSignIn')).toBeVisible();
    const { people } = await sandboxState(page);
    const me = people.find((person) => person.email === email)!;
    const storedData =
      (await storedTexts(page)) +
      (await (await storeOf(app)).evaluate((store) => JSON.stringify(store.getState())));
    // Some times have the card's last digits by chance.
    const storedFacts = storedData.replace(/\b\d{13}\b/g, '');
    const facts = [email, NAME[lang], HOME[root].mobile, STREET, order, second, `"${me.id}"`, '1111'];
    expect(facts.filter((fact) => storedFacts.includes(fact))).toEqual([]);
  });
}

for (const visit of VISITS) {
  const { root, lang } = visit;

  test(`${root} in ${lang}: a guest orders on a new phone, with cash on delivery`, async ({
    page,
    context,
  }) => {
    test.setTimeout(180_000);
    const app = await firstLaunch(page, context, visit);
    await fillBasket(app, lang, 1);
    await find(app, 'btnProceedToCheckoutButton').click();
    await find(app, 'btnCheckoutAsGuest').click();
    await deliverToPin(app, visit, 'sami@shopper.example');
    await goToPayment(app);
    const cash = find(app, /^mode_COD/);
    await cash.click();
    await expect(cash).toHaveAttribute('aria-checked', 'true');
    const paid = await amountToPay(app);
    await payButton(app).click();
    await expect(find(app, 'thankYou')).toBeVisible();

    const code = await codeFor(page, HOME[root].dialling + HOME[root].mobile);
    await find(app, 'cashCode').getByRole('textbox').first().click();
    await page.keyboard.type(code);
    await find(app, 'cashCode').getByTestId('btnIsSubmitButton').click();
    await expect(find(app, 'cashCode').getByTestId('btnIsSubmitButton')).toHaveCount(0);
    const [{ order }] = (await sandboxState(page)).payments;
    await moveParcels(page, order, 'ship');
    await moveParcels(page, order, 'deliver');
    expect((await sandboxState(page)).payments).toEqual([
      expect.objectContaining({ order, kind: 'cash', amount: paid, state: 'paid' }),
    ]);

    // The next guest on this phone finds nothing of it.
    await reopen(page);
    await openTab(app, 'Basket');
    await expect(find(app, /^line_/)).toHaveCount(0);
    await expect(app.getByTestId('basketBadge')).toHaveCount(0);
  });
}
