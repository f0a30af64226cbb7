/*
 * Runs the product listing against the sandbox back end and checks what a shopper sees and what is
 * reported about it. Each test sets switches, faults or experiments first, then opens a category
 * through a shared helper and acts on the rendered tiles and buttons. Reports are read from the
 * sandbox's events or from the kits. Tests that depend on experiments dispatch the request on a
 * store and must hand that same store to the helper.
 */
import { act, fireEvent, waitFor, within } from '@testing-library/react';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { type QuickAddProps, quickAddSheet } from '@/features/cart/quickAdd/quickAddSheet';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { findProduct } from '@/testing/catalogue';
import { waitForKitEvents } from '@/testing/kits';
import { liveNearStore } from '@/testing/liveNearStore';
import { reconnect } from '@/testing/reconnect';
import { renderScreen, startStore, useTestParams } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { need, sandbox } from '@/testing/sandbox';
import { ProductSearchScreen } from './ProductSearchScreen';

/**
 * Written by the product page below whenever it renders, so a test can read what the listing
 * passed on.
 */
let openedParams: Record<string, unknown> | undefined;

/**
 * Takes the place of the product details route and records its params.
 */
function ProductPage() {
  openedParams = useTestParams<Record<string, unknown>>();
  return <Text>product</Text>;
}

/** Replaces the sheet for a product without a choice. */
function Added({ onAdded, onClose }: QuickAddProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: added once
  useEffect(() => {
    // Tells of the added product as soon as it mounts and then closes itself, so one press on a
    // quick-add button completes the whole flow.
    onAdded?.();
    onClose();
  }, []);
  return null;
}

// Clearing the params keeps a product page opened by one test from satisfying the checks of the
// next.
beforeEach(async () => {
  runAs();
  await I18nService.init();
  openedParams = undefined;
});

/**
 * The listing is registered as a route too, because a category chip opens another listing on top
 * of the first. Without a store argument each call starts a new one.
 */
const open = (categoryId: string, store = startStore()) =>
  renderScreen(ProductSearchScreen, {
    store,
    params: { searchCriteria: { categoryId, facets: [] } },
    others: { productDetails: ProductPage, productSearch: ProductSearchScreen },
  });

test('a category shows its editors’ content until the shopper sorts or filters', async () => {
  need('contentAboveListings', 'experiments');
  // The store is created here because the experiment's answer lives in it. The default store of
  // the helper would know nothing of the request.
  const store = startStore();
  // The home page requests the experiment that allows such content.
  store.dispatch(ExperimentActions.fetchHomeScreenAbTestData());
  const { findByTestId, queryByTestId, getByTestId } = await open('znwomen-clothing', store);
  await findByTestId('categoryContent');
  await findByTestId('contentTile');
  // The async act lets updates that follow the click settle before the next press.
  const press = (id: string) => act(async () => void fireEvent.click(getByTestId(id)));
  await press('btnSort');
  await press('radiobtnSort_3');
  // Sorting alone is enough to remove the content. The tile is checked as well, so that no part of
  // it stays behind.
  await waitFor(() => expect(queryByTestId('categoryContent')).toBeNull());
  expect(queryByTestId('contentTile')).toBeNull();
});

test('editors’ content that fails to load comes once the connection is back, and the products don’t wait', async () => {
  need('contentAboveListings', 'experiments');
  const store = startStore();
  store.dispatch(ExperimentActions.fetchHomeScreenAbTestData());
  // Makes one request for the content fail. The requests for products are left alone.
  sandbox.shared.faults.push({ path: '/content/id', times: 1, delay: 0, failure: 'error' });
  const { findByTestId, findAllByTestId, queryByTestId } = await open('znwomen-clothing', store);
  // Products must appear although the content has failed.
  await findAllByTestId(/^product_\d+/);
  // An empty list of faults shows that the failure has really happened. Reconnecting earlier would
  // prove nothing about recovery.
  await waitFor(() => expect(sandbox.shared.faults).toEqual([]));
  await waitFor(() => expect(queryByTestId('categoryContent')).toBeNull());
  await act(async () => reconnect());
  await findByTestId('contentTile');
});

test('a sub-category has its own content, whose banners open a new page and are reported', async () => {
  need('contentAboveListings', 'experiments');
  const store = startStore();
  store.dispatch(ExperimentActions.fetchHomeScreenAbTestData());
  const { findByTestId, getAllByTestId } = await open('znwomen', store);
  fireEvent.click(within(await findByTestId('categoryChips')).getByText('Clothing'));
  // The first listing stays mounted below the new one, so there are two contents and index 1
  // belongs to the sub-category.
  await waitFor(() => expect(getAllByTestId('categoryContent')).toHaveLength(2));
  // Looks the banner up anew on each call, since a render in between may replace the element.
  const banner = () => within(getAllByTestId('categoryContent')[1]).getAllByTestId(/^banner-/)[0];
  await waitFor(banner);
  // A banner may hold buttons of its own. The first one is pressed if there is one, otherwise the
  // banner itself.
  fireEvent.click(within(banner()).queryAllByRole('button')[0] ?? banner());
  await waitFor(() =>
    expect(JSON.stringify(sandbox.shared.events)).toContain('znwomen-clothing_clp_path_category'),
  );
  // Going back passes every listing.
  expect(getAllByTestId('txtToolbarTitle')).toHaveLength(3);
});

test('the screen, each list that was seen and the pressed product are reported once', async () => {
  // Reports of the test before may come late.
  const count = (...marks: string[]) =>
    sandbox.shared.events.filter((event) => {
      const text = JSON.stringify(event);
      // An event counts only if its text holds this category's id and every given mark, which
      // leaves out late events about other categories.
      return ['znwomen-clothing-dresses', ...marks].every((mark) => text.includes(mark));
    }).length;
  const { getByTestId, findAllByTestId } = await open('znwomen-clothing-dresses');
  const [tile] = await findAllByTestId(/^product_\d+/);
  const press = (id: string) => act(async () => void fireEvent.click(getByTestId(id)));
  await press('btnSort');
  await press('radiobtnSort_3');
  // Two lists were seen, the one in the first order and the one after sorting. The page itself
  // stays the same, so its own reports below are expected once.
  await waitFor(() => expect(count('Ga4Event', 'view_item_list')).toBe(2));
  expect(count('category_list_views')).toBe(2);
  await waitFor(() => expect(count('categoryPageViewed')).toBe(1));
  expect(count('CDP_CategoryView')).toBe(1);

  await act(async () => void fireEvent.click(tile));
  // The test id carries the product's code: "product_123" gives "123".
  const code = tile.dataset.testid?.replace('product_', '') ?? '';
  // The opened code and the tile's code may differ and still mean one product, so both are looked
  // up and their ids compared.
  await waitFor(() =>
    expect(findProduct(String(openedParams?.code ?? openedParams?.skuId))?.id).toBe(findProduct(code)?.id),
  );
  expect(openedParams).toHaveProperty(isHybris ? 'code' : 'skuId');
  await waitFor(() =>
    expect(sandbox.shared.events.filter(({ kind }) => kind === 'TrackAlgoliaClickEvent')).toHaveLength(1),
  );
});

test('adding a product is reported as "full_width_tile" only if it fills a whole row', async () => {
  // Without this sheet the press would not count as an addition, and no report could be expected.
  quickAddSheet.provide(async () => ({ AddToBasketModal: Added }));
  const { findAllByTestId } = await open('znhome-living-decor');
  const buttons = await findAllByTestId(/^quickAdd_/);
  // Waits for the kit's events and keeps those that mention the full-width tile.
  const tileEvents = async () =>
    (await waitForKitEvents('TagManager')).filter((facts) =>
      JSON.stringify(facts).includes('full_width_tile'),
    );
  const add = (at: number) => act(async () => void fireEvent.click(buttons[at]));
  // The first tile shares its row, so adding it must leave the list empty. This also shows that
  // the later single report comes from the other tile.
  await add(0);
  expect(await tileEvents()).toEqual([]);
  // The position of the tile that fills a row depends on the back end: index 2 on Hybris, index 4
  // otherwise.
  await add(isHybris ? 2 : 4);
  expect(await tileEvents()).toHaveLength(1);
});

test.skipIf(isHybris)('among pictures only, no product is reported to fill a row', async () => {
  need('contentAboveListings', 'experiments');
  sandbox.shared.settingsOf('monetate').switches.PLP_ENRICHMENT = 'visible';
  const store = startStore();
  store.dispatch(ExperimentActions.fetchHomeScreenAbTestData());
  const { findByTestId, findAllByTestId } = await open('znhome-living-decor', store);
  fireEvent.click(await findByTestId('btnViewStyle'));
  const pictures = await findAllByTestId(/^product-item-/);
  // Index 4 is the position that fills a row in the normal view, as the test before shows. Here
  // the same position must not be reported so.
  await act(async () => void fireEvent.click(pictures[4]));
  const reports = JSON.stringify(await waitForKitEvents('TagManager'));
  // Proves that the click was reported at all. Without it, the missing mark below could simply
  // mean that no event came.
  expect(reports).toContain('productClick');
  expect(reports).not.toContain('full_width_tile');
});

test('products with fast delivery from a nearby store are marked, and can be filtered', async () => {
  await liveNearStore();
  const { findAllByTestId, findByTestId, getAllByTestId, getByTestId } = await open('znwomen-clothing');
  await findAllByTestId('fastDelivery');
  // Looks up each visible tile in the catalogue rather than trusting its mark. With no tiles the
  // query throws, so an empty list never passes as all fast.
  const areAllFast = () =>
    getAllByTestId(/^product_\d+/).every(
      ({ dataset }) => findProduct(dataset.testid?.replace('product_', '') ?? '')?.delivery.storeFulfilled,
    );
  // Some product must lack fast delivery at first, or the filter would have nothing to remove.
  expect(areAllFast()).toBe(false);
  fireEvent.click(await findByTestId('btnFastDelivery'));
  await waitFor(() => expect(areAllFast()).toBe(true));
  expect(getAllByTestId('fastDelivery')).toHaveLength(getAllByTestId(/^product_\d+/).length);
  // Reads the number in brackets, so "Clothing (12)" gives 12. A title without one gives NaN,
  // which fails each comparison and keeps waitFor trying.
  const countInTitle = () => Number(/\((\d+)\)/.exec(getByTestId('txtToolbarTitle').textContent ?? '')?.[1]);
  // The first page has too few products, so the next ones are searched too.
  await waitFor(() => expect(countInTitle()).toBeGreaterThan(5));
  // The title must count the products that are shown, not all those the search found.
  expect(getAllByTestId(/^product_\d+/)).toHaveLength(countInTitle());

  // No store nearby has this brand.
  fireEvent.click(getByTestId('filter_manufacturerName.en'));
  const brand = await findByTestId('txtRefineSingleSelectionText_Lumavel');
  // The search counts later deliveries too.
  expect(getByTestId('btnShowTotalProductsButton').textContent).toBe('Show products');
  fireEvent.click(brand);
  fireEvent.click(getByTestId('btnShowTotalProductsButton'));
  // The button removes only the filter for fast delivery.
  const wider = await findByTestId('btnClearFilters');
  expect(wider.textContent).toBe('Show later deliveries too');
  fireEvent.click(wider);
  // With fast delivery off and the brand still chosen, the listing holds the brand's 11 products.
  await waitFor(() => expect(countInTitle()).toBe(11));
  expect(areAllFast()).toBe(false);
});

test('a category has a name even if the category names cannot be loaded', async () => {
  // Lets up to nine requests for names fail, so that a repeated attempt doesn't bring the name
  // after all.
  sandbox.shared.faults.push({ path: '_Category/', times: 9, delay: 0, failure: 'error' });
  const { findAllByTestId, getByTestId } = await open('znwomen-clothing-dresses');
  await findAllByTestId(/^product_\d+/);
  expect(getByTestId('txtToolbarTitle').textContent).toContain('Dresses');
});
