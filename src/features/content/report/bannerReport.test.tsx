/*
 * Draws banners and rails with their real widgets, then checks which analytics events arrive and
 * which links open. A fake observer gathers the callbacks of whatever waits to be seen, and
 * `scroll` calls them, so a view is reported only after drawing and then scrolling. Marks for
 * "already reported" belong to the page's model objects: drawing the same page again adds no
 * event, while a page built anew starts unmarked. Events add up within a test, so later counts
 * include earlier ones.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { copyWith, readModel, readModels } from '@/models/model';
import { NavigationService } from '@/navigation/NavigationService';
import { isHybris } from '@/root';
import { special } from '@/testing/catalogue';
import { waitForKitEvents } from '@/testing/kits';
import { renderScreen } from '@/testing/render';
import { Banner } from '../models/Banner';
import { CMSPage } from '../models/CMSPage';
import { DepartmentButton } from '../models/Department';
import { CMSPageRenderer } from '../renderer/CMSPageRenderer';
import { DynamicHeroBanner } from '../widgets/DynamicHeroBanner';

type Watch = (entries: { isIntersecting: boolean }[]) => void;

/** Replaces the browser's observer, which reports what comes into view. */
const watches = new Set<Watch>();
/**
 * Stands for one watcher by its callback. `observe` adds it and `disconnect` removes it, so
 * `watches.size` tells how many are still active, which tests use to wait for a rail and to find
 * watchers left behind.
 */
class Observer {
  constructor(private watch: Watch) {}
  observe = () => watches.add(this.watch);
  disconnect = () => watches.delete(this.watch);
}
vi.stubGlobal('IntersectionObserver', Observer);
const scroll = (isIntersecting: boolean) =>
  act(() => {
    // Loops over a copy, because a callback can change the set: a loop over the set itself would
    // also visit watchers added meanwhile.
    for (const watch of [...watches]) watch([{ isIntersecting }]);
  });

afterEach(() => {
  // Unmounting comes first, so that the widgets' own cleanup still runs with the clock and mocks
  // of their test.
  cleanup();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const link = ['/c/left', '/c/right'];
/**
 * `more` is spread last and replaces any default. With the single default link, a banner "summer"
 * is reported as "summer-Link1".
 */
const bannerJson = (name: string, more: object = {}) => ({
  name,
  componentId: `id-${name}`,
  urlLink: link[0],
  urlLinkList: [link[0]],
  linkUrlText: 'Summer',
  bannerTitle: name,
  medias: [{ url: 'https://pictures.test/a_200x100' }],
  ...more,
});
/**
 * Each call builds new models, so its banners have not been reported yet, even if the JSON is the
 * same.
 */
const pageWith = (...trendingBanners: object[]) =>
  readModel(CMSPage, {
    slots: [{ slotId: 'Slot1', components: [{ type: 'QRTTrendingCarouselComponent', trendingBanners }] }],
  });

/**
 * Shared by the tests, so checks of an opened link compare the last call.
 */
const openLink = vi.fn();
const facts = { openLink, categoryName: 'Home', actionName: 'womendepartment' };
const draw = (page: CMSPage) =>
  renderScreen(() => <CMSPageRenderer componentData={page} slotOrder={[]} facts={facts} />);

/**
 * Inside, `facts` is the data of one event, not the page's facts above.
 */
const eventsNamed = async (event: string) =>
  (await waitForKitEvents('TagManager'))
    .map(([facts]) => facts as { event: string })
    .filter((facts) => facts.event === event);

test('each picture of a hero banner is reported when it has loaded', async () => {
  const pictures = ['https://pictures.test/a_375x283', 'https://pictures.test/b_375x283'];
  const trendingBanners = readModels(
    Banner,
    pictures.map((url) => bannerJson(url, { medias: [{ url }] })),
  );
  const department = copyWith(new DepartmentButton(), { dynamicWidget: { trendingBanners } });
  await renderScreen(() => <DynamicHeroBanner department={department} />);
  // Drawing alone reports nothing; the event follows the load of a picture, which the next line
  // fires by hand.
  expect(await eventsNamed('home_page')).toEqual([]);
  for (const picture of screen.getAllByTestId('iScaledImage')) fireEvent.load(picture);
  const event = { event: 'home_page', eventAction: 'dynamic_hero_banner_loaded' };
  expect(await eventsNamed('home_page')).toEqual(
    pictures.map((url) => ({ ...event, eventLabel: `dynamic_hero_banner_loaded_ae_${url}` })),
  );
});

test('a banner is reported as seen once, and again after its page was loaded again', async () => {
  const page = pageWith(bannerJson('summer'));
  const { unmount } = await draw(page);
  expect(await eventsNamed('BannerViewed')).toEqual([]);
  // Into view, out and in again: `isTrackSent` on the banner lets only the first through.
  for (const isVisible of [true, false, true]) scroll(isVisible);
  const summer = { id: 'id-summer', name: 'summer-Link1', position: 'Banner1' };
  expect(await eventsNamed('BannerViewed')).toMatchObject([summer]);

  // The list unmounts rows that are far away, and mounts them again.
  unmount();
  // The same `page` object, whose banner is still marked, so the count stays at 1.
  await draw(page);
  scroll(true);
  expect(await eventsNamed('BannerViewed')).toHaveLength(1);
  cleanup();
  // Equal JSON but a new banner object without the mark, so the count rises to 2.
  await draw(pageWith(bannerJson('summer')));
  scroll(true);
  expect(await eventsNamed('BannerViewed')).toHaveLength(2);
  cleanup();
  // Unmounting has to disconnect each observer, or callbacks of vanished rows would stay behind.
  expect(watches.size).toBe(0);
});

test('an editors’ tile between the products is reported with its slot', async () => {
  const component = { type: 'QRTTrendingCarouselComponent', trendingBanners: [bannerJson('edition')] };
  // `Tile18` gives the row index 18, and the category `tile_block` makes `positionOf` answer
  // "Slot18" instead of the place within the component.
  const page = readModel(CMSPage, { slots: [{ slotId: 'Tile18', components: [component] }] });
  const tile = { openLink, categoryName: 'tile_block' };
  await renderScreen(() => <CMSPageRenderer componentData={page} slotOrder={['Tile18']} facts={tile} />);
  scroll(true);
  fireEvent.click(screen.getByTestId('banner-edition'));
  for (const event of ['BannerViewed', 'bannerClicked'])
    expect(await eventsNamed(event)).toMatchObject([{ position: 'Slot18' }]);
});

// Only the other root's table has a widget for the accordion list.
test.skipIf(isHybris)('a banner in an opened category is reported as seen once', async () => {
  const items = [{ title: 'Shirts', subCategories: [bannerJson('linen')] }];
  const component = { type: 'QRTAccoridanListComponent', items };
  const page = readModel(CMSPage, { slots: [{ slotId: 'Slot1', components: [component] }] });
  // Both rounds draw one `page`, so the mark on the nested banner must survive unmounting. The
  // category is opened each time, as its banners are looked for inside it.
  for (const _ of ['once', 'again']) {
    await draw(page);
    fireEvent.click(screen.getByText('Shirts'));
    scroll(true);
    cleanup();
  }
  expect(await eventsNamed('BannerViewed')).toHaveLength(1);
});

// `useRailView` doesn't watch when `isHybris` is true, so there would be no event to find.
test.skipIf(isHybris)('a rail is reported once, with its products, when it comes into view', async () => {
  const lists = async () =>
    (await waitForKitEvents('GoogleAnalytics')).filter(([name]) => name === 'view_item_list');
  const goods = [special.standard, special.oneSize];
  const products = goods.map(({ colours }) => colours[0].id);
  const rail = { type: 'QRTProductCarouselComponent', title: 'New In', products };
  const page = readModel(CMSPage, { slots: [{ slotId: 'Rail', components: [rail] }] });
  await draw(page);
  // A rail is watched only once it has products, so the first watcher shows that they have loaded;
  // scrolling earlier would reach nobody.
  await waitFor(() => expect(watches.size).toBe(1));
  expect(await lists()).toEqual([]);
  for (const isVisible of [true, false, true]) scroll(isVisible);
  // The report lowers the case of names and title, and numbers the products from 0 in the rail's
  // order.
  const items = goods.map(({ name }, index) => ({ index, item_name: name.en.toLowerCase() }));
  expect(await lists()).toMatchObject([['view_item_list', { item_list_name: 'new in', items }]]);
});

test('a pressed banner is reported with the page that it is on', async () => {
  const current = vi.spyOn(NavigationService, 'getCurrentScreenName').mockReturnValue('Home');
  // Opening the link changes the current screen, as real navigation would. The event can say
  // "Home" only if it is made before `openLink` is called.
  openLink.mockImplementationOnce(() => current.mockReturnValue('Opened'));
  await draw(pageWith(bannerJson('summer'), bannerJson('other')));
  fireEvent.click(screen.getByTestId('banner-summer'));
  expect(openLink).toHaveBeenCalled();
  expect(await eventsNamed('bannerClicked')).toMatchObject([{ creative: 'Home' }]);
});

test('each half of a banner opens its own link', async () => {
  await draw(pageWith(bannerJson('split', { urlLinkList: link }), bannerJson('other')));
  fireEvent.click(screen.getByTestId('bannerPart1'));
  expect(openLink).toHaveBeenLastCalledWith(link[1]);
  // The second half has link index 1, hence "Link2"; how the position is written depends on the
  // root.
  expect(await eventsNamed('bannerClicked')).toMatchObject([
    { name: 'split-Link2', position: isHybris ? 'Banner1' : 'Slot0' },
  ]);
});

test('a banner opens its link even if reporting it fails', async () => {
  // The report reads the screen name, so this makes it throw. `runSafely` catches the error, and
  // the press goes on to `openLink`.
  vi.spyOn(NavigationService, 'getCurrentScreenName').mockImplementation(() => {
    throw new Error('no screen');
  });
  await draw(pageWith(bannerJson('split', { urlLinkList: link }), bannerJson('other')));
  fireEvent.click(screen.getByTestId('bannerPart0'));
  expect(openLink).toHaveBeenLastCalledWith(link[0]);
});

test('half of a banner opens its link even if the other half has none', async () => {
  await draw(pageWith(bannerJson('split', { urlLink: '', urlLinkList: ['', link[1]] }), bannerJson('other')));
  // One part is drawn, and it keeps the number of its link: it is `bannerPart1`, not renumbered to
  // 0.
  expect(screen.getAllByTestId(/^bannerPart/)).toHaveLength(1);
  fireEvent.click(screen.getByTestId('bannerPart1'));
  expect(openLink).toHaveBeenLastCalledWith(link[1]);
});

test('on a category’s own page a pressed banner is reported as a banner of that category', async () => {
  const page = pageWith(bannerJson('dresses'), bannerJson('other'));
  const ofCategory = { ...facts, clpPagePath: 'women' };
  await renderScreen(() => <CMSPageRenderer componentData={page} slotOrder={[]} facts={ofCategory} />);
  fireEvent.click(screen.getByTestId('banner-dresses'));
  const names = (await waitForKitEvents('GoogleAnalytics'))
    .map(([name]) => String(name))
    .filter((name) => name.startsWith('clp_'));
  // The order counts too: where both events are sent, the selection of the category precedes the
  // click.
  expect(names).toEqual([...(isHybris ? [] : ['clp_category_selection']), 'clp_banner_clicked']);
});

test.each([
  ['a single banner', [bannerJson('lone', { urlLink: '/c/new' })], 'women-list'],
  ['one of several', [bannerJson('lone', { urlLink: '/c/new' }), bannerJson('other')], '/c/new'],
])(
  'the report of a pressed banner on a category’s own page names its list: %s',
  async (_, banners, listId) => {
    // A banner on its own is reported under this `listId`; beside another banner, its own link
    // takes that place.
    const pageInfoGa4 = { listId: 'women-list', listName: 'Women', listType: 'productlisting' };
    const ofCategory = { ...facts, clpPagePath: 'women', pageInfoGa4 };
    const page = pageWith(...banners);
    await renderScreen(() => <CMSPageRenderer componentData={page} slotOrder={[]} facts={ofCategory} />);
    fireEvent.click(screen.getByTestId('banner-lone'));
    const events = await waitForKitEvents('GoogleAnalytics');
    const press = events.find(([name]) => name === 'clp_banner_clicked');
    expect(press).toMatchObject(['clp_banner_clicked', { item_list_id: listId }]);
  },
);

test('the button of a single banner opens its own link, and is not reported as a pressed banner', async () => {
  // The button's link differs from the banner's "/c/left", so the check can tell which of the two
  // was opened.
  const templateData = { templateId: 'bannertemplate', CTA: [{ text: 'Shop now', landingURL: '/c/new' }] };
  await draw(pageWith(bannerJson('lone', { templateData })));
  fireEvent.click(screen.getByText('Shop now'));
  expect(openLink).toHaveBeenLastCalledWith('/c/new');
  // A click bubbles up in the DOM, so this also shows that the banner around the button didn't
  // take the press as its own.
  expect(await eventsNamed('bannerClicked')).toEqual([]);
});

test.each([
  ['a single banner', []],
  ['one of several banners', [bannerJson('other')]],
])('a button without a link opens that of %s', async (_, others) => {
  // Without `landingURL` the button falls back to the banner's first link, "/c/left".
  const CTA = [{ text: 'Shop now' }];
  const pageOf = (templateId: string) =>
    pageWith(bannerJson('a', { templateData: { templateId, CTA } }), ...others);
  await draw(pageOf('bannertemplate'));
  fireEvent.click(screen.getByText('Shop now'));
  expect(openLink).toHaveBeenLastCalledWith(link[0]);
  cleanup();

  // In a row, editors hide a template's words with any other id.
  await draw(pageOf('none'));
  // With the id "none", a banner beside another hides its words, giving 0 buttons; a single banner
  // shows them still, giving 1.
  expect(screen.queryAllByText('Shop now')).toHaveLength(others.length > 0 ? 0 : 1);
});

test('a sale’s banner disappears at its end even while out of sight, and leaves no timer running', async () => {
  const endTime = new Date(Date.now() + 60_000).toISOString();
  const sale = { templateId: 'bannertemplate', heading: { text: 'Ends soon' }, countDownTimer: { endTime } };
  // Drawn and unmounted on the real clock first, so the timer count at the end covers only the
  // second drawing.
  await draw(pageWith(bannerJson('sale', { templateData: sale }), bannerJson('stays')));
  cleanup();
  vi.useFakeTimers();
  await draw(pageWith(bannerJson('sale', { templateData: sale }), bannerJson('stays')));
  expect(screen.getByText('Ends soon')).toBeTruthy();
  // Out of view, the countdown still has to run: the next step goes 61 seconds ahead, one past the
  // end of the sale.
  scroll(false);
  act(() => vi.advanceTimersByTime(61_000));
  expect(screen.queryByText('Ends soon')).toBeNull();
  expect(screen.getByText('stays')).toBeTruthy();
  cleanup();
  // Counts timers on the fake clock; one that outlived unmounting would show up here.
  expect(vi.getTimerCount()).toBe(0);
});
