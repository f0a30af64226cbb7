import { expect, type FrameLocator, type Page, test } from '@playwright/test';
import { openApp, openRoute, openSignIn, PASSWORD, sandboxState, signIn, submit, VISITS } from './phone';

const TEXTS = {
  en: { verify: 'Verify', verified: '(verified)', goodbye: /being deleted/ },
  ar: { verify: 'تحقّق', verified: '(تم التأكيد)', goodbye: /جارٍ حذف حسابك/ },
};

/** A mobile number of each root's country, and its dialling code. */
const NUMBERS = { ae: ['501112233', '+971'], kw: ['51112233', '+965'] } as const;

/** Only a shopper's own token opens a profile. */
async function profileLoads(page: Page, since: number): Promise<boolean> {
  const { requests } = await sandboxState(page);
  const isProfile = /users\/current$|api\/customer\/customers\/\d+$/;
  return requests.some(({ at, path, status }) => at >= since && status === 200 && isProfile.test(path));
}

/** The sheet has closed, and the shop knows the shopper. */
async function expectSignedIn(page: Page, app: FrameLocator, since = 0): Promise<void> {
  await expect(app.getByTestId('btnIsSubmitButton')).toHaveCount(0);
  await expect.poll(() => profileLoads(page, since)).toBe(true);
}

async function lastMessage(page: Page, receiver: string): Promise<string> {
  const { messages } = await sandboxState(page);
  return messages.find(({ to }) => to === receiver)?.text ?? '';
}

/** All that the app tells others than its back ends: its log, and what analytics kits get. */
function tellings(page: Page): () => Promise<string> {
  const log: string[] = [];
  page.on('console', (message) => log.push(message.text()));
  return async () => {
    const { events } = await sandboxState(page);
    expect(events.map(({ kind }) => kind)).toContain('UpdateUserInfo');
    return JSON.stringify([log, events]);
  };
}

for (const { root, lang, country } of VISITS) {
  const visit = `${root} in ${lang}`;
  const texts = TEXTS[lang];
  const [mobile, dialling] = NUMBERS[country];

  test(`${visit}: a guest signs up with a proved number and is known after a reload`, async ({ page }) => {
    const told = tellings(page);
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
    await page.reload();
    await expectSignedIn(page, app, since);
    const text = await told();
    expect([email, mobile, PASSWORD].filter((secret) => text.includes(secret))).toEqual([]);
  });

  test(`${visit}: a shopper signs in, deletes the account and is a guest again`, async ({ page }) => {
    const app = await openApp(page, { country, lang });
    await openSignIn(app);
    const email = 'layla@shopper.example';
    await signIn(app, email, 'guess12');
    await expect(app.getByTestId('errForm')).toBeVisible();
    if (root === 'hybris') await app.getByTestId('btnCancelAlert').click();
    await signIn(app, email);
    await expectSignedIn(page, app);

    await openRoute(app, 'MyAccount', { screen: 'DeleteMyAccount', initial: false });
    await app.getByTestId('txtPassword').fill(PASSWORD);
    await app.getByTestId('deletionReason').click();
    await app.getByTestId('lbl+PRIVACY').click();
    await app.getByTestId('chkDeletion').click();
    await app.getByTestId('btnDeleteAccount').click();
    await expect(app.getByText(texts.goodbye)).toBeVisible();
    const { people } = await sandboxState(page);
    expect(people.map((person) => person.email)).not.toContain(email);

    const since = Date.now();
    await page.reload();
    await app.getByRole('tab').first().waitFor();
    expect(await profileLoads(page, since)).toBe(false);
  });

  test(`${visit}: a forgotten password is replaced`, async ({ page }) => {
    const app = await openApp(page, { country, lang });
    await openSignIn(app);
    await app.getByTestId('btnForgotPassword').click();
    const email = 'layla@shopper.example';
    await app.getByTestId('txtEmail').last().fill(email);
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
    await signIn(app, email, next);
    await expectSignedIn(page, app);
  });
}

for (const { root, country } of VISITS.filter(({ lang }) => lang === 'en')) {
  for (const provider of ['Facebook', 'Apple']) {
    test(`${root}: a shopper signs in with ${provider}`, async ({ page }) => {
      const app = await openApp(page, { country, lang: 'en', os: 'ios' });
      await openSignIn(app);
      const dialog = page.waitForEvent('popup');
      await app.getByTestId(`btn${provider}`).click();
      await (await dialog).getByRole('button').first().click();
      await expectSignedIn(page, app);
    });
  }
}

test('a shopper who moves to a country of the other back end is a guest there', async ({ page }) => {
  const app = await openApp(page, { country: 'ae', lang: 'en' });
  await openSignIn(app);
  await signIn(app, 'layla@shopper.example');
  await expectSignedIn(page, app);

  const since = Date.now();
  await openRoute(app, 'CountrySelection');
  await app.getByTestId('btnCountry_kw').click();
  await app.getByRole('button', { name: 'Continue' }).click();
  await expect.poll(() => page.frames().some((frame) => frame.url().includes('/broadleaf/'))).toBe(true);
  // The other root has not been seen yet, and begins with its own first steps.
  await expect(app.getByTestId('btnOnBoarding')).toBeVisible();
  expect(await profileLoads(page, since)).toBe(false);
});
