/** Entries as the product index hands them out. Both back ends write their own keys into the same record. */

import { partOfSet } from '../../cart/productSets';
import { catalogue, imageFormatOf } from '../../catalogue/catalogue';
import { concepts } from '../../catalogue/concepts';
import type { Badge, Colour, Language, Product, Sku, Text } from '../../catalogue/types';
import { mediumAddress } from '../../pictures/mediumAddress';
import { pictureName, swatchName, views } from '../../pictures/pictureName';
import type { Entry } from './entries';

/** The address under which a named picture is served, in a size; empty without a picture. */
export type PictureAddress = (name: string | undefined, width?: number, height?: number) => string;

/**
 * Corners are sent as digits in text form: a badge at the bottom left has position "3".
 */
const positions = { topLeft: '1', topRight: '2', bottomLeft: '3', bottomRight: '4' } as const;

const badgeRecord = ({ code, style, corner }: Badge) => ({
  code,
  cssStyle: style,
  position: positions[corner],
});

/**
 * A SKU without a size gets empty texts, so readers can pick a language without a check.
 */
const sizeOf = ({ size }: Sku): Text => size?.label ?? { en: '', ar: '' };

/** The categories and the name stand before the code: "/Men/Clothing/T-Shirts/training-vest/p/90786210". */
function linkOf({ product, colour, facets }: Entry, language: Language): string {
  // Unknown codes drop out, so the path starts at the first category that the catalogue knows;
  // with none, the link goes straight to the name.
  const categories = facets.allCategories.flatMap((code) => catalogue().categories.get(code) ?? []);
  // Keeps the first category and those whose code extends it with a hyphen. A product that also
  // lies in another branch therefore doesn't mix two branches in one path.
  const path = categories
    .filter(({ code }, at) => at === 0 || code.startsWith(`${categories[0].code}-`))
    .map(({ name }) => encodeURIComponent(name[language]));
  // The English name serves both languages, since \W would turn Arabic letters into hyphens. Each
  // run of other characters becomes one hyphen: "Training Vest" gives "training-vest".
  const slug = product.name.en.toLowerCase().replace(/\W+/g, '-');
  // The empty first part puts a slash at the front.
  return ['', ...path, slug, 'p', colour.id].join('/');
}

/**
 * Takes the first image among the media, or a picture name made from the first view if there is
 * none. The colour is passed separately so that siblings, which have no entry here, can get their
 * picture too.
 */
const faceOf = (entry: Entry, colour: Colour): string =>
  colour.media.find(({ type }) => type === 'image')?.picture ?? pictureName(entry.product, colour, views[0]);

/** New articles have their name in one language, until somebody translates it. */
const UNTRANSLATED: Record<string, Language> = {
  'Just Landed Blouse': 'en',
  'Fringed Throw': 'ar',
};

/**
 * Leaves out the other language's key altogether for the names listed above, so readers must cope
 * with a name that has only one language.
 */
function nameOf({ name }: Product): Partial<Text> {
  const language = UNTRANSLATED[name.en];
  return language ? { [language]: name[language] } : name;
}

/**
 * The keys that don't depend on the form of the hit. Flash sale and tracking data are undefined
 * unless the product has them.
 */
function shared(entry: Entry, address: PictureAddress) {
  const { product, colour, price } = entry;
  const { rating, flashSale, sponsored, item } = product;
  return {
    objectID: colour.id,
    name: nameOf(product),
    concept: concepts[product.concept].name,
    manufacturerName: product.brand.name,
    price: price.now,
    wasPrice: price.was,
    employeePrice: price.employee,
    percentageDiscount: product.discount,
    color: colour.family,
    allCategories: entry.facets.allCategories,
    itemType: item,
    imageFormat: imageFormatOf(product),
    thumbnailImg: address(faceOf(entry, colour), 120, 180),
    shadeImageUrl: address(swatchName(colour), 48, 48),
    flashSaleData: flashSale && { initialQty: flashSale.initial, remainingQty: flashSale.remaining },
    reviewAvgRating: { avgProductRating: rating.average, numberOfReview: rating.count },
    isSponsored: sponsored,
    fccTracking: sponsored
      ? {
          clickUrl: `/ads/click?product=${colour.id}`,
          impressionUrl: `/ads/impression?product=${colour.id}`,
          viewUrl: `/ads/view?product=${colour.id}&from=[STARTTIME]&to=[ENDTIME]`,
        }
      : undefined,
    url: { en: linkOf(entry, 'en'), ar: linkOf(entry, 'ar') },
    uri: `/p/${colour.id}`,
  };
}

/**
 * Some keys differ from those in broadleafKeys by a letter or so, such as gallaryImages and
 * galleryImages or sibiling and sibling. They hold differently shaped values, so their spelling
 * has to stay as it is for both to fit in one record.
 */
function hybrisKeys(entry: Entry, address: PictureAddress) {
  const { product, colour, facets } = entry;
  const face = faceOf(entry, colour);
  // The picture keys don't state the size that is asked for: 345WX345H requests 690 by 690, twice
  // as much, and 410WX554H requests 615 by 831, one and a half times as much. Of the two size
  // lists, childsDetails skips SKUs without a size, while childDetails has them all.
  return {
    baseProductId: product.id,
    '50WX50H': address(face, 50, 50),
    '345WX345H': address(face, 690, 690),
    '505WX316H': address(face, 758, 474),
    '410WX554H': address(face, 615, 831),
    '296WX400H': address(face, 592, 800),
    gallaryImages: colour.media.map((medium) => mediumAddress(medium, product, address)),
    badge: product.badges.map((badge) => ({
      ...badgeRecord(badge),
      title: badge.title,
      visible: badge.visible,
    })),
    showMoreColor: product.colours.length > 1,
    sibiling: product.colours
      .filter(({ id }) => id !== colour.id)
      .map((other) => ({
        code: other.id,
        color: other.name,
        thumbnail: address(faceOf(entry, other), 120, 180),
        shadeImage: address(swatchName(other), 48, 48),
      })),
    childDetail: {
      childsDetails: colour.skus
        .filter(({ size }) => size)
        // An only size doesn't repeat what the product says.
        .map((sku, _, { length }) => ({
          code: sku.sku,
          size: sizeOf(sku),
          ...(length > 1 && { inStock: entry.isThere(sku) }),
        })),
      childDetails: colour.skus.map((sku) => ({
        sku: sku.sku,
        size: sizeOf(sku).en,
        inStock: entry.isThere(sku),
      })),
    },
    approvalStatus: 1,
    inStock: Number(facets.inStock[0]),
    stockWarehouseDetails: Object.entries(entry.warehouses).map(([key, value]) => ({
      key,
      value,
    })),
    isConceptDelivery: product.delivery.largeItem,
    referencesAvailable: product.references.length > 0,
    bundleDetails: partOfSet(product, entry.country),
  };
}

/** Shown in place of a badge's name. */
const MESSAGES: Record<string, Text> = { last: { en: 'Going fast', ar: 'ينفد سريعًا' } };

/**
 * The language affects only badgeMessage, which is undefined for a badge without a message; the
 * name keeps both languages. Hidden badges are listed too, marked by searchableByName, and they
 * use up a priority: a visible badge after a hidden one has priority 1.
 */
export const tagsOf = ({ badges }: Product, language: Language = 'en') =>
  badges.map((badge, priority) => ({
    ...badgeRecord(badge),
    name: badge.title,
    badgeMessage: MESSAGES[badge.code]?.[language],
    searchableByName: badge.visible,
    priority,
  }));

/**
 * The flag changes two things. With it, the gallery is a list of plain addresses and the tags are
 * one English list; without it, each medium has a type and the tags are split by language.
 * documentOf asks for the second form.
 */
function broadleafKeys(entry: Entry, address: PictureAddress, isOther: boolean) {
  const { product, colour } = entry;
  // Only the product's other colours, so a product with one colour has no siblings and
  // showMoreColors is false.
  const siblings = product.colours.filter(({ id }) => id !== colour.id);
  return {
    productId: product.id,
    variantProductId: colour.id,
    sku: colour.skus[0]?.sku ?? colour.id,
    skuList: colour.skus.map(({ sku }) => sku),
    productType: product.type,
    galleryImages: colour.media.map((medium) => {
      const url = mediumAddress(medium, product, address);
      // The type is sent in capitals here: a medium of type image becomes "IMAGE".
      return isOther ? url : { type: medium.type.toUpperCase(), url };
    }),
    primaryAssetContentUrl: address(faceOf(entry, colour)),
    productOptions: product.choices.includes('Color') ? { Color: colour.name.en } : {},
    advancedTags: isOther ? tagsOf(product) : { en: tagsOf(product), ar: tagsOf(product, 'ar') },
    showMoreColors: siblings.length > 0,
    sibling: siblings.map((other) => ({
      sku: other.skus[0]?.sku ?? other.id,
      shadeColor: other.name,
      thumbnailImg: address(faceOf(entry, other), 120, 180),
      shadeImageUrl: address(swatchName(other), 48, 48),
    })),
    sizeAll: entry.facets.sizeAll ?? [],
  };
}

/** An entry in the first of two allowed forms, or in the other. */
export const hitOf = (entry: Entry, address: PictureAddress, isOther: boolean): Record<string, unknown> => ({
  ...shared(entry, address),
  ...hybrisKeys(entry, address),
  ...broadleafKeys(entry, address, isOther),
});
