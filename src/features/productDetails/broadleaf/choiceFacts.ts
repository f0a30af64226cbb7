import { isCrestleMember } from '@/features/account/isCrestleMember';
import type { Cover } from '@/features/product/broadleaf/covers';
import type { CatalogueProduct, PriceInfo } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { selectionEntry } from '@/features/product/broadleaf/variants/options';
import { mediaTagsOf, type VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { getAlgoliaImageUrl } from '@/features/search/services/getAlgoliaImageUrl';
import { UserSelector } from '@/features/session/state/UserSelector';
import { wordList } from '@/i18n/wordList';
import { pricesFor } from '@/models/employeePrice';
import { getState } from '@/store/getState';
import type { AddedProduct } from '../components/AddedSheet';
import { findSwatch, type GalleryPage, pagesOfAssets } from '../components/gallery/galleryPages';

const earlierPriceIn = (priceInfo?: PriceInfo) => priceInfo?.priceTypeDetails?.basePrice?.bestPrice;

/** This shopper's prices of the chosen variant; while none is chosen, of the colour's first one, else the product. */
export function pricesOf({ productData, productVariant, variantsOfFirstOption }: VariantChoice): {
  price: number;
  wasPrice: number;
  /** Price for paying members, to show to others; 0 where it is the same. */
  memberPrice: number;
} {
  const article = productVariant ?? variantsOfFirstOption[0];
  const { priceInfo, defaultPrice } = article ?? {};
  const { crestlePriceInfo } = article ?? productData;
  const memberPrice = crestlePriceInfo?.amount ?? 0;
  const price = priceInfo?.price?.amount ?? productData.priceInfo?.price?.amount ?? 0;
  const wasPrice =
    (earlierPriceIn(priceInfo) ?? defaultPrice ?? earlierPriceIn(productData.priceInfo))?.amount ?? 0;
  const isMember = isCrestleMember(UserSelector.getUserProfile(getState())?.crestleEndDate);
  return {
    ...pricesFor({ price, wasPrice, employeePrice: memberPrice }, isMember),
    memberPrice: isMember ? 0 : memberPrice,
  };
}

/** The pictures of the chosen colour; the product's main one if no others came. */
export function picturesOf(choice: VariantChoice, withVideos: boolean, isSquare = false): GalleryPage[] {
  const { primaryAsset = {}, assets = [primaryAsset] } = choice.productData;
  return pagesOfAssets(assets, mediaTagsOf(choice), { withVideos }).map((page) => {
    if (page.isVideo) return page;
    const url = getAlgoliaImageUrl(page.url, 'productDetails');
    return { ...page, original: page.url, url: isSquare ? url.replace(/w=(\d+)&h=\d+/, 'w=$1&h=$1') : url };
  });
}

/** A small picture of one colour. */
export const swatchOf = ({ assets = [] }: CatalogueProduct, tag: string): string =>
  getAlgoliaImageUrl(findSwatch(assets, tag), 'searchtTopProducts');

/** The choice as the sheet shows it after adding. */
export const addedProductOf = (choice: VariantChoice, cover?: Cover) =>
  ({
    code: choice.productVariant?.sku ?? choice.productData.id,
    name: choice.productData.name ?? '',
    picture: picturesOf(choice, false)[0]?.url ?? '',
    choice: wordList([
      ...choice.selectedVariantOptions.map((value) => selectionEntry(value)[1]?.label),
      cover?.name,
    ]),
    price: pricesOf(choice).price + (cover?.price ?? 0),
  }) satisfies AddedProduct;
