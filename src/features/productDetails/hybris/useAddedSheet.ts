import { useRef, useState } from 'react';
import type { PotentialPromotion } from '@/models/PotentialPromotion';
import { Logger } from '@/utils/Logger';
import type { AddedProduct } from '../components/AddedSheet';
import type { RowProduct } from '../components/ProductRow';
import { productsOfPromotion } from './promotionProducts';

interface Added {
  products: readonly AddedProduct[];
  /** What is offered with them. */
  offer?: { title: string; description: string; products: RowProduct[] };
}

/** The sheet after an add. An offer's products join it when they come; it tells of the add without them too. */
export function useAddedSheet() {
  const [added, setAdded] = useState<Added>({ products: [] });
  const [isVisible, setVisible] = useState(false);
  const latest = useRef<readonly AddedProduct[]>(undefined);

  async function showPromotion(promotion: PotentialPromotion, products: readonly AddedProduct[]) {
    try {
      const { title, description } = promotion;
      const offered = await productsOfPromotion(promotion);
      if (latest.current === products && offered.length > 0)
        setAdded({ products, offer: { title, description, products: offered } });
    } catch (error) {
      Logger.warn('The products of an offer did not come', error);
    }
  }

  return {
    ...added,
    isVisible,
    close: () => setVisible(false),
    show(products: readonly AddedProduct[], promotion?: PotentialPromotion): void {
      latest.current = products;
      setAdded({ products });
      setVisible(true);
      if (promotion) showPromotion(promotion, products);
    },
  };
}
