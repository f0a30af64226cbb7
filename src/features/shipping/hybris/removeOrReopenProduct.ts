import type { CartLine } from '@/features/cart/models/CartLine';
import { CartService } from '@/features/cart/services/CartService';
import { openProduct } from '@/navigation/openProduct';
import { ListNamesForScreens } from '@/utils/constants/screens';

interface Settings {
  isFromBasket: boolean;
  isWholeCart: boolean;
  reload: () => Promise<void>;
  leave: () => void;
}

/** Removes the products, and leaves the step when the cart is empty. A single purchase reopens its product page. */
export async function removeOrReopenProduct(
  items: readonly CartLine[],
  { isFromBasket, isWholeCart, reload, leave }: Settings,
): Promise<void> {
  if (isFromBasket) {
    await CartService.remove(items);
    if (isWholeCart) leave();
    else await reload();
    return;
  }
  const [{ productCode: code, productName: name }] = items;
  openProduct({ code, name }, { from: ListNamesForScreens.billing });
}
