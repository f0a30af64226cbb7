import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { readModel } from '@/models/model';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { findProduct, special } from '@/testing/catalogue';
import { waitForKitEvents } from '@/testing/kits';
import { reconnect } from '@/testing/reconnect';
import { renderScreen, startStore } from '@/testing/render';
import { reword, sandbox } from '@/testing/sandbox';
import { CMSPage } from '../models/CMSPage';
import { readPage } from '../transform/readPage';
import { CMSPageRenderer } from './CMSPageRenderer';

const codes = [special.standard, special.oneSize, special.coloursOnly].map(({ colours }) => colours[0].id);
const rail = (products: string[], title: string) => ({
  slotId: title,
  components: [{ type: 'QRTProductCarouselComponent', title, products }],
});
const page = readModel(CMSPage, {
  slots: [
    rail([codes[2], 'gone', ` ${codes[0]}`, codes[1]], 'Picked'),
    rail(['gone', 'gone too'], 'Sold out'),
  ],
});
const openLink = vi.fn();
const pageInfoGa4 = { listId: '', listName: 'Zento', listType: 'dept_reco' };
const facts = { openLink, pageInfoGa4 };
const Page = () => <CMSPageRenderer componentData={page} slotOrder={[]} facts={facts} />;

test('a rail shows the editors’ products in their order, without those that are gone', async () => {
  await renderScreen(Page);
  const tiles = await screen.findAllByTestId(/^product-/);
  expect(tiles.map(({ textContent }) => textContent)).toEqual(
    [codes[2], codes[0], codes[1]].map((code) => expect.stringContaining(findProduct(code)!.name.en)),
  );
  expect(screen.queryByText('Sold out')).toBeNull();
  fireEvent.click(tiles[0]);
  const { name } = special.coloursOnly;
  const ownList = { listId: 'pdp-picked', listName: 'pdp-picked', listType: 'productlisting' };
  const list = isHybris ? pageInfoGa4 : ownList;
  const shownAtOnce = expect.objectContaining({ name: name.en, fromScreen: 'Home', pageInfoGa4: list });
  expect(openLink).toHaveBeenCalledWith(expect.stringMatching(`/p/${codes[2]}$`), shownAtOnce);
});

test('two rails with the same single product show it, after a failure once the connection is back', async () => {
  const slots = [rail([codes[0]], 'New'), rail([codes[0]], 'Picked')];
  const twins = readModel(CMSPage, { slots });
  sandbox.shared.faults.push({ path: '/queries', times: 1, delay: 0, failure: 'error' });
  await renderScreen(() => <CMSPageRenderer componentData={twins} slotOrder={[]} facts={facts} />);
  await allQuiet();
  expect(screen.queryByText('Picked')).toBeNull();
  reconnect();
  expect(await screen.findAllByTestId(/^product-/)).toHaveLength(2);
});

test('a sale’s rail shows what is left, and its listing is told which page led to it', async () => {
  const timer = { showTimer: true, timerStartTime: Date.now() - 1000, timerEndTime: Date.now() + 60_000 };
  const { slotId, components } = rail([special.flashSale.colours[0].id, ...codes], 'Flash sale');
  const link = { linkName: 'See all', url: '/c/sale' };
  const sale = readModel(CMSPage, {
    slots: [{ slotId, components: [{ ...components[0], ...timer, link }] }],
  });
  const ofDepartment = { ...facts, screenName: 'home', actionName: 'womendepartment' } as const;
  const store = startStore();
  if (isHybris) store.dispatch(ExperimentActions.setExperiences({ isSaleBarShown: true }));
  await renderScreen(() => <CMSPageRenderer componentData={sale} slotOrder={[]} facts={ofDepartment} />, {
    store,
  });
  await screen.findAllByTestId(/^product-/);
  fireEvent.click(screen.getByText('See all'));
  const saleParams = { timer, flashSaleTitle: 'Flash sale', saleCategory: 'Department - Women' };
  expect(openLink).toHaveBeenLastCalledWith('/c/sale', saleParams);
  if (!isHybris) return;
  fireEvent.click(screen.getByTestId('saleBar'));
  const press = { event: 'Department - Women', eventAction: 'flash_sale_progress_bar_clicked' };
  expect(await waitForKitEvents('TagManager')).toContainEqual([expect.objectContaining(press)]);
});

test('a product without an address opens by its code', async () => {
  for (const name of ['url', 'uri']) reword(`"${name}":`, '"unknown":');
  await renderScreen(Page, { others: { productDetails: () => 'opened' } });
  fireEvent.click((await screen.findAllByTestId(/^product-/))[0]);
  expect(await screen.findByText('opened')).toBeTruthy();
});

test('a rail of two rows shows what fits them', async () => {
  const many = Array.from({ length: 5 }, (_, at) => codes[at % codes.length]);
  const { slotId, components } = rail(many, 'Rows');
  const rows = readModel(CMSPage, {
    slots: [{ slotId, components: [{ ...components[0], layoutName: '2X2' }] }],
  });
  await renderScreen(() => <CMSPageRenderer componentData={rows} slotOrder={[]} facts={facts} />);
  expect(await screen.findAllByTestId(/^product-/)).toHaveLength(4);
});

test.skipIf(isHybris)('an entry of an accordion shows the title and picture that editors chose', async () => {
  const image = { defaultHost: 'pictures.test', endpoint: 'zento', name: 'shirts' };
  const items = [{ title: 2026, image, subCategories: [{ name: 'linen' }] }, { title: 'Empty' }];
  const contentTypes = [{ type: 'QRTAccoridanListComponent', items }];
  const accordion = await readPage(
    { content: { slots: [{ slotId: 'Slot1', contentTypes }] } },
    '',
    'department',
  );
  await renderScreen(() => <CMSPageRenderer componentData={accordion} slotOrder={[]} facts={facts} />);
  expect(screen.getByText('2026')).toBeTruthy();
  expect(screen.queryByText('Empty')).toBeNull();
  expect(document.querySelector('[src*="pictures.test/i/zento/shirts"]')).toBeTruthy();
});

test('a section of the back end’s own pages shows the picture of its heading', async () => {
  const medias = [{ url: 'https://pictures.test/heading' }];
  const heading = { titleStyleDesign: 'sec_title', title: 'Eid', headerImage: { medias } };
  const component = {
    type: 'QRTTrendingCarouselComponent',
    trendingBanners: [{ name: 'gifts', bannerTitle: 'Gifts' }],
    ...heading,
  };
  const campaign = readModel(CMSPage, {
    slots: [{ slotId: 'Slot1', components: [component] }],
  });
  await renderScreen(() => <CMSPageRenderer componentData={campaign} slotOrder={[]} facts={facts} />);
  expect(document.querySelector('[src="https://pictures.test/heading"]')).toBeTruthy();
});

test('a banner of the back end’s own pages opens its link, also when its film is missing', async () => {
  const film = { name: 'men', bannerType: 'VIDEO', medias: [{ url: '/men.png' }], linkUrl: '/c/znmen' };
  const components = [{ type: 'QRTTrendingCarouselComponent', trendingBanners: [film] }];
  const banners = readModel(CMSPage, { slots: [{ slotId: 'films', components }] });
  await renderScreen(() => <CMSPageRenderer componentData={banners} slotOrder={[]} facts={facts} />);
  fireEvent.click(await screen.findByTestId('banner-men'));
  expect(openLink.mock.lastCall?.[0]).toBe('/c/znmen');
});

test.each([
  ['QRTRotatingImagesComponent', 'rotatingImagesData'],
  ['QRTTrendingCarouselComponent', 'trendingBanners'],
])('banners and buttons that editors left empty take no room in a %s', async (type, banners) => {
  const whole = {
    name: 'whole',
    mobileImage: { defaultHost: 'pictures.test', endpoint: 'zento', name: 'summer' },
    urlLinkList: ['/c/summer'],
    templateData: { templateId: 'bannerTemplate', heading: { text: 'Summer' }, CTA: [{ text: '' }] },
  };
  const unpublished = { ...whole, name: 'unpublished', mobileImage: { id: '1' } };
  const pageOf = (...list: object[]) =>
    readPage({ content: { slots: [{ slotId: 'S', contentTypes: [{ type, [banners]: list }] }] } }, '', '');
  const mixedPage = await pageOf(unpublished, whole);
  await renderScreen(() => <CMSPageRenderer componentData={mixedPage} slotOrder={[]} facts={facts} />);
  expect(screen.getAllByRole('button').map(({ dataset }) => dataset.testid)).toEqual(['banner-whole']);
});

test('categories keep their names beside a template, whether it has words or not', async () => {
  const templateId = 'bannerRailTemplate';
  const trendingBanners = [
    { name: 'blank', bannerTitle: 'Dresses', templateData: { templateId, heading: { text: '' } } },
    { name: 'sale', bannerTitle: 'Shirts', templateData: { templateId, heading: { text: 'Half price' } } },
  ];
  const components = [{ type: 'QRTTrendingCarouselComponent', trendingBanners }];
  const categories = readModel(CMSPage, { slots: [{ slotId: 'categories', components }] });
  await renderScreen(() => <CMSPageRenderer componentData={categories} slotOrder={[]} facts={facts} />);
  for (const text of ['Dresses', 'Shirts', 'Half price']) expect(screen.getByText(text)).toBeTruthy();
});

test.skipIf(isHybris)('a banner whose carousel has nothing for this shopper opens its link', async () => {
  const men = { name: 'men', medias: [{ url: '/men.png' }], urlLink: '/c/znmen', trendingCarousel: {} };
  const components = [{ type: 'QRTDynamicWidget', trendingBanners: [men] }];
  const openers = readModel(CMSPage, { slots: [{ slotId: 'openers', components }] });
  await renderScreen(() => <CMSPageRenderer componentData={openers} slotOrder={[]} facts={facts} />);
  fireEvent.click(await screen.findByTestId('banner-men'));
  expect(openLink).toHaveBeenLastCalledWith('/c/znmen');
});
