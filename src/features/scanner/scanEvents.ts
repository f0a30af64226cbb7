import { report } from '@/features/analytics/services/report';
import { GAActions } from '@/utils/constants/gaActions';
import { GAEvents } from '@/utils/constants/gaEvents';
import { GALabel } from '@/utils/constants/gaLabel';

const { inStoreProductBarcodeScan: scan } = GAEvents;

/** Analytics events of the scanner. */
export const scanEvents = {
  promptSeen: (): unknown => report(scan, GAActions.onViewCameraAccess),
  promptAccepted: (): unknown => report(scan, GAActions.onClickCameraAccess, GALabel.continueBarcode),
  answered(isAllowed: boolean): void {
    report(scan, GAActions.onClickCameraAccess, isAllowed ? GALabel.cameraOk : GALabel.cameraNotAllow);
    if (isAllowed) report(scan, GAActions.onViewBarCodeScan);
  },
  typed: (): unknown => report(scan, GAActions.onClickManualBarcode, GALabel.manualBarcodeFind),
  found: (isFound: boolean, isTyped: boolean): unknown =>
    report(
      scan,
      isTyped ? GAActions.onClickManualBarcode : GAActions.onBarCodeScan,
      isFound ? GALabel.productFound : GALabel.productNotFound,
    ),
};
