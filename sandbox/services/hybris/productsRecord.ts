/*
 * Writes catalogue products as the records that the product routes answer with. The static part
 * holds names, pictures and reviews, the dynamic part holds price, stock and offers, and the
 * record of a variant joins the static part with the price and stock of one colour. That variant
 * record is used again inside the dynamic part and for related products. Everything is worked out
 * anew on each call from the catalogue and from the lookups that the place brings along. Several
 * records spread one piece over another, so the order of the spreads decides which value stays.
 */
import { catalogue, find, hybrisCode, imageFormatOf } from '../../catalogue/catalogue';
import type { CountryCode } from '../../catalogue/concepts';
import { concepts } from '../../catalogue/concepts';
import { countries } from '../../catalogue/countries';
import type {
  Badge,
  Colour,
  Language,
  Product,
  Rating,
  ReferenceKind,
  Review,
  Sku,
} from '../../catalogue/types';
import { promiseFor } from '../../delivery/promise';
import { pointsFor } from '../../loyalty/points';
import { pagesAt } from '../../pages/address';
import { mediumAddress } from '../../pictures/mediumAddress';
import { swatchName } from '../../pictures/pictureName';
import type { PictureAddress } from '../search/hits';
import { estimateRecord } from './estimateRecord';
import { instalmentsOf, liveStockOf, sellingFacts } from './productsFacts';

/** The shop, language and shopper that a record is written for. */
export interface Place {
  country: CountryCode;
  language: Language;
  /**
   * Called with a picture's name, a width and a height, and gives the address to load it from.
   */
  address: PictureAddress;
  origin: string;
  /**
   * Picks between two shapes of the answers: some keys change their names, and the dynamic part
   * leaves out what the static one has said.
   */
  isSecondForm: boolean;
  /** The article that the call names. */
  asked?: string;
  /**
   * Pieces of one size. Zero means sold out here, and the stock of a colour is the sum over its
   * sizes.
   */
  stockOf: (sku: string) => number;
  warehousesOf: (sku: string) => Record<string, number>;
  reviewsOf: (product: Product) => Review[];
  ratingOf: (product: Product) => Rating;
}

const POSITIONS = { topLeft: '1', topRight: '2', bottomLeft: '3', bottomRight: '4' } as const;

/**
 * Format and width of each copy of a picture. The height follows from the listing format: at 800
 * wide, a portrait picture is 1080 high and a square one 800.
 */
const RENDITIONS = [
  ['qrtProduct', 800],
  ['qrtRetinaProduct', 1200],
  ['qrtZoom', 1200],
  ['baseImage', 1200],
] as const;

/** Picture height by the format of the product's listing. */
const HEIGHTS = { PORTRAIT: 1.35, SQUARE: 1 };

export const badgeRecord = (
  { code, style, title, corner, visible }: Badge,
  { language }: Pick<Place, 'language'>,
) => ({
  position: POSITIONS[corner],
  visible,
  badges: { code, cssStyle: style, title: title[language] },
});

/**
 * A video gives one entry with a thumbnail of fixed size, a picture one entry for each rendition.
 * The index is the place among all media, videos included.
 */
const galleryOf = (product: Product, { media }: Colour, { address }: Place) =>
  media.map((medium, index) => ({
    index,
    images:
      medium.type === 'video'
        ? [
            {
              format: 'VIDEO',
              url: mediumAddress(medium, product, address),
              thumbnail: address(medium.picture, 120, 180),
            },
          ]
        : RENDITIONS.map(([format, width]) => ({
            format,
            url: address(medium.picture, width, width * HEIGHTS[imageFormatOf(product)]),
          })),
  }));

/** Furniture is explained by a picture of its maker. */
const featuresOf = ({ delivery }: Product, { media }: Colour, { address }: Place) =>
  media
    .filter(({ type }) => type !== 'video' && delivery.largeItem)
    .slice(-1)
    .map(({ picture }) => ({ value: { url: address(picture, 1200, 900) } }));

/**
 * The value stays a number to count with, while the text always shows the decimals of the country:
 * with AED and two decimals, 49.5 reads "AED 49.50".
 */
const priceRecord = (value: number, { country }: Place) => {
  const { currency, decimals } = countries[country];
  return {
    currencyIso: currency,
    formattedValue: `${currency} ${value.toFixed(decimals)}`,
    value,
  };
};

/**
 * Without a sku, or for a sku that has no prices of its own, the product's prices apply. The price
 * to pay is under price and the former one under basePrice. An employee price of 0 means there is
 * none, so the separate record is left out, though the field inside price still says 0.
 */
function pricesOf(product: Product, place: Place, sku?: Sku) {
  const { now, was, employee } = (sku?.prices ?? product.prices)[place.country];
  return {
    price: { ...priceRecord(now, place), wasPrice: was, employeePrice: employee },
    basePrice: priceRecord(was, place),
    ...(employee > 0 && { employeePrice: priceRecord(employee, place) }),
  };
}

/** Nobody counts the pieces that a seller sends. */
const stockRecord = (stockLevel: number, { delivery }: Product) => ({
  ...((stockLevel === 0 || delivery.vendor?.type !== 'DROPSHIP') && { stockLevel }),
  isOutOfStock: stockLevel === 0,
  stockLevelStatus: stockLevel === 0 ? 'outOfStock' : 'inStock',
});

/**
 * A colour is sold out only when all its sizes are: sizes with 3, 0 and 2 pieces make 5, which is
 * in stock.
 */
const stockOfColour = ({ skus }: Colour, { stockOf }: Place): number =>
  skus.reduce((sum, { sku }) => sum + stockOf(sku), 0);

/** The first size in stock, or the first of all. */
const chosenSku = ({ skus }: Colour, { stockOf }: Place): Sku =>
  skus.find(({ sku }) => stockOf(sku) > 0) ?? skus[0];

/** Sizes of a colour. Of several, only the one that the call names is selected. */
const sizesOf = (product: Product, colour: Colour, place: Place, hasStock: boolean) =>
  colour.skus
    .filter(({ size }) => size)
    .map((sku, _, all) => ({
      code: hybrisCode(product, sku.sku),
      size: sku.size?.label[place.language],
      isSelected: all.length === 1 || hybrisCode(product, sku.sku) === place.asked,
      ...(hasStock && { stock: stockRecord(place.stockOf(sku.sku), product) }),
    }));

/**
 * The chosen colour is recognised by identity, so callers must pass the object from the catalogue
 * and not a copy. The static part asks for no stock here and the dynamic part does, which keeps
 * changing numbers out of the static answer.
 */
const coloursOf = (product: Product, chosen: Colour, place: Place, hasStock: boolean) =>
  product.colours.map((colour) => ({
    code: hybrisCode(product, colour.id),
    color: colour.name[place.language],
    colorEn: colour.name.en,
    colorImageUrl: place.address(swatchName(colour), 120, 120),
    isSelected: colour === chosen,
    ...(hasStock && { stock: stockRecord(stockOfColour(colour, place), product) }),
    variants: sizesOf(product, colour, place, hasStock),
  }));

/**
 * Only these kinds count as other sizes. COMPLETE_THE_COLLECTION is absent because lookRecord
 * handles it.
 */
const RELATIONS: Partial<Record<ReferenceKind, string>> = {
  PLUS_SIZE: 'PLUS_SIZE',
  REGULAR_SIZE: 'REGULAR_SIZE',
  SIZE_VARIANT: 'VARIANTS',
};

/** The same article in other sizes, each a product of its own. */
const otherSizesOf = ({ references }: Product, { language }: Place) =>
  references.flatMap(({ kind, products }) => {
    const referenceType = RELATIONS[kind];
    return products.flatMap((id) => {
      // A kind without an entry in RELATIONS gives undefined here, so its products are skipped
      // like those the catalogue does not find.
      const other = referenceType && find(id)?.product;
      if (!other) return [];
      // The reference names a product but no colour, so its first colour stands for it.
      const target = { code: hybrisCode(other, other.colours[0].id), name: other.name[language] };
      return [{ referenceType, target }];
    });
  });

/**
 * Ranks a category for sorting. The first category counts as the department, and codes that begin
 * with it rank by length: for the department women, women-shoes gets 11, women 5 and a collection
 * called sale 0.
 */
const depthIn = ({ categories: [department] }: Product, code: string): number =>
  code.startsWith(department) ? code.length : 0;

/** Categories with their path: "/Women/Shoes/c/women-shoes". The product's own comes first, collections last. */
export function categoriesOf(product: Product, language: Language) {
  // Ids that the catalogue does not know are left out. The result is a new list, so sorting it
  // below leaves the product's own categories as they are.
  const records = product.categories.flatMap((id) => {
    const category = catalogue().categories.get(id);
    if (!category) return [];
    const names = [category.name[language]];
    // Climbs from the category to its topmost parent and puts each name in front, so the path
    // reads from the top down. A parent missing from the catalogue adds an empty name and ends the
    // climb.
    for (let above = category.parent; above; above = catalogue().categories.get(above)?.parent) {
      names.unshift(catalogue().categories.get(above)?.name[language] ?? '');
    }
    // Names are encoded one by one, so a slash within a name cannot split the path: "Bed & Bath"
    // becomes "Bed%20%26%20Bath".
    const url = `/${names.map(encodeURIComponent).join('/')}/c/${id}`;
    return [{ code: id, name: category.name[language], url }];
  });
  return records.sort((one, other) => depthIn(product, other.code) - depthIn(product, one.code));
}

/** Names, pictures and words: the same for everybody, all day. */
export function staticPart(product: Product, colour: Colour, place: Place) {
  const { language } = place;
  const code = hybrisCode(product, colour.id);
  const { concept, brand, delivery } = product;
  // The stars are read by position: the first number is the count of one-star reviews and ends up
  // in oneStartRatingCount.
  const rating = place.ratingOf(product);
  // Deepest category first, which is why the first entry alone serves as pdpCategories. The
  // breadcrumb needs the opposite order and reverses a copy, because reverse() would also turn the
  // list under categories.
  const categories = categoriesOf(product, language);
  // Review dates are counted back from now, so daysAgo 3 shows the date three days before the
  // call. Arabic dates keep Latin digits. The total of votes on a review is the helpful and the
  // unhelpful ones together.
  return {
    code,
    baseProduct: hybrisCode(product, product.id),
    baseProductPK: product.id,
    colorVariantCode: code,
    name: product.name[language],
    url: `/p/${colour.id}`,
    productURL: `${pagesAt(place.origin)}/shop/${place.country}/${language}/p/${colour.id}`,
    color: colour.name[language],
    brand: { name: brand.name[language], code: brand.code },
    concept: { code: concept, name: concepts[concept].name[language] },
    categories,
    pdpCategories: categories.slice(0, 1).map((category) => ({
      code: category.code,
      imageFormat: imageFormatOf(product),
    })),
    breadcrumb: [...categories].reverse(),
    itemType: product.item,
    images: galleryOf(product, colour, place)[0]?.images.slice(0, 1) ?? [],
    galleryImages: galleryOf(product, colour, place),
    summary: product.description[language],
    description: product.description[language],
    featureModule: featuresOf(product, colour, place),
    keyBenefits: product.highlights.map((highlight) => highlight[language]),
    averageRating: rating.average,
    numberOfReviews: rating.count,
    reviewSummary: Object.fromEntries([
      ...['one', 'two', 'three', 'four', 'five'].map((star, at) => [
        `${star}StartRatingCount`,
        rating.stars[at],
      ]),
      ['totalReview', rating.count],
    ]),
    reviews: place
      .reviewsOf(product)
      .map(({ id, title, text, stars, author, daysAgo, helpful, notHelpful }) => ({
        id,
        headline: title,
        comment: text,
        rating: stars,
        principalName: author,
        displayDate: new Date(Date.now() - daysAgo * 86_400_000).toLocaleDateString(
          language === 'ar' ? 'ar-u-nu-latn' : 'en-GB',
          { day: 'numeric', month: 'short', year: 'numeric' },
        ),
        reviewUsefulCount: helpful,
        reviewTotalCount: helpful + notHelpful,
      })),
    sizeGuideCode: product.sizeGuide,
    conceptDelivery: delivery.largeItem,
    returnable: delivery.returnable,
    isClickCollectEligible: delivery.clickAndCollect,
    vendor: delivery.vendor ?? {},
    ...sellingFacts(product, place),
    [place.isSecondForm ? 'extendedProductReference' : 'extendedProductsReferences']: otherSizesOf(
      product,
      place,
    ),
    isPreCheckOutViewRequired: product.offers.some(({ kind }) => kind === 'crossSelling'),
    variants: coloursOf(product, colour, place, false),
  };
}

/** Heading of the benefits. */
export const groupedKeyBenefits = (product: Product, { language }: Place) => [
  {
    title: language === 'ar' ? 'المميزات' : 'Highlights',
    values: product.highlights.map((highlight) => highlight[language]),
  },
  { title: language === 'ar' ? 'الخامة' : 'Material', values: [product.material[language]] },
];

/**
 * In milliseconds, to turn the hours of a sale into times next to Date.now().
 */
const HOUR = 60 * 60 * 1000;

/**
 * Both hours count from now, and a start in the past is negative. With -2 and 5 the sale began two
 * hours ago and runs for five more; a start of 0 is already on, an end of 0 is over.
 */
const isOnFlashSale = ({ flashSale }: Product): boolean =>
  flashSale !== undefined && flashSale.startsInHours <= 0 && flashSale.endsInHours > 0;

/** Remaining time of a sale in milliseconds. */
const promotionTimer = (product: Product) =>
  isOnFlashSale(product)
    ? {
        showTimer: true,
        timerStartTime: Date.now() + product.flashSale!.startsInHours * HOUR,
        timerEndTime: Date.now() + product.flashSale!.endsInHours * HOUR,
      }
    : undefined;

/**
 * Uses the same test as the timer, so the offer and its countdown come and go together.
 */
const flashSaleOf = (product: Product, { language }: Place) =>
  product.flashSale && isOnFlashSale(product)
    ? [
        {
          code: 'flashSale',
          title: language === 'ar' ? 'عرض سريع' : 'Flash sale',
          promotionType: 'flashSale',
          flashSale: { flashSale: true, flashSaleQty: product.flashSale.remaining },
        },
      ]
    : [];

/**
 * The flash sale comes before the other offers. Only the kind promotion is renamed, others are
 * sent as they are. An offer without a category of its own links to the last category of the
 * product.
 */
export const promotionsOf = (product: Product, place: Place) => [
  ...flashSaleOf(product, place),
  ...product.offers.map(({ code, kind, title, invitation, category }) => ({
    code,
    title: title[place.language],
    ...(invitation && { couldFireMessages: [invitation[place.language]] }),
    promotionType: kind === 'promotion' ? 'POTENTIAL_PRODUCT_PROMOTION' : kind,
    browseUrl: `/search?q=allCategories:${category ?? product.categories.at(-1)}`,
  })),
];

/**
 * Turns the map into a list of pairs: { A: 3 } becomes one entry with key A and value 3.
 */
const warehouseStock = ({ sku }: Sku, place: Place) =>
  Object.entries(place.warehousesOf(sku)).map(([key, value]) => ({ key, value }));

/** A colour as a product of its own, with its sizes. */
export function variantRecord(product: Product, colour: Colour, place: Place) {
  // Price, instalments and warehouses must all come from this one size to agree with each other.
  // The stock below is that of the whole colour.
  const sku = chosenSku(colour, place);
  // The variants at the end replace those of the static part: here they are the sizes of this
  // colour, with stock, and no longer a list of colours.
  return {
    ...staticPart(product, colour, place),
    ...pricesOf(product, place, sku),
    ...instalmentsOf(product, sku, place),
    ...liveStockOf(product, place),
    stock: stockRecord(stockOfColour(colour, place), product),
    stockWarehouseDetails: warehouseStock(sku, place),
    purchasable: !product.discontinued && !product.soldInParts,
    badges: product.badges.map((entry) => badgeRecord(entry, place)),
    potentialPromotions: promotionsOf(product, place),
    variants: sizesOf(product, colour, place, true),
  };
}

/** A variant without the data that the static part has already. */
const shortVariant = ({ code, stock, variants }: ReturnType<typeof coloursOf>[number]) => ({
  code,
  stock,
  variants: variants.map((size) => ({ code: size.code, stock: size.stock })),
});

/** Price, stock and offers, as they are now and for this shopper. */
export function dynamicPart(product: Product, colour: Colour, place: Place) {
  // The delivery promise is made for the same size that the instalments and the warehouse stock
  // are taken from.
  const promise = promiseFor({ product, colour, sku: chosenSku(colour, place) }, place.language);
  const { threshold } = product.delivery;
  const variants = coloursOf(product, colour, place, true);
  // Prices are asked for without a size, so they are the product's own; in the first form
  // selectedVariant carries those of the chosen size. The second form instead shortens the
  // variants to codes and stock and adds the warehouses.
  return {
    ...pricesOf(product, place),
    ...instalmentsOf(product, chosenSku(colour, place), place),
    ...liveStockOf(product, place),
    promotionTimer: promotionTimer(product),
    stock: stockRecord(stockOfColour(colour, place), product),
    purchasable: !product.discontinued && !product.soldInParts,
    threshold,
    badges: product.badges.map((entry) => badgeRecord(entry, place)),
    potentialPromotions: promotionsOf(product, place),
    variants: place.isSecondForm ? variants.map(shortVariant) : variants,
    ...(place.isSecondForm
      ? { stockWarehouseDetails: warehouseStock(chosenSku(colour, place), place) }
      : { selectedVariant: variantRecord(product, colour, place) }),
    deliveryEstimateData: estimateRecord(promise),
  };
}

/**
 * Unlike the dynamic part, this goes by the exact size that the call named. The points are
 * reckoned from the same current price that pricesOf shows, so both have to pick the price table
 * in the same way.
 */
export const pricePromotionRecord = (product: Product, sku: Sku, place: Place) => ({
  ...pricesOf(product, place, sku),
  loyaltyPoints: pointsFor((sku.prices ?? product.prices)[place.country].now, place.country),
  potentialPromotions: promotionsOf(product, place),
  [place.isSecondForm ? 'promotionTimer' : 'productPromotionExpiryInfoData']: promotionTimer(product),
});

/** Products that go with one, or parts of a package. Each has its own page. */
export function lookRecord(product: Product, place: Place) {
  // Gives a list of one or none, so that flatMap drops ids the catalogue does not find. A related
  // product counts once, while a part of a package brings its quantity.
  const reference = (referenceType: string, title: string, id: string, quantity = 1) => {
    const article = find(id);
    if (!article) return [];
    // The plain id of the colour has to come after the spread, because the variant record already
    // has a colorVariantCode in the longer code of the back end.
    const target = {
      ...variantRecord(article.product, article.colour, place),
      colorVariantCode: article.colour.id,
    };
    return [{ referenceType, title, quantity, target }];
  };
  const title = product.concept === 'dovrin' ? 'View collection - عرض المجموعة' : 'View look - عرض الإطلالة';
  // Products of the collection come first, then the parts of the package, which have no title. A
  // product with neither gives an empty list.
  return {
    productReferences: [
      ...product.references
        .filter(({ kind }) => kind === 'COMPLETE_THE_COLLECTION')
        .flatMap(({ products }) => products)
        .flatMap((id) => reference('PERFECT_WITH', title, id)),
      ...(product.package?.parts ?? []).flatMap(({ product: id, quantity }) =>
        reference('PACKAGE', '', id, quantity),
      ),
    ],
  };
}
