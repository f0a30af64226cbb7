import { concepts } from '../../catalogue/concepts';
import type { Language } from '../../catalogue/types';
import type { Entry } from './entries';
import { hitOf, type PictureAddress, tagsOf } from './hits';

/** An entry as the discovery API writes it: in one language, with prices before and after a reduction. */
export function documentOf(
  entry: Entry,
  language: Language,
  address: PictureAddress,
  fields?: string[],
): Record<string, unknown> {
  const { product, colour, price } = entry;
  const hit = hitOf(entry, address, false);
  const skus = colour.skus.map(({ sku }) => sku);
  const document: Record<string, unknown> = {
    pid: product.id,
    title: product.name[language],
    description: product.description[language],
    price: price.was,
    sale_price: price.now,
    low_price: price.was,
    low_sale_price: price.now,
    sku_price: price.was,
    sku_sale_price: price.now,
    employeePrice: price.employee,
    percentageDiscount: product.discount,
    promotions: product.offers.map(({ title }) => title[language]),
    badge: JSON.stringify(tagsOf(product)),
    thumb_image: hit.primaryAssetContentUrl,
    thumbnailImg: hit.thumbnailImg,
    shadeImageUrl: hit.shadeImageUrl,
    galleryImages: JSON.stringify(hit.galleryImages),
    concept: concepts[product.concept].name[language],
    conceptAll: Object.values(concepts[product.concept].name),
    manufacturerName: product.brand.name[language],
    manufacturerNameAll: Object.values(product.brand.name),
    color: colour.family[language],
    colorAll: Object.values(colour.family),
    showMoreColor: product.colours.length > 1,
    sibling: JSON.stringify(hit.sibling),
    siblingItems: product.colours.filter(({ id }) => id !== colour.id).map(({ id }) => id),
    reviewAvgRating: JSON.stringify(hit.reviewAvgRating),
    allCategories: entry.facets.allCategories,
    categoryFacetValue: entry.facets[`categoryFacetValue.${language}`],
    referencesAvailable: product.references.length > 0,
    itemType: product.item,
    sizeAll: entry.facets.sizeAll ?? [],
    skuid: skus[0],
    skuCode: skus[0],
    skuList: skus,
    baseProductId: product.id,
    productType: product.type,
    materialCompositionAll: Object.values(product.material),
    conceptDelivery: product.delivery.largeItem,
    variants: colour.skus.map(({ sku, size, prices }) => {
      const { was, now } = prices?.[entry.country] ?? price;
      return { skuid: sku, size: size?.label[language] ?? '', sku_price: was, sku_sale_price: now };
    }),
    url: `/p/${colour.id}`,
  };
  if (!fields) return document;
  return Object.fromEntries(fields.flatMap((name) => (name in document ? [[name, document[name]]] : [])));
}
