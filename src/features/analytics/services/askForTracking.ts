import { ATTTrackingManager } from '@/platform/Tracking';
import { AnalyticsServiceHelper } from './AnalyticsServiceHelper';

const UNANSWERED = 'notDetermined';

/** Android's advertising id of shoppers who have switched advertising off. */
const NO_ID = /^[0-]*$/;

/** Asks an iPhone's shopper once. The engagement service gets the advertising id only with a yes. */
export async function askForTracking(): Promise<void> {
  const status = await ATTTrackingManager.getATTTrackingStatus();
  const isAllowed =
    status === UNANSWERED
      ? await ATTTrackingManager.promptForATTTrackingPermission()
      : status === 'authorized';
  const id = isAllowed ? await ATTTrackingManager.getAdvertisingId() : '';
  if (!NO_ID.test(id)) AnalyticsServiceHelper.trackAdvertisingId(id);
}

/** Tells whether the identity partners may hear of this phone. */
export const isTrackingAllowed = async (): Promise<boolean> =>
  (await ATTTrackingManager.getATTTrackingStatus()) === 'authorized';
