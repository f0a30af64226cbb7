import { type Browser, expect, type Frame, type Page } from '@playwright/test';
import { special } from '../sandbox/catalogue/catalogue';
import type { Product } from '../sandbox/catalogue/types';
import { allQuiet, COUNTRY, find, openApp, openTab, resumeApp, SHOPPER, signInAs, test } from './phone';
import { lineOf } from './steps';

const { standard, thousands } = special;

async function openBasket(page: Page, root: keyof typeof COUNTRY): Promise<Frame> {
  const app = await openApp(page, { country: COUNTRY[root], lang: 'en' });
  await signInAs(app, SHOPPER[root]);
  await openTab(app, 'Basket');
  await expect(lineOf(app, thousands)).toBeVisible();
  return app;
}

/** A second phone with separate storage and the same back ends. */
async function otherPhone(browser: Browser, page: Page): Promise<Page> {
  const context = await browser.newContext();
  await context.addCookies((await page.context().cookies()).filter(({ name }) => name === 'sandbox'));
  return context.newPage();
}

const choose = async (app: Frame, product: Product, quantity: number) => {
  await lineOf(app, product).getByTestId('dpnQuantity').click();
  await app.getByTestId(`lbl+${quantity}`).click();
};

for (const root of ['hybris', 'broadleaf'] as const) {
  test(`${root}: two phones of one shopper end with the same basket`, async ({ browser, page }) => {
    const one = await openBasket(page, root);
    const second = await otherPhone(browser, page);
    const other = await openBasket(second, root);

    // The second phone still shows the line that the first one removes, and changes the one below it.
    await lineOf(one, standard)
      .getByTestId(/btnRemoveButton|toRemove/)
      .click();
    await openTab(one, 'Home');
    await expect(find(one, 'toast')).toContainText('Removed');
    await choose(other, thousands, 3);
    await expect(other.getByTestId('tab-Basket')).toContainText('3');
    await expect(lineOf(other, standard)).toHaveCount(0);

    await resumeApp(one);
    await openTab(one, 'Basket');
    await expect(one.getByTestId('tab-Basket')).toContainText('3');
    // Both phones choose different quantities at the same time.
    await Promise.all([choose(one, thousands, 2), choose(other, thousands, 1)]);
    // A phone that reads the basket before the other one's change has arrived keeps its own quantity.
    for (const app of [one, other]) await allQuiet(app);
    for (const app of [one, other]) {
      await expect(lineOf(app, thousands).getByTestId('dpnQuantity')).toHaveText(/^[12]/);
      await resumeApp(app);
    }
    await allQuiet(one);
    const total = await find(one, 'txtTotal').innerText();
    await expect(find(other, 'txtTotal')).toHaveText(total);
    await second.context().close();
  });
}
