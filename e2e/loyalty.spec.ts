import { expect, test } from '@playwright/test';
import { openApp, openTab, sandboxState, seen, signIn, submit, VISITS } from './phone';

const TWIN = { hybris: '', broadleaf: '.kw' } as const;

for (const { root, lang, country } of VISITS) {
  test(`a membership is linked by its card, ${root} ${lang}`, async ({ page }) => {
    const app = await openApp(page, { country, lang });
    await openTab(app, 'MyAccount');
    await seen(app, 'btnSignIn').click();
    await signIn(app, `newcomer${TWIN[root]}@shopper.example`);
    // Here whoever is no member is invited first.
    if (root === 'hybris') await seen(app, 'btnSignUp').click();

    await seen(app, 'btnJoinCard').click();
    const owner = `unlinked${TWIN[root]}@shopper.example`;
    const members = async () =>
      (await sandboxState(page)) as unknown as { members: { id: string; card: string; state: string }[] };
    const memberOf = async (email: string) => (await members()).members.find(({ id }) => id === email)!;
    const { card } = await memberOf(owner);
    await app.getByRole('radio').filter({ visible: true }).nth(1).click();
    await seen(app, 'txtLoyaltyCardNumber').fill(card);
    await seen(app, 'btnLinkMembership').click();
    await expect(seen(app, 'txtCode1')).toBeVisible();
    const code = async () => /\d+$/.exec((await sandboxState(page)).messages[0]?.text ?? '')?.[0];
    await expect.poll(code).toBeTruthy();
    await seen(app, 'txtCode1').fill((await code())!);
    await submit(app);
    await seen(app, 'btnClaim').dblclick();
    await expect(seen(app, 'memberCard')).toBeVisible();
    expect(await memberOf(`newcomer${TWIN[root]}@shopper.example`)).toMatchObject({ state: 'LINKED', card });
  });
}
