import { useEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';

/** Asks, once for a page and until it is so, whether its rails offer their products by kind. */
export function useRailTabs(pageName: string): void {
  const { getState } = useStore();
  const dispatch = useDispatch();
  useEffect(() => {
    if (RecommendationSelector.getTabsForRailExperience(getState() as object)) return;
    dispatch(RecommendationActions.fetchFilterRevampExperience({ pageName }));
  }, [pageName, dispatch, getState]);
}
