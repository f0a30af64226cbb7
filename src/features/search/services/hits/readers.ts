import { ConfigHelper } from '@/config/ConfigHelper';
import { flagOf } from '@/utils/flagOf';
import { numberOf } from '@/utils/numberOf';
import type { Hit } from '../../models/AlgoliaQuery';

/** Readers for the fields of a hit. Keys may be missing, and texts may come in one or both languages. */

export const text = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';
/** A text in the shopper's language. */
export const localText = (value: unknown): string =>
  text(typeof value === 'object' && value !== null ? (value as Hit)[ConfigHelper.getLanguage()] : value);
export const amount = (value: unknown): number => numberOf(value) ?? 0;
/** Drops empty entries, so that one odd entry doesn't lose the whole list. */
export const list = <Item = Hit>(value: unknown): Item[] =>
  Array.isArray(value) ? value.filter((item) => item !== null && item !== undefined) : [];
export const texts = (value: unknown): string[] => list(value).map(text);
export const record = (value: unknown): Hit =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? (value as Hit) : {};

type GalleryEntry = string | { type?: string; url?: string };

const VIDEO = /\.(?:mp4|webm|ogg|mov)$/i;

function isVideo(entry: GalleryEntry): boolean {
  if (typeof entry !== 'string') return entry.type === ConfigHelper.getVideoFormat();
  return entry.includes('/v/') || VIDEO.test(entry.split('?')[0]);
}

/** The first picture of a gallery. Entries are addresses or records. */
export function extractGalleryImage(gallery: unknown): string {
  const entry = list<GalleryEntry>(gallery).find((item) => item && !isVideo(item));
  return (typeof entry === 'string' ? entry : entry?.url) ?? '';
}

/** A name of the hit with the typed letters marked; empty when the index marked nothing. */
function highlightedName(highlights: unknown): string {
  const highlight = record(record(record(highlights).name)[ConfigHelper.getLanguage()]);
  return text(highlight.value).replace(/<\/?em>/g, '');
}

export const priceRecord = (value: unknown) => ({
  currencyIso: ConfigHelper.getISOCurrencyCode(),
  formattedValue: '',
  priceType: '',
  value: amount(value),
});

function ratingOf({ reviewAvgRating }: Hit) {
  const { avgProductRating, numberOfReview } = record(reviewAvgRating);
  return { avgProductRating: amount(avgProductRating), numberOfReview: amount(numberOfReview) };
}

/** Fields that both back ends write into the index in the same way. */
export const sharedFacts = (hit: Hit, currencyCode: string) => ({
  id: text(hit.objectID),
  name: localText(hit.name),
  concept: localText(hit.concept),
  manufacturer: localText(hit.manufacturerName),
  color: localText(hit.color),
  price: amount(hit.price),
  wasPrice: amount(hit.wasPrice),
  employeePrice: amount(hit.employeePrice),
  percentageDiscount: amount(hit.percentageDiscount),
  currencyCode,
  isLargeItem: flagOf(hit.isConceptDelivery) === true,
  allCategories: texts(hit.allCategories),
  itemType: text(hit.itemType),
  imageFormat: text(hit.imageFormat),
  reviewAvgRating: ratingOf(hit),
  thumbnailImg: text(hit.thumbnailImg),
  shadeImageUrl: text(hit.shadeImageUrl),
  flashSaleData: record(hit.flashSaleData),
  isSponsoredProduct: flagOf(hit.isSponsored) === true,
  fccTrackingInfo: record(hit.fccTracking),
});

/** Fields of suggested products that both back ends write into the index in the same way. */
export const sharedSuggestionFacts = (hit: Hit, queryId: string) => ({
  id: text(hit.objectID),
  name: localText(hit.name),
  displayName: highlightedName(hit._highlightResult) || localText(hit.name),
  concept: localText(hit.concept),
  manufacturer: localText(hit.manufacturerName),
  queryId,
});

/** Fields of a rail's product that both back ends write the same way, in the JSON that `RailProduct` reads. */
export const sharedRailFacts = (hit: Hit) => ({
  objectID: text(hit.objectID),
  name: localText(hit.name),
  brand: { name: localText(hit.manufacturerName) },
  concept: { code: '', name: localText(hit.concept) },
  price: priceRecord(hit.price),
  itemType: text(hit.itemType),
});
