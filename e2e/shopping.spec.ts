import { expect, type FrameLocator, type Page, test } from '@playwright/test';
import { openApp, steer, VISITS } from './phone';

const WORDS = {
  en: {
    men: 'Men',
    kids: 'Kids',
    typed: 'wom',
    women: /women/i,
    dress: 'dress',
    cheapest: 'Price: Low to High',
    none: 'No results for',
  },
  ar: {
    men: 'رجال',
    kids: 'أطفال',
    typed: 'نسا',
    women: /نساء/,
    dress: 'فستان',
    cheapest: 'السعر - من الأقل إلى الأعلى',
    none: 'لا توجد نتائج',
  },
};

/** What is on the screen: those below it are still there. */
const seen = (app: FrameLocator, testId: string | RegExp) =>
  app.getByTestId(testId).filter({ visible: true });
const title = (app: FrameLocator) => seen(app, 'txtToolbarTitle');
const goBack = (app: FrameLocator) => seen(app, 'toBackArrow').click();

interface Query {
  indexName: string;
  query: string;
  page: number;
  filters: string;
}

/** The queries for the products of a listing, as the search service gets them. */
function listingQueries(page: Page): Query[] {
  const queries: Query[] = [];
  page.on('request', (request) => {
    if (!request.url().endsWith('/queries')) return;
    const [{ indexName, params }] = request.postDataJSON().requests;
    const asked = new URLSearchParams(params);
    if (asked.get('hitsPerPage') !== '20') return;
    queries.push({
      indexName,
      query: asked.get('query') ?? '',
      page: Number(asked.get('page')),
      filters: asked.get('facetFilters') ?? '',
    });
  });
  return queries;
}

async function type(app: FrameLocator, text: string): Promise<void> {
  await seen(app, 'tiSearchInput').click({ force: true });
  await expect(app.getByTestId('savContainer')).toBeVisible();
  await seen(app, 'tiSearchInput').fill(text);
}

const tilesOf = (app: FrameLocator): Promise<string[]> =>
  seen(app, /^product_/).evaluateAll((tiles) => tiles.map((tile) => tile.dataset.testid ?? ''));

/** Moves the list, and tells where it stands then. */
const scrollBy = (app: FrameLocator, distance: number): Promise<number> =>
  seen(app, 'productGrid').evaluate((grid, y) => {
    const scrolls = (element: Element) => element.scrollHeight > element.clientHeight + 500;
    const list = [grid, ...grid.querySelectorAll('*')].find(scrolls)!;
    list.scrollBy(0, y);
    return list.scrollTop;
  }, distance);

/** Draws the list up until so many products have come past. */
async function scrollPast(app: FrameLocator, products: number): Promise<void> {
  const ids = new Set<string>();
  await expect(async () => {
    for (const id of await tilesOf(app)) ids.add(id);
    await scrollBy(app, 500);
    expect(ids.size).toBeGreaterThanOrEqual(products);
  }).toPass({ intervals: [50], timeout: 20_000 });
}

const prices = async (app: FrameLocator): Promise<number[]> =>
  (await seen(app, 'txtPrice').allInnerTexts()).map((text) => Number(/[\d.]+\d/.exec(text)));

for (const { root, lang, country } of VISITS) {
  const words = WORDS[lang];

  test(`${root} in ${lang}: from the shop's window to a product`, async ({ page }) => {
    const queries = listingQueries(page);
    const app = await openApp(page, { country, lang });
    await expect(app.getByTestId('cBanner')).toBeVisible();
    await expect(app.getByTestId(/^product-/).first()).toBeVisible();

    const men = app.getByRole('tab', { name: new RegExp(`^${words.men}`) });
    await men.click();
    await expect(men).toHaveAttribute('aria-selected', 'true');
    await expect(app.getByTestId('banner-men-750x576').first()).toBeVisible();

    await type(app, words.typed);
    await expect(app.getByTestId('ProductSuggestion0')).toBeVisible();
    await app.getByTestId('QuerySuggestion0').click();
    await expect(title(app)).toHaveText(words.women);
    await scrollPast(app, 41);
    expect(queries.map((query) => query.page)).toEqual([0, 1, 2]);

    await scrollBy(app, -400);
    await app.getByTestId('btnSort').click();
    await app.getByRole('radio', { name: words.cheapest }).click();
    await expect.poll(async () => queries.at(-1)?.indexName).toMatch(/price-low-to-high$/);
    await expect.poll(async () => (await prices(app))[0]).toBeLessThan(50);
    const sorted = await prices(app);
    expect(sorted).toEqual([...sorted].sort((one, other) => one - other));
    await scrollBy(app, 900);
    await scrollBy(app, -300);
    const parent = { heading: await title(app).innerText(), place: await scrollBy(app, 0) };

    await seen(app, /^category_/).last().click();
    await expect(title(app)).not.toHaveText(parent.heading);
    await expect(seen(app, /^product_/).first()).toBeVisible();
    expect(queries.at(-1)?.filters).toContain('allCategories:zn');
    const asked = queries.length;

    await goBack(app);
    await expect(title(app)).toHaveText(parent.heading);
    expect(await scrollBy(app, 0)).toBe(parent.place);
    expect(queries).toHaveLength(asked);

    const tile = seen(app, /^product_/).first();
    const [name, code] = [await tile.innerText(), (await tile.getAttribute('data-testid'))!.slice(8)];
    const opened = page.waitForResponse((answer) => answer.url().includes(code.slice(0, 6)) && answer.ok());
    await tile.click();
    await opened;
    await expect(app.getByTestId('txtProductName')).toBeVisible();
    expect(name).toContain(await app.getByTestId('txtProductName').innerText());
  });

  test(`${root} in ${lang}: a word that means nothing`, async ({ page }) => {
    const app = await openApp(page, { country, lang });
    await type(app, 'flibbertigibbet');
    await expect(app.getByTestId('QuerySuggestion0')).toContainText('Flibbertigibbet');
    await page.keyboard.press('Enter');
    await expect(app.getByRole('heading', { name: words.none })).toContainText('flibbertigibbet');
    await seen(app, 'Department0').click();
    await expect(seen(app, /^product_/).first()).toBeVisible();
  });
}
