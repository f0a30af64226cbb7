import { ConfigHelper } from '@/config/ConfigHelper';
import { saveDepartment } from '@/navigation/saveDepartment';
import { LaunchChoices } from '@/platform/LaunchChoices';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { STEP_FLAGS } from './steps';

/** Takes over a country and a language chosen before the start, and then skips the introduction. */
export async function takeLaunchChoices(): Promise<void> {
  if (!LaunchChoices.get()) return;
  const department = await LocalStorage.get<string>(LocalStorageKeys.defaultDepartment);
  await Promise.all([
    ...Object.values(STEP_FLAGS).map((flag) => LocalStorage.set(flag, true)),
    saveDepartment(department || ConfigHelper.getFallbackDepartment()),
  ]);
}
