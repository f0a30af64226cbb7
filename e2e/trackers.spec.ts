import { expect, type Page } from '@playwright/test';
import { special } from '../sandbox/catalogue/catalogue';
import { openPayment, payButton } from './checkout';
import {
  allQuiet,
  COUNTRY,
  find,
  openApp,
  openTab,
  type Root,
  SHOPPER,
  sandboxState,
  signInAs,
  steer,
  test,
} from './phone';
import { addToBasket, deliverToPin, goToPayment, HOME, NAME } from './steps';

const BUYS = {
  hybris: { TagManager: 'transaction', Branch: 'PURCHASE', MoEngage: 'EVENT_PURCHASE', Vue: 'buy' },
  broadleaf: { TagManager: 'transaction', Branch: 'PURCHASE', MoEngage: 'EVENT_PURCHASE' },
} as const;

/** Makes the tracking kits fail for three seconds, during which the app starts again. */
async function breakKits(page: Page, root: Root): Promise<void> {
  await openApp(page, { country: COUNTRY[root], lang: 'en' });
  await steer(page, 'kits', { failure: 'error' });
  setTimeout(() => steer(page, 'kits', { failure: 'none' }), 3000);
}

for (const root of ['hybris', 'broadleaf'] as const) {
  test(`each tracker gets the order in its own format, and accepts all events, ${root}`, async ({ page }) => {
    await breakKits(page, root);
    const app = await openPayment(page, { root, lang: 'en' });
    await find(app, /^mode_COD/).click();
    await expect(payButton(app)).toBeEnabled();
    await payButton(app).click();
    await expect(find(app, 'thankYou')).toBeVisible();

    const kitCalls = async () => (await sandboxState(page)).kits;
    const purchaseFacts = (kit: string) => async () =>
      (await kitCalls()).find(({ facts }) => JSON.stringify(facts).includes(kit))?.facts ?? [];
    await expect.poll(purchaseFacts('purchase_sdk')).not.toEqual([]);
    for (const words of Object.values(BUYS[root])) await expect.poll(purchaseFacts(words)).not.toEqual([]);
    expect((await kitCalls()).filter(({ refused }) => refused)).toEqual([]);

    const { payments } = await sandboxState(page);
    const [{ ecommerce }] = (await purchaseFacts('"transaction"')()) as {
      ecommerce: { purchase: { actionField: { id: string; revenue: number } } };
    }[];
    const { id, revenue } = ecommerce.purchase.actionField;
    expect(id).toBe(payments[0].order);
    expect(revenue).toBeCloseTo(payments[0].amount);
    const member = { ovanti_id: expect.stringMatching(/./) };
    expect((await purchaseFacts('purchase_sdk')())[1]).toMatchObject(member);
    if (root === 'hybris') return;
    for (const [name, page_name] of [
      ['view_cart', 'Basket'],
      ['add_payment_info', 'Payment'],
    ])
      expect((await purchaseFacts(name)())[1]).toMatchObject({ page_name });
  });

  test(`after a sign-out, no page behind the account is reported as opened, ${root}`, async ({ page }) => {
    const app = await openApp(page, { country: COUNTRY[root], lang: 'en' });
    await signInAs(app, SHOPPER[root]);
    await openTab(app, 'Basket');
    await expect(find(app, 'btnProceedToCheckoutButton')).toBeVisible();
    await openTab(app, 'MyAccount');
    await find(app, /^\/?(?:Account)?Settings_btnNavigationRow$/i).click();
    await find(app, /SignOut/)
      .first()
      .click();
    await expect(find(app, 'btnSignIn')).toBeVisible();
    await allQuiet(app);
    // Newest first.
    const kitFacts = async () => (await sandboxState(page)).kits.map(({ facts }) => JSON.stringify(facts));
    await expect.poll(kitFacts).toContainEqual('[{"event":"SignOut"}]');
    const laterFacts = (await kitFacts()).join('\n').split('sign_out_my_account')[0];
    expect(laterFacts).not.toContain('"openScreen"');
    expect(laterFacts).not.toContain('CategorySlot');
  });

  test(`the engagement services learn which guest placed an order, ${root}`, async ({ page, context }) => {
    await context.grantPermissions(['geolocation']);
    await context.setGeolocation(HOME[root].position);
    await breakKits(page, root);
    const app = await openApp(page, { country: COUNTRY[root], lang: 'en' });
    await addToBasket(app, special.standard.name.en);
    await find(app, 'btnProceedToCheckoutButton').click();
    await find(app, 'btnCheckoutAsGuest').click();
    const email = 'sami@shopper.example';
    await deliverToPin(app, { root, lang: 'en', country: COUNTRY[root] }, email);
    await goToPayment(app);
    await find(app, /^mode_COD/).click();
    await expect(payButton(app)).toBeEnabled();
    await payButton(app).click();
    await expect(find(app, 'thankYou')).toBeVisible();

    const [firstName] = NAME.en.split(' ');
    const phone = `${HOME[root].dialling}${HOME[root].mobile}`.slice(1);
    const factsOf = async (operation: string, name = '') =>
      (await sandboxState(page)).kits
        .filter((call) => call.operation === operation && (!name || call.facts[0] === name))
        .map(({ facts }) => facts);
    await expect
      .poll(() => factsOf('identifyCustomer'))
      .toContainEqual([
        expect.objectContaining({ phone_id: phone }),
        expect.objectContaining({ email, phone }),
      ]);
    for (const name of ['EVENT_SHIPPING', 'EVENT_BILLING', 'EVENT_PURCHASE']) {
      await expect.poll(() => factsOf('trackEvent', name)).toHaveLength(1);
      const [[, attributes]] = await factsOf('trackEvent', name);
      expect(Object.values(attributes as object), name).toEqual(
        expect.arrayContaining([firstName, email, phone]),
      );
    }
    expect((await sandboxState(page)).kits.filter(({ refused }) => refused)).toEqual([]);
  });
}
