import type { Browser, Page } from '@playwright/test';
import { ROOTS } from '../vite/appConfig';
import type { Figure } from './bench';

const RUNS = 11;
/** Milliseconds after which the app has certainly started. */
const STARTED = 2000;

/** Time of the first rendered text or picture. Spinners don't count. */
const firstSight = (page: Page): Promise<number> =>
  page.evaluate(
    () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? Number.POSITIVE_INFINITY,
  );

/** Milliseconds until the shop's logo is visible. */
export async function firstSightFigures(browser: Browser, address: string): Promise<Figure[]> {
  const visits = await Promise.all(
    ['bare', ...ROOTS].map(async (name) => {
      const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
      return { name, page, times: [] as number[] };
    }),
  );
  const open = async ({ name, page }: (typeof visits)[number]) => {
    await page.goto(`${address}/${name}/`);
    await page.waitForTimeout(STARTED);
  };
  for (const visit of visits) await open(visit);
  // Alternating spreads the machine's other load evenly.
  for (let run = 0; run < RUNS; run += 1) {
    for (const visit of visits) {
      await open(visit);
      visit.times.push(await firstSight(visit.page));
    }
  }
  for (const { page } of visits) await page.close();
  const middle = (times: number[]) => times.sort((one, other) => one - other)[Math.floor(RUNS / 2)];
  const [least, ...values] = visits.map(({ times }) => middle(times));
  return ROOTS.map((root, index) => ({
    name: `the shop's logo is visible, ${root}`,
    value: values[index],
    unit: 'ms',
    limit: 1.3 * least,
  }));
}
