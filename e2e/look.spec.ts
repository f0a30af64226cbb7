import { expect, type Page } from '@playwright/test';
import { hybrisCode, special } from '../sandbox/catalogue/catalogue';
import { find, openApp, openRoute, steer, test } from './phone';

const { completeTheLook, crossSellingDots } = special;

async function openLook(page: Page, product: typeof completeTheLook) {
  const app = await openApp(page, { country: 'ae', lang: 'en' });
  await steer(page, 'monetate', { switches: { PROMOTION_EXPOSURE_PREBASKET: 'visible' } });
  const code = hybrisCode(product, product.colours[0].id);
  await openRoute(app, 'homeStack', { screen: 'productDetails', initial: false, params: { code } });
  await find(app, 'btnWholeLook').click();
  return app;
}

test('a whole look costs the offered amount in the basket', async ({ page }) => {
  const app = await openLook(page, completeTheLook);
  const [amount] = /AED\s[\d,.]+/.exec(await find(app, 'txtbgPreCheckout').innerText())!;
  await find(app, 'btnAddAllToBasket').click();
  await expect(find(app, 'txtTotal')).toHaveText(amount.replace(/\s/g, ' '));
});

test('a look also shows products of its promotion, and a button for all of them', async ({ page }) => {
  const app = await openLook(page, crossSellingDots);
  const [offer] = crossSellingDots.offers;
  const row = find(app, 'possiblePromotion');
  await expect(row).toContainText(offer.invitation!.en);
  await expect(row.getByTestId(/^rowProduct_/)).toHaveCount(8);
  await find(app, 'btnBrowsePromotion').click();
  await expect(find(app, /^product_/).first()).toContainText('Mix & Match');
});
