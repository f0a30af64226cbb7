import { useEffect } from 'react';
import { loadRegions } from '@/features/address/services/regionPlaces';
import { useRequest } from '@/store/useRequest';
import type { StoreRegion } from '../findInStoreCore';

async function loadStoreRegions(): Promise<StoreRegion[]> {
  const regions = await loadRegions();
  if (regions.length === 0) throw new Error('Every country has regions');
  return regions;
}

/** The country's regions, loaded unless they are given. */
export function useStoreRegions(initialRegions: StoreRegion[] = []) {
  const { data: regions = initialRegions, error, reload } = useRequest(loadStoreRegions);
  const isGiven = initialRegions.length > 0;
  useEffect(() => {
    if (!isGiven) reload();
  }, [isGiven, reload]);
  return { regions, hasFailed: Boolean(error), load: reload };
}
