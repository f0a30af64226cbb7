import { ConfigHelper } from '@/config/ConfigHelper';
import { AppReview } from '@/platform/AppReview';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

const DAY_MS = 24 * 60 * 60 * 1000;
/** New shoppers can't judge the app yet. After a question, the app waits before it asks again. */
const FIRST_PAUSE_MS = 7 * DAY_MS;
const PAUSE_MS = 90 * DAY_MS;

/** Asks for a rating in the app store if it is due. */
export async function askForReview(): Promise<void> {
  const key = LocalStorageKeys.APP_REVIEW_DUE;
  const dueAt = await LocalStorage.get<number>(key);
  if (dueAt && dueAt > Date.now()) return;
  await LocalStorage.set(key, Date.now() + (dueAt ? PAUSE_MS : FIRST_PAUSE_MS));
  if (dueAt) await AppReview.ask(ConfigHelper.appleAppId);
}
