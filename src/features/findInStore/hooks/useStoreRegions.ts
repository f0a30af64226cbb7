import { useEffect, useState } from 'react';
import { loadRegions } from '@/features/address/services/regionPlaces';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import type { StoreRegion } from '../findInStoreCore';

/** The country's regions, loaded unless they are given. */
export function useStoreRegions(initialRegions: StoreRegion[] = []) {
  const [regions, setRegions] = useState(initialRegions);
  const [hasFailed, setFailed] = useState(false);

  const load = () => {
    setFailed(false);
    loadRegions().then(
      (loadedRegions) => {
        setRegions(loadedRegions);
        // Every country has regions.
        setFailed(loadedRegions.length === 0);
      },
      (error) => {
        Logger.info('Loading the regions failed', messageOf(error));
        setFailed(true);
      },
    );
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    if (initialRegions.length === 0) load();
  }, []);
  return { regions, hasFailed, load };
}
