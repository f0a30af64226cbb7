import type { Browser, Frame, Page } from '@playwright/test';
import { openTab, seen, signIn } from '../../e2e/phone';
import type { Figure } from './bench';
import { scrollFrames } from './scrollFrames';

const RUNS = 5;

declare global {
  interface Window {
    answeredAfter?: number;
  }
}

const middle = (times: number[]): number =>
  times.sort((one, other) => one - other)[Math.floor(times.length / 2)];

/** Milliseconds from a press to the first frame in which `isShown` says yes. */
async function answerTime(app: Frame, press: () => Promise<void>, shown: string): Promise<number> {
  await app.evaluate((selector) => {
    window.answeredAfter = undefined;
    const begin = ({ timeStamp }: Event) => {
      const look = () => {
        const isShown = [...document.querySelectorAll(selector)].some((element) => element.checkVisibility());
        if (isShown) window.answeredAfter = performance.now() - timeStamp;
        else requestAnimationFrame(look);
      };
      requestAnimationFrame(look);
    };
    document.addEventListener('click', begin, { once: true, capture: true });
  }, shown);
  await press();
  await app.waitForFunction(() => window.answeredAfter !== undefined);
  return app.evaluate(() => window.answeredAfter!);
}

async function openAccount(browser: Browser, address: string, shopper: string): Promise<Page> {
  const country = shopper.includes('.kw@') ? 'kw' : 'ae';
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, reducedMotion: 'reduce' });
  // Android would ask so eager a visitor about messages.
  await page.goto(`${address}/?concept=zento&os=ios&country=${country}&lang=en`);
  const app = page.frameLocator('iframe');
  await openTab(app, 'MyAccount');
  await seen(app, 'btnSignIn').click();
  await signIn(app, shopper);
  await seen(app, 'tile_PurchaseHistory').waitFor();
  return page;
}

/** How long all orders of a shopper take to be there, and the slowest frames while they run past. */
async function history(browser: Browser, address: string, shopper: string) {
  const page = await openAccount(browser, address, shopper);
  const app = page.frameLocator('iframe');
  const times: number[] = [];
  await seen(app, 'tile_PurchaseHistory').click();
  for (let run = 0; run < RUNS; run += 1) {
    await seen(app, 'period_1').click();
    await page.waitForTimeout(1500);
    const all = () => seen(app, 'period_240').click();
    times.push(
      await answerTime(page.frames()[1], all, '[data-testid="orderHistory"] [data-testid^="order_"]'),
    );
  }
  return { page, time: middle(times), list: seen(app, 'orderHistory') };
}

/** Milliseconds until a pressed heart is lit or out. */
async function hearts(browser: Browser, address: string, shopper: string): Promise<number> {
  const page = await openAccount(browser, address, shopper);
  const app = page.frameLocator('iframe');
  await openTab(app, 'Home');
  const heart = seen(app, /^heart_/).first();
  const times: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    const name = await heart.getAttribute('data-testid');
    const next = (await heart.getAttribute('aria-checked')) === 'true' ? 'false' : 'true';
    const shown = `[data-testid="${name}"][aria-checked="${next}"]`;
    times.push(await answerTime(page.frames()[1], () => heart.click(), shown));
    await page.waitForTimeout(700);
  }
  await page.close();
  return middle(times);
}

/** What a shopper with a past has to wait for. */
export async function accountFigures(browser: Browser, address: string): Promise<Figure[]> {
  const figures: Figure[] = [];
  for (const [root, tail] of [
    ['hybris', ''],
    ['broadleaf', '.kw'],
  ]) {
    const few = await history(browser, address, `vip${tail}@shopper.example`);
    await few.page.close();
    const many = await history(browser, address, `regular${tail}@shopper.example`);
    figures.push(
      { name: `200 orders open, ${root}`, value: many.time, unit: 'ms', limit: 1.5 * few.time },
      { name: `200 orders scroll, ${root}`, value: await scrollFrames(many.list), unit: 'ms', limit: 17.5 },
      {
        name: `a heart answers, ${root}`,
        value: await hearts(browser, address, `layla${tail}@shopper.example`),
        unit: 'ms',
        limit: 100,
      },
    );
    await many.page.close();
  }
  return figures;
}
