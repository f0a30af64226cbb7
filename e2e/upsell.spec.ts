import { expect } from '@playwright/test';
import { catalogue, hybrisCode, special } from '../sandbox/catalogue/catalogue';
import { qualifyingFrom } from '../sandbox/loyalty/tiers';
import { payButton, typeCard } from './checkout';
import {
  allQuiet,
  find,
  GO_ON,
  openApp,
  openRoute,
  sandboxState,
  signInAs,
  steer,
  test,
  VISITS,
} from './phone';

const MEMBER = { hybris: 'silver@shopper.example', broadleaf: 'silver.kw@shopper.example' };

for (const { root, lang, country } of VISITS) {
  test(`${root} in ${lang}: before the checkout, a member sees products that would make the order count for the tier`, async ({
    page,
  }) => {
    const goal = qualifyingFrom(country);
    // This shopper's saved basket has a vase.
    const waiting = special.standard.prices[country].now;
    const nearly = [...catalogue().products.values()].find(
      ({ concept, colours, prices }) =>
        concept === 'zento' &&
        colours.length === 1 &&
        colours[0].skus.length === 1 &&
        colours[0].skus[0].stock > 5 &&
        prices[country].now + waiting >= goal * 0.8 &&
        prices[country].now + waiting < goal,
    )!;
    // On a busy machine, the engine's usual timeout is too short.
    await page.request.get('/svc/visit');
    const requestTimeOutConfiguration = { monetate: 50_000 };
    await page.request.patch('/svc/commerce/config', { data: { requestTimeOutConfiguration } });
    const app = await openApp(page, { country, lang });
    await steer(page, 'monetate', { switches: { upSellABTesting: 'visible' } });
    await signInAs(app, MEMBER[root]);
    await expect(app.getByTestId('tab-Basket')).toContainText('1');
    const [{ id, skus }] = nearly.colours;
    const params = root === 'hybris' ? { code: hybrisCode(nearly, id) } : { skuId: skus[0].sku };
    await openRoute(app, 'homeStack', { screen: 'productDetails', initial: false, params });
    const recommendations = page.waitForResponse(
      (answer) => !!answer.request().postData()?.includes('rec_upsell'),
    );
    await find(app, 'btnAddToBasketButton').click();
    await find(app, 'btnCheckoutNow').click();
    await recommendations;
    // Until the engine has decided, the button leads straight to the delivery step.
    await allQuiet(app);
    await find(app, 'btnProceedToCheckoutButton').click();

    await expect(find(app, 'upsellTierHeader')).toBeVisible();
    await find(app, /^quickAdd_/)
      .first()
      .click();
    const sheet = find(app, /^(quickAddSheet|pieceSheet)$/);
    await sheet.getByTestId(/^(btnAddToBasketButton|btnAddPieceOfSheet)$/).click();
    await expect(app.getByTestId('tab-Basket')).toContainText('3');
    // With the added product, the order counts for the tier.
    await expect(find(app, 'txtUpsellTier')).toHaveText(/Fantastic|رائع/);
    await find(app, 'btnProceedToCheckoutButton').click();
    await expect(app.getByText(/^(Delivery address|عنوان التوصيل)$/)).toBeVisible();
    await find(app, GO_ON).click();
    const reports = async () => JSON.stringify((await sandboxState(page)).kits);
    await expect.poll(reports).toMatch(/"upsell_popup_clicked",\{[^}]*"button_clicked":"proceed_to_payment"/);

    // The page closes with the checkout.
    await typeCard(app, '120');
    await payButton(app).click();
    await find(app, 'btnContinueShopping').click();
    await app.getByTestId('tab-Basket').click();
    await expect(find(app, 'txtEmptyBasket')).toBeVisible();
  });
}
