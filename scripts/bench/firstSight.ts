import type { Browser, Page } from '@playwright/test';
import { appOn, COUNTRY } from '../../e2e/phone';
import type { Figure } from './bench';

const RUNS = 11;
/** Milliseconds after which a start has ended and the home page's picture is stored for the next. */
const STARTED = 2000;

/** Time of the first drawn word or picture. Spinners do not count. */
const firstSight = (page: Page): Promise<number> =>
  page.evaluate(
    () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? Number.POSITIVE_INFINITY,
  );

async function openPhone(browser: Browser): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  return context.newPage();
}

/**
 * Milliseconds from the request to the first sight: of a first visit, which begins with the shop's sign, and of a
 * later one, which begins with a picture of the home page as it was last seen.
 */
export async function firstSightFigures(browser: Browser, address: string): Promise<Figure[]> {
  const bare = { name: '', path: '/bare/', times: [] as number[], page: await openPhone(browser), limit: 1 };
  const visits = [bare];
  for (const [root, country] of Object.entries(COUNTRY)) {
    const path = `/${root}/`;
    const first = {
      name: `first sight of the shop's sign, ${root}`,
      path,
      times: [],
      page: await openPhone(browser),
      limit: 1.3,
    };
    const home = {
      ...first,
      name: `picture of the last visit, ${root}`,
      times: [],
      page: await openPhone(browser),
    };
    await home.page.goto(`${address}/?concept=zento&os=ios&country=${country}&lang=en`);
    const shop = appOn(home.page);
    await shop
      .getByTestId(/^product-/)
      .first()
      .waitFor();
    visits.push(first, { ...home, limit: 1.6 });
  }
  for (const { path, page } of visits) {
    await page.goto(address + path);
    await page.waitForTimeout(STARTED);
  }
  // Taking turns spreads the machine's other load evenly.
  for (let run = 0; run < RUNS; run += 1) {
    for (const { path, page, times } of visits) {
      await page.goto(address + path);
      await page.waitForTimeout(STARTED);
      times.push(await firstSight(page));
    }
  }
  const middle = (times: number[]) => times.sort((one, other) => one - other)[Math.floor(RUNS / 2)];
  const least = middle(bare.times);
  for (const { page } of visits) await page.context().close();
  return visits
    .filter((visit) => visit !== bare)
    .map(({ name, times, limit }) => ({ name, value: middle(times), unit: 'ms', limit: limit * least }));
}
