import { ConfigHelper } from '@/config/ConfigHelper';
import { type ColourSibling, SearchProduct } from '@/models/SearchProduct';
import { AlgoliaProductBadge } from '../../broadleaf/AlgoliaProductBadge';
import type { Hit } from '../../models/AlgoliaQuery';
import { SuggestionProduct } from '../../models/SuggestionProduct';
import { IAlgoliaImageType } from '../imageTypes';
import { SearchUtils } from '../SearchUtils';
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

const extractProductBadges = (badges: unknown, language: string): AlgoliaProductBadge[] =>
  list(badges).map((badge) => {
    const title = textIn(badge.name, language);
    return new AlgoliaProductBadge({
      code: text(badge.code),
      cssStyle: text(badge.cssStyle),
      position: badge.position as string,
      priority: badge.priority as number,
      id: text(badge.id),
      invisible: (badge.invisible as string) ?? '',
      visibility: badge.searchableByName === true,
      title,
      badgeMessage: ConfigHelper.isConceptVoltari() ? title : text(badge.badgeMessage),
    });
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

/** Shades are shown as small pictures, the product's own first. */
function extractSiblings(siblings: unknown, primaryImage: string, showMoreColors: boolean) {
  const others = list(siblings);
  if (!showMoreColors || !others[0]?.shadeColor) return { siblingImages: [], extractSiblingColor: others };
  const language = ConfigHelper.isEnglishLanguage() ? 'en' : 'ar';
  return {
    siblingImages: [primaryImage, ...others.map(({ thumbnailImg }) => text(thumbnailImg))],
    extractSiblingColor: others.map(({ shadeColor }) => textIn(shadeColor, language)),
  };
}

const siblingsOf = (hit: Hit) =>
  extractSiblings(hit.sibling, text(hit.primaryAssetContentUrl), hit.showMoreColors === true)
    .extractSiblingColor;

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

export function searchProduct(hit: Hit, language: string, currencyCode: string): SearchProduct {
  const picture = extractGalleryImage(galleryOf(hit)) || text(hit.primaryAssetContentUrl);
  const sized = (kind: IAlgoliaImageType) => SearchUtils.getAlgoliaImageUrl(picture, kind);
  return new SearchProduct({
    ...sharedFacts(hit, language, currencyCode),
    ...pricesOfSizes(hit.variants),
    productId: text(hit.productId),
    sku: text(hit.sku),
    skuList: list(hit.skuList),
    productType: text(hit.productType),
    imageFormat: text(hit.imageFormat),
    productOption: record(hit.productOptions),
    showMoreColor: hit.showMoreColors === true,
    imageSquare: sized(IAlgoliaImageType.imageSquare),
    imageLandscape: sized(IAlgoliaImageType.imageLandscape),
    imagePortrait: sized(IAlgoliaImageType.imagePortrait),
    imagePortraitAlternative: sized(IAlgoliaImageType.imagePortraitAlternative),
    gallaryImages: list(galleryOf(hit)),
    badges: extractProductBadges(badgesOf(hit.advancedTags, language), language),
    siblings: coloursOf(hit, language),
    reviewAvgRating: record(hit.reviewAvgRating) as never,
    url: text(hit.uri),
  });
}

export const suggestedProduct = (hit: Hit, language: string, queryId: string): SuggestionProduct =>
  new SuggestionProduct({
    ...sharedSuggestionFacts(hit, language, queryId),
    color: textIn(hit.color, language),
    thumbnail: SearchUtils.getAlgoliaImageUrl(
      extractGalleryImage(hit.galleryImages),
      IAlgoliaImageType.searchtTopProducts,
    ),
    productId: text(hit.productId),
    productPrice: amount(hit.price),
    price: amount(hit.price),
    wasPrice: hit.wasPrice as number | undefined,
    productOption: record(hit.productOptions),
    sku: text(hit.sku),
    badges: extractProductBadges(badgesOf(hit.advancedTags, language), language),
    siblings: siblingsOf(hit),
    sizeAll: list<string>(hit.sizeAll),
    currencyCode: ConfigHelper.getBLCAPICurrencyCode(),
    allCategories: list(hit.allCategories),
  });

/** The JSON of a rail's product, as `CMSProductRail` reads it. */
export function railProduct(hit: Hit, language: string, currency: string): Hit {
  const picture = extractGalleryImage(galleryOf(hit));
  const url = SearchUtils.getAlgoliaImageUrl(picture, IAlgoliaImageType.productRails);
  return {
    ...sharedRailFacts(hit, language, currency),
    badges: extractProductRailBadges(badgesOf(hit.advancedTags, language), language),
    basePrice: priceRecord(currency, hit.wasPrice ?? hit.price),
    childDetail: list(record(hit.childDetail).childDetails),
    color: textIn(hit.color, language),
    employeePrice: priceRecord(currency, hit.price),
    url: text(hit.uri),
    code: text(hit.productId),
    images: [{ format: 'BLProductRails', imageType: 'PRIMARY', mime: 'IMAGE', url }],
    productOption: record(hit.productOptions),
    sku: text(hit.sku),
    sibling: list(hit.sibling),
    thumbnailImg: text(hit.thumbnailImg),
    variantProductId: text(hit.variantProductId),
  };
}
