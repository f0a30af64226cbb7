import { ConfigHelper } from '@/config/ConfigHelper';
import type { SearchBadge } from '@/models/Badge';
import { type ColourSibling, SearchProduct } from '@/models/SearchProduct';
import { flagOf } from '@/utils/flagOf';
import type { Hit } from '../../models/AlgoliaQuery';
import type { SuggestionProduct } from '../../models/SuggestionProduct';
import { getAlgoliaImageUrl } from '../getAlgoliaImageUrl';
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
  texts,
} from './readers';

/** Some hits have labels for each language. */
const badgesOf = ({ advancedTags }: Hit): Hit[] =>
  list(record(advancedTags)[ConfigHelper.getLanguage()] ?? advancedTags);

const extractProductBadges = (hit: Hit): SearchBadge[] =>
  badgesOf(hit).map((badge) => {
    const title = localText(badge.name);
    return {
      code: text(badge.code),
      cssStyle: text(badge.cssStyle),
      position: (badge.position as string) || '0',
      visibility: flagOf(badge.searchableByName) === true,
      title,
      badgeMessage: ConfigHelper.isConceptVoltari() ? title : text(badge.badgeMessage),
    };
  });

const extractProductRailBadges = (hit: Hit): Hit[] =>
  badgesOf(hit).map((badge) => {
    const texts = [text(badge.badgeMessage), localText(badge.name)];
    if (ConfigHelper.isConceptVoltari()) texts.reverse();
    return {
      position: String(badge.position ?? ''),
      visible: flagOf(badge.searchableByName) === true,
      badges: { code: text(badge.code), cssStyle: text(badge.cssStyle), title: texts.find(Boolean) ?? '' },
    };
  });

const coloursOf = ({ sibling }: Hit): ColourSibling[] =>
  list(sibling).map(({ sku, shadeColor, thumbnailImg, shadeImageUrl }) => ({
    code: text(sku),
    color: localText(shadeColor),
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

export function readSearchProduct(hit: Hit, currencyCode: string): SearchProduct {
  const picture = extractGalleryImage(galleryOf(hit)) || text(hit.primaryAssetContentUrl);
  return new SearchProduct({
    ...sharedFacts(hit, currencyCode),
    ...pricesOfSizes(hit.variants),
    productId: text(hit.productId),
    sku: text(hit.sku),
    skuList: texts(hit.skuList),
    productOption: record(hit.productOptions),
    imageSquare: getAlgoliaImageUrl(picture, 'imageSquare'),
    imageLandscape: getAlgoliaImageUrl(picture, 'imageLandscape'),
    imagePortrait: getAlgoliaImageUrl(picture, 'imagePortrait'),
    imagePortraitAlternative: getAlgoliaImageUrl(picture, 'imagePortraitAlternative'),
    gallaryImages: list(galleryOf(hit)),
    badges: extractProductBadges(hit),
    siblings: coloursOf(hit),
    url: text(hit.uri),
  });
}

export const readSuggestedProduct = (hit: Hit, queryId: string): SuggestionProduct => ({
  ...sharedSuggestionFacts(hit, queryId),
  thumbnail: getAlgoliaImageUrl(extractGalleryImage(hit.galleryImages), 'searchtTopProducts'),
  productId: text(hit.productId),
  price: amount(hit.price),
  wasPrice: amount(hit.wasPrice ?? hit.price),
  productOption: record(hit.productOptions),
  sku: text(hit.sku),
});

/** The JSON of a rail's product, as `RailProduct` reads it. */
export function readRailProduct(hit: Hit): Hit {
  const picture = extractGalleryImage(galleryOf(hit));
  const url = getAlgoliaImageUrl(picture, 'productRails');
  return {
    ...sharedRailFacts(hit),
    badges: extractProductRailBadges(hit),
    basePrice: priceRecord(hit.wasPrice ?? hit.price),
    childDetail: list(record(hit.childDetail).childDetails),
    color: localText(hit.color),
    employeePrice: priceRecord(hit.price),
    url: text(hit.uri),
    code: text(hit.productId),
    images: [{ format: 'BLProductRails', url }],
    sku: text(hit.sku),
    sibling: list(hit.sibling),
  };
}
