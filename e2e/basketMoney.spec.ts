import { expect } from '@playwright/test';
import { openApp, openTab, SHOPPER, seen, signInAs, test, VISITS } from './phone';

const amount = (text: string) => Number(/\d[\d,]*(?:\.\d+)?/.exec(text)![0].replace(/,/g, ''));

for (const { root, lang, country } of VISITS) {
  test(`${root} in ${lang}: a promo code reduces the total by the amount shown beside it`, async ({
    page,
  }) => {
    const app = await openApp(page, { country, lang });
    await signInAs(app, SHOPPER[root]);
    await openTab(app, 'Basket');
    const total = async () => amount(await seen(app, 'txtTotal').innerText());
    const before = await total();

    await seen(app, 'btnApply').click();
    await seen(app, 'txtPromoCode').fill('NONSENSE');
    await seen(app, 'btnSubmit').click();
    await expect(seen(app, 'txtErrorMsg')).toBeVisible();
    await seen(app, 'btnOffered_WELCOME10').click();
    await expect(seen(app, 'code_WELCOME10')).toBeVisible();
    await seen(app, 'btnCodesDone').click();
    await expect(seen(app, 'appliedCode_WELCOME10')).toBeVisible();
    const saved = amount((await seen(app, 'appliedCode_WELCOME10').innerText()).split('−')[1]);
    expect(saved).toBeGreaterThan(0);
    expect(await total()).toBeCloseTo(before - saved, 3);

    // Furniture has a separate delivery, which is free from another amount on.
    await seen(app, 'btnDeliveryCharges').first().click();
    await expect(seen(app, 'deliveryCharges').getByTestId('icoClickCollect')).toHaveCount(2);
  });
}
