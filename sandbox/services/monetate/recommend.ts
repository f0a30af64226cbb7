import { catalogue, findProduct, productsIn, special } from '../../catalogue/catalogue';
import { type ConceptCode, type CountryCode, concepts, isConceptCode } from '../../catalogue/concepts';
import type { Product } from '../../catalogue/types';
import { type DecideRequest, eventsOfType } from './decideRequest';
import { DEPARTMENT_RAILS } from './switches';

/** Products that a rail must be able to draw: a video first, no pictures, many colours, sold out, and others. */
const variedProducts = (): Product[] => [
  special.videoFirst,
  special.badgesInEveryCorner,
  special.employeePrice,
  special.flashSale,
  special.manyColours,
  special.fiveColours,
  special.fourColours,
  special.soldOut,
  special.coloursAndSizes,
  special.bundle,
  special.withoutPictures,
];

/** Products that the shopper looks at, has in the basket or has bought. */
function subjectsOf(request: DecideRequest): Product[] {
  const ids = [
    ...eventsOfType(request, 'monetate:context:ProductDetailView').flatMap(({ products }) =>
      products.map(({ productId }) => productId),
    ),
    ...eventsOfType(request, 'monetate:context:Cart').flatMap(({ cartLines }) =>
      cartLines.map(({ pid }) => pid),
    ),
    ...eventsOfType(request, 'monetate:context:Purchase').flatMap(({ purchaseLines }) =>
      purchaseLines.map(({ pid }) => pid),
    ),
  ];
  return ids.map(findProduct).filter((product) => product !== undefined);
}

const conceptOf = ({ channel }: DecideRequest): ConceptCode => {
  const [concept = ''] = channel.split('/').at(-1)?.split('.') ?? [];
  return isConceptCode(concept) ? concept : 'zento';
};

const shelfOf = ({ categories }: Product): string =>
  categories.reduce((one, other) => (other.startsWith(one) ? other : one), '');

interface RailRequest {
  kind: string;
  country: CountryCode;
  /** The amount that would reach a goal, and the most that still makes sense. */
  least?: number;
  most?: number;
  /** Department of the home page that asks, by the key in its address. */
  department?: string;
}

/** Number of products that a rail needs to look complete. */
const RAIL = 8;

/**
 * Goods for a department's page: its own, first those that the page doesn't show yet. Best-selling and best-liked
 * goods are different lists.
 */
function forDepartment(request: DecideRequest, { kind, country, department = '' }: RailRequest): Product[] {
  const concept = conceptOf(request);
  const code = concepts[concept].prefix + department;
  if (!catalogue().categories.has(code)) return [];
  const shownProducts = eventsOfType(request, 'monetate:context:ProductThumbnailView')
    .flatMap(({ products }) => products)
    .map(findProduct);
  const isSold = (product: Product) =>
    product.concept === concept &&
    product.countries.includes(country) &&
    !product.delivery.virtual &&
    !product.discontinued;
  const departmentProducts = productsIn(code).filter(isSold);
  const popular = [...departmentProducts].sort((one, other) => other.rating.count - one.rating.count);
  const liked = [...departmentProducts].sort((one, other) => other.rating.average - one.rating.average);
  const railProducts = kind.startsWith(DEPARTMENT_RAILS)
    ? popular
    : [...liked.filter((product) => !popular.slice(0, RAIL).includes(product)), ...liked];
  const fresh = railProducts.filter((product) => !shownProducts.includes(product));
  return [...new Set([...fresh, ...railProducts])].slice(0, Math.max(fresh.length, RAIL));
}

/**
 * Rails on the same page. Each starts with a different third of the nearest products, so that they don't look the
 * same.
 */
const NEIGHBOURS = ['YOU_MAY_ALSO_LIKE', 'CUSTOMERS_RECENTLY_BOUGHT', 'CUSTOMERS_ALSO_VIEWED'];

/** The nearest products first: those that share the most categories with the shopper's. */
export function recommend(request: DecideRequest, rail: RailRequest): Product[] {
  const { kind, country, least = 0, most } = rail;
  const departmentProducts = forDepartment(request, rail);
  if (departmentProducts.length > 0) return departmentProducts;
  const subjects = subjectsOf(request);
  const concept = subjects[0]?.concept ?? conceptOf(request);
  const near = new Set(subjects.flatMap(({ categories }) => categories));
  // "You may also like" suggests other kinds of goods, "recently bought" goods from other shelves.
  const kinds = kind === 'YOU_MAY_ALSO_LIKE' ? subjects.map(({ typeName }) => typeName.en) : [];
  const shelves = kind === 'CUSTOMERS_RECENTLY_BOUGHT' ? subjects.map(shelfOf) : [];
  const nearness = (product: Product) => {
    const isTooNear = kinds.includes(product.typeName.en) || shelves.includes(shelfOf(product));
    return product.categories.filter((code) => near.has(code)).length - (isTooNear ? near.size : 0);
  };
  const fits = (product: Product) =>
    product.concept === concept &&
    product.countries.includes(country) &&
    !product.discontinued &&
    !product.delivery.virtual &&
    !subjects.includes(product) &&
    product.prices[country].now >= least &&
    product.prices[country].now <= (most ?? Number.POSITIVE_INFINITY) &&
    (kind !== 'INTERNATIONAL_SHIPPING' || product.delivery.international);

  const candidates = catalogue().products.filter(fits);
  const turn = NEIGHBOURS.indexOf(kind);
  const ranked = candidates.map((product, at) => {
    const shared = nearness(product);
    const isItsTurn = shared >= 0 && turn >= 0 && at % NEIGHBOURS.length === turn;
    // Goods without anything in common never come before those that have something.
    return { product, rank: shared + (isItsTurn ? Math.min(shared + 0.5, 1.5) : 0) };
  });
  const sorted = ranked.sort((one, other) => other.rank - one.rank).map(({ product }) => product);
  return [...new Set([...sorted.slice(0, 14), ...variedProducts().filter(fits), ...sorted])];
}
