import { ConfigHelper } from '@/config/ConfigHelper';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

const KEY = LocalStorageKeys.GDMS_ORDER_RESCHEDULE_INFO;
const MINUTE = 60_000;

/** Times at which the shopper last went to choose another day, by order number. */
const readStartTimes = async (): Promise<Map<string, number>> =>
  new Map(await LocalStorage.get<[string, number][]>(KEY));

/** Hides rescheduling for some minutes after a change, because the back end takes time to apply it. */
export const rescheduleMemory = {
  async isInProgress(orderId: string): Promise<boolean> {
    const minutes = ConfigHelper.rescheduleProgressInMin();
    if (minutes === 0) return false;
    const startTime = (await readStartTimes()).get(orderId);
    return startTime !== undefined && Date.now() - Number(startTime) < minutes * MINUTE;
  },
  async setStarted(orderId: string): Promise<void> {
    const startTimes = await readStartTimes();
    startTimes.set(orderId, Date.now());
    await LocalStorage.set(KEY, [...startTimes]);
  },
};
