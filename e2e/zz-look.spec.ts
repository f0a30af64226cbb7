import { test } from '@playwright/test';
import { openApp, openSignIn, seen, signIn } from './phone';
const SHOPS = (process.env.SHOP ?? 'threeCards').split(',');
const LANG = process.env.LANGS?.split(',') ?? ['en'];
for (const name of SHOPS) for (const lang of LANG) test(`${name} ${lang}`, async ({ page }) => {
  test.setTimeout(100_000);
  await page.setViewportSize({ width: 412, height: 915 });
  page.on('console', (m) => { if (m.type() === 'error') console.log('console', m.text().slice(0, 300)); });
  page.on('pageerror', (e) => console.log('pageerror', e.message));
  const os = (process.env.OS_ ?? 'android') as 'android';
  const app = await openApp(page, { country: process.env.COUNTRY ?? 'ae', lang, os });
  await openSignIn(app);
  await signIn(app, `${name}@shopper.example`);
  await app.getByTestId('tab-Basket').filter({ visible: true }).click();
  await seen(app, 'btnProceedToCheckoutButton').click();
  await seen(app, /^mode-/).first().waitFor();
  await page.waitForTimeout(1500);
  const shot = (n: string) => page.screenshot({ path: `/tmp/shiph/look/${name}-${lang}-${n}.png` });
  await shot('1');
  for (const [i, step] of (process.env.STEPS ?? '').split(';').filter(Boolean).entries()) {
    if (step.startsWith('scroll')) { await page.mouse.move(200, 500); await page.mouse.wheel(0, Number(step.slice(6) || 600)); }
    else await seen(app, step).first().click();
    await page.waitForTimeout(1200);
    await shot(String(i + 2));
  }
});
