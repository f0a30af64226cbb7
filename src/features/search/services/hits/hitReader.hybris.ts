import type { SearchBadge } from '@/models/Badge';
import { SearchProduct } from '@/models/SearchProduct';
import { flagOf } from '@/utils/flagOf';
import { numberOf } from '@/utils/numberOf';
import type { Hit } from '../../models/AlgoliaQuery';
import type { SuggestionProduct } from '../../models/SuggestionProduct';
import {
  amount,
  extractGalleryImage,
  list,
  localText,
  priceRecord,
  record,
  sharedFacts,
  sharedRailFacts,
  sharedSuggestionFacts,
  text,
} from './readers';

const badgesOf = (badges: unknown): SearchBadge[] =>
  list(badges).map(({ code, cssStyle, title, position, visible, visibility }) => ({
    code: text(code),
    cssStyle: text(cssStyle),
    title: localText(title),
    position: position as string | number,
    visibility: flagOf(visible ?? visibility) !== false,
  }));

/** A number, or only whether there is any. */
const stockOf = (value: unknown): number | boolean | undefined => flagOf(value) ?? numberOf(value);

export function readSearchProduct(hit: Hit, currencyCode: string): SearchProduct {
  const bundle = record(hit.bundleDetails);
  return new SearchProduct({
    ...sharedFacts(hit, currencyCode),
    imageSquare: text(hit['345WX345H']),
    imageLandscape: text(hit['505WX316H']),
    imagePortrait: text(hit['410WX554H']),
    imagePortraitAlternative: text(hit['296WX400H']),
    gallaryImages: list(hit.gallaryImages),
    badges: badgesOf(hit.badge),
    siblings: list(hit.sibiling).map(({ code, color, thumbnail, shadeImage }) => ({
      code: text(code),
      color: localText(color),
      thumbnail: text(thumbnail),
      shadeImage: text(shadeImage),
    })),
    bundlePrice: amount(bundle.bundlePrice) || null,
    bundleQuantity: amount(bundle.quantity) || null,
    size: list(record(hit.childDetail).childsDetails).map(({ code, size, inStock }) => ({
      code: text(code),
      size: localText(size),
      isInstock: Boolean(stockOf(inStock)),
    })),
    inStock: stockOf(hit.inStock),
    stockWarehouseDetails: list(hit.stockWarehouseDetails).map(({ key, value }) => ({
      key: text(key),
      value: stockOf(value) ?? 0,
    })),
    baseProductId: text(hit.baseProductId),
    url: record(hit.url) as Record<string, string>,
  });
}

export const readSuggestedProduct = (hit: Hit, queryId: string): SuggestionProduct => ({
  ...sharedSuggestionFacts(hit, queryId),
  thumbnail: text(hit['50WX50H']),
  productId: text(hit.baseProductId),
  price: 0,
  wasPrice: 0,
});

const railBadge = ({ position, visibility, ...words }: SearchBadge) => ({
  position: String(position ?? ''),
  visible: visibility,
  badges: words,
});

/** The JSON of a rail's product, as `RailProduct` reads it. */
export const readRailProduct = (hit: Hit): Hit => ({
  ...sharedRailFacts(hit),
  badges: badgesOf(hit.badge).map(railBadge),
  basePrice: priceRecord(hit.wasPrice),
  employeePrice: priceRecord(hit.employeePrice),
  url: localText(hit.url),
  images: [{ url: extractGalleryImage(hit.gallaryImages) }],
});
