import { DeveloperConfig, isDeveloperOptionEnabled } from '@/config/DeveloperConfig';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { dropTraces } from './dropTraces';
import { refreshOnReturn } from './refreshOnReturn';
import type { StateChange } from './StateChange';
import { throttle } from './throttle';

const saveTimedData = throttle(500, async () => {
  const { timedPerfData } = DeveloperConfig;
  if (Object.keys(timedPerfData).length === 0) return;
  await LocalStorage.set(LocalStorageKeys.DEV_TIMED_PERF_DATA, JSON.stringify(timedPerfData));
});

/** Saves a tester's timed recording, so that it outlives the app. */
async function saveMeasuredTimes({ previous, next }: StateChange): Promise<void> {
  const isLeaving = next === 'inactive' && previous !== 'background' && isDeveloperOptionEnabled;
  if (next === 'background' || isLeaving) await saveTimedData();
}

/** Reactions to changes of the app's state. */
export const stateSteps = [saveMeasuredTimes, dropTraces, refreshOnReturn];
