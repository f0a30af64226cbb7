/*
 * Drives the shop through search, listings, sorting, filters and department pages, with each test
 * repeated per visit or per root. The tests act on the app's frame but watch requests on the page
 * around it, so they can compare what is shown with what was asked for. listingQueries and the
 * other request listeners are attached before the app opens, since they see only later requests,
 * and the tests then read the same growing arrays. For races, holdBack keeps one request waiting
 * while the test makes a newer choice, then lets it through.
 */
import { expect, type Frame, type Page, type Request } from '@playwright/test';
import {
  allQuiet,
  COUNTRY,
  find,
  need,
  openApp,
  reopen,
  sandboxState,
  searchField,
  signInAs,
  steer,
  test,
  VISITS,
} from './phone';

/**
 * `typed` is only the start of a word, so the test relies on a suggestion to complete it: 'wom'
 * must lead to a heading that matches /women/i. The other texts have to match what the app shows
 * in that language.
 */
const WORDS = {
  en: { men: 'Men', typed: 'wom', women: /women/i, cheapest: 'Price: Low to High', none: 'No results for' },
  ar: {
    men: 'رجال',
    typed: 'نسا',
    women: /نساء/,
    cheapest: 'السعر - من الأقل إلى الأعلى',
    none: 'لا توجد نتائج',
  },
};

const title = (app: Frame) => find(app, 'txtToolbarTitle');
/**
 * The name is tied to the start of the tab's label and is case-sensitive, so 'Men' doesn't match
 * 'Women', while further text after the name is allowed. It goes into the pattern unescaped, so it
 * must not contain special characters.
 */
const department = (app: Frame, name: string) => app.getByRole('tab', { name: new RegExp(`^${name}`) });
const goBack = (app: Frame) => find(app, 'toBackArrow').click();

interface Query {
  indexName: string;
  query: string;
  page: number;
  filters: string;
}

/** The search service's queries for products of a listing. */
function listingQueries(page: Page): Query[] {
  // The array is returned while still empty and filled by the listener later. Callers have to read
  // it afresh each time, and never replace it.
  const queries: Query[] = [];
  page.on('request', (request) => {
    if (!request.url().endsWith('/queries')) return;
    // The body holds a batch of which only the first entry is read. Its `params` is itself a query
    // string, hence the second parsing step.
    const [{ indexName, params }] = request.postDataJSON().requests;
    const search = new URLSearchParams(params);
    // The page size tells product listings from other searches. It is compared as text because
    // URLSearchParams returns strings; a query without a size is left out too.
    if (search.get('hitsPerPage') !== '20') return;
    // Missing values get defaults, so that checks need no null handling: no `page` becomes
    // Number(null), which is 0, the first page, and no filters become an empty text.
    queries.push({
      indexName,
      query: search.get('query') ?? '',
      page: Number(search.get('page')),
      filters: search.get('facetFilters') ?? '',
    });
  });
  return queries;
}

async function type(app: Frame, text: string): Promise<void> {
  // `force` skips the checks that the field can receive the click. The next line therefore makes
  // sure that the search has really opened before text is filled in.
  await find(app, 'tiSearchInput').click({ force: true });
  await expect(app.getByTestId('savContainer')).toBeVisible();
  await searchField(app).fill(text);
}

/** Scrolls the list and returns its position. Presses `pressed`, if given, while it still moves. */
const scrollBy = (app: Frame, distance: number, pressed = ''): Promise<number> =>
  find(app, 'productGrid').evaluate(
    (grid, { y, selector }) => {
      // The scrolling element may be the grid or something inside it, so the first one with over
      // 500 pixels of hidden content is taken. In a box of 800 pixels, content of 1400 qualifies
      // and content of 1200 doesn't. If nothing qualifies, the next use of `list` throws and the
      // step fails.
      const scrolls = (element: Element) => element.scrollHeight > element.clientHeight + 500;
      const list = [grid, ...grid.querySelectorAll('*')].find(scrolls)!;
      list.scrollBy(0, y);
      // Read after scrolling, because the browser stops at the ends of the list, and before the
      // click, because that may replace the list. A distance of 0 just reads the position.
      const place = list.scrollTop;
      const buttons = selector ? [...document.querySelectorAll<HTMLElement>(selector)] : [];
      // Several matches can be in the document, some of them hidden, so the last visible one is
      // pressed. This happens in the same browser call as the scrolling, without Playwright's wait
      // for a button to stand still. Without a visible match, nothing is pressed and no error is
      // raised.
      buttons.findLast((button) => button.checkVisibility())?.click();
      return place;
    },
    { y: distance, selector: pressed },
  );

/** Scrolls down until this number of products was shown. */
async function scrollPast(app: Frame, products: number): Promise<void> {
  // Ids are gathered across all attempts, so a product still counts after its tile has left the
  // document, and one seen twice counts once.
  const productIds = new Set<string | undefined>();
  // The failing expectation at the end is what keeps the loop going: each attempt notes the
  // visible tiles, scrolls 500 pixels further and is repeated after 50 ms, for up to 20 seconds.
  await expect(async () => {
    const ids = await find(app, /^product_/).evaluateAll((tiles) => tiles.map((tile) => tile.dataset.testid));
    for (const id of ids) productIds.add(id);
    await scrollBy(app, 500);
    expect(productIds.size).toBeGreaterThanOrEqual(products);
  }).toPass({ intervals: [50], timeout: 20_000 });
}

/** Prices in the order on the screen, which differs from the order in the document. */
const prices = (app: Frame): Promise<number[]> =>
  find(app, 'txtPrice').evaluateAll((texts) => {
    const isFromRight = document.querySelector('[dir=rtl]') !== null;
    const placeOf = (text: Element) => {
      // The position is taken from the button around the price, not from the price itself, so the
      // place of the text inside its tile has no influence.
      const { top, left } = text.closest('[role=button]')!.getBoundingClientRect();
      // The row outweighs the column: a tile at top 300, left 200 gives 300200 and comes before
      // one at top 310, left 0 with 310000. From right to left, the left edge is subtracted, so
      // 299800 for left 200 comes before 300000 for left 0. This holds while left edges stay below
      // 1000 pixels.
      return Math.round(top) * 1000 + (isFromRight ? -left : left);
    };
    return texts
      .sort((one, other) => placeOf(one) - placeOf(other))
      .map((text) => Number(/\d[\d.]*/.exec(text.textContent)));
  });

for (const { root, lang, country } of VISITS) {
  const words = WORDS[lang];

  test(`${root} in ${lang}: a shopper finds a product from the home page`, async ({ page }) => {
    const queries = listingQueries(page);
    const app = await openApp(page, { country, lang });
    await expect(app.getByTestId('cBanner')).toBeVisible();
    await expect(app.getByTestId(/^product-/).first()).toBeVisible();

    await department(app, words.men).click();
    await expect(department(app, words.men)).toHaveAttribute('aria-selected', 'true');
    await expect(app.getByTestId('banner-men-750x576').first()).toBeVisible();

    await type(app, words.typed);
    await expect(app.getByTestId('ProductSuggestion0')).toBeVisible();
    await app.getByTestId('QuerySuggestion0').click();
    await expect(title(app)).toHaveText(words.women);
    // Two pages of 20 hold 40 products, so the 41st proves that the third page has arrived. The
    // next line then expects the pages 0, 1 and 2 once each and in order.
    await scrollPast(app, 41);
    expect(queries.map((query) => query.page)).toEqual([0, 1, 2]);

    // The button works once the list has stopped moving.
    await expect(async () => {
      await scrollBy(app, -400);
      // The short limit makes a failed click give up after a second, so that toPass can scroll and
      // try again instead of waiting on one click.
      await app.getByTestId('btnSort').click({ timeout: 1000 });
    }).toPass();
    await app.getByRole('radio', { name: words.cheapest }).click();
    // The sort order is part of the index name, not a parameter, so the index of the latest query
    // shows whether the choice took effect.
    await expect.poll(() => queries.at(-1)?.indexName).toMatch(/price-low-to-high$/);
    // A sent query doesn't mean that the tiles have changed, so the prices are read again until
    // they fit. They are compared with a sorted copy because sort() would reorder the array
    // itself.
    await expect(async () => {
      const shownPrices = await prices(app);
      expect(shownPrices[0]).toBeLessThan(20);
      expect(shownPrices).toEqual([...shownPrices].sort((one, other) => one - other));
    }).toPass({ timeout: 5000 });

    const heading = (await title(app).textContent())!;
    await scrollBy(app, 2000);
    // Goes back up 300 pixels and presses a category button in the same call. `place` is the
    // position at that moment, which the list must have again after the return.
    const place = await scrollBy(app, -300, '[data-testid^=visualCategorySelector_]');
    await expect(title(app)).not.toHaveText(heading);
    await expect(find(app, /^product_/).first()).toBeVisible();
    expect(queries.at(-1)?.filters).toContain('allCategories:zn');
    // Counted once the new listing shows products. If the number is the same after going back, the
    // former listing was kept and not asked for again.
    const queryCount = queries.length;

    await goBack(app);
    await expect(title(app)).toHaveText(heading);
    expect(await scrollBy(app, 0)).toBe(place);
    expect(queries).toHaveLength(queryCount);

    const tile = find(app, /^product_/).first();
    // Read before the click, since the product page takes the place of the list.
    const tileText = await tile.innerText();
    await tile.click();
    await expect(app.getByTestId('txtProductName')).toBeVisible();
    expect(tileText).toContain(await app.getByTestId('txtProductName').innerText());
  });

  test(`${root} in ${lang}: a search without results says so, and offers departments`, async ({ page }) => {
    const app = await openApp(page, { country, lang });
    await test.step('a word longer than the screen stays visible', async () => {
      // Fifteen letters six times make 90 characters without a space, so the text has no natural
      // place to wrap. A ratio of 1 below demands that the whole element is inside the viewport.
      const word = 'flibbertigibbet'.repeat(6);
      await type(app, word);
      await searchField(app).press('Enter');
      await expect(find(app, 'txtNoResults')).toBeInViewport({ ratio: 1 });
      await goBack(app);
      // The recent searches are looked for with an empty field, and the word just searched must be
      // the first of them.
      await searchField(app).fill('');
      await expect(find(app, 'RecentSearch0')).toHaveText(word);
      await expect(find(app, 'RecentSearch0')).toBeInViewport({ ratio: 1 });
    });
    await searchField(app).fill('flibbertigibbet');
    // The result is the same with and without waiting for the suggestions, and the text stays to be corrected.
    for (const isAtOnce of [true, false]) {
      if (!isAtOnce) await expect(find(app, 'searchSuggestions')).toBeVisible();
      await searchField(app).press('Enter');
      await expect(find(app, 'txtNoResults')).toContainText(words.none);
      await expect(find(app, 'txtNoResults')).toContainText('flibbertigibbet');
      await goBack(app);
      // The second round and the last search below don't fill the field again, so they depend on
      // the text still being there.
      await expect(searchField(app)).toHaveValue('flibbertigibbet');
    }
    await searchField(app).press('Enter');
    await find(app, 'Department0').click();
    await expect(find(app, /^product_/).first()).toBeVisible();
  });
}

/** Does something, and delays the matching request. Returns the function that lets it through. */
async function holdBack(app: Frame, question: string, act: () => Promise<void>) {
  const page = app.page();
  // The promise's callback runs at once, so this placeholder is replaced by the real resolver
  // before anyone can call it.
  let letThrough = () => {};
  const release = new Promise<void>((resolve) => {
    letThrough = resolve;
  });
  // Analytics events may contain the same words.
  const isMeant = (request: Request) =>
    !request.url().endsWith('/svc/events') &&
    decodeURIComponent(request.url() + request.postData()).includes(question);
  // Registered before the action, so the request can't slip past. Other requests go on
  // immediately, and so do matching ones once `release` is resolved. fallback() leaves the request
  // to handlers registered earlier.
  await page.route('/svc/**', async (route) => {
    if (isMeant(route.request())) await release;
    await route.fallback();
  });
  // Waiting has to start before the action, as only requests sent afterwards are noticed. It is
  // awaited after it, so the caller's next choice is certain to be the newer one.
  const delayedRequest = page.waitForRequest(isMeant);
  await act();
  await delayedRequest;
  // Waits for allQuiet after the release, so that the caller's next check doesn't run before the
  // late response could have an effect.
  return async () => {
    letThrough();
    await allQuiet(app);
  };
}

/**
 * Matches the start of names, so 'accept-language' and 'sec-fetch-mode' are covered as well.
 * Whatever is left over counts as a header that the app has set.
 */
const isOfBrowser = /^(accept|sec-|user-agent|host|connection|referer|cookie)/;

for (const [root, country] of Object.entries(COUNTRY)) {
  test(`${root}: late responses don’t replace newer ones`, async ({ page }) => {
    const app = await openApp(page, { country, lang: 'en' });
    await expect(app.getByTestId('cBanner')).toBeVisible();

    const letMenThrough = await holdBack(app, '-mendepartment', () => department(app, 'Men').click());
    await department(app, 'Kids').click();
    await expect(app.getByTestId('banner-kids-750x576').first()).toBeVisible();
    await letMenThrough();
    await expect(app.getByTestId('banner-kids-750x576').first()).toBeVisible();
    await expect(department(app, 'Kids')).toHaveAttribute('aria-selected', 'true');

    // Opens the search with no text, so that the first request for 'shirt' comes only when it can
    // be held back.
    await type(app, '');
    const typeShirt = () => searchField(app).fill('shirt');
    const letShirtsThrough = await holdBack(app, 'query=shirt', typeShirt);
    await searchField(app).fill('perfume');
    await expect(app.getByTestId('ProductSuggestion0')).toBeVisible();
    await letShirtsThrough();
    await expect(app.getByTestId('QuerySuggestion0')).toContainText('Perfume');
    await app.getByTestId('QuerySuggestion0').click();

    const sort = async (order: string) => {
      await app.getByTestId('btnSort').click();
      await app.getByRole('radio', { name: order }).click();
    };
    const letCheapestThrough = await holdBack(app, 'price-low-to-high', () => sort('Price: Low to High'));
    await sort('Price: High to Low');
    // Takes a sample instead of checking the whole order: the first price must be the highest and
    // above the third. [90, 90, 40] passes and [90, 90, 90] doesn't, as equal prices prove no
    // order. The length check keeps an empty or short list from being judged.
    const isDearestFirst = async () => {
      const shownPrices = await prices(app);
      return (
        shownPrices.length > 2 &&
        shownPrices[0] === Math.max(...shownPrices) &&
        shownPrices[0] > shownPrices[2]
      );
    };
    await expect.poll(isDearestFirst).toBe(true);
    await letCheapestThrough();
    // Checked once and not polled, because a retry could hide a moment in which the late prices
    // were on the screen.
    expect(await isDearestFirst()).toBe(true);
  });

  test(`${root}: listings opened from one another keep their own filters and pages`, async ({ page }) => {
    const queries = listingQueries(page);
    const app = await openApp(page, { country, lang: 'en' });
    await type(app, 'women');
    await app.getByTestId('QuerySuggestion0').click();
    const lastQuery = () => queries[queries.length - 1];
    // What a shopper sees of a listing: its heading and the texts of the pressed filter and sort
    // buttons. Snapshots are compared after going back. allInnerTexts doesn't wait, so the listing
    // must have settled.
    const listing = async () => ({
      heading: (await title(app).textContent())!,
      chosen: await find(app, /^(filter_|btnSort)/)
        .and(app.locator('[aria-pressed=true]'))
        .allInnerTexts(),
    });

    const choose = async (facet: string) => {
      await find(app, `filter_${facet}`).click();
      // Once the filters are open, the listing has certainly loaded.
      const before = (await title(app).textContent())!;
      await app.getByRole('checkbox').first().click();
      await app.getByTestId('btnShowTotalProductsButton').click();
      // The heading contains the number of products, so it changes when the filter narrows the
      // list.
      await expect(title(app)).not.toHaveText(before);
      expect(lastQuery().filters).toContain(`${facet}:`);
    };
    const open = async (category: string, name: string) => {
      await find(app, 'categoryChips').getByText(name, { exact: true }).click();
      await expect.poll(() => lastQuery().filters).toContain(`allCategories:${category}`);
    };
    await choose('manufacturerName.en');
    // The query is kept along with the snapshot, to check at the end that paging goes on from
    // exactly this one.
    const [first, ofFirst] = [await listing(), lastQuery()];
    await open('znwomen', 'Women');
    await choose('color.en');
    const second = await listing();
    await open('znwomen-clothing', 'Clothing');
    await find(app, 'btnSort').click();
    await app.getByRole('radio', { name: 'Discount' }).click();
    await expect.poll(() => lastQuery().indexName).toMatch(/discount$/);
    // Two filters and one sort order were chosen on the way here, which makes three pressed
    // buttons.
    expect((await listing()).chosen).toHaveLength(3);

    await goBack(app);
    expect(await listing()).toEqual(second);
    await goBack(app);
    expect(await listing()).toEqual(first);
    // The 21st product lies on the second page, so this forces one more query. It must equal the
    // first listing's query except for the page, with nothing taken over from the listings opened
    // later.
    await scrollPast(app, 21);
    expect(lastQuery()).toEqual({ ...ofFirst, page: 1 });
  });

  test(`${root}: clearing the filters shows the list from its top`, async ({ page }) => {
    const app = await openApp(page, { country, lang: 'en', concept: 'pellan' });
    await type(app, '*');
    await searchField(app).press('Enter');
    // The number in brackets shows that the products were counted. Only then is the heading fit to
    // be compared later.
    await expect(title(app)).toContainText('(');
    const all = (await title(app).textContent())!;
    await find(app, 'filter_color.en').click();
    // Products of this colour are spread over the whole list.
    await app.getByRole('checkbox').first().click();
    await app.getByTestId('btnShowTotalProductsButton').click();
    await expect(title(app)).not.toHaveText(all);
    await find(app, 'btnClearAll').click();
    await app.getByRole('alertdialog').getByRole('button').last().click();
    await expect(title(app)).toHaveText(all);
    // The position is read only once, so it must not be read while a response could still move the
    // list.
    await allQuiet(app);
    expect(await scrollBy(app, 0)).toBe(0);
  });

  for (const engine of ['the usual engine', 'the other engine'])
    test(`${root}: with ${engine}, filters find the announced number of products, and a tile adds to the basket`, async ({
      page,
    }) => {
      const isOther = engine === 'the other engine';
      const requestPaths = async () => (await sandboxState(page)).requests.map(({ path }) => path);
      if (isOther) {
        await page.request.get('/svc/visit');
        const slot = root === 'hybris' ? 'BLOOMREACH_MAPPER' : 'BLOOMREACH';
        await steer(page, 'monetate', { switches: { [slot]: 'visible' } });
      }
      const app = await openApp(page, { country, lang: 'en' });
      if (isOther) {
        // Waits until a decision about the engine is stored, as a search before that could still
        // go to the usual one. The key test fits both roots, since 'BLOOMREACH_MAPPER' contains
        // 'BLOOMREACH'. The function runs in the browser and can't use variables of the test.
        const isDecided = () => Object.keys(localStorage).some((key) => key.includes('BLOOMREACH'));
        await app.waitForFunction(isDecided);
      }
      await type(app, 'dress');
      await app.getByTestId('QuerySuggestion0').click();
      await find(app, 'btnFilter').click();
      // This is a locator, not a JavaScript promise: each use reads the button again, so its text
      // follows the announced number.
      const promise = find(app, 'btnShowTotalProductsButton');
      const all = await promise.innerText();
      for (const facet of ['Colour', 'Price']) {
        await app.getByRole('tab', { name: facet }).click();
        await find(app, 'facetPane').getByRole('checkbox').first().click();
        // The prices fit the chosen colour only after its response.
        await expect(promise).toHaveText(/\d/);
        // On its own, this would also pass for a text without a number, which is why a digit is
        // required first.
        await expect(promise).not.toHaveText(all);
      }
      await expect(find(app, 'chosenFilters').getByRole('button')).toHaveCount(2);
      const [count] = /\d+/.exec(await promise.innerText())!;
      await promise.click();
      await expect(title(app)).toContainText(`(${count})`);
      // Rails may still use the usual engine, so only requests to the other one count.
      const ofOther = (await requestPaths()).filter((path) => /core\/$|mapper$/.test(path));
      // One line covers both runs: at least one such request with the other engine, and none at
      // all with the usual one.
      expect(ofOther.length > 0).toBe(isOther);

      await find(app, /^quickAdd_/)
        .first()
        .click();
      // Skips sizes that can't be chosen, and takes the last of the others.
      await app.getByTestId('sizeChips').getByRole('radio', { disabled: false }).last().click();
      await app.getByTestId(/^(btnAddToBasketButton|btnAddPieceOfSheet)$/).click();
      await expect(find(app, 'toast')).toContainText('is in your basket');
      expect((await sandboxState(page)).carts).toHaveLength(1);
    });

  test(`${root}: a stored department that no longer exists doesn’t block the shop`, async ({ page }) => {
    const app = await openApp(page, { country, lang: 'en' });
    await expect(app.getByTestId('cBanner')).toBeVisible();
    // In the first round, the department is still listed at the restart but fails to load; in the
    // second, it is gone from the list. Both times the app must fall back to Women instead of the
    // department chosen last.
    for (const isListed of [true, false]) {
      await steer(page, 'content', { switches: { closedDepartment: 'on' } });
      await reopen(page);
      await department(app, 'Closed').click();
      await expect(app.getByRole('button', { name: 'Retry' })).toBeVisible();

      if (!isListed) await steer(page, 'content', { switches: { closedDepartment: 'off' } });
      await reopen(page);
      await expect(department(app, 'Women')).toHaveAttribute('aria-selected', 'true');
      await expect(app.getByTestId('cBanner')).toBeVisible();
    }
  });

  test(`${root}: the content host gets no data about the shopper`, async ({ page }) => {
    const requests: Request[] = [];
    page.on('request', (request) => {
      if (request.url().includes('/svc/content/')) requests.push(request);
    });
    await need(page, 'contentAboveListings', 'advertisements', 'messages', 'trendingSearches');
    const app = await openApp(page, { country, lang: 'en' });
    await signInAs(app, 'layla@shopper.example');
    await expect(app.getByTestId('btnIsSubmitButton')).toHaveCount(0);
    await department(app, 'Beauty').click();
    await expect(app.getByTestId('banner-beauty-750x576').first()).toBeVisible();
    await app
      .getByTestId(/^banner-znbeauty-/)
      .first()
      .click();
    await expect(app.getByTestId('categoryContent')).toBeVisible();

    // Guards the loop below, which would pass without checking anything if no requests had been
    // recorded.
    expect(requests.length).toBeGreaterThan(5);
    for (const request of requests) {
      // allHeaders includes those that the browser adds itself, so they are filtered out first.
      // The address is given as the message, to show which request failed.
      const appHeaders = Object.keys(await request.allHeaders()).filter((name) => !isOfBrowser.test(name));
      expect(appHeaders, request.url()).toEqual([]);
      // The host rejects requests with further headers.
      expect((await request.response())?.status(), request.url()).toBe(200);
    }
  });
}
