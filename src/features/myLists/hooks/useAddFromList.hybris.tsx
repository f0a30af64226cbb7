import type { ReactNode } from 'react';
import { useState } from 'react';
import type { SearchProduct } from '@/models/SearchProduct';
import { addFromList } from '../addFromList';
import type { ListedChoice } from '../components/ListedRow';

/** Adds listed products to the basket. `source` names the place in reports of failures. */
export function useAddFromList(onAdded: (product: SearchProduct) => void, source?: string) {
  const [busy, setBusy] = useState('');
  return {
    /** The product that is being added. */
    busy,
    sheet: null as ReactNode,
    async add(product: SearchProduct, { size = product.id, city }: ListedChoice): Promise<void> {
      setBusy(product.id);
      const article = {
        code: size,
        quantity: 1,
        product,
        ...(city.isNeeded && { regionCode: city.selectedCity }),
        selectedSize: 'NA',
        fromPage: 'wishlist',
      };
      const isAdded = await addFromList(article, city, source);
      setBusy((now) => (now === product.id ? '' : now));
      if (isAdded) onAdded(product);
    },
  };
}
