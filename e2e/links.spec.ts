import { expect, test } from '@playwright/test';
import { add, COUNTRY, openApp } from './phone';

for (const [root, country] of Object.entries(COUNTRY)) {
  test(`${root}: a link from outside opens the app on its page, and a running app too`, async ({ page }) => {
    const link = (path: string) => add(page, 'links', { url: `/${country}/en${path}` });
    // The phone keeps what is pressed while the app is closed; the app opens the newest.
    await page.request.get('/svc/visit');
    await link('/search?q=shirt');
    await link('/search?q=dress');
    const app = await openApp(page, { country, lang: 'en' });
    const heading = (name: RegExp) => app.getByRole('heading', { name }).filter({ visible: true });
    await expect(heading(/dress/i)).toBeVisible({ timeout: 30_000 });

    await link('/search?q=shirt');
    await expect(heading(/shirt/i)).toBeVisible();
  });
}
