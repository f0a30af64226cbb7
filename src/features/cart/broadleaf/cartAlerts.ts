import { StorageService } from '@/storage/StorageService';
import { changeQueue } from '@/utils/changeQueue';
import { Logger } from '@/utils/Logger';
import type { BroadleafCart } from './BroadleafCart';

type Alert = Awaited<ReturnType<typeof StorageService.getCartAlert>>[string];

const enqueue = changeQueue();

const findRemovedNames = ({ cartAlerts = [] }: Partial<BroadleafCart>): string[] | undefined => {
  const alert = cartAlerts.find(({ type }) => type === 'PRODUCT_NOT_FOUND');
  return alert && (alert.additionalAttributes?.productNames ?? []);
};

/** A new name makes the alert show again. */
function addNames(names: string[], alert: Alert | undefined): Alert {
  if (!alert) return { productNames: names, showAlert: true };
  const newNames = names.filter((name) => !alert.productNames.includes(name));
  return newNames.length > 0
    ? { productNames: [...alert.productNames, ...newNames], showAlert: true }
    : alert;
}

interface CartWithAlerts extends Partial<BroadleafCart> {
  cartId?: string;
}

/** Keeps the names of products that were taken out of the cart, until the shopper has seen them. */
export const setCartAlert = (cart: CartWithAlerts, isDismissed = false): Promise<void> =>
  enqueue(async () => {
    const id = cart.id ?? cart.cartId;
    const names = findRemovedNames(cart);
    if (!id || (!isDismissed && !names)) return;
    const { [id]: alert, ...otherAlerts } = await StorageService.getCartAlert();
    await StorageService.setCartAlert(
      isDismissed ? otherAlerts : { ...otherAlerts, [id]: addNames(names ?? [], alert) },
    );
  });

export const saveCartAlert = (cart: BroadleafCart): void => {
  setCartAlert(cart).catch((error) => Logger.warn('The alert of the cart could not be kept', error));
};

export const getCartAlert = async (cartId: string): Promise<Alert | undefined> =>
  enqueue(async () => (await StorageService.getCartAlert())[cartId]);
