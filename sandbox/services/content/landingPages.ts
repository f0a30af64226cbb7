/** Pages beside the departments: the offers, and one for each campaign, named after its scene. */
import { productsIn } from '../../catalogue/catalogue';
import { isStage } from '../../pictures/scenes/stages';
import { categoryLink, categoryTiles, scene } from './banners';
import { departmentsOf, saleSceneOf, scenesOf } from './departments';
import { type Edition, say } from './Edition';
import { linkTargetOf } from './linkTargets';
import { carousel, heroes, paragraph, rail, seeAll } from './pieces';
import { by, sold } from './shelfGoods';

type Words = [en: string, ar: string];

/** Departments in which something is reduced, each leading to just that. */
function reducedShelves(edition: Edition) {
  const reduced = departmentsOf(edition)
    .map(({ category }) => category)
    .filter(({ code }) => sold(productsIn(code), edition).some(({ discount }) => discount > 0));
  return categoryTiles(edition, reduced).map((tile, at) => ({
    ...tile,
    urlLinkList: [linkTargetOf('sale', reduced[at])],
  }));
}

export function offersPage(edition: Edition) {
  const departments = departmentsOf(edition);
  const [first] = departments;
  const reducedProducts = ({ category }: (typeof departments)[number]) =>
    sold(productsIn(category.code), edition).filter(({ discount }) => discount > 0);
  const railOf = (key: string, name: Words, reduced: ReturnType<typeof reducedProducts>, more?: object) =>
    rail(
      edition,
      `reduced-${key}`,
      name,
      by(({ discount }) => -discount, reduced),
      { ...more },
    );
  const ofDepartments = departments.flatMap((department) => {
    const { key, category } = department;
    const reduced = reducedProducts(department);
    const name: Words = [category.name.en, category.name.ar];
    return reduced.length > 3
      ? [railOf(key, name, reduced, seeAll(edition, linkTargetOf('sale', category)))]
      : [];
  });
  // A small shop has one for everything.
  const rails =
    ofDepartments.length > 0
      ? ofDepartments
      : [railOf('all', ['Great value', 'قيمة ممتازة'], departments.flatMap(reducedProducts))];
  return {
    slots: [
      {
        slotId: 'OffersHeroSlot',
        contentTypes: [
          carousel(edition, 'offers', undefined, '1X1', [
            scene(edition, saleSceneOf(edition, first.key), first.category, [750, 420]),
          ]),
        ],
      },
      {
        slotId: 'OffersShelvesSlot',
        contentTypes: [
          carousel(
            edition,
            'reduced-shelves',
            ['Reduced by department', 'تخفيضات حسب القسم'],
            '2X3',
            reducedShelves(edition),
          ),
        ],
      },
      ...rails.map((component, at) => ({ slotId: `OffersSlot${at + 1}`, contentTypes: [component] })),
    ],
  };
}

export function landingPage(edition: Edition, name: string) {
  if (!isStage(name)) return undefined;
  const departments = departmentsOf(edition);
  const { key, category } =
    departments.find((department) => scenesOf(edition, department.key).includes(name)) ?? departments[0];
  const products = by(({ rating }) => -rating.count, sold(productsIn(category.code), edition));
  const [other, another] = scenesOf(edition, key).filter((stage) => stage !== name);
  return {
    slots: [
      { slotId: 'LandingHeroSlot', contentTypes: [heroes(edition, [name], category)] },
      {
        slotId: 'LandingRailSlot',
        contentTypes: [
          rail(
            edition,
            'picked',
            ['Picked for you', 'مختارات لك'],
            products,
            seeAll(edition, categoryLink(category.code)),
          ),
        ],
      },
      {
        slotId: 'LandingStoriesSlot',
        contentTypes: [
          carousel(
            edition,
            'stories',
            ['More to explore', 'اكتشف المزيد'],
            '2X2',
            [other, another].map((stage) =>
              scene(edition, stage, category, [360, 450], 'bannerRailTemplate'),
            ),
          ),
        ],
      },
      {
        slotId: 'LandingTextSlot',
        contentTypes: [
          paragraph(edition, ['Good to know', 'معلومات مفيدة'], say(edition, category.description)),
        ],
      },
    ],
  };
}
