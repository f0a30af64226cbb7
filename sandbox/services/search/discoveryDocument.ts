/*
 * Turns one index entry into a flat record for a chosen language. It builds on the hit that hitOf
 * makes and renames or serialises parts of it: badges, gallery, siblings and rating become JSON
 * text, while lists such as the sizes stay arrays. An optional list of field names then cuts the
 * record down.
 */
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
    pid: colour.id,
    title: product.name[language],
    price: price.was,
    sale_price: price.now,
    low_sale_price: price.now,
    employeePrice: price.employee,
    badge: JSON.stringify(tagsOf(product)),
    thumb_image: hit.primaryAssetContentUrl,
    thumbnailImg: hit.thumbnailImg,
    shadeImageUrl: hit.shadeImageUrl,
    galleryImages: JSON.stringify(hit.galleryImages),
    concept: concepts[product.concept].name[language],
    manufacturerName: product.brand.name[language],
    color: colour.family[language],
    showMoreColor: product.colours.length > 1,
    sibling: JSON.stringify(hit.sibling),
    reviewAvgRating: JSON.stringify(hit.reviewAvgRating),
    allCategories: entry.facets.allCategories,
    referencesAvailable: product.references.length > 0,
    itemType: product.item,
    sizeAll: entry.facets.sizeAll ?? [],
    skuid: skus[0],
    skuCode: skus[0],
    skuList: skus,
    baseProductId: product.id,
    productType: product.type,
    conceptDelivery: product.delivery.largeItem,
    variants: colour.skus.map(({ prices }) => {
      // A SKU without a price of its own in the entry's country takes the entry's price, so each
      // variant has both amounts.
      const { was, now } = prices?.[entry.country] ?? price;
      return { sku_price: was, sku_sale_price: now };
    }),
  };
  // Without a list the whole record goes out; an empty list gives an empty record, and names that
  // the record lacks are skipped.
  if (!fields) return document;
  return Object.fromEntries(fields.flatMap((name) => (name in document ? [[name, document[name]]] : [])));
}
