/*
 * Drives the account section of the app in a browser and compares what the screen shows with what
 * the sandbox back end holds. The long test runs once for each entry of VISITS and is one session:
 * the contact form as a guest, then sign-in, then collection store, profile and password, so the
 * later steps depend on the sign-in before them. The remaining tests delay the loyalty answer and
 * watch the wallet card while the member card is still on its way.
 */
import { expect } from '@playwright/test';
import {
  add,
  COUNTRY,
  find,
  LAYLA,
  openApp,
  openTab,
  PASSWORD,
  sandboxState,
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
      await find(app, row('contact-?us')).click();
      const shop = app.frameLocator('[data-testid=webPage]');
      // The wait for the popup has to start before the click. A popup that opened between the
      // click and a later wait would be missed, and the test would hang until its timeout.
      const outside = page.waitForEvent('popup');
      await shop.locator('a[href$="careers"]').click();
      // This page can't be shown in a frame, so it opens in the browser.
      await (await outside).waitForURL(/careers/);
      await (await outside).close();
      await shop.locator('a[href^="tel:"]').click();
      // The dialog belongs to the app, outside the embedded page, so it is looked up in app and
      // not in shop.
      await app.getByRole('alertdialog').getByRole('button').first().click();
      await shop.locator('a[href$="write-to-us"]').click();

      await find(app, 'txt_fullName').fill('Mona Said');
      await find(app, 'txt_email').fill('mona@shopper.example');
      await find(app, 'txtMobileNumber').fill(NUMBERS[root][0]);
      // Sent without any feedback text. The form has to point at that field and keep what was
      // already typed, which the name stands for.
      await submit(app);
      await expect(find(app, /^errFeedback$/i)).toBeVisible();
      await expect(find(app, 'txt_fullName')).toHaveValue('Mona Said');
    });

    await openTab(app, 'MyAccount');
    await find(app, 'btnSignIn').click();
    await signIn(app, LAYLA[root]);
    await test.step('a store for collection', async () => {
      await find(app, 'tile_/AddressBook').click();
      await expect(find(app, /^address_/).first()).toBeVisible();
      await find(app, 'storesTab').click();
      await find(app, 'btnStore_ZENTO').click();
      await find(app, 'btnSelectStoreButton').first().click();
      await find(app, 'btnCollectorSubmit').click();
      await expect(find(app, 'store_ZENTO')).toContainText(/:/);
    });

    await openTab(app, 'MyAccount');
    await test.step('the shopper’s details', async () => {
      await find(app, row('Settings')).click();

      await find(app, row('PersonalInformation')).click();
      // A digit in the first name is refused, so the form stays open with an error and the next
      // values go into the same form.
      await find(app, 'txtFirstName').fill('Layla 2');
      await submit(app);
      await expect(find(app, /^errFirstName$/i)).toBeVisible();
      // The press may still be waiting for the latest profile.
      await expect(find(app, 'btnIsSubmitButton')).toBeEnabled();
      await find(app, 'txtFirstName').fill('ليلى');
      await find(app, /^btnFemale$/i).click();
      const [number, whole] = NUMBERS[root];
      await find(app, 'txtMobileNumber').fill(number);
      await submit(app);

      // The new number is saved only after its code was entered.
      await expect(find(app, 'txtCode1')).toBeVisible();
      // Takes the five digits at the very end of the first message addressed to the full number,
      // so a text ending in "48213" gives "48213". It gives undefined while there is no such
      // message, which is why the poll below runs before the code is typed.
      const codeFor = async () =>
        /\d{5}$/.exec((await sandboxState(page)).messages.find(({ to }) => to === whole)?.text ?? '')?.[0];
      await expect.poll(codeFor).toBeTruthy();
      await find(app, 'txtCode1').fill((await codeFor())!);
      await submit(app);
      await expect(find(app, row('ChangePassword'))).toBeVisible();
      const me = async () => (await sandboxState(page)).people.find(({ email }) => email === LAYLA[root]);
      // The save reaches the back end some time after the press, hence the poll. Checking with
      // toContain accepts the number with or without a country code in front of it.
      await expect.poll(async () => (await me())?.mobile).toContain(number);
      // Opening the form once more shows that the app itself now has the new values, not just the
      // back end.
      await find(app, row('PersonalInformation')).click();
      await expect(find(app, 'txtMobileNumber')).toHaveValue(number);
      await expect(find(app, 'txtFirstName')).toHaveValue('ليلى');
      await find(app, 'toBackArrow').click();

      await find(app, row('ChangePassword')).click();
      // The first attempt has a wrong old password and a valid new one. Both new fields must
      // survive the refusal, because the second attempt fills in the old password alone.
      await find(app, 'txtOldPassword').fill('Wrong2024');
      await find(app, 'txtEnterPassword').fill('Another2025!');
      await find(app, 'txtRepeatPassword').fill('Another2025!');
      await submit(app);
      await expect(find(app, /^errOld$/i)).toBeVisible();
      await expect(find(app, 'txtEnterPassword')).toHaveValue('Another2025!');
      await find(app, 'txtOldPassword').fill(PASSWORD);
      await submit(app);
      await expect(find(app, row('ChangePassword'))).toBeVisible();
    });
  });
}

for (const [root, country] of Object.entries(COUNTRY)) {
  test(`a card that loads late doesn’t move the others, ${root}`, async ({ page }) => {
    const app = await openApp(page, { country, lang: 'en' });
    await openTab(app, 'MyAccount');
    await find(app, 'btnSignIn').click();
    const path = root === 'hybris' ? '/current/loyalty' : '/loyalty/member';
    // The delay has to be in place before the sign-in, since the loyalty request follows from it.
    // With failure 'none' the answer is late but still good.
    await add(page, 'faults', { path, times: 9, delay: 1500, failure: 'none' });
    await signIn(app, 'withoutbenefits@shopper.example');
    const wallet = find(app, 'btnWalletCard');
    await expect(wallet).toBeInViewport();
    // Measured while the member card is still missing. The comparison after it has loaded covers
    // position and size exactly, so a shift of a single pixel fails.
    const place = await wallet.boundingBox();
    await expect(find(app, 'memberCard')).toBeVisible();
    expect(await wallet.boundingBox()).toEqual(place);
  });
}

test('a card that moves the others takes no press that was meant for them', async ({ page }) => {
  const app = await openApp(page, { country: COUNTRY.hybris, lang: 'en' });
  await openTab(app, 'MyAccount');
  await find(app, 'btnSignIn').click();
  await add(page, 'faults', { path: '/current/loyalty', times: 9, delay: 6000, failure: 'none' });
  await signIn(app, 'withoutbenefits@shopper.example');
  const wallet = find(app, 'btnWalletCard');
  await expect(wallet).toBeInViewport();
  // Runs inside the page, because the moment to look at is too short for separate calls from the
  // test. It checks the wallet's top edge on every frame until it moves, waits 100 ms more, and
  // asks what now lies 20 px inside the wallet's old corner. The result is null when the element
  // there is not part of the member card, so a press aimed at the wallet would not reach that
  // card.
  const pressedCard = await wallet.evaluate(async (card) => {
    const { x, y } = card.getBoundingClientRect();
    while (card.getBoundingClientRect().y === y) await new Promise(requestAnimationFrame);
    await new Promise((resolve) => setTimeout(resolve, 100));
    return document.elementFromPoint(x + 20, y + 20)?.closest('[data-testid=memberCard]');
  });
  expect(pressedCard).toBeNull();
  // Later the card does take presses. Without this step, a card that ignores them for good would
  // pass too.
  await find(app, 'memberCard').click();
  await expect(wallet).toBeHidden();
});
