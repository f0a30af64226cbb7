/*
 * Builds the full record of a product, with its options, variants, pictures and references, and a
 * shorter list of references. productRecord gathers the parts: optionsOf lists the values that can
 * be chosen, and variantOf gives each article its values under the same names. Prices and wording
 * come from the neighbouring helpers, by the Shop that is handed through. A product needs at least
 * one colour, since the first stands for the whole; that colour may be without articles.
 */
import { find } from '../../catalogue/catalogue';
import type { Colour, Language, Product, Sku } from '../../catalogue/types';
import { mediumAddress } from '../../pictures/mediumAddress';
import { swatchName } from '../../pictures/pictureName';
import { articleFacts, coversOf, isBarredFromCash, productFacts } from './productsFacts';
import { money, ownSku, priceInfoOf, priceOf, type Shop } from './productsShop';

type Choice = Product['choices'][number];

/**
 * These two draw their values from the product's colours; the other choices draw them from the
 * sizes of its articles.
 */
const isOfColours = (choice: Choice): boolean => choice === 'Color' || choice === 'Theme';

/** The size in "32 Long", or the length if that is a choice of its own. */
function partOf(size: string, choice: Choice, { choices }: Product): string {
  if (!choices.includes('Length')) return size;
  // Expects one space between the parts: "32 Long" gives "32" for Size and "Long" for Length.
  // Codes and labels are both split this way.
  const [girth, length] = size.split(' ');
  return choice === 'Length' ? length : girth;
}

/** Several articles may share a value, which is then listed once. */
const valuesOf = (product: Product, choice: Choice, language: Language) => [
  ...new Map(
    product.colours.flatMap(({ skus }) =>
      skus.flatMap(({ size }) => {
        if (!size) return [];
        const value = partOf(size.code, choice, product);
        const label = partOf(size.label[language], choice, product);
        // A repeated value keeps its first place in the Map but takes the later entry: "32 Short"
        // with rank 0 and then "32 Long" with rank 1 give one "32" with displayOrder 2.
        return [[value, { value, label, displayOrder: size.rank + 1 }] as const];
      }),
    ),
  ).values(),
];

/**
 * Names both the option and the key in a variant's optionValues, which have to agree: "Color", or
 * "color" in the second form.
 */
const nameOf = (choice: Choice, { isSecondForm }: Shop): string =>
  isSecondForm ? choice.toLowerCase() : choice;

function optionsOf(product: Product, shop: Shop) {
  const { language } = shop;
  // The Record type asks for every Choice, so a new one does not compile until both languages have
  // a label for it.
  const labels: Record<Choice, string> =
    language === 'ar'
      ? {
          Color: 'اللون',
          Size: 'المقاس',
          Length: 'الطول',
          Theme: 'التصميم',
          Amount: 'القيمة',
          Capacity: 'السعة',
        }
      : {
          Color: 'Colour',
          Size: 'Size',
          Length: 'Length',
          Theme: 'Design',
          Amount: 'Value',
          Capacity: 'Capacity',
        };
  // Ids count from 1 in the order of the choices: product 700 with Color and Size gets 700-1 and
  // 700-2.
  return product.choices.map((choice, place) => ({
    id: `${product.id}-${place + 1}`,
    label: labels[choice],
    type: 'VARIANT_DISTINGUISHING',
    attributeChoice: {
      attributeName: nameOf(choice, shop),
      type: isOfColours(choice) ? 'COLOR' : 'SIZE',
      allowedValues: isOfColours(choice)
        ? product.colours.map(({ id, name }, at) => ({
            value: id,
            label: name[language],
            displayOrder: at + 1,
          }))
        : valuesOf(product, choice, language),
    },
  }));
}

function variantOf(product: Product, colour: Colour, sku: Sku, shop: Shop) {
  // Passing the sku makes the article's own prices win over those of the product, so variants can
  // differ in price.
  const price = priceOf(product, shop, sku);
  return {
    id: `V${sku.sku}`,
    sku: sku.sku,
    name: product.name[shop.language],
    uri: `/p/${colour.id}`,
    optionValues: Object.fromEntries(
      product.choices.map((choice) => [
        nameOf(choice, shop),
        isOfColours(choice) ? colour.id : partOf(sku.size?.code ?? '', choice, product),
      ]),
    ),
    priceInfo: { price: money(price.now, shop) },
    defaultPrice: money(price.was, shop),
    ...articleFacts(product, colour, sku, shop),
  };
}

/** The first tag of a picture describes it. */
const tagsOf = ({ choices }: Product, { id }: Colour) => [
  `${choices.find(isOfColours) ?? 'Color'}:${id}`.toLowerCase(),
];

/**
 * Media come before swatches, and productRecord takes the first entry as primaryAsset. A swatch is
 * therefore the main picture only when no colour has media.
 */
const assetsOf = (product: Product, { address }: Shop) => [
  ...product.colours.flatMap((colour) =>
    colour.media.map((medium) => {
      const type = medium.type === 'video' ? 'VIDEO' : 'IMAGE';
      const url = mediumAddress(medium, product, address);
      return { type, url, contentUrl: url, tags: tagsOf(product, colour) };
    }),
  ),
  ...product.colours.map((colour) => {
    const url = address(swatchName(colour));
    return { type: 'SWATCH', url, contentUrl: url, tags: tagsOf(product, colour) };
  }),
];

/**
 * Several references of one kind are joined into one list, and ids that find nothing are dropped.
 */
const referencesOf = (product: Product, kind: string): Product[] =>
  product.references
    .filter((reference) => reference.kind === kind)
    .flatMap(({ products }) => products.flatMap((id) => find(id)?.product ?? []));

/** "Kilim Rug 160 × 230" is the same rug in another size. */
const sizeInName = (name: string): string => /\d+ × \d+$/.exec(name)?.[0] ?? name;

/** Other sizes that are separate products, by colour. */
function sizeReferencesOf(product: Product) {
  const others = referencesOf(product, 'SIZE_VARIANT');
  // Without this the answer would hold a key with an empty list for each colour.
  if (others.length === 0) return {};
  // Each colour gets the same other products; colorCode is this product's colour and is not looked
  // up in the other one.
  return Object.fromEntries(
    product.colours.map(({ id }) => [
      id,
      others.map((other) => ({
        sourceProduct: ownSku(other),
        colorCode: id,
        sku: ownSku(other),
        size: { en: sizeInName(other.name.en), ar: sizeInName(other.name.ar) },
      })),
    ]),
  );
}

function inventoryTypeOf({ item, delivery }: Product) {
  // Tested first, so an item of this kind is VIRTUAL whatever its delivery says.
  if (item === 'egiftcard') return 'VIRTUAL';
  return delivery.largeItem ? 'CONCEPT_DELIVERY' : 'PHYSICAL';
}

/** A product as the browse service describes it. */
export function productRecord(product: Product, shop: Shop) {
  const { language } = shop;
  const assets = assetsOf(product, shop);
  // The uri comes from the English name in both languages: "Kilim Rug 160 × 230" becomes
  // /kilim-rug-160-230. The attributes for pickup, standard delivery and pre-order appear only
  // where a product departs from the usual, so in the first form the object can be empty.
  return {
    id: product.id,
    sku: ownSku(product),
    name: product.name[language],
    uri: `/${product.name.en.toLowerCase().replace(/[^a-z0-9]+/g, '-')}`,
    productType: product.type,
    inventoryType: inventoryTypeOf(product),
    skuList: product.colours.flatMap(({ skus }) => skus.map(({ sku }) => sku)),
    options: [...optionsOf(product, shop), ...coversOf(product, shop)],
    variants:
      product.type === 'VARIANT_BASED'
        ? product.colours.flatMap((colour) => colour.skus.map((sku) => variantOf(product, colour, sku, shop)))
        : [],
    includedProducts: product.package?.parts.flatMap(({ product: id, quantity }) => {
      const part = find(id);
      if (!part) return [];
      // A part with variants means one certain article, so it goes by that article's sku under the
      // key variant; other parts go by ownSku under product.
      const isVariant = part.product.type === 'VARIANT_BASED';
      const member = { sku: isVariant ? part.sku.sku : ownSku(part.product) };
      return [
        { type: isVariant ? 'VARIANT' : 'STANDARD', quantity, [isVariant ? 'variant' : 'product']: member },
      ];
    }),
    referenceProductsDetails: sizeReferencesOf(product),
    primaryAsset: assets[0],
    assets,
    priceInfo: priceInfoOf(product, shop),
    ...articleFacts(product, product.colours[0], product.colours[0].skus[0], shop),
    ...productFacts(product, shop),
    attributes: {
      ...(!product.delivery.clickAndCollect && { eligibleForPickup: { value: false } }),
      ...(product.delivery.pickUpOnly && { eligibleForStandard: { value: false } }),
      ...(product.delivery.preOrderDays > 0 && { isPreOrder: { value: 'true' } }),
      ...(shop.isSecondForm && { codCategoryRestrictedItem: isBarredFromCash(product) }),
    },
    externalId: product.colours[0].skus[0]?.barcode,
    sizeGuideTemplateId: product.sizeGuide,
    conceptDelivery: product.delivery.largeItem,
  };
}

/**
 * This order is the order of the answer, whatever the order in the product.
 */
const REFERENCED = ['COMPLETE_THE_COLLECTION', 'PLUS_SIZE', 'REGULAR_SIZE'];

/** References by article, because the search index has no whole products. */
export const referenceList = (product: Product) =>
  REFERENCED.flatMap((type) =>
    referencesOf(product, type).map(({ id, colours }) => ({ type, sku: colours[0].skus[0]?.sku ?? id })),
  );
