import { expect } from '@playwright/test';
import { find, need, openApp, openTab, SHOPPER, signInAs, test, VISITS } from './phone';

const amount = (text: string) => Number(/\d[\d,]*(?:\.\d+)?/.exec(text)![0].replace(/,/g, ''));

for (const { root, lang, country } of VISITS) {
  test(`${root} in ${lang}: a promo code reduces the total by the amount shown beside it`, async ({
    page,
  }) => {
    await need(page, 'deliveryCharges', 'zones');
    const app = await openApp(page, { country, lang });
    await signInAs(app, SHOPPER[root]);
    await openTab(app, 'Basket');
    const total = async () => amount(await find(app, 'txtTotal').innerText());
    const before = await total();

    await find(app, 'btnApply').click();
    await find(app, 'txtPromoCode').fill('NONSENSE');
    await find(app, 'btnSubmit').click();
    await expect(find(app, 'txtErrorMsg')).toBeVisible();
    await find(app, 'btnOffered_WELCOME10').click();
    await expect(find(app, 'code_WELCOME10')).toBeVisible();
    await find(app, 'btnCodesDone').click();
    await expect(find(app, 'appliedCode_WELCOME10')).toBeVisible();
    const saved = amount((await find(app, 'appliedCode_WELCOME10').innerText()).split('−')[1]);
    expect(saved).toBeGreaterThan(0);
    expect(await total()).toBeCloseTo(before - saved, 3);

    // Furniture has a separate delivery, which is free from another amount on.
    await find(app, 'btnDeliveryCharges').first().click();
    await expect(find(app, 'deliveryCharges').getByTestId('icoClickCollect')).toHaveCount(2);
  });
}
