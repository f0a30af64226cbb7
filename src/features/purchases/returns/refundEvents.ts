import { report } from '@/features/analytics/services/report';
import {
  type OrderRefundDestinationDetails,
  walletOption,
} from '@/features/orders/returns/RefundDestination';

function labelOf(details: OrderRefundDestinationDetails): string {
  const { refundOptions, ovantiUser } = details;
  if (refundOptions.length > 1) {
    return ovantiUser ? 'ovanti_pay_multiple_options' : 'multiple_options_with_ovanti_pay';
  }
  if (walletOption(details)) return 'ovanti_pay_only';
  return ovantiUser ? 'back_to_source_only' : 'multiple_options_with_ovanti_pay';
}

export const refundEvents = {
  reportShown(details: OrderRefundDestinationDetails): void {
    if (details.refundOptions.length > 0)
      report('ovanti_pay', 'refund_destination_screen_shown', labelOf(details));
  },
  reportChosen: (isWallet: boolean): unknown =>
    report('ovanti_pay', 'refund_option_selected', isWallet ? 'ovanti_pay' : 'back_to_source'),
};
