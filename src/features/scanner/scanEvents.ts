import { report } from '@/features/analytics/services/report';

const reportScan = (action: string, label?: string): unknown =>
  report('in_store_product_barcode_scan', action, label);

/** Analytics events of the scanner. */
export const scanEvents = {
  promptSeen: () => reportScan('on_view_camera_access'),
  promptAccepted: () => reportScan('on_click_camera_access', 'continue_barcode'),
  answered(isAllowed: boolean): void {
    reportScan('on_click_camera_access', isAllowed ? 'camera_ok' : 'camera_not_allowed');
    if (isAllowed) reportScan('on_view_barcode_scan');
  },
  typed: () => reportScan('on_click_manual_barcode', 'manual_barcode_find'),
  found: (isFound: boolean, isTyped: boolean) =>
    reportScan(
      isTyped ? 'on_click_manual_barcode' : 'on_barcode_scan',
      isFound ? 'product_found' : 'product_not_found',
    ),
};
