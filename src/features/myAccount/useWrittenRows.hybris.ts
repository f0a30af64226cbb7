import { useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { drawerRows } from '@/features/account/navigationDrawer';
import { HomeActions } from '@/features/home/state/HomeActions';
import { HomeSelector } from '@/features/home/state/HomeSelector';
import type { NavigationNode } from '@/navigation/NavigationNode';

/** The account's rows that editors have written. */
export function useWrittenRows(): readonly NavigationNode[] {
  const dispatch = useDispatch();
  const menu = useSelector(HomeSelector.getNavigationData);
  useEffect(() => {
    dispatch(HomeActions.getNavigationNode());
  }, [dispatch]);
  return useMemo(() => drawerRows(menu), [menu]);
}
