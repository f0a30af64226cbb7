import { useEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';

/** Asks whether rails have tabs for kinds of products, unless they already do. */
export function useFetchRailTabs(pageName: string): void {
  const { getState } = useStore();
  const dispatch = useDispatch();
  useEffect(() => {
    if (ExperimentSelector.getTabsForRailExperience(getState() as object)) return;
    dispatch(ExperimentActions.fetchFilterRevampExperience({ pageName }));
  }, [pageName, dispatch, getState]);
}
