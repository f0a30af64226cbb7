import { useMemo } from 'react';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import type { ProductDetail } from '@/models/ProductDetail';
import { useOptionalData } from '@/store/useOptionalData';
import { roundAmount } from '@/utils/money';
import { chosenPiece, createPiece, type Piece } from './pieces';
import { fetchProductsAt, isCrossSelling } from './promotionProducts';

interface ProductSet {
  parts: Piece[];
  /** Price of all parts together. */
  price: number;
}

const NOTHING: ProductSet = { parts: [], price: 0 };

const MAX_PARTS = 12;

/** The index has a row for each colour: only the first colour of each product is used. */
async function loadSet(address: string): Promise<ProductSet> {
  const listedProducts = (await fetchProductsAt(address, MAX_PARTS)).filter(
    ({ bundleQuantity, baseProductId }, at, all) =>
      bundleQuantity && all.findIndex((other) => other.baseProductId === baseProductId) === at,
  );
  const parts = await Promise.all(
    listedProducts.map(async ({ id, bundleQuantity }) => ({
      ...createPiece(await ProductDetailService.getVariantDetails(id), bundleQuantity ?? 1),
      listedAs: id,
    })),
  );
  const price = listedProducts.reduce(
    (sum, { bundleQuantity, price: usualPrice, bundlePrice = usualPrice }) =>
      sum + (bundleQuantity ?? 0) * bundlePrice,
    0,
  );
  return parts.length > 1 ? { parts, price: roundAmount(price) } : NOTHING;
}

/** Products that make an article cheaper when bought together, with the joint price. */
export function useCheaperTogether(article: ProductDetail | undefined): ProductSet {
  const offer = article?.potentialPromotions.find((each) => each.browseUrl !== '' && !isCrossSelling(each));
  const productSet = useOptionalData(loadSet, offer?.browseUrl ?? '') ?? NOTHING;
  return useMemo(() => {
    const withPageChoice = (part: Piece) =>
      article?.baseProduct && article.baseProduct === part.baseProduct
        ? chosenPiece(article, part.quantity)
        : part;
    return { ...productSet, parts: productSet.parts.map(withPageChoice) };
  }, [productSet, article]);
}
