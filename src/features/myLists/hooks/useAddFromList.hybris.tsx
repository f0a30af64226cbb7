import type { ReactNode } from 'react';
import { useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { reportFailedAdd } from '@/features/analytics/performance/reportFailedAdd';
import { addToBasket } from '@/features/cart/services/addToBasket';
import type { SearchProduct } from '@/models/SearchProduct';
import { IVueEventPageTypes } from '@/utils/AppConstants';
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
      const { result, reason } = await addToBasket({
        code: size,
        quantity: 1,
        product,
        ...(city.isNeeded && { regionCode: city.selectedCity }),
        selectedSize: 'NA',
        fromPage: IVueEventPageTypes.wishlist,
      });
      setBusy((now) => (now === product.id ? '' : now));
      if (result !== 'added') {
        AlertHelper.error({ message: reason });
        reportFailedAdd(source);
        return;
      }
      city.saveWarehouse();
      onAdded(product);
    },
  };
}
