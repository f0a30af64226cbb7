/*
 * Checks what the product page shows, adds and reports, against a sandbox shop. Most tests open a
 * whole page through the shop, two groups render only Rails with hand-made facts, and one calls
 * the piece functions directly. A new shop is entered before each test, and tests that need
 * another concept enter a second one. Settings and reworded answers are put in place before the
 * page opens, because the page reads them while loading.
 */
import { act, fireEvent, waitFor, within } from '@testing-library/react';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import type { Experiments } from '@/features/experiments/state/decisions';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { RailActions } from '@/features/experiments/state/RailActions';
import { ABTestSlotNode as Slots } from '@/features/experiments/vocabulary';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { readModel } from '@/models/model';
import { ProductDetail } from '@/models/ProductDetail';
import { NavigationService } from '@/navigation/NavigationService';
import { allQuiet } from '@/testing/allQuiet';
import { catalogue, hybrisCode, sell, special } from '@/testing/catalogue';
import { liveNearStore } from '@/testing/liveNearStore';
import { renderScreen } from '@/testing/render';
import { need, reword, sandbox } from '@/testing/sandbox';
import { enterShop, type Shop } from '@/testing/shop';
import { shoppers } from '@/testing/shoppers';
import type { PageFacts } from './pageFacts';
import { createPiece, limitToWarehouse } from './pieces';
import { Rails } from './sections/Rails';
import { flagsOf } from './usePageExperiments';

/** Whatever is drawn is in sight. */
class Observer {
  constructor(private watch: (changes: { isIntersecting: boolean }[]) => void) {}
  /**
   * The callback runs within observe itself and gets a single entry with one field, so code that
   * reads anything else from the entry finds undefined here.
   */
  observe = () => this.watch([{ isIntersecting: true }]);
  disconnect() {}
}
// Stubbed while the module loads, so it is in place before the first test draws anything.
vi.stubGlobal('IntersectionObserver', Observer);

/**
 * Reassigned by tests that need another concept, so helpers such as openVueRails read it when they
 * are called.
 */
let shop: Shop;
beforeEach(async () => {
  need('experiments', 'recommendations');
  shop = await enterShop();
});

const isVariant = { isVariant: true, action: { visible: true } };

/**
 * Renders the rails without the page around them. The experiments are passed in as flags, and the
 * price decides whether the product counts as having one.
 */
async function openVueRails(experiments: Experiments | null, price = 59) {
  sandbox.shared.settingsOf('monetate').switches.VUE_RECOMMENDATION = 'visible';
  // Waits for the answer of the experiment, so that the store knows whether Vue is on before the
  // rails are first drawn.
  await new Promise<void>((callback) => {
    shop.store.dispatch(ExperimentActions.getVueRecABTestData({ callback }));
  });
  const [{ id: code }] = special.standard.colours;
  const page = { experiments: flagsOf(experiments), history: {}, cost: { price } };
  // Holds just the few facts these rails need, hence the cast. A rail that starts to read another
  // fact needs it added here.
  const facts = { page, product: { code } } as unknown as PageFacts;
  return renderScreen(() => <Rails {...facts} />, { store: shop.store });
}

// A row without a price falls back to the 59 of openVueRails, while the explicit 0 stands for a
// product without a price. Variant B drops GoesWellWith and keeps the other two.
test.each<[decided: string, Experiments | null, rails: string[], price?: number]>([
  ['nothing', null, ['GoesWellWith', 'YML', 'customersAlsoViewd']],
  ['nothing, for a product without a price,', null, [], 0],
  [
    'variant B',
    { [Slots.FrequentlyBoughtTogether_VariantB]: isVariant } as unknown as Experiments,
    ['YML', 'customersAlsoViewd'],
  ],
])('with %s decided, these rails come from Vue: $2', async (_, experiments, rails, price) => {
  const view = await openVueRails(experiments, price);
  // Needed for the row that expects no rails: an empty list would match at once, before a wrongly
  // shown rail had time to load.
  await allQuiet();
  await waitFor(() =>
    expect(view.queryAllByTestId(/^vueRail_/).map(({ dataset }) => dataset.testid)).toEqual(
      rails.map((rail) => `vueRail_${rail}`),
    ),
  );
});

test('the quantity of a large piece is limited by the stock in the warehouse of the chosen city', () => {
  const json = { conceptDelivery: true, stockWarehouseDetails: [{ key: 'RUH1', value: 3 }] };
  const sofa = createPiece(readModel(ProductDetail, json), 1);
  const inCity = (city?: string) => limitToWarehouse({ ...sofa, most: 9 }, city);
  // Without a city the limit of 9 stays. RUH1 has 3 in stock, so 9 becomes 3. JED1 is not among
  // the warehouses, so the limit is 0 and the piece is sold out.
  const cities = [undefined, 'RUH1', 'JED1'].map(inCity);
  expect(cities.map(({ isSoldOut }) => isSoldOut)).toEqual([false, false, true]);
  expect(cities.map(({ most }) => most)).toEqual([9, 3, 0]);
});

test('the product of the page can be added with its look, in the size that is chosen on the page', async () => {
  const { completeTheLook: dress, coloursOnly, soldOutOneSize } = special;
  const page = await shop.open(dress);
  await page.isReady();
  const look = within(await page.findByTestId('lookList'));
  expect(look.queryByText(soldOutOneSize.name.en)).toBeNull();
  // Without a size it can only be opened for choosing.
  expect(look.queryByLabelText(`Choose ${dress.name.en}`)).toBeNull();
  // Choosing a size is what gives the product of the page its own box in the look.
  await page.press('btnSizeVariant_M');
  for (const { name } of [dress, coloursOnly]) {
    const box = await look.findByLabelText(`Choose ${name.en}`);
    await act(async () => void fireEvent.click(box));
  }
  // The size changes after the box was ticked. The basket must then hold L, which shows that the
  // ticked piece follows the page instead of keeping M.
  await page.press('btnSizeVariant_L');
  await page.isReady();
  await page.press('btnAddAll');
  await page.findByTestId('addedSheet');
  // Sorted, so that the order in which the pieces reached the basket does not matter.
  const [first, second] = (await shop.basket()).sort();
  expect(first).toContain(`1 ${coloursOnly.name.en}`);
  expect(second).toMatch(new RegExp(`^1 ${dress.name.en} .* L$`));
});

test('a product that is listed in its own look shows there only once, whatever is chosen', async () => {
  const { completeTheLook: dress } = special;
  const [{ products }] = dress.references;
  // Puts the first colour of the dress into its own look. The catalogue object is changed in
  // place, so the line below takes the code out again, even when the test fails.
  products.push(dress.colours[0].id);
  onTestFinished(() => void products.pop());
  const page = await shop.open(dress);
  await page.isReady();
  const look = within(await page.findByTestId('lookList'));
  expect(look.getAllByText(dress.name.en)).toHaveLength(1);
  await page.press('btnSizeVariant_M');
  // The box appears once the size has been taken over. Counting before that would miss a second
  // row that comes with the choice.
  await look.findByLabelText(`Choose ${dress.name.en}`);
  expect(look.getAllByText(dress.name.en)).toHaveLength(1);
});

test('zooming in loads a larger picture', async () => {
  const page = await shop.open(special.standard);
  await page.isReady();
  const source = (id: string) => page.getByTestId(id).querySelector('img:last-of-type')?.getAttribute('src');
  const pictureSource = source('btnZoom_0');
  await page.press('btnZoom_0');
  await page.findByTestId('zoomStage');
  // Reads the width from the address, so "?w=640" gives 640. Without a width the result is NaN,
  // which is greater than nothing, so the comparison fails rather than passing by accident.
  const widthOf = (address = '') => Number(/[?&]w=(\d+)/.exec(address)?.[1]);
  expect(widthOf(source('zoomStage') ?? '')).toBeGreaterThan(widthOf(pictureSource ?? ''));
});

test('the page shows badges, and how many pieces are left of a product without sizes', async () => {
  const page = await shop.open(special.badgesInEveryCorner);
  await page.isReady();
  expect(page.getByTestId('badges').textContent).not.toBe('');
  // The first page is removed before the second shop is entered, so that lookups do not find
  // elements of both.
  page.unmount();
  const rug = await (await enterShop('dovrin')).open(special.sizeReferenceLarge);
  await rug.isReady();
  expect(rug.getByTestId('txtQuantityMessage').textContent).toContain('5');
});

test('a product is for sale as long as the shop does not say otherwise', async () => {
  // Renames the field in the answers, so the page gets no word on whether the product can be
  // bought. There is no expectation at the end: the test passes if the page becomes ready.
  reword('"purchasable"', '"other"');
  const page = await shop.open(special.standard);
  await page.isReady();
});

test.each(['withdrawn', 'discontinued'] as const)(
  'a product that is %s says so, and shows no delivery day',
  async (name) => {
    const page = await shop.open(special[name]);
    await page.findByText('This product is no longer sold.');
    expect(page.queryByText(/Delivery on/)).toBeNull();
  },
);

test.each([
  ['hides', true, []],
  ['shows', false, ['txtProductPrice', 'sellingPoints']],
])('a setting %s the price and the warranty of a withdrawn product', async (_, isHidden, shown) => {
  configuration.change({ isNonSellableProductHideComponents: isHidden });
  const page = await shop.open(special.withdrawn);
  await page.findByText('This product is no longer sold.');
  // Filtering the fixed list of ids gives the visible ones in a known order, which can be compared
  // with the row of the table.
  expect(['txtProductPrice', 'sellingPoints'].filter((id) => page.queryByTestId(id))).toEqual(shown);
});

test('a package that is only sold in parts cannot be saved to a list', async () => {
  shop = await enterShop('dovrin');
  const page = await shop.open(special.packageOnly);
  // Waiting for this button proves that the page is drawn; the two absences below would otherwise
  // hold on an empty page.
  await page.findByTestId('btnAddPackage');
  expect(page.queryByLabelText(`Save to a list, ${special.packageOnly.name.en}`)).toBeNull();
  expect(page.queryByText('This product is no longer sold.')).toBeNull();
});

// In the first case the field is replaced by itself and the quantity stays. In the second the
// quantity is gone under its known name, and the tag must still say "Today".
test.each(['availableQty', 'other'])(
  'the page says when a nearby store delivers the chosen size (%s)',
  async (name) => {
    await liveNearStore();
    // The store may only say that it has the size.
    reword('"availableQty"', `"${name}"`);
    const page = await shop.open(special.storeFulfilled);
    await page.findByTestId('allFast');
    await page.press('btnSizeVariant_M');
    expect((await page.findByTestId('expressDeliveryTag')).textContent).toBe('Today');
  },
);

test('when a colour is chosen, analytics is told whether a nearby store sends it', async () => {
  await liveNearStore();
  // One size per colour means that selling a single sku empties the whole colour, and two colours
  // give one to sell out and one to keep.
  const product = catalogue().products.find(
    ({ concept, colours, delivery }) =>
      concept === 'zento' &&
      delivery.storeFulfilled &&
      colours.length === 2 &&
      colours.every(({ skus }) => skus.length === 1),
  )!;
  const [inStock, soldOut] = product.colours;
  const [{ sku, stock }] = soldOut.skus;
  // Sells the entire stock of the second colour before the page opens.
  sell(sandbox.shared, sku, stock);
  const page = await shop.open(product);
  await page.findByRole('radio', { name: /from a store nearby$/ });
  // The quotes around the name make it match as a complete value, so a colour whose name merely
  // contains this one is not counted.
  const eventsOf = (colour: typeof inStock) =>
    sandbox.shared.events
      .map(({ payload }) => JSON.stringify(payload))
      .filter((event) => event.includes('colour_variant_switch') && event.includes(`"${colour.name.en}"`));
  for (const colour of [soldOut, inStock]) {
    await page.press(`colour_${hybrisCode(product, colour.id)}`);
    await vi.waitFor(() => expect(eventsOf(colour).length).toBeGreaterThan(0));
  }
  // The colour in stock was pressed last. Once its report has arrived with the store, the missing
  // mark on the sold-out colour is no longer a matter of waiting.
  await vi.waitFor(() => expect(eventsOf(inStock).join()).toContain('fulfil_from_store'));
  expect(eventsOf(soldOut).join()).not.toContain('fulfil_from_store');
});

test('the city of a large item is remembered for the next one', async () => {
  shop = await enterShop('dovrin');
  await LocaleService.setLocale({ country: 'sa' });
  const first = await shop.open(special.largeItemTwoWarehouses);
  const cities = await first.findByRole('combobox');
  await act(async () => void fireEvent.click(cities));
  await first.findByTestId('lbl+RUH');
  await first.press('lbl+RUH');
  first.unmount();
  const next = await shop.open(special.largeItemTwoWarehouses);
  // No city is chosen on this second page, so Riyadh can only come from the choice made on the
  // first.
  await vi.waitFor(() => expect(next.getByTestId('cityChoice').textContent).toContain('Riyadh'));
});

test('a guest can save a product of a rail, and the choice of a list is reported each time', async () => {
  // Keeps the sign-in screen from opening and records the call, whose parameters carry the
  // function that resumes the saving.
  const signIn = vi.spyOn(NavigationService, 'navigationToScreen').mockReturnValue(undefined);
  const page = await openVueRails(null);
  const [rail] = await page.findAllByTestId(/^vueRail_/);
  fireEvent.click(within(rail).getAllByTestId('btnSaveToList')[0]);
  const { onOutcome } = (signIn.mock.calls[0][1] as { params: { onOutcome: (outcome: string) => void } })
    .params;
  await act(async () => {
    await AuthService.enter(
      await AuthService.signInWithPassword(shoppers.layla.email, shoppers.layla.password),
    );
  });
  // Plays the part of the sign-in screen, after the session has really been entered, and so brings
  // up the choice of lists.
  onOutcome('signed in');
  const gifts = () => page.getByTestId('pickList_Gifts');
  await page.findByTestId('pickList_Gifts');
  // The first press puts the product on the list and the second takes it off. Waiting in between
  // ensures that each press starts from the settled state.
  for (const isListed of ['true', 'false']) {
    await act(async () => void fireEvent.click(gifts()));
    await waitFor(() => expect(gifts().getAttribute('aria-checked')).toBe(isListed));
  }
  const eventsWith = (action: string) =>
    sandbox.shared.events.filter(({ payload }) => JSON.stringify(payload).includes(action));
  // More than one event is required because both presses must be reported, not just the first.
  await waitFor(() => expect(eventsWith('pdp_selected_list').length).toBeGreaterThan(1));
  expect(eventsWith('pdp_you_may_also_like_add_to_list_clicked')).not.toEqual([]);
  // The saving started from a rail, so it must be reported under the action of that rail and not
  // also under the one of the page.
  expect(eventsWith('pdp_add_to_list_clicked')).toEqual([]);
});

test('a press on another product of the same seller is reported', async () => {
  const product = { code: special.standard.colours[0].id, isDropShip: true };
  shop.store.dispatch(RailActions.fetchRecommendationsForPDP(product));
  const openTile = vi.fn();
  const page = { experiments: flagsOf(null), history: { openTile } };
  const facts = { page, product } as unknown as PageFacts;
  const view = await renderScreen(() => <Rails {...facts} />, { store: shop.store });
  const rail = await view.findByTestId('rail_MP_PRODUCT_RECOMMENDATION');
  // A tile may carry either of two test ids, so both are accepted and the first tile is pressed.
  await act(async () => void fireEvent.click(within(rail).getAllByTestId(/^rowProduct_|^product_/)[0]));
  expect(openTile).toHaveBeenCalledOnce();
  const events = () => sandbox.shared.events.map(({ payload }) => JSON.stringify(payload)).join();
  await waitFor(() => expect(events()).toContain('pdp_marketplace_product_recommendation'));
  expect(events()).toContain('"recommendation_click"');
});
