import type { Browser } from '@playwright/test';
import { COUNTRY } from '../../e2e/phone';
import type { Figure } from './bench';
import { visitAlone } from './visitAlone';

const RUNS = 11;
/** Milliseconds of a round trip in a mobile network. Each response that the start waits for costs this time. */
const ROUND_TRIP = 80;

/** Time of the frame with the app's first text. On a first visit, it may still be sliding in. */
const firstWords = (done: (milliseconds: number) => void) => {
  const look = () => {
    if (document.getElementById('app')?.textContent.trim()) done(performance.now());
    else requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
};

interface Home {
  /** Time of the frame in which a product of a rail is visible and can be pressed. */
  products: number;
  /** Time from the request for the cart to that for the content. */
  contentAfterCart: number;
}

const home = (done: (home: Home) => void) => {
  const PRODUCT = '[data-testid^="product-"]';
  const look = () => {
    const product = document.querySelector(PRODUCT);
    const { left = 0, top = 0, width = 0 } = product?.getBoundingClientRect() ?? {};
    const isInFront = document.elementFromPoint(left + width / 2, top + 10)?.closest(PRODUCT) === product;
    if (!product || !isInFront) {
      requestAnimationFrame(look);
      return;
    }
    const products = performance.now();
    const askedFor = (path: RegExp) =>
      performance.getEntriesByType('resource').find(({ name }) => path.test(name))?.startTime ?? products;
    const contentAfterCart = askedFor(/\/content\/key\/\w+-womendepartment/) - askedFor(/\/carts?\b/);
    done({ products, contentAfterCart });
  };
  requestAnimationFrame(look);
};

/** Start times on a new phone, relative to the smallest app with the same libraries. */
async function multiples(browser: Browser, address: string, roundTrip: number) {
  const roots = Object.entries(COUNTRY).map(([root, country]) => ({
    root,
    address: `${address}/${root}/?concept=zento&os=ios`,
    choices: `&country=${country}&lang=en`,
    words: [] as number[],
    homes: [] as Home[],
  }));
  const bare: number[] = [];
  // Alternating spreads the machine's other load evenly.
  for (let run = 0; run < RUNS; run += 1) {
    bare.push(await visitAlone(browser, `${address}/bare/`, firstWords, roundTrip));
    for (const { address, choices, words, homes } of roots) {
      words.push(await visitAlone(browser, address, firstWords, roundTrip));
      homes.push(await visitAlone(browser, address + choices, home, roundTrip));
    }
  }
  const least = Math.min(...bare);
  return roots.map(({ root, words, homes }) => ({
    root,
    words: Math.min(...words) / least,
    products: Math.min(...homes.map(({ products }) => products)) / least,
    contentAfterCart: Math.max(...homes.map(({ contentAfterCart }) => contentAfterCart)),
  }));
}

export async function startFigures(browser: Browser, address: string): Promise<Figure[]> {
  const onPhones = await multiples(browser, address, ROUND_TRIP);
  const without = await multiples(browser, address, 0);
  const unit = 'times the bare app';
  return [
    ...onPhones.flatMap(({ root, words, products, contentAfterCart }) => [
      { name: `first words of a first visit, ${root}`, value: words, unit, limit: 1.8 },
      { name: `home with its first products, ${root}`, value: products, unit, limit: 2.8 },
      {
        name: `home's content is requested after the cart, ${root}`,
        value: contentAfterCart,
        unit: 'ms',
        limit: 0,
      },
    ]),
    ...without.flatMap(({ root, words, products }) => [
      { name: `first words without network delay, ${root}`, value: words, unit },
      { name: `home without network delay, ${root}`, value: products, unit },
    ]),
  ];
}
