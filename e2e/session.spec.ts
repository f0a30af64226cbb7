import { expect, type Frame, type Page } from '@playwright/test';
import {
  add,
  allQuiet,
  find,
  openApp,
  openRoute,
  openSignIn,
  PASSWORD,
  reopen,
  sandboxState,
  signIn,
  signInAs,
  steer,
  storeOf,
  submit,
  test,
  VISITS,
} from './phone';
import { storedTexts } from './storedTexts';

const TEXTS = {
  en: { verify: 'Verify', verified: '(verified)', goodbye: /being deleted/ },
  ar: { verify: 'تحقّق', verified: '(تم التأكيد)', goodbye: /جارٍ حذف حسابك/ },
};

/** A mobile number of each root's country, and its dialling code. */
const NUMBERS = { ae: ['501112233', '+971'], kw: ['51112233', '+965'] } as const;

/** Whether a profile has loaded since then, which needs the shopper's token. */
async function profileLoads(page: Page, since: number): Promise<boolean> {
  const { requests } = await sandboxState(page);
  const isProfile = /users\/current$|api\/customer\/customers\/\d+$/;
  // The app also sends data of the shopper to this address, possibly late.
  return requests.some(
    ({ at, method, path, status }) =>
      at >= since && method === 'GET' && status === 200 && isProfile.test(path),
  );
}

/** Expects that the sign-in has closed and the shopper's profile loads. */
async function expectSignedIn(page: Page, app: Frame, since = 0): Promise<void> {
  await expect(app.getByTestId('btnIsSubmitButton')).toHaveCount(0);
  await expect.poll(() => profileLoads(page, since)).toBe(true);
}

async function lastMessage(page: Page, receiver: string): Promise<string> {
  const { messages } = await sandboxState(page);
  return messages.find(({ to }) => to === receiver)?.text ?? '';
}

/** Collects the log and the analytics events. */
function logAndEvents(page: Page): () => Promise<string> {
  const log: string[] = [];
  page.on('console', (message) => log.push(message.text()));
  return async () => {
    // Analytics events are sent after more important requests.
    const kinds = async () => (await sandboxState(page)).events.map(({ kind }) => kind);
    await expect.poll(kinds).toContain('UpdateUserInfo');
    return JSON.stringify([log, (await sandboxState(page)).events]);
  };
}

/** Every token that the app has received so far, from either back end. */
function tokensReceived(page: Page): () => Promise<string[]> {
  const answers: Promise<string>[] = [];
  page.on('response', (response) => {
    if (/token|exchange/.test(response.url())) answers.push(response.text().catch(() => ''));
  });
  return async () => {
    const text = (await Promise.all(answers)).join().replaceAll('\\', '');
    return [...text.matchAll(/"(?:access|refresh)_?token":"([^"]+)"/gi)].map(([, token]) => token);
  };
}

const signOut = async (app: Frame): Promise<void> =>
  (await storeOf(app)).evaluate(
    ({ dispatch }) =>
      new Promise<void>((resolve) =>
        dispatch({ type: 'User/LOGOUT_USER', payload: { callback: () => resolve() } }),
      ),
  );

const BACK_ENDS = ['commerce', 'broadleaf'];
const slowDown = (page: Page, delay: number) =>
  Promise.all(BACK_ENDS.map((service) => steer(page, service, { delay })));

for (const { root, lang, country } of VISITS) {
  const visit = `${root} in ${lang}`;
  const texts = TEXTS[lang];
  const [mobile, dialling] = NUMBERS[country];

  test(`${visit}: a guest signs up with a confirmed number and is still signed in after a reload`, async ({
    page,
  }) => {
    const readLogAndEvents = logAndEvents(page);
    const app = await openApp(page, { country, lang });
    await openSignIn(app);
    expect(await profileLoads(page, 0)).toBe(false);

    await app.getByTestId('btnSignUpNow').click();
    const email = `noor+${lang}@shopper.example`;
    await app.getByTestId('txtFullName').fill(lang === 'ar' ? 'نور السالم' : 'Noor Al Salem');
    await app.getByTestId('txtEmail').last().fill(email);
    await app.getByTestId('txtEnterPassword').fill(`${PASSWORD}!`);
    await app.getByTestId('txtMobileNumber').fill(mobile);
    await app.getByTestId('chkConsent').click();
    await submit(app);
    await expect(app.getByTestId('errMobilenumber')).toBeVisible();

    await app.getByRole('button', { name: texts.verify }).click();
    await expect(app.getByTestId('txtCode1')).toBeFocused();
    const code = /\d{5}$/.exec(await lastMessage(page, dialling + mobile))?.[0] ?? '';
    await page.keyboard.type(code);
    await submit(app);

    await expect(app.getByText(texts.verified)).toBeVisible();
    await submit(app);
    await expectSignedIn(page, app);
    const { people } = await sandboxState(page);
    expect(people).toContainEqual(expect.objectContaining({ email, mobile: dialling + mobile }));

    const since = Date.now();
    await reopen(page);
    await expectSignedIn(page, app, since);
    const text = await readLogAndEvents();
    expect([email, mobile, PASSWORD].filter((secret) => text.includes(secret))).toEqual([]);
  });

  test(`${visit}: a shopper signs in, deletes the account and is a guest again`, async ({ page }) => {
    const app = await openApp(page, { country, lang });
    await openSignIn(app);
    const email = 'layla@shopper.example';
    await signIn(app, email, 'guess12');
    await expect(app.getByTestId('errForm')).toBeVisible();
    if (root === 'hybris') await app.getByRole('alertdialog').getByRole('button').click();
    await signIn(app, email);
    await expectSignedIn(page, app);

    await openRoute(app, 'myAccountStack', { screen: 'deleteMyAccount', initial: false });
    await app.getByTestId('txtPassword').fill(PASSWORD);
    await app.getByTestId('deletionReason').click();
    await app.getByTestId('lbl+PRIVACY').click();
    await app.getByTestId('chkDeletion').click();
    await app.getByTestId('btnDeleteAccount').click();
    await expect(app.getByText(texts.goodbye)).toBeVisible();
    const { people } = await sandboxState(page);
    expect(people.map((person) => person.email)).not.toContain(email);

    const since = Date.now();
    await reopen(page);
    await app.getByRole('tab').first().waitFor();
    expect(await profileLoads(page, since)).toBe(false);
  });

  test(`${visit}: a forgotten password is replaced`, async ({ page }) => {
    const app = await openApp(page, { country, lang });
    await openSignIn(app);
    const email = 'layla@shopper.example';
    await signIn(app, email, 'Forgotten1');
    if (root === 'hybris') await app.getByRole('alertdialog').getByRole('button').click();
    await app.getByTestId('btnForgotPassword').click();
    // The field of the sign-in page below still exists.
    await expect(app.getByTestId('txtEmail')).toHaveCount(2);
    await submit(app);
    await expect(app.getByTestId('passwordLinkSent')).toBeVisible();

    const next = 'Another2025!';
    const message = await lastMessage(page, email);
    if (root === 'hybris') {
      await app.getByTestId('btnEnterResetKey').click();
      await app.getByTestId('txtResetKey').fill(message.split(' ').at(-1)!);
      await app.getByTestId('txtEnterPassword').fill(next);
      await submit(app);
    } else {
      const link = /\S+reset-password\S+/.exec(message)![0];
      await page.request.post(link, { form: { password: next } });
      await app.getByTestId('btnBackToSignIn').click();
    }
    await expect(app.getByTestId('txtPassword')).toHaveValue('');
    await expect(app.getByTestId('txtEmail')).toHaveValue(email);
    await expect(find(app, /^err/)).toHaveCount(0);
    await signIn(app, email, next);
    await expectSignedIn(page, app);
  });
}

for (const { root, country } of VISITS.filter(({ lang }) => lang === 'en')) {
  test(`${root}: a shopper signs out, and no data of the session remains`, async ({ page }) => {
    const readTokens = tokensReceived(page);
    const app = await openApp(page, { country, lang: 'en' });
    await signInAs(app, 'layla@shopper.example');
    await expectSignedIn(page, app);
    const tokens = await readTokens();
    expect(tokens.length).toBeGreaterThan(0);

    await signOut(app);
    const since = Date.now();
    const storedText = await storedTexts(page);
    expect(tokens.filter((token) => storedText.includes(token))).toEqual([]);
    await reopen(page);
    await app.getByRole('tab').first().waitFor();
    await openSignIn(app);
    await expect(app.getByTestId('txtPassword')).toBeVisible();
    expect(await profileLoads(page, since)).toBe(false);
  });

  test(`${root}: late responses for one shopper don’t reach the next one`, async ({ page }) => {
    const app = await openApp(page, { country, lang: 'en' });
    await signInAs(app, 'layla@shopper.example');
    await expectSignedIn(page, app);
    const store = await storeOf(app);

    for (const path of ['/addresses', root === 'hybris' ? '/users/current' : '/customer/customers/'])
      await add(page, 'faults', { path, times: 1, delay: 5000, failure: 'none' });
    const since = Date.now();
    await store.evaluate(({ dispatch }) => {
      dispatch({ type: 'User/FETCH_USER_PROFILE', payload: {} });
      dispatch({ type: 'User/FETCH_USER_ADDRESSES' });
    });
    // Both requests have arrived, and their responses are delayed.
    await expect.poll(async () => (await sandboxState(page)).faults).toEqual([]);
    await signOut(app);
    await signInAs(app, 'newcomer@shopper.example');
    // Non-members of the loyalty programme are invited first.
    if (root === 'hybris') await app.getByTestId('btnSignUp').click();
    await expectSignedIn(page, app, since);

    const isOfLayla = /addresses$/;
    const answers = async () =>
      (await sandboxState(page)).requests.filter(({ at, path }) => at > since + 4900 && isOfLayla.test(path));
    await expect.poll(answers).not.toEqual([]);
    const userState = await store.evaluate(({ getState }) => JSON.stringify(getState().user));
    expect(userState).toContain('Omar');
    expect(userState + (await storedTexts(page))).not.toMatch(/layla|haddad/i);
  });

  test(`${root}: a slow sign-in can be closed, and doesn’t happen afterwards`, async ({ page }) => {
    const app = await openApp(page, { country, lang: 'en' });
    await openSignIn(app);
    await slowDown(page, 2000);
    await signIn(app, 'layla@shopper.example');
    await app.getByTestId(root === 'hybris' ? 'toCross' : 'toBackArrow').click();
    await expect(app.getByTestId('txtPassword')).toHaveCount(0);
    await slowDown(page, 0);
    await allQuiet(app);
    expect(await profileLoads(page, 0)).toBe(false);
  });

  test(`${root}: a shopper signs in with Facebook, then with Apple`, async ({ page }) => {
    const app = await openApp(page, { country, lang: 'en', os: 'ios' });
    for (const provider of ['Facebook', 'Apple']) {
      await test.step(provider, async () => {
        const since = Date.now();
        await openSignIn(app);
        const dialog = page.waitForEvent('popup');
        await app.getByTestId(`btn${provider}`).click();
        await (await dialog).getByRole('button').first().click();
        await expectSignedIn(page, app, since);
        await signOut(app);
      });
    }
  });
}

test('a shopper confirms a new phone once', async ({ page }) => {
  const app = await openApp(page, { country: 'ae', lang: 'en' });
  const email = 'newphone@shopper.example';
  await openSignIn(app);
  await signIn(app, email);
  await expect(app.getByText('Is this your phone?')).toBeVisible();
  await app.getByRole('button', { name: 'Verify' }).click();
  await expect(app.getByTestId('txtCode1')).toBeVisible();
  const { people } = await sandboxState(page);
  const { mobile } = people.find((person) => person.email === email)!;
  await app.getByTestId('txtCode1').click();
  await page.keyboard.type(/\d{5}$/.exec(await lastMessage(page, mobile))![0]);
  await submit(app);
  await expectSignedIn(page, app);

  await signOut(app);
  await openSignIn(app);
  const since = Date.now();
  await signIn(app, email);
  await expectSignedIn(page, app, since);
});

test('a shopper who moves to a country of the other back end is a guest there', async ({ page }) => {
  const app = await openApp(page, { country: 'ae', lang: 'en' });
  await signInAs(app, 'layla@shopper.example');
  await expectSignedIn(page, app);

  await openRoute(app, 'myAccountStack', { screen: 'accountSetting', initial: false });
  await find(app, 'Country_btnNavigationRow').click();
  await app.getByTestId('btnCountry_kw').click();
  await app.getByRole('button', { name: 'Continue' }).click();
  await expect.poll(() => page.frames().some((frame) => frame.url().includes('/broadleaf/'))).toBe(true);
  // The other root is opened for the first time, so it starts with its own onboarding.
  await expect(app.getByTestId('btnOnBoarding')).toBeVisible();
  const { requests } = await sandboxState(page);
  expect(requests.filter(({ path }) => /customer\/customers\/\d+$/.test(path))).toEqual([]);
});
