import { useCallback, useState } from 'react';
import { usePageData } from '@/store/usePageData';
import { knownPosition } from './services/knownPosition';
import { OffersService } from './services/OffersService';
import type { Outlet } from './services/OffersServiceTypes';

/** A partner with its offers and a branch: the nearest one, until the member chooses another. */
export function useMerchant(id: string) {
  const load = useCallback(async () => {
    const found = id ? await OffersService.merchant(id, await knownPosition()) : undefined;
    if (!found) throw new Error('');
    return found;
  }, [id]);
  const { data: merchant, error, reload } = usePageData(load);
  const [chosen, setOutlet] = useState<Outlet>();
  const { outlets = [] } = merchant ?? {};
  const outlet = outlets.find((one) => one.id === chosen?.id) ?? outlets[0];
  return { merchant, error, outlet, setOutlet, reload };
}
