import { resolve } from 'node:path';
import { expect } from '@playwright/test';
import { special } from '../sandbox/catalogue/catalogue';
import { browserArgs } from './browserArgs';
import { labelVideo } from './labelVideo';
import { openApp, seen, steer, test, VISITS } from './phone';

const { name, colours } = special.standard;
const [{ barcode }] = colours[0].skus;

// A file for each process, so that none reads a half-written one.
const film = resolve(`build/journeys/label-${process.pid}.y4m`);

test.use({
  permissions: ['notifications', 'camera'],
  launchOptions: {
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: [...browserArgs, ...labelVideo(film, barcode)],
  },
});

for (const { root, lang, country } of VISITS)
  test(`${root} ${lang}: a label before the camera opens its product`, async ({ page }) => {
    const app = await openApp(page, { country, lang });
    await seen(app, 'btnScan').click();
    await expect(app.getByText(name[lang]).filter({ visible: true }).first()).toBeVisible();
    await expect(app.getByTestId('barcodeCamera')).toHaveCount(0);
  });

test('without a camera the scanner says so', async ({ page }) => {
  const app = await openApp(page, { country: 'ae', lang: 'en' });
  await expect(seen(app, 'btnScan')).toBeVisible();
  await steer(page, 'phone', { switches: { camera: 'blocked' } });
  await seen(app, 'btnScan').click();
  await expect(seen(app, 'txtCameraError')).toBeVisible();
});
