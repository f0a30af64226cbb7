/*
 * Tests what surrounds shopping: a waiting room, customer care, a survey, the account tour and the
 * consent to data processing. Settings of the shop are published before the app opens, while steer
 * and add change the sandbox's behaviour during a test. The sandbox's record of requests shows
 * what the app has asked for, and reopen starts the app again to see what it remembers.
 */
import { expect, type Page } from '@playwright/test';
import {
  add,
  find,
  openApp,
  openRoute,
  openTab,
  reopen,
  sandboxState,
  signIn,
  signInAs,
  steer,
  test,
  VISITS,
} from './phone';

/** Editors change the shop before the app starts. */
async function publish(page: Page, settings: object): Promise<void> {
  // Must come before the change of settings. page.request shares its cookies with the browser
  // context, so both calls and the app opened later belong together. A refused change fails here
  // and not later in the test.
  await page.request.get('/svc/visit');
  expect((await page.request.patch('/svc/commerce/config', { data: settings })).ok()).toBe(true);
}

/** The stored number of app starts. */
const launches = (page: Page) =>
  page.evaluate(
    () => Object.entries(localStorage).find(([key]) => key.endsWith('ACCOUNT_TOUR_LAUNCHES'))?.[1],
  );

/**
 * The roots have separate accounts: for any root but hybris, '.kw' is added to the name.
 */
const shopperOf = (root: string, name: string) => `${name}${root === 'hybris' ? '' : '.kw'}@shopper.example`;

for (const { root, lang, country } of VISITS) {
  const isArabic = lang === 'ar';

  test(`a busy shop shows a queue before its home page, ${root} ${lang}`, async ({ page }) => {
    const pages = ['home'];
    await publish(page, {
      shouldShowQueueItVirtualWaitingRoom: true,
      queueItPages: { ios: pages, android: pages },
    });
    await steer(page, 'waitingRoom', { switches: { room: 'lets nobody in' } });
    const app = await openApp(page, { country, lang });
    const room = app.frameLocator('dialog iframe');
    await expect(room.getByText(isArabic ? 'أمامك:' : 'Before you:')).toBeVisible();
    const isHomeAsked = async () =>
      (await sandboxState(page)).requests.some(({ path }) => /department$/i.test(path));
    // Asked once, while the queue is on the screen: the home page must not have been requested
    // behind it. After admission, the same function is polled until it has.
    expect(await isHomeAsked()).toBe(false);
    await steer(page, 'waitingRoom', { switches: { room: 'has a queue' } });
    await expect(app.locator('dialog')).toHaveCount(0);
    await expect.poll(isHomeAsked).toBe(true);
  });

  test(`a shopper talks to customer care and answers a survey, ${root} ${lang}`, async ({ page }) => {
    const app = await openApp(page, { country, lang });
    await signInAs(app, shopperOf(root, 'layla'));
    await expect(app.getByTestId('btnIsSubmitButton')).toHaveCount(0);
    await openRoute(app, 'productSearch', { searchCriteria: { query: 'dress' } });
    await find(app, 'btnLiveChat').click();
    const chat = app.frameLocator('dialog iframe');
    await expect(chat.getByText(/Hello Layla/)).toBeVisible();
    await chat.getByRole('textbox').fill('Where is my parcel?');
    await chat.getByRole('button', { name: 'Send' }).click();
    // Plays the part of customer care: the answer is added in the sandbox and must then appear in
    // the open chat.
    await add(page, 'chats', { chat: 'C1', text: 'At your door.' });
    await expect(chat.getByText('At your door.')).toBeVisible();
    await chat.getByRole('button', { name: 'Close' }).click();
    await expect(app.locator('dialog')).toHaveCount(0);

    await openTab(app, 'MyAccount');
    const pages = new URL(page.url());
    // The survey is served on a port 1000 above the app's, so port 4000 leads to 5000. Only this
    // copy of the address is changed.
    pages.port = String(Number(pages.port) + 1000);
    const url = `${pages.origin}/pages/survey?lang=${lang}`;
    // The first answer is lost on purpose. The survey must survive its alert, so that the same
    // button can send the answer again; the second alert then leads back to the account.
    await steer(page, 'survey', { switches: { answers: 'are lost' } });
    await openRoute(app, 'myAccountStack', { screen: 'survey', params: { url } });
    const survey = app.frameLocator('[data-testid=survey]');
    await survey.getByRole('button').click();
    await app.locator('dialog.alert button').click();
    await steer(page, 'survey', { switches: { answers: 'are kept' } });
    await survey.getByRole('button').click();
    await app.locator('dialog.alert button').click();
    await expect(find(app, 'tile_Reviews')).toBeVisible();
  });

  test(`the third launch shows the tour of the account, ${root} ${lang}`, async ({ page }) => {
    const app = await openApp(page, { country, lang });
    for (let launch = 1; launch < 3; launch += 1) {
      // Each start must be stored before the next one, or it might not count. The values are
      // texts, '1' and then '2', and the second reopen is the third launch.
      await expect.poll(() => launches(page)).toBe(String(launch));
      await reopen(page);
    }
    const next = app.getByTestId('btnNextPage');
    // The names only tell the reader which pages are passed. Three presses are needed, after which
    // the button must be gone.
    for (const _ of ['orders', 'addresses', 'signing in']) await next.click();
    await expect(next).toHaveCount(0);
  });
}

for (const { root, lang, country } of [
  { root: 'hybris', lang: 'ar', country: 'sa' },
  { root: 'broadleaf', lang: 'en', country: 'kw' },
]) {
  test(`a shopper who agrees to the processing of personal data isn’t asked again, ${root} ${lang}`, async ({
    page,
  }) => {
    await publish(page, { showPdplConfigConsentPopup: true });
    const app = await openApp(page, { country, lang });
    await openTab(app, 'MyAccount');
    await find(app, 'btnSignIn').click();
    await signIn(app, shopperOf(root, 'newcomer'));
    // With hybris, a newcomer has one more button to press after signing in before the consent
    // appears.
    if (root === 'hybris') await find(app, 'btnSignUp').click();
    const agree = find(app, 'btnAgree');
    await expect(agree).toBeDisabled();
    await find(app, 'chkConsent').click();

    // The first attempt fails on purpose. The button must become usable again, so that the second
    // press can succeed once the failure is switched off.
    await steer(page, root === 'hybris' ? 'commerce' : 'broadleaf', { failure: 'error' });
    await agree.click();
    await expect(agree).toBeEnabled();
    await steer(page, root === 'hybris' ? 'commerce' : 'broadleaf', { failure: 'none' });
    await agree.click();
    await expect(agree).toHaveCount(0);

    // The sandbox also keeps requests from before the restart, so only later ones may count. This
    // compares the test's clock with the sandbox's times.
    const since = Date.now();
    await reopen(page);
    await openTab(app, 'MyAccount');
    const isKnown = async () =>
      (await sandboxState(page)).requests.some(
        ({ at, method, path }) =>
          at > since && method === 'GET' && /users\/current$|customers\/\d+$/.test(path),
      );
    // Without this wait, the last check would prove nothing: the button is also absent while the
    // app doesn't know the shopper yet.
    await expect.poll(isKnown).toBe(true);
    await expect(find(app, 'txtGreeting')).toContainText('Omar');
    await expect(agree).toHaveCount(0);
  });
}
