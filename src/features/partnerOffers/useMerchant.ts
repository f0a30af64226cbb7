import { useCallback, useEffect, useState } from 'react';
import { visitNow } from '@/store/visit';
import { knownPosition } from './services/knownPosition';
import { OffersGateway } from './services/OffersGateway';
import type { Merchant, Outlet } from './services/OffersGatewayTypes';

/** A partner with its offers, and the place where the member is; another look at it leaves that as it was. */
export function useMerchant(id: string) {
  const [merchant, setMerchant] = useState<Merchant>();
  const [hasFailed, setFailed] = useState(false);
  const [outlet, setOutlet] = useState<Outlet>();
  const reload = useCallback(async () => {
    const isOver = visitNow();
    setFailed(false);
    try {
      const found = id ? await OffersGateway.merchant(id, await knownPosition()) : undefined;
      if (isOver()) return;
      if (!found) throw new Error('');
      setMerchant(found);
      setOutlet((current) => current ?? found.outlets?.[0]);
    } catch {
      setFailed(true);
    }
  }, [id]);
  useEffect(() => {
    reload();
  }, [reload]);
  return { merchant, hasFailed, outlet, setOutlet, reload };
}
