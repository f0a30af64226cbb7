import { useMemo } from 'react';
import { useFastDelivery } from '@/features/listing/hooks/useFastDelivery';
import type { SearchProduct } from '@/models/SearchProduct';

/** What a store nearby sends at once of a listed product. */
export function useSheetDelivery(product: SearchProduct, isShown: boolean) {
  const { lines } = useFastDelivery(useMemo(() => (isShown ? [product] : []), [isShown, product]));
  const isFast = (code: string) => lines.some(({ lineId }) => lineId === code);
  return {
    isFast,
    /** When it brings the chosen size; without one, when it brings any. Nothing where it brings none. */
    dayOf(size?: string): string | undefined {
      const articles =
        size || product.size.length === 0 ? [size || product.id] : product.size.map(({ code }) => code);
      return lines.find(({ lineId }) => articles.includes(lineId))?.formattedDeliveryDate;
    },
  };
}
