import { report } from '@/features/analytics/services/report';
import {
  type OrderRefundDestinationDetails,
  walletOption,
} from '@/features/orders/returns/RefundDestination';
import { GAActions } from '@/utils/constants/gaActions';
import { GAEvents } from '@/utils/constants/gaEvents';
import { GALabel } from '@/utils/constants/gaLabel';

function labelOf(details: OrderRefundDestinationDetails): string {
  const { refundOptions, ovantiUser } = details;
  if (refundOptions.length > 1) {
    return ovantiUser ? GALabel.ovantiPayMultipleOptions : GALabel.multipleOptionsWithOvantiPay;
  }
  if (walletOption(details)) return GALabel.ovantiPayOnly;
  return ovantiUser ? GALabel.backToSourceOnly : GALabel.multipleOptionsWithOvantiPay;
}

export const refundEvents = {
  reportShown(details: OrderRefundDestinationDetails): void {
    if (details.refundOptions.length > 0)
      report(GAEvents.ovantiPay, GAActions.refundDestinationScreenShown, labelOf(details));
  },
  reportChosen: (isWallet: boolean): unknown =>
    report(
      GAEvents.ovantiPay,
      GAActions.refundOptionSelected,
      isWallet ? GALabel.ovantiPay : GALabel.backToSource,
    ),
};
