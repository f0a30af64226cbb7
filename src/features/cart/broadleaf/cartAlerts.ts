import { StorageService } from '@/storage/StorageService';
import { changeQueue } from '@/utils/changeQueue';
import { Logger } from '@/utils/Logger';
import type { BroadleafCart } from './BroadleafCart';

type Alert = Awaited<ReturnType<typeof StorageService.getCartAlert>>[string];

const enqueue = changeQueue();

const removedNames = ({ cartAlerts = [] }: Partial<BroadleafCart>): string[] | undefined => {
  const alert = cartAlerts.find(({ type }) => type === 'PRODUCT_NOT_FOUND');
  return alert && (alert.additionalAttributes?.productNames ?? []);
};

/** A new name makes the alert show again. */
function withNames(names: string[], known: Alert | undefined): Alert {
  if (!known) return { productNames: names, showAlert: true };
  const added = names.filter((name) => !known.productNames.includes(name));
  return added.length > 0 ? { productNames: [...known.productNames, ...added], showAlert: true } : known;
}

interface Named extends Partial<BroadleafCart> {
  cartId?: string;
}

/** Keeps the names of products that were taken out of the cart, until the shopper has seen them. */
export const setCartAlert = (cart: Named, isDismissed = false): Promise<void> =>
  enqueue(async () => {
    const id = cart.id ?? cart.cartId;
    const names = removedNames(cart);
    if (!id || (!isDismissed && !names)) return;
    const { [id]: known, ...others } = await StorageService.getCartAlert();
    await StorageService.setCartAlert(
      isDismissed ? others : { ...others, [id]: withNames(names ?? [], known) },
    );
  });

export const noteCartAlert = (cart: BroadleafCart): void => {
  setCartAlert(cart).catch((error) => Logger.warn('The alert of the cart could not be kept', error));
};

export const getCartAlert = async (cartId: string): Promise<Alert | undefined> =>
  enqueue(async () => (await StorageService.getCartAlert())[cartId]);
