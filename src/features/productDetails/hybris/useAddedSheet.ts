import { useRef, useState } from 'react';
import type { PotentialPromotion } from '@/models/PotentialPromotion';
import type { AddedProduct } from '../components/AddedSheet';
import { useAdded } from '../hooks/useAdded';
import { type PromotionRow, rowOfPromotion } from './promotionProducts';

/** An offer's products join the sheet when they come; it tells of the add without them too. */
export function useAddedSheet(...about: Parameters<typeof useAdded>) {
  const sheet = useAdded(...about);
  const [offer, setOffer] = useState<PromotionRow>();
  const latest = useRef<PotentialPromotion>(undefined);

  async function showPromotion(promotion: PotentialPromotion): Promise<void> {
    const row = await rowOfPromotion(promotion);
    if (latest.current === promotion) setOffer(row);
  }

  return {
    ...sheet,
    offer,
    show(products: readonly AddedProduct[], promotion?: PotentialPromotion): void {
      latest.current = promotion;
      setOffer(undefined);
      sheet.show(products);
      if (promotion) showPromotion(promotion);
    },
  };
}
