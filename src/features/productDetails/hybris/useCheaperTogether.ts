import { useMemo } from 'react';
import { ProductService } from '@/features/product/hybris/ProductService';
import type { ProductDetail } from '@/models/ProductDetail';
import { useAnswerFor } from '@/store/useAnswerFor';
import { roundAmount } from '@/utils/money';
import { chosenPiece, type Piece, pieceFrom } from './pieces';
import { isCrossSelling, productsAt } from './promotionProducts';

interface Together {
  parts: Piece[];
  /** Price of all parts together. */
  price: number;
}

const NOTHING: Together = { parts: [], price: 0 };

const MOST = 12;

/** The index has a row for each colour: only the first colour of each product is used. */
async function loadSet(address: string): Promise<Together> {
  const listed = (await productsAt(address, MOST)).filter(
    ({ bundleQuantity, baseProductId }, at, all) =>
      bundleQuantity && all.findIndex((other) => other.baseProductId === baseProductId) === at,
  );
  const parts = await Promise.all(
    listed.map(async ({ id, bundleQuantity }) => ({
      ...pieceFrom(await ProductService.getVariantDetail(id), bundleQuantity ?? 1),
      listedAs: id,
    })),
  );
  const price = listed.reduce(
    (sum, { bundleQuantity, bundlePrice }) => sum + (bundleQuantity ?? 0) * (bundlePrice ?? 0),
    0,
  );
  return parts.length > 1 ? { parts, price: roundAmount(price) } : NOTHING;
}

/** Products that make an article cheaper when bought together, with the joint price. */
export function useCheaperTogether(article: ProductDetail | undefined): Together {
  const offer = article?.potentialPromotions.find((each) => each.browseUrl !== '' && !isCrossSelling(each));
  const found = useAnswerFor('The set at a joint price', offer?.browseUrl ?? '', loadSet) ?? NOTHING;
  return useMemo(() => {
    const asChosen = (part: Piece) =>
      article?.baseProduct && article.baseProduct === part.baseProduct
        ? chosenPiece(article, part.quantity)
        : part;
    return { ...found, parts: found.parts.map(asChosen) };
  }, [found, article]);
}
