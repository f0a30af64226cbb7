import { useEffect, useState } from 'react';
import { useOnReturnToApp } from '@/components/base/useOnReturnToApp';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import { checkCamera, requestCamera } from '@/platform/BarcodeCamera';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { Logger } from '@/utils/Logger';
import { scanEvents } from '../scanEvents';

const { t } = I18nService;
const KEY = LocalStorageKeys.FISRT_TIME_VISIT_SCANNER;

/** Nothing is shown until the phone has answered. */
export type Access = 'unknown' | 'allowed' | 'refused';

/** True once: on the first visit Broadleaf lets the system ask at once. Hybris always explains the request before. */
async function takeFirstVisit(): Promise<boolean> {
  if (isHybris || (await LocalStorage.get(KEY)) !== null) return false;
  await LocalStorage.set(KEY, false);
  return true;
}

/** Permission to use the camera, and the question for it. */
export function useCameraAccess() {
  const [access, setAccess] = useState<Access>('unknown');

  const refuse = () => setAccess('refused');

  async function request(): Promise<void> {
    const isAllowed = (await requestCamera().catch(() => 'denied')) === 'granted';
    scanEvents.answered(isAllowed);
    setAccess(isAllowed ? 'allowed' : 'refused');
  }

  /** Explains what the camera is for, before the phone asks. */
  function explainRequest(): void {
    scanEvents.promptSeen();
    AlertHelper.showAlert(
      t('common:cameraAccess'),
      t('common:cameraAccessText'),
      {
        text: t('common:continue'),
        onPress() {
          if (isHybris) scanEvents.promptAccepted();
          request();
        },
      },
      // On an iPhone, the phone's own prompt is the only way to refuse: the App Store allows no earlier one.
      PlatformUtils.isIOS() ? undefined : { text: t('common:cancel'), onPress: refuse },
    );
  }

  async function begin(): Promise<void> {
    const answer = await checkCamera();
    if (answer === 'granted') setAccess('allowed');
    else if (answer !== 'denied') setAccess('refused');
    else if (await takeFirstVisit()) await request();
    else explainRequest();
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    begin().catch((error) => {
      Logger.info('Reading the camera permission failed', error);
      setAccess('refused');
    });
  }, []);

  // The shopper may come from the phone's settings, and have allowed it there.
  useOnReturnToApp(async () => {
    if (access !== 'refused') return;
    const answer = await checkCamera().catch(() => 'unavailable');
    if (answer === 'granted') setAccess('allowed');
  });

  return {
    access,
    /** Also called when a permitted camera shows no picture. */
    refuse,
  };
}
