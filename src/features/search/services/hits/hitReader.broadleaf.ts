import { ConfigHelper } from '@/config/ConfigHelper';
import type { SearchBadge } from '@/models/Badge';
import { type ColourSibling, SearchProduct } from '@/models/SearchProduct';
import type { Hit } from '../../models/AlgoliaQuery';
import type { SuggestionProduct } from '../../models/SuggestionProduct';
import { getAlgoliaImageUrl } from '../getAlgoliaImageUrl';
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

const badgesOf = (tags: unknown, language: string): unknown => record(tags)[language] ?? tags;

const extractProductBadges = (badges: unknown, language: string): SearchBadge[] =>
  list(badges).map((badge) => {
    const title = textIn(badge.name, language);
    return {
      code: text(badge.code),
      cssStyle: text(badge.cssStyle),
      position: (badge.position as string) || '0',
      visibility: badge.searchableByName === true,
      title,
      badgeMessage: ConfigHelper.isConceptVoltari() ? title : text(badge.badgeMessage),
    };
  });

const extractProductRailBadges = (badges: unknown, language: string): Hit[] =>
  list(badges).map((badge) => {
    const texts = [text(badge.badgeMessage), textIn(badge.name, language)];
    if (ConfigHelper.isConceptVoltari()) texts.reverse();
    return {
      position: String(badge.position ?? ''),
      visible: badge.searchableByName === true,
      badges: { code: text(badge.code), cssStyle: text(badge.cssStyle), title: texts.find(Boolean) ?? '' },
    };
  });

const coloursOf = ({ sibling }: Hit, language: string): ColourSibling[] =>
  list(sibling).map(({ sku, shadeColor, thumbnailImg, shadeImageUrl }) => ({
    code: text(sku),
    color: textIn(shadeColor, language),
    thumbnail: text(thumbnailImg),
    shadeImage: text(shadeImageUrl),
  }));

/** Larger sizes may cost more. Only one of the engines tells. */
function pricesOfSizes(variants: unknown) {
  const prices = list(variants).map((variant) => amount(variant.sku_sale_price) || amount(variant.sku_price));
  const [lowest, highest] = [Math.min(...prices), Math.max(...prices)];
  const isRange = ConfigHelper.isHouseholdSizeVariantEnabled() && lowest > 0 && lowest < highest;
  return isRange ? { price: lowest, highestPrice: highest } : {};
}

const galleryOf = (hit: Hit): unknown => hit.galleryImages ?? hit.gallaryImages;

export function readSearchProduct(hit: Hit, language: string, currencyCode: string): SearchProduct {
  const picture = extractGalleryImage(galleryOf(hit)) || text(hit.primaryAssetContentUrl);
  return new SearchProduct({
    ...sharedFacts(hit, language, currencyCode),
    ...pricesOfSizes(hit.variants),
    productId: text(hit.productId),
    sku: text(hit.sku),
    skuList: list(hit.skuList),
    productOption: record(hit.productOptions),
    imageSquare: getAlgoliaImageUrl(picture, 'imageSquare'),
    imageLandscape: getAlgoliaImageUrl(picture, 'imageLandscape'),
    imagePortrait: getAlgoliaImageUrl(picture, 'imagePortrait'),
    imagePortraitAlternative: getAlgoliaImageUrl(picture, 'imagePortraitAlternative'),
    gallaryImages: list(galleryOf(hit)),
    badges: extractProductBadges(badgesOf(hit.advancedTags, language), language),
    siblings: coloursOf(hit, language),
    url: text(hit.uri),
  });
}

export const readSuggestedProduct = (hit: Hit, language: string, queryId: string): SuggestionProduct => ({
  ...sharedSuggestionFacts(hit, language, queryId),
  thumbnail: getAlgoliaImageUrl(extractGalleryImage(hit.galleryImages), 'searchtTopProducts'),
  productId: text(hit.productId),
  price: amount(hit.price),
  wasPrice: amount(hit.wasPrice ?? hit.price),
  productOption: record(hit.productOptions),
  sku: text(hit.sku),
});

/** The JSON of a rail's product, as `RailProduct` reads it. */
export function readRailProduct(hit: Hit, language: string, currency: string): Hit {
  const picture = extractGalleryImage(galleryOf(hit));
  const url = getAlgoliaImageUrl(picture, 'productRails');
  return {
    ...sharedRailFacts(hit, language, currency),
    badges: extractProductRailBadges(badgesOf(hit.advancedTags, language), language),
    basePrice: priceRecord(currency, hit.wasPrice ?? hit.price),
    childDetail: list(record(hit.childDetail).childDetails),
    color: textIn(hit.color, language),
    employeePrice: priceRecord(currency, hit.price),
    url: text(hit.uri),
    code: text(hit.productId),
    images: [{ format: 'BLProductRails', url }],
    sku: text(hit.sku),
    sibling: list(hit.sibling),
  };
}
