import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { GAActions, GAEvents, GALabel } from '@/utils/AppConstants';

const send = (eventLabel: string, eventAction: string) =>
  AnalyticsServiceHelper.trackEvent({ event: GAEvents.inStoreProductBarcodeScan, eventLabel, eventAction });

/** Analytics events of the scanner. */
export const scanEvents = {
  promptSeen: (): unknown => send('', GAActions.onViewCameraAccess),
  promptAccepted: (): unknown => send(GALabel.continueBarcode, GAActions.onClickCameraAccess),
  answered(isAllowed: boolean): void {
    send(isAllowed ? GALabel.cameraOk : GALabel.cameraNotAllow, GAActions.onClickCameraAccess);
    if (isAllowed) send('', GAActions.onViewBarCodeScan);
  },
  typed: (): unknown => send(GALabel.manualBarcodeFind, GAActions.onClickManualBarcode),
  found: (isFound: boolean, isTyped: boolean): unknown =>
    send(
      isFound ? GALabel.productFound : GALabel.productNotFound,
      isTyped ? GAActions.onClickManualBarcode : GAActions.onBarCodeScan,
    ),
};
