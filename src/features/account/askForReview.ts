import { ConfigHelper } from '@/config/ConfigHelper';
import { AppReview } from '@/platform/AppReview';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

const DAY = 24 * 60 * 60 * 1000;
/** New shoppers can't judge the app yet. After a question, the app waits before it asks again. */
const FIRST_AFTER = 7 * DAY;
const AGAIN_AFTER = 90 * DAY;

/** Asks for a rating in the app store if it is due. */
export async function askForReview(): Promise<void> {
  const key = LocalStorageKeys.APP_REVIEW_DUE;
  const due = await LocalStorage.get<number>(key);
  if (due && due > Date.now()) return;
  await LocalStorage.set(key, Date.now() + (due ? AGAIN_AFTER : FIRST_AFTER));
  if (due) await AppReview.ask(ConfigHelper.appleAppId);
}
