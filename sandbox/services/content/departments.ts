/** The departments of a shop: its top categories with their scenes. */
import { catalogue } from '../../catalogue/catalogue';
import type { Category } from '../../catalogue/categories';
import type { ConceptCode } from '../../catalogue/concepts';
import { placeOfDepartment } from '../../catalogue/departmentOrder';
import { swatchName } from '../../pictures/pictureName';
import type { Stage } from '../../pictures/scenes/stages';
import { categoryLink, type Size, scene } from './banners';
import { type Edition, image, say } from './Edition';
import { linkTargetOf } from './linkTargets';

/** Scenes by the first part of a category's path. The first one opens the page. */
const scenes: Record<string, Stage[]> = {
  electronics: ['electronics', 'sound', 'gaming', 'desk', 'helpers', 'appliances'],
  mobiles: ['electronics', 'sound', 'gaming', 'desk', 'helpers', 'appliances'],
  computers: ['desk', 'gaming', 'sound', 'electronics', 'helpers', 'appliances'],
  tvaudio: ['sound', 'electronics', 'gaming', 'desk', 'helpers', 'appliances'],
  appliances: ['appliances', 'helpers', 'electronics', 'sound', 'desk', 'gaming'],
  gaming: ['gaming', 'sound', 'electronics', 'desk', 'helpers', 'appliances'],
  women: ['new-season', 'modest', 'women', 'bags', 'fragrance', 'shoes', 'summer'],
  men: ['men', 'eid', 'shoes', 'travel', 'gifts', 'fragrance'],
  kids: ['kids', 'school', 'toys', 'baby', 'gifts'],
  girls: ['girls', 'school', 'bags', 'toys', 'gifts'],
  boys: ['boys', 'school', 'travel', 'toys', 'gifts'],
  baby: ['baby', 'toys', 'kids', 'gifts', 'school'],
  mother: ['baby', 'women', 'toys', 'gifts'],
  toys: ['toys', 'kids', 'gifts', 'school', 'baby'],
  school: ['school', 'kids', 'toys', 'baby'],
  beauty: ['beauty', 'fragrance', 'gifts', 'bags', 'modest', 'women'],
  home: ['living', 'kitchen', 'bedroom', 'decor', 'ramadan', 'dining'],
  furniture: ['living', 'bedroom', 'dining', 'decor', 'kitchen', 'ramadan'],
  decor: ['decor', 'living', 'ramadan', 'bedroom', 'kitchen', 'dining'],
  bedbath: ['bedroom', 'decor', 'living', 'kitchen', 'dining', 'ramadan'],
  kitchen: ['kitchen', 'dining', 'ramadan', 'decor', 'living', 'bedroom'],
  shoes: ['shoes', 'bags', 'men', 'travel'],
  accessories: ['bags', 'shoes', 'gifts', 'travel'],
  bags: ['bags', 'fragrance', 'gifts', 'modest', 'women', 'beauty'],
  fashion: ['modest', 'women', 'eid', 'bags', 'beauty', 'fragrance'],
  jewellery: ['gifts', 'eid', 'bags', 'fragrance', 'beauty', 'modest'],
};

/** Scenes for reductions, where they aren't about women's fashion. */
const saleScenes: Partial<Record<Stage, string>> = {
  'sale-men': 'men',
  'sale-kids': 'kids girls boys toys school',
  'sale-baby': 'baby mother',
  'sale-beauty': 'beauty',
  'sale-shoes': 'shoes',
  'sale-bags': 'accessories bags jewellery',
  'sale-home': 'home furniture decor bedbath kitchen',
  'sale-tech': 'electronics mobiles computers tvaudio appliances gaming',
};

/** The scene for reductions of the department's and shop's own goods. */
export function saleSceneOf({ concept }: Edition, key: string): Stage {
  if (concept.code === 'fennick') return 'sale-shoes';
  const sceneEntry = Object.entries(saleScenes).find(([, keys]) => keys.split(' ').includes(key));
  return (sceneEntry?.[0] as Stage | undefined) ?? 'sale';
}

const LONGEST_BAR = 8;
/** Products that a department needs. */
const FEWEST = 3;

/** Top categories with something to show, in the order in which shops put them. */
export function departmentsOf({ concept }: Edition): { key: string; category: Category }[] {
  const tops = [...catalogue().categories.values()].filter(
    (category) => category.concept === concept.code && category.level === 1,
  );
  return tops
    .map((category) => ({ key: category.code.slice(concept.prefix.length), category }))
    .filter(({ key, category }) => key in scenes && category.products.length >= FEWEST)
    .sort((a, b) => placeOfDepartment(a.key) - placeOfDepartment(b.key))
    .slice(0, LONGEST_BAR);
}

/** A shop of one kind of goods shows those in every department, each with its own first. */
const ownScenes: Partial<Record<ConceptCode, Record<string, Stage[]>>> = {
  fennick: {
    women: ['evening', 'shoes', 'workout', 'leather', 'travel'],
    men: ['leather', 'workout', 'shoes', 'travel', 'school'],
    kids: ['school', 'workout', 'shoes', 'travel'],
    accessories: ['travel', 'shoes', 'evening', 'leather'],
  },
};

export const scenesOf = ({ concept }: Edition, key: string): Stage[] =>
  ownScenes[concept.code]?.[key] ?? scenes[key] ?? ['new-season', 'gifts', 'sale', 'travel'];

/** A department under its own name, in its first scene. */
export function departmentTile(
  edition: Edition,
  { key, category: { name } }: { key: string; category: Category },
  link: string,
  size: Size,
) {
  const tile = scene(edition, scenesOf(edition, key)[0], link, size, 'bannerRailTemplate');
  const heading = { ...tile.templateData.heading, text: say(edition, name) };
  return { ...tile, linkTextList: [name.en], templateData: { ...tile.templateData, heading } };
}

const HINTS = 3;

/** Search suggestions for a department: its own sections. */
const hintsOf = ({ children }: Category) =>
  children
    .flatMap((code) => catalogue().categories.get(code) ?? [])
    .filter(({ products }) => products.length > 0)
    .slice(0, HINTS)
    .map(({ name }) => name);

/** The first department has everything that one can have. Zento also links to pages that are no departments. */
export function departmentListing(edition: Edition) {
  const { concept, language } = edition;
  const departments = departmentsOf(edition).map(({ key, category }, index) => ({
    name: say(edition, category.name),
    url: `/department/${key}`,
    searchPlaceholderTexts: [
      { value: say(edition, category.name) },
      ...hintsOf(category).map((name) => ({ value: say(edition, name) })),
    ],
    departmentBadges: {
      isBadgeEnabled: index === 1,
      badges: index === 1 ? { en: 'New', ar: 'جديد' }[language] : '',
    },
    ...(index === 0 && {
      fabButton: {
        link: { url: linkTargetOf('sale', category), linkName: { en: 'Offers', ar: 'عروض' }[language] },
        backgroundImage: image(
          edition,
          swatchName({ ink: concept.colour.slice(1), pattern: 'plain' }),
          96,
          96,
        ),
        smallIcon: image(edition, 'tile_giftbox_gold', 96, 96),
      },
      dynamicWidget: dynamicWidget(edition, key, category),
    }),
  }));
  if (concept.code !== 'zento') return { items: departments };
  return {
    items: [
      ...departments,
      { name: { en: 'Offers', ar: 'العروض' }[language], url: '/offers' },
      { name: '', url: '/department/unnamed' },
    ],
  };
}

function dynamicWidget(edition: Edition, key: string, category: Category) {
  // Scenes that the page does not open with.
  const heroes = scenesOf(edition, key).slice(-2);
  return {
    mobileLayoutname: '1X1',
    dynamicHeroTrendingBanner: [
      { rotatingImagesData: heroes.map((stage) => scene(edition, stage, category, [750, 576])) },
    ],
    monetatePromoStripBanner: {
      monetateBanner: [{ urlLinkList: [categoryLink(category.code)] }],
      stripPrimaryText: { text: say(edition, { en: 'New every week', ar: 'جديد كل أسبوع' }) },
      stripSecondaryText: { text: say(edition, { en: 'See what has come in', ar: 'اكتشفوا ما وصل' }) },
      backgroundColor: edition.concept.colour,
    },
    categorySectionBanner: { headerBanner: scene(edition, saleSceneOf(edition, key), category, [686, 300]) },
    headerSectionBanner: {
      headerBanner: scene(edition, heroes[0], category, [750, 96]),
      departmentItem: {
        default: { backgroundColor: '#FFFFFF', textColor: '#1F2430' },
        selected: {
          backgroundColor: '#1F2430',
          textColor: '#FFFFFF',
          backgroundScrollColor: '#E4E7EE',
          textScrollColor: '#1F2430',
        },
      },
    },
  };
}
