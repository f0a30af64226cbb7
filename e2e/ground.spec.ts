/*
 * Checks the ground that the app's pages stand on, once per visit: the order of its slices, its
 * notice of the connection, the switch of language and direction, and a value that outlives a
 * reload. The tests go through one page in sequence, so the language after the switch is the
 * opposite of `lang`.
 */
import { expect, test } from '@playwright/test';
import { openApp, VISITS } from './phone';

for (const { root, lang, country } of VISITS) {
  test(`${root} in ${lang}: offline and back, a language switch, values kept over a reload`, async ({
    page,
    context,
  }) => {
    const app = await openApp(page, { country, lang });
    await expect(app.getByText(root)).toBeVisible();
    await expect(app.getByTestId('slices')).toContainText(
      root === 'hybris' ? /^areaSelection, cart, .*productCSP$/ : /^areaSelection, cart, .*ovantiPay, ffs$/,
    );

    const network = app.getByTestId('network');
    const online = lang === 'en' ? 'You are online' : 'أنت متصل بالإنترنت';
    await expect(network).toHaveText(online);
    await context.setOffline(true);
    await expect(network).not.toHaveText(online);
    await context.setOffline(false);
    await expect(network).toHaveText(online);

    await app.getByTestId('note').fill('Kept');
    await app.getByTestId('language').click();
    await expect(network).toHaveText(lang === 'en' ? 'أنت متصل بالإنترنت' : 'You are online');
    await expect(app.getByTestId('note')).toHaveValue('Kept');
    const button = (await app.getByTestId('language').boundingBox())!;
    // The language was switched above, so a visit begun in English is now laid out in Arabic, and
    // its button must be right of 195. A visit begun in Arabic must have it on the other side.
    expect(button.x > 195, 'the layout runs in the direction of the language').toBe(lang === 'en');

    await page.reload();
    await expect(app.getByTestId('note')).toHaveValue('Kept');
  });
}
