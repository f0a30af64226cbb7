import { readdirSync } from 'node:fs';
import { type BrowserContext, expect, type Frame, type Locator, type Page } from '@playwright/test';
import { special } from '../sandbox/catalogue/catalogue';
import { amountToPay, fillCard, payButton } from './checkout';
import {
  add,
  appOn,
  COUNTRY,
  find,
  GO_ON,
  openApp,
  openTab,
  reopen,
  SHOPPER,
  sandboxState,
  searchField,
  signIn,
  signInAs,
  steer,
  test,
} from './phone';
import { addToBasket, deliverToPin, HOME, lineOf, seeDelivery } from './steps';

const SERVICES = ['commerce', 'broadleaf', 'algolia', 'content', 'geocoding'];

/** Paths of the requests that add to a basket. */
const ADDING = ['/entries', '/items'];

/** Makes the next request to each service fail. Faults that a step doesn't use stay for the next one. */
async function breakNext(page: Page, fault: { delay?: number; failure: string }): Promise<void> {
  const { faults } = await sandboxState(page);
  const waiting = faults.map(({ path }) => path);
  for (const path of [...ADDING, ...SERVICES.map((service) => `/svc/${service}/`)]) {
    if (!waiting.includes(path)) await add(page, 'faults', { path, times: 1, ...fault });
  }
}

/** Phones have the code of all screens. A browser loads it as they open, and may never ask again for what has failed. */
async function loadAllCode(page: Page): Promise<void> {
  const app = appOn(page);
  const assets = new URL('assets/', app.url());
  const scripts = readdirSync(`build/web${assets.pathname}`).filter((name) => name.endsWith('.js'));
  await app.evaluate(
    (urls) => Promise.all(urls.map((url) => import(url))),
    scripts.map((name) => new URL(name, assets).href),
  );
}

type Press = () => Promise<unknown>;

interface Trouble {
  begin?: (page: Page) => Promise<unknown>;
  disturb: (page: Page, press: Press) => Promise<unknown>;
}

/** Each trouble by its name: what fails from the start, and around each press. */
const TROUBLES: Record<string, Trouble> = {
  'every service writes null for what it does not have': {
    async begin(page) {
      await Promise.all(SERVICES.map((service) => steer(page, service, { failure: 'nulls' })));
      await reopen(page);
      await expect(appOn(page).getByTestId('cBanner')).toBeVisible();
    },
    disturb: (_, press) => press(),
  },
  'every service is slow, and the first answer comes last': {
    begin: (page) => Promise.all(SERVICES.map((service) => steer(page, service, { delay: 150 }))),
    disturb: (page, press) => breakNext(page, { delay: 1200, failure: 'none' }).then(press),
  },
  'each service fails once at every step': {
    disturb: (page, press) => breakNext(page, { failure: 'error' }).then(press),
  },
  'each service loses an answer at every step': {
    disturb: (page, press) => breakNext(page, { failure: 'lost' }).then(press),
  },
  ...Object.fromEntries(
    ['empty', 'null', 'html', 'cut'].map((failure) => [
      `each service answers once with "${failure}" at every step`,
      { disturb: (page: Page, press: Press) => breakNext(page, { failure }).then(press) },
    ]),
  ),
  'the connection drops at every step': {
    begin: loadAllCode,
    async disturb(page, press) {
      await page.context().setOffline(true);
      await press();
      await page.context().setOffline(false);
    },
  },
};

/** Repeats a press until the wanted element appears, because busy buttons ignore presses. */
const insist = (press: Press, target: Locator): Promise<void> =>
  expect(async () => {
    if (!(await target.isVisible())) await press().catch(() => undefined);
    await expect(target).toBeVisible({ timeout: 4000 });
  }).toPass({ timeout: 60_000 });

const standAt = async (context: BrowserContext, position: { latitude: number; longitude: number }) => {
  await context.grantPermissions(['geolocation', 'notifications']);
  await context.setGeolocation(position);
};

for (const root of ['hybris', 'broadleaf'] as const) {
  for (const [trouble, { begin, disturb }] of Object.entries(TROUBLES)) {
    test(`${root}: while ${trouble}, a guest buys one vase, once`, async ({ page, context }) => {
      test.setTimeout(240_000);
      await standAt(context, HOME[root].position);
      const country = COUNTRY[root];
      const app = await openApp(page, { country, lang: 'en' });
      await app.getByTestId('tab-Home').waitFor();
      await begin?.(page);
      const quick = { timeout: 3000 };
      const message = find(app, /^(toast|btnRetry|lateOrder|paymentProblem)$/);
      const click = (testId: string | RegExp) => () => find(app, testId).last().click(quick);
      const step = async (press: Press, target: Locator, again = press) => {
        let isTaken = false;
        await disturb(page, () =>
          press().then(
            () => {
              isTaken = true;
            },
            () => undefined,
          ),
        );
        // A press has its effect, or a message says why not.
        if (isTaken) await expect(target.or(message).first()).toBeVisible();
        await insist(again, target);
      };

      const name = special.standard.name.en;
      await find(app, 'tiSearchInput').first().click({ force: true });
      await searchField(app).fill(name);
      const tile = find(app, 'productGrid')
        .getByTestId(/^product_/)
        .filter({ hasText: name });
      const retry = find(app, 'btnRetry').last();
      const orRetry = (press: Press) => async () =>
        (await retry.isVisible()) ? retry.click(quick) : press();
      const search = () => searchField(app).press('Enter', quick);
      await step(search, tile, orRetry(search));
      const bar = find(app, 'btnAddToBasketButton');
      const open = () => tile.click(quick);
      await step(open, bar, orRetry(open));
      const put = click('btnAddToBasketButton');
      // The page first shows the listing's data, and may still fail to load.
      await step(put, find(app, 'addedSheet'), orRetry(put));
      await step(click('btnCheckoutNow'), find(app, /^line_/));
      await expect(app.getByTestId('tab-Basket')).toContainText('1');

      const checkOut = click('btnProceedToCheckoutButton');
      await step(checkOut, find(app, 'btnCheckoutAsGuest'), orRetry(checkOut));
      const asGuest = click('btnCheckoutAsGuest');
      await step(asGuest, find(app, 'btnChangeMapLocationButton'), async () =>
        // After a failure the checkout leads back to the basket.
        (await find(app, 'btnCheckoutAsGuest').isVisible())
          ? asGuest()
          : click('btnProceedToCheckoutButton')(),
      );
      await deliverToPin(app, { root, lang: 'en', country }, 'sami@shopper.example');
      await step(click(GO_ON), payButton(app));
      await find(app, 'mode_CREDIT_CARD').click();
      await fillCard(app, '120');
      const paid = await amountToPay(app);
      await step(click('btnPlaceYourOrder'), find(app, 'thankYou'), async () => {
        // Only after the app has said that there is no order, the card is typed again.
        if (!(await find(app, 'paymentProblem').isVisible())) return;
        await fillCard(app, '120');
        await click('btnPlaceYourOrder')();
      });

      const { payments, parcels, carts } = await sandboxState(page);
      expect(payments).toEqual([expect.objectContaining({ kind: 'card', amount: paid, state: 'paid' })]);
      const orderParcels = parcels.filter(({ id }) => id.startsWith(`${payments[0].order}/`));
      expect(orderParcels).toEqual([expect.objectContaining({ goods: `1 × ${name}` })]);
      // If the response to a new cart was lost, an empty cart may remain.
      expect(carts.filter(({ owner, delivery }) => owner === 'guest' && delivery !== '')).toEqual([]);
      await expect(find(app, 'lblOrderNumber')).toContainText(payments[0].order);
      await expect(app.getByTestId('basketBadge')).toHaveCount(0);
    });
  }
}

const { standard, thousands, noReviews } = special;
const checkOut = (app: Frame) => find(app, 'btnProceedToCheckoutButton').click();

for (const root of ['hybris', 'broadleaf'] as const) {
  const country = COUNTRY[root];

  test(`${root}: if a line’s removal gets an unusable response, the checkout stops and the line stays`, async ({
    page,
  }) => {
    const app = await openApp(page, { country, lang: 'en' });
    await app.getByTestId('tab-Basket').waitFor();
    await signInAs(app, SHOPPER[root]);
    const path = root === 'hybris' ? '/carts/' : '/api/cart-operations/cart/';

    await add(page, 'faults', { path, times: 1, failure: 'empty' });
    await openTab(app, 'Basket');
    const vases = lineOf(app, standard);
    await expect(vases.or(find(app, 'btnRetry'))).toBeVisible();
    if (!(await vases.isVisible())) await find(app, 'btnRetry').click();
    await expect(vases).toBeVisible();

    // An empty answer would mean that the line is removed.
    await add(page, 'faults', {
      path: root === 'hybris' ? '/entries/' : '/items/',
      times: 1,
      failure: 'html',
    });
    await vases.getByTestId(/btnRemoveButton|toRemove/).click();
    await checkOut(app);
    await expect(find(app, 'toast').last()).toContainText('couldn’t change your basket');
    await expect(vases).toBeVisible();
    await expect(find(app, 'btnProceedToCheckoutButton')).toBeEnabled();
    await vases.getByTestId(/btnRemoveButton|toRemove/).click();
    await checkOut(app);
    await seeDelivery(app);
    await expect(lineOf(app, thousands)).toBeVisible();
    await expect(vases).toHaveCount(0);
  });

  test(`${root}: if a guest’s basket can’t be merged at the sign-in, the checkout asks before leaving it out`, async ({
    page,
  }) => {
    const app = await openApp(page, { country, lang: 'en' });
    await addToBasket(app, noReviews.name.en);
    let merges = 0;
    await page.route(/\/carts(\?|$)|\/transfer$/, (route) => {
      const request = route.request();
      const isMerge = request.url().endsWith('/transfer') || request.postData()?.includes('toMergeCartGuid');
      if (!isMerge) return route.continue();
      merges += 1;
      return route.fulfill({ status: 200, body: '' });
    });
    await checkOut(app);
    await signIn(app, SHOPPER[root]);
    const alert = app.getByRole('alertdialog');
    await expect(alert).toContainText('before signing in');
    expect(merges).toBeGreaterThan(0);
    await alert.getByRole('button', { name: 'Cancel' }).click();
    await expect(lineOf(app, standard)).toBeVisible();

    await page.unrouteAll();
    await checkOut(app);
    await seeDelivery(app);
    for (const product of [standard, thousands, noReviews]) await expect(lineOf(app, product)).toBeVisible();
  });
}
