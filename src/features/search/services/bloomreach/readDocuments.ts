import { parseJson } from '@/utils/parseJson';
import { percentOff } from '@/utils/percentOff';
import type { Hit } from '../../models/AlgoliaQuery';
import { amount, list, record, text } from '../hits/readers';
import type { BloomreachDocument } from './BloomreachAnswer';

/** A product in the form of the other engine's hits, so that one reader makes the app's products of both. */
export function hitOfDocument(document: BloomreachDocument): Hit {
  const price = amount(document.sale_price) || amount(document.low_sale_price) || amount(document.price);
  const wasPrice = amount(document.price) || price;
  const sku = text(document.skuid) || text(document.skuCode);
  // Fields with several parts come as their JSON text.
  const pictures = list(parseJson(document.galleryImages));
  return {
    ...document,
    objectID: sku || text(document.pid),
    sku,
    name: document.title,
    productId: text(document.baseProductId) || text(document.pid),
    price,
    wasPrice,
    percentageDiscount: percentOff(price, wasPrice),
    primaryAssetContentUrl: document.thumb_image,
    '50WX50H': document.thumbnailImg,
    galleryImages: pictures.length > 0 ? pictures : undefined,
    advancedTags: list(parseJson(document.badge)),
    sibling: list(parseJson(document.sibling)),
    reviewAvgRating: record(parseJson(document.reviewAvgRating)),
    showMoreColors: document.showMoreColor,
    isConceptDelivery: document.conceptDelivery,
  };
}
