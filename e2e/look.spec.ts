import { expect, test } from '@playwright/test';
import { hybrisCode, special } from '../sandbox/catalogue/catalogue';
import { openApp, openRoute, seen } from './phone';

const { completeTheLook } = special;

test('a whole look goes into the basket for the amount that it is offered for', async ({ page }) => {
  const app = await openApp(page, { country: 'ae', lang: 'en' });
  const code = hybrisCode(completeTheLook, completeTheLook.colours[0].id);
  await openRoute(app, 'Home', { screen: 'HomeProductDetails', initial: false, params: { code } });
  await seen(app, 'btnWholeLook').click();

  const [amount] = /AED\s[\d,.]+/.exec(await seen(app, 'txtbgPreCheckout').innerText())!;
  await seen(app, 'btnAddAllToBasket').click();
  await expect(seen(app, 'txtSummaryTotal')).toHaveText(amount.replace(/\s/g, ' '));
});
