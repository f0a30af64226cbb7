/** Link targets of banners: categories with the goods in the picture, as close to the banner's page as possible. */
import { catalogue } from '../../catalogue/catalogue';
import type { Category } from '../../catalogue/categories';
import type { Stage } from '../../pictures/scenes/stages';

/** The last part of a category's path, the best first. */
const shelves: Partial<Record<Stage, string[]>> = {
  women: ['dresses'],
  men: ['shirts', 'tops'],
  modest: ['abayas'],
  kids: ['clothing', 'girls', 'tops'],
  girls: ['girls', 'dresses'],
  boys: ['boys', 'tops'],
  toys: ['toys', 'play'],
  baby: ['clothing', 'baby'],
  school: ['school'],
  living: ['living', 'furniture'],
  bedroom: ['bedroom', 'linen'],
  dining: ['dining', 'table'],
  kitchen: ['cooking', 'kitchen'],
  decor: ['decor', 'accents'],
  beauty: ['skincare', 'face', 'beauty'],
  fragrance: ['fragrance'],
  shoes: ['shoes', 'heels', 'sneakers'],
  evening: ['heels'],
  workout: ['sports'],
  leather: ['boots', 'formal'],
  bags: ['bags', 'accessories'],
  travel: ['bags', 'accessories'],
  electronics: ['phones', 'televisions'],
  sound: ['sound'],
  desk: ['laptops'],
  helpers: ['small'],
  appliances: ['large'],
  gaming: ['gaming'],
  summer: ['dresses'],
  ramadan: ['dining', 'table', 'decor'],
  eid: ['kanduras', 'abayas'],
};

const SALE = '?q=:index:discount&discount=5,100';

export function linkTargetOf(stage: Stage, { code, concept }: Category): string {
  if (stage.startsWith('sale')) return `/c/${code}${SALE}`;
  if (stage === 'gift-cards') return '/gift-cards';
  const shopCategories = [...catalogue().categories.values()].filter(
    (category) => category.concept === concept && category.products.length > 0,
  );
  const places = [shopCategories.filter((category) => category.code.startsWith(`${code}-`)), shopCategories];
  for (const place of places)
    for (const shelf of shelves[stage] ?? [])
      for (const category of place)
        if (category.code !== code && category.code.endsWith(shelf)) return `/c/${category.code}`;
  return `/c/${code}`;
}

/** The picture at the top of a category's page, one of its department's. */
export function openingOf(stages: Stage[], { code }: Category): Stage {
  const shelf = code.split('-').at(-1) ?? '';
  return stages.find((stage) => shelves[stage]?.includes(shelf)) ?? stages[0];
}
