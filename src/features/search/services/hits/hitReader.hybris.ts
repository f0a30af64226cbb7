import { AlgoliaProductBadge } from '@/models/AlgoliaProductBadge';
import { SearchProduct } from '@/models/SearchProduct';
import type { Hit } from '../../models/AlgoliaQuery';
import { ProductSibling, ProductSize, ReviewAverageRating } from '../../models/ProductSibling';
import { SuggestionProduct } from '../../models/SuggestionProduct';
import {
  amount,
  extractGalleryImage,
  list,
  priceRecord,
  record,
  sharedFacts,
  sharedRailFacts,
  sharedSuggestionFacts,
  text,
  textIn,
} from './readers';

const extractProductBadges = (badges: unknown, language: string): AlgoliaProductBadge[] =>
  list(badges).map(
    ({ code, cssStyle, title, position, visible, invisible }) =>
      new AlgoliaProductBadge({
        code: text(code),
        cssStyle: text(cssStyle),
        title: textIn(title, language),
        position: position as string | number,
        visibility: visible === true,
        invisible: invisible as string,
      }),
  );

const extractProductSiblings = (siblings: unknown, language: string): ProductSibling[] =>
  list(siblings).map(
    ({ code, color, thumbnail, shadeImage, colorCode }) =>
      new ProductSibling({
        code: text(code),
        color: textIn(color, language),
        thumbnail: text(thumbnail),
        shadeImage: text(shadeImage),
        colorCode: colorCode ?? undefined,
      }),
  );

const extractProductSizes = (sizes: unknown, language: string): ProductSize[] =>
  list(sizes).map(
    ({ code, size, inStock }) =>
      new ProductSize({ code: text(code), size: textIn(size, language), inStock: Boolean(inStock) }),
  );

export function searchProduct(hit: Hit, language: string, currencyCode: string): SearchProduct {
  const bundle = record(hit.bundleDetails);
  return new SearchProduct({
    ...sharedFacts(hit, language, currencyCode),
    showMoreColor: hit.showMoreColor === true,
    imageSquare: text(hit['345WX345H']),
    imageLandscape: text(hit['505WX316H']),
    imagePortrait: text(hit['410WX554H']),
    imagePortraitAlternative: text(hit['296WX400H']),
    gallaryImages: list(hit.gallaryImages),
    badges: extractProductBadges(hit.badge, language),
    variants: list(hit.variants),
    siblings: extractProductSiblings(hit.sibiling, language),
    bundlePrice: amount(bundle.bundlePrice) || null,
    bundleQuantity: amount(bundle.quantity) || null,
    size: extractProductSizes(record(hit.childDetail).childsDetails, language),
    approvalStatus: hit.approvalStatus || null,
    inStock: hit.inStock as number | undefined,
    stockWarehouseDetails: list(hit.stockWarehouseDetails),
    reviewAvgRating: new ReviewAverageRating(record(hit.reviewAvgRating)),
    baseProductId: text(hit.baseProductId),
    imageFormat: text(hit.imageFormat),
    url: record(hit.url) as Record<string, string>,
  });
}

export const suggestedProduct = (hit: Hit, language: string, queryId: string): SuggestionProduct =>
  new SuggestionProduct({
    ...sharedSuggestionFacts(hit, language, queryId),
    thumbnail: text(hit['50WX50H']),
    productId: text(hit.baseProductId),
  });

const railBadge = (badge: AlgoliaProductBadge) => ({
  position: String(badge.position ?? ''),
  visible: badge.visibility ?? false,
  badges: { code: badge.code ?? '', cssStyle: badge.cssStyle ?? '', title: badge.title },
});

/** The JSON of a rail's product, as `CMSProductRail` reads it. */
export const railProduct = (hit: Hit, language: string, currency: string): Hit => ({
  ...sharedRailFacts(hit, language, currency),
  badges: extractProductBadges(hit.badge, language).map(railBadge),
  basePrice: priceRecord(currency, hit.wasPrice),
  employeePrice: priceRecord(currency, hit.employeePrice),
  url: textIn(hit.url, language),
  images: [{ url: extractGalleryImage(hit.gallaryImages), imageType: '' }],
});
