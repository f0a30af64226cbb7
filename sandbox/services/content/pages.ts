/** Department, category and brand pages, made from the catalogue. */
import { findCategory, productsIn } from '../../catalogue/catalogue';
import type { Category } from '../../catalogue/categories';
import type { Stage } from '../../pictures/scenes/stages';
import { categoryLink, categoryTiles, scene } from './banners';
import { departmentsOf, departmentTile, saleSceneOf, scenesOf } from './departments';
import { type Edition, say } from './Edition';
import { linkTargetOf } from './linkTargets';
import { markedScene } from './looks';
import { departmentMenu } from './menus';
import { carousel, heroes, messages, paragraph, rail, seeAll, shelfRow, targeted } from './pieces';
import { by, sold } from './shelfGoods';
import { inShopsOrder } from './slotOrders';

interface Slot {
  slotId: string;
  isSlotRestricted?: boolean;
  contentTypes?: object[];
}

const slot = (slotId: string, ...contentTypes: object[]): Slot => ({ slotId, contentTypes });

/** Sections and, where there are few of them, their shelves. */
function shelvesOf({ children }: Category, edition: Edition): Category[] {
  const sections = children.flatMap((code) => findCategory(code) ?? []);
  const shelves = sections.length < 6 ? sections.flatMap((section) => section.children) : [];
  const all = [...sections, ...shelves.flatMap((code) => findCategory(code) ?? [])];
  const named = new Map(all.map((category) => [category.name.en, category]));
  return [...named.values()].filter(({ products }) => sold(products, edition).length > 0);
}

const sellsGiftCards = ({ concept }: Edition): boolean =>
  findCategory(`${concept.prefix}gift-cards`) !== undefined;

export function departmentPage(edition: Edition, key: string) {
  const department = departmentsOf(edition).find((one) => one.key === key);
  if (!department) return undefined;
  const { category } = department;
  const [first, second, third, fourth, ...others] = scenesOf(edition, key);
  const products = sold(productsIn(category.code), edition);
  const reduced = products.filter(({ discount }) => discount > 0);
  const shelves = shelvesOf(category, edition);
  /** Leaves out scenes that the mosaic shows already. */
  const stories = [...others.slice(1), ...(sellsGiftCards(edition) ? (['gift-cards'] as const) : [])];
  const story = (stage: Stage) => scene(edition, stage, category, [600, 400], 'bannerRailTemplate');

  const offer = scene(edition, saleSceneOf(edition, key), category, [750, 420]);

  return {
    slots: inShopsOrder(edition.concept.code, [
      ...(shelves.length > 1
        ? [slot('CategorySlot', shelfRow(edition, shelves, Math.min(shelves.length, 4.5)))]
        : []),
      slot('HeroSlot', heroes(edition, [first, second, third], category)),
      slot('HomePage-USP-Message', messages(edition)),
      { slotId: 'Buy-It-Again-Rail' },
      slot(
        'NewSlot',
        rail(
          edition,
          'new',
          ['New in', 'وصل حديثًا'],
          by(({ addedDaysAgo }) => addedDaysAgo, products),
          seeAll(edition, categoryLink(category.code)),
        ),
      ),
      slot(
        'MosaicSlot',
        carousel(
          edition,
          'mosaic',
          ['Shop the mood', 'تسوّق حسب ذوقك'],
          '2X2',
          [second, third, fourth, others[0] ?? first].map((stage) =>
            scene(edition, stage, category, [360, 450], 'bannerRailTemplate'),
          ),
        ),
      ),
      ...(scenesOf(edition, key).includes('modest') &&
      linkTargetOf('modest', category).includes(category.code)
        ? [
            slot(
              'LookSlot',
              carousel(edition, 'look', ['Shop the look', 'تسوّق الإطلالة'], '1X1', [
                markedScene(edition, 'modest', category),
              ]),
            ),
          ]
        : []),
      slot('TargetedSlot', targeted(edition, 'top_selling')),
      ...(reduced.length > 0
        ? [slot('PromoSlot', carousel(edition, 'promo', undefined, '1X1', [offer]))]
        : []),
      slot(
        'LovedSlot',
        rail(
          edition,
          'loved',
          ['Loved by shoppers', 'الأكثر حبًا لدى المتسوقين'],
          by(({ rating }) => -rating.count, products),
          seeAll(edition, categoryLink(category.code)),
        ),
      ),
      { slotId: 'StaffSlot', isSlotRestricted: true, contentTypes: [messages(edition)] },
      ...(stories.length > 1
        ? [
            slot(
              'StoriesSlot',
              carousel(edition, 'stories', ['More to explore', 'اكتشف المزيد'], '1X1.25', [
                { ...story('gifts'), segmentation: 'VIP' },
                ...stories.map((stage) => ({ ...story(stage), segmentation: 'All-Users' })),
              ]),
            ),
          ]
        : []),
      ...(reduced.length > 3
        ? [
            slot(
              'SaleSlot',
              rail(
                edition,
                'reduced',
                ['Great value', 'قيمة ممتازة'],
                by(({ discount }) => -discount, reduced),
                seeAll(edition, linkTargetOf(saleSceneOf(edition, key), category)),
              ),
            ),
          ]
        : []),
      // For the search page, which has a list of its own while other departments are open.
      ...(key === 'men' ? [slot('MenuSlot', departmentMenu(edition))] : []),
      { slotId: 'SpareSlot' },
      slot(
        'AboutSlot',
        paragraph(edition, ['About this department', 'عن هذا القسم'], say(edition, category.description)),
      ),
    ]),
  };
}

/** With fewer categories, half of the screen would stay empty. */
const SHORT = 7;

/** The first tile leads to the whole section. */
const allOf = (edition: Edition, [first, ...others]: ReturnType<typeof categoryTiles>) => [
  { ...first, bannerTitle: say(edition, { en: 'Shop all', ar: 'تسوّق الكل' }) },
  ...others,
];

export function categoryPage(edition: Edition, key: string) {
  const department = departmentsOf(edition).find((one) => one.key === key);
  if (!department) return undefined;
  const { category } = department;
  const [first] = scenesOf(edition, key);
  const sections = category.children
    .flatMap((code) => findCategory(code) ?? [])
    .filter(({ products }) => products.length > 0)
    .map((section) => ({ section, shelves: shelvesOf(section, edition) }));
  const divided = sections.filter(({ shelves }) => shelves.length > 0);
  // Sections without categories of their own share one part of the page.
  const whole = sections.filter(({ shelves }) => shelves.length === 0).map(({ section }) => section);
  const isShort = sections.flatMap(({ section, shelves }) => [section, ...shelves]).length < SHORT;
  const grid = (name: string, title: [en: string, ar: string] | undefined, tiles: object[]) =>
    carousel(edition, name, title, '2X3', tiles as Record<string, unknown>[]);
  return {
    slots: [
      slot(
        'BannerSlot',
        carousel(edition, 'opening', undefined, '1X1', [scene(edition, first, category, [750, 420])]),
      ),
      ...divided.map(({ section, shelves }, index) =>
        slot(
          `Slot${index + 1}`,
          grid(
            section.code,
            [section.name.en, section.name.ar],
            allOf(edition, categoryTiles(edition, [section, ...shelves])),
          ),
        ),
      ),
      ...(whole.length > 0
        ? [
            slot(
              'WholeSlot',
              grid(
                'sections',
                divided.length > 0 ? ['More to choose from', 'المزيد من الخيارات'] : undefined,
                categoryTiles(edition, whole),
              ),
            ),
          ]
        : []),
      ...(isShort
        ? [
            slot(
              'LovedSlot',
              rail(
                edition,
                'loved',
                ['Loved by shoppers', 'الأكثر حبًا لدى المتسوقين'],
                by(({ rating }) => -rating.count, sold(productsIn(category.code), edition)),
                seeAll(edition, categoryLink(category.code)),
              ),
            ),
          ]
        : []),
    ],
  };
}

export function brandPage(edition: Edition) {
  const departments = departmentsOf(edition);
  const [{ category: main }] = departments;
  return {
    slots: [
      slot('BrandHeroSlot', heroes(edition, scenesOf(edition, departments[0].key).slice(0, 2), main)),
      slot(
        'BrandDepartmentsSlot',
        carousel(
          edition,
          'departments',
          ['Departments', 'الأقسام'],
          '2X2',
          departments.map((department) =>
            departmentTile(edition, department, categoryLink(department.category.code), [360, 450]),
          ),
        ),
      ),
    ],
  };
}

/** The page after a search without results. */
export function noResultPage(edition: Edition) {
  const [{ key, category }, ...others] = departmentsOf(edition);
  const products = sold(productsIn(category.code), edition);
  const loved = by(({ rating }) => -rating.count, products);
  const [first] = scenesOf(edition, (others[0] ?? { key }).key);
  return {
    slots: [
      slot(
        `${edition.site}-Slot1`,
        rail(edition, 'loved', ['Loved by shoppers', 'الأكثر حبًا لدى المتسوقين'], loved),
      ),
      slot(
        `${edition.site}-Slot2`,
        carousel(edition, 'elsewhere', ['Something new', 'جرّب شيئًا جديدًا'], '1X1', [
          scene(edition, first, (others[0] ?? { category }).category, [750, 420]),
        ]),
      ),
    ],
  };
}
