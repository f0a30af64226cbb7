import { test as base, expect, type Frame, type Locator, type Page, type Request } from '@playwright/test';
import type { RouteKey } from '@/navigation/RouteKey';
import type { SideCall } from '../sandbox/sideCalls';
import { dropNewMethods } from '../scripts/phone/dropNewMethods';

export type Root = 'hybris' | 'broadleaf';

/**
 * Journeys share a browser window, so that the app is compiled only once. Playwright deletes each journey's stored
 * data. Permissions, position and connection are reset here.
 */
export const test = base.extend({
  context: async ({ context, permissions }, use) => {
    await use(context);
    await context.clearPermissions();
    await context.grantPermissions(permissions ?? []);
    await context.setGeolocation(null);
    await context.setOffline(false);
  },
});

/** A country that each root serves. */
export const COUNTRY = { hybris: 'ae', broadleaf: 'kw' } as const;

/** Shoppers there with two vases and an armchair in the basket, and a saved card that ends in 1111. */
export const SHOPPER = { hybris: 'gold@shopper.example', broadleaf: 'kuwaiti@shopper.example' } as const;

/** Shoppers there with lists, messages and addresses. */
export const LAYLA = { hybris: 'layla@shopper.example', broadleaf: 'layla.kw@shopper.example' } as const;

export const VISITS = (['hybris', 'broadleaf'] as Root[]).flatMap((root) =>
  (['en', 'ar'] as const).map((lang) => ({ root, lang, country: COUNTRY[root] })),
);

/** Opens the app without the choices of the first launch, and returns its frame. */
export async function openApp(
  page: Page,
  {
    country,
    lang,
    concept = 'zento',
    os = 'android',
  }: { country: string; lang: string; concept?: string; os?: 'android' | 'ios' },
): Promise<Frame> {
  await page.addInitScript(dropNewMethods);
  // Sandbox settings belong to a visitor, so they only work after this request.
  const visit = page.waitForResponse('**/svc/visit');
  await page.goto(`/?concept=${concept}&os=${os}&country=${country}&lang=${lang}`);
  await visit;
  return appOn(page);
}

/** The app's frame. It stays the same when the app is closed and opened again. */
export const appOn = (page: Page): Frame => page.frames()[1];

/** Closes the app and opens it again. */
export async function reopen(page: Page): Promise<void> {
  const app = appOn(page);
  const isOpen = page.waitForEvent('framenavigated', (frame) => frame === app);
  await page.evaluate(() => window.postMessage({ phone: 'restart' }));
  await isOpen;
}

/** Finds visible elements. Those of covered screens still exist. */
export const find = (app: Frame, testId: string | RegExp) =>
  app.getByTestId(testId).filter({ visible: true });

/** The main button of the delivery step. The basket has one of this name too, and Broadleaf has two names. */
export const GO_ON = /^b(tn)?ProceedTo/;

/** More turns than the app ever needs between a response and its next request. */
const TURNS = 20;

/**
 * Waits until every request of the app has its response, and the app has handled it. Whatever must not happen would
 * have happened by then.
 */
export async function allQuiet(app: Frame): Promise<void> {
  let last: Request | undefined;
  for (let turn = 0; turn < TURNS; turn += 1) {
    await app.evaluate(() => new Promise<void>((resolve) => requestIdleCallback(() => resolve())));
    const calls = (await app.page().requests()).filter((call) => /xhr|fetch/.test(call.resourceType()));
    for (const call of calls) await call.response();
    if (calls.at(-1) !== last) turn = 0;
    last = calls.at(-1);
  }
}

/** Goes to a tab. Closes screens that hide the tab bar first. */
export async function openTab(app: Frame, name: string): Promise<void> {
  const tab = app.getByTestId(`tab-${name}`);
  await expect(async () => {
    if (!(await tab.isVisible())) await find(app, 'toBackArrow').last().click({ timeout: 1000 });
    await expect(tab).toBeVisible({ timeout: 1000 });
  }).toPass();
  await tab.click();
  // The old page stays until the new one can be rendered.
  await expect(tab).toHaveAttribute('aria-selected', 'true');
}

/** The field of the search page. The one on the home page only opens it. */
export const searchField = (app: Frame) =>
  app.locator('[data-testid="tiSearchInput"]:not([readonly])').filter({ visible: true });

/** Searches for a product by its name, and returns its tile. */
export async function findProduct(app: Frame, name: string): Promise<Locator> {
  await find(app, 'tiSearchInput').first().click({ force: true });
  await searchField(app).fill(name);
  await searchField(app).press('Enter');
  // The home page below has products, too.
  const tile = find(app, 'productGrid')
    .getByTestId(/^product_/)
    .filter({ hasText: name })
    .first();
  await expect(tile).toBeVisible();
  return tile;
}

/** The strip with the delivery area, on every page of the shop. */
export const areaStrip = (app: Frame) => find(app, 'btnDeliveryArea').last();

export async function chooseArea(app: Frame, region: string, area: string): Promise<void> {
  await areaStrip(app).click();
  await find(app, 'chooseAreabtnNavigationRow').click();
  await find(app, `selectRegion ${region}`).click();
  await find(app, `selectRegionAreas ${area}`).click();
  await expect(areaStrip(app)).toContainText(area);
}

/** Sends the app to the background and brings it back. */
export const resumeApp = (app: Frame) =>
  app.locator('body').evaluate(({ ownerDocument }) => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(ownerDocument, 'visibilityState', { configurable: true, get: () => state });
      ownerDocument.dispatchEvent(new Event('visibilitychange'));
    }
  });

/** Waits for the app, and returns the part of it that journeys may control. */
async function insideOf(app: Frame) {
  await app.locator('[role=tab]').first().waitFor({ state: 'attached' });
  return app.evaluateHandle(() => window.inside);
}

/** Opens any screen directly. */
export const openRoute = async (app: Frame, name: RouteKey, params: object = {}): Promise<void> =>
  (await insideOf(app)).evaluate(({ open }, [route, values]) => open(route, values), [name, params] as const);

export const storeOf = async (app: Frame) =>
  (await insideOf(app)).evaluateHandle(({ getStore }) => getStore());

/** Password of every shopper in the sandbox. */
export const PASSWORD = 'Sandbox2024';

export const openSignIn = (app: Frame) => openRoute(app, 'authStack', { screen: 'signIn' });
export const submit = (app: Frame) => app.getByTestId('btnIsSubmitButton').last().click();

export async function signIn(app: Frame, email: string, password = PASSWORD): Promise<void> {
  await app.getByTestId('txtEmail').fill(email);
  await app.getByTestId('txtPassword').fill(password);
  await submit(app);
}

/** Signs in from the current page, and comes back to it. */
export async function signInAs(app: Frame, email: string): Promise<void> {
  await openSignIn(app);
  await signIn(app, email);
  // An invitation to the loyalty programme may cover the page before it closes.
  await expect(find(app, 'txtPassword')).toHaveCount(0);
}

interface SandboxState {
  messages: { to: string; text: string }[];
  people: { id: string; email: string; mobile: string; area: string; addresses: string }[];
  parcels: { id: string; to: string; by: string; step: string; buttons: string[] }[];
  returns: { id: string; from: string; step: string }[];
  payments: { id: string; order: string; kind: string; amount: number; state: string }[];
  ratings: { id: string; score: number; category?: string }[];
  carts: { id: string; owner: string; country: string; lines: number; delivery: string }[];
  requests: { at: number; method: string; path: string; status: number }[];
  events: { kind: string; payload: unknown }[];
  kits: { kit: string; operation: string; facts: unknown[]; refused: string }[];
  faults: { path: string }[];
  chats: { id: string; tags: string }[];
}

/** Data of the back ends, and the requests they received: the panel's lists, newest first. */
export async function sandboxState(page: Page): Promise<SandboxState> {
  const { lists }: { lists: { key: string; rows: object[] }[] } = await (
    await page.request.get('/sandbox/state')
  ).json();
  return Object.fromEntries(lists.map(({ key, rows }) => [key, rows])) as unknown as SandboxState;
}

async function changeSandbox(page: Page, path: string, data: object): Promise<void> {
  const answer = await page.request.post(`/sandbox/${path}`, { data });
  if (!answer.ok()) throw new Error(`The sandbox refuses: ${(await answer.json()).error}`);
}

/** Changes how a back end behaves: its delay, a failure, or its switches. */
export const steer = (
  page: Page,
  service: string,
  change: { delay?: number; failure?: string; switches?: Record<string, string> },
): Promise<void> => changeSandbox(page, `services/${service}`, change);

/** Lets calls answer that fail in journeys, because the app can do without them. Comes before `openApp`. */
export async function need(page: Page, ...calls: SideCall[]): Promise<void> {
  await page.request.get('/svc/visit');
  await steer(page, 'commerce', { switches: Object.fromEntries(calls.map((call) => [call, 'on'])) });
}

/** Presses a button in one of the panel's lists: `press(page, 'parcels', '80000012/2', 'deliver')`. */
export const press = (page: Page, list: string, id: string, button: string): Promise<void> =>
  changeSandbox(page, `lists/${list}/press`, { id, button });

/** Adds an entry to one of the panel's lists, such as a fault or a link for the app. */
export const add = (page: Page, list: string, values: Record<string, string | number>): Promise<void> =>
  changeSandbox(page, `lists/${list}/add`, values);
