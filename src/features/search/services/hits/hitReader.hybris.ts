import type { SearchBadge } from '@/models/Badge';
import { SearchProduct } from '@/models/SearchProduct';
import { flagOf } from '@/utils/flagOf';
import { numberOf } from '@/utils/numberOf';
import type { Hit } from '../../models/AlgoliaQuery';
import type { SuggestionProduct } from '../../models/SuggestionProduct';
import {
  picturesIn,
  sharedFacts,
  sharedSuggestionFacts,
  toAmount,
  toList,
  toLocalText,
  toRecord,
  toText,
} from './readers';

const badgesOf = (badges: unknown): SearchBadge[] =>
  toList(badges).map(({ code, cssStyle, title, position, visible, visibility }) => ({
    code: toText(code),
    cssStyle: toText(cssStyle),
    title: toLocalText(title),
    position: position as string | number,
    visibility: flagOf(visible ?? visibility) !== false,
  }));

/** A number, or only whether there is any. */
const stockOf = (value: unknown): number | boolean | undefined => flagOf(value) ?? numberOf(value);

/** Any picture of the product. Some have only one shape, some only a gallery. */
const pictureOf = (hit: Hit): string =>
  ['410WX554H', '345WX345H', '296WX400H', '505WX316H'].map((size) => toText(hit[size])).find(Boolean) ??
  picturesIn(hit.gallaryImages)[0] ??
  '';

export function readSearchProduct(hit: Hit, currencyCode: string): SearchProduct {
  const bundle = toRecord(hit.bundleDetails);
  const picture = pictureOf(hit);
  return new SearchProduct({
    ...sharedFacts(hit, currencyCode),
    colorVariantCode: toText(hit.objectID),
    imageSquare: toText(hit['345WX345H']) || picture,
    imageLandscape: toText(hit['505WX316H']) || picture,
    imagePortrait: toText(hit['410WX554H']) || picture,
    imagePortraitAlternative: toText(hit['296WX400H']) || picture,
    pictures: picturesIn(hit.gallaryImages),
    badges: badgesOf(hit.badge),
    siblings: toList(hit.sibiling).map(({ code, color, thumbnail, shadeImage }) => ({
      code: toText(code),
      color: toLocalText(color),
      thumbnail: toText(thumbnail),
      shadeImage: toText(shadeImage),
    })),
    bundlePrice: toAmount(bundle.bundlePrice) || undefined,
    bundleQuantity: toAmount(bundle.quantity) || undefined,
    size: toList(toRecord(hit.childDetail).childsDetails).map(({ code, size, inStock }) => ({
      code: toText(code),
      size: toLocalText(size),
      isInstock: Number(stockOf(inStock) ?? 1) > 0,
    })),
    inStock: stockOf(hit.inStock),
    stockWarehouseDetails: toList(hit.stockWarehouseDetails).map(({ key, value }) => ({
      key: toText(key),
      value: stockOf(value) ?? 0,
    })),
    baseProductId: toText(hit.baseProductId),
    url: toRecord(hit.url) as Record<string, string>,
  });
}

export const readSuggestedProduct = (hit: Hit, queryId: string): SuggestionProduct => ({
  ...sharedSuggestionFacts(hit, queryId),
  thumbnail: toText(hit['50WX50H']),
  productId: toText(hit.baseProductId),
  price: 0,
  wasPrice: 0,
});
