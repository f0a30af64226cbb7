import { useCallback } from 'react';
import type { CountdownTimer } from '@/components/media/useCountdown';
import { AverageRating } from '@/components/product/AverageRating';
import { FastDeliveryBadge } from '@/components/product/FastDeliveryBadge';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useQuickAdd } from '@/features/cart/quickAdd/useQuickAdd';
import { SocialProof } from '@/features/recommendations/components/SocialProof';
import { useSaleProgress } from '@/features/recommendations/components/saleProgress';
import { TileSaleBar } from '@/features/recommendations/components/TileSaleBar';
import { useEmployeePrices } from '@/features/session/state/useEmployeePrices';
import type { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import type { ListingDesign } from '../hooks/useListingDesign';
import { type ListFacts, listingTracker } from '../reports/listingTracker';
import { CrestleBadge } from './CrestleBadge';
import type { TileParts } from './ProductGrid';
import { TileColours } from './TileColours';
import { TileCorner } from './TileCorner';
import { useFastDelivery } from './useFastDelivery';
import { useSocialProof } from './useSocialProof';

/** Additions to a listing's tiles: delivery time, demand, and buttons to save or buy. */
export function useTiles(
  products: readonly SearchProduct[],
  facts: ListFacts,
  { addTitle }: ListingDesign,
  sale: CountdownTimer | undefined,
  onAdded: (index: number) => void,
  filteredSize: Record<string, string[]>,
) {
  const saleProgressOf = useSaleProgress(sale);
  const { isFast, shownProducts, isChecking, fastSwitch } = useFastDelivery(useEmployeePrices(products));
  const proofOf = useSocialProof(products);
  const { add, sheet } = useQuickAdd(facts, {
    preferredOptions: filteredSize,
    onAdded: ({ id }) => onAdded(shownProducts.findIndex((product) => product.id === id)),
  });
  const reportTurn = useCallback(
    (page: number, count: number, isWide: boolean) =>
      listingTracker.pictureTurned(facts, page, count, isWide),
    [facts],
  );
  return {
    /** All products, or only those with fast delivery. */
    shownProducts,
    fastSwitch,
    isChecking,
    sheet,
    add,
    tilePartsOf: useCallback(
      (product: SearchProduct): TileParts => ({
        onPictureTurned: ConfigHelper.isPLPCarouselEnabled() ? reportTurn : undefined,
        overPicture: isFast(product) && <FastDeliveryBadge otherBadges={product.badges} />,
        corner: <TileCorner product={product} onAddPress={add} addTitle={addTitle} />,
        children: (
          <>
            {isHybris && <AverageRating rating={product.reviewAvgRating} />}
            <TileSaleBar progress={saleProgressOf(product)} />
            <CrestleBadge product={product} />
            <TileColours product={product} />
            <SocialProof proof={proofOf(product)} />
          </>
        ),
      }),
      [reportTurn, isFast, add, addTitle, proofOf, saleProgressOf],
    ),
  };
}
