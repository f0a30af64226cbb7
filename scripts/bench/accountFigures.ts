/*
 * Measures the account pages in a real browser as a signed-in shopper: opening a long order
 * history, scrolling it, and pressing a heart. For each of two roots, the time for many orders is
 * judged against the time for few on the same machine, so that limit moves with the machine's
 * speed. Times are taken inside the page, from the click event to a frame with the expected
 * element, and the middle of several runs counts.
 */
import type { Browser, Frame, Page } from '@playwright/test';
import { appOn, find, openTab, signIn } from '../../e2e/phone';
import type { Figure } from './bench';
import { scrollFrames } from './scrollFrames';

const RUNS = 9;

declare global {
  interface Window {
    answeredAfter?: number;
  }
}

/**
 * Sorts the given array in place. With nine runs this is the fifth smallest, so a few slow
 * outliers don't move it.
 */
const middle = (times: number[]): number =>
  times.sort((one, other) => one - other)[Math.floor(times.length / 2)];

/** Milliseconds from a press to the first frame with a visible element of the selector `target`. */
async function answerTime(app: Frame, press: () => Promise<void>, target: string): Promise<number> {
  await app.evaluate((selector) => {
    // Clears the last run's result, or the wait below would end at once with the old time.
    window.answeredAfter = undefined;
    const begin = ({ timeStamp }: Event) => {
      const look = () => {
        const isShown = [...document.querySelectorAll(selector)].some((element) => element.checkVisibility());
        // Both values count from the page's time origin, so their difference is the time since the
        // click. A target that is visible before the press would be found in the first frame, so
        // callers must choose a selector that doesn't match yet.
        if (isShown) window.answeredAfter = performance.now() - timeStamp;
        else requestAnimationFrame(look);
      };
      requestAnimationFrame(look);
    };
    // Has to be in place before the press. Capturing on the document runs it ahead of handlers on
    // the pressed element, and `once` stops later clicks from starting another measurement.
    document.addEventListener('click', begin, { once: true, capture: true });
  }, target);
  await press();
  await app.waitForFunction(() => window.answeredAfter !== undefined);
  return app.evaluate(() => window.answeredAfter!);
}

async function openAccount(browser: Browser, address: string, shopper: string): Promise<Page> {
  // The shopper's name decides the country: a name that ends in .kw before the @ opens the shop
  // for kw, others the one for ae.
  const country = shopper.includes('.kw@') ? 'kw' : 'ae';
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, reducedMotion: 'reduce' });
  // On Android, a sheet about notifications would open.
  await page.goto(`${address}/?concept=zento&os=ios&country=${country}&lang=en`);
  const app = appOn(page);
  await openTab(app, 'MyAccount');
  await find(app, 'btnSignIn').click();
  await signIn(app, shopper);
  await find(app, 'tile_PurchaseHistory').waitFor();
  return page;
}

/** Loading times of all orders, for a shopper with few and one with many. The page with many stays open. */
async function histories(browser: Browser, address: string, shoppers: { few: string; many: string }) {
  const visits = [];
  for (const shopper of [shoppers.few, shoppers.many]) {
    const page = await openAccount(browser, address, shopper);
    await find(appOn(page), 'tile_PurchaseHistory').click();
    visits.push({ page, times: [] as number[] });
  }
  // Alternating spreads the machine's other load evenly.
  for (let run = 0; run < RUNS; run += 1) {
    for (const { page, times } of visits) {
      const app = appOn(page);
      // Goes back to the short period first, so that the next press has to load the long list
      // again. The pause lets the short list settle before the clock starts.
      await find(app, 'period_1').click();
      await page.waitForTimeout(1500);
      const all = () => find(app, 'period_240').click();
      times.push(await answerTime(app, all, '[data-testid="orderHistory"] [data-testid^="order_"]'));
    }
  }
  // In the order of the loop above: few first, then many.
  const [few, many] = visits;
  await few.page.close();
  return { few: middle(few.times), many: middle(many.times), page: many.page };
}

/** Milliseconds until a pressed heart changes. */
async function hearts(browser: Browser, address: string, shopper: string): Promise<number> {
  const page = await openAccount(browser, address, shopper);
  const app = appOn(page);
  await openTab(app, 'Home');
  const heart = find(app, /^heart_/).first();
  const times: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    const name = await heart.getAttribute('data-testid');
    // The heart toggles, so each run waits for the opposite of its present state: after "true" it
    // looks for "false". A missing attribute counts as not pressed.
    const next = (await heart.getAttribute('aria-checked')) === 'true' ? 'false' : 'true';
    const changedHeart = `[data-testid="${name}"][aria-checked="${next}"]`;
    times.push(await answerTime(app, () => heart.click(), changedHeart));
    // Lets the change finish before the next run reads the state.
    await page.waitForTimeout(700);
  }
  await page.close();
  return middle(times);
}

/** Loading times for a shopper with many orders. */
export async function accountFigures(browser: Browser, address: string): Promise<Figure[]> {
  const figures: Figure[] = [];
  // The tail goes into the shoppers' names, and through them openAccount picks the country.
  for (const [root, tail] of [
    ['hybris', ''],
    ['broadleaf', '.kw'],
  ]) {
    const { few, many, page } = await histories(browser, address, {
      few: `vip${tail}@shopper.example`,
      many: `regular${tail}@shopper.example`,
    });
    const list = find(appOn(page), 'orderHistory');
    // If few orders take 200 ms, many may take 300. The scroll limit of 17.5 ms lies just above
    // one frame at 60 per second, 16.7 ms.
    figures.push(
      { name: `200 orders open, ${root}`, value: many, unit: 'ms', limit: 1.5 * few },
      { name: `200 orders scroll, ${root}`, value: await scrollFrames(list), unit: 'ms', limit: 17.5 },
      {
        name: `a pressed heart changes, ${root}`,
        value: await hearts(browser, address, `layla${tail}@shopper.example`),
        unit: 'ms',
        limit: 100,
      },
    );
    await page.close();
  }
  return figures;
}
