/*
 * Shows a rail of recommended products above a listing, if the experiment is on and the listing
 * qualifies. The category and chosen filters go to the rail; the id of its answer goes back
 * through `onAnswer`, and a pressed product opens with such an id attached.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { useListSheet } from '@/features/favourites/components/useListSheet';
import { VueRecommendation } from '@/features/recommendations/vue/VueRecommendation';
import type { SearchProduct } from '@/models/SearchProduct';
import { tileFacts } from '@/models/tileFacts';
import { openProduct } from '@/navigation/openProduct';
import { getChosenFilters, showsRail } from '../reports/recommenderReports';
import type { ListingRailProps } from './ListingRailProps';

/** Recommendations from a category, above its products. */
export function ListingRail({ category, query, active, facts, onAnswer }: ListingRailProps) {
  const isOn = useSelector(ExperimentSelector.isVueRecommendationEnabled);
  // Memoised so the rail gets the same object until the category or the active facets change.
  const listingDetails = useMemo(() => ({ category, facets: getChosenFilters(active) }), [category, active]);
  const lists = useListSheet('ProductSearch');
  // The index isn't used, but has to be there for the id to arrive as the third argument.
  function open(product: SearchProduct, _index: number, correlationIdCode: string): void {
    openProduct(tileFacts(product), {
      from: 'ProductSearch',
      list: facts,
      more: { correlationIdCode },
    });
  }
  // The favourites sheet sits outside the condition, so it doesn't depend on whether the rail
  // shows.
  return (
    <>
      {isOn && showsRail({ category, query, active }) && (
        <VueRecommendation
          page="cat"
          isReached
          listingDetails={listingDetails}
          shouldShowLoader={ConfigHelper.isPlpVueRailSkeletonLoadingEnabled()}
          heartsOn="ProductSearch"
          onListPress={lists.open}
          didLoadProducts={(_, correlationId) => onAnswer(correlationId)}
          onProductPress={open}
        />
      )}
      {lists.sheet}
    </>
  );
}
