import { openOnceHome } from '@/navigation/onceHome';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { rootSecrets } from '@/storage/rootSecrets';
import { Logger } from '@/utils/Logger';

let wasChecked = false;

/** Tells a shopper who left during an order about its result, or asks for its code, once in each run. */
export async function resumeOrderOnce(): Promise<void> {
  if (wasChecked) return;
  wasChecked = true;
  try {
    if (await rootSecrets.ordersAwaitingCode.read()) {
      openOnceHome(async () => {
        const { ordersAwaitingCode } = await import('@/features/confirmation/services/ordersAwaitingCode');
        await ordersAwaitingCode.openFirst();
      }, 'screen');
    }
    if (!(await LocalStorage.get(LocalStorageKeys.UNFINISHED_ORDER))) return;
    const { sentOrders } = await import('@/features/payment/order/sentOrders');
    await sentOrders.pollStoredOrders();
  } catch (error) {
    Logger.warn('Checking the last order failed', error);
  }
}
