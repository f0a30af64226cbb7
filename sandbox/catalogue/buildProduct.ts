/*
 * Turns a handwritten recipe into a full product, filling gaps by rules that follow from the
 * shape, material or concept, or by a throw of the dice. Delivery is settled before the colours,
 * because the stock of large items is also kept by warehouse, and badges come after the discount,
 * rating and delivery they depend on. One Dice passes through all the helpers, so the order of
 * calls is part of the result: a draw that is added, moved or skipped can change everything drawn
 * after it.
 */
import { pictureName, type View, views } from '../pictures/pictureName';
import { badge, saleBadge } from './badges';
import { barcodeOf } from './barcodeOf';
import { brandsOf } from './brands';
import { type ColourKey, colours } from './colours';
import { concepts } from './concepts';
import { highlightsOf } from './highlights';
import { kinds } from './kinds';
import { dusted, materials, washedUp } from './materials';
import { warehouseCodes } from './places';
import { giftCardPrices, pricesFor } from './prices';
import type { Recipe } from './Recipe';
import { Dice, hash } from './random';
import { ratingOf, reviewsOf } from './reviews';
import { months, sizesFor, sizesOf, years } from './sizes';
import type { Badge, Colour, Delivery, Media, Product, Size, Sku, Text } from './types';

const text = ([en, ar]: [string, string]): Text => ({ en, ar });

/** Prints that a cloth always has. */
const ownPattern: Partial<Record<Recipe['shape'], Colour['pattern']>> = {
  jeans: 'twill',
  miniskirt: 'twill',
  sweater: 'knit',
  cardigan: 'knit',
};

/**
 * 'none' gives an empty list, which coloursOf turns into a single article without a size. Leaving
 * `sizes` out is different: then the shape and the category path decide. Plain strings become
 * their own label in both languages and rank by their position.
 */
function sizesIn({ sizes, shape, in: path }: Recipe): Size[] {
  if (sizes === 'none') return [];
  if (typeof sizes === 'string') return sizesOf(sizes);
  if (!sizes) return sizesFor(shape, path);
  return sizes.map(
    (size, rank): Size =>
      typeof size === 'string' ? { code: size, label: { en: size, ar: size }, system: 'alpha', rank } : size,
  );
}

/** Random stock: mostly plenty, sometimes little, now and then none. */
function someStock(dice: Dice): number {
  // One draw decides the case: about 6 in 100 articles have no stock, 14 have little and 80 have
  // plenty. Only the last two cases draw again for the number.
  const luck = dice.next();
  if (luck < 0.06) return 0;
  return luck < 0.2 ? dice.whole(1, 4) : dice.whole(6, 90);
}

const isGiftCard = ({ item }: Recipe): boolean => item === 'egiftcard';

function coloursOf(recipe: Recipe, base: number, dice: Dice, largeItem: boolean): Colour[] {
  const sizes = sizesIn(recipe);
  return recipe.colours.split(' ').map((word, c) => {
    const [ink, print] = word.split(':') as [ColourKey, Colour['pattern'] | undefined];
    // With base 123456, the third colour gets 12345630 and its second size 1234563002. Shades have
    // no size digits: the colour's id is the article's code.
    const id = `${base}${c + 1}0`;
    const pattern = print ?? ownPattern[recipe.shape] ?? 'plain';
    const sku = (size: Size | undefined, s: number): Sku | undefined => {
      // A missing row or number gives undefined, which means random stock, while a stated 0 stays
      // 0.
      const statedStock = typeof recipe.stock === 'number' ? recipe.stock : recipe.stock?.[c]?.[s];
      // Leaves before someStock is called, so a dropped pair takes no draw. Codes count positions
      // in the size list, so the pair leaves a gap and later sizes keep their codes.
      if (statedStock === null) return undefined;
      const code = recipe.shades ? id : `${id}${String(s + 1).padStart(2, '0')}`;
      const stock = statedStock ?? someStock(dice);
      const cost = recipe.sizePrices?.[s];
      return {
        sku: code,
        barcode: barcodeOf(code),
        size,
        stock,
        warehouses: largeItem
          ? Object.fromEntries(
              warehouseCodes.map((place) => [
                place,
                recipe.warehouses ? (recipe.warehouses[place] ?? 0) : stock,
              ]),
            )
          : undefined,
        prices:
          cost === undefined
            ? undefined
            : isGiftCard(recipe)
              ? giftCardPrices(cost)
              : pricesFor(cost, recipe.discount),
      };
    };
    const colourName = recipe.colourNames?.[c];
    return {
      id: recipe.extended ? `${id}EXTD` : id,
      ink,
      pattern,
      name: colourName ? text(colourName) : colours[ink].name,
      family: colours[ink].family,
      skus: (sizes.length ? sizes.map(sku) : [sku(undefined, 0)]).filter((entry) => entry !== undefined),
      media: mediaOf(recipe, { ink, pattern }),
    };
  });
}

/**
 * Views are used in turn and start again when a recipe lists more media than there are views.
 */
function mediaOf({ media, shape }: Recipe, look: Pick<Colour, 'ink' | 'pattern'>): Media[] {
  const types = media ?? views.map(() => 'image' as const);
  return types.map((type, i) => ({
    type,
    picture: pictureName({ shape }, look, views[i % views.length] as View),
  }));
}

function badgesOf(
  recipe: Recipe,
  dice: Dice,
  discount: number,
  addedDaysAgo: number,
  count: number,
  isFromStore: boolean,
): Badge[] {
  const list: Badge[] = [];
  // A product has one of these at most: added 10 days ago with 200 ratings, it is new and not a
  // best seller.
  if (addedDaysAgo <= 14) list.push(badge('new'));
  else if (count > 120) list.push(badge('bestseller'));
  if (discount) list.push(saleBadge(discount));
  if (recipe.material === 'organic') list.push(badge('organic'));
  else if (dice.chance(0.08)) list.push(badge('exclusive'));
  // The draw stands first so that it is made for goods from a store and others alike. Swapped, the
  // two tests would shift the later draws for age and warranty.
  if (dice.chance(0.1) && isFromStore) list.push(badge('express'));
  return list;
}

const toyAges = [months('0-6'), months('6-12'), years('1-3'), years('3-5'), years('5-8')];

/** How a product is delivered: by courier, unless it is large, digital or sent by its seller. */
function deliveryOf(recipe: Recipe, dice: Dice): Delivery {
  const { group } = kinds[recipe.shape];
  const heavy = ['fridge', 'washer', 'aircon', 'tv'].includes(recipe.shape);
  // The recipe's own answers for `largeItem` and `virtual` are read here and not just in the
  // spread at the end, because other facts follow from them, such as the threshold and whether
  // goods can be returned.
  const largeItem = recipe.delivery?.largeItem ?? (group === 'furniture' || heavy);
  const virtual = recipe.delivery?.virtual ?? recipe.shape === 'giftcard';
  const free = !largeItem && !virtual;
  const storeFulfilled = free && dice.chance(0.3);
  return {
    largeItem,
    virtual,
    storeFulfilled,
    clickAndCollect: !virtual && dice.chance(0.85),
    pickUpOnly: false,
    returnable: !virtual && group !== 'beauty',
    international: free && group !== 'electronics' && dice.chance(0.6) && !storeFulfilled,
    cashOnDelivery: !virtual && recipe.price < 3000,
    threshold: largeItem ? 3 : 10,
    preOrderDays: 0,
    ...recipe.delivery,
  };
}

/**
 * Six of the ten entries are zero, so about six in ten products without a stated discount have
 * none.
 */
const discounts = [0, 0, 0, 0, 0, 0, 5, 15, 25, 30];

/** Six digits made from the name, so that new rows never change the codes of other products. */
export const baseNumber = (recipe: Recipe) =>
  100_000 + (hash(`${recipe.concept}/${recipe.name[0]}`) % 900_000);

/**
 * Every id and article code starts with `base`, so the caller has to give each product a number of
 * its own.
 */
export function buildProduct(recipe: Recipe, base: number): Product {
  const { concept, shape, material } = recipe;
  const dice = new Dice(`${concept}/${recipe.name[0]}`);
  const { group, type, opening } = kinds[shape];
  const prefix = concepts[concept].prefix;
  // A path 'a-b-c' becomes three categories, from the widest down: 'a', 'a-b' and 'a-b-c', each
  // behind the concept's prefix.
  const steps = recipe.in.split('-');
  // A stated 0 counts as an answer: it means no reduction and takes no draw.
  const discount = recipe.discount ?? dice.pick(discounts);
  const addedDaysAgo = recipe.addedDaysAgo ?? (dice.chance(0.25) ? dice.whole(0, 30) : dice.whole(31, 420));
  const rating = ratingOf(
    dice,
    recipe.reviewCount ?? (dice.chance(0.15) ? 0 : dice.whole(1, 240)),
    3.9 + dice.next() * 0.8,
  );
  const delivery = deliveryOf(recipe, dice);
  const ownBrands = brandsOf(concept);
  // A name that starts with one of the concept's labels settles the brand, so a product called
  // after Aurvio can't be drawn as a Kelvora. A `brand` in the recipe still wins below, but by
  // then this draw may have been made.
  const brand = ownBrands.find(({ name }) => recipe.name[0].startsWith(name.en)) ?? dice.pick(ownBrands);
  const range = coloursOf(recipe, base, dice, delivery.largeItem);
  // The first article found speaks for all of them, so sizes of different systems in one recipe
  // would be described by the first.
  const sizeSystem = range.flatMap(({ skus }) => skus)[0]?.size?.system ?? 'one';
  const sized = sizeSystem !== 'one';
  // With just one article there is nothing to choose: `choices` stays empty and the type is
  // 'STANDARD', unless the recipe says otherwise or has parts.
  const single = range.length === 1 && range[0].skus.length === 1;
  // Colours count from 10, so the ending 00 is free for the product itself.
  const id = `${base}00`;
  const materialFacts = materials[material];
  return {
    id,
    concept,
    shape,
    type: recipe.type ?? (recipe.parts ? 'BUNDLE' : single ? 'STANDARD' : 'VARIANT_BASED'),
    item: recipe.item ?? 'product',
    choices:
      recipe.choices ??
      (single ? [] : sized ? ['Color', sizeSystem === 'storage' ? 'Capacity' : 'Size'] : ['Color']),
    name: text(recipe.name),
    typeName: recipe.typeName ?? type,
    brand: ownBrands.find(({ code }) => code === recipe.brand) ?? brand,
    description: recipe.description ?? {
      en: `${opening.en} ${materialFacts.sentence.en}`,
      ar: `${opening.ar} ${materialFacts.sentence.ar}`,
    },
    highlights: recipe.highlights ?? highlightsOf(shape),
    material: materialFacts.name,
    care: group !== 'kitchen' && washedUp.includes(material) ? dusted : materialFacts.care,
    categories: steps.map((_, i) => prefix + steps.slice(0, i + 1).join('-')),
    colours: range,
    prices: {
      ...pricesFor(recipe.price, discount, recipe.employeePrice ?? dice.chance(0.4)),
      ...(isGiftCard(recipe) && giftCardPrices(recipe.price)),
      ...recipe.prices,
    },
    discount,
    countries: concepts[concept].countries,
    rating,
    reviews: reviewsOf(dice, id, group, rating, recipe.reviewCount),
    badges:
      recipe.badges ?? badgesOf(recipe, dice, discount, addedDaysAgo, rating.count, delivery.storeFulfilled),
    addedDaysAgo,
    age: recipe.age ?? (group === 'toys' ? dice.pick(toyAges) : undefined),
    delivery,
    flashSale: recipe.flashSale,
    offers: recipe.offers ?? [],
    references: [],
    sponsored: recipe.sponsored ?? false,
    discontinued: recipe.discontinued ?? false,
    soldInParts: recipe.soldInParts ?? false,
    instalments: recipe.instalments ?? (recipe.price >= 200 && !delivery.virtual),
    liveStock: recipe.liveStock ?? 'off',
    sizeGuide: sized && (group === 'clothing' || group === 'shoes') ? `${prefix}${sizeSystem}` : '',
    warrantyYears: recipe.warrantyYears ?? (group === 'electronics' ? dice.pick([1, 2]) : 0),
  };
}
