import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { useLatest } from '@/components/base/useLatest';
import type { EngineProduct } from '@/features/experiments/models/EngineProduct';
import { RailActions } from '@/features/experiments/state/RailActions';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { subjectOf } from '@/features/experiments/state/subjectOf';
import { useOwnRail } from '../hooks/useOwnRail';
import type { ProductMoves } from '../moves/useProductMoves';
import { EngineRail } from './EngineRail';

interface Props {
  product: EngineProduct;
  isReached: boolean;
  moves: ProductMoves;
}

/** Products that others viewed together with this one. */
export function AlsoViewed({ product, isReached, moves }: Props) {
  const dispatch = useDispatch();
  const latest = useLatest(product);
  const rail = useOwnRail(RailSelector.customersViewedRecommendations, subjectOf(product));
  const isKnown = rail !== null;
  useFocusEffect(
    useCallback(() => {
      if (!isKnown) dispatch(RailActions.getCustomersViewedProductsForPDP(latest.current));
    }, [isKnown, dispatch, latest]),
  );
  return <EngineRail rail={rail} events="alsoViewed" isReached={isReached} moves={moves} />;
}
