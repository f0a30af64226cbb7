import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { useLatest } from '@/components/base/useLatest';
import type { EngineProduct } from '@/features/experiments/models/EngineProduct';
import { RailActions } from '@/features/experiments/state/RailActions';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { subjectOf } from '@/features/experiments/state/subjectOf';
import { useRailOfProduct } from '../hooks/useRailOfProduct';
import { EngineRail, type EngineRailProps } from './EngineRail';

interface Props extends Omit<EngineRailProps, 'rail' | 'events'> {
  product: EngineProduct;
}

/** Products that others viewed together with this one. */
export function AlsoViewed({ product, ...props }: Props) {
  const dispatch = useDispatch();
  const latest = useLatest(product);
  const rail = useRailOfProduct(RailSelector.customersViewedRecommendations, subjectOf(product));
  const isKnown = rail !== null;
  useFocusEffect(
    useCallback(() => {
      if (!isKnown) dispatch(RailActions.getCustomersViewedProductsForPDP(latest.current));
    }, [isKnown, dispatch, latest]),
  );
  return <EngineRail {...props} rail={rail} events="alsoViewed" />;
}
