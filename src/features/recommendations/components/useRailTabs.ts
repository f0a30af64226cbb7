import { useEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';

/** Asks, once for a page and until it is so, whether its rails offer their products by kind. */
export function useRailTabs(pageName: string): void {
  const { getState } = useStore();
  const dispatch = useDispatch();
  useEffect(() => {
    if (ExperimentSelector.getTabsForRailExperience(getState() as object)) return;
    dispatch(ExperimentActions.fetchFilterRevampExperience({ pageName }));
  }, [pageName, dispatch, getState]);
}
