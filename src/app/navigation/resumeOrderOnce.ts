import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { Logger } from '@/utils/Logger';

let wasLooked = false;

/** Once in each run: tells a shopper who left in the middle of an order what became of it. */
export async function resumeOrderOnce(): Promise<void> {
  if (wasLooked) return;
  wasLooked = true;
  try {
    if (!(await LocalStorage.get(LocalStorageKeys.UNFINISHED_ORDER))) return;
    const { sentOrders } = await import('@/features/payment/sentOrders');
    await sentOrders.resume();
  } catch (error) {
    Logger.warn('Nobody knows what became of the last order', error);
  }
}
