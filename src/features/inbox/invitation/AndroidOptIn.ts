import { Device } from '@/platform/Device';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { canAskForPush, wantsReasonForPush } from '@/platform/PushPermission';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

const LAST_TIME = LocalStorageKeys.LAST_DATE_FOR_ANDROID_PUSH_NOTIFY_PROMPT;
const WANTED_REASON = 'showRationaleValue';
const PAUSE = 2 * 24 * 60 * 60 * 1000;
/** Earlier Android versions allow messages without asking. */
const asksShoppers = () => PlatformUtils.isAndroid() && Number.parseFloat(Device.systemVersion) >= 13;

/** "2026-03-09 18:05:00", in the phone's own time. */
function stamp(): string {
  const localTime = Date.now() - new Date().getTimezoneOffset() * 60_000;
  return new Date(localTime).toISOString().slice(0, 19).replace('T', ' ');
}

/** Decides when an Android phone may ask for permission to send messages. */
export const AndroidOptIn = {
  setVisitedDate: (): Promise<void> => LocalStorage.set(LAST_TIME, stamp()),

  /** Tells whether the last invitation is old enough. */
  async checkVisitedDate(): Promise<boolean> {
    const last = await LocalStorage.get<string>(LAST_TIME);
    return !last || !(Date.now() - Date.parse(last.replace(' ', 'T')) < PAUSE);
  },

  /** Notes what the system answers, and tells whether it would still ask. It never does after two refusals. */
  async noteWhetherSystemAsks(): Promise<boolean> {
    if (!asksShoppers() || !(await canAskForPush())) return false;
    if (!(await wantsReasonForPush())) return (await LocalStorage.get(WANTED_REASON)) !== true;
    await LocalStorage.set(WANTED_REASON, true);
    return true;
  },
};
