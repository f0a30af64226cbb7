import { forgetCart } from '@/features/cart/services/forgetCart';
import { setAside } from '@/features/cart/services/setAside';

/** The next basket begins with the lines that this order had to go without. */
export async function restoreItems(cartId: string): Promise<void> {
  await forgetCart(cartId);
  await setAside.bringBack();
}
