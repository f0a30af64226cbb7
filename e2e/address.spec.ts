/*
 * Checks how a delivery area is chosen, by list, by map pin or by saved address, and what follows
 * from it: the delivery day, the badge for fast delivery and the area strip. Tests steer the
 * sandbox services and the simulated phone to make requests fail or to place the shopper
 * somewhere, then read the account back through sandboxState. Opening the app a second time on the
 * same page stands for a restart, so whatever is still shown afterwards was remembered. The last
 * test is about the address form's scrolling and focus.
 */
import { expect, type Page } from '@playwright/test';
import { hybrisCode, special } from '../sandbox/catalogue/catalogue';
import {
  allQuiet,
  chooseArea,
  find,
  findProduct,
  LAYLA,
  need,
  openApp,
  openRoute,
  openTab,
  sandboxState,
  signInAs,
  steer,
  areaStrip as strip,
  test,
  VISITS,
} from './phone';

/** An area beside the warehouse, and one that takes a day longer. */
const PLACES = {
  hybris: {
    near: { region: { en: 'Dubai', ar: 'دبي' }, area: { en: 'Deira', ar: 'ديرة' } },
    far: {
      code: 'AUH02',
      region: { en: 'Abu Dhabi', ar: 'أبوظبي' },
      area: { en: 'Yas Island', ar: 'جزيرة ياس' },
    },
  },
  broadleaf: {
    near: { region: { en: 'Al Asimah', ar: 'العاصمة' }, area: { en: 'Sharq', ar: 'شرق' } },
    far: { code: 'HAW01', region: { en: 'Hawalli', ar: 'حولي' }, area: { en: 'Salmiya', ar: 'السالمية' } },
  },
};
/**
 * Milliseconds in a day. The pattern below adds two or three of them to the current time and keeps
 * the UTC day of the month, so two days after 30 April it looks for 2. The space after the number
 * keeps 2 from matching 21.
 */
const DAY = 24 * 60 * 60 * 1000;
/** The text with a product's delivery day. */
const arrival = (days: 2 | 3): RegExp =>
  new RegExp(`(Delivery on|التوصيل يوم) \\S+ ${new Date(Date.now() + days * DAY).getUTCDate()} `);

/** The shopper's account in the back end. */
const account = async (page: Page, email: string) =>
  (await sandboxState(page)).people.find((person) => person.email === email)!;

for (const { root, lang, country } of VISITS) {
  const { near, far } = PLACES[root];
  const name = special.standard.name[lang];

  test(`${root} in ${lang}: the area chosen on one page sets the delivery day on all pages, also after a restart`, async ({
    page,
  }) => {
    await need(page, 'deliveryEstimates');
    // Declared with let because the restart further down returns a new frame, and the old one must
    // not be used after it.
    let app = await openApp(page, { country, lang });
    await chooseArea(app, near.region[lang], near.area[lang]);
    const tile = await findProduct(app, name);
    await expect(strip(app)).toContainText(near.area[lang]);
    await tile.click();
    await expect(app.getByText(arrival(2))).toBeVisible();

    // The product page stays open while the area changes, so its delivery day has to move from two
    // days to three without the product being opened again.
    await chooseArea(app, far.region[lang], far.area[lang]);
    await expect(app.getByText(arrival(3))).toBeVisible();

    // The restart. No area is chosen after it, so the strip and the delivery day can come only
    // from what was remembered.
    app = await openApp(page, { country, lang });
    await expect(strip(app)).toContainText(far.area[lang]);
    await (await findProduct(app, name)).click();
    await expect(app.getByText(arrival(3))).toBeVisible();
  });

  test(`${root} in ${lang}: an address found on the map is saved and can be chosen for delivery`, async ({
    page,
    context,
  }) => {
    // Permission and position are set before the app opens, so that the map finds them when it
    // asks.
    await context.grantPermissions(['geolocation']);
    // In the far area, some streets from its centre.
    await context.setGeolocation(
      root === 'hybris' ? { latitude: 24.4965, longitude: 54.606 } : { latitude: 29.3345, longitude: 48.076 },
    );
    const email = LAYLA[root];
    const app = await openApp(page, { country, lang });
    await strip(app).waitFor();
    await signInAs(app, email);
    await openRoute(app, 'myAccountStack', { screen: 'myAccountAddressBook' });

    await find(app, 'btnAddAddress').click();
    await find(app, 'btnChangeMapLocationButton').click();
    // The area's name is expected although the position is not its centre: the pin has to be
    // matched to the area around it. The same name must then carry over from the map to the form.
    await expect(find(app, 'txtPinAddress')).toContainText(far.area[lang]);
    await find(app, 'txtConfirmLocationButton').click();
    await expect(find(app, 'txtPinnedAddress')).toContainText(far.area[lang]);

    // The form starts with the name and number of the account.
    await find(app, 'txtFullName').fill('Mona Sayed');
    await expect(find(app, 'txtMobileNumber')).not.toHaveValue('');
    // Empties the number that was filled in from the account to provoke an error. The refused form
    // must keep the address already typed.
    await find(app, 'txtMobileNumber').fill('');
    await find(app, 'txtAddressLine1').fill('Lake View 806');
    await find(app, 'btnSubmit').click();
    await expect(find(app, 'errCellphone')).toBeVisible();
    await expect(find(app, 'txtAddressLine1')).toHaveValue('Lake View 806');
    // The number has to suit the root's country: nine digits for hybris, eight for broadleaf.
    await find(app, 'txtMobileNumber').fill(root === 'hybris' ? '501112233' : '51112233');
    await find(app, 'txtAddressLine2').fill('Gulf Road');
    if (root === 'broadleaf') await find(app, 'txtAddressLine3').fill('4');
    await find(app, 'btnSubmit').click();
    await expect(find(app, /^address_/).filter({ hasText: 'Lake View 806' })).toBeVisible();
    // The back end lists an address as its first line followed by the area code, for example "Lake
    // View 806 (AUH02)". This proves that the pin was saved as a real area and not just as text on
    // the screen.
    expect((await account(page, email)).addresses).toContain(`Lake View 806 (${far.code})`);

    await openTab(app, 'Home');
    await strip(app).click();
    // Limited to the sheet, because the address book opened earlier has an entry with the same
    // kind of id and the same text.
    await app
      .getByTestId('addressSheet')
      .getByTestId(/^address_/)
      .filter({ hasText: 'Lake View 806' })
      .click();
    await expect(strip(app)).toContainText(far.area[lang]);
    expect((await account(page, email)).area).toBe(far.code);
  });
}

// Both directions of two country pairs, ae with sa and kw with bh. The region and area belong to
// the first country of each entry.
for (const [here, there, region, area] of [
  ['ae', 'sa', 'Dubai', 'Deira'],
  ['sa', 'ae', 'Riyadh', 'Al Olaya'],
  ['kw', 'bh', 'Hawalli', 'Salmiya'],
  ['bh', 'kw', 'Capital', 'Seef'],
] as const) {
  test(`the area chosen in ${here} is not used in ${there}`, async ({ page }) => {
    let app = await openApp(page, { country: here, lang: 'en' });
    await chooseArea(app, region, area);
    await findProduct(app, special.storeFulfilled.name.en);
    // The badge has to appear here first. Otherwise its absence in the other country would prove
    // nothing about the area.
    await expect(find(app, 'fastDelivery').first()).toBeVisible();

    app = await openApp(page, { country: there, lang: 'en' });
    await expect(strip(app)).toContainText('Choose your area');
    await findProduct(app, special.storeFulfilled.name.en);
    // A count of zero passes at once on a page that is still loading, so the app has to settle
    // before the badge is looked for.
    await allQuiet(app);
    await expect(find(app, 'fastDelivery')).toHaveCount(0);
  });
}

for (const { lang, region, area } of [
  { lang: 'en', region: 'Jeddah', area: 'Ash Shati' },
  { lang: 'ar', region: 'جدة', area: 'الشاطئ' },
]) {
  test(`sa in ${lang}: a guest’s pin fills in city and area`, async ({ page }) => {
    const app = await openApp(page, { country: 'sa', lang });
    // Sets where the simulated phone is. The place has its English name in both languages, while
    // the checks below expect the names in the language of the app.
    await steer(page, 'phone', { switches: { place: 'Ash Shati' } });
    const code = hybrisCode(special.standard, special.standard.colours[0].id);
    // Opens the product directly, without a delivery area being chosen first, so the region and
    // area in the form can come only from the pin.
    await openRoute(app, 'homeStack', { screen: 'productDetails', initial: false, params: { code } });
    await find(app, 'btnAddToBasketButton').click();
    await find(app, 'btnCheckoutNow').click();
    await find(app, 'btnProceedToCheckoutButton').click();
    await find(app, 'btnCheckoutAsGuest').click();
    await find(app, 'btn_shippingAddress').click();
    await find(app, 'btnChangeMapLocationButton').click();
    await find(app, 'btnLocateMe').click();
    await expect(find(app, 'txtPinAddress')).toContainText(area);
    await find(app, 'txtConfirmLocationButton').click();
    await expect(find(app, 'drpRegion').first()).toContainText(region);
    await expect(find(app, 'drpRegionarea').first()).toContainText(area);
    // The fields may look complete while the position itself was refused, so the error for the
    // latitude is checked separately.
    await expect(find(app, 'errLatitude')).toHaveCount(0);
  });
}

test('areas that fail to load can be requested again, and stay available afterwards', async ({ page }) => {
  const app = await openApp(page, { country: 'ae', lang: 'en' });
  await strip(app).waitFor();
  // Set after the strip has appeared, so that the failure hits the request for the areas and not
  // the start of the app.
  await steer(page, 'commerce', { failure: 'error' });
  await strip(app).click();
  await find(app, 'chooseAreabtnNavigationRow').click();
  await expect(find(app, 'btnRetry')).toBeVisible();
  await steer(page, 'commerce', { failure: 'none' });
  await find(app, 'btnRetry').click();
  await expect(find(app, 'selectRegion Dubai')).toBeVisible();

  // Loaded areas are cached, so a later failure doesn't matter.
  await find(app, 'toBackArrow').last().click();
  await steer(page, 'commerce', { failure: 'error' });
  await strip(app).click();
  await find(app, 'chooseAreabtnNavigationRow').click();
  await expect(find(app, 'selectRegion Dubai')).toBeVisible();
});

test('a field with only its edge in view can be typed in after one press', async ({ page }) => {
  const app = await openApp(page, { country: 'kw', lang: 'en' });
  await strip(app).waitFor();
  await signInAs(app, LAYLA.broadleaf);
  await openRoute(app, 'myAccountStack', { screen: 'myAccountAddressBook' });
  await find(app, 'btnAddAddress').click();
  const street = find(app, 'txtAddressLine2');
  await street.waitFor();
  // Made this low so that the form no longer fits and has to scroll.
  await page.setViewportSize({ width: 390, height: 480 });
  // Climbs to the first ancestor whose content is more than 50 px taller than its visible part,
  // which is the scrolling form. It then scrolls until the field's top is 10 px above the form's
  // lower edge. With the field at 700 and the edge at 480, it scrolls by 230 and the field ends up
  // at 470.
  await street.evaluate((field) => {
    let form = field.parentElement!;
    while (form.scrollHeight <= form.clientHeight + 50) form = form.parentElement!;
    form.scrollTop += field.getBoundingClientRect().top - form.getBoundingClientRect().bottom + 10;
  });
  const { x, y } = (await street.boundingBox())!;
  // Five pixels down is the middle of the 10 px that are in view. A locator's click would scroll
  // the field into view first and so avoid the case.
  await page.mouse.click(x + 40, y + 5);
  // Keys go to whatever has the focus, whereas fill would focus the field itself. The text arrives
  // only if that one press was enough.
  await page.keyboard.type('Gulf Road', { delay: 20 });
  await expect(street).toHaveValue('Gulf Road');
});
