import { expect, test } from 'vitest';
import { configuration } from '@/config/configuration';
import { LocaleService } from '@/i18n/LocaleService';
import { readModel } from '@/models/model';
import { isHybris } from '@/root';
import { runAs } from '@/testing/runAs';
import { AmpliencePageType } from '../models/AmpliencePageType';
import { CMSPage } from '../models/CMSPage';
import type { Audience } from './audience';
import { bannerLinks } from './bannerLinks';
import { getBannerTemplateData } from './bannerTemplateData';
import { componentIdOf, isForAudience, pageFrom } from './contentWalk';
import { deliveredPage, linkedBanner } from './deliveredPage.fixture';

const everybody: Audience = { siteId: 'zentoae', segments: [], isSegmented: true };

const read = (pageType: string, audience = everybody): CMSPage =>
  readModel(CMSPage, pageFrom(deliveredPage, 'women', pageType, audience));

const types = AmpliencePageType;

test.each([
  [types.AmplienceDepartmentPage, ''],
  [types.AmplienceModularPage, ''],
  [types.AmplienceCategoryCLPPage, ''],
  [types.AmplienceCategoryMyAccountEarlyAccessBanner, ''],
  [types.AmplienceCategoryPage, 'zentoae-CatePage-women-v2-'],
  [types.AmplienceBrandPage, 'zentoae-women-v2-'],
  [types.AmplienceOnboardingPage, 'zentoae-v2-'],
  ['any other', 'zentoae-v2-'],
])('the slots of a page of the type "%s" have their names and components', (pageType, prefix) => {
  const { slots } = read(pageType);
  expect(slots.map(({ slotId }) => slotId)).toEqual(
    ['HeroSlot', 'StaffSlot', 'SpareSlot', 'GridSlot'].map((name) => prefix + name),
  );
  // A restricted slot and one without content stay in their places.
  expect(slots.map(({ components }) => components.length)).toEqual([1, 0, 0, 3]);
  // Analytics uses the editors' name for the slot, whatever the page calls it.
  expect(slots[0].components[0].rotatingImagesData[0].componentId).toBe(
    'zentoae-women-HeroSlot-heroes-1-QRTRotatingBanner',
  );
  expect(slots[3].components[1].trendingBanners[0].componentId).toBe('zentoae-women-GridSlot-grid-2-1X1');
});

test('an id has at most 99 letters, for which the component’s name is cut', () => {
  const idFor = (length: number, segmentation?: string) => {
    const contentType = { _meta: { name: 'n'.repeat(length) }, mobileLayoutname: '1X1' };
    const place = { departmentId: 'w', slotId: 'S', position: 1 };
    return componentIdOf(contentType, { segmentation }, place, 'zentoae');
  };
  expect(idFor(81)).toBe(`zentoae-w-S-${'n'.repeat(81)}-1-1X1`);
  expect(idFor(81)).toHaveLength(99);
  expect(idFor(90)).toBe(`zentoae-w-S-${'n'.repeat(83)}-1-1X1`);
  expect(idFor(90, 'x'.repeat(20))).toBe(`zentoae-w-S-${'n'.repeat(72)}-1-1X1`);
  expect(idFor(90, 'x'.repeat(99))).toBe('zentoae-w-S--1-1X1');
});

test.each<[segments: string[], isSegmented: boolean, names: string[]]>([
  [['VIP'], true, ['for everybody', 'for ALL-users', 'for vip']],
  [['new', 'gold', 'VIP'], true, ['for everybody', 'for ALL-users', 'for vip', 'for Gold']],
  [[], true, ['for everybody', 'for ALL-users']],
  [[], false, ['for everybody', 'for ALL-users', 'for vip', 'for Gold']],
])(
  'a shopper of the segments %j sees the banners for them (segmentation: %s)',
  (segments, isSegmented, names) => {
    const page = read(types.AmplienceDepartmentPage, { siteId: 'zentoae', segments, isSegmented });
    expect(page.slots[3].components[1].trendingBanners.map(({ name }) => name)).toEqual(names);
    expect(isForAudience({ segmentation: '' }, { siteId: '', segments, isSegmented })).toBe(true);
  },
);

test('a component’s banners, texts and colours are read into the fields of its widget', () => {
  const { slots } = read(types.AmplienceDepartmentPage);
  const [rail, grid, sale] = slots[3].components;
  const [hero] = slots[0].components;
  expect([hero.rotatingImagesData.length, hero.trendingBanners.length]).toEqual([1, 0]);
  expect([grid.rotatingImagesData.length, grid.trendingBanners.length]).toEqual([0, 2]);
  expect([rail.showTimer, sale.showTimer]).toEqual([false, true]);
  expect([rail.railBGColor, grid.railBGColor]).toEqual(['', 'rgba(221, 244, 250,0.5)']);
  expect([rail.timerEndTime, sale.timerEndTime]).toEqual([0, Date.UTC(2031, 0, 1)]);
  expect(rail.productCodes).toEqual(['1', '2']);
  expect(sale.paragraph).toBe('');
});

test('a page is shown despite an empty object instead of banners and an unreadable component, but never what is restricted', () => {
  const answer = structuredClone(deliveredPage);
  Object.assign(answer.content!.slots[1], { isSlotRestricted: 'true' });
  const [rail, grid] = answer.content!.slots[3].contentTypes!;
  Object.assign(rail, { messages: {}, productCodes: {}, trendingBanners: {} });
  Object.assign(grid, { trendingBanners: [{ templateData: { templateId: 7 } }] });
  const json = pageFrom(answer, 'women', types.AmplienceDepartmentPage, everybody);
  const { slots } = readModel(CMSPage, json);
  expect(slots.map(({ components }) => components.length)).toEqual([1, 0, 0, 2]);
});

test('a banner whose title and segment are digits is shown to its segment, an unpublished one to nobody', () => {
  const answer = structuredClone(deliveredPage);
  const [, grid] = answer.content!.slots[3].contentTypes!;
  Object.assign(grid, {
    trendingBanners: [
      { _meta: { name: 'reference' }, id: '1' },
      { bannerTitle: 2026, segmentation: 12 },
    ],
  });
  const member = { siteId: 'zentoae', segments: ['12'], isSegmented: true };
  const json = pageFrom(answer, 'women', types.AmplienceDepartmentPage, member);
  const { slots } = readModel(CMSPage, json);
  expect(slots[3].components[1].trendingBanners.map(({ bannerTitle }) => bannerTitle)).toEqual(['2026']);
});

test.each([
  ['in English', 'en', {}, ['/a', '/b']],
  ['in Arabic', 'ar', {}, ['/ar', '/b']],
  ['in Arabic without Arabic links', 'ar', { isArabicURLenabled: false }, ['/a', '/b']],
  [
    'in Arabic, from right to left',
    'ar',
    { isArabicURLenabled: false, shouldReverseUrlListForArabic: true },
    ['/b', '/a'],
  ],
] as const)('the links of a split banner %s', async (_, language, settings, links) => {
  runAs({ isRTL: language === 'ar' });
  await LocaleService.setLocale({ language });
  configuration.use({ isArabicURLenabled: true, ...settings });
  expect(bannerLinks(linkedBanner)).toEqual(links);
});

test('a template’s logo has the same address when the response is read twice', () => {
  const logo = { defaultHost: 'pictures.example', endpoint: 'Shop', name: 'logo' };
  const banner = { templateData: { logo } };
  const addresses = [1, 2].map(() => (getBannerTemplateData(banner).logo as { url: string }).url);
  expect(addresses[1]).toBe(addresses[0]);
  expect(addresses[0]).toContain(`pictures.example/i/${isHybris ? 'Shop' : 'shop'}/logo`);
});
