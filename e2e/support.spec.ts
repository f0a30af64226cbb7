import { expect, type Page, test } from '@playwright/test';
import { add, openApp, openRoute, openSignIn, sandboxState, seen, signIn, steer, VISITS } from './phone';

/** Editors change the shop before the app starts. */
async function publish(page: Page, settings: object): Promise<void> {
  await page.request.get('/svc/visit');
  expect((await page.request.patch('/svc/commerce/config', { data: settings })).ok()).toBe(true);
}

const shopperOf = (root: string, name: string) => `${name}${root === 'hybris' ? '' : '.kw'}@shopper.example`;

for (const { root, lang, country } of VISITS) {
  const isArabic = lang === 'ar';

  test(`a busy shop lets its visitors in one after another, ${root} ${lang}`, async ({ page }) => {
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
    expect(await isHomeAsked()).toBe(false);
    await steer(page, 'waitingRoom', { switches: { room: 'has a queue' } });
    await expect(app.locator('dialog')).toHaveCount(0);
    await expect.poll(isHomeAsked).toBe(true);
  });

  test(`a shopper talks to customer care, ${root} ${lang}`, async ({ page }) => {
    const app = await openApp(page, { country, lang });
    await openSignIn(app);
    await signIn(app, shopperOf(root, 'layla'));
    await expect(app.getByTestId('btnIsSubmitButton')).toHaveCount(0);
    await openRoute(app, 'ProductSearch', { searchCriteria: { query: 'dress' } });
    await seen(app, 'btnLiveChat').click();
    const chat = app.frameLocator('dialog iframe');
    await expect(chat.getByText(/Hello Layla/)).toBeVisible();
    await chat.getByRole('textbox').fill('Where is my parcel?');
    await chat.getByRole('button', { name: 'Send' }).click();
    await add(page, 'chats', { chat: 'C1', text: 'At your door.' });
    await expect(chat.getByText('At your door.')).toBeVisible();
    await chat.getByRole('button', { name: 'Close' }).click();
    await expect(app.locator('dialog')).toHaveCount(0);
  });
}
