import { expect, type Page } from '@playwright/test';
import { special } from '../sandbox/catalogue/catalogue';
import {
  COUNTRY,
  find,
  openApp,
  openTab,
  press,
  sandboxState,
  signIn,
  signInAs,
  submit,
  test,
  VISITS,
} from './phone';
import { addToBasket, codeFor, seeDelivery } from './steps';

/** The button that closes the confirmation of a number. */
const CLOSE = { hybris: 'toCross', broadleaf: 'toBackArrow' } as const;
const TWIN = { hybris: '', broadleaf: '.kw' } as const;

async function memberOf(page: Page, email: string) {
  const state = (await sandboxState(page)) as unknown as {
    members: { id: string; card: string; state: string }[];
  };
  return state.members.find(({ id }) => id === email)!;
}

for (const { root, lang, country } of VISITS) {
  test(`a membership is linked by its card, ${root} ${lang}`, async ({ page }) => {
    const app = await openApp(page, { country, lang });
    await openTab(app, 'MyAccount');
    await find(app, 'btnSignIn').click();
    await signIn(app, `newcomer${TWIN[root]}@shopper.example`);
    // This root first invites non-members to join.
    if (root === 'hybris') await find(app, 'btnSignUp').click();

    await find(app, 'btnJoinCard').click();
    const owner = `unlinked${TWIN[root]}@shopper.example`;
    const { card } = await memberOf(page, owner);
    await app.getByRole('radio').filter({ visible: true }).nth(1).click();
    await find(app, 'txtLoyaltyCardNumber').fill(card);
    await find(app, 'btnLinkMembership').click();
    await expect(find(app, 'txtCode1')).toBeVisible();
    const code = async () => /\d+$/.exec((await sandboxState(page)).messages[0]?.text ?? '')?.[0];
    await expect.poll(code).toBeTruthy();
    await find(app, 'txtCode1').fill((await code())!);
    await submit(app);
    await find(app, 'btnClaim').dblclick();
    await expect(find(app, 'memberCard')).toBeVisible();
    expect(await memberOf(page, `newcomer${TWIN[root]}@shopper.example`)).toMatchObject({
      state: 'LINKED',
      card,
    });
  });

  test(`a shopper joins in the basket by confirming the mobile number, ${root} ${lang}`, async ({ page }) => {
    const app = await openApp(page, { country, lang });
    await addToBasket(app, special.standard.name[lang]);
    const email = `withoutmembership${TWIN[root]}@shopper.example`;
    await press(page, 'members', email, 'unprove number');
    await openTab(app, 'MyAccount');
    await find(app, 'btnSignIn').click();
    await signIn(app, email);
    // The sign-in also asks for a code, which can be skipped.
    await expect(find(app, 'txtPassword')).toHaveCount(0);
    await find(app, CLOSE[root]).last().click();
    await app.getByRole('alertdialog').getByRole('button').last().click();

    await openTab(app, 'Basket');
    await find(app, 'btn1TestId').click();
    await expect(find(app, 'txtCode1')).toBeVisible();
    const { messages } = await sandboxState(page);
    await find(app, 'txtCode1').fill(/\d+$/.exec(messages[0].text)![0]);
    await submit(app);
    // Her new membership may still be in the making, which the basket tells in other words.
    await expect(find(app, 'btn1TestId')).toHaveCount(0);
    await expect(find(app, 'lblTitleTxt')).toContainText(/\d/);
    expect(await memberOf(page, email)).toMatchObject({ state: 'LINKED' });
  });

  test(`an offer is redeemed once, with the partner's PIN, ${root} ${lang}`, async ({ page }) => {
    const app = await openApp(page, { country, lang });
    await openTab(app, 'MyAccount');
    await find(app, 'btnSignIn').click();
    await signIn(app, `member${TWIN[root]}@shopper.example`);
    await find(app, 'btnAllOffers').click();
    await find(app, 'btnCategory-wellness').click();
    await find(app, 'offerEntry').filter({ hasText: 'Stillwater Spa' }).first().click();
    await find(app, 'btnRedeem').first().click();
    const type = async (pin: string) => {
      for (const [at, digit] of [...pin].entries()) await find(app, `txtCode${at + 1}`).fill(digit);
    };
    await type('0000');
    await expect(find(app, 'errMerchantPin')).not.toBeEmpty();
    const redemptions: string[] = [];
    page.on('request', (request) => {
      if (request.method() === 'POST' && request.url().includes('redeem')) redemptions.push(request.url());
    });
    await type('1122');
    await expect(find(app, 'txtRedeemed')).toHaveCount(1);
    await expect(find(app, 'btnRedeem')).toHaveCount(1);
    expect(redemptions).toHaveLength(1);
  });
}

for (const root of ['hybris', 'broadleaf'] as const) {
  test(`${root}: a found membership that isn't the shopper's doesn't hold up the checkout`, async ({
    page,
  }) => {
    const app = await openApp(page, { country: COUNTRY[root], lang: 'en' });
    await addToBasket(app, special.standard.name.en);
    const email = `unlinked${TWIN[root]}@shopper.example`;
    // This root invites only those who have just confirmed their number.
    if (root === 'broadleaf') await press(page, 'members', email, 'unprove number');
    await find(app, 'btnProceedToCheckoutButton').click();
    await signIn(app, email);
    if (root === 'broadleaf') {
      const { mobile } = (await sandboxState(page)).people.find((person) => person.email === email)!;
      await find(app, 'txtCode1').fill(await codeFor(page, mobile));
      await submit(app);
    }
    await find(app, 'btnNotMyAccount').click();
    await seeDelivery(app);
  });
}

test('a wallet that could pay a part of the basket can be activated there', async ({ page }) => {
  const app = await openApp(page, { country: 'ae', lang: 'en' });
  await openTab(app, 'MyAccount');
  await find(app, 'btnSignIn').click();
  await signIn(app, 'unlinked@shopper.example');
  await find(app, 'btnNotMyAccount').click();
  await openTab(app, 'Basket');
  await find(app, 'btnActivateFromBasket').click();
  await find(app, 'btnLinkAndActivate').dblclick();
  await find(app, 'btnViewWallet').click();
  await expect(find(app, 'txtBalance')).toContainText('80');
});

test('on a small phone, nothing covers the pages that explain the wallet', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  const app = await openApp(page, { country: 'ae', lang: 'ar' });
  await openTab(app, 'MyAccount');
  await signInAs(app, 'fullwallet@shopper.example');
  await find(app, 'btnWalletCard').click();
  await find(app, 'btnAboutWallet').click();
  const pages = find(app, 'walletPages');
  await expect(pages).toBeVisible();
  expect(await pages.evaluate(({ parentElement: room }) => room!.scrollHeight - room!.clientHeight)).toBe(0);
});
