import { expect } from '@playwright/test';
import { OTHER_NAME } from './browserArgs';
import { appOn, COUNTRY, seen, test } from './phone';

for (const [root, country] of Object.entries(COUNTRY)) {
  test(`${root} opens under another host name than localhost, as on a phone in the developer's network`, async ({
    page,
    baseURL,
  }) => {
    await page.goto(`http://${OTHER_NAME}:${new URL(baseURL!).port}/?country=${country}`);
    const app = appOn(page);
    await expect(seen(app, /^product-/).first()).toBeVisible({ timeout: 30_000 });
    expect(await page.evaluate(() => window.isSecureContext)).toBe(false);
  });
}
