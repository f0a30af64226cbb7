import { expect, type Page } from '@playwright/test';
import { hybrisCode, special } from '../sandbox/catalogue/catalogue';
import { openApp, openRoute, seen, steer, test } from './phone';

const { completeTheLook, crossSellingDots } = special;

async function openLook(page: Page, product: typeof completeTheLook) {
  const app = await openApp(page, { country: 'ae', lang: 'en' });
  await steer(page, 'monetate', { switches: { PROMOTION_EXPOSURE_PREBASKET: 'visible' } });
  const code = hybrisCode(product, product.colours[0].id);
  await openRoute(app, 'homeStack', { screen: 'productDetails', initial: false, params: { code } });
  await seen(app, 'btnWholeLook').click();
  return app;
}

test('a whole look costs the offered amount in the basket', async ({ page }) => {
  const app = await openLook(page, completeTheLook);
  const [amount] = /AED\s[\d,.]+/.exec(await seen(app, 'txtbgPreCheckout').innerText())!;
  await seen(app, 'btnAddAllToBasket').click();
  await expect(seen(app, 'txtTotal')).toHaveText(amount.replace(/\s/g, ' '));
});

test('a look also shows products of its promotion, and a button for all of them', async ({ page }) => {
  const app = await openLook(page, crossSellingDots);
  const [offer] = crossSellingDots.offers;
  const row = seen(app, 'possiblePromotion');
  await expect(row).toContainText(offer.invitation!.en);
  await expect(row.getByTestId(/^rowProduct_/)).toHaveCount(6);
  await seen(app, 'btnBrowsePromotion').click();
  await expect(seen(app, /^product_/).first()).toContainText('Mix & Match');
});
