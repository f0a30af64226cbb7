import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { flagOf } from '@/utils/flagOf';
import { isRecord } from '@/utils/isRecord';
import { isVideo } from '@/utils/isVideo';
import { numberOf } from '@/utils/numberOf';
import { percentOff } from '@/utils/percentOff';
import type { Hit } from '../../models/AlgoliaQuery';

/** Readers for the fields of a hit. Keys may be missing, and texts may come in one or both languages. */

export const toText = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';
/** A text in the shopper's language, else in another: new articles are often translated later. */
export const toLocalText = (value: unknown): string =>
  isRecord(value)
    ? [value[ConfigHelper.getLanguage()], ...Object.values(value)].map(toText).find(Boolean) || ''
    : toText(value);
export const toAmount = (value: unknown): number => numberOf(value) ?? 0;
/** Drops empty entries, so that one odd entry doesn't lose the whole list. */
export const toList = <Item = Hit>(value: unknown): Item[] =>
  Array.isArray(value) ? value.filter((item) => item !== null && item !== undefined) : [];
export const toTexts = (value: unknown): string[] => toList(value).map(toText);
export const toRecord = (value: unknown): Hit => (isRecord(value) ? value : {});

/** The still pictures of a gallery, whose entries are addresses or records. */
export const picturesIn = (gallery: unknown): string[] =>
  toList<string | Hit>(gallery)
    .map((entry) => (typeof entry === 'string' ? { url: entry } : entry))
    .flatMap(({ type, url }) => (type === ConfigHelper.getVideoFormat() ? [] : toText(url)))
    .filter((address) => address && !isVideo(address));

/** A name of the hit with the typed letters marked; empty when the index marked nothing. */
function highlightedName(highlights: unknown): string {
  const highlight = toRecord(toRecord(toRecord(highlights).name)[ConfigHelper.getLanguage()]);
  return toText(highlight.value).replace(/<\/?em>/g, '');
}

function ratingOf({ reviewAvgRating }: Hit) {
  const { avgProductRating, numberOfReview } = toRecord(reviewAvgRating);
  return { avgProductRating: toAmount(avgProductRating), numberOfReview: toAmount(numberOfReview) };
}

/** Fields that both back ends write into the index in the same way. */
export const sharedFacts = (hit: Hit, currencyCode: string) => ({
  id: toText(hit.objectID),
  name: toLocalText(hit.name),
  concept: toLocalText(hit.concept),
  manufacturer: toLocalText(hit.manufacturerName),
  color: toLocalText(hit.color),
  price: toAmount(hit.price),
  wasPrice: toAmount(hit.wasPrice),
  employeePrice: toAmount(hit.employeePrice),
  // Broadleaf's index decides what its tiles say.
  percentageDiscount:
    (!isHybris && toAmount(hit.percentageDiscount)) ||
    percentOff(toAmount(hit.price), toAmount(hit.wasPrice)),
  currencyCode,
  isLargeItem: flagOf(hit.isConceptDelivery) === true,
  allCategories: toTexts(hit.allCategories),
  itemType: toText(hit.itemType),
  imageFormat: toText(hit.imageFormat),
  reviewAvgRating: ratingOf(hit),
  thumbnailImg: toText(hit.thumbnailImg),
  shadeImageUrl: toText(hit.shadeImageUrl),
  flashSaleData: toRecord(hit.flashSaleData),
  isSponsoredProduct: flagOf(hit.isSponsored) === true,
  fccTrackingInfo: toRecord(hit.fccTracking),
  queryId: toText(hit.queryID),
});

/** Fields of suggested products that both back ends write into the index in the same way. */
export const sharedSuggestionFacts = (hit: Hit, queryId: string) => ({
  id: toText(hit.objectID),
  name: toLocalText(hit.name),
  displayName: highlightedName(hit._highlightResult) || toLocalText(hit.name),
  concept: toLocalText(hit.concept),
  allCategories: toTexts(hit.allCategories),
  manufacturer: toLocalText(hit.manufacturerName),
  queryId,
});
