import { useRef, useState } from 'react';
import type { PotentialPromotion } from '@/models/PotentialPromotion';
import { Logger } from '@/utils/Logger';
import type { AddedProduct } from '../components/AddedSheet';
import type { RowProduct } from '../components/ProductRow';
import { useAdded } from '../hooks/useAdded';
import { productsOfPromotion } from './promotionProducts';

interface Offer {
  title: string;
  description: string;
  products: RowProduct[];
}

/** An offer's products join the sheet when they come; it tells of the add without them too. */
export function useAddedSheet(...about: Parameters<typeof useAdded>) {
  const sheet = useAdded(...about);
  const [offer, setOffer] = useState<Offer>();
  const latest = useRef<PotentialPromotion>(undefined);

  async function showPromotion(promotion: PotentialPromotion): Promise<void> {
    try {
      const products = await productsOfPromotion(promotion);
      const { title, description } = promotion;
      if (latest.current === promotion && products.length > 0) setOffer({ title, description, products });
    } catch (error) {
      Logger.warn('The products of an offer did not come', error);
    }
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
