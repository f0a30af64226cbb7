import type { Browser, Frame, Page } from '@playwright/test';
import { appOn, COUNTRY, find, GO_ON, signIn } from '../../e2e/phone';
import type { Figure } from './bench';
import { scriptMemory } from './scriptMemory';

const RUNS = 3;
const TABS = ['Basket', 'MyAccount', 'Home'];

declare global {
  interface Window {
    nextAfter?: number;
  }
}

/** Milliseconds from a press to the first frame in which another screen has content. */
async function nextScreen(app: Frame, press: () => Promise<void>): Promise<number> {
  await app.evaluate(() => {
    const inFront = () =>
      document.elementFromPoint(innerWidth / 2, innerHeight / 2)?.closest('[role=main]') ?? null;
    const before = inFront();
    window.nextAfter = undefined;
    const begin = ({ timeStamp }: Event) => {
      const look = () => {
        const screen = inFront();
        if (screen !== before && screen?.textContent) window.nextAfter = performance.now() - timeStamp;
        else requestAnimationFrame(look);
      };
      requestAnimationFrame(look);
    };
    document.addEventListener('click', begin, { once: true, capture: true });
  });
  await press();
  await app.waitForFunction(() => window.nextAfter !== undefined);
  return app.evaluate(() => window.nextAfter!);
}

async function openShop(browser: Browser, address: string, country: string): Promise<Page> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, reducedMotion: 'reduce' });
  // On Android, a sheet about notifications would open.
  await page.goto(`${address}/?concept=zento&os=ios&country=${country}&lang=en`);
  await find(appOn(page), /^product-/)
    .first()
    .waitFor();
  return page;
}

/** Measures each step from the shop to the payment, and each tab. */
async function walk(browser: Browser, address: string, country: string): Promise<Record<string, number>> {
  const page = await openShop(browser, address, country);
  const app = appOn(page);
  const tab = (name: string) => app.getByTestId(`tab-${name}`);
  const times: Record<string, number> = {};
  const measure = async (name: string, press: () => Promise<void>) => {
    await page.waitForTimeout(1000);
    times[name] = await nextScreen(app, press);
  };

  for (const name of TABS) await measure(`tab ${name}`, () => tab(name).click());
  await tab('MyAccount').click();
  await find(app, 'btnSignIn').click();
  await signIn(app, country === 'kw' ? 'layla.kw@shopper.example' : 'layla@shopper.example');
  await find(app, 'tile_PurchaseHistory').waitFor();
  await tab('Home').click();
  const proceed = () => find(app, GO_ON).click();
  await measure('product', () =>
    find(app, /^product-/)
      .first()
      .click(),
  );
  await find(app, /^btnSizeVariant_/)
    .and(app.getByRole('radio', { disabled: false }))
    .first()
    .click();
  await find(app, 'btnAddToBasketButton').click();
  await find(app, 'btnCheckoutNow').waitFor();
  await measure('basket', () => find(app, 'btnCheckoutNow').click());
  await find(app, 'btnProceedToCheckoutButton').waitFor();
  await measure('delivery', proceed);
  await find(app, 'homeAddresses').waitFor();
  await measure('payment', proceed);
  await page.close();
  return times;
}

/** Memory after 200 screens, relative to that after 20. */
async function memoryGrowth(browser: Browser, address: string): Promise<number> {
  const page = await openShop(browser, address, 'ae');
  const app = appOn(page);
  const products = find(app, /^product-/);
  /** Opens ten screens. */
  const round = async (place: number) => {
    for (const name of TABS) await app.getByTestId(`tab-${name}`).click();
    for (const next of [0, 1, 2]) {
      // A moving rail ignores presses.
      await page.waitForTimeout(500);
      await products.nth((place + next) % 2).click();
      await find(app, 'txtProductName').waitFor();
      await find(app, 'toBackArrow').last().click();
      await products.first().waitFor();
    }
    await app.getByTestId('tab-Home').click();
  };
  for (let count = 0; count < 2; count += 1) await round(count);
  await page.waitForTimeout(2000);
  const early = await scriptMemory(page);
  for (let count = 2; count < 20; count += 1) await round(count);
  await page.waitForTimeout(2000);
  const late = await scriptMemory(page);
  await page.close();
  return late / early;
}

/** Response times during a walk through the shop. */
export async function walkFigures(browser: Browser, address: string): Promise<Figure[]> {
  const figures: Figure[] = [];
  for (const [root, country] of Object.entries(COUNTRY)) {
    const walks: Record<string, number>[] = [];
    for (let run = 0; run < RUNS; run += 1) walks.push(await walk(browser, address, country));
    for (const step of Object.keys(walks[0])) {
      const times = walks.map((times) => times[step]).sort((one, other) => one - other);
      figures.push({ name: `to the next screen: ${step}, ${root}`, value: times[1], unit: 'ms', limit: 100 });
    }
  }
  const growth = await memoryGrowth(browser, address);
  return [...figures, { name: 'script memory, 200 screens to 20', value: growth, unit: 'times', limit: 1.2 }];
}
