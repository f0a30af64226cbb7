import { LocalStorage } from '@/storage/LocalStorage';
import { Logger } from '@/utils/Logger';
import { StringUtils } from '@/utils/StringUtils';

const KEY = 'RECOMMENDATION_USER_ID';

let id: Promise<string> | undefined;

async function findOrMake(): Promise<string> {
  const made = StringUtils.generateUUID();
  try {
    const stored = await LocalStorage.get<string>(KEY);
    if (stored) return stored;
    await LocalStorage.set(KEY, made);
  } catch (error) {
    // Guests' product calls need one all the same.
    Logger.warn('The recommendation user is not remembered', error);
  }
  return made;
}

/** Under which the recommendation engines know this installation. */
export function getEngineUserId(): Promise<string> {
  id ??= findOrMake();
  return id;
}
