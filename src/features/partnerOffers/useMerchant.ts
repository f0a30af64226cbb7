import { useState } from 'react';
import { usePageData } from '@/store/usePageData';
import { getAllowedPosition } from './services/getAllowedPosition';
import { OffersService } from './services/OffersService';
import type { Outlet } from './services/OffersServiceTypes';

async function loadMerchant(id: string) {
  const merchant = id ? await OffersService.getMerchant(id, await getAllowedPosition()) : undefined;
  if (!merchant) throw new Error('');
  return merchant;
}

/** A partner with its offers and a branch: the nearest one, until the member chooses another. */
export function useMerchant(id: string) {
  const { data: merchant, error, reload } = usePageData(loadMerchant, id);
  const [chosenOutlet, setOutlet] = useState<Outlet>();
  const { outlets = [] } = merchant ?? {};
  const outlet = outlets.find((one) => one.id === chosenOutlet?.id) ?? outlets[0];
  return { merchant, error, outlet, setOutlet, reload };
}
