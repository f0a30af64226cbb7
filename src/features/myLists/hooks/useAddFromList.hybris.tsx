import type { ReactNode } from 'react';
import { useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { reportFailedAdd } from '@/features/analytics/performance/reportFailedAdd';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { I18nService } from '@/i18n/I18nService';
import type { SearchProduct } from '@/models/SearchProduct';
import { IVueEventPageTypes } from '@/utils/AppConstants';
import type { ListedChoice } from '../components/ListedRow';

/** Adds listed products to the basket. `source` names the place in reports of failures. */
export function useAddFromList(onAdded: (product: SearchProduct) => void, source?: string) {
  const store = useStore<RootState>();
  const [busy, setBusy] = useState('');
  return {
    /** The product that is being added. */
    busy,
    sheet: null as ReactNode,
    add(product: SearchProduct, { size = product.id, city }: ListedChoice): void {
      const cart = CartSelector.getCart(store.getState());
      setBusy(product.id);
      store.dispatch(
        CartActions.addToCart({
          cartId: cart?.code ?? '',
          guid: cart?.guid ?? '',
          code: size,
          quantity: 1,
          product,
          ...(city.isNeeded && { regionCode: city.selectedCity }),
          selectedSize: 'NA',
          fromPage: IVueEventPageTypes.wishlist,
          callback({ success }) {
            setBusy((now) => (now === product.id ? '' : now));
            if (!success) {
              AlertHelper.error({ message: I18nService.t('discovery:failedToAddToCart') });
              reportFailedAdd(source);
              return;
            }
            city.saveWarehouse();
            onAdded(product);
          },
        }),
      );
    },
  };
}
