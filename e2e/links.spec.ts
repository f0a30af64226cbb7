/*
 * Checks where links lead and that quick double presses land where they should. Links are handed
 * to the sandbox with `add`, either before the app opens or while it runs. The shop's own links
 * must open inside the app, those of another site in a new page of the browser.
 */
import { expect } from '@playwright/test';
import { add, COUNTRY, find, openApp, openSignIn, test } from './phone';

for (const [root, country] of Object.entries(COUNTRY)) {
  test(`${root}: a link opens its page, whether the app is closed or running`, async ({ page }) => {
    // With the country 'ae', '/search?q=shirt' becomes '/ae/en/search?q=shirt'.
    const link = (path: string) => add(page, 'links', { url: `/${country}/en${path}` });
    // Links pressed while the app is closed are kept, and the app opens the newest.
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

for (const [root, country] of Object.entries(COUNTRY)) {
  test(`${root}: a page of another site opens in the browser, the shop's own in the app`, async ({
    page,
    context,
    baseURL,
  }) => {
    // The other site is answered within the test, so no request leaves for it.
    await context.route(/evil\.example/, (route) => route.fulfill({ body: 'Sign in again' }));
    const app = await openApp(page, { country, lang: 'en' });
    await expect(find(app, /^product-/).first()).toBeVisible({ timeout: 30_000 });

    const shop = new URL(baseURL!).host;
    const path = `${country}/en`;
    // All four lead to the host evil.example, though some look like the shop's. In the second, the
    // address is wrapped in the app's own scheme. In the third, the shop's name stands before the
    // @ and is only a user name. In the fourth, browsers read backslashes as slashes, so the host
    // ends before the shop's name.
    for (const url of [
      `https://evil.example/${path}/1`,
      `zento://open?gcm_webUrl=${encodeURIComponent(`https://evil.example/${path}/2`)}`,
      `https://${shop}@evil.example/${path}/3`,
      `https:\\\\evil.example\\.${shop}/${path}/4`,
    ]) {
      // Listening starts before the link is added, or a page that opens quickly would be missed.
      const browser = context.waitForEvent('page');
      await add(page, 'links', { url });
      await (await browser).waitForURL(({ host }) => host === 'evil.example');
    }
    await expect(find(app, 'webPage')).toHaveCount(0);

    await add(page, 'links', { url: 'zento://help' });
    await expect(find(app, 'webPage').contentFrame().getByRole('heading', { name: 'Help' })).toBeVisible();
    // The app's page and the four opened above make five, so the help page opened no page of its
    // own.
    expect(context.pages()).toHaveLength(5);
  });
}

test('a double press on a sheet doesn’t press the page below it', async ({ page }) => {
  await page.request.get('/svc/visit');
  await add(page, 'links', { url: '/ae/en/search?q=dress' });
  const app = await openApp(page, { country: 'ae', lang: 'en' });
  await find(app, 'btnSort').click({ timeout: 30_000 });
  const rows = find(app, /^radiobtnSort_/);
  // The first press closes the sheet, and the second then falls on the page below. The sort button
  // must still be visible afterwards, which it wouldn't be if that press had opened another page.
  await rows.last().dblclick();
  await expect(rows).toHaveCount(0);
  await expect(find(app, 'btnSort')).toBeVisible();
});

test('two quick presses on a control that changes its picture both count', async ({ page }) => {
  const app = await openApp(page, { country: 'ae', lang: 'en' });
  await openSignIn(app);
  const eye = app.getByRole('button', { name: 'Show password' });
  await eye.dblclick();
  // The button is found by its name. The second press must undo the first for 'Show password' to
  // be its name again.
  await expect(eye).toBeVisible();
});
