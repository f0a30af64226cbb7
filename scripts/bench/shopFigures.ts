import type { Browser, Frame } from '@playwright/test';
import { appOn } from '../../e2e/phone';
import type { Figure } from './bench';
import { pressToProduct } from './pressToProduct';
import { scriptMemory } from './scriptMemory';
import { scrollFrames } from './scrollFrames';

const SEARCHES = ['women', 'men', 'shirt', 'women', 'men'];

declare global {
  interface Window {
    shownAt?: number;
  }
}

/** Milliseconds from the search service's response to the frame that shows its products. */
async function answerToScreen(app: Frame, text: string): Promise<number> {
  const find = (testId: string) => app.getByTestId(testId).filter({ visible: true });
  const field = app.locator('[data-testid="tiSearchInput"]:not([readonly])').filter({ visible: true });
  await find('tiSearchInput').click({ force: true });
  await app.getByTestId('savContainer').waitFor();
  await field.fill(text);
  await app.getByTestId('ProductSuggestion0').waitFor();
  await app.evaluate(() => {
    performance.clearResourceTimings();
    window.shownAt = undefined;
    const look = () => {
      const tiles = [...document.querySelectorAll('[data-testid^=product_]')];
      const isDrawn = tiles.some((tile) => tile.checkVisibility());
      requestAnimationFrame(isDrawn ? (now) => (window.shownAt = now) : look);
    };
    look();
  });
  await field.press('Enter');
  await app.waitForFunction(() => window.shownAt !== undefined);
  const time = await app.evaluate(() => {
    const answers = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    return window.shownAt! - answers.find(({ name }) => name.endsWith('/queries'))!.responseEnd;
  });
  await find('toBackArrow').click();
  await app.getByTestId('savContainer').waitFor();
  await find('toBackArrow').click();
  return time;
}

/** How many times slower the processor of a cheap phone is. */
const SLOWED = 4;

/** Number of visits. The fastest one counts, because other work on the machine can only add to a frame's time. */
const VISITS = 5;

/** Frame time while a page with every kind of component scrolls on a cheap phone. */
async function longPage(browser: Browser, address: string): Promise<number> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const open = () => page.goto(`${address}/?concept=zento&country=ae&lang=en`);
  await open();
  await page.request.post(`${address}/sandbox/services/content`, {
    data: { switches: { edition: 'every component' } },
  });
  await open();
  const list = appOn(page).getByTestId('contentPage');
  await list.waitFor();
  await page.waitForTimeout(5000);
  const tools = await page.context().newCDPSession(page);
  await tools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  const frame = await scrollFrames(list);
  await page.close();
  return frame;
}

/** Speed and memory of the running shop. */
export async function shopFigures(browser: Browser, address: string): Promise<Figure[]> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, reducedMotion: 'reduce' });
  await page.goto(`${address}/?concept=zento&country=ae&lang=en`);
  await appOn(page)
    .getByTestId(/^product-/)
    .first()
    .waitFor();
  await page.waitForTimeout(2000);
  const memory = await scriptMemory(page);
  const app = appOn(page);
  const times: number[] = [];
  for (const text of SEARCHES) times.push(await answerToScreen(app, text));
  times.sort((one, other) => one - other);
  const products: Figure[] = [];
  for (const [root, country] of [
    ['hybris', 'ae'],
    ['broadleaf', 'kw'],
  ]) {
    // On Android, a sheet about notifications would open.
    await page.goto(`${address}/?concept=zento&os=ios&country=${country}&lang=en`);
    products.push({
      name: `a pressed product shows name and price, ${root}`,
      value: await pressToProduct(appOn(page)),
      unit: 'ms',
      limit: 100,
    });
  }
  await page.close();
  const longPages: number[] = [];
  for (let visit = 0; visit < VISITS; visit += 1) longPages.push(await longPage(browser, address));
  return [
    {
      name: 'a page of 40 components scrolls on a 4 times slower phone',
      value: Math.min(...longPages),
      unit: 'ms',
      limit: 17.5,
    },
    { name: 'script memory on home', value: memory, unit: 'MB', limit: 25 },
    {
      name: 'search results are shown after their response',
      value: times[Math.floor(times.length / 2)],
      unit: 'ms',
      limit: 100,
    },
    ...products,
  ];
}
