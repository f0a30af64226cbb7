import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import {
  type OrderRefundDestinationDetails,
  REFUND_TO_WALLET,
} from '@/features/orders/returns/RefundDestination';
import { GAActions, GAEvents, GALabel } from '@/utils/AppConstants';

function report(eventAction: string, eventLabel: string): void {
  AnalyticsServiceHelper.trackEvent({ event: GAEvents.ovantiPay, eventAction, eventLabel });
}

function labelOf({ refundOptions, ovantiUser }: OrderRefundDestinationDetails): string {
  if (refundOptions.length > 1) {
    return ovantiUser ? GALabel.ovantiPayMultipleOptions : GALabel.multipleOptionsWithOvantiPay;
  }
  if (refundOptions[0].mode === REFUND_TO_WALLET) return GALabel.ovantiPayOnly;
  return ovantiUser ? GALabel.backToSourceOnly : GALabel.multipleOptionsWithOvantiPay;
}

export const refundEvents = {
  shown(details: OrderRefundDestinationDetails): void {
    if (details.refundOptions.length > 0) report(GAActions.refundDestinationScreenShown, labelOf(details));
  },
  chosen: (isWallet: boolean): void =>
    report(GAActions.refundOptionSelected, isWallet ? GALabel.ovantiPay : GALabel.backToSource),
};
