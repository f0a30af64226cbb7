/*
 * Tests the screens with maps for both roots: finding a store, keeping the one chosen for
 * collection, and placing pins and collection points. The pattern is the same throughout: a count,
 * name or address is noted, something is chosen or the map is moved by drag, and the new value is
 * compared with the noted one. The phone's position is steered from the test, so that PLACES can
 * tell which names must appear.
 */
import { expect, type Frame, type Locator, type Page } from '@playwright/test';
import { add, COUNTRY, find, LAYLA, openApp, openRoute, searchField, signInAs, steer, test } from './phone';

const ROOTS = ['hybris', 'broadleaf'] as const;
/** Positions of the phone, each with a place to search for. */
const PLACES = {
  hybris: { phone: 'Downtown Dubai', typed: 'Yas', found: 'Yas Island' },
  broadleaf: { phone: 'Salmiya', typed: 'Bay', found: 'Bayan' },
};

const marker = (app: Frame) => find(app, 'icoMarker');

/** Drags the map by these distances in pixels. */
async function drag(page: Page, map: Locator, right: number, down: number): Promise<void> {
  const box = (await map.boundingBox())!;
  // Starts in the middle of the width and a third down: a map of 400 by 600 pixels at (0, 100) is
  // grabbed at (200, 300). The map must be visible, because otherwise it has no box.
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 3];
  await page.mouse.move(x, y);
  await page.mouse.down();
  // The move is split into six events, so the map sees a drag and not a single jump.
  await page.mouse.move(x + right, y + down, { steps: 6 });
  // After this pause, the map doesn't keep gliding.
  await page.waitForTimeout(150);
  await page.mouse.up();
}

for (const root of ROOTS) {
  const country = COUNTRY[root];
  const place = PLACES[root];

  test(`${root}: a store is found on the map, with directions`, async ({ page }) => {
    const app = await openApp(page, { country, lang: 'en' });
    await openRoute(app, 'storeLocation');
    await expect(marker(app).first()).toBeVisible();
    const all = await marker(app).count();
    expect(await app.getByTestId('storeList').locator('[data-testid^="store-"]').count()).toBeGreaterThan(0);

    await find(app, 'ddLocation').click();
    await app
      .getByText(root === 'hybris' ? 'Sharjah' : 'Hawalli', { exact: true })
      .last()
      .click();
    // The number for all areas was noted before, so a different one shows that the choice of an
    // area reached the map.
    await expect(marker(app)).not.toHaveCount(all);

    await marker(app).first().click();
    const name = await find(app, 'addressBar').getByTestId('lblStoreName').innerText();
    // Waiting starts before the click, since a window that opens earlier would be missed. It is
    // awaited only afterwards, as it can't open without the click.
    const popup = page.waitForEvent('popup');
    await find(app, 'btnDirections').click();
    await expect((await popup).getByRole('heading')).toHaveText(name);
  });

  test(`${root}: the account keeps the store chosen for collection`, async ({ page }) => {
    const app = await openApp(page, { country, lang: 'en' });
    await signInAs(app, LAYLA[root]);
    const open = () =>
      openRoute(app, 'myAccountStack', { screen: 'clickAndCollectSelectStore', initial: false });
    await open();

    await find(app, 'searchLead').click();
    const rows = app.getByTestId('storeList').locator('[data-testid^="store-"]');
    // The second row is used, so a store that is merely first in the list can't pass for the
    // chosen one.
    const name = await rows.nth(1).getByTestId('lblStoreName').innerText();
    // Searches without the first word of the name: 'Shop Marina Mall' becomes 'Marina Mall'. What
    // remains must still fit just one store, as the next line expects a single row.
    await searchField(app).fill(name.split(' ').slice(1).join(' '));
    await expect(rows).toHaveCount(1);
    await rows.click();
    await expect(find(app, 'icoTick')).toBeVisible();
    await find(app, 'btnCollectorSubmit').click();
    // The button disappears when the choice has been accepted. Opening the screen again before
    // that could show the former state.
    await expect(find(app, 'btnCollectorSubmit')).toHaveCount(0);

    await open();
    // The chosen store is recognised by the size of its marker, which is found by the store's name
    // in its label.
    await expect(app.locator(`[data-testid="icoMarker"][aria-label="${name}"]`)).toHaveCSS('height', '50px');
  });

  test(`${root}: maps start at the phone’s position, and update when they are moved`, async ({ page }) => {
    const app = await openApp(page, { country, lang: 'en' });
    await test.step('a pin for the delivery', async () => {
      // Without a position, the screen must show a note and '-' as address. This gives the drag
      // below a known start: any address after it comes from moving the map.
      await steer(page, 'phone', { switches: { position: 'blocked' } });
      if (root === 'hybris') await openRoute(app, 'basketStack', { screen: 'locationSelection' });
      else await openRoute(app, 'locationSelection');
      const address = find(app, 'txtPinAddress');
      await expect(find(app, 'noteSettings')).toBeVisible();
      await expect(address).toHaveText('-');

      await drag(page, find(app, 'pinMap'), 40, 60);
      await expect(find(app, 'imgPin')).toBeVisible();
      await expect(address).not.toHaveText('-');

      await steer(page, 'phone', { switches: { position: 'as the browser', place: place.phone } });
      await find(app, 'btnLocateMe').click();
      await expect(address).toContainText(place.phone);
      await find(app, 'toBackArrow').last().click();
    });
    await test.step('collection points, also around a searched place', async () => {
      // Makes the request for collection points fail, so the list has to be loaded with the retry
      // button first. The path differs between the roots.
      await add(page, 'faults', { path: root === 'hybris' ? 'collectionpoint/list' : 'collection-points' });
      await openRoute(app, 'basketStack', {
        screen: 'fodelStoresListScreen',
        params: {
          screenType: 'fodel',
          shippingDetails: { collectionPointPartnerDetails: { appKey: 'sandbox', country } },
        },
      });
      await find(app, 'btnRetryPoints').click();
      const points = app.getByTestId('pointList').locator('[data-testid^="point-"]');
      await expect(points.first()).toContainText(place.phone);
      const atPhone = await points.first().innerText();

      await find(app, 'searchLead').click();
      await searchField(app).fill(place.typed);
      await find(app, 'placeSuggestion').filter({ hasText: place.found }).click();
      await expect(find(app, 'searchLead').locator('input')).toHaveValue(new RegExp(place.found));
      // The noted text came from innerText, so the comparison must use it as well. The default,
      // textContent, has no line breaks from the layout and could differ at once, before the list
      // has changed.
      await expect(points.first()).not.toHaveText(atPhone, { useInnerText: true });
      const nearest = await points.first().innerText();

      // A drag alone isn't expected to change the list; the button then searches the area now in
      // view.
      await drag(page, find(app, 'pointsMap'), 0, 150);
      await find(app, 'btnSearchArea').click();
      await expect(points.first()).not.toHaveText(nearest, { useInnerText: true });
      await points.first().click();
      await expect(find(app, 'btnCollectHere')).toBeVisible();
    });
  });
}
