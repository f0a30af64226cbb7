import { useEffect, useState } from 'react';
import { loadRegions } from '@/features/address/services/regionPlaces';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import type { StoreRegion } from '../findInStoreCore';

/** The country's regions, loaded unless they are given. */
export function useStoreRegions(given: StoreRegion[] = []) {
  const [regions, setRegions] = useState(given);
  const [hasFailed, setFailed] = useState(false);

  const load = () => {
    setFailed(false);
    loadRegions().then(
      (loaded) => {
        setRegions(loaded);
        // Every country has regions.
        setFailed(loaded.length === 0);
      },
      (error) => {
        Logger.info('Loading the regions failed', messageOf(error));
        setFailed(true);
      },
    );
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    if (given.length === 0) load();
  }, []);
  return { regions, hasFailed, load };
}
