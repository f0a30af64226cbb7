import { expect, type Page } from '@playwright/test';
import {
  amountToPay,
  bank,
  expectOrder,
  fillCard,
  fillCvv,
  goToPayment,
  openPayment,
  payButton,
  typeCard,
} from './checkout';
import {
  add,
  allQuiet,
  COUNTRY,
  find,
  findProduct,
  GO_ON,
  openApp,
  openRoute,
  openTab,
  press,
  reopen,
  sandboxState,
  signInAs,
  steer,
  test,
  VISITS,
} from './phone';
import { storedTexts } from './storedTexts';

/** Shops may make the order before it is paid. */
const expectNoPayment = async (page: Page): Promise<void> => {
  const { payments } = await sandboxState(page);
  expect(payments.filter(({ state }) => state !== 'on hold')).toEqual([]);
};

for (const { root, lang } of VISITS) {
  test(`${root} in ${lang}: a shopper reads the summary, tries points, and pays with cash on delivery`, async ({
    page,
  }) => {
    const app = await openPayment(page, { root, lang });
    const fullAmount = await amountToPay(app);
    await test.step('the summary shows products and address', async () => {
      await find(app, 'btnShowOrderSummary').click();
      const sheet = app.getByTestId('orderSummarySheet');
      await expect(sheet.getByTestId('summaryDestination')).toBeVisible();
      await expect(sheet.getByTestId(/^orderItem_/).first()).toBeVisible();
      await sheet.getByTestId('btnCloseSummary').click();
      await expect(sheet).toBeHidden();
    });
    await test.step('some of the points reduce the amount', async () => {
      await find(app, 'btnChoosePoints').click();
      const slider = find(app, 'sldPoints');
      const most = Number(await slider.getAttribute('aria-valuemax'));
      await slider.press('Home');
      for (let step = 0; step < 3; step += 1) await slider.press('PageUp');
      const points = Number(await slider.getAttribute('aria-valuenow'));
      expect(points).toBeGreaterThan(0);
      expect(points).toBeLessThan(most);
      await find(app, 'btnApplyPoints').click();
      await expect(find(app, 'tglPoints')).toBeChecked();
      const reducedAmount = await amountToPay(app);
      expect(reducedAmount).toBeGreaterThan(0);
      expect(reducedAmount).toBeLessThan(fullAmount);
      await find(app, 'tglPoints').click();
      await expect(find(app, 'tglPoints')).not.toBeChecked();
      await expect.poll(() => amountToPay(app)).toBe(fullAmount);
    });
    await test.step('the amount includes the fee for cash, and two presses place one order', async () => {
      await find(app, /^mode_COD/).click();
      await expect(find(app, /^mode_COD/)).toHaveAttribute('aria-checked', 'true');
      const paid = await amountToPay(app);
      expect(paid).toBeGreaterThan(fullAmount);
      await payButton(app).dblclick();
      await expectOrder(page, app, paid, 'cash');
    });
  });
}

for (const root of ['hybris', 'broadleaf'] as const) {
  test(`${root}: a saved card pays after a lost connection, a refusal, a timeout and a closed bank page`, async ({
    page,
    context,
  }) => {
    const app = await openPayment(page, { root });
    const paid = await amountToPay(app);
    await app.getByText('By placing your order').last().scrollIntoViewIfNeeded();
    await payButton(app).click();
    await expect(find(app, 'errCvv')).toBeInViewport();

    await fillCvv(app, '120');
    await context.setOffline(true);
    await payButton(app).click();
    await expect(find(app, 'paymentProblem')).toContainText('wasn’t placed');
    await context.setOffline(false);
    await expectNoPayment(page);

    for (const answer of ['refuse', 'time out']) {
      await fillCvv(app, '121');
      await payButton(app).click();
      await bank(app).getByTestId(answer).click();
      await expect(find(app, 'paymentProblem')).toBeVisible();
      await expectNoPayment(page);
    }
    await fillCvv(app, '121');
    await payButton(app).click();
    await expect(bank(app).getByTestId('approve')).toBeVisible();
    await find(app, 'toBackArrow').click();
    await app.getByText('Back', { exact: true }).click();
    await expect(find(app, 'paymentProblem')).toBeVisible();
    await expectNoPayment(page);

    await fillCvv(app, '121');
    await payButton(app).click();
    await bank(app).getByTestId('approve').click();
    await expectOrder(page, app, paid, 'card');
    // The confirmation shows the day of each shipment.
    await expect(find(app, /^shipment-/).first()).toContainText('Booked for');
  });

  test(`${root}: a typed card is sent only to the gateway, and a second try after a refusal pays`, async ({
    page,
  }) => {
    const ports: string[] = [];
    page.on('request', (request) => {
      if (request.postData()?.includes('5105105105105100')) ports.push(new URL(request.url()).port);
    });
    const app = await openPayment(page, { root });
    await typeCard(app, '122');
    const paid = await amountToPay(app);
    await payButton(app).click();
    await expect(find(app, 'paymentProblem')).toContainText('Declined by your bank');
    await expectNoPayment(page);
    await typeCard(app, '120');
    await payButton(app).click();
    await expectOrder(page, app, paid, 'card');
    // Other companies' pages have another port than the shop.
    expect(new Set(ports)).toEqual(new Set([String(Number(new URL(page.url()).port) + 1000)]));
  });

  test(`${root}: if the response is lost and there is no order, the shopper is told so and pays again`, async ({
    page,
  }) => {
    await page.clock.install();
    const app = await openPayment(page, { root });
    const paid = await amountToPay(app);
    await fillCvv(app, '126');
    await payButton(app).click();
    await expect(find(app, 'lateOrder')).toContainText('may have been placed');
    await page.clock.fastForward('02:10');
    await expect(find(app, 'paymentProblem')).toContainText('No order has reached us yet');
    await expectNoPayment(page);
    await fillCvv(app, '125');
    await payButton(app).click();
    await expectOrder(page, app, paid, 'card');
  });

  test(`${root}: while a slow order is being placed, the shopper can go on shopping, then sees its confirmation`, async ({
    page,
  }) => {
    const app = await openPayment(page, { root });
    await find(app, /^mode_COD/).click();
    await expect(find(app, /^mode_COD/)).toHaveAttribute('aria-checked', 'true');
    const paid = await amountToPay(app);
    const path = root === 'hybris' ? '/orders' : '/cash-order';
    await add(page, 'faults', { path, times: 1, delay: 12_000, failure: 'proxy' });
    await payButton(app).click();
    await find(app, 'lateOrder').getByTestId('btnContinueShopping').click();
    await expect(app.getByTestId('tab-Home')).toBeVisible();
    await expectNoPayment(page);
    await expect(find(app, 'thankYou')).toBeVisible({ timeout: 30_000 });
    await expectOrder(page, app, paid, 'cash');
  });

  test(`${root}: wallet, gift card and promo code pay a part, and the card pays the rest`, async ({
    page,
  }) => {
    const app = await openPayment(page, { root });
    const { giftCards } = (await sandboxState(page)) as unknown as {
      giftCards: { number: string; pin: string; country: string; left: number }[];
    };
    const card = giftCards.find(({ country, left }) => country === COUNTRY[root] && left > 0)!;
    const whole = await amountToPay(app);
    await find(app, 'btnUseGiftCard').click();
    await find(app, 'txtGiftCardNumber').fill(card.number);
    await find(app, 'txtGiftCardPin').fill('9999');
    await find(app, 'btnApplyGiftCard').click();
    // A refused PIN is cleared.
    await expect(find(app, 'txtGiftCardPin')).toHaveValue('');
    await find(app, 'txtGiftCardPin').fill(card.pin);
    await find(app, 'btnApplyGiftCard').click();
    await expect(find(app, 'appliedGiftCard')).toHaveCount(1);
    await find(app, 'tglWallet').click();
    await expect(find(app, 'tglWallet')).toHaveAttribute('aria-checked', 'true');
    await find(app, 'txtPromoCode').fill('welcome10');
    await find(app, 'btnSubmit').click();
    await expect(find(app, 'code_WELCOME10')).toBeVisible();
    const paid = await amountToPay(app);
    expect(paid).toBeLessThan(whole - card.left);
    await fillCvv(app, '120');
    await payButton(app).click();
    await expectOrder(page, app, paid, 'card');
    const kinds = (await sandboxState(page)).payments.map(({ kind }) => kind);
    expect(new Set(kinds)).toEqual(new Set(['giftCard', 'wallet', 'card']));
  });

  test(`${root}: after a payment, the card’s number and security code are stored nowhere`, async ({
    page,
    context,
  }) => {
    const logs: string[] = [];
    page.on('console', (message) => logs.push(message.text()));
    const app = await openPayment(page, { root });
    await typeCard(app, '730');
    const paid = await amountToPay(app);
    await payButton(app).click();
    await expectOrder(page, app, paid, 'card');
    const { events, requests } = await sandboxState(page);
    const everything = [
      await storedTexts(page),
      await app.content(),
      app.url(),
      JSON.stringify(events),
      JSON.stringify(requests),
      logs.join('\n'),
      page.url(),
    ].join('\n');
    for (const secret of ['5105105105105100', '5105 1051 0510 5100'])
      expect(everything).not.toContain(secret);
    expect(everything).not.toMatch(/cvv\W{1,6}730|\b730\b(?=["'&])/i);
    expect(await context.storageState().then(JSON.stringify)).not.toContain('5105105105105100');
  });
}

for (const root of ['hybris', 'broadleaf'] as const) {
  test(`${root}: a typed card that wasn’t saved has to be typed again after a look at the delivery, and no other is selected without a word`, async ({
    page,
  }) => {
    const app = await openPayment(page, { root });
    await typeCard(app, '120');
    await allQuiet(app);
    await find(app, 'toBackArrow').last().click();
    await find(app, GO_ON).click();
    await expect(payButton(app)).toBeVisible();
    await allQuiet(app);
    await expect(find(app, 'card_5100')).toHaveCount(0);
    // Hybris opens the form for a new card again.
    const isOtherSelected = (await find(app, 'card_1111').getAttribute('aria-checked')) === 'true';
    expect(isOtherSelected).toBe(root === 'broadleaf');
    // Notices close by themselves.
    expect(await find(app, 'toast').count()).toBe(isOtherSelected ? 1 : 0);
  });
}

test('broadleaf: instalments are offered unless their provider has refused the shopper', async ({ page }) => {
  const app = await openPayment(page, { root: 'broadleaf' });
  await expect(find(app, 'mode_TABBY_INSTALLMENTS')).toBeVisible();
  await steer(page, 'broadleaf', { switches: { refuseInstalments: 'on' } });
  await find(app, 'toBackArrow').click();
  await openRoute(app, 'basketStack', {
    screen: 'payment',
    initial: false,
    params: { isFromBasket: true },
  });
  await expect(find(app, 'mode_COD')).toBeVisible();
  await expect(find(app, 'mode_TABBY_INSTALLMENTS')).toHaveCount(0);
});

test('hybris: an instalment provider’s page without a title can cancel, refuse and approve a payment', async ({
  page,
}) => {
  const app = await openPayment(page, { root: 'hybris' });
  await steer(page, 'bank', { switches: { untitled: 'on' } });
  // A form opens the provider's page then.
  await steer(page, 'commerce', { switches: { secondForms: 'on' } });
  await find(app, 'mode_TABBY_INSTALLMENTS').click();
  const paid = await amountToPay(app);
  for (const answer of ['cancel', 'refuse']) {
    await payButton(app).click();
    await bank(app).getByTestId(answer).click();
    await expect(payButton(app)).toBeEnabled();
    await expect(find(app, 'paymentProblem')).toHaveCount(answer === 'refuse' ? 1 : 0);
    await expectNoPayment(page);
  }
  await payButton(app).click();
  await bank(app).getByTestId('approve').click();
  await expectOrder(page, app, paid, 'tabby');
});

test('broadleaf: after closing Apple Pay without paying, a local debit card pays at its bank', async ({
  page,
}) => {
  const app = await openPayment(page, { root: 'broadleaf', os: 'ios' });
  await find(app, 'mode_APPLEPAY').click();
  await steer(page, 'phone', { switches: { applePay: 'is closed' } });
  await find(app, 'btnApplePay').click();
  await expect(find(app, 'btnApplePay')).toBeEnabled();
  await expectNoPayment(page);
  await find(app, 'mode_KNET').click();
  const paid = await amountToPay(app);
  await payButton(app).click();
  await bank(app).getByTestId('approve').click();
  await expectOrder(page, app, paid, 'bank');
});

for (const root of ['hybris', 'broadleaf'] as const) {
  test(`${root}: the tabs are hidden on the bank's page and while an order is being placed`, async ({
    page,
  }) => {
    const app = await openPayment(page, { root });
    const tab = app.getByTestId('tab-Basket');
    await fillCvv(app, '121');
    await payButton(app).click();
    await expect(bank(app).getByTestId('refuse')).toBeVisible();
    await expect(tab).toBeHidden();
    await bank(app).getByTestId('refuse').click();
    await expect(find(app, 'paymentProblem')).toBeVisible();

    await find(app, /^mode_COD/).click();
    await expect(find(app, /^mode_COD/)).toHaveAttribute('aria-checked', 'true');
    const paid = await amountToPay(app);
    await add(page, 'faults', {
      path: root === 'hybris' ? '/orders' : '/cash-order',
      delay: 1500,
      failure: 'none',
    });
    await payButton(app).click();
    await expect(find(app, 'loadingSpinner')).toBeVisible();
    await expect(tab).toBeHidden();
    await expectOrder(page, app, paid, 'cash');
    await expect(find(app, 'thankYou')).toBeVisible();
    await expect(tab).toBeVisible();
  });
}

for (const root of ['hybris', 'broadleaf'] as const) {
  test(`${root}: a basket that another phone has paid is shown as ordered, and not charged again`, async ({
    page,
    context,
    browser,
  }) => {
    const phones = [page];
    const apps = [await openPayment(page, { root })];
    const { origin } = new URL(page.url());
    const second = await browser.newContext({ baseURL: origin, reducedMotion: 'reduce' });
    await second.addCookies(await context.cookies());
    phones.push(await second.newPage());
    apps.push(await openPayment(phones[1], { root }));
    const paid = await amountToPay(apps[0]);
    await amountToPay(apps[1]);
    for (const [at, app] of apps.entries()) {
      await fillCvv(app, '120');
      await payButton(app).click();
      await expect(find(app, 'thankYou')).toBeVisible();
      await expectOrder(phones[at], app, paid, 'card');
    }
    await second.close();
  });

  test(`${root}: if another phone adds to the basket, the new total is shown before anything is charged`, async ({
    page,
  }) => {
    const app = await openPayment(page, { root });
    // Where the order is made before it is paid, nothing can be added while the bank's page is open.
    await steer(page, 'commerce', { switches: { secondForms: 'off' } });
    const oneMore = async () => {
      const { carts } = await sandboxState(page);
      await press(page, 'carts', carts.find(({ delivery }) => delivery === 'address')!.id, 'one more');
    };
    const expectNewTotal = async (before: number) => {
      await expect(find(app, 'paymentProblem')).toContainText('basket has changed');
      await expectNoPayment(page);
      expect(await amountToPay(app)).toBeGreaterThan(before);
    };
    const first = await amountToPay(app);
    await oneMore();
    await fillCvv(app, '121');
    await payButton(app).click();
    await expectNewTotal(first);

    const second = await amountToPay(app);
    await payButton(app).click();
    await expect(bank(app).getByTestId('approve')).toBeVisible();
    await oneMore();
    await bank(app).getByTestId('approve').click();
    await expectNewTotal(second);

    const paid = await amountToPay(app);
    await fillCvv(app, '120');
    await payButton(app).click();
    await expectOrder(page, app, paid, 'card');
  });

  test(`${root}: if the basket changes while the gateway has the card, the new total is shown before anything is charged`, async ({
    page,
  }) => {
    const email = { hybris: 'withoutcard@shopper.example', broadleaf: 'withoutcard.kw@shopper.example' }[
      root
    ];
    const app = await openPayment(page, { root, email });
    await typeCard(app, '120');
    const first = await amountToPay(app);
    await page.route(
      /pages\/gateway/,
      async (route) => {
        const { carts } = await sandboxState(page);
        await press(page, 'carts', carts.find(({ delivery }) => delivery === 'address')!.id, 'one more');
        await route.continue();
      },
      { times: 1 },
    );
    await payButton(app).click();
    await expect(find(app, 'paymentProblem')).toContainText('basket has changed');
    await expectNoPayment(page);
    const paid = await amountToPay(app);
    expect(paid).toBeGreaterThan(first);
    // The Broadleaf gateway has the code already.
    if (root === 'hybris') await fillCvv(app, '120');
    await payButton(app).click();
    await expectOrder(page, app, paid, 'card');
  });

  test(`${root}: a shopper who closes the app while an order is being placed finds one order and its confirmation`, async ({
    page,
  }) => {
    const app = await openPayment(page, { root });
    await find(app, /^mode_COD/).click();
    await expect(find(app, /^mode_COD/)).toHaveAttribute('aria-checked', 'true');
    const paid = await amountToPay(app);
    await add(page, 'faults', {
      path: root === 'hybris' ? '/orders' : '/cash-order',
      delay: 1000,
      failure: 'none',
    });
    await payButton(app).click();
    // The fault is used up as soon as the order has reached the back end.
    await expect.poll(async () => (await sandboxState(page)).faults).toEqual([]);
    await reopen(page);
    await expect(find(app, 'thankYou')).toBeVisible({ timeout: 30_000 });
    await expectOrder(page, app, paid, 'cash');
  });
}

test('in India, a card pays in monthly instalments of the chosen bank', async ({ page }) => {
  const email = 'indian@shopper.example';
  const app = await openApp(page, { country: 'in', lang: 'en', concept: 'ombrin' });
  await expect(app.getByTestId('tab-Basket')).toBeVisible();
  await signInAs(app, email);
  await (await findProduct(app, 'bag')).click();
  await find(app, 'btnAddToBasketButton').click();
  await expect(find(app, 'addedSheet')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(find(app, 'addedSheet')).toHaveCount(0);
  await openTab(app, 'Basket');
  await goToPayment(app);
  await expect(find(app, /^card_/)).toHaveCount(1);
  await expect(find(app, 'mode_CREDIT_CARD')).toContainText(/^Credit card/);
  await expect(find(app, 'mode_DEBIT_CARD')).toContainText(/^Debit card/);

  await find(app, 'mode_EMI').click();
  const choosePlanAndCard = async () => {
    await find(app, 'dpnbank').click();
    await app.getByText('Nordan Bank').last().click();
    await find(app, 'dpnEMiPlan').click();
    await app
      .getByText(/^6 payments/)
      .last()
      .click();
    await expect(find(app, 'placeOrderBar')).toContainText('6 payments');
    await fillCard(app, '120', '5555555555554444');
  };
  await choosePlanAndCard();
  // The bank takes something off for this card, which shows once it is sent.
  const fullAmount = await amountToPay(app);
  await payButton(app).click();
  await expect(find(app, 'paymentProblem')).toContainText('basket has changed');
  await choosePlanAndCard();
  const paid = await amountToPay(app);
  expect(paid).toBeLessThan(fullAmount);
  await payButton(app).click();
  await expectOrder(page, app, paid, 'card');
  expect((await sandboxState(page)).payments).toMatchObject([{ plan: 'NORDAN6' }]);
});
