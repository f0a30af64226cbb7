/*
 * Opens the app by raw addresses instead of through `openApp`, to check the start itself: under a
 * host name other than localhost, and with a brand and country that don't go together.
 */
import { expect } from '@playwright/test';
import { OTHER_NAME } from './browserArgs';
import { appOn, COUNTRY, find, test } from './phone';

for (const [root, country] of Object.entries(COUNTRY)) {
  test(`${root} opens under another host name than localhost, as on a phone in the developer's network`, async ({
    page,
    baseURL,
  }) => {
    await page.goto(`http://${OTHER_NAME}:${new URL(baseURL!).port}/?country=${country}`);
    const app = appOn(page);
    await expect(find(app, /^product-/).first()).toBeVisible({ timeout: 30_000 });
    // Plain http counts as secure only on hosts such as localhost. This proves that the app came
    // up without the browser features reserved for secure pages.
    expect(await page.evaluate(() => window.isSecureContext)).toBe(false);
  });
}

for (const address of ['concept=tillo&country=qa', 'concept=voltari&country=kw']) {
  test(`the app asks for country and language when the brand does not sell in the address's country: ${address}`, async ({
    page,
  }) => {
    await page.goto(`/?${address}&lang=ar`);
    const app = appOn(page);
    await expect(find(app, 'btnContinue')).toBeVisible();
    // The address asks for Arabic, yet the page that asks for country and language must run from
    // left to right.
    await expect(app.locator('html')).toHaveAttribute('dir', 'ltr');
  });
}
