import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { Logger } from '@/utils/Logger';

let wasChecked = false;

/** Tells a shopper who left during an order about its result, once in each run. */
export async function resumeOrderOnce(): Promise<void> {
  if (wasChecked) return;
  wasChecked = true;
  try {
    if (!(await LocalStorage.get(LocalStorageKeys.UNFINISHED_ORDER))) return;
    const { sentOrders } = await import('@/features/payment/order/sentOrders');
    await sentOrders.pollStoredOrders();
  } catch (error) {
    Logger.warn('Checking the last order failed', error);
  }
}
