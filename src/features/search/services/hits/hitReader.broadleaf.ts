import { ConfigHelper } from '@/config/ConfigHelper';
import { type ColourSibling, SearchProduct } from '@/models/SearchProduct';
import { flagOf } from '@/utils/flagOf';
import { numberOf } from '@/utils/numberOf';
import { readTags } from '../../broadleaf/readTags';
import type { Hit } from '../../models/AlgoliaQuery';
import type { SuggestionProduct } from '../../models/SuggestionProduct';
import { getAlgoliaImageUrl } from '../getAlgoliaImageUrl';
import {
  picturesIn,
  sharedFacts,
  sharedSuggestionFacts,
  toAmount,
  toList,
  toLocalText,
  toRecord,
  toText,
  toTexts,
} from './readers';

const coloursOf = ({ sibling }: Hit): ColourSibling[] =>
  toList(sibling).map(({ sku, shadeColor, thumbnailImg, shadeImageUrl }) => ({
    code: toText(sku),
    color: toLocalText(shadeColor),
    thumbnail: toText(thumbnailImg),
    shadeImage: toText(shadeImageUrl),
  }));

/** Larger sizes may cost more. Only one of the engines tells. */
function pricesOfSizes(variants: unknown) {
  const prices = toList(variants).map(
    (variant) => toAmount(variant.sku_sale_price) || toAmount(variant.sku_price),
  );
  const [lowest, highest] = [Math.min(...prices), Math.max(...prices)];
  const isRange = ConfigHelper.isHouseholdSizeVariantEnabled() && lowest > 0 && lowest < highest;
  return isRange ? { price: lowest, highestPrice: highest } : {};
}

const picturesOf = (hit: Hit): string[] => picturesIn(hit.galleryImages ?? hit.gallaryImages);
const pictureOf = (hit: Hit): string => picturesOf(hit)[0] ?? toText(hit.primaryAssetContentUrl);

export function readSearchProduct(hit: Hit, currencyCode: string): SearchProduct {
  const picture = pictureOf(hit);
  const productOption = toRecord(hit.productOptions);
  return new SearchProduct({
    ...sharedFacts(hit, currencyCode),
    ...pricesOfSizes(hit.variants),
    productId: toText(hit.productId),
    pid: toText(hit.pid),
    sku: toText(hit.sku),
    skuList: toTexts(hit.skuList),
    productOption,
    colorVariantCode: productOption.Color ? toText(hit.objectID) : '',
    imageSquare: getAlgoliaImageUrl(picture, 'imageSquare'),
    imageLandscape: getAlgoliaImageUrl(picture, 'imageLandscape'),
    imagePortrait: getAlgoliaImageUrl(picture, 'imagePortrait'),
    imagePortraitAlternative: getAlgoliaImageUrl(picture, 'imagePortraitAlternative'),
    pictures: picturesOf(hit),
    badges: readTags(hit.advancedTags),
    siblings: coloursOf(hit),
    size: toList(toRecord(hit.childDetail).childDetails).map(({ sku, size, inStock }) => ({
      code: toText(sku),
      size: toLocalText(size),
      isInstock: flagOf(inStock) !== false,
    })),
    inStock: numberOf(hit.inStock),
    url: toText(hit.uri),
  });
}

export const readSuggestedProduct = (hit: Hit, queryId: string): SuggestionProduct => ({
  ...sharedSuggestionFacts(hit, queryId),
  thumbnail: getAlgoliaImageUrl(pictureOf(hit), 'searchtTopProducts'),
  productId: toText(hit.productId),
  price: toAmount(hit.price),
  wasPrice: toAmount(hit.wasPrice ?? hit.price),
  productOption: toRecord(hit.productOptions),
  sku: toText(hit.sku),
});
