import { expect } from '@playwright/test';
import { special } from '../sandbox/catalogue/catalogue';
import { find, openApp, steer, test, VISITS } from './phone';

const { name } = special.standard;

test.use({ permissions: ['notifications', 'camera'] });

for (const { root, lang, country } of VISITS)
  test(`${root} ${lang}: scanning a label opens its product`, async ({ page }) => {
    const app = await openApp(page, { country, lang });
    await find(app, 'btnScan').click();
    await expect(app.getByText(name[lang]).filter({ visible: true }).first()).toBeVisible();
    await expect(app.getByTestId('barcodeCamera')).toHaveCount(0);
  });

test('without a camera the scanner says so', async ({ page }) => {
  const app = await openApp(page, { country: 'ae', lang: 'en' });
  await expect(find(app, 'btnScan')).toBeVisible();
  await steer(page, 'phone', { switches: { camera: 'blocked' } });
  await find(app, 'btnScan').click();
  await expect(find(app, 'txtCameraError')).toBeVisible();
});
