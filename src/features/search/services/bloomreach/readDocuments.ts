import { parseJson } from '@/utils/parseJson';
import type { Hit } from '../../models/AlgoliaQuery';
import { toAmount, toList, toRecord, toText } from '../hits/readers';
import type { BloomreachDocument } from './BloomreachAnswer';

/** A product in the form of the other engine's hits, so that one reader makes the app's products of both. */
export function hitOfDocument(document: BloomreachDocument): Hit {
  const price =
    toAmount(document.sale_price) || toAmount(document.low_sale_price) || toAmount(document.price);
  const wasPrice = toAmount(document.price) || price;
  const sku = toText(document.skuid) || toText(document.skuCode);
  return {
    ...document,
    objectID: sku || toText(document.pid),
    sku,
    name: document.title,
    productId: toText(document.baseProductId) || toText(document.pid),
    price,
    wasPrice,
    primaryAssetContentUrl: document.thumb_image,
    '50WX50H': document.thumbnailImg,
    // Fields with several parts come as their JSON text.
    galleryImages: toList(parseJson(document.galleryImages)),
    advancedTags: toList(parseJson(document.badge)),
    sibling: toList(parseJson(document.sibling)),
    reviewAvgRating: toRecord(parseJson(document.reviewAvgRating)),
    showMoreColors: document.showMoreColor,
    isConceptDelivery: document.conceptDelivery,
  };
}
