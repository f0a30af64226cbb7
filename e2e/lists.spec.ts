/*
 * Follows favourites and lists through the shop: marking as a guest, signing in, naming and
 * renaming a list, moving a product into the basket and back, and sharing. The roots place their
 * lists differently, so the tests branch on `root` for the way there and share the rest. Locators
 * are narrowed to the current tab, sheet or picker, because the same test ids occur in several of
 * them.
 */
import { expect, type Frame } from '@playwright/test';
import { special } from '../sandbox/catalogue/catalogue';
import {
  add,
  COUNTRY,
  find,
  findProduct,
  openApp,
  openTab,
  reopen,
  signIn,
  signInAs,
  steer,
  test,
  VISITS,
} from './phone';

const { standard } = special;
/**
 * `full` is part of the message shown when a list of that name already exists.
 */
const WORDS = {
  en: { list: 'For the table', renamed: 'For us', full: 'already have a list' },
  ar: { list: 'للمائدة', renamed: 'لنا', full: 'لديك قائمة' },
};
/**
 * The back end to steer for a failing basket, by root.
 */
const SERVICE = { hybris: 'commerce', broadleaf: 'broadleaf' };

/** Rows of the list on the current tab. Lists on other tabs still exist. */
const rowsOf = (app: Frame) =>
  find(app, 'listedProducts')
    .last()
    .getByTestId(/^listed_/);

const heartOf = (app: Frame) => find(app, /^heart_/).first();

for (const { root, lang, country } of VISITS) {
  const words = WORDS[lang];
  const name = standard.name[lang];

  test(`${root} in ${lang}: a product that a guest marks is a favourite after the sign-in, and goes from a list into the basket`, async ({
    page,
  }) => {
    const app = await openApp(page, { country, lang });
    const tile = await findProduct(app, name);
    // The heart is pressed before the sign-in, so the check after it shows that the guest's mark
    // was carried over to the account.
    await heartOf(app).click();
    await signIn(app, 'layla@shopper.example');
    await expect(heartOf(app)).toHaveAttribute('aria-checked', 'true');

    await tile.click();
    // Both conditions must hold for the same element: the test id alone could also match the
    // button of another product.
    await find(app, 'btnSaveToList').and(app.getByRole('button', { name })).click();
    await app.getByTestId('listPicker').getByTestId('btnNewList').click();
    // This shopper already has a list called Summer, so the name is refused. The sheet stays open,
    // and the next name is typed into the same field.
    await app.getByTestId('txtListName').fill('Summer');
    await app.getByTestId('btnListName').click();
    await expect(app.getByText(words.full)).toBeVisible();
    await app.getByTestId('txtListName').fill(words.list);
    await app.getByTestId('btnListName').click();
    await expect(app.getByTestId(`pickList_${words.list}`)).toHaveAttribute('aria-checked', 'true');
    await app.getByTestId('btnListsDone').click();

    await openTab(app, root === 'hybris' ? 'Favourites' : 'MyList');
    // In hybris the tab opens on the favourites, and the lists lie one press further. In broadleaf
    // the tab leads to them directly.
    if (root === 'hybris') {
      await expect(rowsOf(app).first()).toContainText(name);
      await find(app, 'btnNavigationRow').click();
    }
    await find(app, `list_${words.list}`).click();
    await expect(rowsOf(app)).toHaveCount(1);
    await find(app, 'dotsButton').click();
    await app.getByTestId('listOptions').getByTestId('txtListName').fill(words.renamed);
    await app.getByTestId('listOptions').getByTestId('btnListName').click();
    await expect(app.getByTestId('listOptions')).toBeHidden();

    // A failed move must show an alert and leave the product in the list. The service has to work
    // again before the second press, which is the one that moves it.
    await steer(page, SERVICE[root], { failure: 'error' });
    await rowsOf(app).getByTestId('btnAddToBasket').click();
    await expect(find(app, 'toast').and(app.getByRole('alert'))).toBeVisible();
    await steer(page, SERVICE[root], { failure: 'none' });
    await expect(rowsOf(app)).toHaveCount(1);
    await rowsOf(app).getByTestId('btnAddToBasket').click();
    await expect(find(app, 'bBrowseProducts')).toBeVisible();
    await openTab(app, 'Basket');
    const line = find(app, /^line_/).filter({ hasText: name });
    // The product leaves the basket for the favourites, which the heart confirms after the
    // restart.
    await line.getByTestId('toFavourite').click();
    await expect(line).toHaveCount(0);

    await reopen(page);
    await findProduct(app, name);
    await expect(heartOf(app)).toHaveAttribute('aria-checked', 'true');
  });
}

for (const root of ['hybris', 'broadleaf'] as const) {
  test(`${root}: a new list is visible even if the page was scrolled`, async ({ page }) => {
    const app = await openApp(page, { country: COUNTRY[root], lang: 'en' });
    await signInAs(app, 'layla@shopper.example');
    await openTab(app, root === 'hybris' ? 'Favourites' : 'MyList');
    if (root === 'hybris') await find(app, 'btnNavigationRow').click();
    await expect(find(app, 'list_Summer')).toBeInViewport();
    // The second round matters most: the first one leaves the page scrolled down, and the new list
    // must come into view even so.
    for (const name of ['Zoo', 'Garden']) {
      await find(app, 'btnNewList').click();
      await app.getByTestId('newListSheet').getByTestId('txtListName').fill(name);
      await app.getByTestId('newListSheet').getByTestId('btnListName').click();
      // A ratio of 1 demands that the whole row is in view, not just an edge of it.
      await expect(find(app, `list_${name}`)).toBeInViewport({ ratio: 1 });
      // The wheel scrolls whatever is under the pointer, so the pointer is moved over the lists
      // first.
      await find(app, 'myLists').hover();
      await page.mouse.wheel(0, 600);
      // This proves that the page really has scrolled. Without it, the next round could pass on a
      // page that never moved.
      await expect(find(app, `list_${name}`)).not.toBeInViewport();
    }
  });
}

test('hybris: the receiver of a shared list can copy it into another list', async ({ page, context }) => {
  const app = await openApp(page, { country: COUNTRY.hybris, lang: 'en' });
  await signInAs(app, 'layla@shopper.example');
  await openTab(app, 'Favourites');
  await find(app, 'btnNavigationRow').click();
  await find(app, 'list_Gifts').click();
  await expect(rowsOf(app)).toHaveCount(2);
  // The permissions are needed to read the address back from the clipboard, and are granted before
  // the button that copies it is pressed.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await find(app, 'btnShareList').click();
  await expect(find(app, 'toast')).toContainText('copied');
  const address = await page.evaluate(() => navigator.clipboard.readText());
  expect(address).toMatch(/^https?:.*\/mylist\/\w+$/);

  // Only the path is passed on, so the link is opened as one of the shop's own, whatever host the
  // copied address names.
  await add(page, 'links', { url: new URL(address).pathname });
  await expect(rowsOf(app)).toHaveCount(2);
  await find(app, 'btnAddAddress').click();
  await app.getByTestId('pickList_Later').click();
  // The message about the copied address may still be on the screen, so the newest one is checked.
  await expect(find(app, 'toast').last()).toContainText('Later');
});
