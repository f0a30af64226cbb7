import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { GAEvents, GALabel } from '@/utils/AppConstants';
import type { ActivationOrigin } from './activationSteps';

const LABELS: Record<ActivationOrigin, string> = {
  wallet: GALabel.myAccount,
  basket: GALabel.basket,
  refund: GALabel.refund,
};

/** Analytics events of the activation. They contain no number or code. */
export const reportStep = (origin: ActivationOrigin, eventAction: string) =>
  AnalyticsServiceHelper.trackEvent({
    event: GAEvents.ovantiPay,
    eventAction,
    eventLabel: LABELS[origin],
  });
