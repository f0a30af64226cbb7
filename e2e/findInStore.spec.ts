/*
 * Checks two ways into the store finder, once per root. With a place steered into the phone, the
 * product page leads to a list with distances, then to one store's hours and directions. With the
 * position refused, the shopper picks a region first. In both tests the steering comes after the
 * app is up and before the page that needs the position is opened.
 */
import { expect } from '@playwright/test';
import { special } from '../sandbox/catalogue/catalogue';
import { COUNTRY, find, openApp, openRoute, steer, test } from './phone';

const [{ sku }] = special.standard.colours[0].skus;
const STORES = '[data-testid^="store-"]';
const PLACE = { hybris: 'Downtown Dubai', broadleaf: 'Salmiya' };

for (const root of ['hybris', 'broadleaf'] as const) {
  const country = COUNTRY[root];
  // The product page takes the same sku as `code` in one root and as `skuId` in the other.
  const product = root === 'hybris' ? { code: sku } : { skuId: sku };

  test(`${root}: the product page leads to a nearby store that has the product, and to directions`, async ({
    page,
  }) => {
    const app = await openApp(page, { country, lang: 'en' });
    await expect(app.getByTestId('tab-Basket')).toBeVisible();
    await steer(page, 'phone', { switches: { place: PLACE[root] } });
    await openRoute(app, 'productDetails', product);
    await find(app, 'btnFindInStore').click();

    const stores = app.locator(STORES).filter({ visible: true });
    await expect(stores.first()).toContainText('km');
    await stores.first().click();
    await expect(find(app, 'workingHoursTestId')).not.toBeEmpty();
    // Listening starts before the press, because a popup that opened earlier would be missed. It
    // is awaited only once the store's name has been read for the comparison.
    const popup = page.waitForEvent('popup');
    await find(app, 'btnDirections').click();
    const name = await find(app, 'storeNameTestId').innerText();
    await expect((await popup).getByRole('heading')).toHaveText(name);
  });

  test(`${root}: without the phone’s position, the shopper chooses a region`, async ({ page }) => {
    const app = await openApp(page, { country, lang: 'ar' });
    await expect(app.getByTestId('tab-Basket')).toBeVisible();
    await steer(page, 'phone', { switches: { position: 'refused' } });
    await openRoute(app, 'findInStoreScreen', { productCode: sku });
    const regions = app.locator('[data-testid^="region-"]').filter({ visible: true });
    await regions.first().click();
    await expect(app.locator(STORES).filter({ visible: true }).first()).toBeVisible();
    await find(app, 'btnPanelBack').click();
    await expect(regions.first()).toBeVisible();
  });
}
