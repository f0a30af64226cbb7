import { expect } from '@playwright/test';
import { add, COUNTRY, find, LAYLA, openApp, openTab, sandboxState, signIn, steer, test } from './phone';

for (const root of ['hybris', 'broadleaf'] as const) {
  test(`the bell counts new messages, and they open their pages, ${root}`, async ({ page }) => {
    const app = await openApp(page, { country: COUNTRY[root], lang: 'en' });
    await find(app, 'btnNotifications').first().click();
    await find(app, 'btnStartEnableNotificationsScreen').click();
    await signIn(app, LAYLA[root]);
    await expect(find(app, 'notification')).toHaveCount(4);

    await find(app, 'notification').first().click();
    await expect(find(app, /^product_/).first()).toBeVisible();
    await openTab(app, 'Home');
    await expect(find(app, 'unreadBadge').first()).toHaveText('1');

    const push = { title: 'Sale', text: 'Today only', url: '/ae/en/offers', campaign: '' };
    await add(page, 'push', push);
    await steer(page, 'phone', { switches: { push: 'yes' } });
    await find(app, 'btnNotifications').first().click();
    await find(app, 'btnStartEnablePushNotificationsScreen').click();
    await expect(find(app, 'btnStartEnablePushNotificationsScreen')).toHaveCount(0);
    // The first message came before notifications were allowed.
    await expect(app.getByTestId('pushCard')).toHaveCount(0);
    await add(page, 'push', push);
    await app.getByTestId('pushCard').click();
    await expect(find(app, 'notification')).toHaveCount(0);

    const url = `/${COUNTRY[root]}/en/department/women?utm_source=a&utm_medium=b&utm_campaign=today`;
    await add(page, 'inApp', { title: 'Today', text: 'For you', url });
    await app.getByTestId('pushCard').click();
    const kits = async () => JSON.stringify((await sandboxState(page)).kits);
    await expect.poll(kits).toContain('"today"');
  });
}
