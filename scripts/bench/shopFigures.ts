import type { Browser, Frame, Page } from '@playwright/test';
import type { Figure } from './bench';
import { pressToProduct } from './pressToProduct';

const MEGABYTE = 1_000_000;
const SEARCHES = ['women', 'men', 'shirt', 'women', 'men'];

declare global {
  interface Window {
    shownAt?: number;
  }
}

/** What the scripts of a page still hold once everything that nobody needs has been swept out. */
async function scriptMemory(page: Page): Promise<number> {
  const tools = await page.context().newCDPSession(page);
  await tools.send('Performance.enable');
  await tools.send('HeapProfiler.collectGarbage');
  const { metrics } = await tools.send('Performance.getMetrics');
  return (metrics.find(({ name }) => name === 'JSHeapUsedSize')?.value ?? 0) / MEGABYTE;
}

/** Milliseconds from the search service's answer to the frame that shows its products. */
async function answerToScreen(app: Frame, text: string): Promise<number> {
  const seen = (testId: string) => app.getByTestId(testId).filter({ visible: true });
  const field = app.locator('[data-testid="tiSearchInput"]:not([readonly])').filter({ visible: true });
  await seen('tiSearchInput').click({ force: true });
  await app.getByTestId('savContainer').waitFor();
  await field.fill(text);
  await app.getByTestId('ProductSuggestion0').waitFor();
  await app.evaluate(() => {
    performance.clearResourceTimings();
    window.shownAt = undefined;
    const look = () => {
      const tiles = [...document.querySelectorAll('[data-testid^=product_]')];
      const isDrawn = tiles.some((tile) => tile.getClientRects().length > 0);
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
  await seen('toBackArrow').click();
  await app.getByTestId('savContainer').waitFor();
  await seen('toBackArrow').click();
  return time;
}

/** The figures of the running shop, as a shopper has it before him. */
export async function shopFigures(browser: Browser, address: string): Promise<Figure[]> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, reducedMotion: 'reduce' });
  await page.goto(`${address}/?concept=zento&country=ae&lang=en`);
  await page
    .frameLocator('iframe')
    .getByTestId(/^product-/)
    .first()
    .waitFor();
  await page.waitForTimeout(2000);
  const memory = await scriptMemory(page);
  const [, app] = page.frames();
  const times: number[] = [];
  for (const text of SEARCHES) times.push(await answerToScreen(app, text));
  times.sort((one, other) => one - other);
  const products: Figure[] = [];
  for (const [root, country] of [
    ['hybris', 'ae'],
    ['broadleaf', 'kw'],
  ]) {
    await page.goto(`${address}/?concept=zento&country=${country}&lang=en`);
    products.push({
      name: `a pressed product tells name and price, ${root}`,
      value: await pressToProduct(page.frames()[1]),
      unit: 'ms',
      limit: 100,
    });
  }
  await page.close();
  return [
    { name: 'script memory on home', value: memory, unit: 'MB', limit: 25 },
    {
      name: 'a search answer is on the screen after',
      value: times[Math.floor(times.length / 2)],
      unit: 'ms',
      limit: 100,
    },
    ...products,
  ];
}
