/*
 * Checks which service and address a content page is requested from, and that the answers can be
 * read into pages. Requests go to a sandbox that records them, and the expectations differ where
 * the Hybris and Broadleaf shops choose differently. Each test starts with `runAs` and a new
 * store, then changes the configuration or locale it depends on.
 */
import { beforeEach, expect, test } from 'vitest';
import { configuration } from '@/config/configuration';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { need, sandbox } from '@/testing/sandbox';
import { AmpliencePageType } from '../models/AmpliencePageType';
import { brandPageId, CmsPageService } from './CmsPageService';
import { categoryContent } from './categoryContent';
import { loadContentPage } from './loadContentPage';

const { AmplienceDepartmentPage: department, AmplienceCategoryPage: category } = AmpliencePageType;

beforeEach(() => {
  runAs();
  startStore();
});

/**
 * Reads the newest recorded request, so something must have been sent before it is called.
 */
const lastRequest = () => {
  const { service, path } = sandbox.shared.requests.at(-1)!;
  return `${service} ${path}`;
};

test.each<[string, () => Promise<unknown>, hybris: string, broadleaf: string]>([
  [
    'a department',
    () => CmsPageService.getDepartmentCMSPage({ pageId: 'women', pageType: department }),
    'content /content/key/zentoae-womendepartment',
    'content /content/key/zentoae-womendepartment',
  ],
  [
    'a department of a shop without a department list',
    () => {
      // Without a department list, Broadleaf leaves the page type off the key, giving
      // `zentoae-women`. Hybris adds it regardless.
      configuration.use({ ...configuration.current(), hasDepartmentListing: false });
      return CmsPageService.getDepartmentCMSPage({ pageId: 'women', pageType: department });
    },
    'content /content/key/zentoae-womendepartment',
    'content /content/key/zentoae-women',
  ],
  [
    'a category that the back end stores itself',
    () => {
      // Departments match everything here while categories match nothing, so the commerce request
      // shows that a category is judged by its own patterns. Broadleaf asks the content service
      // whatever the patterns say.
      configuration.use({ ...configuration.current(), amplienceCategories: [], amplienceDepartments: ['*'] });
      return CmsPageService.getDepartmentCMSPage({ pageId: 'women', pageType: category });
    },
    'commerce /varnelshopscommercews/v2/zentoae/en/cmsPage',
    'content /content/key/zentoae-womenCategorypage',
  ],
  [
    'an id with special characters',
    () => categoryContent.load('a/../key?x#y'),
    'content /content/id/a%2F..%2Fkey%3Fx%23y',
    'content /content/id/a%2F..%2Fkey%3Fx%23y',
  ],
])('where the page of %s comes from', async (_, ask, hybris, broadleaf) => {
  // Only the address matters here. The request is recorded even if its answer can't be read, so a
  // rejection must not end the test.
  await ask().catch(() => {});
  expect(lastRequest()).toBe(isHybris ? hybris : broadleaf);
});

test.each(['/brand/razzel', '/brand/Razzel/', '/offers', '/department/women'])(
  '%s has a page at either service',
  async (url) => {
    // The first round lets the patterns match every brand and department, the second none, which
    // on Hybris moves such pages from the content service to the commerce one.
    for (const patterns of [['*'], []]) {
      configuration.use({
        ...configuration.current(),
        amplienceBrands: patterns,
        amplienceDepartments: patterns,
      });
      expect((await loadContentPage(url)).slots).not.toHaveLength(0);
    }
  },
);

test('a category has the content that the list names for it', async () => {
  need('contentAboveListings');
  // The list has to be loaded first: until then `idFor` searches an empty list and can't find the
  // id that `load` needs.
  await categoryContent.loadList();
  const page = await categoryContent.load(categoryContent.idFor('znwomen', []));
  expect(page.slots).not.toHaveLength(0);
});

test('every kind of component that editors can write is read', async () => {
  const page = await CmsPageService.getDepartmentCMSPage({ pageId: 'specimens', pageType: department });
  const types = page.slots.flatMap(({ components }) => components.map(({ type }) => type));
  // The set counts a type once however often it occurs, so repeated components can't make up for
  // kinds that were not read.
  expect(new Set(types).size).toBeGreaterThan(15);
});

test('Tillo and Nuvella are one shop, called Nuvella in Bahrain', async () => {
  const idOf = (name: string) => brandPageId(`/brand/${name}`);
  // Names are compared in small letters, which is why `TILLO` is found. A name outside the known
  // brands gives an empty id, not an error.
  expect([idOf('nuvella'), idOf('TILLO'), idOf('harvo'), idOf('else')]).toEqual([
    'zentoae-tillo-LandingPage-v2',
    'zentoae-tillo-LandingPage-v2',
    'zentoae-harvo-LandingPage-v2',
    '',
  ]);
  // The country changes both halves of the id: the site in front and the name the shared shop goes
  // by.
  await LocaleService.setLocale({ country: 'bh' });
  expect(idOf('tillo')).toBe('zentobh-nuvella-LandingPage-v2');
  // Returns to the country whose `zentoae` prefix the other expected ids in this file carry.
  await LocaleService.setLocale({ country: 'ae' });
});
