import { report } from '@/features/analytics/services/report';

/** Analytics events of the scanner. */
export const scanEvents = {
  promptSeen: (): unknown => report('in_store_product_barcode_scan', 'on_view_camera_access'),
  promptAccepted: (): unknown =>
    report('in_store_product_barcode_scan', 'on_click_camera_access', 'continue_barcode'),
  answered(isAllowed: boolean): void {
    report(
      'in_store_product_barcode_scan',
      'on_click_camera_access',
      isAllowed ? 'camera_ok' : 'camera_not_allowed',
    );
    if (isAllowed) report('in_store_product_barcode_scan', 'on_view_barcode_scan');
  },
  typed: (): unknown =>
    report('in_store_product_barcode_scan', 'on_click_manual_barcode', 'manual_barcode_find'),
  found: (isFound: boolean, isTyped: boolean): unknown =>
    report(
      'in_store_product_barcode_scan',
      isTyped ? 'on_click_manual_barcode' : 'on_barcode_scan',
      isFound ? 'product_found' : 'product_not_found',
    ),
};
