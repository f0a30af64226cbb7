/*
 * Turns catalogue products into the descriptive parts of answers: facts, covers, features and
 * offer messages, in the language of the Shop. articleFacts looks at one colour and sku,
 * productFacts at the product as a whole; productRecord spreads both into one object, so their
 * keys must stay distinct. coverKey and coversOf both build keys through choiceKeyOf, so that a
 * cover can be matched with the choice offered for it. Several values that do not apply are left
 * undefined, which JSON omits.
 */
import { find, findCategory } from '../../catalogue/catalogue';
import { measuresIn } from '../../catalogue/measures';
import { hasMembers } from '../../catalogue/prices';
import { specificationOf } from '../../catalogue/specification';
import type { Colour, Product, Sku } from '../../catalogue/types';
import { tagsOf } from '../search/hits';
import { money, ownSku, priceInfoOf, priceOf, type Shop } from './productsShop';

/** Specification and description of one article. */
export function articleFacts(product: Product, colour: Colour, sku: Sku | undefined, shop: Shop) {
  const { language } = shop;
  // Without a sku, priceOf takes the prices of the product as a whole. An employee price of 0
  // counts as none, and crestlePriceInfo is then left out.
  const { employee } = priceOf(product, shop, sku);
  return {
    description: `<p>${product.description[language]}</p>`,
    productAttributeDetails: specificationOf(product, colour, sku).map(({ key, title, style, facts }) => ({
      groupName: key,
      groupDisplayName: title[language],
      style,
      attributeDetails: Object.fromEntries(
        facts.map((fact) => [fact.key, { nameLabel: fact.name[language], value: fact.value[language] }]),
      ),
    })),
    crestlePriceInfo: hasMembers(product) && employee > 0 ? money(employee, shop) : undefined,
  };
}

/**
 * A virtual product is not flagged, even if cash on delivery is ruled out for it. In the second
 * form productRecord puts this flag among its attributes, and productFacts omits
 * codCategoryRestricted.
 */
export const isBarredFromCash = ({ delivery }: Product): boolean =>
  !delivery.cashOnDelivery && !delivery.virtual;

/** Facts about a product in all its colours. */
export function productFacts(product: Product, { language, isSecondForm }: Shop) {
  const measures = product.delivery.largeItem ? measuresIn(product.shape, language) : [];
  const { delivery, warrantyYears, care, brand, categories } = product;
  const { vendor } = delivery;
  // Large goods without a warranty count as coming in pieces, and assembly is provided only if
  // they have no vendor. A large item with a warranty of 2 years therefore has assemblyProvided
  // false.
  const isInPieces = delivery.largeItem && warrantyYears === 0;
  // These are taken by position, so an unknown code must leave a gap: if the second category is
  // not found, conceptDepartment is undefined and conceptClass still holds the third. The names
  // are English in both languages.
  const [conceptGroup, conceptDepartment, conceptClass] = categories.map(
    (code) => findCategory(code)?.name.en,
  );
  return {
    brand: { displayValue: brand.name[language] },
    breadcrumbs: categories.slice(0, 3).flatMap((code) => {
      // Here an unknown category is skipped, so the trail closes up without a gap.
      const category = findCategory(code);
      return category ? [{ id: code, label: category.name[language], uri: `/c/${code}` }] : [];
    }),
    parentCategories: categories,
    conceptGroup,
    conceptDepartment,
    conceptClass,
    type: product.shape,
    careInstructions: delivery.virtual ? [] : care.map((each) => ({ url: '', value: each[language] })),
    productDimensionDetails:
      measures.length > 0
        ? `<ul>${measures.map(([name, value]) => `<li><span>${name}</span> ${value}</li>`).join('')}</ul>`
        : undefined,
    returnable: delivery.returnable,
    vendorSourced: vendor !== undefined,
    vendorRef: vendor?.code,
    vendorName: vendor?.name || undefined,
    vendorType: vendor?.type,
    codCategoryRestricted: isSecondForm ? undefined : isBarredFromCash(product),
    ProductUSPMessage: {
      assemblyProvided: isInPieces && !vendor,
      warranty: warrantyYears > 0 ? warrantyText(warrantyYears, language) : '',
    },
    // Makers of devices write pages about them.
    dynamicContentSupplier: warrantyYears > 0 ? 'FLEXMEDIA' : undefined,
    advancedTags: tagsOf(product, language).map(({ code, name, badgeMessage, searchableByName }) => ({
      code,
      name,
      badgeMessage,
      searchableByName,
    })),
  };
}

const warrantyText = (years: number, language: Shop['language']): string => {
  // One and two years have words of their own, found by index; from 3 on the lookup gives
  // undefined and the number is written out. Index 0 is a filler, since productFacts asks only for
  // more than 0 years.
  if (language === 'ar') return ['', 'سنة واحدة', 'سنتان'][years] ?? `${years} سنوات`;
  return years === 1 ? '1 year' : `${years} years`;
};

/**
 * coverKey takes the kinds listed here for covers, while coversOf names the two itself, so a
 * further kind has to be added in both places.
 */
const KINDS = {
  WARRANTY: { en: 'Extended warranty', ar: 'ضمان ممتد' },
  CARE_PLAN: { en: 'Voltari care', ar: 'عناية فولتاري' },
} as const;

/**
 * Kind WARRANTY and cover 77 give "WARRANTY_77".
 */
const choiceKeyOf = (kind: string, cover: string): string => `${kind}_${cover}`;

/** Key of the product's choice that a warranty or care plan belongs to. */
export const coverKey = ({ references }: Product, cover: string): string | undefined =>
  references
    .filter(({ kind, products }) => kind in KINDS && products.includes(cover))
    .map(({ kind }) => choiceKeyOf(kind, cover))[0];

/** Highest price of a cover, as a part of the product's price. */
const WORTH = 8;

/** Warranties and care plans. Long ones are only sold with expensive products. */
export const coversOf = (product: Product, shop: Shop) =>
  product.references.flatMap(({ kind, products }) => {
    if (kind !== 'WARRANTY' && kind !== 'CARE_PLAN') return [];
    return products.flatMap((id) => {
      const cover = find(id)?.product;
      if (!cover) return [];
      const { now } = priceOf(cover, shop);
      // An article is listed from eight times the cover's price: with a cover at 50, one at 400 is
      // in and one at 399 is out. The ids later get the V prefix that variantOf uses, so that they
      // match the record's variants.
      const covered = product.colours
        .flatMap(({ skus }) => skus)
        .filter((sku) => priceOf(product, shop, sku).now >= now * WORTH);
      return [
        {
          id: `${product.id}-${id}`,
          label: KINDS[kind][shop.language],
          type: 'ITEM_CHOICE',
          itemChoice: {
            choiceKey: choiceKeyOf(kind, id),
            ...(product.type === 'VARIANT_BASED' && { variantIds: covered.map(({ sku }) => `V${sku}`) }),
            specificItemChoice: {
              product: {
                id,
                sku: ownSku(cover),
                name: cover.name[shop.language],
                priceInfo: priceInfoOf(cover, shop),
              },
            },
            priceInfo: { price: money(now, shop) },
          },
        },
      ];
    });
  });

/** Messages beside a line of the basket, about the advantage of buying more. */
export const lineMessagesOf = (product: Product, shop: Shop) =>
  messagesOf({ ...product, offers: product.offers.filter(({ kind }) => kind === 'promotion') }, shop);

/** Messages about a product's offers, the most important one first. */
/** Advantages in words. Furniture also has its material, with a picture of its maker. */
export const featuresOf = (
  { highlights, delivery, material, colours }: Product,
  { language, address }: Shop,
) => [
  ...highlights.map((highlight) => ({
    description: highlight[language],
  })),
  ...(delivery.largeItem
    ? [
        {
          title: material[language],
          imageData: colours[0].media
            .filter(({ type }) => type !== 'video')
            .slice(-1)
            .map(({ picture }) => ({ url: address(picture, 1200, 900) })),
        },
      ]
    : []),
];

/**
 * Priority is the place among the offers passed in. lineMessagesOf filters them first, so a
 * promotion behind a cashback offer has priority 2 among the product's messages and 1 beside the
 * basket line. The ampersand is escaped because the text is HTML.
 */
export const messagesOf = ({ offers }: Product, { language }: Shop) =>
  offers.map(({ kind, title, category }, priority) => ({
    priority: priority + 1,
    text: `<p><b>${title[language].replaceAll('&', '&amp;')}</b></p>`,
    displayHint: kind === 'cashback' ? 'Cashback' : { en: 'Offer', ar: 'عرض' }[language],
    link: category ? `/c/${category}` : '',
  }));
