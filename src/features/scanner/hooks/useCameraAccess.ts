import { useEffect, useState } from 'react';
import { checkCamera, requestCamera } from '@/platform/BarcodeCamera';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { Logger } from '@/utils/Logger';
import { scanEvents } from '../scanEvents';

const KEY = LocalStorageKeys.FISRT_TIME_VISIT_SCANNER;

/** Until the phone has answered there is nothing to show. */
export type Access = 'unknown' | 'asking' | 'allowed' | 'refused';

/** In Broadleaf the system asks first; in Hybris the app explains before that. */
async function isFirstVisit(): Promise<boolean> {
  if (isHybris || (await LocalStorage.get(KEY)) !== null) return false;
  await LocalStorage.set(KEY, false);
  return true;
}

/** Whether the camera may be used, and the way to be allowed. */
export function useCameraAccess() {
  const [access, setAccess] = useState<Access>('unknown');

  async function request(): Promise<void> {
    const isAllowed = (await requestCamera().catch(() => 'denied')) === 'granted';
    scanEvents.answered(isAllowed);
    setAccess(isAllowed ? 'allowed' : 'refused');
  }

  async function begin(): Promise<void> {
    const answer = await checkCamera();
    if (answer === 'granted') setAccess('allowed');
    else if (answer !== 'denied') setAccess('refused');
    else if (await isFirstVisit()) await request();
    else {
      scanEvents.promptSeen();
      setAccess('asking');
    }
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    begin().catch((error) => {
      Logger.info('Nobody knows of the camera', error);
      setAccess('refused');
    });
  }, []);

  return {
    access,
    accept(): void {
      if (isHybris) scanEvents.promptAccepted();
      setAccess('unknown');
      request();
    },
    /** Also when a camera that is allowed shows nothing. */
    refuse: () => setAccess('refused'),
  };
}
