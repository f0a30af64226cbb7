/** Finds the content for a key or delivery id. Keys are case-sensitive. */
import { findCategory } from '../../catalogue/catalogue';
import type { Language } from '../../catalogue/types';
import { categoryLink, scene } from './banners';
import { departmentListing, scenesOf } from './departments';
import { type Edition, editionOf } from './Edition';
import { landingPage, offersPage } from './landingPages';
import { openingOf } from './linkTargets';
import { brandPage, categoryPage, departmentPage, noResultPage } from './pages';
import { carousel, shelfRow } from './pieces';
import { siteItems } from './siteItems';
import { specimens } from './specimens';

type Finder = (edition: Edition, name: string) => object | undefined;

const cutEnd = (name: string, ending: string): string | undefined =>
  name.endsWith(ending) ? name.slice(0, -ending.length) : undefined;

const finders: Finder[] = [
  (edition, name) => (name === 'DepartmentListing' ? departmentListing(edition) : undefined),
  (edition, name) => (name === 'specimensdepartment' ? specimens(edition) : undefined),
  (edition, name) => (name === 'noResultSearchpage' ? noResultPage(edition) : undefined),
  (edition, name) => ((cutEnd(name, 'department') ?? name) === 'offers' ? offersPage(edition) : undefined),
  (edition, name) => siteItems[name]?.(edition),
  (edition, name) => landingPage(edition, cutEnd(name, 'modularpage') ?? cutEnd(name, 'spage') ?? name),
  (edition, name) => departmentPage(edition, cutEnd(name, 'department') ?? name),
  (edition, name) => categoryPage(edition, cutEnd(name, 'Categorypage') ?? ''),
  (edition, name) => {
    const [, brand] = /^(.+?)(?:-LandingPage(?:-v2)?|brand)$/.exec(name) ?? [];
    const site = brand && editionOf(brand + edition.country, edition.language, edition.pictures);
    return site ? brandPage(site) : undefined;
  },
];

export function contentByKey(key: string, language: Language, pictures: string): object | undefined {
  const [site, ...rest] = key.split('-');
  const name = rest.join('-');
  const edition = editionOf(site, language, pictures);
  if (!edition || !name) return undefined;
  for (const find of finders) {
    const item = find(edition, name);
    if (item) return item;
  }
  return undefined;
}

const LANDING = 'landing-';

/** Content above the products of a category. */
export function contentById(id: string, language: Language, pictures: string): object | undefined {
  const category = id.startsWith(LANDING) ? findCategory(id.slice(LANDING.length)) : undefined;
  const edition = category && editionOf(`${category.concept}ae`, language, pictures);
  const shelves = category?.children.flatMap((code) => findCategory(code) ?? []) ?? [];
  if (!edition || shelves.length === 0) return undefined;
  const [key] = category.code.slice(edition.concept.prefix.length).split('-');
  // The link must not lead to its own page.
  const link = categoryLink(shelves[0].code);
  const first = openingOf(scenesOf(edition, key), category);
  const opening = scene(edition, first, link, [750, 420]);
  const between = scenesOf(edition, key).find((stage) => stage !== first);
  return {
    slots: [
      { slotId: 'Slot1', contentTypes: [carousel(edition, 'opening', undefined, '1X1', [opening])] },
      { slotId: 'Slot2', contentTypes: [shelfRow(edition, shelves)] },
      ...(between
        ? [
            {
              slotId: 'Tile18',
              contentTypes: [
                carousel(edition, 'between', undefined, '1X1', [
                  scene(edition, between, categoryLink(shelves.at(-1)!.code), [750, 420]),
                ]),
              ],
            },
          ]
        : []),
    ],
  };
}
