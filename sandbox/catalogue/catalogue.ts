/** All products of the group, built on first use. Nobody changes this data: stock and carts belong to the services. */
import { baseNumber, buildProduct } from './buildProduct';
import { buildCategories, type Category } from './categories';
import { type ConceptCode, type CountryCode, conceptCodes, concepts } from './concepts';
import { nuvella, pellan, tillo } from './goods/family';
import { fennick, ombrin, razzel } from './goods/fashion';
import { dovrin, korvi } from './goods/home';
import type { Goods } from './goods/Row';
import { voltari } from './goods/voltari';
import { zento } from './goods/zento';
import { findMade } from './madeProducts';
import { sumOfPrices } from './prices';
import { type Recipe, recipeOf, type Written } from './Recipe';
import { asStated, type SpecialName, specialRecipes } from './special';
import type { Colour, Language, Product, Sku } from './types';

const goods: Record<ConceptCode, Goods> = {
  zento,
  pellan,
  dovrin,
  tillo,
  razzel,
  korvi,
  nuvella,
  voltari,
  ombrin,
  fennick,
};

/** The thing behind a code: a product, a colour or an article. */
export interface Found {
  product: Product;
  colour: Colour;
  sku: Sku;
}

export interface Catalogue {
  products: Product[];
  special: Record<SpecialName, Product>;
  categories: Map<string, Category>;
  /** Finds a product by any of its numbers: product, colour, sku or barcode. */
  codes: Map<string, Found>;
}

const ordinary: Recipe[] = conceptCodes.flatMap((concept) =>
  Object.entries(goods[concept]).flatMap(([path, rows]) =>
    rows.map((style) => recipeOf({ concept, in: path, style })),
  ),
);

const cardColours: Partial<Record<ConceptCode, string>> = {
  pellan: 'emerald gold',
  tillo: 'turquoise coral',
  razzel: 'charcoal rose',
  korvi: 'rust sage',
  nuvella: 'blush sky',
  voltari: 'red navy',
  ombrin: 'plum rosegold',
  fennick: 'camel teal',
};

/** Each shop's own gift cards. Those of two shops are among the special products. */
const giftCards = Object.entries(cardColours).map(([code, colours]): Written => {
  const { name } = concepts[code as ConceptCode];
  const [en, ar] = [`${name.en} E-Gift Card`, `بطاقة هدية ${name.ar} الإلكترونية`];
  return {
    ...specialRecipes.giftCard,
    concept: code as ConceptCode,
    style: ['giftcard', en, ar, 50, 'digital', colours],
    offers: [],
  };
});

function build(): Catalogue {
  const usedNumbers = new Set<number>();
  const make = (recipe: Recipe) => {
    let base = baseNumber(recipe);
    while (usedNumbers.has(base)) base++;
    usedNumbers.add(base);
    return buildProduct(recipe, base);
  };
  const special = Object.fromEntries(
    Object.entries(specialRecipes).map(([name, recipe]) => [name, make(asStated(recipe))]),
  ) as Record<SpecialName, Product>;
  link(special);
  const products = [
    ...Object.values(special),
    ...ordinary.map(make),
    ...giftCards.map((recipe) => make(asStated(recipe))),
  ];
  const codes = new Map<string, Found>();
  for (const product of products)
    for (const colour of [...product.colours].reverse())
      for (const sku of [...colour.skus].reverse()) {
        const article = { product, colour, sku };
        for (const code of [product.id, colour.id, sku.sku, sku.barcode]) codes.set(code, article);
      }
  return { products, special, categories: buildCategories(products), codes };
}

/** Turns the names in references and packages into product ids. */
function link(special: Record<string, Product>) {
  const idOf = (name: string) => special[name]?.id ?? name;
  for (const [name, recipe] of Object.entries<Written>(specialRecipes)) {
    const product = special[name];
    product.references = (recipe.references ?? []).map(({ kind, to }) => ({ kind, products: to.map(idOf) }));
    if (!recipe.parts) continue;
    const { sumsUp, of: parts } = recipe.parts;
    product.package = {
      sumsUp,
      parts: parts.map(({ product: part, quantity }) => ({ product: idOf(part), quantity })),
    };
    if (!sumsUp) continue;
    product.prices = sumOfPrices(
      parts.map(({ product: part, quantity }) => ({ prices: special[part].prices, quantity })),
    );
    const { now, was } = product.prices.ae;
    product.discount = Math.round((1 - now / was) * 100);
  }
}

let built: Catalogue | undefined;

export function catalogue(): Catalogue {
  built ??= build();
  return built;
}

/** Products with something particular about them: `special.soldOut`. */
export const special = Object.defineProperties(
  {},
  Object.fromEntries(
    Object.keys(specialRecipes).map((name) => [
      name,
      { enumerable: true, get: () => catalogue().special[name as SpecialName] },
    ]),
  ),
) as Readonly<Record<SpecialName, Product>>;

/** The code of the Hybris back end: the store's prefix and the same number. */
export const hybrisCode = ({ concept }: Product, number: string) => concepts[concept].prefix + number;

/** Finds by any code of either back end, or by the barcode on the label. */
export function find(code: string): Found | undefined {
  const number = code.replace(/^[a-z]+_?/i, '');
  return catalogue().codes.get(number) ?? findMade(number);
}

export const findProduct = (code: string): Product | undefined => find(code)?.product;

export const findCategory = (code: string): Category | undefined => catalogue().categories.get(code);

export const productsIn = (category: string): Product[] => findCategory(category)?.products ?? [];

/** Format of a product's pictures, set by its department. */
export const imageFormatOf = ({ categories }: Product): 'PORTRAIT' | 'SQUARE' =>
  findCategory(categories[0])?.imageFormat ?? 'PORTRAIT';

/** The size of an article. For gift cards it is the amount, which depends on the country. */
export const sizeText = ({ product, sku }: Found, country: CountryCode, language: Language): string =>
  (product.item === 'egiftcard' ? sku.prices?.[country].now.toString() : sku.size?.label[language]) ?? '';
