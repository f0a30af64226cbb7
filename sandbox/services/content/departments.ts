/** The departments of a shop: its top categories, each with the scenes that stand for it. */
import { catalogue } from '../../catalogue/catalogue';
import type { Category } from '../../catalogue/categories';
import type { Stage } from '../../pictures/scenes/stages';
import { categoryLink, scene } from './banners';
import { type Edition, image, say } from './Edition';

/** By the first part of a category's path; the first scene opens the page. */
const scenes: Record<string, Stage[]> = {
  mobiles: ['electronics', 'gaming', 'travel', 'gift-cards'],
  computers: ['electronics', 'gaming', 'school', 'travel'],
  tvaudio: ['electronics', 'gaming', 'living', 'gifts'],
  appliances: ['appliances', 'kitchen', 'living', 'electronics'],
  gaming: ['gaming', 'electronics', 'gifts', 'gift-cards'],
  women: ['new-season', 'modest', 'women', 'bags', 'fragrance', 'shoes', 'summer'],
  men: ['men', 'eid', 'shoes', 'travel', 'gifts'],
  kids: ['kids', 'school', 'toys', 'baby'],
  girls: ['kids', 'school', 'bags', 'toys'],
  boys: ['kids', 'school', 'travel', 'toys'],
  baby: ['baby', 'toys', 'kids', 'gifts'],
  mother: ['baby', 'women', 'beauty', 'gifts'],
  toys: ['toys', 'kids', 'gifts', 'school'],
  school: ['school', 'travel', 'kids', 'shoes'],
  beauty: ['beauty', 'fragrance', 'gifts', 'bags'],
  home: ['living', 'kitchen', 'bedroom', 'decor', 'ramadan', 'dining'],
  furniture: ['living', 'bedroom', 'dining', 'decor'],
  decor: ['decor', 'living', 'ramadan', 'gifts'],
  bedbath: ['bedroom', 'decor', 'living', 'gifts'],
  kitchen: ['kitchen', 'dining', 'ramadan', 'decor'],
  shoes: ['shoes', 'bags', 'men', 'travel'],
  accessories: ['bags', 'shoes', 'gifts', 'travel'],
  bags: ['bags', 'travel', 'gifts', 'shoes'],
  fashion: ['modest', 'women', 'eid', 'bags'],
  jewellery: ['gifts', 'eid', 'bags', 'fragrance'],
};

const ORDER = Object.keys(scenes);
const LONGEST_BAR = 6;
/** Fewer products make no department. */
const FEWEST = 3;

/** Top categories with something to show, in the order in which shops put them. */
export function departmentsOf({ concept }: Edition): { key: string; category: Category }[] {
  const tops = [...catalogue().categories.values()].filter(
    (category) => category.concept === concept.code && category.level === 1,
  );
  return tops
    .map((category) => ({ key: category.code.slice(concept.prefix.length), category }))
    .filter(({ key, category }) => key in scenes && category.products.length >= FEWEST)
    .sort((a, b) => ORDER.indexOf(a.key) - ORDER.indexOf(b.key))
    .slice(0, LONGEST_BAR);
}

export const scenesOf = (key: string): Stage[] => scenes[key] ?? ['new-season', 'gifts', 'sale', 'travel'];

const searches = [
  { en: 'Dresses', ar: 'فساتين' },
  { en: 'Gifts under 100', ar: 'هدايا بأقل من 100' },
  { en: 'Sneakers', ar: 'سنيكرز' },
];

/** The first department has all that a department can have; shops also link to pages that are none. */
export function departmentListing(edition: Edition) {
  const { concept, language } = edition;
  const departments = departmentsOf(edition).map(({ key, category }, index) => ({
    name: say(edition, category.name),
    url: `/department/${key}`,
    searchPlaceholderTexts: [
      { value: say(edition, category.name) },
      ...searches.map((text) => ({ value: text[language] })),
    ],
    departmentBadges: {
      isBadgeEnabled: index === 1,
      badges: index === 1 ? { en: 'New', ar: 'جديد' }[language] : '',
    },
    ...(index === 0 && {
      fabButton: {
        link: { url: categoryLink(`${category.code}`), linkName: { en: 'Offers', ar: 'عروض' }[language] },
        backgroundImage: image(edition, 'swatch_red_plain', 96, 96),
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

function dynamicWidget(edition: Edition, key: string, { code }: Category) {
  const link = categoryLink(code);
  const heroes = scenesOf(key).slice(0, 2);
  return {
    mobileLayoutname: '1X1',
    dynamicHeroTrendingBanner: [
      { rotatingImagesData: heroes.map((stage) => scene(edition, stage, link, [750, 576])) },
    ],
    autoScrollEnabled: true,
    headerSectionBanner: {
      headerBanner: scene(edition, heroes[0], link, [750, 250]),
      departmentItem: {
        default: { backgroundColor: '#FFFFFF', textColor: '#1F2430' },
        selected: { backgroundColor: '#1F2430', textColor: '#FFFFFF' },
      },
    },
  };
}
