import { PlatformUtils } from '@/platform/PlatformUtils';
import { ATTTrackingManager } from '@/platform/Tracking';
import { AnalyticsServiceHelper } from './AnalyticsServiceHelper';

const UNANSWERED = 'notDetermined';

/** Asks an iPhone's shopper once. The engagement service gets the advertising id only with a yes. */
export async function askForTracking(): Promise<void> {
  const status = await ATTTrackingManager.getATTTrackingStatus();
  const isAllowed =
    status === UNANSWERED
      ? await ATTTrackingManager.promptForATTTrackingPermission()
      : status === 'authorized';
  if (!isAllowed || !PlatformUtils.isIOS()) return;
  AnalyticsServiceHelper.trackAdvertisingId(await ATTTrackingManager.getAdvertisingId());
}

/** Whether the identity partners may hear of this phone. */
export const isTrackingAllowed = async (): Promise<boolean> =>
  (await ATTTrackingManager.getATTTrackingStatus()) === 'authorized';
