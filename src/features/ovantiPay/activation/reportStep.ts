import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { GAEvents, GALabel } from '@/utils/AppConstants';
import type { ActivationOrigin } from './activationSteps';

const LABELS: Record<ActivationOrigin, string> = {
  wallet: GALabel.myAccount,
  basket: GALabel.basket,
  refund: GALabel.refund,
};

/** What analytics hears of the way to a wallet: never a number or a code. */
export const reportStep = (origin: ActivationOrigin, eventAction: string) =>
  AnalyticsServiceHelper.trackEvent({
    event: GAEvents.ovantiPay,
    eventAction,
    eventLabel: LABELS[origin],
  });
