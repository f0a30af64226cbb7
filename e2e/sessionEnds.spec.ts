import { expect, type Frame, type Page } from '@playwright/test';
import type { RouteKey } from '@/navigation/RouteKey';
import {
  COUNTRY,
  find,
  openApp,
  openRoute,
  openSignIn,
  openTab,
  PASSWORD,
  press,
  reopen,
  resumeApp,
  sandboxState,
  signIn,
  steer,
  storeOf,
  test,
} from './phone';
import { storedTexts } from './storedTexts';

type Root = keyof typeof COUNTRY;

interface Phone {
  page: Page;
  app: Frame;
  root: Root;
}

/** Shoppers with orders, credit, cards, addresses and reviews. */
const FIRST = { hybris: 'regular@shopper.example', broadleaf: 'regular.kw@shopper.example' };
const SECOND = 'layla@shopper.example';

async function enter(app: Frame, email: string): Promise<void> {
  // Buttons don't work yet while the screens are mounted again.
  await expect(() => openSignIn(app)).toPass();
  await signIn(app, email);
  await expect(app.getByTestId('txtPassword')).toHaveCount(0);
}

const waiting = (app: Frame) => app.locator('[aria-busy=true]').filter({ visible: true });

/** Opens pages with the shopper's data in each tab, ending with the account. */
async function openPages({ app, page, root }: Phone): Promise<void> {
  const { parcels } = await sandboxState(page);
  const orderId = parcels.find(({ to }) => to === FIRST[root])!.id.split('/')[0];
  const open = (tab: RouteKey, screen: string, params = {}) =>
    openRoute(app, tab, { screen, params, initial: false });
  await open('homeStack', 'orderDetails', { orderId });
  await expect(find(app, 'orderDetails')).toContainText(orderId);
  await open('basketStack', 'purchaseHistory');
  await expect(app.getByText(orderId).filter({ visible: true }).first()).toBeVisible();
  for (const screen of ['shipping', 'payment']) {
    await open('basketStack', screen);
    await expect(waiting(app)).toHaveCount(0);
  }
  for (const screen of ['myReviews', 'savedCards', 'myAccountAddressBook', 'editProfileInfo', 'myCredit']) {
    await open('myAccountStack', screen);
    await expect(waiting(app)).toHaveCount(0);
  }
}

/** Opens every tab and expects it to finish loading. */
async function visitTabs(app: Frame): Promise<void> {
  for (const tab of ['Home', 'Basket', 'MyAccount']) {
    await openTab(app, tab);
    await expect(waiting(app)).toHaveCount(0);
  }
}

const refuse = (page: Page, value = 'on') =>
  steer(page, 'commerce', { switches: { expireTokens: value, refuseRefresh: value } });

/** Ways in which a session can end. */
const ENDS: Record<string, (phone: Phone) => Promise<unknown>> = {
  async 'the shopper signs out'({ app }) {
    await openRoute(app, 'myAccountStack', { screen: 'accountSetting', initial: false });
    await find(app, 'SignOut').click();
  },
  async 'the back end refuses the session at launch'({ page }) {
    await refuse(page);
    await reopen(page);
  },
  async 'the back end refuses the session while the app is used'({ app, page }) {
    await refuse(page);
    await openRoute(app, 'myAccountStack', { screen: 'myReviews', initial: false });
  },
  async 'the back end refuses the session while the app is in the background'({ app, page }) {
    await openTab(app, 'Home');
    await refuse(page);
    await resumeApp(app);
    // Hybris restarts the app, perhaps before this tab has opened.
    await find(app, 'tab-MyAccount').click();
  },
  async 'the account is deleted on another phone'({ app, page, root }) {
    // An account with an undelivered order can't be deleted.
    for (const { id, to, buttons } of (await sandboxState(page)).parcels) {
      const end = ['deliver', 'collect'].find((button) => buttons.includes(button));
      if (to === FIRST[root] && end) await press(page, 'parcels', id, end);
    }
    const other = await page.context().browser()!.newContext();
    await other.addCookies((await page.context().cookies()).filter(({ name }) => name === 'sandbox'));
    const second = await openApp(await other.newPage(), { country: COUNTRY[root], lang: 'en' });
    await enter(second, FIRST[root]);
    await openRoute(second, 'myAccountStack', { screen: 'deleteMyAccount', initial: false });
    await second.getByTestId('txtPassword').fill(PASSWORD);
    await second.getByTestId('deletionReason').click();
    await second.getByTestId('lbl+PRIVACY').click();
    await second.getByTestId('chkDeletion').click();
    await second.getByTestId('btnDeleteAccount').click();
    await expect(second.getByTestId('txtPassword')).toHaveCount(0);
    await other.close();
    await openRoute(app, 'myAccountStack', { screen: 'myReviews', initial: false });
  },
  async 'somebody else signs in at once'({ app }) {
    await (await storeOf(app)).evaluate(({ dispatch }) =>
      dispatch({ type: 'User/LOGOUT_USER', payload: { callback: () => {} } }),
    );
    await enter(app, SECOND);
  },
  async 'the shopper moves to another country'({ app, root }) {
    await openRoute(app, 'myAccountStack', { screen: 'accountSetting', initial: false });
    await find(app, 'Country_btnNavigationRow').click();
    await app.getByTestId(root === 'hybris' ? 'btnCountry_sa' : 'btnCountry_bh').click();
    await app.getByRole('button', { name: 'Continue' }).click();
  },
};

const everything = async ({ app, page }: Phone): Promise<Record<string, string>> => ({
  screen: await app
    .locator('body')
    .evaluate((body) =>
      [body.textContent, ...[...body.querySelectorAll('input')].map(({ value }) => value)].join(' '),
    ),
  store: await (await storeOf(app)).evaluate(({ getState }) => JSON.stringify(getState())),
  storage: await storedTexts(page),
});

for (const root of ['hybris', 'broadleaf'] as const) {
  for (const [way, end] of Object.entries(ENDS)) {
    test(`${root}: no data of a shopper remains when ${way}`, async ({ page }) => {
      const app = await openApp(page, { country: COUNTRY[root], lang: 'en' });
      const phone = { page, app, root };
      // A later start may show the tour for new shoppers.
      const skip = page.frameLocator('iframe').getByText('Skip', { exact: true });
      await page.addLocatorHandler(skip, () => skip.click());
      await enter(app, FIRST[root]);
      await openPages(phone);
      const { people } = await sandboxState(page);
      const { id, email, mobile } = people.find((person) => person.email === FIRST[root])!;
      // A timestamp may contain the digits of the id.
      const traces = [`(?<!\\d)${id}(?!\\d)`, email, mobile.slice(-7), 'Samer', 'Azar'];
      const tracesIn = (texts: Record<string, string>) =>
        Object.entries(texts).flatMap(([place, text]) =>
          traces.filter((trace) => text.search(trace) >= 0).map((trace) => `${place}: ${trace}`),
        );
      expect(tracesIn(await everything(phone)).length).toBeGreaterThan(5);

      await end(phone);
      // The app may restart meanwhile.
      await expect(async () => expect(tracesIn(await everything(phone))).toEqual([])).toPass({
        timeout: 20_000,
      });
      await refuse(page, 'off');
      await visitTabs(app);

      const requests: string[] = [];
      page.on('request', (request) => {
        requests.push([request.url(), JSON.stringify(request.headers()), request.postData()].join(' '));
      });
      const before = await sandboxState(page);
      const newReports = async () => {
        const { events, kits } = await sandboxState(page);
        return JSON.stringify([
          events.slice(0, events.length - before.events.length),
          kits.slice(0, kits.length - before.kits.length),
        ]);
      };
      if (!way.startsWith('somebody else')) await enter(app, SECOND);
      for (const service of ['commerce', 'broadleaf']) await steer(page, service, { failure: 'error' });
      await visitTabs(app);
      expect(
        tracesIn({
          ...(await everything(phone)),
          requests: requests.join('\n'),
          reports: await newReports(),
        }),
      ).toEqual([]);
    });
  }
}
