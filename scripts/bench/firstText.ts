import type { Browser, Page } from '@playwright/test';
import { COUNTRY } from '../../e2e/phone';
import type { Figure } from './bench';

const RUNS = 11;
/** Whoever looks into the page before would run in the time that is measured. */
const TOLD_BY = 1000;

declare global {
  interface Window {
    toldAt?: number;
  }
}

/** Notes the first frame with a word in it: pictures and spinners tell nothing. */
function watch(): void {
  const look = () => {
    // What stands there now is drawn with this very frame.
    if (document.getElementById('app')?.textContent) window.toldAt = performance.now();
    else requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}

async function openPhone(browser: Browser): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  return context.newPage();
}

/** Milliseconds from the request to the first text: of a bare app, of a first visit, and of the home page. */
export async function firstTextFigures(browser: Browser, address: string): Promise<Figure[]> {
  const bare = { name: '', path: '/bare/', times: [] as number[], page: await openPhone(browser), limit: 1 };
  const visits = [bare];
  for (const [root, country] of Object.entries(COUNTRY)) {
    const path = `/${root}/`;
    const first = {
      name: `first text, ${root}`,
      path,
      times: [],
      page: await openPhone(browser),
      limit: 1.3,
    };
    const home = { ...first, name: `first text of home, ${root}`, times: [], page: await openPhone(browser) };
    await home.page.goto(`${address}/?concept=zento&os=ios&country=${country}&lang=en`);
    const shop = home.page.frameLocator('iframe');
    await shop
      .getByTestId(/^product-/)
      .first()
      .waitFor();
    visits.push(first, { ...home, limit: 1.6 });
  }
  for (const { page } of visits) await page.addInitScript(watch);
  // By turns: what else the machine does then burdens all alike.
  for (let run = 0; run < RUNS; run += 1) {
    for (const { path, page, times } of visits) {
      await page.goto(address + path);
      await page.waitForTimeout(TOLD_BY);
      times.push(await page.evaluate(() => window.toldAt ?? Number.POSITIVE_INFINITY));
    }
  }
  const middle = (times: number[]) => times.sort((one, other) => one - other)[Math.floor(RUNS / 2)];
  const least = middle(bare.times);
  for (const { page } of visits) await page.context().close();
  return visits
    .filter((visit) => visit !== bare)
    .map(({ name, times, limit }) => ({ name, value: middle(times), unit: 'ms', limit: limit * least }));
}
