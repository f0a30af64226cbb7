import { ConfigHelper } from '@/config/ConfigHelper';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

const KEY = LocalStorageKeys.GDMS_ORDER_RESCHEDULE_INFO;
const MINUTE = 60_000;

/** Times at which the shopper last went to choose another day, by order number. */
async function readStartTimes(): Promise<Map<string, number> | undefined> {
  const pairs = await LocalStorage.get(KEY);
  return Array.isArray(pairs) ? new Map(pairs.filter(Array.isArray) as [string, number][]) : undefined;
}

/** Hides rescheduling for some minutes after a change, because the back end takes time to apply it. */
export const rescheduleMemory = {
  async isInProgress(order: string): Promise<boolean> {
    const minutes = ConfigHelper.rescheduleProgressInMin();
    if (minutes === 0) return false;
    const since = (await readStartTimes())?.get(order);
    return since !== undefined && Date.now() - Number(since) < minutes * MINUTE;
  },
  async setStarted(order: string): Promise<void> {
    const details = (await readStartTimes()) ?? new Map<string, number>();
    details.set(order, Date.now());
    await LocalStorage.set(KEY, [...details]);
  },
};
