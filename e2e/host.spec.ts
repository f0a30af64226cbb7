import { expect } from '@playwright/test';
import { browserArgs } from './browserArgs';
import { COUNTRY, seen, test } from './phone';

const NAME = 'shop.test';

test.use({
  launchOptions: {
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: [...browserArgs, `--host-resolver-rules=MAP ${NAME} 127.0.0.1`],
  },
});

for (const [root, country] of Object.entries(COUNTRY)) {
  test(`${root} opens by another name than localhost, as on a phone in the developer's network`, async ({
    page,
    baseURL,
  }) => {
    await page.goto(`http://${NAME}:${new URL(baseURL!).port}/?country=${country}`);
    const app = page.frameLocator('iframe');
    await expect(seen(app, /^product-/).first()).toBeVisible({ timeout: 30_000 });
    expect(await page.evaluate(() => window.isSecureContext)).toBe(false);
  });
}
