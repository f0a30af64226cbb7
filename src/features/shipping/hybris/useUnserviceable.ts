import { useEffect, useState } from 'react';
import { HybrisUtils } from '@/api/HybrisUtils';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { articlesOf } from '@/features/cart/models/entrySections';
import type { ShippingDetails } from '@/features/cart/models/ShippingDetails.hybris';
import { CartGateway } from '@/features/cart/services/CartGateway';
import { openProduct } from '@/navigation/openProduct';
import { messageOf } from '@/store/request';
import { ListNamesForScreens } from '@/utils/AppConstants';

interface Settings {
  details: ShippingDetails;
  isFromBasket: boolean;
  /** Product codes that do not reach the chosen place. */
  codes: readonly string[];
  reload: () => Promise<void>;
}

/** The sheet of what does not reach the chosen place. It opens by itself, and again with each try to go on. */
export function useUnserviceable({ details, isFromBasket, codes, reload }: Settings) {
  const [isOpen, setIsOpen] = useState(false);
  const [isRemoving, setIsRemoving] = useState(false);
  const key = codes.join();
  useEffect(() => setIsOpen(key !== ''), [key]);
  const items = articlesOf(details.cart.entries).filter(({ productCode }) => codes.includes(productCode));

  async function remove(): Promise<void> {
    if (!isFromBasket) {
      // It is all that was to be bought.
      setIsOpen(false);
      const { productCode: code, productName: name } = items[0];
      openProduct({ code, name }, { from: ListNamesForScreens.billing });
      return;
    }
    setIsRemoving(true);
    try {
      await CartGateway.remove(items);
      await reload();
      setIsOpen(false);
    } catch (error) {
      AlertHelper.error({ message: messageOf(error) });
    }
    setIsRemoving(false);
  }

  return {
    isOpen: isOpen && items.length > 0,
    isRemoving,
    items,
    open: () => setIsOpen(true),
    close: () => setIsOpen(false),
    remove,
    changePlace(): void {
      setIsOpen(false);
      AlertHelper.error({ message: HybrisUtils.apiErrorMessage('varnelshops.delivery.not.available') });
    },
  };
}
