import { expect } from '@playwright/test';
import {
  add,
  COUNTRY,
  LAYLA,
  openApp,
  openTab,
  PASSWORD,
  sandboxState,
  seen,
  signIn,
  submit,
  test,
  VISITS,
} from './phone';

/** A menu row. Editors name some of them differently than the app does. */
const row = (place: string) => new RegExp(`^/?(?:Account)?${place}_btnNavigationRow$`, 'i');

/** A new mobile number of each root's country, and how messages to it are addressed. */
const NUMBERS = { hybris: ['501119988', '+971501119988'], broadleaf: ['51119988', '+96551119988'] } as const;

for (const { root, lang, country } of VISITS) {
  test(`everything about the account, ${root} ${lang}`, async ({ page }) => {
    const app = await openApp(page, { country, lang });
    await openTab(app, 'MyAccount');
    await test.step('the contact page and its form', async () => {
      await seen(app, row('contact-?us')).click();
      const shop = app.frameLocator('[data-testid=webPage]');
      const outside = page.waitForEvent('popup');
      await shop.locator('a[href$="careers"]').click();
      // This page can't be shown in a frame, so it opens in the browser.
      await (await outside).waitForURL(/careers/);
      await (await outside).close();
      await shop.locator('a[href^="tel:"]').click();
      await seen(app, 'btnCancelAlert').click();
      await expect(app.getByTestId('btnCancelAlert')).toBeHidden();
      await shop.locator('a[href$="write-to-us"]').click();

      await seen(app, 'txt_fullName').fill('Mona Said');
      await seen(app, 'txt_email').fill('mona@shopper.example');
      await seen(app, 'txtMobileNumber').fill(NUMBERS[root][0]);
      await submit(app);
      await expect(seen(app, /^errFeedback$/i)).toBeVisible();
      await expect(seen(app, 'txt_fullName')).toHaveValue('Mona Said');
    });

    await openTab(app, 'MyAccount');
    await seen(app, 'btnSignIn').click();
    await signIn(app, LAYLA[root]);
    await test.step('a store for collection', async () => {
      await seen(app, 'tile_/AddressBook').click();
      await expect(seen(app, /^address_/).first()).toBeVisible();
      await seen(app, 'storesTab').click();
      await seen(app, 'btnStore_ZENTO').click();
      await seen(app, 'btnSelectStoreButton').first().click();
      await seen(app, 'btnCollectorSubmit').click();
      await expect(seen(app, 'store_ZENTO')).toContainText(/:/);
    });

    await openTab(app, 'MyAccount');
    await test.step('the shopper’s details', async () => {
      await seen(app, row('Settings')).click();

      await seen(app, row('PersonalInformation')).click();
      await seen(app, 'txtFirstName').fill('Layla 2');
      await submit(app);
      await expect(seen(app, /^errFirstName$/i)).toBeVisible();
      await seen(app, 'txtFirstName').fill('ليلى');
      await seen(app, /^btnFemale$/i).click();
      const [number, whole] = NUMBERS[root];
      await seen(app, 'txtMobileNumber').fill(number);
      await submit(app);

      // The new number is saved only after its code was entered.
      await expect(seen(app, 'txtCode1')).toBeVisible();
      const codeFor = async () =>
        /\d{5}$/.exec((await sandboxState(page)).messages.find(({ to }) => to === whole)?.text ?? '')?.[0];
      await expect.poll(codeFor).toBeTruthy();
      await seen(app, 'txtCode1').fill((await codeFor())!);
      await submit(app);
      await expect(seen(app, row('ChangePassword'))).toBeVisible();
      const me = async () => (await sandboxState(page)).people.find(({ email }) => email === LAYLA[root]);
      await expect.poll(async () => (await me())?.mobile).toContain(number);
      await seen(app, row('PersonalInformation')).click();
      await expect(seen(app, 'txtMobileNumber')).toHaveValue(number);
      await expect(seen(app, 'txtFirstName')).toHaveValue('ليلى');
      await seen(app, 'toBackArrow').click();

      await seen(app, row('ChangePassword')).click();
      await seen(app, 'txtOldPassword').fill('Wrong2024');
      await seen(app, 'txtEnterPassword').fill('Another2025!');
      await seen(app, 'txtRepeatPassword').fill('Another2025!');
      await submit(app);
      await expect(seen(app, /^errOld$/i)).toBeVisible();
      await expect(seen(app, 'txtEnterPassword')).toHaveValue('Another2025!');
      await seen(app, 'txtOldPassword').fill(PASSWORD);
      await submit(app);
      await expect(seen(app, row('ChangePassword'))).toBeVisible();
    });
  });
}

for (const [root, country] of Object.entries(COUNTRY)) {
  test(`a card that loads late doesn’t move the others, ${root}`, async ({ page }) => {
    const app = await openApp(page, { country, lang: 'en' });
    await openTab(app, 'MyAccount');
    await seen(app, 'btnSignIn').click();
    const path = root === 'hybris' ? '/current/loyalty' : '/loyalty/member';
    await add(page, 'faults', { path, times: 9, delay: 1500, failure: 'none' });
    await signIn(app, 'withoutbenefits@shopper.example');
    const wallet = seen(app, 'btnWalletCard');
    await expect(wallet).toBeInViewport();
    const place = await wallet.boundingBox();
    await expect(seen(app, 'memberCard')).toBeVisible();
    expect(await wallet.boundingBox()).toEqual(place);
  });
}
