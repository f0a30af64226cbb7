import { writeFileSync } from 'node:fs';
import { expect, test } from '@playwright/test';
import { special } from '../sandbox/catalogue/catalogue';
import { payButton } from './checkout';
import { add, openTab, pickUp, sandboxState, seen, VISITS } from './phone';
import { addToBasket, deliverToPin, firstLaunch, goToPayment, HOME, moveParcels, payWith, signUp } from './steps';

test.use({ actionTimeout: 12_000 });
for (const visit of VISITS.filter(({ lang }) => lang === 'en')) {
  const { root, lang } = visit;
  test(`walk ${root}`, async ({ page, context }) => {
    test.setTimeout(110_000);
    const requests: object[] = [];
    page.on('request', (request) => {
      const url = request.url();
      if (!/\/svc\//.test(url)) return;
      requests.push({ url, method: request.method(), headers: request.headers(), body: request.postData() });
    });
    const save = async () => {
      const state = await sandboxState(page);
      writeFileSync(`/tmp/signals/walk/${root}.json`, JSON.stringify({ kits: state.kits, events: state.events, requests, carts: state.carts, people: state.people }, null, 1));
    };
    try {
      const email = `noor+${lang}@shopper.example`;
      const app = await firstLaunch(page, context, visit);
      await page.waitForTimeout(1500);
      // A category with a quick add
      await add(page, 'links', { url: `/${visit.country}/en/c/znhome-living-decor` }).catch((e) => console.log(String(e)));
      await expect(seen(app, /^quickAdd_/).first()).toBeVisible().catch(() => console.log('no listing'));
      await seen(app, /^quickAdd_/).first().click().catch(() => console.log('no quick add'));
      await page.waitForTimeout(1500);
      await page.screenshot({ path: `/tmp/signals/walk/${root}-quick.png` });
      await app.getByTestId('btnAddToBasketButton').last().click({ timeout: 4000 }).catch(() => console.log('added at once'));
      await page.waitForTimeout(1500);
      await save();
      await openTab(app, 'Home');
      await addToBasket(app, special.standard.name[lang]);
      await seen(app, 'btnProceedToCheckoutButton').click();
      await signUp(page, app, visit, email);
      await deliverToPin(app, visit);
      await goToPayment(app);
      await payWith(app, '4111 1111 1111 1111', '120');
      await expect(seen(app, 'thankYou')).toBeVisible();
      const [{ order }] = (await sandboxState(page)).payments;
      await save();
      await seen(app, 'btnContinueShopping').click();
      await openTab(app, 'MyAccount');
      await seen(app, 'tile_PurchaseHistory').click();
      await seen(app, `order_${order}`).click();
      await moveParcels(page, order, 'ship');
      await moveParcels(page, order, 'deliver');
      await pickUp(app);
      await seen(app, 'btnReturnItems').click();
      if (root === 'hybris') await seen(app, 'btnReturnOnline').click();
      await seen(app, /^tick_/).click();
      await seen(app, 'btnDropDown').click();
      await app.getByText('It is damaged').last().click();
      await seen(app, 'btnCancelSelectedItems').click();
      if (root === 'broadleaf') {
        await expect(seen(app, 'pickUpAddresses').getByRole('radio', { checked: true })).toBeVisible();
        await seen(app, 'btnCancelSelectedItems').click();
      }
      await seen(app, 'refundDestinationOvantiPay').click();
      await seen(app, 'btnReturnItems').click();
      await page.waitForTimeout(3000);
    } finally {
      await save();
    }
  });
}
