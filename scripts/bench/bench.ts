/*
 * Measures the built web app and decides whether it keeps its limits. Each part is a function that
 * takes a browser and the server's address and returns figures, which are then printed and
 * compared in one place. The sizes of the first scripts are read from the build folder without a
 * browser. The app must therefore be built before either exported function runs, while the extra
 * pages for measurements are built here.
 */
import { fileURLToPath } from 'node:url';
import { type Browser, chromium } from '@playwright/test';
import { build } from 'vite';
import { serveBuild } from '../serve';
import { appConfig, ROOTS, webBuild } from '../vite/appConfig';
import { accountFigures } from './accountFigures';
import { entryParts } from './entryParts';
import { entrySize } from './entrySize';
import { firstSightFigures } from './firstSight';
import { scrollFrames } from './scrollFrames';
import { shopFigures } from './shopFigures';
import { startFigures } from './startFigures';
import { walkFigures } from './walkFigures';

/**
 * Smaller is better: a figure is good when its value is at most its limit, both in the same unit.
 */
export interface Figure {
  name: string;
  value: number;
  unit: string;
  /** Missing for figures that are only shown. */
  limit?: number;
}

/**
 * Set by the page at /models/, which does its own timing, and read by pageFigures.
 */
declare global {
  interface Window {
    figures: { name: string; milliseconds: number; limit: number }[];
  }
}

/** Kilobytes. Features load when they are first used. */
const ENTRY_LIMIT = 440;

/** Builds a page for measurements with the app's settings. */
async function buildPage(name: string): Promise<void> {
  // The pages share one HTML file, in which PAGE is replaced by the page's name before Vite looks
  // for its scripts. The base must match the folder below `host`, or the page would ask for its
  // scripts at the wrong address.
  const config = appConfig('hybris');
  await build({
    ...config,
    logLevel: 'warn',
    base: `/${name}/`,
    root: fileURLToPath(new URL('.', import.meta.url)),
    plugins: [
      config.plugins,
      {
        name: 'page-by-name',
        transformIndexHtml: { order: 'pre', handler: (html) => html.replaceAll('PAGE', name) },
      },
    ],
    build: {
      ...config.build,
      outDir: `${webBuild}/host/${name}`,
      // Without the app's chunks: these pages are one script.
      rolldownOptions: {},
    },
  });
}

/**
 * Without a limit, the value is compared with itself, so figures that are only shown pass.
 */
const isWithin = ({ value, limit = value }: Figure): boolean => value <= limit;

function show(figures: Figure[]): boolean {
  for (const figure of figures) {
    const { name, value, unit, limit } = figure;
    const verdict = limit === undefined ? '    ' : isWithin(figure) ? 'ok  ' : 'OVER';
    const ending = limit === undefined ? '' : ` (limit ${limit.toFixed(1)})`;
    console.log(`${verdict} ${name.padEnd(44)} ${value.toFixed(1)} ${unit}${ending}`);
  }
  return figures.every(isWithin);
}

/** Prints the size of each root's first scripts, and the largest parts of those over the limit. */
export async function benchEntries(): Promise<boolean> {
  let fits = true;
  for (const root of ROOTS) {
    const size = entrySize(root);
    // Prints the size either way. Only a root over the limit goes on to the second, slower build
    // that finds its largest parts.
    if (show([{ name: `first scripts, ${root}`, value: size, unit: 'kB gzip', limit: ENTRY_LIMIT }]))
      continue;
    fits = false;
    for (const { name, share } of (await entryParts(root)).slice(0, 20)) {
      // The shares are scaled to the measured size: 0.25 of 480 kB is shown as 120 kB.
      console.log(`       ${(share * size).toFixed(0).padStart(3)} kB ${name}`);
    }
  }
  return fits;
}

async function pageFigures(browser: Browser, address: string): Promise<Figure[]> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(`${address}/models/`);
  // Read directly after the page has loaded, so the page must have set its figures by then.
  const figures: Figure[] = (await page.evaluate(() => window.figures)).map(
    ({ name, milliseconds, limit }) => ({ name, value: milliseconds, unit: 'ms', limit }),
  );
  for (const [name, list] of [
    ['listing', 'productGrid'],
    ['tiles', 'tiles'],
    ['list', 'list'],
  ]) {
    await page.goto(`${address}/${name}/`);
    await page.waitForTimeout(1000);
    figures.push({
      name: `500 products scroll (${name}): 95 of 100 frames`,
      value: await scrollFrames(page.locator(`[data-testid="${list}"]`)),
      unit: 'ms',
      limit: 17.5,
    });
  }
  await page.close();
  return figures;
}

/**
 * The keys are the names for the command line, and without a part they run in this order. "size"
 * is missing because it needs no browser; the caller sends it to benchEntries.
 */
const PARTS = {
  start: startFigures,
  sight: firstSightFigures,
  pages: pageFigures,
  shop: shopFigures,
  account: accountFigures,
  way: walkFigures,
};

/** Names of the parts that can be measured separately. */
export const parts = ['size', ...Object.keys(PARTS)];

const LONGEST_MINUTES = 10;

/**
 * Never resolves, so in a race it can only fail. `unref` keeps the waiting timer from holding the
 * process open after a part has ended in time.
 */
const tooLong = (name: string) =>
  new Promise<never>((_, reject) =>
    setTimeout(
      () => reject(new Error(`"${name}" has not ended after ${LONGEST_MINUTES} minutes`)),
      LONGEST_MINUTES * 60_000,
    ).unref(),
  );

/** Measures all figures, or one part of them, and prints them with their limits. */
export async function bench(browserPath: string, port: number, part?: keyof typeof PARTS): Promise<boolean> {
  // A single part skips the script sizes.
  let isGood = part ? true : await benchEntries();
  for (const name of ['bare', 'models', 'listing', 'tiles', 'list']) await buildPage(name);
  const server = await serveBuild(port);
  const browser = await chromium.launch({ executablePath: browserPath });
  try {
    for (const name of part ? [part] : (Object.keys(PARTS) as (keyof typeof PARTS)[])) {
      console.log(`${name} …`);
      // Losing the race doesn't stop the part itself. The error leaves the loop, and closing the
      // browser below ends its pages.
      const figures = await Promise.race([PARTS[name](browser, `http://localhost:${port}`), tooLong(name)]);
      // `show` stands first so that the figures are printed even after an earlier part has failed.
      isGood = show(figures) && isGood;
    }
  } finally {
    await browser.close();
    server.close();
  }
  return isGood;
}
