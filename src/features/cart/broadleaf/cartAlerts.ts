import { StorageService } from '@/storage/StorageService';
import { changeQueue } from '@/utils/changeQueue';
import type { BroadleafCart } from './BroadleafCart';

type Alert = Awaited<ReturnType<typeof StorageService.getCartAlert>>[string];

const enqueue = changeQueue();

/** A new name makes the alert show again. */
function addNamesToAlert(names: string[], alert: Alert | undefined): Alert {
  if (!alert) return { productNames: names, showAlert: true };
  const newNames = names.filter((name) => !alert.productNames.includes(name));
  return newNames.length > 0
    ? { productNames: [...alert.productNames, ...newNames], showAlert: true }
    : alert;
}

/** Saves the names of products that the service took out of the cart, so that the basket can show them. */
export function saveRemovedProductNames({ id, cartAlerts = [] }: BroadleafCart): void {
  const removal = cartAlerts.find(({ type }) => type === 'PRODUCT_NOT_FOUND');
  if (!removal) return;
  enqueue(async () => {
    const alerts = await StorageService.getCartAlert();
    const names = removal.additionalAttributes?.productNames ?? [];
    await StorageService.setCartAlert({ ...alerts, [id]: addNamesToAlert(names, alerts[id]) });
  });
}

/** Keeps the names, because the service repeats them with each cart. */
export const dismissCartAlert = (cartId: string): Promise<void> =>
  enqueue(async () => {
    const alerts = await StorageService.getCartAlert();
    await StorageService.setCartAlert({ ...alerts, [cartId]: { ...alerts[cartId], showAlert: false } });
  });

export const getCartAlert = async (cartId: string): Promise<Alert | undefined> =>
  enqueue(async () => (await StorageService.getCartAlert())[cartId]);
