import { expect } from '@playwright/test';
import { find, openApp, openTab, reopen, sandboxState, steer, test, VISITS } from './phone';

const WORDS = {
  en: { men: 'Men', offers: 'Offers' },
  ar: { men: 'رجال', offers: 'العروض' },
} as const;

for (const { root, lang, country } of VISITS) {
  const words = WORDS[lang];

  test(`${root} in ${lang}: the Shop tab opens the categories of a department, and the offers`, async ({
    page,
  }) => {
    const app = await openApp(page, { country, lang });
    await expect(app.getByTestId('cBanner')).toBeVisible();
    await openTab(app, 'Shop');
    // The previous tab is still there while the Shop tab renders for the first time.
    const inFront = app.locator(':not([inert] *)');
    const department = (name: string) =>
      app
        .getByRole('tab', { name: new RegExp(`^${name}`) })
        .and(inFront)
        .filter({ visible: true });
    await department(words.men).click();
    await expect(department(words.men)).toHaveAttribute('aria-selected', 'true');
    await find(app, /^banner-znmen-clothing/)
      .first()
      .click();
    await expect(find(app, /^product_/).first()).toBeVisible();

    await find(app, 'toBackArrow').last().click();
    await department(words.offers).click();
    await expect(find(app, 'txtToolbarTitle')).toHaveText(words.offers);
    await expect(find(app, /^product-/).first()).toBeVisible();
  });

  if (root === 'broadleaf') {
    test(`${root} in ${lang}: the search page lists the departments that editors have put on the open page, each with a menu`, async ({
      page,
    }) => {
      const app = await openApp(page, { country, lang });
      await app.getByRole('tab', { name: new RegExp(`^${words.men}`) }).click();
      await find(app, 'tiSearchInput').first().click({ force: true });
      const department = (name: string) =>
        find(app, /^Department\d/).and(app.getByRole('button', { name, exact: true }));
      await expect(department(words.offers)).toBeVisible();
      await department(words.men).click();
      await expect(find(app, 'txtToolbarTitle')).toHaveText(words.men);
      await expect(find(app, 'btnNavigationRow').first()).toBeVisible();
      await find(app, 'menuBanner').first().click();
      await expect(find(app, /^product_/).first()).toBeVisible();
    });
  }

  test(`${root} in ${lang}: a page that editors publish while the app runs is shown, and its products open`, async ({
    page,
  }) => {
    const app = await openApp(page, { country, lang });
    await expect(app.getByTestId('cBanner')).toBeVisible();
    await steer(page, 'content', { switches: { edition: 'every component' } });
    await app.getByRole('tab', { name: new RegExp(`^${words.men}`) }).click();

    // A mark on a picture opens its product.
    const list = app.getByTestId('contentPage').filter({ visible: true });
    const mark = find(app, 'slot-Slot4').locator('[aria-expanded=false]').first();
    await expect(async () => {
      await list.evaluate((element) => element.scrollBy(0, 300));
      await expect(mark).toBeAttached({ timeout: 200 });
    }).toPass();
    await mark.click();
    await find(app, 'hotspotProduct').click();
    await expect(find(app, 'toBackArrow').last()).toBeVisible();

    // Events are sent beside the page.
    const readEvents = async () => (await sandboxState(page)).events.map(({ kind }) => kind);
    await expect.poll(readEvents).toContain('BannerViewed');
  });

  test(`${root} in ${lang}: the last chosen department is selected and visible after a restart, and in the Shop tab`, async ({
    page,
  }) => {
    const app = await openApp(page, { country, lang, concept: 'pellan' });
    const departments = find(app, 'viwDepartmentMenu').getByRole('tab');
    const selectedDepartment = departments.and(app.locator('[aria-selected=true]'));
    // Each department has its own page. The tour of the account comes at a later launch.
    for (const department of [departments.nth(1), departments.last()]) {
      await department.click();
      await expect(department).toHaveAttribute('aria-selected', 'true');
      await expect(find(app, 'contentPage')).toBeVisible();
    }
    await expect(app.getByTestId('accountOnboarding')).toHaveCount(0);
    const name = await selectedDepartment.innerText();

    await reopen(page);
    await expect(selectedDepartment).toHaveText(name);
    await expect(selectedDepartment).toBeInViewport({ ratio: 0.9 });
    await openTab(app, 'Shop');
    await expect(selectedDepartment).toHaveText(name);
    await expect(selectedDepartment).toBeInViewport({ ratio: 0.9 });
  });
}

test('a banner that expands moves to the top of the page', async ({ page }) => {
  const app = await openApp(page, { country: 'kw', lang: 'en' });
  await expect(app.getByTestId('cBanner')).toBeVisible();
  await steer(page, 'content', { switches: { edition: 'every component' } });
  await app.getByRole('tab', { name: /^Men/ }).click();

  const list = app.getByTestId('contentPage').filter({ visible: true });
  const banner = find(app, /^banner-/)
    .and(app.locator('[aria-expanded]'))
    .first();
  await expect(async () => {
    await list.evaluate((element) => element.scrollBy(0, 300));
    await expect(banner).toBeInViewport({ timeout: 200 });
  }).toPass();
  const top = () => banner.evaluate((element) => element.getBoundingClientRect().top);
  expect(await top()).toBeGreaterThan(300);
  await banner.press('Enter');
  await expect(banner).toHaveAttribute('aria-expanded', 'true');
  await expect.poll(top).toBeLessThan(250);
});

test('a web page inside the content may redirect to another address, and its links open in the app', async ({
  page,
}) => {
  const app = await openApp(page, { country: 'kw', lang: 'en' });
  const list = app.getByTestId('contentPage');
  await expect(list).toBeVisible();
  await steer(page, 'content', { switches: { edition: 'every component' } });
  const { protocol, hostname, port } = new URL(page.url());
  const movedPage = `${protocol}//${hostname}:${Number(port) + 1000}/pages/shop/kw/en/moved`;
  const data = { staticWebUrls: { 'staticWebContent-sizes': movedPage } };
  expect((await page.request.patch('/svc/commerce/config', { data })).ok()).toBe(true);
  await reopen(page);

  const frame = app.getByTestId('staticWebContent');
  await expect(async () => {
    await list.evaluate((element) => element.scrollBy(0, element.scrollHeight));
    await expect(frame).toBeVisible({ timeout: 200 });
  }).toPass();
  const web = frame.contentFrame();
  await expect(web.getByRole('table')).toBeVisible();
  // The frame is as high as its page, which is longer than the screen. Browsers render only what is near the screen.
  await expect(async () => {
    await frame.scrollIntoViewIfNeeded();
    expect((await frame.boundingBox())?.height).toBeGreaterThan(1000);
  }).toPass();
  await expect(find(app, 'toBackArrow')).toHaveCount(0);

  await web.getByRole('link').first().click();
  await expect(find(app, 'toBackArrow')).toBeVisible();
});
