import { ConfigHelper } from '@/config/ConfigHelper';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

/** Makes this the app's first department, for as long as the choice holds. */
export async function saveDepartment(path: string): Promise<void> {
  await LocalStorage.set(LocalStorageKeys.defaultDepartment, path.split(/[?#]/)[0]);
  await ConfigHelper.saveTimestamp();
}
