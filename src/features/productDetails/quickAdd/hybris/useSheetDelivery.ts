import { useMemo } from 'react';
import { useFastDelivery } from '@/features/listing/tiles/useFastDelivery';
import type { SearchProduct } from '@/models/SearchProduct';

/** Articles of a listed product with fast delivery. */
export function useSheetDelivery(product: SearchProduct) {
  const { lines } = useFastDelivery(useMemo(() => [product], [product]));
  const isFast = (code: string) => lines.some(({ lineId }) => lineId === code);
  return {
    isFast,
    /** Delivery date of a size that is sent at once; without `size`, of any such size. */
    dayOf(size?: string): string | undefined {
      const articles =
        size || product.size.length === 0 ? [size || product.id] : product.size.map(({ code }) => code);
      return lines.find(({ lineId }) => articles.includes(lineId))?.formattedDeliveryDate;
    },
  };
}
