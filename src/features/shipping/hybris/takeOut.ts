import type { Entries } from '@/features/cart/models/Entries';
import { CartGateway } from '@/features/cart/services/CartGateway';
import { openProduct } from '@/navigation/openProduct';
import { ListNamesForScreens } from '@/utils/AppConstants';

/** Goes on without these products. What is bought beside the basket is all that there is: its page opens again. */
export async function takeOut(
  items: readonly Entries[],
  isFromBasket: boolean,
  reload: () => Promise<void>,
): Promise<void> {
  if (isFromBasket) {
    await CartGateway.remove([...items]);
    await reload();
    return;
  }
  const [{ productCode: code, productName: name }] = items;
  openProduct({ code, name }, { from: ListNamesForScreens.billing });
}
