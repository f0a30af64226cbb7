import { catalogue, findProduct, productsIn } from '../catalogue/catalogue';
import type { CountryCode } from '../catalogue/concepts';
import { rounder } from '../catalogue/countries';
import type { Product, Text } from '../catalogue/types';

/** Products that cost less when all of them are bought. */
export interface ProductSet {
  id: string;
  title: Text;
  parts: { product: Product; quantity: number }[];
  /** Price of the whole set. */
  priceIn: (country: CountryCode) => number;
}

const offerOf = ({ offers }: Product) => offers.find(({ together }) => together);

/** Number of pieces that a product has in its set, and the price of each. */
export function partOfSet(product: Product, country: CountryCode) {
  const { quantity, percent } = offerOf(product)?.together ?? {};
  if (!quantity || !percent) return undefined;
  return { quantity, bundlePrice: rounder(country)(product.prices[country].now * (1 - percent / 100)) };
}

function setOfOffer(product: Product): ProductSet[] {
  const { code, title, category } = offerOf(product) ?? {};
  const products = category ? productsIn(category) : [];
  if (!code || !title || products[0] !== product) return [];
  return [
    {
      id: code,
      title,
      parts: products.map((part) => ({ product: part, quantity: partOfSet(part, 'ae')?.quantity ?? 1 })),
      priceIn: (country) =>
        products.reduce((sum, part) => {
          const { quantity = 0, bundlePrice = 0 } = partOfSet(part, country) ?? {};
          return sum + quantity * bundlePrice;
        }, 0),
    },
  ];
}

/** A set of a package that is sold only in parts, but still has a price as a whole. */
function setOfPackage({ id, name: title, soldInParts, package: bundle, prices }: Product): ProductSet[] {
  if (!soldInParts || !bundle || bundle.sumsUp) return [];
  const parts = bundle.parts.map(({ product, quantity }) => ({ product: findProduct(product)!, quantity }));
  return [{ id, title, parts, priceIn: (country) => prices[country].now }];
}

let allSets: ProductSet[] | undefined;

export function productSets(): ProductSet[] {
  allSets ??= catalogue().products.flatMap((product) => [...setOfOffer(product), ...setOfPackage(product)]);
  return allSets;
}
